import type { Picture } from '../../engine/picture';
import type { Tones } from './palette';

/**
 * Pictures are small SVG texts, painted by our own painter. It knows `g`, `path`, `rect`, `circle`, `ellipse`, `use`,
 * `symbol`, `defs`, `linearGradient`, `radialGradient`, `clipPath`, and the attributes `fill`, `stroke…`, `opacity`,
 * `fill-rule`, `transform` and `clip-path`. No texts, styles, classes, masks or filters.
 */
export function picture(name: string, width: number, height: number, inner: () => string, margin = 0): Picture {
  const box = `${-margin} ${-margin} ${width + 2 * margin} ${height + 2 * margin}`;
  const svg = () => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${inner()}</svg>`;
  return { name, width, height, margin, svg };
}

const opening = /^<svg[^>]*viewBox="([^"]+)"[^>]*>/;

/** Few pictures of the set have soft shadows, which our painter does not know. */
const filters = /<filter.*?<\/filter>| filter="[^"]*"/gs;

/** The markup of a picture of the set, placed as a square of `size` whose middle is (x, y). */
export function placed(raw: string, x: number, y: number, size: number, more = ''): string {
  const box = opening.exec(raw)?.[1].split(' ').map(Number) ?? [0, 0, 32, 32];
  const k = size / Math.max(box[2], box[3]);
  const inner = raw.slice(raw.indexOf('>') + 1, raw.lastIndexOf('</svg>')).replace(filters, '');
  const [left, top] = [x - k * (box[0] + box[2] / 2), y - k * (box[1] + box[3] / 2)];
  return `<g transform="translate(${left} ${top}) scale(${k})" ${more}>${inner}</g>`;
}

/** A picture of the set as it is, square. */
export function emoji(name: string, raw: string, size = 96): Picture {
  return picture(`${name}@${size}`, size, size, () => placed(raw, size / 2, size / 2, size));
}

/** The gradient of a key's face: light at the top, full colour from 70 %. */
export function faceGradient(id: string, { hi, base }: Tones, from = 0, to = 0.7): string {
  return `<linearGradient id="${id}" x2="0" y2="1"><stop offset="${from}" stop-color="${hi}"/><stop offset="${to}" stop-color="${base}"/></linearGradient>`;
}
