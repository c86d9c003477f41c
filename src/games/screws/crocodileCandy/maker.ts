/*
 * Makes the 35 levels: fixed machines for the lessons, seeded random ones for the rest. The study
 * in model.ts judges a draft without physics and gives its plan; solved turns that into taps and
 * waits, and tryLevel plays it in the real level. The first unused machine that wins both trials
 * is kept. A change to the chambers or the physics can therefore change which machines pass.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { tryLevel } from '../../../kits/makers/trial';
import { candyLevel } from './level';
import { type Plan, study } from './model';
import { type CandyLevel, chambersOf, handleOf, type Machine } from './things';

/** Each idea first comes alone: its towers, then its funnel. */
const lessons: Record<number, [idea: string, ...machine: string[]]> = {
  1: ['pull the pins', 'c-', 'c'],
  2: ['colour the white', 'cw', '-'],
  3: ['mix in the funnel', 'c-', 'w-', '-'],
  4: ['leave the bomb', 'bc', 'cw', '-'],
  6: ['take the slide away', 'c/w', '-'],
  8: ['send the bomb down the slide', 'cb/', '-'],
  10: ['two bombs meet', 'cbb', '-'],
};

/**
 * A run of levels up to and including `until`. Repeated letters are drawn more often, `pins` holds
 * the number of pins, funnel included, for the first and the second half of the run, and `fits`
 * tests the shortest plan found.
 */
interface Course {
  until: number;
  idea: string;
  letters: string;
  pins: [first: number, last: number];
  fits(plan: Plan, all: string): boolean;
}
const countOf = (all: string, letter: string) => all.split(letter).length - 1;
const courses: Course[] = [
  { until: 6, idea: 'white and bombs', letters: 'cwwb-', pins: [5, 5], fits: (_, all) => all.includes('b') },
  { until: 7, idea: 'slides and white', letters: 'cww/b', pins: [5, 5], fits: (_, all) => all.includes('/') },
  { until: 9, idea: 'bomb out first', letters: 'cwb/', pins: [6, 6], fits: (p) => p.dumps > 0 && !p.blasts.length },
  { until: 13, idea: 'clear the way by a blast', letters: 'cwbb-', pins: [6, 7], fits: (p) => p.blasts.length === 1 },
  { until: 16, idea: 'slide and blast', letters: 'cwbb/', pins: [7, 7], fits: (p) => p.dumps > 0 && !!p.blasts.length },
  { until: 19, idea: 'two bombs out', letters: 'cwbb//', pins: [8, 8], fits: (p) => p.dumps > 1 && !p.blasts.length },
  { until: 23, idea: 'two blasts', letters: 'cwbbb', pins: [7, 8], fits: (p) => p.blasts.length > 1 },
  {
    until: 27,
    idea: 'one bomb stays',
    letters: 'cwbb/-',
    pins: [7, 8],
    fits: (p, all) => p.dumps + p.blasts.length > 0 && countOf(all, 'b') - p.dumps - 2 * p.blasts.length === 1,
  },
  {
    until: 31,
    idea: 'two slides and a blast',
    letters: 'cwbb//',
    pins: [8, 8],
    fits: (p, all) => p.blasts.length > 0 && countOf(all, '/') > 1,
  },
  {
    until: 35,
    idea: 'a pin for everything',
    letters: 'cwwbb/',
    pins: [8, 8],
    fits: (p) => p.order.length === 8 && p.blasts.length > 0,
  },
];

