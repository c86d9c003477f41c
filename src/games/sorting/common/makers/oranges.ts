/*
 * Makes boards of nine boxes in a square, where the oranges have to give all four sides the same
 * total. Slots and oranges are drawn at random, every winning arrangement is worked out, and the
 * draw is kept only if these answers bear out the plan's idea. The answer that takes the fewest
 * drags becomes the solution and also sets the time. All draws come from one seeded dice, so
 * changing their number or order changes the boards that existing seeds give.
 */
import { seeded, seedOf } from '../../../../engine/random';
import { Dice } from '../../../../kits/makers/Dice';
import { type OrangeLevel, sideTotals } from '../oranges/model';

/**
 * Boxes are numbered row by row from 0 to 8. A corner belongs to two sides, an edge to one, the
 * middle to none.
 */
const corners = [0, 2, 6, 8];
const edges = [1, 3, 5, 7];
const middle = 4;
/** No more lie in the middle, so that each can be seen. */
const heap = 15;

type Counts = readonly number[];
const sum = (counts: Counts) => counts.reduce((a, b) => a + b, 0);
const inCorners = (counts: Counts) => sum(corners.map((i) => counts[i]));

interface Idea {
  name: string;
  /** Whether the boxes differ in their slots. */
  isUneven?: boolean;
  /** Whether all oranges lie in the boxes from the first. */
  isLaid?: boolean;
  holds(laid: Counts, answers: readonly Counts[]): boolean;
}

const keeps = (laid: Counts) => (answer: Counts) => corners.every((i) => answer[i] >= laid[i]);
/**
 * True if every answer has some corner with fewer oranges than were laid there.
 */
const mustTakeOut = (laid: Counts, answers: readonly Counts[]) => !answers.some(keeps(laid));

/**
 * `makeOranges` drops deals with an empty side before it asks `holds`. The answers left all have 4
 * × need - total in their corners, so for such sums the first one speaks for all.
 */
const ideas = {
  edges: { name: 'fill up each side', holds: (laid, [answer]) => inCorners(answer) === inCorners(laid) },
  twice: {
    name: 'too few to go round: a corner counts twice',
    holds: (laid, [answer]) => inCorners(answer) > inCorners(laid) + 1,
  },
  out: {
    name: 'too many: some have to leave the corners',
    holds: (laid, [answer]) => inCorners(answer) < inCorners(laid),
  },
  small: {
    name: 'small boxes say which corners to fill',
    isUneven: true,
    holds: (laid, answers) => answers.length <= 6 && answers.some(keeps(laid)),
  },
  shift: {
    name: 'the corners hold enough, but the wrong ones',
    isUneven: true,
    holds: (laid, answers) => inCorners(answers[0]) >= inCorners(laid) && mustTakeOut(laid, answers),
  },
  corners: {
    name: 'so few that all of them have to count twice',
    isUneven: true,
    // Happens when the total is twice the need: 10 oranges for sides of 5.
    holds: (_, answers) => answers.every((answer) => inCorners(answer) === sum(answer)),
  },
  laid: {
    name: 'nothing to add, only to move',
    isLaid: true,
    holds: (laid, answers) => Math.min(...answers.map((answer) => movesTo(answer, laid).length)) > 3,
  },
  only: {
    name: 'one answer only, and it takes from the corners',
    isUneven: true,
    holds: (laid, answers) => answers.length === 1 && mustTakeOut(laid, answers),
  },
  last: {
    name: 'nothing to add, and one answer only',
    isUneven: true,
    isLaid: true,
    holds: (laid, answers) => answers.length === 1 && movesTo(answers[0], laid).length > 4,
  },
} satisfies Record<string, Idea>;

