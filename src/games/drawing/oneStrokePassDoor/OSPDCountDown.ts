import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { CountDown } from '../../../flow/rules/CountDown';

/** The bomb's clock, which ticks through its last seconds. */
export class OSPDCountDown extends CountDown {
  override onUpdate(dt: number): void {
    const before = Math.ceil(this.timeCount);
    super.onUpdate(dt);
    if (before <= this.hurry && Math.ceil(this.timeCount) < before) PlaySoundMgr.playSound('click');
  }
}
