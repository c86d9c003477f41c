/*
 * Looks for uniform lines or columns after a swap, removes them and closes the grid up. The input
 * stays shut meanwhile: checkEliminate opens it when nothing matches, otherwise the subclass does
 * so in shrunk.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type BoardPlace, EREventDef } from '../EREventDef';
import { isUniform, transposed } from '../model';
import { cellOf } from './ERBoard';
import { ERSwapBoard } from './ERSwapBoard';

/** A board that clears whole lines or columns of one kind, and shrinks by them. */
export abstract class ERLineBoard extends ERSwapBoard {
  lineMode = false;
  rowMode = false;

  checkEliminate(): void {
    // With both modes on, a cell where a uniform line crosses a uniform column is listed twice.
    const marked = [...(this.lineMode ? this.gridMap : []), ...(this.rowMode ? transposed(this.gridMap) : [])]
      .filter((line) => isUniform(line.map(({ gridType }) => gridType)))
      .flat();
    if (!marked.length) {
      this.openInput();
      return;
    }
    this.scheduleOnce(() => {
      PlaySoundMgr.playSound('xiaochu');
      this.vanish(marked);
    }, 0.2);
    // Must come after the vanishing at 0.2, because resetMapInfo recognises cleared entries by
    // their missing node.
    this.scheduleOnce(() => this.resetMapInfo(), 0.3);
  }

  resetMapInfo(): void {
    // A cleared column shortens every line, and a cleared line becomes empty and drops out.
    this.gridMap = this.gridMap.map((line) => line.filter(({ gridNode }) => gridNode)).filter((line) => line.length);
    for (const [l, line] of this.gridMap.entries())
      for (const [c, entry] of line.entries()) {
        entry.gridPos = this.placeOf(l, c, this.currLine);
        cellOf(entry.gridNode!).setGridNodePos(entry.gridPos);
      }
    this.updateSize();
    // Runs before posInfo is read, since a subclass may move the node here.
    this.shrunk();
    const { node, blockWidth } = this;
    const posInfo = {
      pos: { x: node.x, y: node.y },
      width: this.currRow * blockWidth,
      height: this.currLine * blockWidth,
    };
    App.inst.dispatchEventWith(EREventDef.UpdateRolePos, { posInfo } satisfies BoardPlace);
  }

  /** What follows a clear, before the logic hears of it. */
  protected abstract shrunk(): void;
}
