import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Mask, type Node } from '../../../../engine';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { strokeSeconds } from './DCSpriteMoveLogic';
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

  override onLoad(): void {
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
    const { currColorIdOrder: order, rightColorIdOrder: accepted } = this;
    const { length } = accepted[0];
    if (order.length === length) return;
    order.push(data.id);
    this.inputNode.active = order.length === length;
    // The last stroke is seen to its end first.
    if (order.length === length) this.scheduleOnce(this.judge, strokeSeconds);
  }

  protected readonly judge = () => {
    const { currColorIdOrder: order } = this;
    const isRight = this.rightColorIdOrder.some((one) => one.join() === order.join());
    this.isJudged = true;
    this.node.first(Verdict)?.show(isRight, order);
    this.onJudged(isRight);
  };
}
