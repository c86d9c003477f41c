/*
 * Draws what the levels show: islands with badges, disguises and bushes for the pairs, beds with
 * sprouts, ice and flowers for the grids. The tables of kinds, islands and gardens are read by
 * index, so a kind or theme number picks everything that belongs together. The picture functions
 * turn such a number, a shore or the rows of a board into a named drawing. Drawings count y
 * downwards while the spots of a board count it upwards, which is why y changes sign on the way.
 */
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bearFace from '~icons/fluent-emoji-flat/bear?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import cherry from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import egg from '~icons/fluent-emoji-flat/egg?raw';
import tree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import chick from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import honey from '~icons/fluent-emoji-flat/honey-pot?raw';
import ice from '~icons/fluent-emoji-flat/ice?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import mouseFace from '~icons/fluent-emoji-flat/mouse-face?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import gift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, dashes, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { crown } from '../../../art/figures/accessories/crown';
import { lion } from '../../../art/figures/cast/lion';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { polarBear } from '../../../art/figures/cast/polarBear';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { tiger } from '../../../art/figures/cast/tiger';
import { tuftMarkup } from '../../../art/things/nature';
import type { Spot } from '../../../kits/replay/solution';
import {
  bunting,
  canopy,
  clouds,
  fence,
  floor,
  hills,
  lanterns,
  place,
  props,
  sky,
  specks,
} from '../../../kits/screen/layers';
import { columns, pitch, spotOf } from '../common/joining/lattice';
import { ripples } from '../common/joining/places';
import { landOf, type Shore, shoreOf } from './boards';

/**
 * The place in this list is the kind that a board's firstKind counts from, so a new order changes
 * the animals and colours of stored boards. In ends, 0 is the animal and 1 its food, as in the
 * lowest bit of a point's mId.
 */
export const pairKinds: readonly { tone: ToneName; ends: readonly [animal: string, food: string] }[] = [
  { tone: 'orange', ends: [rabbitFace, carrot] },
  { tone: 'sky', ends: [catFace, fish] },
  { tone: 'berry', ends: [dogFace, bone] },
  { tone: 'grape', ends: [monkeyFace, banana] },
  { tone: 'teal', ends: [chick, corn] },
  { tone: 'navy', ends: [mouseFace, cheese] },
  { tone: 'pink', ends: [bearFace, honey] },
];

/**
 * The three colours of land are read by position in islandPicture: the light ground, the dark
 * squares and the cliff. The litter is drawn about the origin, since it is moved onto a cell
 * afterwards.
 */
export const islands = [
  {
    place: place(
      'kingLine lake',
      sky('#7FDAF5', '#3FB4EA'),
      ripples,
      canopy('#3FAE66', '#63C878', cherry),
      floor('#7BD592', '#B5EFA9', 540),
      props([mushroom, -190, 600, 80], [tulip, 176, 590, 96]),
    ),
    host: lion.with({ wears: [crown] }),
    land: ['#C9F2A2', '#B5E88A', material.soil],
    litter: tuftMarkup,
  },
  {
    place: place(
      'kingLine lagoon',
      sky('#5FE3DA', '#1FB5CE'),
      ripples,
      bunting,
      floor('#FBDC98', '#FFF3D2', 540),
      props([palm, -215, 590, 170], [shell, 172, 620, 80]),
    ),
    host: tiger.with({ wears: [crown] }),
    land: ['#FFF0C4', '#FBE0A0', '#DDA85C'],
    litter: disc(-10, 0, 4, '#E6BC72') + disc(6, -8, 3, '#E6BC72') + disc(10, 6, 5, '#E6BC72'),
  },
  {
    place: place(
      'kingLine ice',
      sky('#3566C4', '#4FA0E6'),
      ripples,
      specks(5, 0.5),
      floor('#DDEFFC', white, 540),
      props([tree, -215, 585, 150], [snowman, 166, 600, 120]),
    ),
    host: polarBear.with({ wears: [crown] }),
    land: [white, '#DFF0FD', '#8FCBF0'],
    litter: line(dashes(6, 0, 11), '#B5DCF7', 3),
  },
];

