/*
 * Draws plugs, socket blocks, their red light and the rooms out of simple shapes. Each function
 * hands `drawing` a name that differs with whatever changes the picture, a box with the origin in
 * its middle, and a callback that joins the shapes. Later shapes lie over earlier ones, so shadows
 * come first. Here y grows downwards, while the nodes in `pieces.ts` count it upwards.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../../art/drawing/shapes';
import { type PlugShape, pitch, plugSizes, pointsOf } from './sizes';

export const slotColour = '#3A3F5C';
/**
 * Centred on the origin, 26 by 42, so that `at` can scale it and it stays in the middle of its
 * disc.
 */
export const bolt = 'M5-21L-13 4H-2L-5 21L13-5H2z';

/** A loose plug shows its prongs and floats above its shadow; in a socket it lies flat and shows its back. */
export function plugPicture(shape: PlugShape, name: ToneName, isIn: boolean) {
  const [w, h] = plugSizes[shape];
  const t = tone[name];
  const r = shape === 'big' ? 44 : 22;
  const [x, y] = [-w / 2, -h / 2];
  return drawing(
    `plugs ${shape} ${name} ${isIn}`,
    [x, y, w, h],
    () => {
      // Reaches from 26 above the plug's top edge to 10 below it; the body, drawn afterwards,
      // hides the lower end.
      const prong = (px: number) =>
        rect(px - 6, y - 26, 12, 36, 5, material.metalLip) + rect(px - 6, y - 26, 8, 36, 4, material.metalHi);
      // Grips on both sides of the disc, centred on y = -4 like the face, which is 8 shorter than
      // the body. Only the long shapes use them.
      const ribs = [-76, -58, 58, 76].map((d) => (shape === 'wide' ? `M${d}-16v24` : `M-14 ${d - 3}h28`)).join('');
      return [
        light(t),
        rect(x + (isIn ? 0 : 5), y + (isIn ? 4 : 14), w, h, r, ink, faded(0.2)),
        isIn ? '' : prong(-15) + prong(15),
        rect(x, y, w, h, r, t.lip),
        rect(x, y, w, h - 8, r, lit(t)),
        shape === 'wide' || shape === 'tall' ? line(ribs, t.lip, 6, faded(0.6)) : '',
        shape === 'big' ? disc(0, -4, 44, t.hi, faded(0.7)) : '',
        disc(0, -4, 24, isIn ? white : t.lip, faded(isIn ? 1 : 0.55)),
        at(0, -4, area(bolt, isIn ? t.lip : white), 0.8),
      ].join('');
    },
    30,
  );
}

/**
 * The lighter disc sits 3 lower and is 2 smaller, which leaves a dark edge 5 thick at the top and
 * makes the hole look sunk.
 */
const holes = (x: number, y: number) =>
  disc(x, y - 2, 37, tone.grey.base) +
  disc(x, y + 1, 35, tone.grey.hi) +
  rect(x - 18, y - 14, 10, 28, 4, slotColour) +
  rect(x + 8, y - 14, 10, 28, 4, slotColour);

/** A block of sockets: a strip in the colour of its cable, or a plate in the wall, which shows that it is live. */
export function socketsPicture(columns: number, rows: number, name?: ToneName, isBack = false) {
  // Must match the size in `socketNode`. Three columns and one row give 336 by 128, with points at
  // -104, 0 and 104, each at least 64 from the edge.
  const [w, h] = [columns * pitch + 24, rows * pitch + 24];
  const [x, y] = [-w / 2, -h / 2];
  const t = tone[name ?? 'paper'];
  return drawing(
    `plugs sockets ${columns} ${rows} ${name} ${isBack}`,
    [x, y, w, h],
    () => {
      const r = name ? 36 : 18;
      const vents = ([px, py]: readonly number[]) =>
        line([-22, 0, 22].map((d) => `M${px - 24} ${py + d}h48`).join(''), t.lip, 9);
      return [
        light(t),
        rect(x, y + 14, w, h, r, ink, faded(0.16)),
        rect(x, y + 7, w, h, r, name ? t.lip : tone.grey.base),
        rect(x, y, w, h, r, name ? lit(t) : white),
        name && !isBack ? rect(x + 13, y + 13, w - 26, h - 26, 26, white) : '',
        ...pointsOf(columns, rows).map((spot) => (isBack ? vents(spot) : holes(...spot))),
        name ? disc(x + 12, y + 10, 17, t.lip) + disc(x + 12, y + 10, 12, slotColour) : '',
        name ? '' : disc(x + 8, y + 8, 21, tone.sun.base) + at(x + 8, y + 8, area(bolt, white), 0.75),
      ].join('');
    },
    24,
  );
}

