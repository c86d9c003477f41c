import { Component, instantiate, type Node, type Point, type Prefab, tween } from '../../../../engine';
import { HGGameObjectRoot } from './HGGameObjectRoot';

export type Trip = ReturnType<typeof tween<Node>>;

/** What a taking hand does at its target before it closes. */
export abstract class HGHandMoveTargetAction extends Component {
  abstract createTween(hand: Node, movePos: Point, home: Point): Trip;
}

/** Tugs at what sits fast. */
export class HGHandMoveTargetShakeAction extends HGHandMoveTargetAction {
  createTween(hand: Node, movePos: Point): Trip {
    return tween(hand)
      .to(0.05, { y: movePos.y + 14 })
      .to(0.05, { y: movePos.y })
      .repeat(2)
      .then(this.customTween(hand, hand.parent!.toWorld(movePos)));
  }
  customTween(hand: Node, _world: Point): Trip {
    return tween(hand);
  }
}

/** Tugs, and leaves something behind where it did. */
export class HGHandMoveTargetShakeThingAction extends HGHandMoveTargetShakeAction {
  prefab?: Prefab;

  override customTween(hand: Node, world: Point): Trip {
    return tween(hand).call(() => {
      const root = HGGameObjectRoot.inst?.node;
      if (!this.prefab || !root) return;
      const thing = instantiate(this.prefab);
      root.add(thing, 0);
      thing.worldPlace = world;
    });
  }
}
