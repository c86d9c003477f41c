/*
 * Builds the scene of an orange level from its data and a theme, and turns the moves of a solution
 * into drags. Everything goes by box index, row by row from the top left: `boxAt` gives a box's
 * centre, `slotsOf` and `heapOf` the places within it, and `orangeLevel` adds the two. Rails and
 * labels go by side index instead, in the order in which `BHSOMgr` keeps its totals. Play itself
 * is left to the components that are attached here.
 */
import { ink, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { mix } from '../../../../art/figures/build/colour';
import { asBoard } from '../../../../art/scenery/behind';
import {
  component,
  type FigureData,
  label,
  type Node,
  node,
  type Picture,
  type Point,
  pictureNode,
} from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { countDown } from '../../../../flow/rules/CountDown';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import type { Place } from '../../../../kits/screen/layers';
import { readMove } from '../../../../kits/stackSort/model';
import { audience } from '../scenery/Audience';
import { BHSOBox } from './BHSOBox';
import { BHSOBoxRoot } from './BHSOBoxRoot';
import { BHSOGameObject } from './BHSOGameObject';
import { BHSOGameObjectMgr } from './BHSOGameObjectMgr';
import { BHSOMgr, sideNames } from './BHSOMgr';
import { BHSOrangeGameLogic } from './BHSOrangeGameLogic';
import type { OrangeLevel } from './model';
import { SideLamp } from './SideLamp';

export interface OrangeTheme {
  /**
   * Part of the names of the crate and table drawings, which keeps those of differently coloured
   * themes apart.
   */
  name: string;
  /** About 86 across. */
  piece: Picture;
  /** What the boxes are made of, their floor, and the table below them. */
  box: Tones;
  floor: string;
  table: Tones;
  place: Place;
  guests: readonly FigureData[];
}

const [width, height] = [194, 244];
const middle = 4;
const middleY = -42;
/**
 * The y axis points up, so the first row is the highest: box 0 lies at (-194, 202), box 4 at (0,
 * -42) and box 8 at (194, -286).
 */
const boxAt = (i: number): Point => ({ x: ((i % 3) - 1) * width, y: middleY + (1 - Math.floor(i / 3)) * height });

/** In rows of two, an odd one in the middle of the last row. */
function slotsOf(count: number): Point[] {
  // Five slots make three rows, 69 apart: two at y 72, two at y 3, and the odd one at (0, -66).
  // Four make two rows, 92 apart.
  const rows = Math.ceil(count / 2);
  return Array.from({ length: count }, (_, i) => ({
    x: i === count - 1 && count % 2 ? 0 : i % 2 ? 41 : -41,
    y: 3 + ((rows - 1) / 2 - Math.floor(i / 2)) * (rows > 2 ? 69 : 92),
  }));
}

/** The pieces of a large heap are small until they are picked up. */
const scaleInHeap = (count: number) => (count > 12 ? 0.62 : count > 6 ? 0.72 : count > 4 ? 0.86 : 1);

/** A heap in which every piece shows and none lies over the basket's rim. */
function heapOf(count: number): Point[] {
  const across = count > 6 ? 3 : 2;
  const rows = Math.ceil(count / across);
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / across);
    // A last row that isn't full is centred by its own length: of 7 pieces, three across, the last
    // is alone in its row and gets x 0.
    const inRow = Math.min(across, count - row * across);
    return {
      x: ((i % across) - (inRow - 1) / 2) * (across > 2 ? 50 : rows > 2 ? 68 : 76),
      y: ((rows - 1) / 2 - row) * Math.min(68, 146 / Math.max(1, rows - 1)) + (i % across === 1 ? 6 : 0),
    };
  });
}

/**
 * Crates are drawn a little smaller than the boxes, so that gaps show between them, while the
 * boxes themselves adjoin and a drop into a gap still finds one.
 */
const [w, h] = [width - 8, height - 12];
/**
 * Slots are drawn at `-y`, because y counts downwards in a drawing and upwards among nodes.
 */
