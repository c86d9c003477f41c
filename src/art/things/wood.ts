import type { Picture } from '../../engine/picture';
import { ink, material, type Tones, tone } from '../drawing/palette';
import { area, at, disc, drawing, faded, line, num, oval, rect } from '../drawing/shapes';
import { screwMarkup } from './metal';

const { wood, woodHi, woodLip, woodGrain } = material;

/** Wood in place of a colour, for what can have either. */
export const woodTones: Tones = { hi: woodHi, base: wood, lip: woodLip, deep: tone.cocoa.deep };

/** Short grain lines, three to a board of 220. */
function grain(width: number, height: number): string {
  let d = '';
  for (let x = 30; x < width - 60; x += 90) {
    const room = width - x - 30;
    d += `M${x + 14} ${num(0.42 * height)}h${num(Math.min(66, room))}M${x} ${num(0.71 * height)}h${num(Math.min(50, room))}`;
  }
  return height < 40 ? '' : line(d, woodGrain, Math.min(6, height / 10));
}

/** A board with grain; `nails` fixes it at both ends. Its lip of 12 lies below the given height. */
export function plank(length: number, height = 76, nails = true): Picture {
  return drawing(`plank ${length}×${height} ${nails}`, [0, 0, length, height + 12], () => {
    const r = Math.min(14, height / 3);
    const nail = nails && height >= 40 ? screwMarkup('slot', 13) : '';
    return [
      rect(0, 12, length, height, r, woodLip),
      rect(0, 0, length, height, r, wood),
      rect(6, 5, length - 12, Math.min(7, height / 5), 3.5, woodHi),
      grain(length, height),
      nail && at(22, height / 2, nail) + at(length - 22, height / 2, nail),
    ].join('');
  });
}

/** A shelf across the screen: what stands on it has its feet on the upper edge. */
export function shelf(width = 750): Picture {
  return drawing(
    `shelf ${width}`,
    [0, 0, width, 32],
    () =>
      [
        rect(0, 26, width, 20, 0, ink, faded(0.1)),
        rect(0, 0, width, 32, 0, woodLip),
        rect(0, 0, width, 22, 0, wood),
        rect(0, 0, width, 7, 0, woodHi),
      ].join(''),
    16,
  );
}

/** A crate from the front. */
export function crate(width = 80, height = 96): Picture {
  return drawing(`crate ${width}×${height}`, [0, 0, width, height + 10], () => {
    const i = 12;
    return [
      rect(0, 10, width, height, 12, woodLip),
      rect(0, 0, width, height, 12, wood),
      line(`M${i} ${i}L${width - i} ${height - i}M${width - i} ${i}L${i} ${height - i}`, woodGrain, 12),
      rect(4, 4, width - 8, height - 8, 9, 'none', `stroke="${woodHi}" stroke-width="8"`),
    ].join('');
  });
}

/** The stand under a seesaw: its tip is the middle of the upper edge. */
export function fulcrum(width = 110, height = 84): Picture {
  const w = width / 2;
  return drawing(`fulcrum ${width}×${height}`, [-w, 0, width, height], () => {
    const d = `M-9 6a10 10 0 0 1 18 0L${w - 6} ${height - 16}a8 8 0 0 1-7 12H${-w + 13}a8 8 0 0 1-7-12z`;
    return [
      oval(0, height, 0.56 * width, 9, ink, faded(0.18)),
      at(0, 6, area(d, woodLip)),
      area(d, wood),
      line(`M-5 16L${-w + 22} ${height - 22}`, woodHi, 7),
      disc(0, 0.6 * height, 12, woodGrain),
      disc(0, 0.6 * height - 3, 12, tone.sun.base),
      disc(-3, 0.6 * height - 6, 4, tone.sun.hi),
    ].join('');
  });
}

/** A wooden peg in the ground, to wind ropes around. */
export function stake(size = 64): Picture {
  return drawing(`stake ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        oval(0, 12, 32, 26, ink, faded(0.18)),
        disc(0, 4, 27, woodLip),
        disc(0, -4, 27, wood),
        disc(0, -4, 19, woodHi),
        disc(0, -4, 12, 'none', `stroke="${woodGrain}" stroke-width="4"`),
        disc(0, -4, 3.5, woodGrain),
      ].join(''),
      size / 64,
    ),
  );
}

/** A ladder, upright; rungs every 40. */
export function ladder(height: number, width = 76): Picture {
  return drawing(`ladder ${height}×${width}`, [0, 0, width, height], () => {
    const parts: string[] = [];
    for (let y = 26; y < height - 10; y += 40) {
      parts.push(line(`M12 ${y + 5}H${width - 12}`, woodLip, 12), line(`M12 ${y}H${width - 12}`, woodHi, 10));
    }
    for (const x of [10, width - 10])
      parts.push(line(`M${x} 9V${height - 7}`, woodLip, 18), line(`M${x - 2} 8V${height - 10}`, wood, 13));
    return parts.join('');
  });
}

/** The stopper of a full glass; the middle of its lower edge sits on the rim. */
export function cork(width = 64): Picture {
  return drawing(`cork ${width}`, [-width / 2, (-38 * width) / 64, width, (38 * width) / 64], () =>
    at(
      0,
      0,
      area('M-26-22h52l-6 22h-40z', woodLip) + rect(-32, -38, 64, 20, 7, wood) + rect(-32, -38, 64, 7, 4, woodHi),
      width / 64,
    ),
  );
}
