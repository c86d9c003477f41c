/*
 * Runs a round in which pieces go from the tray onto a board, after which an end scene plays. On
 * load it reads the board into gridInfo, which holds hole, free or covered for a cell and is
 * indexed by row first, and gives the pieces their touch callbacks. A grab frees the cells of a
 * placed piece, a drop tests and covers cells, and the last piece leads to startAction, which
 * subclasses supply and end with onGameOver.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { type Node, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { refuseAt } from '../../../kits/screen/refusal';
import { FJPMapLogic } from './FJPMapLogic';
import { FJPMoveLogic } from './FJPMoveLogic';

const [hole, free, covered] = [0, 1, 2];

/** The board is filled with the pieces of the tray; then it turns into the real thing, and the level's scene plays. */
export abstract class FunnyJigsawPuzzleGameLogic extends GameLogicBase {
  @autoFindNode('gridNode') gridNode!: Node;
  @autoFindNode('showSpr') showSpr!: Node;
  @autoFindNode('container') containerNode!: Node;
  @autoFindNode('putNode') putNode!: Node;
  @autoFindNode('inputNode') inputNode!: Node;
  private board!: FJPMapLogic;
  private gridInfo: number[][] = [];

  override onLoad(): void {
    super.onLoad();
    this.initMapInfo();
    this.inputNode.active = false;
    this.registMoveCallback();
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  protected abstract startAction(): void;

  protected onGameOver(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }

  private initMapInfo(): void {
    this.board = this.gridNode.get(FJPMapLogic)!;
    this.gridInfo = this.board.values(free, hole);
  }
  private registMoveCallback(): void {
    for (const piece of this.containerNode.all(FJPMoveLogic))
      piece.setTouchCallback(
        () => this.touchMoveNodeStart(piece),
        () => this.checkIsCanPut(piece),
      );
  }
  private touchMoveNodeStart(piece: FJPMoveLogic): void {
    if (piece.putIndex >= 0) this.UnPutGridNode(piece);
    else piece.node.moveTo(this.putNode, 'place');
  }
  /**
   * Cells off the board read as undefined, which is not free, so a piece hanging over the edge is
   * turned down like one over a hole or another piece.
   */
  private checkIsCanPut(piece: FJPMoveLogic): void {
    const index = this.board.indexAt(piece.anchor);
    const fits =
      index >= 0 && this.board.footprint(index, piece.grid).every(([x, y]) => this.gridInfo[y]?.[x] === free);
    if (fits) this.putGridNode(piece, index);
    else {
      // Laid back into the tray it is no mistake.
      if (this.board.isTouchedBy(piece.grid)) refuseAt(this.node, piece.node.worldPlace);
      piece.resetPos();
    }
  }
  /**
   * putIndex is set before mark, which reads it; for the same reason UnPutGridNode frees the cells
   * before it clears putIndex.
   */
  private putGridNode(piece: FJPMoveLogic, index: number): void {
    tween(piece.node).by(0.05, this.board.offsetTo(index, piece.node)).start();
    piece.putIndex = index;
    this.mark(piece, covered);
    this.checkPutFinish();
  }
  private UnPutGridNode(piece: FJPMoveLogic): void {
    this.mark(piece, free);
    piece.putIndex = -1;
  }
  private mark(piece: FJPMoveLogic, value: number): void {
    for (const [x, y] of this.board.footprint(piece.putIndex, piece.grid)) this.gridInfo[y][x] = value;
  }
  private checkPutFinish(): void {
    // A first grab moves a piece from the container to putNode, so an empty container means that
    // no piece waits in the tray. This counts on resetPos bringing a refused piece back into it.
    if (this.containerNode.children.length) return;
    for (const gone of [this.putNode, this.gridNode, this.node.child('spr')!]) gone.active = false;
    this.inputNode.active = true;
    this.showSpr.active = true;
    this.scheduleOnce(() => this.startAction(), 0.5);
  }
}
