/*
 * Runs a picture puzzle against an optional countdown. The base class reports the drags, which go
 * on to a `CellMap`; the map calls back to `checkWin`, and the countdown reports its end by an
 * event. `isOver` is shared by both endings and also stops the clock.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { type Node, overlaps } from '../../../engine';
import { CountDown } from '../../../flow/rules/CountDown';
import { CellMap } from '../common/pieces/CellMap';
import { JigsawLogicBase } from '../common/pieces/JigsawLogicBase';
import { JigsawPuzzleMapPrefabLogic } from '../common/pieces/JigsawPuzzleMapPrefabLogic';

/** On a map of cells, against the common countdown: a piece fits where each of its cells reaches into a free one. */
export class JigsawPuzzleGameLogic3 extends JigsawLogicBase {
  @autoFindNode('gameNode/inputNode') inputNode!: Node;
  private countDown?: CountDown;
  private map!: CellMap;
  private isOver = false;

  override onLoad(): void {
    super.onLoad();
    // The switch belongs to the engine and not to this level, so `onDestroy` has to turn it on
    // again for whatever comes next.
    overlaps.enabled = false;
    this.countDown = this.node.first(CountDown);
    if (this.countDown) this.countDown.mayStillWin = () => this.mayStillWin();
    this.map = new CellMap(this, () => this.checkWin());
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }
  override onDestroy(): void {
    overlaps.enabled = true;
  }
  override onUpdateFrameLoop(dt: number): void {
    if (!this.isOver) this.countDown?.onUpdate(dt);
  }

  protected puzzleNodeMoveCallback(piece: Node): void {
    // Gives the places under `tipNode` whose outline contains the given cell.
    const takers = (cell: Node) =>
      this.tipNode.children.filter((one) => one.get(JigsawPuzzleMapPrefabLogic)!.checkPointInPolygon(cell));
    this.map.drag(piece, () => this.map.tableOf(piece, takers));
  }
  protected puzzleNodeMoveEndCallback(piece: Node): void {
    this.map.drop(piece);
  }

  private checkWin(): void {
    // The puzzle is done when `moveNode` has no piece left; the flag lets the win happen once.
    if (this.isOver || this.moveNode.children.length) return;
    this.isOver = true;
    this.win();
    this.playResultAnim();
  }
  private onCountDownTimeFinish(): void {
    // Set first, so that a piece dropped after the time is up cannot win any more.
    this.isOver = true;
    this.gameOver(false, 1);
  }
}
