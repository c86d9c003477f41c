import { Res } from '../../core/loading/ResMgr';
import { type Component, instantiate, type Node, type Point, PolygonCollider } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import type { Com, UIObject } from '../../gui';

const named = <T extends { name: string }>(items: readonly T[], pattern: RegExp | string): T[] =>
  items.filter(({ name }) => new RegExp(pattern).test(name));

/** Small operations that windows and boards share. */
export class CommonUtil {
  static getSameComFromParent(parent: Com, pattern: RegExp | string): UIObject[] {
    return named(parent.children, pattern);
  }
  static getSameNodeFromCCNode(parent: Node, pattern: RegExp | string): Node[] {
    return named(parent.children, pattern);
  }

  /** Puts a prefab into a window's object. Nothing comes when there is no such prefab. */
  static addPrefabToFgui(object: UIObject, url: string, callback?: (node: Node) => void): void {
    Res.loadRes(url, true, 'prefab', (prefab) => {
      if (!prefab) return;
      const made = instantiate(prefab);
      object.node.add(made);
      callback?.(made);
    });
  }

  /** Sees to it that the component's node has one of that type, or has none; with it goes one of each extra type. */
  static addOrRemoveComponent<C extends Component>(
    add: boolean,
    { node }: Component,
    type: new () => C,
    extra: readonly (new () => Component)[] = [],
  ): void {
    const present = node.get(type);
    if (add && !present) node.addComponent(type);
    if (add || !present) return;
    node.removeComponent(present);
    for (const other of extra) {
      const companion = node.get(other);
      if (companion) node.removeComponent(companion);
    }
  }

  /** Inside its polygon collider; without one, inside a box of its size and the world's scale, edges included. */
  static checkTouchNode(world: Point, node: Node): boolean {
    if (!node.activeInTree) return false;
    const collider = node.get(PolygonCollider);
    if (collider) return pointInPolygon(node.toLocal(world), collider.points);
    const { a, b, c, d } = node.worldMatrix();
    const point = node.parent?.toLocal(world) ?? world;
    return (
      Math.abs(point.x - node.x) <= (node.width * Math.hypot(a, b)) / 2 &&
      Math.abs(point.y - node.y) <= (node.height * Math.hypot(c, d)) / 2
    );
  }
}
