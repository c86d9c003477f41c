import type { Component, Node, Type } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { OCObjNode } from '../../../kits/pens/OCObjNode';
import { hearPens, type PenHost } from '../../../kits/pens/PenHost';

/** A level of pens: they move one at a time, and it is won when none is left. */
export class ObserveChallengeGameLogic3 extends GameLogicBase implements PenHost {
  protected readonly pieceType: Type<Component> = OCObjNode;
  private inputBlock!: Node;
  private Root!: Node;

  override onLoad(): void {
    super.onLoad();
    this.inputBlock = this.node.child('inputBlock')!;
    this.Root = this.node.child('Root')!;
    hearPens(this);
  }

  OpenInputBlock(): void {
    this.inputBlock.active = true;
  }
  HideInputBlock(): void {
    this.inputBlock.active = false;
  }
  checkGameOver(): void {
    if (!this.Root.first(this.pieceType)) this.gameOver(true, this.winDelay);
  }
}
