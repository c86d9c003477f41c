import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure, type Point } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { DLPConstant } from '../common/rope/DLPDef';

/** What `GameOver` carries in the defence: the two parties of a fight, and whether the level is won. */
export interface Verdict {
  targets: readonly [Component, Component | undefined];
  result: boolean;
}

/** Marks who has to be protected. */
export class DLPBeAttacker extends Component {}

/** Runs at the prey that it is sent to, and fights when it gets there. */
export class DLPAttacker extends Component {
  speed = 340;
  private readonly touched = new Set<DLPBeAttacker>();

  attack(position: Point): void {
    const { node, speed } = this;
    const far = distance(node, position) || 1;
    node.get(RigidBody)!.velocity = {
      x: ((position.x - node.x) * speed) / far,
      y: ((position.y - node.y) * speed) / far,
    };
    // Being pushed against somebody by the rope is no fight yet.
    const [prey] = this.touched;
    if (!prey) return;
    const verdict: Verdict = { targets: [this, prey], result: false };
    App.inst.dispatchEventWith(EventDef.GameOver, verdict);
  }

  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    const prey = other.node.get(DLPBeAttacker);
    if (prey) this.touched.add(prey);
  }
  onEndContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    const prey = other.node.get(DLPBeAttacker);
    if (prey) this.touched.delete(prey);
  }
}

/** Stands at a post and hauls, until the outcome moves him more. */
export class DLPPullRopePlayer extends Component {
  playPullRopeAni(): void {
    if (!LevelOutcome.isDecided) this.node.first(Figure)?.play(DLPConstant.SpineAni.Pull, true);
  }
}