/** A path through the corners, with y down and each of them rounded off. */
function rounded(corners: readonly Spot[], radius = 30): string {
  // Gives the point that lies one radius from a corner along the edge to its neighbour. Through
  // Math.sign this holds only for level and upright edges: from 100,200 towards 100,500 it gives
  // "100 -230". An edge shorter than two radii would make its bends overlap.
  const towards = ([x, y]: Spot, [tx, ty]: Spot) =>
    `${x + radius * Math.sign(tx - x)} ${-y - radius * Math.sign(ty - y)}`;
  // Each bend runs from the edge before the corner to the edge after it, with the corner itself as
  // the control point. For the first corner at(-1) takes the last one, and the remainder leads
  // from the last back to the first, so the outline closes.
  const bends = corners.map(
    (corner, i) =>
      `${towards(corner, corners.at(i - 1)!)}Q${corner[0]} ${-corner[1]} ${towards(corner, corners[(i + 1) % corners.length])}`,
  );
  return `M${bends.join('L')}z`;
}

/** Drawn about the level's middle. */
export function islandPicture(shore: Shore, theme: number) {
  const { land, litter } = islands[theme];
  const [light, dark, cliff] = land;
  return drawing(`kingLine island ${shore} ${theme}`, [-380, -520, 760, 1040], () => {
    // The stroke has the colour of the filling and so widens the shape by half its width: 16 adds
    // 8 on each side, 34 adds 17.
    const outline = rounded(shoreOf(shore));
    const slab = (colour: string, width: number, more = '') =>
      area(outline, colour, `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" ${more}`);
    const random = chance(theme + 5);
    const patches = landOf(shore).map((cell) => {
      const [x, y] = spotOf(cell);
      // Adding the row shifts the pattern from row to row. With six columns, cell 0 is light and
      // cell 6 below it gives 6 + 1 = 7, dark; the cell number alone would make stripes. Light
      // cells get no patch and let the slab show through.
      const isDark = (cell + Math.floor(cell / columns)) % 2;
      const patch = isDark ? rect(3 - pitch / 2, 3 - pitch / 2, pitch - 6, pitch - 6, 24, dark) : '';
      return at(x, -y, patch + (random() < 0.3 ? at(60 * random() - 30, 60 * random() - 24, litter) : ''));
    });
    // Painted from the bottom up: the wide pale rim, the cliff, the light top and then the
    // patches. The cliff is laid twice, at 20 and at 10, so that no notch shows at the rounded
    // corners between its foot and the top.
    return [
      at(0, 22, slab('#D5F5FF', 34)),
      at(0, 20, slab(cliff, 16)),
      at(0, 10, slab(cliff, 16)),
      slab(light, 16),
      ...patches,
    ].join('');
  });
}

/** Without an end it is blank, for a number. */
export function badge(kind: number, end?: number) {
  // The test against undefined matters because end 0 is a real end, the animal, which is drawn at
  // 72 and its food at 62.
  const { tone: name, ends } = pairKinds[kind];
  const { hi, base, lip } = tone[name];
  return drawing(`kingLine badge ${kind} ${end}`, [-56, -56, 112, 112], () =>
    [
      disc(0, 6, 49, lip),
      disc(0, 0, 49, base),
      end === undefined
        ? disc(0, 0, 40, hi, faded(0.4))
        : disc(0, 0, 39, white) + disc(0, 0, 39, hi, faded(0.4)) + placed(ends[end], 0, 0, end ? 62 : 72),
    ].join(''),
  );
}

/**
 * The keys are also the values of disguise in a board, so a new one has to be added in both
 * places. All share one tone, so that the colour does not give the pair away.
 */
const disguises = { egg, seedling, gift };
export const disguisePicture = (name: keyof typeof disguises) =>
  drawing(`kingLine disguise ${name}`, [-56, -56, 112, 112], () =>
    [
      disc(0, 6, 49, tone.off.lip),
      disc(0, 0, 49, tone.off.base),
      disc(0, 0, 39, tone.off.hi),
      placed(disguises[name], 0, 0, 70),
    ].join(''),
  );

