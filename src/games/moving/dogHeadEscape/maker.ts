/*
 * Builds the game's yards, one set by hand and one searched for each plan, and writes down their
 * solutions. For a plan it lists the ways a dog can lie as bit sets over the paved cells, packs a
 * first yard from them, then swaps dogs at random and keeps the best yard met. Each candidate is
 * judged by peeling off, round by round, the dogs that can leave. The same peeling gives the
 * finished yard its turns and its order.
 */
import { seeded, seedOf } from '../../../engine';
import { boxMeetsCircle } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { type Leaving, longestChainOf, packBackwards } from '../../../kits/makers/leaveFirst';
import { ahead, bodyBox, cellReach, type Dog, middleOf, spacing, type Yard } from './yard';

const seed = 154;

type Plan = [
  idea: string,
  columns: number,
  rows: number,
  holes: string,
  count: number,
  lengths: number[],
  depth: number,
];

/**
 * Repeated lengths are weights: [1, 1, 2] puts each pose of length 1 into the pool twice. The
 * count is a ceiling and the depth is the number of rounds up to which the search is rewarded, so
 * a yard may end below either.
 */
const plans: Plan[] = [
  ['turn to a free side', 5, 7, '1,6 3,6 2,3', 9, [1, 1, 2], 4],
  ['long dogs need room to turn', 5, 6, '1,5 3,5', 7, [1, 2, 2], 4],
  ['long dogs need room to turn', 7, 8, '0,0 6,0 0,7 6,7 1,7 5,7 3,7', 13, [1, 2, 2], 6],
  ['no head lands on a gap', 5, 6, '1,5 3,5 2,2 2,3', 8, [1, 1, 2], 5],
  ['no head lands on a gap', 7, 8, '1,7 3,7 5,7 3,3 3,4 1,1 5,1', 15, [1, 1, 2], 8],
  ['dogs of four cells', 5, 7, '1,6 3,6 0,0 4,0', 8, [1, 2, 3, 3], 6],
  ['dogs of four cells', 7, 9, '0,0 6,0 0,8 6,8 1,8 3,8 5,8', 16, [1, 2, 3], 10],
  ['one after the other', 5, 7, '1,6 3,6 2,0', 11, [1, 1, 2], 9],
  ['one after the other', 7, 9, '1,8 3,8 5,8 3,4 0,4 6,4', 19, [1, 1, 2, 3], 13],
  ['a full yard', 5, 7, '1,6 3,6', 12, [1, 1, 2], 11],
  ['a full yard', 7, 9, '1,8 3,8 5,8', 22, [1, 1, 2, 3], 18],
];

const lesson: Yard = {
  idea: 'tap, then turn',
  columns: 4,
  rows: 5,
  holes: ['3,0'],
  dogs: [
    { tail: [0, 3], length: 1, angle: 90, turn: 0 },
    { tail: [2, 3], length: 1, angle: 270, turn: 60 },
    { tail: [1, 0], length: 2, angle: 30, turn: 0 },
    { tail: [3, 4], length: 2, angle: 210, turn: 0 },
  ],
};

/** A way to lie in the yard. Sets of cells are bits. */
interface Pose extends Omit<Dog, 'turn'> {
  body: bigint;
  /** The turns after which it can run, the smallest first, with the cells that each needs to be free. */
  exits: { turn: number; needs: bigint }[];
}

function posesOf(columns: number, rows: number, holes: readonly string[], lengths: readonly number[]): Pose[] {
  // Only paved cells get a bit, placed by the index in this list, so sets from different yards
  // can't be compared. Holes and the ground outside have no bit and so block nobody.
  const cells = Array.from(
    { length: columns * rows },
    (_, i) => [i % columns, Math.floor(i / columns)] as const,
  ).filter((cell) => !holes.includes(String(cell)));
  const middles = cells.map(middleOf);
  // With a little to spare, so that no way out depends on a degree.
  const under = (tail: Dog['tail'], angle: number, far: number) => {
    const box = bodyBox(middleOf(tail), angle, far);
    return middles.reduce(
      (bits, at, i) => (boxMeetsCircle(box, at, cellReach + 2) ? bits | (1n << BigInt(i)) : bits),
      0n,
    );
  };
  const poseOf = (tail: Dog['tail'], length: number, angle: number): Pose[] => {
    const far = length * spacing;
    const isPaved = (toward: number, steps = length) => {
      const { x, y } = ahead(middleOf(tail), toward, steps * spacing);
      return middles.some((at) => Math.hypot(at.x - x, at.y - y) < 1);
    };
    // Each step up to the head must be on a paved cell. The list ends at 3, the greatest length in
    // the plans, and has to grow with it.
    if (![1, 2, 3].every((steps) => steps > length || isPaved(angle, steps))) return [];
    // Both signs are needed, as 180 and -180 end alike but sweep opposite halves. Turn 0 passes
    // the filter because of the check above, so exits[0] is the straight way out, on which
    // straightOut relies.
    const exits = [0, 60, -60, 120, -120, 180, -180, 240, -240, 300, -300]
      .filter((turn) => isPaved(angle + turn))
      .map((turn) => {
        let needs = under(tail, angle + turn, 4000);
        // A turn of 60 tests 0, 3 … 57 degrees. The end angle is covered by the box of 4000 above,
        // which reaches beyond the largest yard.
        for (let by = 0; by < Math.abs(turn); by += 3) needs |= under(tail, angle + by * Math.sign(turn), far);
        return { turn, needs };
      });
    return [{ tail, length, angle, body: under(tail, angle, far), exits }];
  };
  return cells.flatMap((tail) =>
    lengths.flatMap((length) => [30, 90, 150, 210, 270, 330].flatMap((angle) => poseOf(tail, length, angle))),
  );
}

