/*
 * Draws the dogs and the paving from plain shapes. A dog comes in three layers, feet, jumper and
 * head, and the first two share an axis with the pin at 0 and the neck near `length`. Jumper and
 * fore paws follow the length, while the head is drawn about its own origin. Paint has y running
 * down, but the boxes and pivots of the parts have it running up, so the signs differ between
 * them.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { assemble, drawn, type Piece } from '../../../art/figures/build/parts';
import { type Parts, wave } from '../../../art/figures/moves';
import type { Ground } from '../../../art/scenery/seasons';
import type { FigureData, Motion, Picture } from '../../../engine';

/** Fur, ears and paws, muzzle. */
export const coats = [
  ['#C9803F', '#7E452C', '#F6CF94'],
  ['#F5C16C', '#C98532', '#FFF1D0'],
  ['#FFF7EC', '#5A4A66', '#FFFFFF'],
  ['#8A5A44', '#4F2E26', '#E5AC78'],
] as const;
export const jumpers: readonly ToneName[] = ['berry', 'sky', 'sun', 'grape', 'teal', 'orange', 'pink'];

/** A knitted jumper from tail to neck; its button marks the point about which the dog turns. */
export function bodyPicture(jumper: ToneName, length: number, state: 'normal' | 'drag' | 'collide'): Picture {
  const t = tone[jumper];
  // The name holds whatever changes the paint. A collision looks the same on all jumpers, so their
  // colour is left out there.
  const name = `dogHeadEscape/body ${state === 'collide' ? '' : jumper} ${length} ${state}`;
  const paint = () => {
    if (state === 'collide') return rect(-30, -54, length + 20, 108, 34, tone.berry.base, faded(0.75));
    // One stitch per 44 units: a length of 330 gives floor(220 / 44) + 1 = 6, the last from 266 to
    // 284. Below 66 units there are none.
    const stitches = Array.from(
      { length: Math.floor((length - 110) / 44) + 1 },
      (_, i) => `M${46 + 44 * i}-30l18 30l-18 30`,
    );
    // The white rim of a dragged dog stands out 10 units at the sides and the tail, but only 4 at
    // the neck.
    return [
      state === 'drag' ? rect(-36, -60, length + 26, 120, 40, white) : '',
      rect(-26, -50, length + 12, 100, 30, t.lip),
      rect(-20, -43, length, 86, 25, t.base),
      line(stitches.join(''), t.hi, 11),
      disc(4, 0, 19, t.deep),
      disc(4, 0, 15, white),
      disc(4, 0, 5, t.lip),
    ].join('');
  };
  // The box starts at the pin, so an anchor of [0, 0.5] lays the pin on the node, though paint
  // reaches back to -36.
  return drawing(name, [0, -60, length, 120], paint, 40);
}

/**
 * Serves both figures: skull, ears and tongue belong to the head, tail and paws to the feet. So
 * `part` is also asked for names that the figure at hand lacks. Without `run` the paws stay still.
 */
const wagging = (seconds: number, wags: number, look: number, run = 0): Motion => ({
  seconds,
  pose(t, part: Parts) {
    part('tail').angle += 24 * wave(t * wags);
    part('skull').angle += look * wave(t);
    // Running folds the ears back, mirrored: with `run` 14 and a wave of 0, the left stands at -14
    // and the right at +14.
    part('earL').angle += (4 + run) * wave(t * 2) - run;
    part('earR').angle -= (4 + run) * wave(t * 2) - run;
    part('tongue').x += run ? 14 : 4 * wave(t * wags);
    // The order of names sets the phases: 0, 0.5, 1 and 1.5. Changing it changes the gait.
    for (const [i, paw] of ['hindL', 'hindR', 'foreR', 'foreL'].entries()) part(paw).x += run * wave(t, i / 2);
  },
});
const motions: Record<string, Motion> = {
  daiji_1: wagging(2, 3, 3),
  daiji_2: wagging(3, 2, 7),
  daiji_3: wagging(2.4, 6, 4),
  dianji: wagging(0.3, 1, 2, 14),
  pengzhuang: wagging(0.12, 1, 14),
};

const figureOf = (name: string, pieces: Piece[]): FigureData => ({
  name,
  width: 170,
  height: 170,
  parts: assemble(pieces),
  // An unknown name gives undefined.
  motion: (asked) => motions[asked],
  names: Object.keys(motions),
});

