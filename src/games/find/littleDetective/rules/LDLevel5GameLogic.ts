/*
 * Runs a puzzle solved by entering 8316. A double tap on the bag brings out the file, and a long
 * enough drag on the sign uncovers more digits; clicking the file or the notice opens a tip. A
 * right code leads to onRightCode, which swaps in the winning nodes before it reports the win.
 */
import { ease, type TouchEvent, tween } from '../../../../engine';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { sayWish } from '../../../../kits/screen/nudge';
import { doubleTapTime, LittleDetectiveGameLogic, swipeLength } from '../LittleDetectiveGameLogic';

/** One digit is in the bag, three are under the letters. */
export class LDLevel5GameLogic extends LittleDetectiveGameLogic {
  string_1 = '';
  string_2 = '';
  private readonly taps = new TapCounter('fromLast', doubleTapTime);

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.listen(this.part('wenjianbao'), { start: this.touchWjbStart });
    this.listen(this.part('atm'), { start: this.touchAtmStart, move: this.touchAtmMove });
  }

  touchWjbStart(event: TouchEvent): void {
    this.click();
    this.effects.wobble(this.part('wenjianbao'));
    const isDouble = this.taps.tap(event);
    const file = this.part('wenjian');
    // Once the file is out, further taps still wobble the bag but neither ask for a double tap nor
    // restart the tween.
    if (file.active) return;
    if (!isDouble) {
      sayWish(this.part('wenjianbao'), '双击');
      return;
    }
    file.active = true;
    tween(file).to(0.3, { x: -83, y: -195 }, ease.quadOut).start();
  }
  clickWj(): void {
    this.click();
    this.showTip(1);
  }
  clickGaoshi(): void {
    this.click();
    this.showTip(2);
  }
  touchAtmStart(): void {
    this.click();
    this.effects.wobble(this.part('atm'));
  }
  touchAtmMove({ location, startLocation }: TouchEvent): void {
    if (Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > swipeLength) this.show('shuzi');
  }
  /**
   * The literal has to agree with the card text and the digits in bank.ts, 8 and then 316.
   */
  override getAnswer(): string {
    return '8316';
  }

  protected override onRightCode(): void {
    this.hide('ren', 'qipao');
    this.show('qian', 'ren2');
    this.onGameOver(true);
  }
}
