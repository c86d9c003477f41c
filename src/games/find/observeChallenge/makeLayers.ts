/*
 * Makes random piles and zipper boards together with the moves that clear them. A draft gives one
 * piece and its outlines, `layers` stacks drafts under the shared rules and keeps the hardest
 * board, and the piece order of that board becomes the level data. Since the lowest piece comes
 * first, the solution simply counts down from the last index.
 */
import type { ToneName } from '../../../art/drawing/palette';
import type { Point } from '../../../engine';
import { polygonsMeet } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { type Leaving, longestChainOf, packBackwards } from '../../../kits/makers/leaveFirst';
import { isOnTable, type Lying, laid, strip } from '../../../kits/pens/layout';
import { outlineOf, type Piled, type Shape, trappedScale } from './pile/shapes';
import { reachOf, type Zipper, zipperSize } from './zippers/zipper';

interface LayerPlan {
  count: number;
  tones: readonly ToneName[];
  /** Pieces point in multiples of this angle. */
  turn?: number;
}

/** A piece with its layer, what it covers, and what has to be uncovered for it to leave. */
interface Layered<P> {
  piece: P;
  layer: number;
  body: Point[];
  way: Point[];
  /** Stays in sight. */
  open?: Point[];
}

/**
 * Twelve units to each side, the margin by which a touch or a gap has to be plain.
 */
const shifts = [
  [12, 0],
  [-12, 0],
  [0, 12],
  [0, -12],
];
/** No eye can tell whether two things that nearly touch do touch. */
function isUnclear(a: Point[], b: Point[]): boolean {
  const meet = polygonsMeet(a, b);
  // A pair is unclear if a shift changes the answer. Outlines 8 units apart do not meet, but do
  // after a shift of 12, so they count as unclear.
  return shifts.some(
    ([dx, dy]) =>
      polygonsMeet(
        a.map(({ x, y }) => ({ x: x + dx, y: y + dy })),
        b,
      ) !== meet,
  );
}

const rules: Leaving<Layered<Lying>> = {
  // What lies higher blocks a piece only where its body meets the way. For a pile the way is the
  // body itself, for a zipper it is the track of the tab.
  blocks: (other, piece) => other.layer > piece.layer && polygonsMeet(other.body, piece.way),
  overlap(below, above) {
    // The sine ignores which end points where: 175 and 5 degrees differ by 170, whose sine is
    // 0.17, so they count as parallel. The limit of 0.34 is just under 20 degrees.
    const isAlong = Math.abs(Math.sin(((below.piece.angle - above.piece.angle) * Math.PI) / 180)) < 0.34;
    if (isAlong && polygonsMeet(below.body, above.body)) return true;
    // Only zippers carry `open`; for a pile this test is skipped.
    if (below.open && above.open && (polygonsMeet(below.open, above.body) || polygonsMeet(above.open, below.open)))
      return true;
    // Compares the same two outlines as `blocks`, so that the player can see whether one stops the
    // other.
    return isUnclear(above.body, below.way);
  },
};

const lying = (dice: Dice, turn = 5): Lying => ({
  x: dice.between(-310, 310),
  y: dice.between(-540, 540),
  angle: dice.between(0, 359, turn),
});

/** The hardest of some boards that `isGood` lets pass, the lowest piece first and coloured in turn. */
function layers<P extends Lying>(
  plan: LayerPlan,
  dice: Dice,
  draft: () => Omit<Layered<P>, 'layer'>,
  isGood = (_: Layered<P>[]) => true,
) {
  // Runs on over all drafts and boards. Only the order within a board counts, so gaps left by
  // refused drafts do no harm.
  let layer = 0;
  const boards: Layered<P>[][] = [];
  // Asks for pieces beyond 200 on both sides of the middle, a quarter of the count rounded down on
  // each: one for 6 pieces, seven for 28.
  const spread = (board: Layered<P>[]) =>
    [-1, 1].every((side) => board.filter(({ piece }) => side * piece.y > 200).length >= Math.floor(plan.count / 4));
  for (let i = 0; i < 400 && boards.length < 5; i++) {
    const board = packBackwards<Layered<P>>(rules, () => ({ ...draft(), layer: layer++ }), plan.count, 3);
    if (spread(board) && isGood(board)) boards.push(board);
  }
  // Tones are dealt by final position, which overwrites the tone of the draft; with two or more
  // tones, neighbours in the stack differ.
  const tones = dice.mix(plan.tones);
  return longestChainOf<Layered<P>>(rules, boards)
    .reverse()
    .map((one, i) => ({ ...one, piece: { ...one.piece, tone: tones[i % tones.length] } }));
}

