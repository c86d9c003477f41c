/*
 * Runs the birthday scene: two cards to read, and a code worked out from date, which has to be set
 * before onLoad writes it on card 1.
 */
import { ease, Figure, tween } from '../../../../engine';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** The code is the date a week after the calendar's. */
export class LDLevel2GameLogic extends LittleDetectiveGameLogic {
  date = '';
  readonly dayNum = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.date);
  }

  clickRl(): void {
    this.click();
    this.showTip(1);
  }
  clicksj(): void {
    this.click();
    this.showTip(2);
  }
  override getAnswer(): string {
    const [month, today] = this.date.split(/[月日]/).map(Number);
    const [day, length] = [today + 7, this.dayNum[month - 1]];
    // 2月22日 gives 22 + 7 = 29, over 28, so month 3 and day 1: '0301'. The remainder by 12 turns
    // December into January.
    const date = day > length ? [(month % 12) + 1, day - length] : [month, day];
    return date.map((part) => String(part).padStart(2, '0')).join('');
  }

  protected override onRightCode(): void {
    this.hide('zuoqipao', 'youqipao');
    for (const name of ['ren', 'girl']) this.part(name).get(Figure)?.play('shengli', true);
    // The win is reported only when xin has grown, 0.3 s later.
    tween(this.part('xin'))
      .to(0.3, { scale: 1 }, ease.backOut)
      .call(() => this.onGameOver(true))
      .start();
  }
}
