import { Container, type WebGLRenderer } from 'pixi.js';
import type { RenderTexture } from '../engine/look/camera';
import type { Node } from '../engine/node';
import { Change, runtime } from '../engine/runtime';
import { stage } from '../engine/stage';
import { Arrivals } from './arrivals';
import { Cameras } from './cameras';
import { Cover } from './cover';
import { type Painted, Paintings } from './paintings';
import { isGrowing } from './sharpness';
import { Shown, type Stand } from './shown';

/** Frames in which every look is checked once for sharpness. */
const round = 20;
/**
 * Units that a breathing figure moves in a sixtieth of a second at most, so that it keeps one pace on every screen, and the
 * frames in which nothing else must move.
 */
const [slow, pause] = [1.1, 10];
/** Seconds between two pictures in which only figures breathe. */
const breath = 1 / 30;

/** Everything on the screen: follows the engine's nodes, and draws only where something has changed that can be seen. */
export class Display implements Stand {
  readonly paintings = new Paintings(() => this.forgetBatches());
  readonly cameras = new Cameras(() => this.forgetBatches());
  readonly sharp = new Set<Shown>();
  readonly moving = new Set<Shown>();
  scale = 1;
  private readonly arrivals = new Arrivals(this.paintings);
  readonly cover = new Cover(
    (node) => this.arrivals.isThere(node),
    () => this.scale,
  );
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
  /** Nodes whose pictures wait until it is known that they can be seen. */
  private readonly unseen = new Set<Node>();
  private isSorted = false;
  /** The browser may have emptied the screen since it was last drawn. */
  private isBlank = true;

  constructor(private readonly renderer: WebGLRenderer) {
    runtime.changed = [];
    this.top.addChild(this.cover.begin);
  }

  /** Whether all that has come into sight is on the screen. */
  get isWhole(): boolean {
    return this.arrivals.isWhole;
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

  /** What nobody sees isn't painted; of a large picture that is known once all nodes have their places. */
  postpones(node: Node): boolean {
    const mayHide = this.cover.follow(node) && !this.isSorted;
    if (!mayHide && !this.cover.hides(node)) return this.arrivals.postpones(node);
    this.unseen.add(node);
    return true;
  }

  /** Draws the stage as it is now; `seconds` have passed in it since the last time. Answers whether the screen was painted. */
  draw(seconds: number): boolean {
    this.arrivals.begin(seconds, this.isBlank);
    const isDrawn = this.drawChanges(seconds);
    this.arrivals.tell();
    return isDrawn;
  }

  private drawChanges(seconds: number): boolean {
    const { arrivals, cameras } = this;
    const rebuilt = this.root?.node !== stage.root;
    if (rebuilt) {
      this.root?.destroy();
      this.root = new Shown(stage.root, this);
      this.top.addChild(this.root.object);
    }
    const hasChanged = rebuilt || this.isBlank || runtime.changed!.length > 0;
    // A quick screen also asks between two steps, when all is as it was.
    if (!seconds && !hasChanged && arrivals.isWhole) return false;
    const { hasMoved, places } = this.follow();
    cameras.update(hasMoved || rebuilt);
    if (hasChanged) this.sort();
    const { inputs } = stage.touches;
    const isWhole = arrivals.isWhole;
    const isBusy = rebuilt || this.cover.showsAny(places) || !isWhole || inputs !== this.inputs;
    this.inputs = inputs;
    this.passed += seconds;
    if (isBusy) this.calm = 0;
    // Where only figures breathe, half of a quick screen's pictures do, and the device stays cool.
    else if (++this.calm > pause && this.passed < breath - 0.001) return false;
    const moved = this.passed;
    this.passed = 0;
    const holds = arrivals.arrive();
    if (isWhole !== arrivals.isWhole) this.sort();
    let way = 0;
    for (const shown of this.moving) way = Math.max(way, shown.animate(moved));
    if (way > slow * this.scale * 60 * moved) this.calm = 0;
    this.quiet = isBusy || way > 0 ? 0 : this.quiet + 1;
    // After the last change all looks are checked for sharpness once more; then the picture just stays.
    if (this.quiet > 2 * round) return false;
    this.paintings.upload(this.renderer);
    if (holds) return false;
    cameras.paint(this.renderer);
    this.renderer.render({ container: this.top });
    this.isBlank = false;
    this.sharpen();
    return true;
  }

  destroy(): void {
    runtime.changed = undefined;
    this.arrivals.destroy();
    this.root?.destroy();
    this.cover.destroy();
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

  /** Answers whether nodes have come or gone, and where a change would be seen if nothing lay over it. */
  private follow(): { hasMoved: boolean; places: readonly Node[] } {
    const nodes = runtime.changed!;
    if (!nodes.length) return { hasMoved: false, places: nodes };
    runtime.changed = [];
    const left: Shown[] = [];
    let hasMoved = false;
    const places: Node[] = [];
    for (const node of nodes) {
      const { changes } = node;
      node.changes = 0;
      const shown = node.shown as Shown | undefined;
      if (!shown || !changes) continue;
      // What comes, goes or fades leaves its place to others.
      const place = changes & Change.look ? (node.parent ?? node) : node;
      if (isLit(place)) places.push(place);
      if (changes & Change.children) {
        hasMoved = true;
        left.push(...shown.children);
      }
      shown.follow(changes);
    }
    for (const shown of left) if (shown.node.shown === shown && !shown.isPlaced) shown.destroy();
    return { hasMoved, places };
  }

  /** Finds what lies below what, and paints what has waited for that. */
  private sort(): void {
    this.cover.update();
    // Between two levels there is time to paint them again, should they be needed. Elsewhere a window may close at once.
    if (stage.covered)
      for (const node of this.cover.hidden) {
        (node.shown as Shown).release();
        this.unseen.add(node);
      }
    this.isSorted = true;
    for (const node of this.unseen) {
      const shown = node.shown as Shown | undefined;
      if (shown && this.cover.hides(node)) continue;
      this.unseen.delete(node);
      shown?.follow(Change.drawing);
    }
    this.isSorted = false;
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
      const { node } = shown;
      if (at++ >= start && node.activeInTree && !isGrowing(node) && !this.cover.hides(node)) shown.sharpen(false);
    }
  }
}

/** Whether it would be seen if nothing lay over it. */
function isLit(node: Node): boolean {
  if (!node.activeInTree) return false;
  for (let at: Node | undefined = node; at; at = at.parent) if (!at.opacity) return false;
  return true;
}
