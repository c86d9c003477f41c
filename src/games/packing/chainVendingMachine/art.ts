/*
 * Draws the goods, the rails and wire that hold them, the lamps, the shutter and the machine
 * around them as SVG, and pairs three machine colours with three backdrops. The sizes bay, crown
 * and plinth are shared with the stage builder, so the machine grows with the columns it holds.
 * Each drawing gets a name, a box of x, y, width and height, and a callback that joins its parts
 * in painting order, later ones on top.
 */
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import chocolate from '~icons/fluent-emoji-flat/chocolate-bar?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import kiwi from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import { ink, material, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { kindSign, kindTones } from '../../../art/things/signs';
import { bricks, clouds, floor, hills, place, sky, skyline, specks } from '../../../kits/screen/layers';

/** A column's share of the window. */
export const bay = { x: 122, y: 236 };
/** The machine above and below its window. */
export const [crown, plinth] = [96, 150];

/**
 * Looked up by the kind number itself, without wrapping round, so a further kind needs an entry of
 * its own.
 */
const flavours = [strawberry, tangerine, lemon, kiwi, coconut, droplet, grapes, peach, chocolate, '', blueberries];

/**
 * Outline attributes for the packs, in the deep shade of the kind.
 */
const edge = ({ deep }: Tones) => `stroke="${deep}" stroke-width="2.5" stroke-linejoin="round"`;

/** A can, a bag and a carton. Only the top shows of those behind, so that is where they differ. */
const packs: ((t: Tones) => string)[] = [
  (t) => rect(-36, -46, 72, 94, 12, lit(t), edge(t)) + rect(-31, -51, 62, 8, 4, material.metalHi, edge(t)),
  (t) => area('M-43-50l9 4l8-4l9 4l8-4l9 4l9-4l8 4l9-4l8 4l9-4Q34 0 43 48H-43Q-34 0-43-50z', lit(t), edge(t)),
  (t) => area('M-27-51H27V-45L39-30V48H-39V-30L-27-45z', lit(t), edge(t)),
];

/**
 * The kind sets colours, sign and flavour, while the packs repeat after three: kind 4 gives 4 % 3
 * = 1, the bag, with a coconut on it. The sign sits high, at y −32, because each item behind
 * stands just 30 higher than the one before it and shows little more than its top.
 */
export function snack(kind: number) {
  const t = kindTones(kind);
  return drawing(`chainVendingMachine snack ${kind}`, [-44, -52, 88, 104], () =>
    [
      light(t),
      packs[kind % packs.length](t),
      at(0, -32, kindSign(kind, 19, t.deep)),
      line('M-28-20V30', white, 4, faded(0.55)),
      disc(2, 13, 27, white),
      placed(flavours[kind], 2, 13, 42),
    ].join(''),
  );
}

/** The rails on which the goods stand, running to the back. */
export const rails = drawing('chainVendingMachine rails', [-56, -118, 112, 236], () =>
  [
    area('M-54 84L-38-76H38L54 84z', white, faded(0.16)),
    ...[0, 1, 2].map((i) =>
      line(`M${-40 - 3 * i} ${-10 + 30 * i}a${40 + 3 * i} 34 0 0 1 ${80 + 6 * i} 0`, material.metal, 4, faded(0.55)),
    ),
    line('M-54 84L-38-76M54 84L38-76', material.metalLip, 4),
  ].join(''),
);

/** The wire that holds the front one back. */
export const guard = drawing('chainVendingMachine guard', [-56, -118, 112, 236], () =>
  line('M-50 86V72Q0 84 50 72V86', material.metalHi, 5),
);

/**
 * The leaf lamp bears a tick and the others a short gleam, so a finished column can be told
 * without colour.
 */
export const lamp = (name: ToneName) =>
  drawing(`chainVendingMachine lamp ${name}`, [-34, -11, 68, 22], () =>
    [
      rect(-34, -11, 68, 22, 11, ink),
      rect(-31, -8, 62, 16, 8, tone[name].base),
      name === 'leaf' ? line('M-8 0l6 5l10-10', white, 4) : line('M-22-3H-6', white, 3, faded(0.7)),
    ].join(''),
  );

