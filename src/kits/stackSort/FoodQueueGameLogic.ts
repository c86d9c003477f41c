import { App } from '../../core/App';
import { PlaySoundMgr } from '../../core/PlaySoundMgr';
import { ease, Label, Layout, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../engine';
import { EventDef } from '../../flow/EventDef';
import { LevelOutcome } from '../../flow/LevelOutcome';
import { ringAt } from '../input/ringAt';
import { BrainHoleSortGameLogic } from './BrainHoleSortGameLogic';
import { isSorted, runLength } from './model';
import { bounce, land } from './motions';

/** Announced when the board is at rest again after a move or a refusal. */
export const StackMoveEnd = 'stackSortMoveEnd';

const lift = 30;
/** Sinks a little deeper than it rose, as what has weight does. */
const drop = 40;

/**
 * Items in stacks: a tap lifts the top run of equal ones, the next tap drops it on its own kind or on a free place.
 * Whoever taps on while items fly loses no touch: it is answered at once and done as soon as they have landed.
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
  /** The height over which items fly: above all stacks. Boards with several rows fly just over the two holders. */
  flyY = 260;
  isFlyingLow = false;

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

  /** Holders that were tapped during a move. */
  private waiting: Node[] = [];
  private isLanded = false;

  onLoad(): void {
    super.onLoad();
    this.foodContainer = this.node.child('foodContainer')!;
    this.foodLayout = this.node.child('foodLayout')!;
    this.clickInput = this.node.child('clickInput')!;
    this.tipLabel = this.node.child('tipLabel')!;
    this.numNode = this.node.child('numNode');
    for (const holder of this.foodContainer.children) holder.on('start', this.onTouchFoodConatiner, this);
    this.clickInput.on('start', this.onEarlyTouch, this);
    for (const stack of this.foodLayout.children) layoutOf(stack).layout();
    this.updateLayout();
    this.showNum();
  }
  onDisable(): void {
    super.onDisable();
    for (const holder of this.foodContainer.children) holder.off('start', this.onTouchFoodConatiner, this);
    this.clickInput.off('start', this.onEarlyTouch, this);
  }

  // ── Taps ──

  onTouchFoodConatiner({ currentTarget }: Pick<TouchEvent, 'currentTarget'>): void {
    const stack = this.foodLayout.child(currentTarget.name)!;
    if (!this.lastContainer) {
      PlaySoundMgr.playSound('naqi');
      if (!stack.children.length) {
        bounce(currentTarget);
        return;
      }
      this.lastContainer = stack;
      this.lastParentNode = stack;
      this.lastNodeName = topOf(stack)!.name;
      this.showSelectState(this.lastNodeName);
      return;
    }
    this.currContainer = stack;
    PlaySoundMgr.playSound('fangxia');
    this.canNotTouch();
    const refusal = this.refusalOf(stack);
    if (stack === this.lastContainer || refusal) {
      if (refusal) this.showTip(refusal);
      this.moveBack(this.moveNodeArr);
      this.scheduleOnce(this.endRefusal, 0.3);
    } else this.moveNode();
  }

  /** Why the lifted run can't go there. */
  private refusalOf(stack: Node): string | undefined {
    const top = topOf(stack);
    if (!top || stack === this.lastContainer) return undefined;
    if (top.name !== this.lastNodeName) return '不同种类不能放一起';
    this.currNodeName = top.name;
    const count = stack.children.length + this.moveNodeArr.length;
    return count > this.maxFoodName ? '超出限制数量' : undefined;
  }

  private onEarlyTouch({ location }: TouchEvent): void {
    if (LevelOutcome.isDecided) return;
    ringAt(this.clickInput, location);
    const holder = this.foodContainer.children.find((one) => one.active && one.holds(location));
    // Who taps twice is impatient and means once.
    if (!holder || holder === this.waiting.at(-1)) return;
    this.waiting.push(holder);
    const stack = this.foodLayout.child(holder.name)!;
    if (this.waiting.length === 1 && stack !== this.currContainer && stack !== this.lastContainer)
      for (const item of runOf(stack)) tween(item.children[0]).to(this.selectTime, { y: lift }, ease.quadOut).start();
    if (this.isLanded) this.scheduleOnce(this.endMove);
  }

  private catchUp(): void {
    while (this.waiting.length && !this.clickInput.active && !LevelOutcome.isDecided)
      this.onTouchFoodConatiner({ currentTarget: this.waiting.shift()! });
  }

  // ── Lift and way back ──

  showSelectState(_kind: string): void {
    const stack = this.lastContainer!;
    this.moveNodeArr = runOf(stack);
    for (const item of this.moveNodeArr.toReversed()) {
      item.moveTo(this.node, 'place');
      item.zIndex = 10;
      const [look] = item.children;
      const risen = look.y;
      stopTweens(look);
      item.y += risen;
      look.y = 0;
      tween(item)
        .by(this.selectTime, { y: lift - risen }, ease.quadOut)
        .start();
      tween(look)
        .to(this.selectTime, { scale: look.scale * 1.06 }, ease.quadOut)
        .start();
    }
    layoutOf(stack).layout();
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

  moveNode(): void {
    const target = this.currContainer!;
    const wasEmpty = !target.children.length;
    const foot = this.node.toLocal(target.worldPlace);
    const { spacingY } = layoutOf(target);
    let y = foot.y + target.height + (wasEmpty ? 0 : this.slowY);
    let half = 0;
    let flying = this.moveNodeArr.length;
    const top = this.isFlyingLow ? Math.max(this.topAt(this.lastContainer!), this.topAt(target)) : this.flyY;
    const landed = () => {
      if (--flying > 0) return;
      this.scheduleOnce(() => {
        if (!this.currContainer) console.log('目标容器不存在');
        else if (wasEmpty) this.changeParent();
        else this.mvoeNode2();
      }, 0.01);
    };
    this.moveNodeArr.forEach((item, k) => {
      item.zIndex = 20 + k;
      y += item.height / 2 + (k || !wasEmpty ? spacingY : 0) + half;
      half = item.height / 2;
      this.fly(item, { x: foot.x, y }, top, 0.05 * k, landed);
    });
  }

  private topAt({ name }: Node): number {
    const { y, height, anchorY } = this.foodContainer.child(name)!;
    return y + (1 - anchorY) * height;
  }

  /** Up, over to the target and down, as one arc that takes as long as the three straight ways. */
  private fly(item: Node, to: Point, top: number, wait: number, landed: () => void): void {
    stopTweens(item);
    const [up, over] = [
      { x: item.x, y: top },
      { x: to.x, y: top + 40 },
    ];
    const legs = [item, up, over, to];
    const seconds = legs.slice(1).reduce((sum, point, i) => sum + this.getMoveTime(legs[i], point), 0);
    tween(item)
      .delay(wait)
      .along(seconds, [up, over, to], ease.inOut(1.35))
      .call(() => {
        land(item);
        PlaySoundMgr.playSound('fang');
        landed();
      })
      .start();
  }

  mvoeNode2(): void {
    const target = this.currContainer!;
    for (const item of this.moveNodeArr)
      tween(item)
        .by(this.slowTime, { y: -this.slowY }, ease.quadIn)
        .call(() => this.attach(item, target))
        .start();
    this.rest(0.4, this.slowTime);
  }

  changeParent(): void {
    for (const item of this.moveNodeArr) this.attach(item, this.currContainer!);
    this.rest(0.3);
  }

  private attach(item: Node, stack: Node): void {
    item.moveTo(stack, 'place');
    item.x = 0;
    item.zIndex = 0;
    layoutOf(stack).layout();
  }

  /** The move ends after so many seconds, or once all lies still if the player has already gone on. */
  private rest(seconds: number, sinking = 0): void {
    const settled = () => {
      this.isLanded = true;
      if (this.waiting.length) this.scheduleOnce(this.endMove);
    };
    this.scheduleOnce(this.endMove, seconds);
    this.scheduleOnce(settled, sinking + 0.02);
  }

  // ── End of a move ──

  private readonly endMove = () => {
    this.isLanded = false;
    this.updateLayout();
    this.canTouch();
    this.checkWin();
    this.goOn();
  };
  private readonly endRefusal = () => {
    this.canTouch();
    this.goOn();
  };
  private goOn(): void {
    App.inst.dispatchEventWith(StackMoveEnd);
    this.catchUp();
  }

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
    const { tipLabel } = this;
    tipLabel.first(Label)!.text = text;
    stopTweens(tipLabel);
    tween(tipLabel).to(0.5, { scale: 1.2 }, ease.backOut).delay(0.2).set({ scale: 0 }).start();
  }

  getMoveTime(from: Point, to: Point): number {
    return Math.hypot(to.x - from.x, to.y - from.y) / this.moveSpeed;
  }
}

const layoutOf = (stack: Node): Layout => stack.get(Layout)!;
const topOf = (stack: Node): Node | undefined => stack.children.at(-1);

/** The equal items on top, the uppermost first. */
function runOf(stack: Node): Node[] {
  const top = topOf(stack)?.name;
  const length = runLength(stack.children.map(({ name }) => Number(name === top)));
  return stack.children.slice(stack.children.length - length).toReversed();
}