const crate = ({ name, box, floor }: OrangeTheme, slots: number, isCorner: boolean) =>
  drawing(`oranges crate ${name} ${slots} ${isCorner}`, [-w / 2, -h / 2, w, h], () => {
    // A corner box has a paler or darker rim of its own, since its oranges count for two sides.
    const rim = isCorner ? mix(box.base, box.lip, 0.55) : box.base;
    return [
      rect(-w / 2, 6 - h / 2, w, h, 24, box.deep, faded(0.6)),
      rect(-w / 2, -h / 2, w, h, 24, rim),
      rect(9 - w / 2, 9 - h / 2, w - 18, h - 18, 17, mix(floor, box.deep, 0.3)),
      rect(9 - w / 2, 16 - h / 2, w - 18, h - 25, 16, floor),
      line(`M${26 - w / 2} ${4 - h / 2}H${w / 2 - 26}`, box.hi, 4),
      ...slotsOf(slots).map(
        ({ x, y }) => disc(x, -y, 32, mix(floor, box.deep, 0.32)) + oval(x, 3 - y, 29, 28, mix(floor, box.deep, 0.16)),
      ),
    ].join('');
  });

const basket = /*#__PURE__*/ drawing('oranges basket', [-w / 2, -h / 2, w, h], () =>
  [
    rect(-w / 2, 7 - h / 2, w, h, 72, ink, faded(0.25)),
    rect(-w / 2, -h / 2, w, h, 72, white),
    rect(
      7 - w / 2,
      7 - h / 2,
      w - 14,
      h - 14,
      65,
      'none',
      `stroke="${tone.sky.base}" stroke-width="5" stroke-dasharray="14 9"`,
    ),
    rect(18 - w / 2, 18 - h / 2, w - 36, h - 36, 54, '#E8F3FC'),
  ].join(''),
);

const tablePicture = ({ name, table }: OrangeTheme) =>
  drawing(
    `oranges table ${name}`,
    [-336, -410, 672, 820],
    () =>
      rect(-336, -388, 672, 820, 56, ink, faded(0.18)) +
      rect(-336, -398, 672, 820, 56, table.lip) +
      rect(-336, -410, 672, 820, 56, table.base),
    24,
  );

/** A rail as long as the three boxes that it counts, with a plate for the number. */
function rail(side: number, colour: 'paper' | 'leaf' | 'berry'): Picture {
  const isLevel = side < 2;
  const { base, lip } = tone[colour];
  const reach = 1.5 * (isLevel ? width : height) - 22;
  const [pw, ph] = isLevel ? [132, 64] : [62, 118];
  // The ends of a rail bend towards the boxes: down from the top one (0), up from the bottom one
  // (1), right from the left one (2) and left from the right one (3).
  const inward = side % 2 ? -10 : 10;
  const way = isLevel ? `M${-reach} ${inward}V0H${reach}V${inward}` : `M${inward} ${-reach}H0V${reach}H${inward}`;
  const [bw, bh] = isLevel ? [2 * reach, ph] : [pw, 2 * reach];
  return drawing(`oranges rail ${side} ${colour}`, [-bw / 2, -bh / 2, bw, bh], () =>
    [
      area(way, 'none', `stroke="${base}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"`),
      rect(-pw / 2, 6 - ph / 2, pw, ph, 28, lip),
      rect(-pw / 2, -ph / 2, pw, ph, 28, base),
      rect(6 - pw / 2, 6 - ph / 2, pw - 12, ph - 12, 22, white),
    ].join(''),
  );
}

/**
 * Top, bottom, left, right: the order of `sideTotals` and `sideNames`, which share the index.
 */
const sides: readonly Point[] = [
  { x: 0, y: middleY + 1.5 * height + 28 },
  { x: 0, y: middleY - 1.5 * height - 30 },
  { x: -1.5 * width - 28, y: middleY },
  { x: 1.5 * width + 28, y: middleY },
];

