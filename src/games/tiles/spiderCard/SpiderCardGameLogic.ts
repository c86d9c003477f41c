/*
 * Runs one stage from the deal to the last run. Input stays shut until the dealt columns have
 * reported; then a touch takes cards out of a column, moves shift them, and its end hands them to
 * another column or back to their own. Columns find full runs themselves and report them through
 * App events, which shut and reopen input here. Steps, tips and the drag name columns by their
 * index in one list, filled once on load.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isTap } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { nudge } from '../../../kits/screen/nudge';
import { beckon, refuseAt, sayAt, sayStuck } from '../../../kits/screen/refusal';
import { cheer } from '../common/parlour/parts';
import type { SpiderCardCard } from './SpiderCardCard';
import { SpiderCardColumn } from './SpiderCardColumn';
import { SpiderCardEvent } from './SpiderCardDef';

/**
 * Both columns are indices into cols; num counts the cards to take from the top of the first.
 */
interface Tip {
  from: number;
  target: number;
  num: number;
}

/** One stage: runs are dragged between columns until all have left. It cannot be lost. */
export class SpiderCardGameLogic extends Component {
  cols: SpiderCardColumn[] = [];
  canTouch = false;
  /**
   * Finished moves, the newest last. They can only be undone in reverse, since each relies on its
   * cards still lying on top of the target.
   */
  stepStack: { startCol: number; targetCol: number; num: number }[] = [];
  tipInfo?: Tip;
  /** A column is to be chosen, whose cards then turn. */
  isOpenCol = false;

  private createColNum = 0;
  private completeNum = 0;
  /**
   * Held cards belong to no column's list, so each way out of a drag must pass them to
   * holdOnCards.
   */
  private dragCards: SpiderCardCard[] = [];
  private startColIndex = 0;
  private tipCards: Node[] = [];
  private mask!: Node;
  private readonly finger = new FirstFinger();

  /** No card is held or leaving. */
  get isAtRest(): boolean {
    return this.canTouch && !this.dragCards.length;
  }

  private get isCleared(): boolean {
    return this.cols.every((col) => !col.cardComs.length);
  }

  override onLoad(): void {
    this.cols = this.node.all(SpiderCardColumn);
    // Empty columns never report their creation, so waiting for them would keep input shut for
    // good.
    this.createColNum = this.cols.filter((col) => col.cards.length).length;
    this.mask = this.node.child('mask')!;
    this.mask.active = false;
    const touch = this.node.child('touch')!;
    for (const type of ['start', 'move', 'end', 'cancel'] as const) touch.on(type, this.onTouch, this);
  }
  override onEnable(): void {
    this.listenTo(App.inst, SpiderCardEvent.CreateCradComplete, this.onCreateComplete);
    this.listenTo(App.inst, SpiderCardEvent.SpiderCardEliminate, this.onStartEliminate);
    this.listenTo(App.inst, SpiderCardEvent.SpiderCardEliminateSuc, this.onEliminateSuc);
  }

  hasOpenCol(): boolean {
    return this.cols.some((col) => col.canOpen());
  }
  startOpenCol(): void {
    // Stays on until a column is chosen; onTouchStart clears both together.
    this.mask.active = this.isOpenCol = true;
    // Beneath the mask.
    for (const col of this.cols) if (!col.canOpen()) col.node.siblingIndex = 0;
  }

  /** A card that the move has turned stays open. */
  revoke(): void {
    const step = this.stepStack.pop();
    if (!step) return;
    // Its ghosts would leave from cards that are no longer there.
    this.destroyTip();
    // No check for fit: the cards may return to a card that they never matched.
    this.cols[step.startCol].holdOnCards(this.cols[step.targetCol].removeTopCards(step.num));
  }

  hasLockedCol(): boolean {
    return this.cols.some((col) => col.isLock);
  }
  unlock(): void {
    // The leftmost, as the list follows the order in which the columns were built.
    const col = this.cols.find(({ isLock }) => isLock);
    if (col) col.isLock = false;
  }

  /** The first move onto a card; never one onto an empty column. */
  getCanDragInfo(): Tip | undefined {
    for (const [from, source] of this.cols.entries())
      for (const [target, col] of this.cols.entries()) {
        const [run, top] = [source.getMaxCanDragInfo(), col.getTopCard()];
        // A source with a run has a top card, which the next line relies on.
        if (from === target || !run || !top || source.isLock || col.isLock) continue;
        // The target must continue some part of the run. With a run from 7 down to 4, targets 5 to
        // 8 will do, and a 6 takes two cards, the 5 and the 4. A closed top card has a run of 0,
        // which leaves no number that passes.
        if (top.color === source.getTopCard()!.color && top.num > run.top && top.num <= run.bottom + 1)
          return { from, target, num: top.num - run.top };
      }
    return undefined;
  }

  private get freeCol(): SpiderCardColumn | undefined {
    return this.cols.find(({ isLock, cardComs }) => !isLock && !cardComs.length);
  }
  /** Where no tip is to be had, a free column may still lead on. */
  pointAtFreeCol(): void {
    const place = this.freeCol?.node.child('bg');
    if (!place) return;
    beckon(place);
    sayAt(this.node, place.worldPlace, '空列什么牌都能放');
  }

