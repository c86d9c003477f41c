import { ease, Figure, type Node, type TouchEvent, type Tween, tween } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { cardSeconds, LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** How long a card takes, in seconds, with a breath before the next one. */
const cardTime = cardSeconds + 0.1;

/** A drop of sweat washes the code free, which is seen only once. */
export class LDLevel3GameLogic extends LittleDetectiveGameLogic {
  hz!: Node;
  string_1 = '';
  string_2 = '';
  /** What the note says when no sweat is left. */
  dryNote = '';
  /** Seconds that were played: a pause holds the cards, too. */
  private played = 0;
  /** When the note's card will have gone, and when the code's. */
  private noteUntil = 0;
  private codeUntil = 0;
  private hasFallen = false;
  private fall?: Tween;

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.listen(this.hz, { move: this.touchHzMove });
  }
  override update(dt: number): void {
    this.played += dt;
  }

  touchHzMove(event: TouchEvent): void {
    this.follow(this.hz, event);
    if (!this.isOver('xsfBox', event)) return;
    this.hz.active = false;
    // Who reads the note still reads it to its end.
    const wait = Math.max(0, this.noteUntil - this.played);
    this.codeUntil = this.played + wait + cardTime;
    if (wait) this.scheduleOnce(() => this.showCode(), wait);
    else this.showCode();
  }
  clickZj(): void {
    this.click();
    if (this.hasFallen) {
      if (this.played < this.codeUntil) return;
      this.showTip(2);
      this.noteUntil = this.played + cardTime;
      return;
    }
    this.fall?.stop();
    this.fall = tween(this.part('zj'))
      .to(0.3, { x: -14, y: -178 }, ease.quadIn)
      .call(() => {
        this.hasFallen = true;
      })
      .start();
  }
  override getAnswer(): string {
    return this.string_1;
  }

  private showCode(): void {
    if (LevelOutcome.isDecided) return;
    this.showTip(1);
    this.writeCard(2, this.dryNote);
  }
  protected override onRightCode(): void {
    this.part('door').scaleX = 0.97;
    this.hide('qipao', 'zj');
    this.hz.active = false;
    const man = this.part('ren');
    man.get(Figure)?.play('yidong', true);
    tween(man)
      .to(0.8, { x: 121 })
      .call(() => this.gameOver(true))
      .start();
  }
  protected override onWrongCode(): void {
    this.gameOver(false);
  }
}