/** Every way to fill the boxes that the rules call a win; also those with an empty side. */
function answersOf(slots: Counts, total: number, need: number): Counts[] {
  const found: Counts[] = [];
  const fill = (chosen: number[]) => {
    if (chosen.length < 4) {
      for (let n = 0; n <= slots[corners[chosen.length]]; n++) fill([...chosen, n]);
      return;
    }
    // The corners decide the rest. Totals that agree are equal up to some side, and 0 from there on.
    const [a, b, c, d] = chosen;
    for (let sides = 1; sides <= 4; sides++) {
      // Adding up the sides counts corner oranges twice, so the total is sides × need less the
      // corners. For 4 sides of 5 and 14 oranges the corners must hold 6.
      if (sides * need - a - b - c - d !== total) continue;
      const of = (side: number) => (side < sides ? need : 0);
      // The sides are filled in the order top, bottom, left, right. An edge gets what its corners
      // leave over; below 0 or above its slots, the choice is dropped.
      const counts = [a, need - a - b, b, of(2) - a - c, 0, of(3) - b - d, c, of(1) - c - d, d];
      if (counts.every((count, i) => count >= 0 && count <= slots[i])) found.push(counts);
    }
  };
  fill([]);
  return found;
}

/**
 * Pairs each surplus orange with a gap, which works out because both boards hold equally many.
 * Corners are emptied first and edges filled first: from 3 in box 0 and 2 in the middle to 2, 2, 1
 * in the top row gives 0>1, 4>1, 4>2.
 */
function movesTo(answer: Counts, laid: Counts): string[] {
  const units = (count: (i: number) => number, order: number[]) =>
    order.flatMap((i) => Array<number>(Math.max(0, count(i))).fill(i));
  const sources = units((i) => laid[i] - answer[i], [...corners, ...edges, middle]);
  return units((i) => answer[i] - laid[i], [...edges, ...corners]).map((to, k) => `${sources[k]}>${to}`);
}

/** A board for a plan such as "twice 5" or "twice 5 9": the idea, what each side needs, and how many drags it may take. */
export function makeOranges(seed: string, plan: string): OrangeLevel {
  const [name, count, drags = Number.POSITIVE_INFINITY] = plan.split(' ');
  const need = Number(count);
  const idea: Idea = ideas[name as keyof typeof ideas];
  const dice = new Dice(seeded(seedOf(seed)));
  for (let tries = 0; tries < 20_000; tries++) {
    const most = Math.min(need - 1, need > 6 ? 6 : 4);
    const slots = Array.from({ length: 9 }, (_, i) =>
      i === middle ? 0 : idea.isUneven ? dice.between(1, most + Number(need < 5), 1) : most,
    );
    const laidIn = idea.isLaid ? [...corners, ...edges] : corners;
    const oranges = slots.map((room, i) => (laidIn.includes(i) ? dice.between(0, Math.min(room, need - 2), 1) : 0));
    if (!idea.isLaid) {
      // For a need of 5 that is 6 to 11; for 8 the heap stops it at 15 instead of 17.
      oranges[middle] = dice.between(need + 1, Math.min(heap, 2 * need + 1), 1);
      // Two corners may hold up to need - 2 each, which can already be too much for their side: 3
      // + 3 for a need of 5.
      if (sideTotals(oranges).some((total) => total > need)) continue;
    }
    const answers = answersOf(slots, sum(oranges), need);
    if (!answers.length || answers.some((answer) => sideTotals(answer).includes(0)) || !idea.holds(oranges, answers))
      continue;
    const [solution] = answers.map((answer) => movesTo(answer, oranges)).sort((a, b) => a.length - b.length);
    if (solution.length > Number(drags)) continue;
    // Rounded up to a multiple of 15: nine drags with uneven boxes give 40 + 45 + 30 = 115, so
    // 120.
    const time = 15 * Math.ceil((40 + 5 * solution.length + (idea.isUneven ? 30 : 0)) / 15);
    return { idea: idea.name, need, slots, oranges, time, solution };
  }
  throw new Error(`No board for ${seed}.`);
}
