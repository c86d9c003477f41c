import type { Context } from '../canvas';
import type { Box } from './box';
import type { Element } from './markup';
import { apply, type Matrix, multiply, parseTransform } from './matrix';

/** A paint, and the space it must be laid on in: canvas can't stretch a round gradient to an oval by itself. */
export interface Paint {
  readonly style: CanvasGradient;
  readonly space?: Matrix;
}

/** Undefined where nothing shall be seen: a gradient fitted to a box without width or height. */
export function gradient(context: Context, { tag, attributes, children }: Element, box: () => Box): Paint | undefined {
  const n = (name: string, other: number) => {
    const text = attributes[name];
    return text === undefined ? other : Number.parseFloat(text) / (text.endsWith('%') ? 100 : 1);
  };
  let space = parseTransform(attributes.gradientTransform);
  if (attributes.gradientUnits !== 'userSpaceOnUse') {
    const { left, top, width, height } = box();
    if (!(width > 0 && height > 0)) return undefined;
    space = multiply([width, 0, 0, height, left, top], space);
  }
  if (tag === 'radialGradient') {
    const [x, y, r] = [n('cx', 0.5), n('cy', 0.5), n('r', 0.5)];
    const style = context.createRadialGradient(n('fx', x), n('fy', y), n('fr', 0), x, y, r);
    return { style: withStops(context, style, children), space };
  }
  const [x1, y1, x2, y2] = [n('x1', 0), n('y1', 0), n('x2', 1), n('y2', 0)];
  const [startX, startY] = apply(space, x1, y1);
  const [endX, endY] = apply(space, x2, y2);
  // Stretching turns the lines of equal colour; the gradient then runs square to the turned lines.
  const [a, b, c, d] = space;
  const normalX = b * (y1 - y2) + d * (x2 - x1);
  const normalY = -(a * (y1 - y2) + c * (x2 - x1));
  const square = normalX ** 2 + normalY ** 2;
  const k = square ? ((endX - startX) * normalX + (endY - startY) * normalY) / square : 0;
  const style = context.createLinearGradient(startX, startY, startX + k * normalX, startY + k * normalY);
  return { style: withStops(context, style, children) };
}

function withStops(context: Context, style: CanvasGradient, stops: readonly Element[]): CanvasGradient {
  let last = 0;
  for (const { tag, attributes } of stops) {
    if (tag !== 'stop') continue;
    const { offset = '0' } = attributes;
    last = Math.min(1, Math.max(last, Number.parseFloat(offset) / (offset.endsWith('%') ? 100 : 1)));
    style.addColorStop(last, withAlpha(context, attributes['stop-color'] ?? '#000', attributes['stop-opacity']));
  }
  return style;
}

function withAlpha(context: Context, color: string, opacity: string | undefined): string {
  if (opacity === undefined || Number(opacity) >= 1) return color;
  context.fillStyle = color; // Reads back as "#rrggbb", or as "rgba(…)" where it is half transparent already.
  const hex = context.fillStyle as string;
  if (hex[0] !== '#') return hex;
  const part = (at: number) => Number.parseInt(hex.slice(at, at + 2), 16);
  return `rgba(${part(1)},${part(3)},${part(5)},${opacity})`;
}
