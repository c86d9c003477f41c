/*
 * Holds the timing and target of one side's hand and starts its trips. The action class is picked
 * by the running duel's game type, and each trip gets a new action object, so nothing carries over
 * from the trip before. A subclass changes only how long the hand stays.
 */
import type { Point } from '../../../../engine';
import { DuelHand } from '../turns/DuelHand';
import { HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';
import { HGHandActionList } from './HGHandAction';

export class HGHand extends DuelHand {
  playerType = HGPlayerType.自己;
  /** Seconds out, and seconds home. */
  moveTime1 = 1;
  moveTime2 = 1;
  targetPos: Point = { x: 0, y: 0 };

  get isPlayer(): boolean {
    return this.playerType === HGPlayerType.自己;
  }

  playMoveAnimation(units: number): void {
    // The action classes enter themselves in this map when their module loads; a game type without
    // one can't be played.
    const Action = HGHandActionList.get(HGGameConfig.inst.gameType)!;
    const { node, moveTime1, moveTime2, targetPos, skeleton, playerType } = this;
    new Action().playAction(node, moveTime1, moveTime2, targetPos, skeleton, units, this.stay, playerType);
  }

  protected get stay(): number {
    return 0;
  }
}

export class HGShanHand extends HGHand {
  /** Seconds for which it stays at the target. */
  delay = 1;

  protected override get stay(): number {
    return this.delay;
  }
}