/** Who can leave at once and by which turn, who after those, and so on. */
function roundsOf(poses: readonly Pose[]): Dog[][] {
  const taken = poses.reduce((bits, { body }) => bits | body, 0n);
  // Bodies in a yard don't overlap, so the XOR takes out just the dog's own cells: 0b0110 ^ 0b0010
  // leaves 0b0100. The first match is the smallest turn.
  const exits = poses.map(({ exits, body }) => exits.find(({ needs }) => !(needs & (taken ^ body))));
  const free = poses.flatMap(({ tail, length, angle }, i) =>
    exits[i] ? { tail, length, angle, turn: exits[i].turn } : [],
  );
  // Dogs of one round are free even while the others of that round still lie there, so the
  // flattened rounds are an order that works. Dogs that stay stuck are left out, which worth
  // notices by the shorter count.
  return free.length ? [free, ...roundsOf(poses.filter((_, i) => !exits[i]))] : [];
}

const straightOut: Leaving<Pose> = {
  overlap: (a, b) => !!(a.body & b.body),
  blocks: (other, dog) => !!(other.body & dog.exits[0].needs),
};

/** A yard that is packed backwards, then changed dog by dog while it gets no easier. */
function yardOf([idea, columns, rows, gaps, count, lengths, depth]: Plan, dice: Dice): Yard {
  const holes = gaps.split(' ');
  const poses = posesOf(columns, rows, holes, lengths);
  const draft = () => dice.pick(poses);
  const worth = (dogs: readonly Pose[]) => {
    const rounds = roundsOf(dogs);
    const order = rounds.flat();
    if (order.length < dogs.length) return Number.NEGATIVE_INFINITY;
    // The caps stop one merit from outweighing the rest. In the first plan, with a count of 9,
    // turns earn up to 6.3 and each long length counts up to 2.25.
    const turned = Math.min(order.filter(({ turn }) => turn).length, 0.7 * count);
    const long = (length: number) => Math.min(count / 4, dogs.filter((dog) => dog.length === length).length);
    return (
      4 * dogs.length +
      2 * Math.min(depth, rounds.length) +
      turned +
      2 * (long(2) + long(3)) -
      Math.max(2, rounds[0].length)
    );
  };
  let dogs = longestChainOf(
    straightOut,
    Array.from({ length: 10 }, () => packBackwards(straightOut, draft, count)),
  );
  let [now, best, most] = [worth(dogs), dogs, worth(dogs)];
  const tries = 150_000;
  for (let i = 0; i < tries; i++) {
    const dog = draft();
    const next = [...dogs.filter((other) => !straightOut.overlap(other, dog)), dog];
    if (next.length > count) next.splice(dice.between(0, count - 1, 1), 1);
    // A new dog may push out two others at most, so a yard shrinks by one dog per try at the
    // worst.
    if (next.length < dogs.length - 1) continue;
    // A loss of 1 is accepted with a chance of about 0.43 at the start and under 0.01 at the end.
    // A yard with a stuck dog is worth minus infinity, which makes the chance 0.
    const value = worth(next);
    // Early on a worse yard is taken now and then, to get out of dead ends.
    if (!dice.chance(Math.exp((value - now) / (1.2 - i / tries)))) continue;
    [dogs, now] = [next, value];
    if (now > most) [best, most] = [dogs, now];
  }
  const rounds = roundsOf(best);
  return { idea, columns, rows, holes, dogs: rounds.flat() };
}

export function make() {
  // Every plan has its own dice, so editing one doesn't shift the draws of the others. The lesson
  // is stage 1, hence i + 2; a plan put in between renumbers, and so reseeds, those after it.
  const yards = [lesson, ...plans.map((plan, i) => yardOf(plan, new Dice(seeded(seedOf(seed, 'stage', i + 2)))))];
  const solved = (yard: Yard) => ({
    ...yard,
    solution: yard.dogs.map(({ turn }, i) => (turn ? `${i} ${turn}` : `${i}`)),
  });
  return Object.fromEntries(yards.map((yard, i) => [i + 1, solved(yard)]));
}
