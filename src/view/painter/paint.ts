/*
 * Walks the element tree of a picture and draws each shape straight away, in document order, so
 * later ones lie on top. On the way down a matrix to canvas pixels, the inherited attributes and
 * an alpha are handed on as arguments; the canvas context is the state they share. `element`
 * settles opacity, transform and clip, then `content` picks the way to draw by tag. A faded
 * element whose parts could overlap goes through `layer`, where a second `Painter` draws it on a
 * canvas of its own. Shapes set their transform and pens anew, so nothing relies on what was drawn
 * before.
 */
import { type Context, newContext } from '../canvas';
import { photoOf } from '../photos';
import { Box } from './box';
import { gradient } from './gradient';
import { type Element, type Markup, parseMarkup } from './markup';
import { identity, invert, type Matrix, multiply, numbers, parseTransform } from './matrix';
import { type Outline, outline } from './outline';

/** Attributes that children take over, as they are written. */
type Look = Readonly<Record<string, string | undefined>>;

/**
 * Opacity, transform and clip are left out on purpose: they act on an element as a whole and would
 * count twice if children took them over.
 */
const inherited = [
  'fill',
  'fill-opacity',
  'fill-rule',
  'clip-rule',
  'stroke',
  'stroke-width',
  'stroke-opacity',
  'stroke-linecap',
  'stroke-linejoin',
  'stroke-miterlimit',
  'stroke-dasharray',
  'stroke-dashoffset',
];
const shapes = new Set(['path', 'rect', 'circle', 'ellipse', 'line', 'polyline', 'polygon']);

/**
 * Paints an SVG text at once, `scale` pixels for each unit of its width and `scaleY` of its height, its view box's upper
 * left corner at the whole pixel (x, y). Nothing is painted outside the view box. The context's transform, alpha and
 * pens are left changed.
 */
export function paintSvg(context: Context, svg: string, x: number, y: number, scale: number, scaleY = scale): void {
  const markup = parseMarkup(svg);
  const [left = 0, top = 0, width = 0, height = 0] = numbers(markup.root.attributes.viewBox ?? '');
  // The small amount taken off keeps rounding errors from adding a pixel: 100 · 1.1 comes out
  // slightly above 110 and would become 111.
  const area = { x, y, width: Math.ceil(width * scale - 1e-6), height: Math.ceil(height * scaleY - 1e-6) };
  context.save();
  // The area is in canvas pixels, so a transform the caller has set must not move the clip.
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.beginPath();
  context.rect(area.x, area.y, area.width, area.height);
  context.clip();
  const painter = new Painter(context, markup, area);
  // Puts the view box's corner at (x, y): with `left` 10, `scale` 2 and `x` 5 the shift is -15,
  // and 10 · 2 - 15 = 5.
  painter.group(markup.root, [scale, 0, 0, scaleY, x - left * scale, y - top * scaleY], lookOf(markup.root, {}), 1);
  context.restore();
}

interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Paints the elements of one picture into one area of a canvas. */
class Painter {
  constructor(
    private readonly context: Context,
    private readonly markup: Markup,
    private readonly area: Area,
  ) {}

  group({ children }: Element, matrix: Matrix, look: Look, alpha: number): void {
    for (const child of children) this.element(child, matrix, look, alpha);
  }

  /** `alpha` is what groups around a single shape hand down instead of fading a layer. */
  private element(element: Element, outer: Matrix, outerLook: Look, outerAlpha: number): void {
    const { tag, attributes } = element;
    // Other tags are skipped with all they hold. Symbols, gradients and clip paths come into play
    // when something refers to them.
    if (tag !== 'g' && tag !== 'use' && tag !== 'image' && !shapes.has(tag)) return;
    const opacity = Number(attributes.opacity ?? 1);
    if (!(opacity > 0)) return;
    const look = lookOf(element, outerLook);
    const matrix = attributes.transform ? multiply(outer, parseTransform(attributes.transform)) : outer;
    const clip = this.referred(attributes['clip-path']);
    // A clip's outlines are in the units of the element it cuts, so the element's matrix must be
    // set first. The clip then stays put on the canvas while shapes change the transform, until
    // `restore` lifts it.
    if (clip) {
      this.context.save();
      this.context.setTransform(...matrix);
      this.clip(clip);
    }
    if (opacity < 1 && !this.single(element, look)) this.layer(element, matrix, look, outerAlpha * opacity);
    else this.content(element, matrix, look, outerAlpha * opacity);
    if (clip) this.context.restore();
  }

