import { App } from '../../../core/app/App';
import { Component, stage } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { CutFeedEvent, type DropNews } from './CutFeedDef';

/** A bit of food. */
export class DropItem extends Component {
  /** How hard it is pushed when it appears. */
  moveSpeed = 1;

  drop(): void {
    const x = (stage.random() < 0.5 ? -0.5 : 0.5) * this.moveSpeed;
    const y = stage.random() < 0.5 ? 0 : this.moveSpeed;
    this.node.get(RigidBody)!.impulse({ x, y }, { x: 0.5, y: 0.5 }, false);
  }
}

/** The box's mouth, which announces the food that passes it. */
export class DropSensor extends Component {
  onBeginContact(_contact: Contact, _self: BodyShape, { node }: BodyShape): void {
    const news: DropNews = { otherColliderNode: node };
    if (node.get(DropItem)) App.inst.dispatchEventWith(CutFeedEvent.dropItem, news);
  }
}
