import type { Node } from '../engine/node';
import { Change } from '../engine/runtime';
import { type Coming, stage } from '../engine/stage';
import type { Paintings } from './paintings';
import type { Shown } from './shown';

/**
 * Pixels that one frame has time for: behind a covering, where nothing moves, in the open, and beside the first drawing of
 * what has just been painted.
 */
const enough = { covered: 1_000_000, open: 400_000, first: 100_000 };

/** Seconds after which all that is still missing is painted in one frame, however long that takes. */
const patience = 2;

/** Something that has come and is still being painted. */
interface Arrival {
  readonly node: Node;
  readonly how: Coming;
  readonly seen?: () => void;
}

/** What can't be seen yet is painted bit by bit, so that no frame takes long, and comes into sight as a whole. */
export class Arrivals {
  /** Nodes whose pictures are still to come. */
  private readonly late = new Set<Node>();
  private coming: Arrival[] = [];
  /** What had been painted before this frame, and how far painting may go in it. */
  private before = 0;
  private limit = 0;
  private waiting: (() => void)[] = [];
  /** Seconds in which somebody has waited, and whether all has to be there now. */
  private awaited = 0;
  private isDue = false;
  /** Frames in a row in which nothing was missing. */
  private complete = 0;

  constructor(private readonly paintings: Paintings) {
    stage.whenDrawn = (fn) => {
      this.complete = 0;
      this.waiting.push(fn);
    };
    stage.bring = (node, how = 'unseen', seen) => {
      this.coming.push({ node, seen, how });
      if (how === 'instead') stage.touches.isBlind = true;
    };
  }

  /** Whether all that has come into sight is on the screen. */
  get isWhole(): boolean {
    return !this.coming.length;
  }

  /** Whether the old picture stays on the screen. */
  private get holds(): boolean {
    return this.coming.some(({ how }) => how === 'instead');
  }

  /** Before a frame, after which `seconds` have passed; `isBlank`: no picture is left that could stay. */
  begin(seconds: number, isBlank: boolean): void {
    this.awaited = this.coming.length || this.waiting.length ? this.awaited + seconds : 0;
    // Nothing stays unseen because something else is painted anew all the time, and no picture is kept that is gone.
    this.isDue = this.awaited > patience || (isBlank && this.holds);
    // The frame in which a level is built has enough to do with that: its pictures are painted from the next frame on.
    const room = this.late.size ? enough[stage.covered ? 'covered' : 'open'] : 0;
    this.before = this.paintings.work;
    this.limit = this.isDue ? Number.POSITIVE_INFINITY : this.before + room;
    for (const node of this.late) node.changed(Change.drawing);
    this.late.clear();
  }

  /** Whether what this node shows is painted later: then it is looked at again in the next frame. */
  postpones(node: Node): boolean {
    if (this.paintings.work <= this.limit || !this.isUnseen(node)) return false;
    this.late.add(node);
    return true;
  }

  /** Whether nobody sees through this node's picture because it is still being painted. */
  isThere(node: Node): boolean {
    return stage.covered || this.holds || !this.isComing(node);
  }

  /** Shows what has been waited for when nothing of it is missing. Answers whether the screen stays as it is. */
  arrive(): boolean {
    const { coming } = this;
    if (!coming.length) return false;
    const isWhole = this.isDue || (!this.late.size && this.paintings.work - this.before < enough.first);
    for (const { node, how } of coming) {
      const object = (node.shown as Shown | undefined)?.object;
      if (object && how === 'unseen') object.renderable = isWhole;
    }
    if (!isWhole) return this.holds;
    this.coming = [];
    this.awaited = 0;
    stage.touches.isBlind = false;
    for (const { seen } of coming) seen?.();
    return false;
  }

  /** After a frame: tells those who wait until all is drawn. */
  tell(): void {
    this.complete = this.late.size ? 0 : this.complete + 1;
    // A level's first stage comes a few frames after the level.
    if (this.complete > 5 || this.isDue) for (const fn of this.waiting.splice(0)) stage.answer(fn);
  }

  destroy(): void {
    stage.whenDrawn = (fn) => fn();
    stage.bring = (_node, _how, seen) => seen?.();
  }

  private isUnseen(node: Node): boolean {
    return stage.covered || this.holds || this.isComing(node);
  }
  private isComing(node: Node): boolean {
    const { coming } = this;
    if (!coming.length) return false;
    for (let at: Node | undefined = node; at; at = at.parent)
      if (coming.some((arrival) => arrival.node === at)) return true;
    return false;
  }
}