  private content(element: Element, matrix: Matrix, look: Look, alpha: number): void {
    if (element.tag === 'g') this.group(element, matrix, look, alpha);
    else if (element.tag === 'use') this.use(element, matrix, look, alpha);
    else if (element.tag === 'image') this.image(element, matrix, alpha);
    else this.shape(element, matrix, look, alpha);
  }

  private image(element: Element, matrix: Matrix, alpha: number): void {
    const { href = '', width, height } = element.attributes;
    const photo = photoOf(href);
    if (!photo) return;
    this.context.setTransform(...placed(element, matrix));
    this.context.globalAlpha = alpha;
    this.context.drawImage(photo, 0, 0, Number(width), Number(height));
  }

  private use(element: Element, matrix: Matrix, look: Look, alpha: number): void {
    const { attributes } = element;
    const target = this.target(attributes);
    if (!target) return;
    const moved = placed(element, matrix);
    // Goes through `element`, so that the target's own transform, opacity and clip count as well.
    if (target.tag !== 'symbol') {
      this.element(target, moved, look, alpha);
      return;
    }
    const [left = 0, top = 0, width = 1, height = 1] = numbers(target.attributes.viewBox ?? '');
    const wide = Number.parseFloat(attributes.width ?? target.attributes.width) || width;
    const high = Number.parseFloat(attributes.height ?? target.attributes.height) || height;
    // The smaller ratio makes the whole view box fit, and the space left over is halved below. A
    // view box of 10 by 20 in 40 by 40 gives k = 2, shifted by 10 across and 0 down.
    const k = Math.min(wide / width, high / height);
    const clips = target.attributes.overflow !== 'visible';
    if (clips) {
      this.context.save();
      this.context.setTransform(...moved);
      this.context.beginPath();
      this.context.rect(0, 0, wide, high);
      this.context.clip();
    }
    const [x, y] = [(wide - k * width) / 2 - k * left, (high - k * height) / 2 - k * top];
    this.group(target, multiply(moved, [k, 0, 0, k, x, y]), lookOf(target, look), alpha);
    if (clips) this.context.restore();
  }

  private shape(element: Element, matrix: Matrix, look: Look, alpha: number): void {
    const shape = outline(element);
    if (!shape) return;
    const { context } = this;
    const { fill = '#000', stroke = 'none' } = look;
    // Filled before it is stroked, so the inner half of the stroke stays visible.
    if (fill !== 'none') {
      const path = this.pen('fillStyle', fill, shape, matrix);
      context.globalAlpha = alpha * Number(look['fill-opacity'] ?? 1);
      if (path) context.fill(path, (look['fill-rule'] as CanvasFillRule) ?? 'nonzero');
    }
    const width = strokeWidth(look);
    if (stroke !== 'none' && width > 0) {
      // The pen may stretch the space it draws in, by a factor known only there. Lengths are
      // divided by it so that they come out right on the canvas.
      const path = this.pen('strokeStyle', stroke, shape, matrix, (k) => {
        context.lineWidth = width / k;
        const dashes = look['stroke-dasharray'];
        // The empty list matters: dashes of an earlier shape would otherwise stay on.
        context.setLineDash(dashes && dashes !== 'none' ? numbers(dashes).map((length) => length / k) : []);
        context.lineDashOffset = Number(look['stroke-dashoffset'] ?? 0) / k;
      });
      context.lineCap = (look['stroke-linecap'] as CanvasLineCap) ?? 'butt';
      context.lineJoin = (look['stroke-linejoin'] as CanvasLineJoin) ?? 'miter';
      // SVG's default is 4, while a canvas starts with 10.
      context.miterLimit = Number(look['stroke-miterlimit'] ?? 4);
      context.globalAlpha = alpha * Number(look['stroke-opacity'] ?? 1);
      if (path) context.stroke(path);
    }
  }

