/*
 * Gives both kinds of levels their ending: the schedule stops, then a win shows the xingxing node
 * with a sound or a loss marks the faulty places, and gameOver follows with the matching delay.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { markFaults } from '../common/joining/pieces';

/** How both kinds of levels end. */
export class KingLineGameLogic extends GameLogicBase {
  override winDelay = 0.7;
  override loseDelay = 0.7;

  protected win(): void {
    this.stopSchedule();
    this.node.child('xingxing')!.active = true;
    PlaySoundMgr.playSound('shengli');
    this.gameOver(true, this.winDelay);
  }
  /** The faults are places in the world. */
  protected lose(faults: readonly Point[]): void {
    this.stopSchedule();
    markFaults(this.node, faults);
    this.gameOver(false, this.loseDelay);
  }
}
