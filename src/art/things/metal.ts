import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, type Tones, tone } from '../drawing/palette';
import { area, at, disc, drawing, faded, glint, light, line, lit, num, oval, rect } from '../drawing/shapes';

const steel: Tones = { hi: material.metalHi, base: material.metal, lip: material.metalLip, deep: '#555B7C' };
const toned = (name?: ToneName) => (name ? tone[name] : steel);

/** Markup of a screw's head around (0, 0). A screw always means: this stays fixed. */
export function screwMarkup(head: 'cross' | 'slot', r: number, colours: Tones = steel): string {
  const k = r / 20;
  const cut = head === 'cross' ? 'M-9 0H9M0-9V9' : 'M-9 0H9';
  return at(
    0,
    0,
    [
      disc(0, 8, 20, ink, faded(0.2)),
      disc(0, 4, 20, colours.lip),
      disc(0, 0, 19.5, colours === steel ? colours.hi : colours.base),
      colours === steel ? '' : disc(0, -1.5, 15, colours.hi, faded(0.55)),
      line(cut, colours.lip, 6),
    ].join(''),
    k,
  );
}

/** A screw from the front; lifted ones stand out on their thread. */
export function screw(name?: ToneName, size = 52, lifted = false): Picture {
  const t = toned(name);
  const k = size / 52;
  return drawing(`screw ${name} ${size} ${lifted}`, [-26 * k, -26 * k, size, (lifted ? 96 : 52) * k], () => {
    const thread = [
      area('M-10 8H10V50L0 66L-10 50z', t.lip),
      area('M-10 8H2V58L-10 50z', t.base),
      line('M-12 24L12 18M-12 36L12 30M-12 48L12 42', t.lip, 5),
    ].join('');
    return at(0, 0, (lifted ? thread : '') + screwMarkup('cross', 24, t), k);
  });
}

/** A nut: `back` lies behind the rod, `front` before it. */
export function nut(name: ToneName, part: 'whole' | 'back' | 'front' = 'whole', width = 100): Picture {
  const t = tone[name];
  const k = width / 100;
  return drawing(`nut ${name} ${part} ${width}`, [-50 * k, -14 * k, width, 62 * k], () => {
    const back = oval(0, 0, 48, 13, t.lip) + oval(0, 0, 24, 6, t.deep);
    const front = [
      light(t),
      area('M-48 0A48 13 0 0 0 48 0V32A48 13 0 0 1-48 32z', t.lip),
      area('M-48 0A48 13 0 0 0-16 12.3V44.3A48 13 0 0 1-48 32z', t.base),
      area('M-16 12.3A48 13 0 0 0 22 11.5V43.5A48 13 0 0 1-16 44.3z', t.hi, faded(0.9)),
      area('M22 11.5A48 13 0 0 0 48 0V32A48 13 0 0 1 22 43.5z', t.base, faded(0.6)),
    ].join('');
    // The upper face is a ring: its front half covers the rod's foot, its back half is covered by the rod.
    const ringFront = area('M-48 0A48 13 0 0 0 48 0H24A24 6 0 0 1-24 0z', t.base);
    const ringBack = area('M-48 0A48 13 0 0 1 48 0H24A24 6 0 0 0-24 0z', t.base);
    const [showBack, showFront] = [part !== 'front', part !== 'back'];
    return at(0, 0, (showBack ? back + ringBack : '') + (showFront ? front + ringFront : ''), k);
  });
}

/** A nail from the side, head up; it is pulled out along its length. */
export function nail(length = 150, name?: ToneName): Picture {
  const t = toned(name);
  return drawing(`nail ${length} ${name}`, [-26, -12, 52, length + 12], () =>
    [
      area(`M-8 0H8V${length - 20}L0 ${length}L-8 ${length - 20}z`, t.lip),
      area(`M-8 0H1V${length - 4}L-8 ${length - 20}z`, t.base),
      rect(-26, -6, 52, 20, 9, t.lip),
      rect(-26, -12, 52, 20, 9, t.base),
      rect(-20, -9, 40, 5, 2.5, t.hi),
    ].join(''),
  );
}

/** A bar that is drawn out sideways and opens the way: ring at its left end. */
export function pin(length = 260, name: ToneName = 'sun'): Picture {
  const t = tone[name];
  return drawing(`pin ${length} ${name}`, [0, -28, length, 56], () =>
    [
      line(`M62 5H${length - 12}`, t.deep, 22, faded(0.25)),
      line(`M62 2H${length - 12}`, t.lip, 22),
      line(`M62-1H${length - 12}`, t.base, 17),
      line(`M66-5H${length - 16}`, t.hi, 5),
      disc(28, 3, 20, 'none', `stroke="${t.lip}" stroke-width="15"`),
      disc(28, 0, 20, 'none', `stroke="${t.base}" stroke-width="14"`),
      line('M14-14A20 20 0 0 1 28-20', t.hi, 5),
    ].join(''),
  );
}

/** An open ring with a gap of `gap` degrees on its right side, as in the puzzles of linked rings. */
export function ring(name: ToneName = 'sky', size = 180, gap = 60): Picture {
  const t = tone[name];
  const r = size / 2 - 16;
  const a = (gap * Math.PI) / 360;
  const [x, y] = [num(r * Math.cos(a)), num(r * Math.sin(a))];
  const d = gap
    ? `M${x} ${y}A${r} ${r} 0 ${gap < 180 ? 1 : 0} 1 ${x} ${-y}`
    : `M${r} 0A${r} ${r} 0 1 1 ${-r} 0A${r} ${r} 0 1 1 ${r} 0z`;
  return drawing(`ring ${name} ${size} ${gap}`, [-size / 2, -size / 2, size, size], () =>
    [
      at(0, 8, line(d, ink, 24), 1, 0, faded(0.16)),
      at(0, 3, line(d, t.lip, 26)),
      line(d, t.base, 21),
      at(-3, -3, line(d, t.hi, 5)),
    ].join(''),
  );
}

/** A gear with `teeth`, turning around its middle. */
export function wheel(teeth = 10, size = 140, name: ToneName = 'sun'): Picture {
  const t = tone[name];
  const r = size / 2;
  return drawing(`gear ${teeth} ${size} ${name}`, [-r, -r, size, size], () => {
    let body = '';
    for (let i = 0; i < teeth; i++) {
      const w = (2.1 * r) / teeth;
      body += `<g transform="rotate(${num((360 * i) / teeth)})">${rect(-w / 2, -r, w, 0.4 * r, 0.3 * w, t.base)}</g>`;
    }
    return [
      at(0, 8, disc(0, 0, 0.92 * r, ink), 1, 0, faded(0.16)),
      at(0, 5, body.replaceAll(t.base, t.lip) + disc(0, 0, 0.78 * r, t.lip)),
      body,
      light(t),
      disc(0, 0, 0.78 * r, lit(t)),
      disc(0, 0, 0.52 * r, t.lip, faded(0.45)),
      disc(0, 3, 0.46 * r, t.base),
      disc(0, 0, 0.2 * r, t.deep),
      disc(0, 2, 0.15 * r, '#2A2E47'),
    ].join('');
  });
}

/** A lever or knob face in a colour, with a glint: bosses of discs and machines. */
export function knob(name: ToneName = 'berry', size = 64): Picture {
  const t = tone[name];
  const r = size / 2;
  return drawing(
    `knob ${name} ${size}`,
    [0, 0, size, size + 6],
    () => light(t) + disc(r, r + 6, r, t.lip) + disc(r, r, r, lit(t)) + glint(r, 4.5),
  );
}