  /** Sets colour and transform; answers the path to draw, or nothing if it can't be seen. */
  private pen(
    style: 'fillStyle' | 'strokeStyle',
    value: string,
    { path, box }: Outline,
    matrix: Matrix,
    scaled?: (k: number) => void,
  ): Path2D | undefined {
    const { context } = this;
    const source = this.referred(value);
    const paint = source && gradient(context, source, box);
    // Tells a gradient with nothing to show from a plain colour, for which `source` is undefined
    // too.
    if (source && !paint) return undefined;
    context[style] = paint?.style ?? value;
    const inverse = paint?.space && invert(paint.space);
    if (!paint?.space || !inverse) {
      context.setTransform(...matrix);
      scaled?.(1);
      return path;
    }
    // The gradient keeps its round shape, so the path is bent the other way and the whole is stretched.
    context.setTransform(...multiply(matrix, paint.space));
    // The root of the area's growth stands for the stretch in both directions. A space of 20 by 5
    // gives 10, so a width of 2 is set as 0.2.
    scaled?.(Math.sqrt(Math.abs(paint.space[0] * paint.space[3] - paint.space[1] * paint.space[2])));
    const bent = new Path2D();
    bent.addPath(path, new DOMMatrix([...inverse]));
    return bent;
  }

  /** Paints a group by itself, then fades it as a whole, so that its parts don't show through each other. */
  private layer(element: Element, matrix: Matrix, look: Look, alpha: number): void {
    // The canvas is made no larger than the part of the element that lies inside the area. An
    // empty box gives a width of minus infinity and ends at the check below.
    const box = new Box();
    this.extent(element, matrix, look, box);
    const { area } = this;
    const x = Math.max(area.x, Math.floor(box.left));
    const y = Math.max(area.y, Math.floor(box.top));
    const width = Math.min(area.x + area.width, Math.ceil(box.right)) - x;
    const height = Math.min(area.y + area.height, Math.ceil(box.bottom)) - y;
    if (!(width > 0 && height > 0)) return;
    const context = newContext(width, height);
    const painter = new Painter(context, this.markup, { x: 0, y: 0, width, height });
    // `content` rather than `element`, since opacity, transform and clip are dealt with already.
    // The shift is by whole pixels, so edges fall on the pixel grid as they would without a layer.
    // Alpha is 1 here because the finished layer is faded below.
    painter.content(element, multiply([1, 0, 0, 1, -x, -y], matrix), look, 1);
    this.context.setTransform(1, 0, 0, 1, 0, 0);
    this.context.globalAlpha = alpha;
    this.context.drawImage(context.canvas, x, y);
    // Phones allow only so much memory for canvases, and clear up late by themselves.
    context.canvas.width = context.canvas.height = 0;
  }

  /** What an element covers at most, in pixels. Clips are left out. */
  private extent(element: Element, matrix: Matrix, look: Look, box: Box): void {
    // `matrix` already holds this element's own transform; `extentInside` adds that of each child.
    if (element.tag === 'use') {
      const target = this.target(element.attributes);
      if (!target) return;
      // A symbol's place depends on its view box; the whole area is always enough.
      if (target.tag === 'symbol') box.join(wholeArea(this.area), identity);
      else this.extentInside(target, placed(element, matrix), look, box);
    } else if (element.tag === 'g') {
      for (const child of element.children) this.extentInside(child, matrix, look, box);
    } else {
      const stroke = look.stroke && look.stroke !== 'none' ? strokeWidth(look) : 0;
      const pointed = (look['stroke-linejoin'] ?? 'miter') === 'miter';
      // A mitred corner can reach the miter limit times half the width; otherwise 1.5 is enough
      // for the corner of a square cap, at about 1.41. Width 2 with limit 4 adds 4 on each side.
      const reach = pointed ? Math.max(1.5, Number(look['stroke-miterlimit'] ?? 4)) : 1.5;
      const own = outline(element)?.box();
      if (own) box.join(own, matrix, (stroke / 2) * reach);
    }
  }

