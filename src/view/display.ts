import { Container, type WebGLRenderer } from 'pixi.js';
import type { RenderTexture } from '../engine/look/camera';
import type { Node } from '../engine/node';
import type { Picture } from '../engine/picture';
import { Change, runtime } from '../engine/runtime';
import { stage } from '../engine/stage';
import { Cameras } from './cameras';
import { type Painted, Paintings } from './paintings';
import { Shown, type Stand } from './shown';

/** Frames in which every look is checked once for sharpness. */
const round = 20;
/** Pixels of a picture that takes several milliseconds, and those that one frame has time for. */
const [large, enough] = [150_000, 500_000];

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
  /** Nodes whose large pictures are still to come. */
  private readonly late = new Set<Node>();
  /** Pixels that may still be painted for them in this frame. */
  private room = 0;
  private waiting: (() => void)[] = [];
  /** Frames in a row in which nothing was missing. */
  private complete = 0;

  constructor(private readonly renderer: WebGLRenderer) {
    runtime.changed = [];
    stage.whenDrawn = (fn) => {
      this.complete = 0;
      this.waiting.push(fn);
    };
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
    this.quiet = 0;
  }

  /** Behind a covering, large pictures come one after another, so that no frame takes long. */
  postpones(picture: Picture, scale: number, node: Node): boolean {
    const pixels = picture.width * picture.height * scale * scale;
    if (!stage.covered || pixels < large || this.paintings.has(picture, scale)) return false;
    if (this.room <= 0) {
      this.late.add(node);
      return true;
    }
    this.room -= pixels;
    return false;
  }

  /** Draws the stage as it is now; `seconds` have passed in it since the last time. */
  draw(seconds: number): void {
    // A frame that builds a new level has enough to do without them.
    this.room = this.late.size ? enough : 0;
    for (const node of this.late) node.changed(Change.drawing);
    this.late.clear();
    this.drawChanges(seconds);
    this.complete = this.late.size ? 0 : this.complete + 1;
    // A level's first stage comes a few frames after the level.
    if (this.complete > 5) for (const tell of this.waiting.splice(0)) stage.answer(tell);
  }

  private drawChanges(seconds: number): void {
    const rebuilt = this.root?.node !== stage.root;
    const moves = rebuilt || runtime.changed!.length > 0 || (seconds > 0 && this.moving.size > 0);
    this.quiet = moves ? 0 : this.quiet + 1;
    // After the last change all looks are checked for sharpness once more; then the picture just stays.
    if (this.quiet > 2 * round) return;
    if (rebuilt) {
      this.root?.destroy();
      this.root = new Shown(stage.root, this);
      this.top.addChild(this.root.object);
    }
    const changed = this.follow() || rebuilt;
    for (const shown of this.moving) shown.animate(seconds);
    this.cameras.update(changed);
    this.paintings.upload(this.renderer);
    this.cameras.paint(this.renderer);
    this.renderer.render({ container: this.top });
    this.sharpen();
  }

  destroy(): void {
    runtime.changed = undefined;
    stage.whenDrawn = (fn) => fn();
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
      if (at++ >= start && shown.node.activeInTree) shown.sharpen(false);
    }
  }
}
