/*
 * Ends a pencil stage once its Root holds no more pens, and switches the input block on and off
 * for them.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component, type Node } from '../../../engine';
import { OCObjNode } from '../../../kits/pens/OCObjNode';
import { hearPens, type PenHost } from '../../../kits/pens/PenHost';

/** One stage: it is won when no pencil is left. */
export class MovePencilGameLogic extends Component implements PenHost {
  inputBlock!: Node;
  Root!: Node;

  override onLoad(): void {
    this.inputBlock = this.node.child('inputBlock')!;
    this.Root = this.node.child('Root')!;
    // Comes last, so that both nodes are known before a pen can call on this host.
    hearPens(this);
  }

  OpenInputBlock(): void {
    this.inputBlock.active = true;
  }
  HideInputBlock(): void {
    this.inputBlock.active = false;
  }
  checkGameOver(): void {
    if (!this.Root.first(OCObjNode)) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