/**
 * Eight slats, 25 apart and 23 high, leave gaps of 2 and span the box of 200.
 */
export const shutter = drawing('chainVendingMachine shutter', [-56, -100, 112, 200], () =>
  Array.from({ length: 8 }, (_, i) => rect(-56, -100 + 25 * i, 112, 23, 4, i % 2 ? material.metalLip : '#969BB9')).join(
    '',
  ),
);

/** The whole machine, around the middle of its window. */
export function machine(name: ToneName, cols: number, rows: number) {
  const { hi, base, lip, deep } = tone[name];
  // Half the window's size: 4 columns and 2 rows give w = 4 * 122 / 2 + 6 = 250 and h = 2 * 236 /
  // 2 = 236.
  const [w, h] = [(cols * bay.x) / 2 + 6, (rows * bay.y) / 2];
  // In that case 236 + 150 = 386. The box reaches this far both up and down, though the body's top
  // is just 332 up, which keeps the window's middle in the middle of the picture.
  const tall = h + plinth;
  return drawing(`chainVendingMachine ${name} ${cols}×${rows}`, [-w - 30, -tall, 2 * w + 60, 2 * tall], () =>
    [
      fall('glass', '#3A4478', '#232A55'),
      oval(0, tall - 4, w + 40, 12, ink, faded(0.25)),
      ...[-w, w - 56].map((x) => rect(x, tall - 30, 56, 28, 8, deep)),
      rect(-w - 26, -h - crown + 10, 2 * w + 52, 2 * h + crown + plinth - 26, 30, lip),
      rect(-w - 26, -h - crown, 2 * w + 52, 2 * h + crown + plinth - 28, 30, base),
      rect(-w, -h - crown + 14, 2 * w, 64, 22, tone.paper.base),
      placed(strawberry, -w + 42, -h - 50, 46),
      placed(lemon, w - 42, -h - 50, 46),
      rect(-w - 8, -h - 8, 2 * w + 16, 2 * h + 16, 16, hi),
      rect(-w, -h, 2 * w, 2 * h, 10, 'url(#glass)'),
      ...Array.from({ length: rows }, (_, i) => rect(-w, (i + 1) * bay.y - h - 32, 2 * w, 32, 4, material.metal)),
      rect(-w + 130, h + 30, 2 * w - 250, 72, 14, deep),
      rect(-w + 138, h + 36, 2 * w - 266, 44, 9, lip),
      rect(w - 100, h + 26, 96, 80, 12, material.metalHi),
      rect(w - 88, h + 40, 8, 50, 4, ink),
      ...[0, 1, 2, 3, 4, 5].map((i) =>
        disc(w - 56 + 28 * (i % 2), h + 44 + 22 * Math.floor(i / 2), 8, i === 5 ? tone.leaf.base : material.metalLip),
      ),
    ].join(''),
  );
}

/**
 * Stages take these in pairs and start over after the last; the first wall is also the root's
 * backdrop.
 */
export const corners: { machine: ToneName; wall: ReturnType<typeof place> }[] = [
  {
    machine: 'berry',
    wall: place(
      'vending street',
      sky('#8FD8FF', '#E6F8FF'),
      clouds,
      skyline('#B5CDEB', white, 420),
      floor('#DDE6F5', white, 400),
    ),
  },
  {
    machine: 'sky',
    wall: place(
      'vending park',
      sky('#FFE9A8', '#FFF7E6'),
      hills(100, '#A5E3C4'),
      hills(280, '#7BD592', 300),
      floor('#F0D5A8', '#FFF0D0', 400),
    ),
  },
  {
    machine: 'orange',
    wall: place(
      'vending station',
      sky('#4B4396', '#7A6BC9'),
      bricks(0.12),
      specks(4, 0.4),
      floor('#59628A', '#FFE16B', 400),
    ),
  },
];
