/*
 * Keeps the score of cuts and pieces and ends the game. After a cut each food reports its number
 * of pieces by an event, and the sum is judged once the last report is in. Then a knife fades, the
 * count is shown, the pieces are numbered anew, and GameOver goes out if the matter is settled.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { assign, Component, ease, Label, label, node, tween } from '../../../engine';
import { heartOf } from '../common/kitchen/pieces';
import { BIEventDef } from './BIEventDef';
import { BrainIncisionGameLogic } from './BrainIncisionGameLogic';

/** Counts cuts and pieces: enough pieces win, the last cut without them loses. */
export class BIRemainder extends Component {
  private cuts = 0;
  private pieces = 0;
  private answers = 0;

  override onEnable(): void {
    this.listenTo(App.inst, BIEventDef.UpdateIncisionNum, this.onCount);
  }

  /** A cut is judged when every food has answered. */
  private onCount({ data }: { data: number }): void {
    const { uiSplitTextures, totalIncisionNum, needTextureNum } = BrainIncisionGameLogic.inst;
    this.pieces += data;
    // With two foods the first answer only adds to the sum. Judging it at once could lose the last
    // cut although the second food brings the missing pieces.
    if (++this.answers < uiSplitTextures.filter(({ canIncision }) => canIncision).length) return;
    const { pieces } = this;
    // Cleared for the next cut, because each food reports its whole number again and not just the
    // new pieces.
    this.pieces = this.answers = 0;
    const isWon = pieces >= needTextureNum;
    // The cut is counted before show() runs, which uses the new number to find its knife. Reaching
    // the goal with the last cut is a win.
    const isOver = ++this.cuts >= totalIncisionNum || isWon;
    this.show(pieces, isOver ? tone[isWon ? 'leaf' : 'berry'].lip : ink);
    this.numberPieces();
    if (isOver) App.inst.dispatchEventWith(EventDef.GameOver, isWon);
  }

  private show(pieces: number, color: string): void {
    // Knives fade from the end of the row: the first cut takes the last one, the second the one
    // before it.
    const knife = this.node.child('knives')!.children.at(-this.cuts);
    if (knife) tween(knife).to(0.2, { opacity: 50 }).start();
    const count = this.node.child('count')!;
    assign(count.get(Label)!, { text: `${pieces} 块`, color });
    tween(count).set({ scale: 1.4 }).to(0.25, { scale: 1 }, ease.backOut).start();
  }

  /** So that the smallest crumb is seen to count. */
  private numberPieces(): void {
    // Numbers run on through all foods, so the highest one equals the count shown above.
    const pieces = BrainIncisionGameLogic.inst.uiSplitTextures.flatMap(({ textures }) => textures);
    for (const [i, piece] of pieces.entries()) {
      // A piece may still carry its number from the cut before.
      piece.node.child('number')?.destroy();
      const number = node('number', { ...heartOf(piece.polygon), scale: 0 }, [
        label(String(i + 1), 44, { color: white, cut: ink }),
      ]);
      piece.node.add(number);
      tween(number)
        .delay(0.03 * i)
        .to(0.2, { scale: 1 }, ease.backOut)
        .start();
    }
  }
}
