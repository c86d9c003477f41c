import { Container, type WebGLRenderer } from 'pixi.js';
import type { RenderTexture } from '../engine/look/camera';
import type { Node } from '../engine/node';
import { Change, runtime } from '../engine/runtime';
import { type Coming, stage } from '../engine/stage';
import { Cameras } from './cameras';
import { type Painted, Paintings } from './paintings';
import { isGrowing } from './sharpness';
import { Shown, type Stand } from './shown';

/** Frames in which every look is checked once for sharpness. */
const round = 20;
/**
 * Pixels that one frame has time for: behind a covering, where nothing moves, in the open, and beside the first drawing of
 * what has just been painted.
 */
const enough = { covered: 1_000_000, open: 400_000, first: 100_000 };

/** Seconds after which all that is still missing is painted in one frame, however long that takes. */
const patience = 2;

/**
 * Units that a breathing figure moves in a sixtieth of a second at most, so that it keeps one pace on every screen, and the
 * frames in which nothing else must move.
 */
const [slow, pause] = [1.1, 10];
/** Seconds between two pictures in which only figures breathe. */
const breath = 1 / 30;

/** Something that has come and is still being painted. */
interface Arrival {
  readonly node: Node;
  readonly how: Coming;
  readonly seen: () => void;
}

/** Everything on the screen: follows the engine's nodes, and only where they have changed. */
export class Display implements Stand {
  readonly paintings = new Paintings(() => this.forgetBatches());
  readonly cameras = new Cameras(() => this.forgetBatches());
  readonly sharp = new Set<Shown>();
  readonly moving = new Set<Shown>();
  scale = 1;
  private readonly top = new Container();
  private root?: Shown;
  private frame = 0;
  private resized = false;
  /** Frames without a change. */
  private quiet = 0;
  /** Frames in which at most a figure has moved a little, and the seconds since figures were posed last. */
  private calm = 0;
  private passed = 0;
  /** What the fingers had done until the last frame. */
  private inputs = 0;
  /** Nodes whose pictures are still to come. */
  private readonly late = new Set<Node>();
  private arrivals: Arrival[] = [];
  /** What had been painted before this frame, and how far painting may go in it for what can't be seen yet. */
  private before = 0;
  private limit = 0;
  private waiting: (() => void)[] = [];
  /** Seconds in which somebody has waited for what is still being painted, and whether it has to be there now. */
  private awaited = 0;
  private isDue = false;
  /** The browser may have emptied the screen since it was last drawn. */
  private isBlank = true;
  /** Frames in a row in which nothing was missing. */
  private complete = 0;

  constructor(private readonly renderer: WebGLRenderer) {
    runtime.changed = [];
    stage.whenDrawn = (fn) => {
      this.complete = 0;
      this.waiting.push(fn);
    };
    stage.bring = (node, seen, how = 'unseen') => {
      this.arrivals.push({ node, seen, how });
      this.quiet = this.calm = 0;
      if (how === 'instead') stage.touches.isBlind = true;
    };
  }

  /** Whether all that has come into sight is on the screen. */
  get isWhole(): boolean {
    return !this.arrivals.length;
  }

  /** After the stage has its size; `scale` in pixels for each unit. */
  resize(scale: number): void {
    this.resized ||= scale !== this.scale;
    this.refresh();
    this.scale = scale;
    this.top.scale.set(scale);
    this.top.position.set(-stage.left * scale, stage.top * scale);
  }

  taken(target: RenderTexture): Painted {
    return this.cameras.texture(target, this.scale);
  }

  /** Everything is drawn anew, also if nothing has changed. */
  refresh(): void {
    this.quiet = this.calm = 0;
    this.isBlank = true;
  }

  /** What can't be seen yet, or hardly, is painted bit by bit, so that no frame takes long. */
  postpones(node: Node): boolean {
    if (this.paintings.work <= this.limit || !this.isUnseen(node)) return false;
    this.late.add(node);
    return true;
  }

  /** Draws the stage as it is now; `seconds` have passed in it since the last time. Answers whether the screen was painted. */
  draw(seconds: number): boolean {
    this.awaited = this.arrivals.length || this.waiting.length ? this.awaited + seconds : 0;
    // Nothing stays unseen because something else is painted anew all the time, and no picture is kept that is gone.
    this.isDue = this.awaited > patience || (this.isBlank && this.arrivals.some(({ how }) => how === 'instead'));
    // A frame that builds a new level has enough to do without them.
    const room = this.late.size ? enough[stage.covered ? 'covered' : 'open'] : 0;
    this.before = this.paintings.work;
    this.limit = this.isDue ? Number.POSITIVE_INFINITY : this.before + room;
    for (const node of this.late) node.changed(Change.drawing);
    this.late.clear();
    const isDrawn = this.drawChanges(seconds);
    this.complete = this.late.size ? 0 : this.complete + 1;
    // A level's first stage comes a few frames after the level.
    if (this.complete > 5 || this.isDue) for (const tell of this.waiting.splice(0)) stage.answer(tell);
    return isDrawn;
  }

