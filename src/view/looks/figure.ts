import { Container } from 'pixi.js';
import type { FigureData, FigurePart, PartPose } from '../../engine/figureData';
import type { Figure } from '../../engine/look/figure';
import type { Picture } from '../../engine/picture';
import { Quad } from '../objects';
import type { Painted } from '../paintings';
import { betterScales, firstScales, larger } from '../sharpness';
import type { Look, Scene } from './look';

interface Part extends PartPose {
  readonly rest: FigurePart;
  readonly parent?: Part;
  readonly quad: Quad;
  /** Where it stands in the figure's space, y up. */
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
  shown?: Picture;
  painted?: Painted;
  /** Whether it was seen in the last picture. */
  isSeen?: boolean;
}

const radians = Math.PI / 180;
/** How far something seems to move that comes, goes or changes, and that fades altogether: in units of the figure. */
const [blink, fade] = [0.001, 10];
/** What motions move and the figure lacks. */
const nothing: PartPose = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 1 };

/** A figure: its parts are posed anew every frame. */
export class FigureLook implements Look {
  readonly object = new Container();
  private data?: FigureData;
  private parts: Part[] = [];
  private readonly named = new Map<string, Part>();
  private readonly poseOf = (name: string): PartPose => this.named.get(name) ?? nothing;
  private scale = 0;
  private tint = '#FFFFFF';

  constructor(
    private readonly figure: Figure,
    private readonly scene: Scene,
  ) {}

  update(): void {
    const { data, node } = this.figure;
    if (data !== this.data) {
      this.clear();
      this.data = data;
      this.scale = larger(firstScales(node, this.scene.scale));
      for (const part of data?.parts ?? []) this.add(part);
    }
    if (node.color !== this.tint) this.tint = node.color;
    for (const { quad } of this.parts) quad.tint = this.tint;
    this.animate();
  }

  animate(): number {
    const { parts, figure, data } = this;
    let way = 0;
    for (const part of parts) {
      part.x = part.y = part.angle = 0;
      part.scaleX = part.scaleY = 1;
      part.opacity = part.rest.hidden ? 0 : 1;
      part.picture = undefined;
    }
    figure.pose(this.poseOf);
    const skin = data?.skins?.[figure.skin];
    for (const part of parts) {
      const { rest, quad } = part;
      this.pose(part);
      const before = quad.alpha;
      quad.alpha = Math.min(1, Math.max(0, part.opacity));
      const wasSeen = part.isSeen;
      part.isSeen = quad.alpha > 0;
      // What blinks has made no way, but must be drawn.
      if (wasSeen !== part.isSeen) way = Math.max(way, blink);
      else if (part.isSeen) way = Math.max(way, Math.abs(quad.alpha - before) * fade);
      if (!part.isSeen) continue;
      // Once seen it stays in the list of things to draw: hiding it would build that list anew.
      if (!quad.visible) quad.visible = true;
      const picture = part.picture ?? skin?.[rest.name] ?? rest.picture;
      if (picture !== part.shown) {
        this.paint(part, picture);
        way = Math.max(way, blink);
      }
      const k = 1 / part.painted!.scale;
      const { a, b, c, d, tx, ty } = quad.localTransform;
      // The other way round for y down.
      quad.place(part.a * k, -part.b * k, -part.c * k, part.d * k, part.tx, -part.ty);
      // What appears elsewhere, such as the next drop of sweat, has made no way.
      if (!wasSeen) continue;
      const { localTransform: now, texture } = quad;
      const { width, height } = texture.orig;
      const across = (Math.abs(now.a - a) + Math.abs(now.b - b)) * width;
      const along = (Math.abs(now.c - c) + Math.abs(now.d - d)) * height;
      way = Math.max(way, Math.abs(now.tx - tx) + Math.abs(now.ty - ty) + (across + along) / 2);
    }
    return way * this.scale;
  }

  sharpen(anew: boolean): void {
    const better = betterScales(this.object, [this.scale, this.scale], this.scene.scale, anew);
    if (!better) return;
    this.scale = larger(better);
    for (const part of this.parts) part.shown = undefined;
  }

  destroy(): void {
    this.clear();
    this.object.destroy();
  }

  private add(rest: FigurePart): void {
    const quad = new Quad();
    quad.visible = false;
    const parent = rest.parent ? this.named.get(rest.parent) : undefined;
    const part: Part = { ...nothing, rest, parent, quad, a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
    this.parts.push(part);
    this.named.set(rest.name, part);
    this.object.addChild(quad);
  }

  private clear(): void {
    for (const { quad, painted } of this.parts) {
      quad.destroy();
      painted?.release();
    }
    this.parts = [];
    this.named.clear();
  }

  private paint(part: Part, picture: Picture): void {
    const old = part.painted;
    const { width, height, margin } = picture;
    part.shown = picture;
    part.painted = this.scene.paintings.picture(picture, this.scale);
    old?.release();
    part.quad.texture = part.painted.texture;
    part.quad.anchor.set(
      (margin + part.rest.pivotX * width) / (width + 2 * margin),
      (margin + (1 - part.rest.pivotY) * height) / (height + 2 * margin),
    );
  }

  /** First its own pose about the pivot, then its place on the parent part. */
  private pose(part: Part): void {
    const { parent, rest, angle, scaleX, scaleY } = part;
    const cos = angle ? Math.cos(angle * radians) : 1;
    const sin = angle ? Math.sin(angle * radians) : 0;
    const [a, b, c, d] = [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY];
    const x = rest.x + part.x;
    const y = rest.y + part.y;
    if (!parent) {
      part.a = a;
      part.b = b;
      part.c = c;
      part.d = d;
      part.tx = x;
      part.ty = y;
      return;
    }
    part.a = parent.a * a + parent.c * b;
    part.b = parent.b * a + parent.d * b;
    part.c = parent.a * c + parent.c * d;
    part.d = parent.b * c + parent.d * d;
    part.tx = parent.a * x + parent.c * y + parent.tx;
    part.ty = parent.b * x + parent.d * y + parent.ty;
  }
}
