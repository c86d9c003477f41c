// What stands in the middle of a drawn room: whole arrangements, so that a room has a shape that can be told in a word.
import type { Dice } from '../../../../../kits/makers/Dice';
import { type Box, type Bumper, room, thick } from '../board';

const { side, floor, ceiling } = room;

/**
 * Here y is the middle of the board's thickness, and left has to be the smaller value. shelf(-100,
 * 60, 0) gives a middle of -20 and a width of 160.
 */
const shelf = (left: number, right: number, y: number): Box => [(left + right) / 2, y, right - left, thick];
const post = (x: number, bottom: number, top: number): Box => [x, (bottom + top) / 2, thick, top - bottom];
const disc = (x: number, y: number, radius: number): Bumper => [x, y, radius];

/** As it stands on the left or in the middle; the maker also mirrors it. */
export const furniture = {
  // The lower floor starts at the left wall, the upper one at the right. A reach of 60 makes them
  // overlap by 120; -20 leaves 40 open between their ends.
  floors: (dice) => {
    const y = dice.between(-170, 10);
    const reach = dice.between(-20, 60, 20);
    return [shelf(-side, reach, y), shelf(-reach, side, y + dice.between(250, 330, 20))];
  },
  // Two posts in one line leave an opening 150 high around y.
  window: (dice) => {
    const [x, y] = [dice.between(-110, 110, 20), dice.between(-180, 180, 20)];
    return [post(x, floor, y - 75), post(x, y + 75, ceiling)];
  },
  icicles: (dice) => {
    const x = dice.between(-200, -20, 20);
    return [120, 220, 320].map((length, i) => post(x + 110 * i, ceiling - length, ceiling));
  },
  pipes: (dice) => {
    const x = dice.between(-160, 0, 20);
    return [320, 220, 120].map((length, i) => post(x + 110 * i, floor, floor + length));
  },
  // Steps are 110 wide and set 130 apart, which leaves gaps of 20, and each lies 100 higher.
  stairs: (dice) => {
    const [x, y] = [dice.between(-240, -160, 20), dice.between(-200, 60, 20)];
    return [0, 1, 2].map((i) => shelf(x + 130 * i, x + 130 * i + 110, y + 100 * i));
  },
  // The boards lean together at the top. Each spans about 141 sideways, so with middles 74 from x
  // their centre lines end some 3 short of meeting.
  tent: (dice) => {
    const [x, y] = [dice.between(-100, 100, 20), dice.between(-120, 240, 20)];
    return [-1, 1].map((way): Box => [x + 74 * way, y, 200, thick, -45 * way]);
  },
  // The opposite tilt: the lower ends come inwards but stay about 58 from the middle on each side,
  // which leaves a hole to fall through.
  funnel: (dice) => {
    const [x, y] = [dice.between(-80, 80, 20), dice.between(-120, 240, 20)];
    return [-1, 1].map((way): Box => [x + 125 * way, y, 190, thick, 45 * way]);
  },
  // A 240 board at 45 degrees reaches about 85 each way from its middle, so 88 from both edges it
  // cuts off the corner almost without a gap.
  slide: () => [
    [-side + 88, ceiling - 88, 240, thick, 45],
    [-side + 88, floor + 88, 240, thick, -45],
  ],
  hood: () => [-1, 1].map((way): Box => [way * (side - 88), ceiling - 88, 240, thick, -45 * way]),
  pinball: (dice) => {
    const [x, y] = [dice.between(-60, 60, 20), dice.between(-100, 160, 20)];
    return [disc(x, y + 130, 44), disc(x - 130, y - 60, 44), disc(x + 130, y - 60, 44)];
  },
  // The square of i bends the row into an arch: the drops are 0, 24 and 96 from the middle
  // outwards.
  beads: (dice) => {
    const y = dice.between(-60, 240, 20);
    return [-2, -1, 0, 1, 2].map((i) => disc(115 * i, y - 24 * i * i, 32));
  },
  cross: (dice) => {
    const [x, y] = [dice.between(-80, 80, 20), dice.between(-100, 200, 20)];
    return [shelf(x - 130, x + 130, y), post(x, y - 130, y + 130)];
  },
  windmill: (dice) => {
    const [x, y] = [dice.between(-60, 60, 20), dice.between(-80, 180, 20)];
    return [
      shelf(x - 30, x + 150, y + 85),
      shelf(x - 150, x + 30, y - 85),
      post(x - 85, y - 30, y + 150),
      post(x + 85, y - 150, y + 30),
    ];
  },
  corridor: (dice) => {
    const [x, y] = [dice.between(-70, 70, 20), dice.between(-140, 200, 20)];
    return [shelf(x - 160, x + 160, y - 70), shelf(x - 160, x + 160, y + 70)];
  },
  // The middle shelf lies right of x and the other two left of it, with 20 between the columns.
  chequers: (dice) => {
    const [x, y] = [dice.between(-60, 60, 20), dice.between(-160, 60, 20)];
    return [0, 1, 2].map((i) => shelf(x + (i % 2 ? 10 : -130), x + (i % 2 ? 130 : -10), y + 130 * i));
  },
  // Half a thickness down and to the left makes the shelf's top meet the post's end, and their
  // left edges line up.
  hooks: (dice) => {
    const [x, y] = [dice.between(-140, -60, 20), dice.between(0, 160, 20)];
    return [post(x, y, ceiling), shelf(x - thick / 2, x + 150, y - thick / 2), disc(x + 240, y - 110, 40)];
  },
  anchor: (dice) => {
    const [x, y] = [dice.between(-80, 80, 20), dice.between(-60, 180, 20)];
    return [post(x, y, ceiling), shelf(x - 130, x + 130, y - thick / 2)];
  },
  table: (dice) => {
    const [x, y] = [dice.between(-80, 80, 20), dice.between(-200, 20, 20)];
    return [post(x, floor, y), shelf(x - 140, x + 140, y + thick / 2)];
  },
  // Each board spans about 120 in height at a spacing of 165, so the shot can pass between them.
  zigzag: (dice) => {
    const [x, y] = [dice.between(-80, 80, 20), dice.between(-160, -40, 20)];
    return [0, 1, 2].map((i): Box => [x, y + 165 * i, 170, thick, i % 2 ? -45 : 45]);
  },
} satisfies Record<string, (dice: Dice) => (Box | Bumper)[]>;

export type Furniture = keyof typeof furniture;

/**
 * A bumper has three numbers, a box four or five. The length is all that tells them apart.
 */
export const isRound = (piece: Box | Bumper): piece is Bumper => piece.length === 3;

/**
 * The tilt changes sign along with x: [-74, y, 200, thick, 45] becomes [74, y, 200, thick, -45].
 * Boxes without a turn stay at four entries.
 */
export function mirrored(piece: Box | Bumper): Box | Bumper {
  if (isRound(piece)) return [-piece[0], piece[1], piece[2]];
  const [x, y, width, height, angle] = piece;
  return angle ? [-x, y, width, height, -angle] : [-x, y, width, height];
}
