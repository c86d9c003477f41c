import { RenderContainer, type WebGLRenderer } from 'pixi.js';
import { RenderTexture } from '../engine/look/camera';
import { Sprite } from '../engine/look/sprite';
import { apply } from '../engine/matrix';
import type { Node } from '../engine/node';
import type { Picture } from '../engine/picture';
import { stage } from '../engine/stage';
import { inDrawingOrder, liesOver } from '../engine/underPoint';
import { Box } from './painter/box';
import type { Shown } from './shown';
import { solidBox } from './solid';

/** Units that a picture measures at least, both ways, that hides others. */
const least = 300;
/** A share of the screen that is worth the while. */
const worth = 0.25;
/** How far figures reach beyond their present pose, as a share of their size. */
const reach = 0.25;

/** A picture without gaps, and the box in the world that it fills. */
interface Solid {
  readonly node: Node;
  readonly box: Box;
}

/**
 * What lies wholly below something opaque is neither painted, drawn nor animated: below a ground that fills the screen all
 * that is drawn before it; below a panel what its box holds, and of all else the part there.
 */
export class Cover {
  /** Stands first and last among what lies below the panel. */
  readonly begin = new RenderContainer((renderer) => this.close(renderer as WebGLRenderer));
  private readonly end = new RenderContainer((renderer) => (renderer as WebGLRenderer).gl.disable(depthTest));
  /** Nodes with a large picture, which may hide others. */
  private readonly large = new Set<Node>();
  private readonly boxes = new WeakMap<Picture, Box | undefined>();
  /** The hindmost nodes that lie wholly below the ground, and those of which the panel may hide something. */
  private below = new Set<Node>();
  private behind = new Set<Node>();
  private panel?: Solid;
  /** What lay concealed when the last picture was drawn: nothing that it does there needs a new one. */
  private quiet = new WeakSet<Node>();

  /** `isThere` tells whether nobody sees through a picture that is still being painted. */
  constructor(
    private readonly isThere: (node: Node) => boolean,
    private readonly scale: () => number,
  ) {}

  /** Takes note of a node's picture. Answers whether it may hide others. */
  follow(node: Node): boolean {
    const sprite = node.width >= least && node.height >= least ? node.get(Sprite) : undefined;
    const { picture } = sprite ?? {};
    const isLarge = Boolean(
      sprite?.enabled && sprite.kind === 'simple' && !sprite.dissolve && picture && !(picture instanceof RenderTexture),
    );
    this.large[isLarge ? 'add' : 'delete'](node);
    return isLarge;
  }
  forget(node: Node): void {
    this.large.delete(node);
    this.below.delete(node);
    this.behind.delete(node);
  }

  /** Looks anew at what lies below what. */
  update(): void {
    const screen = new Box();
    screen.add(stage.left, stage.bottom);
    screen.add(stage.right, stage.top);
    const solids: Solid[] = [];
    for (const node of this.large) {
      const box = this.boxOf(node, screen);
      if (box) solids.push({ node, box });
    }
    const ground = solids.filter(({ box }) => holds(box, screen)).reduce<Solid | undefined>(foremost, undefined);
    const isWorth = ({ node, box }: Solid) =>
      node !== ground?.node && areaOf(box, screen) > worth && (!ground || liesOver(node, ground.node));
    const panel = solids.filter(isWorth).reduce<Solid | undefined>(foremost, undefined);
    this.hide(ground);
    this.mark(panel);
  }

  /** Large pictures that nobody sees. */
  get hidden(): Node[] {
    return [...this.large].filter((node) => this.hides(node));
  }

  /** Whether a node lies below the ground. */
  hides(node: Node): boolean {
    return this.below.size > 0 && isIn(this.below, node);
  }

  /** The same, or so below the panel that nothing of it looks out. */
  conceals(node: Node): boolean {
    if (this.hides(node)) return true;
    const shown = node.shown as Shown | undefined;
    if (!this.panel || !shown || !isIn(this.behind, node)) return false;
    const { minX, minY, maxX, maxY } = shown.object.getBounds();
    const more = reach * Math.max(maxX - minX, maxY - minY);
    const { left, top, right, bottom } = this.pixels(this.panel.box);
    return minX - more >= left && maxX + more <= right && minY - more >= top && maxY + more <= bottom;
  }

  /** Whether any of these nodes, which have changed, can be seen, or could be in the last picture. */
  showsAny(nodes: readonly Node[]): boolean {
    const concealed = nodes.filter((node) => this.conceals(node));
    const isSeen = concealed.length < nodes.length;
    const isNew = concealed.some((node) => !this.quiet.has(node));
    if (isSeen) this.quiet = new WeakSet();
    for (const node of concealed) this.quiet.add(node);
    return isSeen || isNew;
  }

  destroy(): void {
    this.begin.destroy();
    this.end.destroy();
  }

