/*
 * Turns physics contacts into a lost level. A contact with a thorn or a foreign kind marks the
 * ball as burst, plays its effects and dispatches `GameOver`, which the level's logic hears. That
 * logic also sets the safe area through `init`, polls the ball's place and marks it once a cup has
 * it.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Point, type Rect, tween } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import type { BodyShape, Contact } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { BSGameObject } from './BSGameObject';

export const thornTag = 1;

/** A rolling ball. It bursts on a thorn or on a ball of another kind, and that loses the level. */
export class BSBall extends BSGameObject {
  bursts?: EffectPool;
  isAddTerminal = false;
  private safeArea?: Rect;
  private isBurst = false;

  get worldPos(): Point {
    return this.node.worldPlace;
  }
  /**
   * False until `init` has set an area.
   */
  get isOutSafeArea(): boolean {
    return !!this.safeArea && !rectHolds(this.safeArea, this.worldPos);
  }

  init(rect: Rect): void {
    this.safeArea = rect;
  }
  addTerminal(): void {
    this.isAddTerminal = true;
  }

  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    // A body without a ball counts as the same kind, so plain ground never bursts this one.
    const kind = other.node.get(BSBall)?.mId ?? this.mId;
    if (this.isBurst || (other.tag !== thornTag && kind === this.mId)) return;
    // Set before the effects, so further contacts cannot repeat them or the event.
    this.isBurst = true;
    this.bursts?.play(this.worldPos);
    PlaySoundMgr.playSound('破裂');
    tween(this.node.child('look')!).to(0.25, { scale: 1.8, opacity: 0 }, ease.quadOut).start();
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  }
}
