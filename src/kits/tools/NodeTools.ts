import { Draws } from '../../core/services/Draws';
import {
  type Node,
  type Point,
  PolygonCollider,
  type Sprite,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { LevelTimers } from '../../flow/rules/LevelTimers';
import type { Text } from '../../gui';

/** How far a press may drift and still be a click. */
const drift = 20;

/** Small operations on nodes, for all games. */
export class NodeTools extends Draws {
  keyId = 0;

  /** Inside its polygon collider; without one, inside its own rectangle. */
  touchInNode(node: Node, world: Point): boolean {
    const collider = node.get(PolygonCollider);
    return collider ? pointInPolygon(node.toLocal(world), collider.points) : this.checkTouchNode(node, world);
  }
  /** Inside its own rectangle round the anchor; the edges are outside. */
  checkTouchNode(node: Node, world: Point): boolean {
    const { x, y } = node.toLocal(world);
    return Math.abs(x) < node.width / 2 && Math.abs(y) < node.height / 2;
  }

  /** The first node of that name: itself, else a child or what lies below it, child by child. */
  getDeepChildByName(node: Node, name: string): Node | null {
    if (node.name === name) return node;
    for (const child of node.children) {
      const found = this.getDeepChildByName(child, name);
      if (found) return found;
    }
    return null;
  }
  /** Its place on the screen stays. */
  changeParent(node: Node, parent: Node): void {
    node.moveTo(parent, 'place');
  }
  setNodesVisible(parent: Node, names: readonly string[], visible: boolean): void {
    for (const child of parent.children) if (names.includes(child.name)) child.active = visible;
  }
  setSpriteGray(sprite: Sprite, gray: boolean): void {
    sprite.gray = gray;
  }
  showLoading(visible: boolean): void {
    this.setNodesVisible(stage.root, ['loading'], visible);
  }
  /** Makes a text fit a width. */
  fixLabel(text: Text, widthLimit: number, scaleLimit = 1): void {
    const scale = Math.min(scaleLimit, widthLimit / text.width);
    text.scaleX = scale;
    text.scaleY = scale;
  }
  isPad(): boolean {
    // The stage is never wider than 1000 to 1334.
    return stage.width / stage.height >= 0.749;
  }

  /** Makes the node a key that sinks under the finger; touches reach what lies below unless it swallows them. */
  touchScaleNode(node: Node, onClick?: (event: TouchEvent) => void, swallow = false): void {
    node.listeners = undefined;
    let start: Point = { x: 0, y: 0 };
    let hasMoved = false;
    const scaleTo = (scale: number) => {
      stopTweens(node);
      tween(node).to(0.1, { scale }).start();
    };
    node.on(
      'start',
      ({ location }) => {
        start = location;
        hasMoved = false;
        scaleTo(0.98);
      },
      this,
    );
    node.on(
      'move',
      ({ location: { x, y } }) => {
        hasMoved ||= Math.abs(x - start.x) > drift || Math.abs(y - start.y) > drift;
      },
      this,
    );
    node.on(
      'end',
      (event) => {
        scaleTo(1);
        if (!hasMoved) onClick?.(event);
      },
      this,
    );
    node.on('cancel', () => scaleTo(1), this);
    node.passTouches = !swallow;
  }

  /** In milliseconds. It ends with the level that asked for it. */
  scheduleOnce(delay: number, callback: () => void): void {
    LevelTimers.scheduleOnce(`utilsSystemOnce${this.keyId++}`, delay / 1000, callback);
  }
}
