/*
 * Plays a puzzle in which a fish is dragged to the cat or to its bowl. Both drops end in feed,
 * which hides the resting cat, shows an eating one and stops the fish from answering touches. A
 * drop elsewhere leaves the fish where it is, still draggable. The first touch sets isTaken, which
 * later picks the winning pose.
 */
import type { Node, TouchEvent } from '../../../../engine';
import { assign } from '../../../../engine';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** The cat sits on the code, and leaves it only for its bowl. */
export class LDLevel6GameLogic extends LittleDetectiveGameLogic {
  string_1 = '';
  string_2 = '';
  private fish!: Node;
  private isTaken = false;

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1, this.string_2);
    this.fish = this.part('touchYu');
    this.startTouchYu();
  }

  startTouchYu(): void {
    this.listen(this.fish, { start: this.touchYuStart, move: this.touchYuMove, end: this.touchYuEnd });
  }
  endTouchYu(): void {
    this.unlisten(this.fish);
  }
  touchYuStart(): void {
    this.isTaken = true;
    this.fish.children[0].active = true;
    this.show('ren');
    this.hide('rennayu');
  }
  touchYuMove(event: TouchEvent): void {
    this.follow(this.fish, event);
  }
  touchYuEnd(event: TouchEvent): void {
    if (this.isOver('mao', event)) {
      console.log('...........把鱼拖到猫身上');
      this.fish.active = false;
      this.feed('maochiyu');
    }
    if (this.isOver('fanpen', event)) {
      console.log('...........把鱼拖到饭盆身上');
      this.fish.moveTo(this.part('fanpen'), 'local');
      assign(this.fish, { x: 0, y: 30 });
      this.feed('mao2');
    }
  }
  clickZhiTuan(_event: unknown, which: string): void {
    this.showTip(Number(which));
  }
  /**
   * The code is the same string that onLoad writes on the first card, so the two can't drift
   * apart.
   */
  override getAnswer(): string {
    return this.string_1;
  }

  protected override onRightCode(): void {
    this.hide('ren', 'rennayu');
    // One touch of the fish is enough for the empty-handed pose, even if the cat was not fed.
    this.show('bingxiangkai', this.isTaken ? 'renkoushui' : 'rennayukoushui');
    this.onGameOver(true);
  }

  private feed(cat: string): void {
    this.hide('qipao', 'mao');
    this.show(cat);
    this.endTouchYu();
  }
}