  private isUnseen(node: Node): boolean {
    if (stage.covered) return true;
    const { arrivals } = this;
    if (!arrivals.length) return false;
    if (arrivals.some(({ how }) => how === 'instead')) return true;
    for (let at: Node | undefined = node; at; at = at.parent)
      if (arrivals.some((arrival) => arrival.node === at)) return true;
    return false;
  }

  /** Shows what has been waited for when nothing of it is missing. Answers whether the screen stays as it is. */
  private arrive(): boolean {
    const { arrivals } = this;
    if (!arrivals.length) return false;
    const isWhole = this.isDue || (!this.late.size && this.paintings.work - this.before < enough.first);
    for (const { node, how } of arrivals) {
      const object = (node.shown as Shown | undefined)?.object;
      if (object && how === 'unseen') object.renderable = isWhole;
    }
    if (!isWhole) return arrivals.some(({ how }) => how === 'instead');
    this.arrivals = [];
    this.awaited = 0;
    stage.touches.isBlind = false;
    for (const { seen } of arrivals) seen();
    return false;
  }

  private drawChanges(seconds: number): boolean {
    const rebuilt = this.root?.node !== stage.root;
    const { inputs } = stage.touches;
    const isBusy = rebuilt || runtime.changed!.length > 0 || this.arrivals.length > 0 || inputs !== this.inputs;
    this.inputs = inputs;
    this.passed += seconds;
    if (isBusy) this.calm = 0;
    // Where only figures breathe, half of a quick screen's pictures do, and the device stays cool.
    else if (++this.calm > pause && this.passed < breath - 0.001) return false;
    const moved = this.passed;
    this.passed = 0;
    if (rebuilt) {
      this.root?.destroy();
      this.root = new Shown(stage.root, this);
      this.top.addChild(this.root.object);
    }
    const changed = this.follow() || rebuilt;
    const holds = this.arrive();
    let way = 0;
    for (const shown of this.moving) way = Math.max(way, shown.animate(moved));
    if (way > slow * this.scale * 60 * moved) this.calm = 0;
    this.quiet = isBusy || way > 0 ? 0 : this.quiet + 1;
    // After the last change all looks are checked for sharpness once more; then the picture just stays.
    if (this.quiet > 2 * round) return false;
    this.cameras.update(changed);
    this.paintings.upload(this.renderer);
    if (holds) return false;
    this.cameras.paint(this.renderer);
    this.renderer.render({ container: this.top });
    this.isBlank = false;
    this.sharpen();
    return true;
  }

  destroy(): void {
    runtime.changed = undefined;
    stage.whenDrawn = (fn) => fn();
    stage.bring = (_node, seen) => seen();
    this.root?.destroy();
    this.top.destroy();
  }

  /**
   * A batch goes on naming every texture that it was made with, also when its pieces have changed to others, and can't
   * be drawn once one of them is destroyed: all are made anew.
   */
  private forgetBatches(): void {
    for (const { renderGroup } of [this.top, ...this.cameras.holders])
      if (renderGroup) renderGroup.structureDidChange = true;
  }

  /** Answers whether nodes have come or gone. */
  private follow(): boolean {
    const nodes = runtime.changed!;
    if (!nodes.length) return false;
    runtime.changed = [];
    const left: Shown[] = [];
    let moved = false;
    for (const node of nodes) {
      const { changes } = node;
      node.changes = 0;
      const shown = node.shown as Shown | undefined;
      if (!shown || !changes) continue;
      if (changes & Change.children) {
        moved = true;
        left.push(...shown.children);
      }
      shown.follow(changes);
    }
    for (const shown of left) if (shown.node.shown === shown && !shown.isPlaced) shown.destroy();
    return moved;
  }

  /** A few looks each frame, those that have waited longest first. */
  private sharpen(): void {
    const { sharp } = this;
    this.frame++;
    if (this.resized) {
      this.resized = false;
      for (const shown of sharp) shown.sharpen(true);
      return;
    }
    const share = Math.ceil(sharp.size / round);
    const start = (this.frame % round) * share;
    let at = 0;
    for (const shown of sharp) {
      if (at >= start + share) break;
      if (at++ >= start && shown.node.activeInTree && !isGrowing(shown.node)) shown.sharpen(false);
    }
  }
}