  /** Where a node's picture fills the world without a gap, if all of it is there and nothing shines through. */
  private boxOf(node: Node, screen: Box): Box | undefined {
    const { picture } = node.get(Sprite) ?? {};
    if (!picture || !node.activeInTree || !this.isThere(node)) return undefined;
    for (let at: Node | undefined = node; at; at = at.parent)
      if (at.opacity < 255 || at.behind || !(at.shown as Shown | undefined)?.isPlain) return undefined;
    const matrix = node.worldMatrix();
    if (Math.abs(matrix.b) > 1e-6 || Math.abs(matrix.c) > 1e-6) return undefined;
    const inWorld = (left: number, top: number, right: number, bottom: number) => {
      const box = new Box();
      for (const [x, y] of [
        [left, top],
        [right, bottom],
      ]) {
        const place = {
          x: (x / picture.width - node.anchorX) * node.width,
          y: (1 - y / picture.height - node.anchorY) * node.height,
        };
        const world = apply(matrix, place);
        box.add(world.x, world.y);
      }
      return box;
    };
    if (areaOf(inWorld(0, 0, picture.width, picture.height), screen) < worth) return undefined;
    if (!this.boxes.has(picture)) this.boxes.set(picture, solidBox(picture));
    const solid = this.boxes.get(picture);
    return solid && inWorld(solid.left, solid.top, solid.right, solid.bottom);
  }

  private hide(ground: Solid | undefined): void {
    const below = new Set(ground && drawnBefore(ground.node));
    for (const node of this.below) if (!below.has(node)) setBelow(node, false);
    for (const node of below) setBelow(node, true);
    this.below = below;
  }

  private mark(panel: Solid | undefined): void {
    const old = this.panel?.node.shown as Shown | undefined;
    const next = panel?.node.shown as Shown | undefined;
    this.panel = panel;
    this.behind = new Set(panel && drawnBefore(panel.node));
    if (old && old !== next) old.follows = undefined;
    if (next) next.follows = this.end;
  }

  /** Of everything until `end` nothing is painted where the panel will be. */
  private close({ gl, state }: WebGLRenderer): void {
    if (!this.panel || !this.end.isRenderable) return;
    const { left, top, right, bottom } = this.pixels(this.panel.box);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, gl.drawingBufferHeight - bottom, right - left, bottom - top);
    gl.depthMask(true);
    gl.clearDepth(0);
    gl.clear(gl.DEPTH_BUFFER_BIT);
    gl.clearDepth(1);
    gl.depthMask(state.depthMaskEnabled);
    gl.disable(gl.SCISSOR_TEST);
    gl.depthFunc(gl.LEQUAL);
    gl.enable(depthTest);
  }

  /** The whole pixels of the screen that a box of the world fills, y down. */
  private pixels({ left, top, right, bottom }: Box): Box {
    const scale = this.scale();
    const box = new Box();
    // What Box calls its top is its lower number, and there y runs up.
    box.add(Math.ceil((left - stage.left) * scale + 1), Math.ceil((stage.top - bottom) * scale + 1));
    box.add(Math.floor((right - stage.left) * scale - 1), Math.floor((stage.top - top) * scale - 1));
    return box;
  }
}

const depthTest = 0x0b71;

/** Boxes of equal size may differ by a rounding error, which is far below a pixel. */
const holds = (box: Box, inner: Box) =>
  Math.max(box.left - inner.left, box.top - inner.top, inner.right - box.right, inner.bottom - box.bottom) < 0.01;

/** What a box covers of the screen, as a share. */
const areaOf = ({ left, top, right, bottom }: Box, screen: Box) =>
  (Math.max(0, Math.min(right, screen.right) - Math.max(left, screen.left)) *
    Math.max(0, Math.min(bottom, screen.bottom) - Math.max(top, screen.top))) /
  (screen.width * screen.height);

const foremost = (best: Solid | undefined, next: Solid) => (best && liesOver(best.node, next.node) ? best : next);

const isIn = (nodes: ReadonlySet<Node>, node: Node) => {
  for (let at: Node | undefined = node; at && !isAway(at); at = at.parent) if (nodes.has(at)) return true;
  return false;
};

/** A camera paints it somewhere else. */
const isAway = (node: Node) => (node.shown as Shown | undefined)?.away;

const setBelow = (node: Node, value: boolean) => {
  const shown = node.shown as Shown | undefined;
  if (shown) shown.isBelow = value && !shown.away;
};

/** All that is drawn before a node and doesn't hold it: the topmost node of each branch. */
function drawnBefore(node: Node): Node[] {
  const found: Node[] = [];
  for (let at = node; at.parent; at = at.parent) {
    const { children } = at.parent;
    const order = children.some(({ zIndex }) => zIndex) ? inDrawingOrder(children) : children;
    found.push(...order.slice(0, order.indexOf(at)));
  }
  return found;
}
