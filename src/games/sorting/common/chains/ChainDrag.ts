/*
 * Turns touches into the dragging of chains, while the rules stay with SpiderSolitaireGameLogic. A
 * touch picks an item and sends the start event, after which the logic's moveNodeArr holds the
 * chain and lastParent the place it came from. Moving shifts the held item and lets the looks
 * behind it lag. Letting go sends the end event, and the item's parent then shows whether the move
 * was taken. Both events must be handled at once, since the results are read straight after
 * sending. Each item's first child is its look, which swings freely while the item stays where the
 * rules have it.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  ease,
  Layout,
  type Node,
  type Point,
  Sprite,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { isTap } from '../../../../kits/input/isTap';
import { nudge } from '../../../../kits/screen/nudge';
import { askForRestart, refuseAt } from '../../../../kits/screen/refusal';
import { shakeHead } from '../../../../kits/stackSort/motions';
import { applaud } from '../scenery/Audience';
import { glideFrom, ripple } from '../scenery/motions';
import { BrainHoleSortGameEvent, type ItemTouch } from './BrainHoleSortGameEvent';
import { isStuck } from './model';
import { holderOf, type SpiderSolitaireGameLogic } from './SpiderSolitaireGameLogic';

/** Between items of this height; in a long column they are pushed together. */
export const spacingOf = (count: number, height: number, room: number): number =>
  count > 1 ? Math.min(0, (room - count * height) / (count - 1)) : 0;

/** Lies over the columns: keeps the touched item under the finger, and lets the chains swing and settle. */
export class ChainDrag extends Component {
  logic!: SpiderSolitaireGameLogic;
  /** How long a column may get; longer ones are pushed together. */
  room = 0;
  /** Columns that wouldn't take what is held grow pale. */
  showsRule = false;
  /**
   * Set from touch to release; while it is set, no other item can be taken.
   */
  private held?: Node;
  private readonly finger = new FirstFinger();
  /**
   * Columns are never taken out again, so one that is broken up and sorted anew isn't applauded
   * twice.
   */
  private readonly praised = new Set<Node>();
  private isTold = false;

  override onLoad(): void {
    this.node.on('start', this.take, this);
    this.node.on('move', this.carry, this);
    this.node.on('end', this.release, this);
    // A touch that is broken off ends like a release, or the chain would stay in the air.
    this.node.on('cancel', this.release, this);
  }
  override start(): void {
    this.arrange();
  }
  /** What trails behind catches up. */
  override update(): void {
    // Each frame takes away a part of the lag and tilts the look by what is left: 70 becomes 56,
    // with an angle of 22.4.
    for (const { children } of this.logic.moveNodeArr) {
      const [look] = children;
      look.x *= 0.8;
      look.y *= 0.7;
      look.angle = 0.4 * look.x;
    }
  }

  private get columns(): readonly Node[] {
    return this.logic.sortNode.children;
  }

  private take(event: TouchEvent): void {
    if (!this.finger.leads(event) || this.held) return;
    const { location } = event;
    // Pushed-together items overlap, so the last one that holds the point is taken, the one
    // further down its column.
    this.held = this.columns.flatMap((column) => holderOf(column).children).findLast((item) => item.holds(location));
    if (!this.held) return;
    // Has to come before the loop, which needs the chain that the logic picks on this event.
    this.tell(BrainHoleSortGameEvent.TouchNodeStart, this.held, location);
    for (const { children } of this.logic.moveNodeArr) {
      stopTweens(children[0]);
      children[0].scale = 1.08;
    }
    if (!this.showsRule) return;
    for (const column of this.columns)
      if (holderOf(column) !== this.logic.lastParent && !this.logic.takes(column, this.held)) column.opacity = 90;
  }

  private carry(event: TouchEvent): void {
    const { held } = this;
    if (!this.finger.leads(event) || !held) return;
    const to = held.parent!.toLocal(event.location);
    // Must run before the held item is moved, as the step is measured from its old place. Each
    // look falls back by 12% of the step for every place behind the first: when the finger goes 50
    // to the right, the third one slips 12 to the left. The limit of 70 keeps a quick pull from
    // tearing the chain apart.
    this.logic.moveNodeArr.forEach(({ children: [look] }, i) => {
      look.x = Math.max(-70, Math.min(70, look.x - 0.12 * i * (to.x - held.x)));
    });
    assign(held, to);
  }