  private extentInside(element: Element, matrix: Matrix, look: Look, box: Box): void {
    const own = multiply(matrix, parseTransform(element.attributes.transform));
    this.extent(element, own, lookOf(element, look), box);
  }

  /** Whether only one thing is painted, which can then be faded itself. */
  private single(element: Element, look: Look): boolean {
    const { tag, children, attributes } = element;
    // A shape with both fill and stroke is two things, as the fill would show through the faded
    // stroke. A missing fill counts as filled, since black is the default.
    if (shapes.has(tag)) return look.fill === 'none' || (look.stroke ?? 'none') === 'none';
    if (tag === 'g') return children.length === 1 && this.single(children[0], lookOf(children[0], look));
    const target = tag === 'use' ? this.target(attributes) : undefined;
    return !!target && target.tag !== 'symbol' && this.single(target, lookOf(target, look));
  }

  private clip(clip: Element): void {
    const path = new Path2D();
    // Starts from an empty look: a clip path takes over nothing from the element it cuts.
    const rule = this.addOutlines(clip, parseTransform(clip.attributes.transform), lookOf(clip, {}), path);
    this.context.clip(path, rule);
  }

  /** Joins all shapes inside; the last one's rule holds for all. */
  private addOutlines(element: Element, matrix: Matrix, look: Look, path: Path2D): CanvasFillRule {
    let rule = (look['clip-rule'] as CanvasFillRule) ?? 'nonzero';
    // Treats what a `use` refers to as its one child, so both kinds go through the same loop.
    const inside = element.tag === 'use' ? [this.target(element.attributes)] : element.children;
    const start = element.tag === 'use' ? placed(element, matrix) : matrix;
    for (const child of inside) {
      if (!child) continue;
      const own = multiply(start, parseTransform(child.attributes.transform));
      const shape = outline(child);
      if (shape) path.addPath(shape.path, new DOMMatrix([...own]));
      // Goes on into groups and uses, which have no outline of their own. For a plain shape it
      // just answers that shape's rule.
      rule = this.addOutlines(child, own, lookOf(child, look), path);
    }
    return rule;
  }

  private target(attributes: Element['attributes']): Element | undefined {
    return this.markup.ids.get((attributes.href ?? attributes['xlink:href'] ?? '').slice(1));
  }

  /** The element that "url(#id)" names. */
  private referred(value: string | undefined): Element | undefined {
    // Colours and "none" end here, so callers can pass any paint value.
    if (!value?.startsWith('url(')) return undefined;
    return this.markup.ids.get(value.slice(value.indexOf('#') + 1, value.lastIndexOf(')')).replace(/["']/g, ''));
  }
}

/** Where a `use` element puts what it refers to. */
const placed = ({ attributes: { x = '0', y = '0' } }: Element, matrix: Matrix) =>
  multiply(matrix, [1, 0, 0, 1, Number(x), Number(y)]);

const strokeWidth = (look: Look) => Number.parseFloat(look['stroke-width'] ?? '1');

function lookOf({ attributes }: Element, outer: Look): Look {
  let own: Record<string, string | undefined> | undefined;
  for (const name of inherited) {
    const value = attributes[name];
    // The outer look is copied at the first attribute that differs. Without one, parent and child
    // share the same object, so a look must not be changed once handed on.
    if (value !== undefined && value !== 'inherit') (own ??= { ...outer })[name] = value;
  }
  return own ?? outer;
}

function wholeArea({ x, y, width, height }: Area): Box {
  const box = new Box();
  box.add(x, y);
  box.add(x + width, y + height);
  return box;
}
