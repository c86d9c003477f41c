import { assign, ease, type Point, type TouchEvent, tween } from '../../../../engine';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { sayWish } from '../../../../kits/screen/nudge';
import { doubleTapTime, LittleDetectiveGameLogic, swipeLength } from '../LittleDetectiveGameLogic';

/** Book, clock and key lead nowhere: the screen opens to a swipe. */
export class LDLevel4GameLogic extends LittleDetectiveGameLogic {
  string_1 = '';
  string_2 = '';
  /** When the touch came down that shook the book out. */
  private fallenSince = Number.POSITIVE_INFINITY;
  private keyPos!: Point;
  private swipeFrom = 0;
  private readonly taps = new TapCounter('fromLast', doubleTapTime);

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.keyPos = this.placeOf(this.part('key'));
    this.listen(this.part('shujia'), { start: this.touchShuJiaStart });
    // As long as the book stands in its case, a finger on it is one on the case.
    this.listenTo(this.part('book'), 'start', (event) => this.hasFallen || this.touchShuJiaStart(event));
    this.listen(this.part('key'), { move: this.touchKeyMove, end: this.touchKeyEnd });
    this.listen(this.part('xianshiqi1'), { start: this.touchXsqStart, move: this.touchXsqMove });
  }

  private get hasFallen(): boolean {
    return this.fallenSince < Number.POSITIVE_INFINITY;
  }
  touchShuJiaStart(event: TouchEvent): void {
    this.click();
    this.effects.wobble(this.part('shujia'));
    const isDouble = this.taps.tap(event);
    if (this.hasFallen) return;
    if (!isDouble) {
      sayWish(this.part('shujia'), '双击');
      return;
    }
    this.fallenSince = event.press.from;
    tween(this.part('book')).to(0.3, { y: -180 }, ease.quadIn).to(0.2, { angle: -90 }).start();
  }
  clickBook({ press }: TouchEvent): void {
    this.click();
    // What came down before is no tap on the fallen one.
    if (press.from > this.fallenSince) this.showTip(1);
  }
  clickNz(): void {
    this.click();
    this.showTip(2);
  }
  clickZhuozi(): void {
    this.click();
    this.hide('zhuozi1');
    this.show('zhuozi2', 'key');
  }
  touchKeyMove(event: TouchEvent): void {
    this.click();
    this.follow(this.part('key'), event);
  }
  touchKeyEnd(): void {
    assign(this.part('key'), this.keyPos);
  }
  touchXsqStart({ location }: TouchEvent): void {
    this.swipeFrom = location.y;
    this.click();
  }
  touchXsqMove({ location }: TouchEvent): void {
    if (location.y - this.swipeFrom <= swipeLength) return;
    this.hide('xianshiqi1', 'qipao', 'ren');
    this.show('xianshiqi2', 'ren2');
    this.gameOver(true);
  }
}
