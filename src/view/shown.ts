import type { Container } from 'pixi.js';
import type { Component } from '../engine/component';
import { Figure } from '../engine/look/figure';
import { Graphics } from '../engine/look/graphics';
import { Label } from '../engine/look/label';
import { CupLiquid, Liquid } from '../engine/look/liquid';
import { Particles } from '../engine/look/particles';
import { MeshSprite, PolygonSprite } from '../engine/look/polygonSprite';
import { Sprite } from '../engine/look/sprite';
import { type Matrix, multiply } from '../engine/matrix';
import type { Node } from '../engine/node';
import { Change } from '../engine/runtime';
import type { Cameras } from './cameras';
import type { Cover } from './cover';
import { Clip } from './looks/clip';
import { CupLook } from './looks/cup';
import { DissolveLook } from './looks/dissolve';
import { FigureLook } from './looks/figure';
import { GraphicsLook } from './looks/graphics';
import { LabelLook } from './looks/label';
import { LiquidLook } from './looks/liquid';
import type { Look, Scene } from './looks/look';
import { MeshLook } from './looks/mesh';
import { ParticlesLook } from './looks/particles';
import { PictureLook } from './looks/picture';
import { Holder, type Placed, putInOrder } from './objects';

/** What all nodes on the screen share. */
export interface Stand extends Scene {
  readonly cameras: Cameras;
  readonly cover: Cover;
  /** Looks that are checked for sharpness now and then. */
  readonly sharp: Set<Shown>;
  /** Those that move by themselves. */
  readonly moving: Set<Shown>;
  /** Whether what this node shows is painted later. It is then looked at again in the next frame. */
  postpones(node: Node): boolean;
}

/** A look of a single quad, whose own scale (units for each pixel) is left to its node. */
type OneQuad = PictureLook | LabelLook;
type LookType = new (component: never, scene: Scene) => Look;

/** What the screen shows of a node: an object of PixiJS that follows it. */
export class Shown {
  /** Stands in the parent's object, or in that of a camera. */
  object: Placed = new Holder();
  /** The nodes below that are shown. */
  children: Shown[] = [];
  /** Set while a camera shows this node: what its parent's space goes through first. */
  lens?: Matrix;
  /** A camera with a picture of its own has taken it out of its parent's object. */
  away = false;
  private looks: { component: Component; type: LookType; look: Look }[] = [];
  private clip?: Clip;
  /** A node with one plain picture and nothing below is that picture: half as many objects to move. */
  private single?: OneQuad;
  /** What is hidden from the start costs nothing until it is seen. */
  private isBuilt = false;
  private before?: Container;
  private isHidden = false;
  /** Seconds in which it was hidden and stood still. */
  private missed = 0;

  constructor(
    readonly node: Node,
    private readonly stand: Stand,
  ) {
    node.shown = this;
    node.changes = 0;
    this.follow(Change.place | Change.look);
  }

  /** Takes over what has changed, as bits of `Change`. */
  follow(changes: number): void {
    const { node } = this;
    let bits = changes;
    if (bits & Change.look) {
      if (node.active && !this.isBuilt) {
        this.isBuilt = true;
        bits |= Change.place | Change.drawing | Change.children;
      }
      if (this.object.visible !== node.active) this.object.visible = node.active;
      this.object.alpha = node.opacity / 255;
    }
    if (!this.isBuilt) return;
    // What only clips costs nothing, and without it too much would be seen.
    if (bits & Change.drawing && !(node.components.some(lookOf) && this.stand.postpones(node))) this.draw();
    if (bits & Change.children) this.takeChildren();
    if (bits & (Change.drawing | Change.children)) this.arrange();
    if (bits & Change.place || this.single) this.place();
  }

  /** Whether it still has a place on the screen: its parent may have lost it. */
  get isPlaced(): boolean {
    return this.away ? Boolean(this.node.parent) : Boolean(this.object.parent);
  }

  /** Whether it and all below are drawn just as the nodes say. */
  get isPlain(): boolean {
    return !this.clip && !this.lens && !this.away && this.object.renderable;
  }

  /** Something opaque lies over it and all below. */
  set isBelow(value: boolean) {
    this.isHidden = value;
    this.object.culled = value;
  }

  /** What is drawn right before it. */
  set follows(object: Container | undefined) {
    if (object === this.before) return;
    this.before = object;
    (this.node.parent?.shown as Shown | undefined)?.arrange();
  }

  place(): void {
    const { node, object, single, lens } = this;
    let m = node.behind ? drawnBehind(node, node.behind) : node.localMatrix();
    if (lens) m = multiply(lens, m);
    const kx = single ? single.stretchX : 1;
    const ky = single ? single.stretchY : 1;
    // The other way round for y down.
    object.place(m.a * kx, -m.b * kx, -m.c * ky, m.d * ky, m.tx, -m.ty);
  }

  sharpen(anew: boolean): void {
    for (const { look } of this.looks) {
      look.sharpen?.(anew);
      if (look !== this.single && isOneQuad(look)) spread(look);
    }
    if (this.single) this.place();
  }

  /** Answers how far anything of it has moved, in pixels. What nobody sees moves on when it comes into sight. */
  animate(seconds: number): number {
    if (!this.node.activeInTree) return 0;
    const passed = this.missed + seconds * this.node.timePace;
    const isUnseen = this.stand.cover.conceals(this.node);
    this.missed = isUnseen ? passed : 0;
    if (isUnseen) return 0;
    let way = 0;
    for (const { look } of this.looks) if (look.animate) way = Math.max(way, look.animate(passed));
    return way;
  }

