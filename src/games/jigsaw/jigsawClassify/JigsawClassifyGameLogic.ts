/*
 * Lets pieces be dragged between boards and decides when the game is won. initBox pairs the pieces
 * with their boards and fills in the cells; during a drag touchMove lights the cells where the
 * piece would land, and touchEnd puts it down or sends it back. A board completed by a drop leaves
 * targetMaps and takes no more pieces.
 */
import { confetti } from '../../../art/figures/effects';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { assign, component, Figure, type Node, node, type Point, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { refuseAt } from '../../../kits/screen/refusal';
import { JCMoveLogic } from './JCMoveLogic';

/** Pieces are moved from board to board until each board is full of one colour, or empty. */
export class JigsawClassifyGameLogic extends GameLogicBase {
  @autoFindNode('putNode') putNode!: Node;
  /** The boards that are still in play. */
  private targetMaps: JCMoveLogic[] = [];
  private lihua?: Node;

  override onLoad(): void {
    super.onLoad();
    this.initBox();
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  private initBox(): void {
    for (const group of this.node.child('boxNode')!.children) {
      // The board must come before its pieces in the group, and the pieces must lie on it, since
      // their index is read from where they are.
      const [board, ...pieces] = group.all(JCMoveLogic);
      board.initMapInfo();
      this.targetMaps.push(board);
      for (const piece of pieces) {
        piece.setTouchCallback(
          () => piece.setParent(this.putNode),
          () => this.touchEnd(piece),
          () => this.touchMove(piece),
        );
        piece.targetMap = board;
        piece.targetMapIndex = board.getMapIndex(piece.anchor);
        board.setMapGridColor(piece.targetMapIndex, piece, piece.boxColor);
      }
    }
  }

  private touchMove(piece: JCMoveLogic): void {
    for (const board of this.targetMaps) {
      const index = board.getMapIndex(piece.anchor);
      board.setMapGridGray(board.checkCanPutBox(index, piece) ? index : -1, piece);
    }
  }
  private touchEnd(piece: JCMoveLogic): void {
    PlaySoundMgr.playSound('fangxia');
    for (const board of this.targetMaps) board.setMapGridGray(-1, piece);
    // putBox changes the state when it succeeds, and find stops there, so the piece goes to one
    // board at most.
    const board = this.targetMaps.find((one) => one.putBox(piece));
    if (!board) {
      refuseAt(this.node, piece.node.worldPlace);
      piece.resetPos();
      return;
    }
    if (!board.checkFinish()) return;
    tween(board.node.parent!).to(0.2, { scale: 1.3 }).to(0.2, { scale: 1 }).start();
    this.targetMaps = this.targetMaps.filter((other) => other !== board);
    // The burst is a child of this.node, so the board's place is brought into that node's space.
    const { x, y } = this.node.toLocal(board.node.worldPlace);
    this.showLihua({ x, y: y - board.node.height / 2 });
    // The board just completed is gone from the list, so the rest must be empty or full of one
    // colour; an empty list counts as won.
    if (this.targetMaps.every((other) => other.checkFinish())) this.onGameOver(true);
  }

  private showLihua(position: Point): void {
    if (!this.lihua) {
      this.lihua = node('lihua', {}, [component(Figure, { data: confetti })]);
      this.node.add(this.lihua);
    }
    assign(this.lihua, position);
    this.lihua.get(Figure)!.play('animation');
    PlaySoundMgr.playSound('成功');
  }
  private onGameOver(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
