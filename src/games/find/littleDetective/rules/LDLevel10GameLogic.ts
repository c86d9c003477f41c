/*
 * Runs the arcade scene along two paths. A tap removes the cover and so frees the coin, which
 * turns time into time1 when dropped on the slot. Four taps on the balloons bring down a note that
 * opens card 1 once it has landed. Typing string_2 on the pad wins.
 */
import { ease, type TouchEvent, type Tween, tween } from '../../../../engine';
import { sayWish } from '../../../../kits/screen/nudge';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** A coin makes the machine show its code; the note among the balloons tells where one is. */
export class LDLevel10GameLogic extends LittleDetectiveGameLogic {
  string_1 = '1234';
  readonly string_2 = '4608';
  private balloonTaps = 0;
  private hasDropped = false;
  private drop?: Tween;

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1);
    // Higher up the word would lie on the coin slot, as if that wanted the tap.
    const cover = this.part('gaizi');
    this.answerDrag(cover, () => sayWish(cover, '点一下', this.part('yingbingBox')));
  }

  clickGaiZi({ target }: TouchEvent): void {
    target.active = false;
    // Until the cover is gone the coin has no listener and can't be dragged.
    this.listen(this.part('yingbi'), { move: this.touchNodeMove, end: this.touchNodeEnd });
  }
  touchNodeMove(event: TouchEvent): void {
    this.follow(this.part('yingbi'), event);
  }
  touchNodeEnd(event: TouchEvent): void {
    if (!this.isOver('yingbingBox', event)) {
      this.answerTap(this.part('yingbi'), event, this.part('yingbingBox'));
      return;
    }
    this.hide('yingbi', 'time');
    this.show('time1');
    this.effects.sparkle(this.part('time1'));
  }
  clickQiQiu(): void {
    const balloons = this.part('quqiuNode').children;
    // From the last child to the first: with five balloons, taps 1 to 5 take indices 4 to 0, and
    // later taps find none.
    const balloon = balloons[balloons.length - ++this.balloonTaps];
    if (balloon) {
      this.effects.sparkle(balloon);
      balloon.active = false;
    }
    // A further tap during the fall starts it again from where the note is; after the landing it
    // does nothing.
    if (this.balloonTaps < 4 || this.hasDropped) return;
    this.show('zhitiao');
    this.drop?.stop();
    this.drop = tween(this.part('zhitiao'))
      .to(0.5, { y: -100 }, ease.quadIn)
      .call(() => {
        this.hasDropped = true;
      })
      .start();
  }
  clickZhiTiao(): void {
    if (this.hasDropped) this.showTip(1);
  }
  override getAnswer(): string {
    return this.string_2;
  }

  protected override onRightCode(): void {
    this.show('youxi', 'renkaixin');
    this.hide('renku', 'qipao');
    this.gameOver(true);
  }
  protected override onWrongCode(): void {
    this.gameOver(false);
  }
}