function drafts(level: number, { letters, pins, fits }: Course, from: number, until: number): Machine[] {
  // Seeding by level makes a new run draw the same boards.
  const dice = new Dice(seeded(level));
  // Less one for the funnel. In the course from 10 to 13, level 13 has 3 > 1.5 and takes 7 pins,
  // which leaves 6 for the towers.
  const count = pins[level - from > (until - from) / 2 ? 1 : 0] - 1;
  const found: { machine: Machine; luck: number }[] = [];
  for (let i = 0; i < 60000 && found.length < 24; i++) {
    // Keeps both towers between two and four floors: a count of 7 gives 3 and 4 or 4 and 3.
    const left = dice.between(Math.max(2, count - 4), Math.min(4, count - 2), 1);
    const towers = [left, count - left].map((length) => Array.from({ length }, () => dice.pick([...letters])).join(''));
    const machine = { towers, bowl: dice.pick([...'--wcb']), split: dice.pick([-25, 0, 25]) };
    const all = towers.join('') + machine.bowl;
    const heaps = all.replace(/[^cw]/g, '').length;
    // Refuses more than four heaps, boards without white candy, towers that begin with an empty
    // floor or a slide, slides right below one another, and towers without candy.
    if (heaps > 4 || !all.includes('w') || towers.some((tower) => /^[-/]|\/\//.test(tower) || !/[cw]/.test(tower)))
      continue;
    const { plan, luck } = study(machine);
    if (plan && plan.order.length >= count - 1 && luck < 0.22 && fits(plan, all)) found.push({ machine, luck });
  }
  // Within a course the boards get ever less likely to be won by chance.
  const ranked = found.sort((a, b) => b.luck - a.luck).map(({ machine }) => machine);
  // Moves the starting point down the ranking as the course goes on: with 24 boards, level 12 of
  // 10 to 13 starts at floor(0.8 × 24 × 2 / 4) = 9. The easier boards follow as a reserve, nearest
  // first.
  const first = Math.floor((0.8 * ranked.length * (level - from)) / (until - from + 1));
  return [...ranked.slice(first), ...ranked.slice(0, first).reverse()];
}

function solved(machine: Machine): CandyLevel {
  const { order, blasts } = study(machine).plan!;
  const chambers = chambersOf(machine);
  // A blast gets a longer wait, because lit bombs hang in the way for 3.2 s and the candy above
  // still has to settle. `blasts` holds steps of `order`, not pins, so it is compared with i. The
  // machine must have a plan.
  const steps = order.flatMap((pin, i) => [{ tap: handleOf(chambers[pin]) }, { wait: blasts.includes(i) ? 5.5 : 2.2 }]);
  return { ...machine, order, blasts, solution: [{ wait: 1 }, ...steps] };
}

export function make() {
  const levels: Record<number, CandyLevel & { idea: string }> = {};
  const seen = new Set<string>();
  // Sorting the towers makes a board and its mirror image count as one; the split is ignored.
  const keyOf = ({ towers, bowl }: Machine) => [...towers].sort().join() + bowl;
  for (let level = 1; level <= 35; level++) {
    const number = 14000 + level;
    const at = courses.findIndex(({ until }) => level <= until);
    const [idea = courses[at].idea, ...parts] = lessons[level] ?? [];
    // The last part of a lesson is its bowl. Drafts begin after the course before, and the first
    // course at 4, since levels 1 to 3 are lessons.
    const machines = parts.length
      ? [{ towers: parts.slice(0, -1), bowl: parts.at(-1)!, split: 0 }]
      : drafts(level, courses[at], (courses[at - 1]?.until ?? 3) + 1, courses[at].until);
    const wins = (data: CandyLevel, seed: number) =>
      tryLevel({
        kind: GameTypeDef.CrocodileCandy,
        folder: 'crocodileCandy',
        level: () => candyLevel(data, number),
        // Other pauses leave the heaps lying otherwise.
        solution: data.solution.map((move) =>
          typeof move === 'object' && 'wait' in move ? { wait: Number(move.wait) + 0.3 * (seed - 1) } : move,
        ),
        seconds: 3,
        seed,
      }).win;
    // Seed 2 lengthens each wait by 0.3 s, so a solution that works at just one timing is passed
    // over.
    const data = machines
      .filter((machine) => !seen.has(keyOf(machine)))
      .map(solved)
      .find((one) => wins(one, 1) && wins(one, 2));
    if (!data) throw new Error(`None of ${machines.length} machines works for level ${level}.`);
    seen.add(keyOf(data));
    levels[number] = { idea, ...data };
  }
  return levels;
}
