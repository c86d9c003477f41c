import { ease, Figure, type Node, type TouchEvent, type Tween, tween } from '../../../../engine';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** A drop of sweat washes the code free, which is seen only once. */
export class LDLevel3GameLogic extends LittleDetectiveGameLogic {
  hz!: Node;
  string_1 = '';
  string_2 = '';
  private hasFallen = false;
  private fall?: Tween;

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.listen(this.hz, { move: this.touchHzMove });
  }

  touchHzMove(event: TouchEvent): void {
    this.follow(this.hz, event);
    if (!this.isOver('xsfBox', event)) return;
    this.showTip(1);
    this.hz.active = false;
  }
  clickZj(): void {
    this.click();
    if (this.hasFallen) {
      this.showTip(2);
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
