/*
 * Paints an open crate and a pot seen from the side, each split into a back and a front so that
 * goods can be layered between the two. Both hand a name made of their arguments, a box and a
 * callback returning SVG text to drawing. In that text, later shapes cover earlier ones.
 */
import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../drawing/shapes';

const { wood, woodHi, woodLip } = material;

/** An open crate from the front: goods stand behind its `front`. */
export function bin(width = 180, height = 110, part: 'back' | 'front' = 'front', name?: ToneName): Picture {
  const t = name ? tone[name] : { hi: woodHi, base: wood, lip: woodLip, deep: '#6B3F20' };
  return drawing(`bin ${width}×${height} ${part} ${name}`, [0, 0, width, height], () => {
    if (part === 'back')
      return rect(8, 0, width - 16, height, 12, t.deep, faded(0.85)) + rect(8, 0, width - 16, 10, 5, t.lip);
    const slats = [0, 1, 2].map((i) => {
      // At the default height of 110 each slat gets about 36.7. The lip stops 3 short of that,
      // which leaves the gap to the next slat, and the base stops 9 short, so 6 of lip shows as a
      // lower edge.
      const h = height / 3;
      return (
        rect(0, i * h, width, h - 3, 9, t.lip) +
        rect(0, i * h, width, h - 9, 9, t.base) +
        rect(8, i * h + 4, width - 16, 5, 2.5, t.hi)
      );
    });
    return [
      oval(width / 2, height + 2, width / 2, 8, ink, faded(0.18)),
      ...slats,
      ...[16, width - 16].flatMap((x) => [0, 1, 2].map((i) => disc(x, (i + 0.45) * (height / 3), 4, t.lip))),
    ].join('');
  });
}

/** A pot from the side; what cooks or grows in it is drawn behind its front. */
export function pot(name: ToneName = 'berry', width = 190, part: 'back' | 'front' = 'front'): Picture {
  const t = tone[name];
  // The shapes sit on a grid 190 wide and are scaled by width / 190: at 95 everything is halved,
  // in a box of 95 by 62.7.
  return drawing(`pot ${name} ${width} ${part}`, [0, 0, width, 0.66 * width], () =>
    at(
      0,
      0,
      part === 'back'
        ? oval(95, 22, 80, 20, t.deep) + oval(95, 26, 72, 15, '#F7B267')
        : [
            light(t),
            oval(95, 122, 70, 8, ink, faded(0.18)),
            line('M16 48H2M174 48H188', t.lip, 15),
            area('M14 26A81 20 0 0 0 176 26L166 92q-4 30-34 30H58q-30 0-34-30z', t.lip),
            area('M14 22A81 20 0 0 0 176 22L166 84q-4 30-34 30H58q-30 0-34-30z', lit(t)),
            `<path d="M14 22A81 20 0 0 0 176 22" fill="none" stroke="${t.hi}" stroke-width="8" stroke-linecap="round"/>`,
            line('M32 58L38 86', white, 8, faded(0.75)),
          ].join(''),
      width / 190,
    ),
  );
}
