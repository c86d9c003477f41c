import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { assign, ease, Label, Layout, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../engine';
import { OneTap } from '../input/OneTap';
import { flyIn } from '../moving/flyIn';
import { isRefusedDrag, sayTapSends } from '../screen/nudge';
import { BrainHoleSortGameLogic } from './BrainHoleSortGameLogic';
import { isSorted, runLength } from './model';
import { bounce, land, refuse } from './motions';
import { popTip } from './tipLabel';

/** Announced when the board is at rest again after a move or a refusal. */
export const StackMoveEnd = 'stackSortMoveEnd';

/** Seconds between two items of a run. */
export const setOff = 0.05;
const lift = 30;
/** Sinks a little deeper than it rose, as what has weight does. */
const drop = 40;
/** In the logic's space items fly up to the first height and across to the second; all stacks lie below. */
export const flightHeights = [260, 300] as const;

/**
 * Items in stacks: a tap lifts the top run of equal ones, the next tap drops it on its own kind or on a free place.
 * From the second tap until the board rests, "clickInput" swallows all touches.
 */
export class FoodQueueGameLogic extends BrainHoleSortGameLogic {
  /** Units per second. */
  moveSpeed = 400;
  /** Seconds of the lift, and of the way back. */
  selectTime = 0.3;
  /** From how far above its place an item sinks onto others, and for how long. */
  slowY = 50;
  slowTime = 0.3;
  /** How many items a stack holds. */
  maxFoodName = 9;
  isShowNum = false;

  foodContainer!: Node;
  foodLayout!: Node;
  clickInput!: Node;
  tipLabel!: Node;
  numNode?: Node;

  lastContainer?: Node;
  lastParentNode?: Node;
  lastNodeName?: string;
  /** The lifted run, its top item first. */
  moveNodeArr: Node[] = [];
  currContainer?: Node;
  currNodeName?: string;
  private readonly taps = new OneTap();

  override onLoad(): void {
    super.onLoad();
    this.foodContainer = this.node.child('foodContainer')!;
    this.foodLayout = this.node.child('foodLayout')!;
    this.clickInput = this.node.child('clickInput')!;
    this.tipLabel = this.node.child('tipLabel')!;
    this.numNode = this.node.child('numNode');
    for (const holder of this.foodContainer.children) {
      this.listenTo(holder, 'start', this.onTouchFoodConatiner);
      this.listenTo(holder, 'cancel', this.onDragOff);
    }
    for (const stack of this.foodLayout.children) layoutOf(stack).layout();
    this.updateLayout();
    this.showNum();
  }

  // ── Taps ──

  onTouchFoodConatiner(event: TouchEvent): void {
    const { currentTarget: holder } = event;
    const isChosen = holder.name === this.lastContainer?.name;
    if (!this.taps.repeatsChoice(event, isChosen)) this.touchHolder(holder);
  }
  private touchHolder(holder: Node): void {
    const stack = this.foodLayout.child(holder.name)!;
    if (!this.lastContainer) {
      PlaySoundMgr.playSound('naqi');
      if (!stack.children.length) {
        bounce(holder);
        return;
      }
      this.lastContainer = stack;
      this.lastParentNode = stack;
      this.lastNodeName = topOf(stack)!.name;
      this.showSelectState(this.lastNodeName);
      return;
    }
    this.currContainer = stack;
    this.currNodeName = topOf(stack)?.name;
    PlaySoundMgr.playSound('fangxia');
    this.canNotTouch();
    const refusal = this.refusalOf(stack);
    if (stack === this.lastContainer || refusal) {
      if (refusal) {
        this.showTip(refusal);
        refuse(topOf(stack)!);
      }
      this.moveBack(this.moveNodeArr);
      this.scheduleOnce(this.endRefusal, 0.3);
    } else this.moveNode();
  }

  private onDragOff(event: TouchEvent): void {
    const { foodContainer, foodLayout, lastContainer: chosen } = this;
    if (!chosen || this.currContainer) return;
    const holder = foodContainer.children.find((one) => one.active && one.holds(event.location));
    if (!holder || holder.name === chosen.name) return;
    if (!this.refusalOf(foodLayout.child(holder.name)!)) sayTapSends(event, [holder]);
    else if (isRefusedDrag(event, this.taps)) this.touchHolder(holder);
  }

  /** Why the lifted run can't go there. */
  private refusalOf(stack: Node): string | undefined {
    const top = topOf(stack);
    if (!top || stack === this.lastContainer) return undefined;
    if (top.name !== this.lastNodeName) return '不同种类不能放一起';
    const count = stack.children.length + this.moveNodeArr.length;
    return count > this.maxFoodName ? '超出限制数量' : undefined;
  }

  // ── Lift and way back ──

  showSelectState(_kind: string): void {
    const stack = this.lastContainer!;
    this.moveNodeArr = runOf(stack);
    for (const item of this.moveNodeArr.toReversed()) {
      item.moveTo(this.node, 'place');
      item.zIndex = 10;
      this.raise(item);
    }
    layoutOf(stack).layout();
  }

  protected raise(item: Node): void {
    const [look] = item.children;
    stopTweens(look);
    look.y = 0;
    tween(item).by(this.selectTime, { y: lift }, ease.quadOut).start();
    tween(look).to(this.selectTime, { scale: 1.06 }, ease.quadOut).start();
  }

  moveBack(run: Node[]): void {
    const home = this.lastParentNode!;
    for (const item of run.toReversed()) {
      stopTweens(item);
      tween(item)
        .by(this.selectTime, { y: -drop }, ease.quadIn)
        .call(() => {
          this.attach(item, home);
          land(item, -(drop - lift));
        })
        .start();
    }
  }

  // ── Flight and landing ──

  /** Each item is at its target as soon as it sets off; its look follows. */
  moveNode(): void {
    const target = this.currContainer!;
    const wasEmpty = !target.children.length;
    const foot = this.node.toLocal(target.worldPlace);
    const { spacingY } = layoutOf(target);
    let y = foot.y + target.height + (wasEmpty ? 0 : this.slowY);
    let half = 0;
    this.moveNodeArr.forEach((item, k) => {
      item.zIndex = 20 + k;
      y += item.height / 2 + (k || !wasEmpty ? spacingY : 0) + half;
      half = item.height / 2;
      const place = { x: foot.x, y };
      this.scheduleOnce(() => this.fly(item, place), setOff * k);
    });
    this.arrive(wasEmpty);
  }

  protected arrive(wasEmpty: boolean): void {
    raiseAbove(this.currContainer!);
    this.scheduleOnce(
      () => {
        if (!this.currContainer) console.log('目标容器不存在');
        else if (wasEmpty) this.changeParent();
        else this.mvoeNode2();
      },
      setOff * (this.moveNodeArr.length - 1) + 0.01,
    );
  }

  /** Up, over to the target, and down. */
  private fly(item: Node, to: Point): void {
    const [look] = item.children;
    const way = [
      look.worldPlace,
      this.node.toWorld({ x: item.x, y: flightHeights[0] }),
      this.node.toWorld({ x: to.x, y: flightHeights[1] }),
    ];
    stopTweens(item);
    assign(item, to);
    flyIn(look, way, {
      speed: this.moveSpeed,
      done: () => {
        land(item);
        PlaySoundMgr.playSound('fang');
      },
    });
  }

  mvoeNode2(): void {
    for (const item of this.moveNodeArr) this.sink(item, -this.slowY, this.currContainer!);
    this.scheduleOnce(this.endMove, 0.4);
  }
  /** Onto what lies there, before its look arrives. */
  protected sink(item: Node, y: number, target: Node): void {
    tween(item)
      .by(this.slowTime, { y }, ease.quadIn)
      .call(() => this.attach(item, target))
      .start();
  }

  changeParent(): void {
    for (const item of this.moveNodeArr) this.attach(item, this.currContainer!);
    this.scheduleOnce(this.endMove, 0.3);
  }

  protected attach(item: Node, stack: Node): void {
    item.moveTo(stack, 'place');
    item.x = 0;
    item.zIndex = 0;
    layoutOf(stack).layout();
  }

  // ── End of a move ──

  protected readonly endMove = () => {
    this.updateLayout();
    this.canTouch();
    this.checkWin();
    App.inst.dispatchEventWith(StackMoveEnd);
  };
  private readonly endRefusal = () => {
    this.canTouch();
    App.inst.dispatchEventWith(StackMoveEnd);
  };

  updateLayout(): void {
    for (const stack of this.foodLayout.children) if (!stack.children.length) stack.height = 0;
  }

  checkWin(): void {
    this.showNum();
    if (this.isAllSorted()) App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }
  protected isAllSorted(): boolean {
    const kinds = [...new Set(this.foodLayout.children.flatMap(({ children }) => children.map(({ name }) => name)))];
    return isSorted(this.foodLayout.children.map(({ children }) => children.map(({ name }) => kinds.indexOf(name))));
  }

  canTouch(): void {
    this.clickInput.active = false;
    if (!this.lastContainer || !this.currContainer) return;
    this.lastContainer = undefined;
    this.currContainer = undefined;
    this.lastNodeName = undefined;
    this.currNodeName = undefined;
  }
  canNotTouch(): void {
    this.clickInput.active = true;
  }

  showNum(): void {
    if (!this.isShowNum) return;
    this.numNode?.children.forEach((one, i) => {
      one.first(Label)!.text = `${this.foodLayout.children[i].children.length}/${this.maxFoodName}`;
    });
  }

  showTip(text: string): void {
    popTip(this.tipLabel, text);
  }
}

export const layoutOf = (stack: Node): Layout => stack.get(Layout)!;
/** What flies to a stack passes before all others. */
function raiseAbove(stack: Node): void {
  for (const other of stack.parent!.children) other.zIndex = Number(other === stack);
}
export const topOf = (stack: Node): Node | undefined => stack.children.at(-1);

/** The equal items on top, the uppermost first. */
function runOf(stack: Node): Node[] {
  const top = topOf(stack)?.name;
  const length = runLength(stack.children.map(({ name }) => Number(name === top)));
  return stack.children.slice(stack.children.length - length).toReversed();
}