  /** Puts the objects of looks and children in their order. */
  arrange(): void {
    const { looks, children, clip } = this;
    const only = looks.length === 1 && !children.length && !clip ? looks[0].look : undefined;
    const single = only && isOneQuad(only) ? only : undefined;
    if (single !== this.single) this.turnInto(single);
    if (single) return;
    for (const { look } of looks) if (isOneQuad(look)) spread(look);
    const order = children.some((child) => child.node.zIndex)
      ? [...children].sort((a, b) => a.node.zIndex - b.node.zIndex)
      : children;
    const objects = looks.map(({ look }) => look.object);
    if (clip?.outline) objects.push(clip.outline);
    for (const child of order) {
      if (child.before) objects.push(child.before);
      if (!child.away) objects.push(child.object);
    }
    putInOrder(this.object, objects);
    if (clip) clip.apply(this.object, this.outlineOf(clip));
    else if (this.object.mask) this.object.mask = null;
  }

  /** Gives back what it has painted, until it is drawn anew. */
  release(): void {
    for (const { look } of this.looks) this.drop(look);
    this.looks = [];
    this.enlist();
  }

  /** Frees everything; the node may be shown anew later. */
  destroy(): void {
    const { node, stand, looks } = this;
    if (node.shown === this) node.shown = undefined;
    stand.sharp.delete(this);
    stand.moving.delete(this);
    stand.cover.forget(node);
    for (const child of this.children) if (child.node.shown === child && child.node.parent === node) child.destroy();
    if (!this.single) this.object.mask = null;
    this.clip?.destroy();
    for (const { look } of looks) look.destroy();
    if (!this.object.destroyed) this.object.destroy();
  }

  private draw(): void {
    const { node, stand } = this;
    const wanted = node.components.filter((component) => component.enabled && lookOf(component));
    const old = this.looks;
    const same =
      wanted.length === old.length &&
      old.every((entry, i) => entry.component === wanted[i] && entry.type === lookOf(wanted[i]));
    if (!same) {
      this.looks = wanted.map((component) => {
        const type = lookOf(component)!;
        const kept = old.find((entry) => entry.component === component && entry.type === type);
        return kept ?? { component, type, look: new type(component as never, stand) };
      });
      for (const entry of old) if (!this.looks.includes(entry)) this.drop(entry.look);
      this.enlist();
    }
    for (const { look } of this.looks) look.update();
    const clip = Clip.of(node, this.clip);
    if (clip !== this.clip) {
      this.object.mask = null;
      this.clip?.destroy();
      this.clip = clip;
    }
    stand.cameras.follow(node);
  }

  /** What a mask made of the node's own drawing or picture cuts along. */
  private outlineOf({ shape }: Clip): Container | undefined {
    const type = shape === 'graphics' ? GraphicsLook : shape === 'sprite' ? PictureLook : undefined;
    return type && this.looks.find(({ look }) => look instanceof type)?.look.object;
  }

  private drop(look: Look): void {
    if (look === this.single) this.turnInto(undefined);
    look.destroy();
  }

  private enlist(): void {
    const { stand, looks } = this;
    if (looks.some(({ look }) => look.sharpen)) stand.sharp.add(this);
    else stand.sharp.delete(this);
    if (looks.some(({ look }) => look.animate)) stand.moving.add(this);
    else stand.moving.delete(this);
  }

  private takeChildren(): void {
    const { stand } = this;
    this.children = this.node.children.map((child) => {
      const shown = child.shown as Shown | undefined;
      return shown ?? new Shown(child, stand);
    });
  }

  /** Changes its object in place: the picture itself, or a container. */
  private turnInto(single: OneQuad | undefined): void {
    const old = this.object;
    const next = single?.object ?? new Holder();
    const { parent } = old;
    const at = parent?.children.indexOf(old) ?? -1;
    if (single) next.removeFromParent();
    if (parent) {
      parent.removeChild(old);
      parent.addChildAt(next, at);
    }
    if (this.single) {
      old.alpha = 1;
      old.visible = old.renderable = true;
      old.culled = false;
    } else old.destroy();
    this.single = single;
    this.object = next;
    next.visible = this.node.active;
    next.alpha = this.node.opacity / 255;
    next.culled = this.isHidden;
    this.place();
  }
}

/** Where a node is drawn that is still on its way to its place. */
function drawnBehind(node: Node, { x, y, angle }: { x: number; y: number; angle: number }): Matrix {
  const turn = ((node.angle + angle) * Math.PI) / 180;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  const { scaleX, scaleY } = node;
  return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: node.x + x, ty: node.y + y };
}

/** Gives a quad its own scale where it stands in its node's object. */
const spread = ({ object, stretchX, stretchY }: OneQuad) => object.place(stretchX, 0, 0, stretchY, 0, 0);

const isOneQuad = (look: Look): look is OneQuad => look instanceof PictureLook || look instanceof LabelLook;

function lookOf(component: Component): LookType | undefined {
  if (component instanceof Sprite) {
    if (component.dissolve > 0) return DissolveLook as LookType;
    return (component.kind === 'simple' ? PictureLook : MeshLook) as LookType;
  }
  if (component instanceof Label) return LabelLook as LookType;
  if (component instanceof Figure) return FigureLook as LookType;
  if (component instanceof Graphics) return GraphicsLook as LookType;
  if (component instanceof PolygonSprite || component instanceof MeshSprite) return MeshLook as LookType;
  if (component instanceof Liquid) return LiquidLook as LookType;
  if (component instanceof CupLiquid) return CupLook as LookType;
  if (component instanceof Particles) return ParticlesLook as LookType;
  return undefined;
}
