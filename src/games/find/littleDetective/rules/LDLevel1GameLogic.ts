/*
 * Runs the safe scene: hiabao and zt open the two cards, ljt throws out zt, and wh wins when
 * dragged over the box. whNode must be set before onLoad, which listens to it.
 */
import { type Node, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

const landing = { x: 252, y: -213 };

/** The safe opens to the question mark. */
export class LDLevel1GameLogic extends LittleDetectiveGameLogic {
  whNode!: Node;
  string_1 = '';
  string_2 = '';

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.listen(this.part('hiabao'), { start: this.touchHaiBaoStart });
    this.listen(this.whNode, { move: this.touchWhMove });
  }

  touchHaiBaoStart(): void {
    this.click();
    this.showTip(1);
  }
  clickLjt(): void {
    this.click();
    const ball = this.part('zt');
    const from = this.placeOf(ball);
    // As landing.y is negative, this lies 213 above the midpoint. Tapped again after landing, the
    // ball goes from (252, -213) up to (252, 0) and back.
    const high = { x: (from.x + landing.x) / 2, y: (from.y - landing.y) / 2 };
    ball.active = true;
    stopTweens(ball);
    tween(ball).along(1, [from, high, landing]).start();
  }
  clickZt(): void {
    this.click();
    this.showTip(2);
  }
  touchWhMove(event: TouchEvent): void {
    this.follow(this.whNode, event);
    if (!this.isOver('box', event)) return;
    // The listener skips an inactive node, so the rest of this drag can't win again.
    this.whNode.active = false;
    this.hide('bxx1', 'qipao', 'ren');
    this.show('bxx2', 'xiaotou2');
    this.onGameOver(true);
  }
}
