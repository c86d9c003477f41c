/*
 * Draws the larger pieces a player meets: knife, gate, arrow, door, portal and wall block. Each
 * function picks its colours, then stacks shapes from back to front, so the order in each list
 * decides what covers what. The arrow, portal and wall are drawn at a fixed size and scaled, while
 * the gate and door compute their edges from width and height and keep corners and rims at a
 * constant thickness.
 */
import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, oval, rect } from '../drawing/shapes';

/** A knife, blade down: whole, cracked after a hard thing, golden after a good row, or broken off. */
export function knife(state: 'whole' | 'cracked' | 'golden' | 'broken' = 'whole'): Picture {
  const gold = state === 'golden';
  const [hi, base, lip] = gold
    ? [tone.sun.hi, tone.sun.base, tone.sun.lip]
    : [material.metalHi, material.metal, material.metalLip];
  // The box starts at -30, so x = 0 runs down the middle of the knife and y = 0 is the top of the
  // handle.
  return drawing(`knife ${state}`, [-30, 0, 60, 240], () => {
    // The broken blade ends in a jagged edge at 156 at most; the whole one reaches down to 238 of
    // the 240.
    const blade =
      state === 'broken'
        ? 'M-22 78H22V150L10 138L0 156L-12 140L-22 148z'
        : 'M-22 78H22V210Q22 232 2 238Q-22 214-22 180z';
    // The blade is first filled with the lip colour. The base colour on top stops at x = 12, which
    // leaves a darker strip of 10 along the right edge, and the clip cuts it and the gleams to the
    // blade's outline, jagged or not. The collar comes later to hide the joint with the handle.
    return [
      rect(-15, 4, 30, 84, 14, tone.cocoa.deep),
      rect(-15, 0, 26, 84, 13, tone.cocoa.base),
      rect(-9, 8, 6, 56, 3, tone.cocoa.hi),
      disc(0, 24, 4, material.metalHi),
      disc(0, 56, 4, material.metalHi),
      area(blade, lip),
      clipped(
        'blade',
        area(blade, white),
        rect(-22, 70, 34, 180, 0, base) +
          area('M-22 78H-10V220H-22z', hi) +
          area('M-20 150L20 110V130L-20 170z', hi, faded(0.8)),
      ),
      rect(-24, 74, 48, 12, 6, gold ? tone.berry.base : tone.grey.lip),
      state === 'cracked' ? line('M22 128L6 138L12 150L-4 160M12 150L20 158', '#4A5073', 4) : '',
    ].join('');
  });
}

/** A gate to run through; what it does to the crowd is a label on its panel, 26 below the upper edge. */
export function gate(good = true, width = 240, height = 170): Picture {
  const t = good ? tone.sky : tone.berry;
  // The panel is painted last to cover the tops of the posts. With its lip it takes a fixed 88 of
  // the height, so only the rest is left as an opening: 82 of the default 170.
  return drawing(`gate ${good} ${width}×${height}`, [0, 0, width, height], () =>
    [
      light(t),
      oval(14, height, 22, 6, ink, faded(0.18)),
      oval(width - 14, height, 22, 6, ink, faded(0.18)),
      rect(14, 16, width - 28, height - 26, 8, t.base, faded(0.4)),
      ...[4, width - 24].map((x) => rect(x, 10, 20, height - 10, 10, t.lip) + rect(x, 10, 14, height - 12, 7, t.base)),
      rect(0, 4, width, 84, 22, t.lip),
      rect(0, 0, width, 78, 22, lit(t)),
    ].join(''),
  );
}

/** A thick arrow to the right around its middle; turn it for other directions. */
export function arrow(name: ToneName = 'sun', size = 96): Picture {
  const t = tone[name];
  return drawing(`arrow ${name} ${size}`, [0, 0, size, size], () => {
    const d = 'M-34-12H0V-32L38 0L0 32V12H-34z';
    // An outline in the fill's own colour rounds the corners and adds 6 on each side, so the tip
    // at 38 reaches 44. With the lip 7 lower, the arrow still fits the half box of 48.
    const round = (c: string) => `stroke="${c}" stroke-width="12" stroke-linejoin="round"`;
    return at(
      size / 2,
      size / 2,
      at(0, 7, area(d, t.lip, round(t.lip))) + area(d, t.base, round(t.base)) + line('M-34-12H-2', t.hi, 6),
      size / 96,
    );
  });
}

