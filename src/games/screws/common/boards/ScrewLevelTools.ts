/*
 * Goes through the level's node tree at build time and applies the fixes whose flags are set; all
 * are off by default. The first three find their pieces by component and not by group, so the
 * renaming of groups at the end doesn't affect them.
 */
import { assign, BoxCollider, CircleCollider, Component } from '../../../../engine';
import { BodyCircle, BodyPolygon, RigidBody } from '../../../../engine/physics';
import { ColliderBox } from './ColliderBox';
import { HoleNode } from './HoleNode';
import { ScrewNode } from './ScrewNode';

/**
 * Each node is looked up once, so upNode becomes screw and stops there. A second run over the same
 * nodes would shift them again, from screw to hole and then to dropNode.
 */
const newGroups: Readonly<Record<string, string>> = {
  dropItem: 'n1',
  chong: 'n2',
  'plc-pipePort': 'n3',
  UI: 'n4',
  'fs-bullet': 'n5',
  ground: 'n6',
  screw: 'hole',
  upNode: 'screw',
  hole: 'dropNode',
};

/** Sets up the colliders of a level's pieces when it is built. */
export class ScrewLevelTools extends Component {
  fixScrew = false;
  fixHole = false;
  fixItem = false;
  fixGroup = false;

  override build(): void {
    if (this.fixScrew) this.startFixScrew();
    if (this.fixHole) this.startFixHole();
    if (this.fixItem) this.startFixItem();
    if (this.fixGroup) this.startFixGroup();
  }

  startFixScrew(): void {
    for (const { node } of this.node.all(ScrewNode)) {
      for (const polygon of node.getAll(BodyPolygon)) node.removeComponent(polygon);
      // An existing circle is reused, so a screw doesn't gain a second one.
      assign(node.get(BodyCircle) ?? node.addComponent(BodyCircle), { friction: 0, radius: 40 });
    }
  }
  startFixHole(): void {
    for (const { node } of this.node.all(HoleNode))
      for (const circle of node.getAll(CircleCollider)) node.removeComponent(circle);
  }
  startFixItem(): void {
    for (const { node } of this.node.all(ColliderBox)) {
      for (const body of node.getAll(RigidBody)) body.velocity = { x: 10, y: 0 };
      for (const polygon of node.getAll(BodyPolygon)) polygon.friction = 0;
      // A node with a circle collider and no box keeps its circle; only one with neither gets a
      // new box.
      const box = node.get(BoxCollider) ?? (node.get(CircleCollider) ? undefined : node.addComponent(BoxCollider));
      if (box) box.size = { width: node.width, height: node.height };
    }
  }
  startFixGroup(): void {
    for (const node of this.node.subtree()) {
      console.log(node.group);
      // A group that isn't in the table stays as it is.
      node.group = newGroups[node.group ?? ''] ?? node.group;
    }
  }
}
