/*
 * Draws the backdrops of the rescue boards as SVG pictures: the sky with its hills, the trees with
 * the beam between them, and the surface of the sea. A place's name picks colours and things from
 * places, and the picture functions paint from back to front, so the order in their lists matters.
 * The function trees joins trunks, branches and crown in one node and turns it over for the sea.
 * Picture coordinates grow downwards and level coordinates upwards, so beamY changes its sign
 * here.
 */
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import house from '~icons/fluent-emoji-flat/house-with-garden?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import mapleLeaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import lantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import spiralShell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import starPicture from '~icons/fluent-emoji-flat/star?raw';
import { white } from '../../../art/drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { tent } from '../../../art/scenery/worlds';
import type { GroundKind } from '../../../art/things/ground';
import { cloudMarkup } from '../../../art/things/nature';
import { type Node, node, pictureNode } from '../../../engine';
import type { Tie } from '../common/ropes/RopeDef';
import { beamY, type PlaceName } from './things';

type Three = readonly [string, string, string];

/** A clearing between two trees whose branches meet. Colours go from light to dark, the sky's from the top. */
interface Place {
  sky: Three;
  hills: Three;
  wood: Three;
  crown: Three;
  ground: GroundKind;
  /** What stands far off, what grows nearer, and what sits in the crown. */
  things: Three;
}

const bark: Three = ['#C98F5E', '#A56A48', '#7E4B30'];

export const places: Record<PlaceName, Place> = {
  forest: {
    sky: ['#7FD3FB', '#C4EEFC', '#FFF6D8'],
    hills: ['#C2EDD6', '#A2E0B6', '#82D39A'],
    wood: bark,
    crown: ['#7CDB7E', '#48BC62', '#2B9A55'],
    ground: 'soil',
    things: [house, deciduousTree, redApple],
  },
  autumn: {
    sky: ['#FFD3A1', '#FFE9C4', '#FFF7E0'],
    hills: ['#FBDDB0', '#F5C990', '#E9B476'],
    wood: ['#B57F58', '#8F5A3C', '#6B3F29'],
    crown: ['#FFC555', '#F89838', '#DB6B26'],
    ground: 'soil',
    things: [hut, evergreenTree, mapleLeaf],
  },
  snow: {
    sky: ['#6BA8EC', '#A5CCF6', '#DDEEFD'],
    hills: ['#C3DBF6', '#D9E9FB', '#B4CFF0'],
    wood: ['#A8928F', '#85696B', '#614A52'],
    crown: ['#FFFFFF', '#DCECFB', '#A9C8E6'],
    ground: 'snow',
    things: [snowman, evergreenTree, snowflake],
  },
  blossom: {
    sky: ['#B9E2FF', '#E8EEFF', '#FFEFF3'],
    hills: ['#E4DAF7', '#CDEBC8', '#A9DFAA'],
    wood: ['#B3826F', '#8E5C50', '#693F3A'],
    crown: ['#FFD6EA', '#FFAED5', '#EE82B9'],
    ground: 'soil',
    things: [castle, deciduousTree, cherryBlossom],
  },
  jungle: {
    sky: ['#84DED6', '#C8F3DF', '#FFF6CF'],
    hills: ['#B4E8CE', '#92DABB', '#74CBA6'],
    wood: ['#D8AB6C', '#B58447', '#8A5E30'],
    crown: ['#55D3A0', '#1FAF83', '#0E8A6B'],
    ground: 'sand',
    things: [hut, palmTree, hibiscus],
  },
  night: {
    sky: ['#2F2466', '#55409B', '#9A72C6'],
    hills: ['#7B5DB8', '#654BA6', '#523C92'],
    wood: ['#8E76A8', '#6C5488', '#4A3866'],
    crown: ['#4C7FB5', '#35609A', '#25437A'],
    ground: 'stone',
    things: [castle, evergreenTree, starPicture],
  },
  sea: {
    sky: ['#9BE8F7', '#62CDEE', '#35A4DC'],
    hills: ['#4DB4E2', '#3CA3D8', '#2F92CB'],
    wood: ['#A9B4D6', '#8590BC', '#626C9C'],
    crown: ['#FFEBB0', '#F6D084', '#E0AE5E'],
    ground: 'sand',
    things: [anchor, coral, spiralShell],
  },
  camp: {
    sky: ['#A98BDD', '#F9BCC4', '#FFE6B8'],
    hills: ['#EBB3C3', '#D49FC2', '#B88BBB'],
    wood: bark,
    crown: ['#5FBF86', '#379C6E', '#22785C'],
    ground: 'soil',
    things: [tent, evergreenTree, lantern],
  },
};

