/*
 * Turns a tap into a pick or its withdrawal, and turns picked cups over when a round starts. Picks
 * are counted in BBGameData2, whose setter sends StartTurn once enough cups are up; a picked cup
 * then flips, drops its pick and so lowers the count again.
 */
import { App } from '../../../core/app/App';
import { ease, type Picture, Sprite, tween } from '../../../engine';
import { sayWish } from '../../../kits/screen/nudge';
import { BBEventDef } from './BBDef';
import { BBGameData2 } from './BBGameData2';
import { TapPiece } from './TapPiece';

export class BBCup extends TapPiece {
  initSpriteFrame?: Picture;
  selectedSpriteFrame?: Picture;
  isTurn = false;
  private selected = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, BBEventDef.StartTurn, this.onStartTurn);
  }

  protected onTap(): void {
    this.setSelected();
  }
  protected onDragOff(): void {
    sayWish(this.node, '点一下');
  }

  private setSelected(animate = false): void {
    const board = BBGameData2.inst;
    this.selected = !this.selected;
    const sign = this.selected ? 1 : -1;
    this.node.get(Sprite)!.picture = this.selected ? this.selectedSpriteFrame : this.initSpriteFrame;
    const y = sign * board.selectedUp;
    if (animate) tween(this.node).by(board.downTime, { y }, ease.quadIn).start();
    else this.node.y += y;
    // Comes last: the setter may start the turn at once, and onStartTurn skips a cup not yet
    // marked as selected.
    board.curSelectedCup += sign;
  }

  private onStartTurn(): void {
    if (!this.selected) return;
    // A second turn sets the cup upright again. Unpicking waits for the rotation and, with three
    // cups, takes the count from 3 down to 0 without starting another round.
    this.isTurn = !this.isTurn;
    tween(this.node)
      .to(BBGameData2.inst.rotateTime, { angle: this.isTurn ? 180 : 0 }, ease.backOut)
      .call(() => this.setSelected(true))
      .start();
  }
}
