import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { autoFindNode } from '../../../../core/windows/DecorateFunction';
import { Figure, type Node } from '../../../../engine';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { ChangingPiece } from './ChangingPiece';
import { JigsawPuzzleGameEvent } from './JigsawPuzzleDef';
import type { JPResultAnimLogic } from './JPResultAnimLogic';

/** What all three kinds of jigsaw rules have: the layers, the pieces' callbacks and the show at the end. */
export abstract class JigsawLogicBase extends GameLogicBase {
  isHasResultAnim = false;
  isHide = true;
  resultAnimLogic?: JPResultAnimLogic;
  @autoFindNode('gameNode/tipNode') tipNode!: Node;
  @autoFindNode('gameNode/moveNode') moveNode!: Node;
  @autoFindNode('gameNode/putNode') putNode!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const piece of this.moveNode.children) this.registCallBack(piece);
    this.listenTo(App.inst, JigsawPuzzleGameEvent.NewNodeResitCallback, this.onNewNodeRegistCallback);
  }

  /** A piece is on its way to its place, and may be the last one: the end of the time waits for it. */
  protected mayStillWin(): boolean {
    return this.node.all(ChangingPiece).some(({ isSliding }) => isSliding);
  }
  protected abstract puzzleNodeMoveCallback(piece: Node): void;
  protected abstract puzzleNodeMoveEndCallback(piece: Node): void;

  protected win(): void {
    const ribbons = this.node.child('caidaiNode');
    if (ribbons) {
      ribbons.active = true;
      ribbons.get(Figure)?.play('animation');
    }
    this.gameOver(true, 1);
  }
  protected playResultAnim(): void {
    if (!this.isHasResultAnim || !this.resultAnimLogic) return;
    if (this.isHide) this.node.child('gameNode')!.active = false;
    this.resultAnimLogic.playAnim();
  }

  private registCallBack(piece: Node): void {
    piece.get(ChangingPiece)!.setCallBack(
      (held) => this.puzzleNodeMoveCallback(held),
      (held) => this.puzzleNodeMoveEndCallback(held),
    );
  }
  private onNewNodeRegistCallback({ data }: Event<{ newNode: Node }>): void {
    this.registCallBack(data.newNode);
  }
}