  /** What helps once no card joins another and none can be put aside. */
  private get deadEnd(): string | undefined {
    if (this.freeCol || this.getCanDragInfo()) return undefined;
    // A run that has left can't be taken back.
    const help = this.hasLockedCol() ? '解锁一列吧' : this.stepStack.length ? '撤回几步吧' : '重来吧';
    return `没牌可接了，${help}`;
  }
  /**
   * A field rather than a method, so it keeps its `this` when handed to scheduleOnce.
   */
  private readonly tellIfStuck = () => {
    // Silent while a run is flying off; onEliminateSuc asks again afterwards.
    const word = this.isAtRest ? this.deadEnd : undefined;
    if (word) sayStuck(this.node, word);
  };

  showTip(tip: Tip): void {
    this.tipInfo = tip;
    const target = this.cols[tip.target];
    // The number must be at least 1, since slice(-0) would copy the whole pile. A tip from
    // getCanDragInfo keeps to this.
    this.tipCards = this.cols[tip.from].cardComs.slice(-tip.num).map(({ node }, i) => {
      const ghost = node.clone();
      // The card itself may still be gliding to its place.
      assign(ghost.children[0], { x: 0, y: 0 });
      this.node.add(ghost);
      // The slot that the card would take: on a pile of five, two ghosts head for places 5 and 6.
      const place = target.node.toWorld({ x: 0, y: target.getCardPosY(target.cardComs.length + i) });
      tween(ghost)
        .set({ ...this.node.toLocal(node.worldPlace), opacity: 155, scale: 1 })
        .to(0.5, this.node.toLocal(place))
        .delay(0.1)
        .forever()
        .start();
      return ghost;
    });
  }
  destroyTip(): void {
    this.tipInfo = undefined;
    // Emptied while being read, so a second call finds nothing to destroy.
    for (const ghost of this.tipCards.splice(0)) ghost.destroy();
  }

  private onCreateComplete(): void {
    this.canTouch = ++this.completeNum >= this.createColNum;
  }
  private onStartEliminate(): void {
    PlaySoundMgr.playSound('成功排列一组牌音效');
    this.canTouch = false;
    // The cards of earlier steps may be gone with the run, so those steps can't be replayed
    // backwards.
    this.stepStack = [];
    cheer(this.node.child('web')!);
  }
  private onEliminateSuc(): void {
    this.canTouch = true;
    if (this.isCleared) App.inst.dispatchEventWith(EventDef.SubGameOver);
    // The card beneath the run is still to be turned.
    else this.scheduleOnce(this.tellIfStuck);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (!this.canTouch) {
      // While the last run flies, the columns are already empty, and a touch then gets no reply.
      if (event.type === 'start' && !this.isCleared) notYet(event.location);
    } else if (event.type === 'start') this.onTouchStart(event.location);
    else if (event.type === 'move') this.onTouchMove(event.delta);
    else if (event.interrupted) this.putBack();
    else this.onTouchEnd(event);
  }

  private onTouchStart(point: Point): void {
    if (this.dragCards.length) return;
    if (this.isOpenCol) {
      // Only a card of a column with closed cards counts. A touch elsewhere leaves the mask up and
      // the choice open.
      const col = this.cols.find((each) => !each.isLock && each.canOpen() && each.hitCard(point));
      col?.openAllCards();
      this.mask.active = this.isOpenCol = !col;
      return;
    }
    // A locked column only offers its unlocking and the search goes on; the first open column hit
    // ends it, even if it yields no cards.
    for (const [index, col] of this.cols.entries()) {
      if (col.isLock) col.hitUnlock(point);
      else if (col.hitTest(point)) {
        this.destroyTip();
        this.dragCards = col.getDragCards(point);
        this.startColIndex = index;
        for (const { node } of this.dragCards) node.moveTo(this.node, 'place');
        if (this.dragCards.length) PlaySoundMgr.playSound('naqi');
        return;
      }
    }
  }

  private onTouchMove({ x, y }: Point): void {
    for (const { node } of this.dragCards) {
      node.x += x;
      node.y += y;
    }
  }

  private putBack(): void {
    // Empties the hand before the cards land, so the stage counts as at rest again.
    const cards = this.dragCards.splice(0);
    if (cards.length) this.cols[this.startColIndex].holdOnCards(cards);
  }
  private onTouchEnd(event: TouchEvent): void {
    const cards = this.dragCards.splice(0);
    if (!cards.length) return;
    const { cols, startColIndex: startCol } = this;
    // The lowest held card decides, not the finger: it is the one that has to fit, and the rest of
    // the run follows it in order.
    const point = cards[0].node.worldPlace;
    const targetCol = cols.findIndex(
      (col, i) => i !== startCol && !col.isLock && col.canHoldOn(cards[0]) && col.hitTest(point),
    );
    if (targetCol < 0) {
      const isRefused = cols.some((col, i) => i !== startCol && !col.isLock && col.hitTest(point));
      // Before the refusal is worded, because deadEnd looks for moves in the columns' lists, where
      // held cards are missing.
      cols[startCol].holdOnCards(cards);
      if (isRefused) refuseAt(this.node, point, this.deadEnd ?? '要接在同花色、大1点的牌上');
      else if (isTap(event))
        for (const [i, { node }] of cards.entries()) nudge(node, { y: -14 }, i ? undefined : '拖一拖');
      return;
    }
    // First, so that a run which this move completes wipes it too.
    this.stepStack.push({ startCol, targetCol, num: cards.length });
    cols[targetCol].holdOnCards(cards);
    PlaySoundMgr.playSound('移动牌音效');
    // Turns the card that the move has laid bare, and must come before the check for a dead end,
    // which counts that card. An emptied column is left alone.
    cols[startCol].refreshTopBack();
    this.tellIfStuck();
  }
}