const variants = 3;

/**
 * The key holds the place and the seed's remainder by 3, so whatever varies must come from that
 * remainder: seeds 1, 4 and 7 share one picture, drawn with chance(38) and mirrored, as side is
 * -1.
 */
export const skyPicture = (name: PlaceName, seed: number) =>
  drawing(
    `cutRopeRescue sky ${name} ${seed % variants}`,
    [-375, -667, 750, 1334],
    () => {
      const { sky, hills, things } = places[name];
      const random = chance(7 + (seed % variants) * 31);
      const side = seed % variants === 1 ? -1 : 1;
      // The six ridge points reach past the picture's sides at -375 and 375, and the area closes
      // below its lower edge at 667. For y 190 the points lie between 140 and 220, lowered and
      // raised in turn.
      const hill = (y: number, fill: string) => {
        const top = [-420, -250, -80, 90, 260, 420].map((x, i) => [x, y + (i % 2 ? -50 : 30) * random()] as const);
        return area(`${curve(top)}V680H-420z`, fill);
      };
      const dots = (r: number) =>
        Array.from({ length: 22 }, () =>
          disc(700 * random() - 350, 640 * random() - 440, r * (0.5 + random()), white, faded(0.35)),
        );
      // The sea gets nothing but dots, with radii from 4 to 12. Elsewhere side mirrors the bright
      // disc and the clouds, and night and snow add dots of half that size.
      const heavens =
        name === 'sea'
          ? dots(8)
          : [
              disc(170 * side, -40, 100, white, faded(0.18)),
              disc(170 * side, -40, 70, '#FFF8DC', faded(0.7)),
              ...(name === 'night' || name === 'snow' ? dots(4) : []),
              at(-190 * side, -200, cloudMarkup, 0.8, 0, faded(name === 'night' ? 0.12 : 0.55)),
              at(90 * side, 20, cloudMarkup, 0.6, 0, faded(name === 'night' ? 0.12 : 0.55)),
            ];
      // The gradient's id must match the one in the rectangle's fill. That rectangle ends at y
      // 333, where the second hill, with ridge points no lower than 310, already covers the
      // picture.
      return [
        fall('air', ...sky),
        rect(-375, -667, 750, 1000, 0, 'url(#air)'),
        ...heavens,
        hill(190, hills[0]),
        placed(things[0], -130 * side, 215, 130, faded(0.55)),
        hill(280, hills[1]),
        ...[-235, 130, 215].map((x) => placed(things[1], x * side, 300, 90 + 40 * random(), faded(0.5))),
        hill(350, hills[2]),
      ].join('');
    },
    0,
  );

const crownPicture = (name: PlaceName) =>
  drawing(
    `cutRopeRescue crown ${name}`,
    [-560, -900, 1120, 500],
    () => {
      const { wood, crown, things } = places[name];
      const random = chance(5);
      // Fills from the top down to y and sets 13 discs along that edge. They are 94 apart and 108
      // wide, so they overlap; a shift of 47 puts one row's bumps between those of another.
      const row = (y: number, fill: string, shift: number) =>
        rect(-560, -900, 1120, 900 + y, 0, fill) +
        Array.from({ length: 13 }, (_, i) => disc(-570 + shift + 94 * i, y - 14 * random(), 54, fill)).join('');
      // The beam lies here: a dark plank 52 high under a lighter one of 40, which leaves a lower
      // edge of 12.
      const y = -beamY;
      // In the sea the whole crown is turned over, so its small things are turned by 180 to stand
      // upright again.
      const upright = name === 'sea' ? 180 : 0;
      // Each row is filled from the top and hides the one before except for its lower fringe, so
      // the darkest, which reaches lowest, must come first and the lightest last.
      return [
        rect(-560, -900, 1120, 440, 0, crown[2]),
        rect(-560, y - 24, 1120, 52, 0, wood[2]),
        rect(-560, y - 24, 1120, 40, 0, wood[1]),
        line(`M-320 ${y - 12}h150m60 0h60m90 2h210`, wood[0], 7),
        line(`M-230 ${y + 5}h90m190 1h70m90-1h60`, wood[2], 4),
        row(-516, crown[2], 0),
        row(-545, crown[1], 47),
        ...Array.from({ length: 16 }, (_, i) =>
          line(`M${-545 + 70 * i} ${(i % 2 ? -545 : -600) + 16 * random()}q16 18 34 0`, crown[i % 3 ? 0 : 2], 6),
        ),
        row(-690, crown[0], 10),
        ...[-300, -110, 70, 270].map((x, i) => at(x, i % 2 ? -570 : -515, placed(things[2], 0, 0, 56), 1, upright)),
      ].join('');
    },
    0,
  );

