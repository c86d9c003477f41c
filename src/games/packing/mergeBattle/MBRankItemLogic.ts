/*
 * Carries the number and the animations of one fighter. The game logic sets the number, sends the
 * fighter down the road and later tells it to win or fail. Nothing is decided here.
 */
import { Component, Figure, type Label, type Point, tween } from '../../../engine';

/** A soldier, a merged unit or the enemy. */
export class MBRankItemLogic extends Component {
  isEnemy = false;
  moveSpeed = 500;
  numLabel?: Label;
  private _hpNum = 1;

  get hpNum(): number {
    return this._hpNum;
  }
  set hpNum(count: number) {
    this._hpNum = count;
    // The label is optional; without one the number still counts.
    if (this.numLabel) this.numLabel.text = String(count);
  }

  override onLoad(): void {
    this.playAnim('daiji', true);
  }

  initMergeItem(count: number): void {
    this.hpNum = count;
    this.playAnim('daiji', true);
  }
  playAnim(name: string, loop: boolean): void {
    // The figure must sit on the first child.
    this.node.children[0].get(Figure)!.play(name, loop);
  }
  startBattle(road: readonly Point[]): void {
    this.playAnim('yidong', true);
    const walk = tween(this.node);
    let from: Point = this.node;
    for (const { x, y } of road) {
      // Time follows distance, for an even pace: 250 units at a speed of 500 take half a second.
      walk.to(Math.hypot(x - from.x, y - from.y) / this.moveSpeed, { x, y });
      from = { x, y };
    }
    walk.call(() => this.playAnim('zhandou', true)).start();
  }
  enemyBattle(): void {
    this.playAnim('zhandou', true);
  }
  playWinAnim(): void {
    this.playAnim('shengli', true);
  }
  playFailAnim(): void {
    this.playAnim('shibai', false);
    // Leaves the fall half a second to be seen.
    tween(this.node).delay(0.5).set({ active: false }).start();
  }
  stopDaiji(): void {
    this.playAnim('jingzhi', false);
  }
}