/**
 * Lies over the dark lens that `socketsPicture` draws 12 and 10 in from a named block's top left
 * corner; `socketNode` repeats these offsets, so move both together.
 */
export const redLight = () =>
  drawing(
    'plugs red light',
    [-30, -30, 60, 60],
    () => disc(0, 0, 30, tone.berry.hi, faded(0.5)) + disc(0, 0, 14, '#FF2D4B') + disc(-4, -4, 5, white),
  );

/** Wall, its stripes, the panelling below, and the rug. */
const rooms = [
  ['#FFE3A6', '#FFEDC2', '#F7C77E', 'teal'],
  ['#BFE6F7', '#D2EFFB', '#94CDEB', 'orange'],
  ['#FFD0D6', '#FFDFE2', '#F5AAB8', 'navy'],
  ['#C5EDD2', '#D8F5E0', '#97D6B0', 'berry'],
  ['#DDD0FA', '#E8DFFD', '#BCA8EE', 'sun'],
] as const;

/** A room from the front. Its pattern repeats after 750 units, so that two of them make a longer one. */
export const roomPicture = (number: number) => (width: number, height: number) => {
  const [wall, stripe, panel, rug] = rooms[number % rooms.length];
  const [left, top] = [-width / 2, -height / 2];
  // Runs from -750 to 750 whatever the width, so a step must divide 1500: 125 gives 13 draws, both
  // ends included. To repeat after 750, a pattern's period must divide that too.
  const across = (step: number, draw: (x: number, i: number) => string) =>
    Array.from({ length: 1500 / step + 1 }, (_, i) => draw(i * step - 750, i)).join('');
  const pennants = ['berry', 'sun', 'teal', 'grape', 'orange'] as const;
  return drawing(
    `plugs room ${number % rooms.length} ${width}×${height}`,
    [left, top, width, height],
    () =>
      [
        rect(left, top, width, height, 0, wall),
        across(125, (x) => rect(x - 28, top, 56, height, 0, stripe)),
        across(375, (x) => line(`M${x}-640q187 70 375 0`, white, 5)),
        across(75, (x, i) => {
          // Five pennants share a garland of 375, at 0.1, 0.3 and so on to 0.9 of its way. The
          // cord's curve hangs 140 * share * (1 - share) below its ends: 35 in the middle, where
          // the tilt is 0, against 16 either way at the outer ones.
          const share = ((i % 5) + 0.5) / 5;
          const flag = area('M-24 0H24L0 50z', tone[pennants[i % 5]].hi);
          return at(x + 37, -640 + 140 * share * (1 - share), flag, 1, 20 - 40 * share);
        }),
        rect(left, 200, width, 260, 0, panel),
        across(150, (x) => rect(x - 58, 240, 116, 170, 14, white, faded(0.22))),
        rect(left, 190, width, 18, 0, white, faded(0.8)),
        rect(left, 450, width, height, 0, material.wood),
        rect(left, 436, width, 26, 0, white),
        rect(left, 462, width, 10, 0, ink, faded(0.12)),
        ...[530, 610, 700, 800].map((y) => rect(left, y, width, 4, 0, material.woodGrain)),
        oval(0, 650, 215, 74, tone[rug].base),
        oval(0, 648, 180, 56, tone[rug].hi),
        oval(0, 648, 130, 36, tone[rug].base, faded(0.5)),
      ].join(''),
    0,
  );
};