const trunkPicture = (name: PlaceName) =>
  drawing(`cutRopeRescue trunk ${name}`, [-45, -470, 110, 940], () => {
    const [hi, base, lip] = places[name].wood;
    // Drawn twice, 10 apart, so that the darker outline shows as a strip of shade along the trunk.
    const edge = (x: number) =>
      `M-45-470H${x + 40}Q${x}-420 ${x}-330T${x - 4} 0T${x} 340Q${x + 2} 420 ${x + 34} 470H-45z`;
    return [
      area(edge(22), lip),
      area(edge(12), base),
      line('M-8-330v130m4 90v70m-6 110v150m4 50v60', hi, 7),
      oval(-4, -150, 7, 14, lip),
    ].join('');
  });

const branchPicture = (name: PlaceName) =>
  drawing(`cutRopeRescue branch ${name}`, [0, -50, 130, 100], () => {
    const { wood, crown } = places[name];
    return [
      disc(46, -20, 22, crown[2]),
      disc(28, -26, 22, crown[1]),
      line('M0 26Q40 4 100 3', wood[2], 36),
      line('M0 22Q40 0 100-1', wood[1], 26),
      line('M22 7Q44-3 70-5', wood[0], 5),
    ].join('');
  });

/** The trees, with a branch for every peg that is not on the beam. */
export function trees(name: PlaceName, ties: readonly Tie[] = []): Node {
  // The parent's scaleY turns the branches' places over too, so a peg's y is multiplied by the
  // same factor and comes out where the board has it.
  const flip = name === 'sea' ? -1 : 1;
  const branches = ties.map(([peg]) => {
    // A peg given as a number has no place of its own, and one at beamY, or at -beamY in the sea,
    // is on the beam.
    if (typeof peg === 'number' || Math.abs(peg[1]) === beamY) return undefined;
    // Points from the trunk to the middle: a peg at x -200 gives 1 and a branch at -230, one at
    // 200 gives -1 and a branch at 230. A peg off the beam must not have x 0, which would make the
    // scale 0.
    const side = -Math.sign(peg[0]);
    return pictureNode('branch', branchPicture(name), { x: peg[0] - 30 * side, y: flip * peg[1], scaleX: side });
  });
  // The crown's 650 is the middle of its view box, -900 to -400, with the sign changed; this
  // brings the painted beam to beamY.
  return node('trees', { scaleY: flip }, [
    branches,
    [-1, 1].map((side) => pictureNode('trunk', trunkPicture(name), { x: 356 * side, scaleX: -side })),
    pictureNode('crown', crownPicture(name), { y: 650 }),
  ]);
}

/** The air above the sea, down to the waves. */
export const surfacePicture = drawing(
  'cutRopeRescue surface',
  [-560, -900, 1120, 540],
  () => {
    // One arc and 15 mirrored repeats, 70 wide, make up the width of 1120. The area reaches to the
    // top, so the next one, ending 14 or 10 higher, leaves a strip of the last.
    const waves = (y: number, fill: string) => area(`M-560-900V${y}q35 22 70 0${'t70 0'.repeat(15)}V-900z`, fill);
    return [
      waves(-378, '#C9F4FC'),
      waves(-392, white),
      waves(-402, '#FFF1CE'),
      disc(200, -520, 76, '#FFE08A'),
      at(-190, -470, cloudMarkup, 0.7),
      at(60, -730, cloudMarkup, 0.9),
    ].join('');
  },
  0,
);