  private release(event: TouchEvent): void {
    const { held } = this;
    if (!this.finger.leads(event) || !held) return;
    this.held = undefined;
    const chain = this.logic.moveNodeArr;
    // Where the looks are now, noted before the rules and the layout move their items, so that
    // each can glide on from there.
    const seen = chain.map(({ children }) => children[0].worldPlace);
    this.tell(BrainHoleSortGameEvent.TouchNodeEnd, held, event.location);
    // The columns take their final spacing before the glides begin.
    this.arrange();
    for (const column of this.columns) {
      column.opacity = 255;
      // What glides home passes over the others.
      column.zIndex = holderOf(column) === held.parent ? 1 : 0;
    }
    // Back in its old place, the chain was refused only if the finger was over another column;
    // otherwise it was just put down again.
    const isRefused = held.parent === this.logic.lastParent && this.refuse(event.location);
    for (const [i, item] of chain.entries()) {
      glideFrom(item, seen[i], isRefused);
      // It wants to be carried.
      if (isTap(event)) nudge(item, { y: -16 }, i ? undefined : '拖一拖');
    }
    // Nothing has changed, so there is nothing to praise and the board can't have become stuck.
    if (held.parent === this.logic.lastParent) return;
    this.praise();
    if (isStuck(this.kinds)) askForRestart(this.node.parent!, '有的挂错了标志');
  }

  /** By column, the kind of its sign and those of its items. */
  private get kinds(): number[][] {
    const kindsOf = (column: Node) => holderOf(column).children.map((item) => this.logic.getTypeByName(item));
    // A column named 2 that holds kinds 2, 2 and 1 gives [2, 2, 2, 1].
    return this.columns.map((column) => [column.name, ...kindsOf(column)].map(Number));
  }

  private tell(event: string, touchNode: Node, wordPos: Point): void {
    App.inst.dispatchEventWith(event, { touchNode, wordPos } satisfies ItemTouch);
  }

  private arrange(): void {
    // Six items of height 100 in a room of 500 get a spacing of (500 - 600) / 5 = -20. The first
    // item's height stands for all in its column.
    for (const holder of this.columns.map(holderOf)) {
      const { length, 0: first } = holder.children;
      const layout = holder.get(Layout)!;
      layout.spacingY = first ? spacingOf(length, first.height, this.room) : 0;
      layout.layout();
    }
  }

  /** The end that would not take the chain shakes its head and, the first time, says why. */
  private refuse({ x }: Point): boolean {
    // Height doesn't count, so letting go anywhere above or below a column still means that
    // column.
    const column = this.columns.find((one) => Math.abs(one.worldPlace.x - x) <= one.width / 2);
    if (!column || holderOf(column) === this.logic.lastParent) return false;
    const end = holderOf(column).children.at(-1);
    // An empty column has no last item, so its sign shakes instead.
    const look = end?.children[0] ?? column.child('sign')!;
    shakeHead(look, 16);
    refuseAt(this.node.parent!, look.worldPlace, this.isTold ? undefined : '这里只能接一样的');
    this.isTold = true;
    return true;
  }

  /** Signs of kinds that are all at home get a tick. */
  private praise(): void {
    const { logic, columns } = this;
    // The kinds of all items that hang under a sign other than their own.
    const strays = columns.flatMap((column) =>
      holderOf(column)
        .children.map((item) => logic.getTypeByName(item))
        .filter((kind) => kind !== column.name),
    );
    for (const column of columns) {
      const items = holderOf(column).children;
      const tick = column.find('sign/tick')!;
      // A pure column isn't enough: while one more of its kind hangs elsewhere, there is no tick,
      // and an earlier tick goes again.
      tick.active = logic.isPure(column) && !strays.includes(column.name);
      if (!tick.active || !items.length || this.praised.has(column)) continue;
      this.praised.add(column);
      tween(tick).set({ scale: 0 }).to(0.3, { scale: 1 }, ease.backOut).start();
      PlaySoundMgr.playSound('xiaowan');
      ripple(items);
      applaud({ from: items.at(-1)!.worldPlace, gift: items[0].first(Sprite)?.picture });
    }
  }
}
