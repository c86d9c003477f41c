import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Mask, type Node } from '../../../../engine';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { DyeEvent } from './DyeEvent';
import { Verdict } from './Verdict';

/** Collects the painters as they finish, and judges their order when there are enough of them. */
export abstract class ColorOrderLogic extends GameLogicBase {
  /** The accepted orders as JSON, all of one length: "[[1,3,2],[3,1,2]]". */
  colorIdOrder = '';
  rightColorIdOrder: (number | string)[][] = [];
  currColorIdOrder: number[] = [];
  /** Takes the touches during a walk, and for good after the verdict. */
  inputNode!: Node;
  mask?: Mask;
  isJudged = false;

  protected abstract onJudged(isRight: boolean): void;

  onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, DyeEvent.StartSQ, this.onWalk);
    this.listenTo(App.inst, DyeEvent.ColorFinish, this.onColorFinish);
    this.rightColorIdOrder = JSON.parse(this.colorIdOrder);
    this.inputNode = this.node.child('inputNode')!;
    this.mask = this.node.first(Mask);
  }

  private onWalk(): void {
    this.inputNode.active = true;
  }

  private onColorFinish({ data }: Event<{ id: number }>): void {
    if (this.isJudged) return;
    const { currColorIdOrder: order, rightColorIdOrder: accepted } = this;
    order.push(data.id);
    this.isJudged = order.length === accepted[0].length;
    this.inputNode.active = this.isJudged;
    if (!this.isJudged) return;
    const isRight = accepted.some((one) => one.join() === order.join());
    this.node.first(Verdict)?.show(isRight, order);
    this.onJudged(isRight);
  }
}
