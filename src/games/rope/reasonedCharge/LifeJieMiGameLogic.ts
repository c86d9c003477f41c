import { ease, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { register } from '../common/plugs/Cabled';
import type { TelephoneLogic } from './TelephoneLogic';

/** Won when all phones charge at once; it can't be lost. */
export class LifeJieMiGameLogic extends GameLogicBase {
  phoneArr: TelephoneLogic[] = [];
  override winDelay = 1;
  /** The names of the phones that charge now. */
  readonly chatouNameArr: string[] = [];

  updatCdPhoneNum(isCharging: boolean, name: string): void {
    register(this.chatouNameArr, isCharging, name);
    if (this.chatouNameArr.length !== this.phoneArr.length) return;
    // A room that was pushed aside comes back, so that the phones are seen to cheer.
    tween(this.node).to(0.4, { x: 0 }, ease.quadOut).start();
    this.gameOver(true, this.winDelay);
  }
}
