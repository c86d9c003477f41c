/*
 * Hangs one animal on a rope whose length and collider are worked out when it loads. When a knife
 * reports a touch, the rope is divided at the knife after a short delay: the upper part stays, and
 * the animal falls with the rest.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, PolygonCollider } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import type { AnimalNodeLogic } from './AnimalNodeLogic';

/** Holds one animal on a straight rope. */
export class CeilNodeLogic extends Component {
  /** Anchored at its top, and as long as it is high. */
  ropeNode!: Node;
  animal!: AnimalNodeLogic;
  /**
   * The collider stays for the 0.2 until the cut, so a stroke that crosses the rope twice would
   * otherwise cut it twice.
   */
  private isTouched = false;

  override onLoad(): void {
    const { ropeNode } = this;
    // Ten longer than the distance to the animal, so that the rope reaches into it.
    ropeNode.height = this.lengthTo(this.animal.node.worldPlace) + 10;
    const [left, right] = [ropeNode.x - ropeNode.width / 2, ropeNode.x + ropeNode.width / 2];
    ropeNode.get(PolygonCollider)!.points = [
      { x: left, y: 0 },
      { x: right, y: 0 },
      { x: right, y: -ropeNode.height },
      { x: left, y: -ropeNode.height },
    ];
    this.listenTo(App.inst, RopeCutRescueEvent.CutRope, this.onCutRope);
  }

  private onCutRope({ data: { knifePos, ropeNode } }: Event<{ knifePos: Point; ropeNode: Node }>): void {
    // The event goes to every ceiling, so each must check that its own rope is meant.
    if (ropeNode !== this.ropeNode || this.isTouched) return;
    this.isTouched = true;
    PlaySoundMgr.playSound('qiege');
    this.scheduleOnce(() => {
      // Kept before the rope is shortened: of 300, cut 120 below the top, 120 stay and 180 fall. A
      // slanting distance can exceed the whole, hence the lower limit of 0 below.
      const whole = ropeNode.height;
      ropeNode.height = this.lengthTo(knifePos);
      ropeNode.removeComponent(ropeNode.get(PolygonCollider)!);
      this.animal.cutRope(Math.max(0, whole - ropeNode.height));
    }, 0.2);
  }
  private lengthTo(world: Point): number {
    const { x, y } = this.node.toLocal(world);
    return Math.hypot(x - this.ropeNode.x, y - this.ropeNode.y);
  }
}
