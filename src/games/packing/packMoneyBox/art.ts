/*
 * Draws the pigs, the places behind the pane, the swap marker, the dusk and the shop settings. A
 * pig is made of two feet and a body, built once for the figure's parts and again for each kind's
 * skin. Figure markup has its origin at the feet and counts y downwards, while pane counts
 * upwards, so pane.y is negated when the body is drawn. The stage adds pane to the front pig's
 * position to lay the blank cover and its places exactly over the window.
 */
import { ink, kinds, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { assemble, drawn, joint, marks, shadow } from '../../../art/figures/build/parts';
import { motionFor } from '../../../art/figures/motions';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { FigureData } from '../../../engine';
import type { FloorLook } from '../../../kits/exitBoard/board';
import { beams, bricks, bunting, curtains, lanterns, place, sky, specks, stripes } from '../../../kits/screen/layers';

/** The middle of the pane in a pig's flank, from its feet. */
export const pane = { x: -22, y: 122 };

/** A china pig that looks to the right, with a pane in its flank. */
function pigBody(kind: number) {
  const t = kindTones(kind);
  // Later shapes paint over earlier ones, so the order of this list is the depth of the body. The
  // pane shows it: the rim runs from -134 to 90 and the paper, painted next, from -128 to 84,
  // which leaves 6 of the rim at either side. The kind's sign must follow the paper or it would be
  // hidden.
  const markup = () =>
    [
      light(t),
      line('M-150-140q-26-4-22-22q6-14 16-4q4 14-22 12', t.lip, 8),
      area('M58-214Q66-262 104-256Q118-226 104-194z', t.lip),
      oval(0, -118, 156, 104, t.lip),
      oval(0, -126, 155, 102, lit(t)),
      area('M82-200Q104-250 136-232Q142-198 122-174z', t.base),
      area('M98-198Q110-228 127-221Q129-202 119-188z', tone.pink.hi),
      rect(-62, -219, 80, 12, 6, t.deep),
      line('M-128-160Q-112-196-78-206', white, 9, faded(0.7)),
      rect(134, -144, 42, 62, 20, t.lip),
      rect(138, -146, 40, 58, 19, t.hi),
      oval(152, -117, 4, 9, t.deep),
      oval(167, -117, 4, 9, t.deep),
      oval(114, -152, 13, 15, white),
      disc(117, -151, 9, ink),
      disc(120, -155, 3, white),
      oval(110, -116, 14, 10, tone.pink.hi, faded(0.9)),
      line('M104-88q12 14 28 8', t.deep, 5),
      rect(pane.x - 112, -pane.y - 62, 224, 124, 52, t.lip),
      rect(pane.x - 106, -pane.y - 55, 212, 112, 47, tone.paper.base),
      at(pane.x, -pane.y, kindSign(kind, 84, t.base)),
      at(52, -194, kindSign(kind, 28)),
    ].join('');
  // The box is measured upwards from the feet, against the markup: 8 to 268 holds shapes that are
  // drawn from -14 at the belly to about -262 at the ear. A taller ear needs a taller box.
  return drawn('body', `packMoneyBox pig ${kind}`, [-190, 8, 376, 260], [0, 20], markup, 'root');
}

/**
 * Draws one foot centred on x, with its sole at height 0. For x = -78 it spans -102 to -54, and
 * the box from -104 to -52 leaves 2 spare at either side.
 */
function legs(name: string, kind: number, x: number) {
  const { lip, deep } = kindTones(kind);
  const markup = () => rect(x - 24, -56, 48, 56, 16, lip) + rect(x - 24, -14, 48, 14, 7, deep);
  return drawn(name, `packMoneyBox ${name} ${kind}`, [x - 26, -2, 52, 60], [x, 40], markup, 'root');
}

/**
 * The part names are the same for each kind; the skins below are keyed by them, so a renamed piece
 * must be renamed for all kinds.
 */
const pigPieces = (kind: number) => [legs('footL', kind, -78), legs('footR', kind, 70), pigBody(kind)];

/**
 * The key of a kind's skin, used both to build the skins below and to pick one for the stage's
 * pigs. Two kinds with the same tone would share a key, and the later one would replace the
 * earlier.
 */
export const skinOf = (kind: number): string => kinds[kind].tone;

/**
 * The parts are laid out with the pieces of kind 0. A skin takes over only names and pictures, so
 * a piece that sat elsewhere in another kind would lose that position.
 */
export const piggyBank: FigureData = {
  name: 'packMoneyBox pig',
  width: 340,
  height: 260,
  parts: assemble([shadow(280), joint('root', [0, 0]), ...pigPieces(0), ...marks(260)]),
  motion: (name) => motionFor(name, {}),
  names: [],
  skins: Object.fromEntries(
    kinds.map((_, kind) => [
      skinOf(kind),
      Object.fromEntries(pigPieces(kind).map(({ name, picture }) => [name, picture])),
    ]),
  ),
};

/** Covers the front pig's sign while its places are shown. */
export const clearPane = drawing('packMoneyBox pane', [-106, -56, 212, 112], () =>
  rect(-106, -55, 212, 112, 47, tone.paper.base),
);

/**
 * The stroke straddles the disc's edge: at size 104 the radius is 44.7 and the ring reaches 47.2,
 * inside the half size of 52. Below about 36 the ring would no longer fit.
 */
export const coinPlace = (size: number) =>
  drawing(
    `packMoneyBox place ${size}`,
    [-size / 2, -size / 2, size, size],
    () =>
      disc(0, 0, 0.43 * size, '#F0DFC0') +
      disc(0, 0, 0.43 * size, 'none', `stroke="${tone.paper.lip}" stroke-width="5"`),
  );

export const marker = (size: number) =>
  drawing(`packMoneyBox marker ${size}`, [-size / 2, -size / 2, size, size], () =>
    disc(0, 0, size / 2 - 2, 'none', `stroke="${tone.orange.base}" stroke-width="11"`),
  );

/**
 * A plain tile of 8 by 8 that the stage scales by 400, to 3200, and makes translucent there.
 */
export const dusk = drawing('packMoneyBox dusk', [0, 0, 8, 8], () => rect(0, 0, 8, 8, 0, ink), 0);

/** The counter on which the pigs walk; its front carries the boxes and the till. */
const counter = (name: string, front: string, dark: string) =>
  drawing(
    `packMoneyBox counter ${name}`,
    [-750, 0, 1500, 1400],
    () =>
      [
        rect(-750, 20, 1500, 1380, 0, front),
        ...Array.from({ length: 12 }, (_, i) => rect(-750 + 125 * i, 190, 5, 1210, 0, dark, faded(0.3))),
        rect(-750, 20, 1500, 166, 0, dark, faded(0.55)),
        rect(-750, 0, 1500, 36, 0, tone.paper.lip),
        rect(-750, 0, 1500, 24, 0, tone.paper.base),
      ].join(''),
    0,
  );

/**
 * Only the ground and tile colours differ between shops; the wall tone is shared.
 */
const till = (name: string, ground: string, tile: string): FloorLook => ({
  name: `packMoneyBox ${name}`,
  wall: tone.sun,
  ground,
  tile,
});

/** One for each level: the wall, the counter and the velvet of the till. */
export const shops = [
  {
    wall: place('money nursery', sky('#BFE9FF', '#E6F8FF'), stripes(white, 0.35), bunting),
    counter: counter('pine', '#E9B47C', '#B97C45'),
    till: till('blue', '#2D3A7C', '#3B4B96'),
  },
  {
    wall: place('money bank', sky('#B9F0E2', '#8FDCC8'), bricks(0.25)),
    counter: counter('oak', '#B9794F', '#754428'),
    till: till('green', '#124F48', '#1C655C'),
  },
  {
    wall: place('money new year', sky('#FFC9A8', '#FFE9A8'), beams(-300, 0.25), lanterns),
    counter: counter('lacquer', '#D9485A', '#8F1F3A'),
    till: till('wine', '#4E1530', '#6A2243'),
  },
  {
    wall: place('money stage', sky('#F1E6FF', '#D2BDFB'), specks(10, 0.5), curtains('grape')),
    counter: counter('violet', '#8C6BDB', '#4B2F9A'),
    till: till('night', '#2B1E4D', '#3F2F6C'),
  },
  {
    wall: place('money vault', sky('#FFE9A8', '#FFD36B'), beams(-380, 0.35), specks(8, 0.6)),
    counter: counter('steel', '#9AA7C4', '#565F82'),
    till: till('slate', '#2A3046', '#3C4460'),
  },
];
