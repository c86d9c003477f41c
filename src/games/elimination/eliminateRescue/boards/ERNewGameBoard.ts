/*
 * Runs the check that follows a swap, counts the cleared cells by kind and passes the counts on
 * before the grid settles. One board refills its gaps and checks again, so a single swap can set
 * off a chain, while the other just lets its cells fall. Both begin from a deal in which no two
 * neighbours are alike.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Point, tween } from '../../../../engine';
import { type Cleared, EREventDef } from '../EREventDef';
import { type Kinds, runsOf } from '../model';
import { drawKind } from './ERBoard';
import { ERSwapBoard } from './ERSwapBoard';

/** Deals itself without a run, and tells its logic how many of each kind a check has cleared. */
abstract class ERNewGameBoard extends ERSwapBoard {
  protected abstract readonly kindCount: number;

  /**
   * Passes over the kind to the left and the one in the line before. The first line has none
   * before it and avoids its own first kind instead: with three kinds, 0 then 1 forces 2, then 1
   * again.
   */
  geteLineType(before?: number[]): number[] {
    const line: number[] = [];
    for (let c = 0; c < this.row; c++) line.push(drawKind(this.kindCount, line[c - 1], before ? before[c] : line[0]));
    return line;
  }

  checkEliminate(): void {
    const matched = runsOf(this.kinds, true)
      .map(([l, c]) => this.gridMap[l][c])
      .filter(({ gridNode }) => gridNode);
    if (!matched.length) {
      App.inst.dispatchEventWith(EREventDef.EndEliminate);
      return;
    }
    // Holds an entry for every kind, with 0 for those that cleared nothing.
    const numInfo = new Map<number, number>();
    for (let kind = 0; kind < this.kindCount; kind++)
      numInfo.set(kind, matched.filter(({ gridType }) => gridType === kind).length);
    this.sound();
    this.vanish(matched);
    App.inst.dispatchEventWith(EREventDef.UpdateNeedNum, { numInfo } satisfies Cleared);
    this.scheduleOnce(() => this.updateGrid(), 0.1);
  }

  abstract updateGrid(): void;

  protected sound(): void {}
  protected override startKinds(): Kinds {
    const kinds: Kinds = [];
    for (let l = 0; l < this.line; l++) kinds.push(this.geteLineType(kinds[l - 1]));
    return kinds;
  }
  /**
   * Replaces the covering of the base class: the board just announces the swap and leaves
   * inputNode alone.
   */
  protected override closeInput(): void {
    App.inst.dispatchEventWith(EREventDef.StartEliminate);
  }
}

/** Three kinds; new items drop in, until no run is left. Line 0 is the lowest. */
export class ERItemMapLogicNewGame1 extends ERNewGameBoard {
  protected readonly kindCount = 3;

  updateGrid(): void {
    this.fall('first');
    this.scheduleOnce(() => this.suppleMap(), 0.3);
  }

  /**
   * Fills the holes left at the top after the fall. A new cell starts one board height above its
   * home and drops in 0.2 seconds, so the check at 0.3 finds it at rest.
   */
  suppleMap(): void {
    for (const [l, line] of this.gridMap.entries())
      for (const [c, { gridNode, gridPos }] of line.entries()) {
        if (gridNode) continue;
        line[c] = this.newEntry(this.getItemType(l, c), gridPos);
        const cell = line[c].gridNode!;
        cell.y += this.node.height;
        tween(cell).to(0.2, { y: gridPos.y }).start();
      }
    this.scheduleOnce(() => this.checkEliminate(), 0.3);
  }

  /**
   * Above the lowest line it avoids the kinds to the left, to the right and below. In the lowest
   * line it avoids just the left one, or the right one for column 0, so runs can still arise
   * there.
   */
  getItemType(l: number, c: number): number {
    const at = (line: number, column: number) => this.gridMap[line][column]?.gridType;
    return l ? drawKind(3, at(l, c - 1), at(l, c + 1), at(l - 1, c)) : drawKind(3, at(0, c ? c - 1 : 1));
  }

  protected override sound(): void {
    PlaySoundMgr.playSound('xiaochu');
  }
  protected override placeOf(l: number, c: number): Point {
    return { x: (c + 0.5) * this.blockWidth, y: (l + 0.5) * this.blockWidth };
  }
}

/** Five kinds that only fall, on a board that drifts. Line 0 is on top, the origin in the upper left corner. */
export class ERItemMapLogicNewGame2 extends ERNewGameBoard {
  protected readonly kindCount = 5;
  /** For each step. */
  movePos: Point = { x: 0, y: 0 };
  isCanMove = true;

  override update(): void {
    if (!this.isCanMove) return;
    this.node.x += this.movePos.x;
    this.node.y += this.movePos.y;
  }

  updateGrid(): void {
    this.fall('last');
  }

  protected override placeOf(l: number, c: number): Point {
    return { x: (c + 0.5) * this.blockWidth, y: -(l + 0.5) * this.blockWidth };
  }
}