/** Seen from above, nose to the right. */
export function headFigure(coat: number): FigureData {
  const [fur, dark, muzzle] = coats[coat];
  const name = `dogHeadEscape/head ${coat}`;
  const skull = () =>
    [
      oval(-14, 0, 59, 55, dark),
      oval(30, 0, 47, 33, dark),
      oval(-14, 0, 55, 51, fur),
      oval(30, 0, 43, 29, muzzle),
      area('M-52 0Q-20-6 6-16V16Q-20 6-52 0z', muzzle),
      ...[-27, 27].map((y) => disc(-2, y, 14, white) + disc(1, y, 10, ink) + disc(3, y - 4, 3.5, white)),
      oval(62, 0, 14, 17, ink),
      oval(63, -6, 4, 5, white, faded(0.7)),
    ].join('');
  // `side` is 1 or -1. The left ear is painted at y -52, yet its box spans 20 to 84, because the
  // box counts upwards.
  const ear = (part: string, side: number) => {
    const paint = () =>
      at(-44, -52 * side, oval(0, 0, 42, 21, dark) + oval(-4, 0, 26, 10, mix(dark, fur, 0.3)), 1, 18 * side);
    return drawn(part, `${name} ${part}`, [-92, side > 0 ? 20 : -84, 96, 64], [-14, 42 * side], paint, 'skull');
  };
  // Ends at 84 and the muzzle at 77, so 7 units stick out at rest and 21 when running moves it by
  // 14.
  const tongue = () => rect(50, -12, 34, 24, 12, tone.berry.hi);
  return figureOf(name, [
    drawn('tongue', 'dogHeadEscape/tongue', [48, -14, 40, 28], [50, 0], tongue),
    drawn('skull', `${name} skull`, [-76, -58, 156, 116], [-30, 0], skull),
    ear('earL', 1),
    ear('earR', -1),
  ]);
}

/** All that is not jumper or head: rump, tail and four paws. */
export function feetFigure(coat: number, length: number): FigureData {
  const [fur, dark, muzzle] = coats[coat];
  const name = `dogHeadEscape/feet ${coat}`;
  const paw = (part: string, x: number, y: number): Piece => {
    const paint = () => oval(0, 0, 23, 17, dark) + oval(0, 0, 20, 14, muzzle) + line('M11-5h7M11 5h7', dark, 3);
    // The paint is centred on 0, so one drawing does for four paws; `left` and `bottom` carry the
    // place. At a length of 330 the fore paws are centred on x 226.
    return {
      name: part,
      picture: drawing(`${name} paw`, [-24, -18, 48, 36], paint, 0),
      left: x - 24,
      bottom: y - 18,
      at: [x, y],
    };
  };
  // The same curve twice, 19 wide and then 12, leaves a dark edge of 3.5 on either side.
  const tail = () => line('M-50 0Q-78 2-88-18', dark, 19) + line('M-50 0Q-78 2-88-18', fur, 12);
  return figureOf(`${name} ${length}`, [
    paw('hindL', -8, 56),
    paw('hindR', -8, -56),
    paw('foreL', length - 104, 56),
    paw('foreR', length - 104, -56),
    drawn('tail', `${name} tail`, [-100, -14, 62, 44], [-50, 0], tail),
    drawn('rump', `${name} rump`, [-64, -50, 100, 100], [0, 0], () => disc(-14, 0, 48, dark) + disc(-14, 0, 44, fur)),
  ]);
}

export const dust = (): Picture =>
  drawing('dogHeadEscape/dust', [-90, -50, 180, 100], () =>
    [
      disc(56, -20, 26, white),
      disc(40, 22, 22, white),
      disc(0, -4, 18, white),
      line('M-80-30h50M-70 28h60', white, 9),
    ].join(''),
  );

/** The paving's joints and side, its slabs, and slabs on which somebody lies. */
const pavings: Record<Ground, readonly [string, string, string, string]> = {
  meadow: ['#E6CB9C', '#B8935E', '#FFF7E6', '#F3E0BC'],
  beach: ['#7FD0E8', '#3E9CC4', '#F2FCFF', '#C4ECF7'],
  autumn: ['#C98F5B', '#8F5A34', '#FFF1DA', '#EFD0A6'],
  snow: ['#93BFE8', '#5E8FC7', '#F7FCFF', '#CFE4F7'],
  dusk: ['#A48FD6', '#64509E', '#F4EEFF', '#D8CAF3'],
};

/**
 * Three points and three notches at equal radius make six corners. The round stroke adds 8 again,
 * so the corners reach exactly `r`.
 */
const hexagon = (r: number, colour: string) =>
  area(star(3, r - 8, r - 8, 0), colour, `stroke="${colour}" stroke-width="16" stroke-linejoin="round"`);

/** A slab in the paving's own colours (2, 3), or in any other. */
export function slab(ground: Ground, shade: 2 | 3 | string): Picture {
  // A number picks from the paving, a string is the colour itself. Grounds with equal colours get
  // the same name.
  const colour = typeof shade === 'string' ? shade : pavings[ground][shade];
  return drawing(`dogHeadEscape/slab ${colour}`, [-96, -84, 192, 168], () => hexagon(93, colour), 2);
}

/** What lies under a slab: its side, or the joint around it. */
export const bedding = (ground: Ground, layer: 0 | 1): Picture =>
  drawing(
    `dogHeadEscape/bedding ${ground} ${layer}`,
    [-116, -102, 232, 204],
    () => hexagon(114, pavings[ground][layer]),
    2,
  );