/** A door in its frame. */
export function door(open = false, name: ToneName = 'cocoa', width = 110, height = 170): Picture {
  const t = tone[name];
  return drawing(`door ${open} ${name} ${width}×${height}`, [0, 0, width, height], () => {
    const [w, h] = [width, height];
    // The opening lies 12 inside the frame. Its corner radius is 40 - 12 = 28, so both curves
    // share a centre and the frame keeps an even thickness.
    const inner = `M12 ${h}V40a28 28 0 0 1 28-28H${w - 40}a28 28 0 0 1 28 28V${h}z`;
    // Shut, the leaf is the opening itself. Open, it is a strip from x = 12 to 40 whose free edge
    // starts lower and ends 8 below the door's foot, so it seems to swing towards the viewer.
    const leaf = open ? `M12 ${h}V40a28 28 0 0 1 10-20L40 34V${h + 8}z` : inner;
    return [
      light(t),
      area(`M0 ${h}V40A40 40 0 0 1 40 0H${w - 40}a40 40 0 0 1 40 40V${h}z`, '#FFF1D6'),
      area(inner, open ? '#3A2A44' : t.lip),
      area(leaf, open ? t.base : lit(t)),
      open
        ? disc(33, 0.58 * h, 4, tone.sun.hi)
        : rect(26, 40, w - 52, 0.28 * h, 12, t.lip, faded(0.35)) +
          rect(26, 0.6 * h, w - 52, 0.28 * h, 12, t.lip, faded(0.35)) +
          disc(w - 26, 0.54 * h, 7, tone.sun.hi),
    ].join('');
  });
}

/** The whirl that leads elsewhere. */
export function portal(name: ToneName = 'leaf', size = 130): Picture {
  const t = tone[name];
  // The discs shrink from 64 to 31 and darken inwards, so the larger must come first. Each curved
  // stroke has a twin turned by half a circle.
  return drawing(`portal ${name} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        disc(0, 0, 64, t.hi, faded(0.35)),
        disc(0, 0, 54, t.base),
        disc(0, 0, 43, t.lip),
        disc(0, 0, 31, t.deep),
        line('M-40-14A42 42 0 0 1 20-37M40 14A42 42 0 0 1-20 37', t.hi, 7),
        line('M-22 10A24 24 0 0 0 18 16M22-10A24 24 0 0 0-18-16', t.base, 6),
        disc(0, 0, 7, white),
      ].join(''),
      size / 130,
    ),
  );
}

/** A block of a wall, `size` square: walls of boards are laid of them without gaps. */
export function wall(look: 'brick' | 'stone' | 'crate' | 'hedge' = 'brick', size = 84): Picture {
  return drawing(
    `wall ${look} ${size}`,
    [0, 0, size, size],
    () => {
      const k = size / 84;
      if (look === 'brick') {
        const rows = [0, 1, 2].map((i) => {
          const y = 25 * i;
          // The joint alternates between 28 and 56, so joints of neighbouring rows never line up.
          // In an even row the bricks span 1 to 27 and 29 to 83. The margin of 1 at each side adds
          // up with the next block's to the same gap of 2.
          const cut = i % 2 ? 56 : 28;
          return (
            rect(1, y + 1, cut - 2, 22, 5, i % 2 ? '#E08A62' : '#D97B54') +
            rect(cut + 1, y + 1, 82 - cut, 22, 5, i % 2 ? '#D97B54' : '#E08A62') +
            rect(5, y + 3, cut - 10, 4, 2, '#F2AE8C') +
            rect(cut + 5, y + 3, 74 - cut, 4, 2, '#F2AE8C')
          );
        });
        // The rows end at 73, so the dark ground below them forms the lower edge of the block.
        return at(0, 0, rect(0, 0, 84, 84, 6, '#9B4B30') + rows.join(''), k);
      }
      if (look === 'stone') {
        return at(
          0,
          0,
          rect(0, 0, 84, 84, 14, '#6C7592') +
            rect(0, 0, 84, 75, 14, '#C3CADB') +
            rect(0, 5, 84, 70, 13, '#AEB6CA') +
            line('M18 26l14 8l-4 14M58 22v14', '#8C95B0', 5),
          k,
        );
      }
      if (look === 'hedge') {
        return at(
          0,
          0,
          rect(0, 0, 84, 84, 18, '#3F9A4A') +
            rect(0, 0, 84, 76, 18, '#98E08C') +
            rect(0, 6, 84, 70, 18, '#6CC56A') +
            line('M20 26a10 10 0 0 1 14-5M50 46a10 10 0 0 1 14-5M22 56a8 8 0 0 1 11-3', '#98E08C', 5),
          k,
        );
      }
      // What is none of the looks above is drawn as a crate; the frame comes after the crossed
      // boards.
      return at(
        0,
        0,
        [
          rect(0, 0, 84, 84, 10, material.woodLip),
          rect(0, 0, 84, 76, 10, material.wood),
          line('M14 12L70 64M70 12L14 64', material.woodGrain, 11),
          rect(5, 5, 74, 66, 7, 'none', `stroke="${material.woodHi}" stroke-width="9"`),
        ].join(''),
        k,
      );
    },
    0,
  );
}