const topDown = (word: string, count: number) => Array.from({ length: count }, (_, i) => `${word}${count - 1 - i}`);

/**
 * The index is the number of trapped animals, so a plan can ask for three at most.
 */
const hideouts: Point[][] = [
  [],
  [{ x: 0, y: -60 }],
  [
    { x: -130, y: 190 },
    { x: 140, y: -330 },
  ],
  [
    { x: 150, y: 290 },
    { x: -160, y: -70 },
    { x: 130, y: -420 },
  ],
];

export function makePile(plan: LayerPlan & { shapes: readonly Shape[]; animals?: number }, dice: Dice) {
  const feet = hideouts[plan.animals ?? 0];
  // Strips along the upright axis of each place, scaled like the animal. No piece may touch the
  // first kind, and at least one must cross the second.
  const partOf = (from: number, to: number, width: number) =>
    feet.map((place) =>
      laid({ ...place, angle: 90 }, strip(from * trappedScale, to * trappedScale, width * trappedScale)),
    );
  const [faces, trunks] = [partOf(64, 120, 60), partOf(5, 50, 50)];
  const draft = () =>
    drawUntil(plan, 10_000, () => {
      const length = dice.between(plan.count < 9 ? 520 : 400, 720, 40);
      const piece: Piled = { ...lying(dice, plan.turn), shape: dice.pick(plan.shapes), length, tone: 'sun' };
      const body = laid(piece, outlineOf(piece));
      if (isOnTable(body, 8) && !faces.some((face) => polygonsMeet(face, body))) return { piece, body, way: body };
      return undefined;
    });
  // Gives indices into the board as it is ordered at that moment, so `under` has to be worked out
  // again on the finished board, after it was reversed.
  const holders = (board: { body: Point[] }[], trunk: Point[]) =>
    [...board.keys()].filter((i) => polygonsMeet(board[i].body, trunk));
  const board = layers(plan, dice, draft, (tried) => trunks.every((trunk) => holders(tried, trunk).length > 0));
  const trapped = feet.map((place, i) => ({ ...place, under: holders(board, trunks[i]) }));
  return {
    pile: board.map(({ piece }) => piece),
    trapped: feet.length ? trapped : undefined,
    solution: topDown('o', board.length),
  };
}

export function makeZippers(plan: LayerPlan, dice: Dice) {
  const { width, link, tab, touch } = zipperSize;
  const draft = () =>
    drawUntil(plan, 10_000, () => {
      const piece: Zipper = {
        ...lying(dice, plan.turn),
        length: link * dice.between(plan.count < 8 ? 10 : 8, 15, 1),
        tone: 'sun',
      };
      const reach = reachOf(piece);
      const body = laid(piece, strip(-piece.length / 2, piece.length / 2, width));
      // Longer than the body at both ends but only as wide as the tab, so cloth may be covered
      // beside the track.
      const way = laid(piece, strip(-reach - tab / 2, reach + tab / 2, tab));
      if (isOnTable(body, 14))
        return { piece, body, way, open: laid(piece, strip(-reach - 40, 70 - reach, touch - 16)) };
      return undefined;
    });
  const zippers = layers(plan, dice, draft).map(({ piece }) => piece);
  return { zippers, solution: topDown('z', zippers.length) };
}