/** Each side's total stands before or over what it needs. */
function counters(need: number): Node[] {
  // Shifts along the rail: to the right on a level one, downwards on an upright one. On the left
  // side, -21 gives y -21 for the total and 25 gives y -67 for the need.
  const beside = (side: number, by: number) => {
    const { x, y } = sides[side];
    return side < 2 ? { x: x + by, y } : { x, y: y - by };
  };
  return [
    ...sides.map((spot, side) => {
      // `SideLamp` picks by `1 + Math.sign(total - need)`, so the order matters: with a need of 5,
      // a total of 4 takes the first, 5 the second and 6 the third.
      const looks = (['paper', 'leaf', 'berry'] as const).map((colour) => rail(side, colour));
      return pictureNode('rail', looks[0], spot, [component(SideLamp, { side, looks })]);
    }),
    ...sides.map((_, side) => node('need', beside(side, 25), [label(`/${need}`, 32, { color: tone.leaf.lip })])),
    node('CountRoot', {}, [sideNames.map((name, side) => node(name, beside(side, -21), [label('0', 46)]))]),
  ];
}

export function orangeLevel(level: OrangeLevel, theme: OrangeTheme, turn: number, isGuided = false): Node {
  const { slots, oranges } = level;
  // Marks the first `oranges[i]` slots as taken. The pieces below are laid on those same slots;
  // were the two to differ, dragging a piece away would not free the slot it is counted in.
  const box = (count: number, i: number) =>
    node('box', { ...boxAt(i), size: [width, height] }, [
      component(BHSOBox, {
        canPut: i !== middle,
        points: slotsOf(count).map((point, k) => ({ point, haveObj: k < oranges[i] })),
      }),
      pictureNode('look', i === middle ? basket : crate(theme, count, i % 2 === 0)),
    ]);
  // Pieces are not children of their boxes, so box centre and slot are added up. They can then be
  // dragged across the board without a change of parent.
  const pieces = oranges.flatMap((count, i) =>
    (i === middle ? heapOf(count) : slotsOf(slots[i]).slice(0, count)).map(({ x, y }) =>
      node('orange', { x: boxAt(i).x + x, y: boxAt(i).y + y, size: [88, 88] }, [
        component(BHSOGameObject),
        pictureNode('look', theme.piece, { scale: i === middle ? scaleInHeap(count) : 1 }),
      ]),
    ),
  );
  const way = readMove(level.solution[0]).map((i): Spot => [boxAt(i).x, boxAt(i).y]);
  // `boxes` stands before `pieces`, because on loading the oranges ask `BHSOBoxRoot.inst` which
  // box they lie in.
  return node('oranges', {}, [
    component(BHSOrangeGameLogic),
    backdrop(theme.place),
    pictureNode('table', asBoard(tablePicture(theme)), { y: middleY }),
    node('boxes', {}, [component(BHSOBoxRoot), slots.map(box)]),
    node('counts', {}, [component(BHSOMgr, { needCount: level.need }), counters(level.need)]),
    countDown(level.time, { y: 440 }),
    audience(theme.guests, turn),
    node('pieces', {}, [component(BHSOGameObjectMgr), pieces]),
    isGuided && guideHand(way),
  ]);
}

/** The drag for a move "4>1": the uppermost orange of one box goes into another. */
export function orangeWords(move: string): Solution {
  const [from, to] = readMove(move);
  // `lastIndex` changes with each accepted drop, so a later move also finds oranges that earlier
  // ones brought. The box must hold at least one.
  const piece = LevelRoot.inst.levelNode!.all(BHSOGameObject).findLast(({ lastIndex }) => lastIndex === from)!;
  const { node: orange } = piece;
  // The centre of the box is enough as a target, for the grid picks the slot.
  const { x, y } = boxAt(to);
  return [
    {
      drag: [
        [orange.x, orange.y],
        [x, y],
      ],
      for: 0.4,
    },
    { wait: 0.3 },
  ];
}
