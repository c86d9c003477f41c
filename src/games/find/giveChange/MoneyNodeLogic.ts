import { Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';

export enum MoneyUnit {
  None = 0,
  分 = 1,
  毛 = 2,
  元 = 3,
}

const fenPerUnit = [0, 1, 10, 100];
export const worthOf = (moneyNum: number, unit: MoneyUnit) => moneyNum * fenPerUnit[unit];
export const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

type Callback = (touch: TouchEvent, piece: Node) => void;

/** A note or a coin. */
export class MoneyNodeLogic extends Component {
  moneyUnit = MoneyUnit.None;
  moneyNum = 1;
  isPayMoney = false;
  /** Where it flies when it is dropped beside the desk, in the drag layer. */
  putPos: Point = { x: 0, y: 0 };
  /** Shared by all that can be dragged, so that one thing moves at a time. */
  finger = new FirstFinger();
  private onStart?: Callback;
  private onEnd?: Callback;

  setTouchCallback(onStart: Callback, onEnd: Callback): void {
    this.endTouchCallback();
    this.onStart = onStart;
    this.onEnd = onEnd;
    for (const type of touchTypes) this.node.on(type, this.hear, this);
  }
  endTouchCallback(): void {
    this.onStart = undefined;
    this.onEnd = undefined;
    for (const type of touchTypes) this.node.off(type, undefined, this);
  }
  /** In fen. */
  getMoneyValue(): number {
    return worthOf(this.moneyNum, this.moneyUnit);
  }
  setPutPos(x: number, y: number): void {
    this.putPos = { x, y };
  }
  getPutPos(): Point {
    return this.putPos;
  }

  private hear(touch: TouchEvent): void {
    if (!this.finger.leads(touch)) return;
    if (touch.type === 'start') this.onStart?.(touch, this.node);
    else if (touch.type !== 'move') this.onEnd?.(touch, this.node);
    else {
      this.node.x += touch.delta.x;
      this.node.y += touch.delta.y;
    }
  }
}
