/*
 * Draws the crayons, sleeves, easels and walls, with the type, clue, colour or size that a picture
 * depends on spelled out in its name. Crayons and sleeves are drawn lying along x and turned by
 * slant, while the signs on them are turned back to stand upright. A sleeve shows its colour
 * openly or gives just a clue to it, so clueMark and the tones in sleeve must agree on what is
 * given away.
 */
import palette from '~icons/fluent-emoji-flat/artist-palette?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import chick from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import heart from '~icons/fluent-emoji-flat/red-heart?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import { sign } from '../../../art/drawing/glyphs';
import { ink, inkSoft, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { kindSign, kindTones } from '../../../art/things/signs';
import { bunting, canopy, clouds, hills, place, planks, sky, specks, stripes } from '../../../kits/screen/layers';
import { type Clue, ItemType } from './PlacementEvent';

/** The shared colour and sign of each `ItemType`. */
const kindOf = [-1, 0, 2, 1, 5, 10, 3, 6];
/**
 * None maps to -1, which is no kind, so callers have to keep it away; sleeve takes grey instead.
 */
const tonesOf = (type: ItemType) => kindTones(kindOf[type]);
/** Crayons slide down to the right; they are drawn lying along x and turned by this. */
export const slant = 41.6;
const slanted = (inner: string) => at(0, 0, inner, 1, slant);

export function crayonBody(type: ItemType) {
  const t = tonesOf(type);
  // The last part turns the sign by -slant, which undoes the tilt and leaves it upright near the
  // tip.
  return drawing(`placement body ${type}`, [-80, -76, 160, 152], () =>
    slanted(
      rect(-62, -31, 140, 62, 10, t.lip) +
        rect(-62, -31, 140, 50, 10, t.base) +
        line('M-50-19H66', t.hi, 7) +
        line('M-44-28V28M-32-28V28', t.deep, 4, faded(0.5)) +
        at(56, 0, kindSign(kindOf[type], 30), 1, -slant),
    ),
  );
}
/**
 * Drawn on the same axes as the body, but its node lies about 40 units further along the slant,
 * where inPose and outPose put the second picture.
 */
export function crayonTip(type: ItemType) {
  const t = tonesOf(type);
  return drawing(`placement tip ${type}`, [-72, -72, 144, 144], () =>
    slanted(
      area('M38-25L80-9Q87 0 80 9L38 25z', t.lip) +
        area('M38-25L80-9Q84-4 83 2L38 12z', t.base) +
        line('M46-14L72-5', t.hi, 5) +
        rect(35, -31, 7, 62, 3, t.deep),
    ),
  );
}

/** None has the shape of another colour's sign. */
const things = {
  food: ['', strawberry, banana, carrot, droplet, blueberries, broccoli, grapes],
  thing: ['', heart, chick, fox, droplet, blueberries, frog, eggplant],
};
/**
 * The other types have no pair here, so a mix clue on them would give an empty mark.
 */
const paints: Partial<Record<ItemType, ItemType[]>> = {
  [ItemType.Cheng]: [ItemType.Hong, ItemType.Huang],
  [ItemType.Lv]: [ItemType.Huang, ItemType.Lan],
  [ItemType.Zi]: [ItemType.Hong, ItemType.Lan],
};

/** A picture of the set as a pencil would shade it. */
const uncoloured = (raw: string) =>
  raw.replace(/"#([0-9a-f]{6})"/gi, (_, hex: string) => {
    const [r, g, b] = [0, 2, 4].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));
    // The weights add up to 0.72, so greys run from 30 for black to 214 for white, and pure red
    // gives 91, or 5b. Three equal channels drop the hue, while light and dark parts stay apart.
    return `"#${Math.round(30 + 0.24 * r + 0.38 * g + 0.1 * b)
      .toString(16)
      .padStart(2, '0')
      .repeat(3)}"`;
  });

function clueMark(type: ItemType, clue: Clue): string {
  if (!type) return '';
  if (clue === 'open') return kindSign(kindOf[type], 46);
  if (clue === 'hidden') return sign('question', 0, 0, 50, inkSoft);
  // open and hidden have returned by now, so what isn't mix is food or thing, the two keys of
  // things.
  if (clue !== 'mix') return placed(uncoloured(things[clue][type]), 0, 0, 74);
  return (paints[type] ?? [])
    .map((paint, i) =>
      at(i ? 18 : -18, i ? 14 : -14, disc(0, 0, 23, tonesOf(paint).base) + kindSign(kindOf[paint], 22)),
    )
    .join('');
}

export function sleeve(type: ItemType, clue: Clue) {
  // Only an open sleeve wears its own colour. The spare one is grey, and the rest are paper so
  // that the tone doesn't tell the answer.
  const t = !type ? tone.grey : clue === 'open' ? tonesOf(type) : tone.paper;
  return drawing(
    `placement sleeve ${type} ${clue}`,
    [-104, -104, 208, 208],
    () =>
      at(3, 8, rect(-104, -46, 116, 92, 26, ink, faded(0.22)), 1, slant) +
      slanted(
        rect(-104, -46, 112, 92, 26, t.lip) +
          rect(-104, -46, 112, 84, 26, t.base) +
          rect(-4, -49, 16, 98, 8, t.lip) +
          rect(-4, -49, 9, 92, 4, t.hi) +
          at(-53, -2, clueMark(type, clue), 1, -slant),
      ),
  );
}

/** The dent in which a crayon lies. */
export const bed = () =>
  drawing('placement bed', [-90, -90, 180, 180], () => slanted(rect(-10, -36, 108, 72, 36, ink, faded(0.14))));

/** An easel's board, with a ledge for the spare sleeve. */
export function easel(colour: string, width: number, height: number) {
  const [w, h] = [width / 2, height / 2];
  // The box leaves 150 above and below the board and 20 at the sides, since the legs end 136 below
  // it and the ledge sticks out by 16.
  return drawing(`placement easel ${colour} ${width}×${height}`, [-w - 20, -h - 150, width + 40, height + 300], () =>
    [
      line(`M${70 - w} ${h}l-24 136M${w - 70} ${h}l24 136M0 ${-h}v-50`, material.woodLip, 28),
      placed(palette, w - 80, -h - 50, 120),
      rect(-w, -h, width, height + 10, 30, material.woodLip),
      rect(-w, -h, width, height, 30, material.wood),
      rect(16 - w, 16 - h, width - 32, height - 32, 18, colour),
      rect(-w - 16, h - 14, width + 32, 30, 12, material.woodHi),
    ].join(''),
  );
}

/**
 * Stages take these in turn, two in a row each, so their order here is the order of play. The
 * first wall is also the backdrop of the root.
 */
export const studios = [
  {
    board: '#BFE3D6',
    wall: place('placement nursery', sky('#FFF3D2', '#FFE0B0'), stripes(white, 0.4), planks, bunting),
  },
  {
    board: '#F5D3B8',
    wall: place(
      'placement garden',
      sky('#9EDFFF', '#E3F7FF'),
      clouds,
      hills(200, '#A5E3C4'),
      hills(420, '#6CC56A'),
      canopy('#4FC274', '#7BD592'),
    ),
  },
  { board: '#CFC6EE', wall: place('placement attic', sky('#5A4AA8', '#B08AD8'), specks(4, 0.8), planks) },
];