/** Smaller than what it hides, whose rim peeps out. */
export const coverPicture = () =>
  drawing('kingLine cover', [-56, -56, 112, 112], () => {
    // The leaves end at 14 + 29 + 6 - 2 = 47 below the middle, while the rim of a badge reaches 6
    // + 49 = 55; that difference is what can be seen under the bush.
    const { hi, base, lip } = tone.leaf;
    const crownOf = (colour: string) =>
      [
        [-27, -8],
        [0, -22],
        [27, -8],
        [-20, 14],
        [20, 14],
      ]
        .map(([x, y]) => disc(x, y, 29, colour))
        .join('') + disc(0, 0, 30, colour);
    const berries = [
      [-24, 8],
      [6, -20],
      [22, 14],
    ].map(([x, y]) => disc(x, y, 6, tone.berry.base));
    return at(0, -2, at(0, 6, crownOf(lip)) + crownOf(base) + oval(-18, -22, 12, 7, hi) + berries.join(''));
  });

/**
 * The flower belongs to the theme as well: flowerPicture reads it by the same number that picks
 * the place and the host.
 */
export const gardens = [
  {
    place: place(
      'kingLine morning',
      sky('#8FD8FF', '#E2F7FF'),
      clouds,
      hills(230, '#A5E3C4'),
      canopy('#3FAE66', '#63C878', cherry),
      fence(520),
      floor('#7BD592', '#B5EFA9', 520),
      props([tulip, -200, 590, 100], [plant, 200, 585, 110]),
    ),
    host: rabbit,
    flower: cherry,
  },
  {
    place: place(
      'kingLine evening',
      sky('#FFB48F', '#FFE9B8'),
      clouds,
      hills(230, '#F4B98A'),
      bunting,
      fence(520),
      floor('#B5D86A', '#DDF09A', 520),
      props([sunflower, -200, 580, 120], [mushroom, 200, 600, 84]),
    ),
    host: pig,
    flower: sunflower,
  },
  {
    place: place(
      'kingLine night',
      sky('#2C2670', '#7659C4'),
      specks(3, 0.7),
      hills(230, '#3C3C8E'),
      lanterns,
      fence(520),
      floor('#3E9A78', '#67BE94', 520),
      props([plant, -200, 585, 110], [tulip, 200, 590, 100]),
    ),
    host: panda,
    flower: hibiscus,
  },
];

/**
 * These three are sized for a place 100 wide, as gridLevel scales its points by pitch / 100; even
 * the ice, at 88, stays inside its place.
 */
export const sproutPicture = () => emoji('kingLine sprout', seedling, 62);
export const icePicture = () => emoji('kingLine ice', ice, 88);
export const flowerPicture = (theme: number) => emoji(`kingLine flower ${theme}`, gardens[theme].flower, 78);

/** A lawn in a wooden frame, with a patch of soil for each plant. */
export function bedPicture(rows: readonly string[], size: number) {
  // Half the width and height of the planted ground. The width comes from the first row, so all
  // rows must be equally long: two rows of three at 200 give 300 and 200.
  const [w, h] = [(rows[0].length * size) / 2, (rows.length * size) / 2];
  return drawing(`kingLine bed ${rows.join('/')}`, [-w - 30, -h - 40, 2 * w + 60, 2 * h + 80], () => {
    const soil =
      rect(-46, -46, 92, 92, 20, material.soilLip) +
      rect(-46, -40, 92, 86, 20, material.soilLow) +
      oval(0, 26, 24, 8, material.soilLip, faded(0.6));
    const { hi, base, lip } = tone.grey;
    const stone =
      at(-28, 30, tuftMarkup) + oval(2, 10, 30, 21, lip) + oval(2, 3, 29, 21, base) + oval(-7, -6, 11, 6, hi);
    // The middles agree with gridSpot, so that each patch lies under its point: in a row of three
    // at 200, the first is at 0.5 * 200 - 300 = -200. Only "." becomes a stone; a sprout in ice
    // has soil like the others.
    const cells = rows.flatMap((row, y) =>
      [...row].map((cell, x) =>
        at((x + 0.5) * size - w, (y + 0.5) * size - h, cell === '.' ? stone : soil, size / 100),
      ),
    );
    // The darker wood reaches 12 further down than the lighter wood over it and shows there as the
    // edge of the frame.
    return [
      rect(-w - 20, -h - 8, 2 * w + 40, 2 * h + 40, 40, material.woodLip),
      rect(-w - 20, -h - 20, 2 * w + 40, 2 * h + 40, 40, material.woodHi),
      rect(-w - 6, -h - 6, 2 * w + 12, 2 * h + 12, 28, '#A8E68A'),
      ...cells,
    ].join('');
  });
}
