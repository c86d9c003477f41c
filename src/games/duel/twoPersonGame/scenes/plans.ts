import { proven } from '../../common/counting/proven';
import type { CountLevel } from './level';

/** Amount, the largest count, things in a row (0: a coil), how the hand plays. */
type Picnic = readonly [amount: number, most: number, across: number, hand?: CountLevel['hand']];

/** Whoever takes the last one wins. At first the rows are as long as a round, so that the trick can be seen. */
const picnics: Readonly<Record<number, readonly Picnic[]>> = {
  26: [
    [5, 2, 3],
    [7, 2, 3],
    [11, 2, 3],
    [10, 2, 4],
    [12, 2, 3],
    [7, 3, 4],
    [10, 3, 4],
    [13, 3, 4],
    [15, 3, 5],
    [16, 3, 5],
    [13, 2, 0],
    [18, 3, 0],
    [14, 4, 5],
    [17, 4, 5],
    [19, 4, 4],
    [20, 4, 6],
    [19, 3, 6],
    [23, 4, 0],
    [20, 2, 5],
    [24, 3, 0],
  ],
  51: [
    [14, 2, 5, 'each'],
    [17, 3, 5, 'each'],
    [16, 5, 6, 'all'],
    [21, 5, 6, 'all'],
    [22, 5, 5, 'all'],
  ],
  86: [
    [24, 5, 5, 'all'],
    [27, 3, 6, 'all'],
    [25, 4, 0, 'all'],
    [29, 5, 0, 'all'],
    [28, 4, 0, 'all'],
  ],
};

/**
 * Whoever plays the last one loses: amounts, with the largest count after a colon where it isn't 2. No two duels are
 * alike, and each largest count asks for other remainders.
 */
const perils: readonly (readonly [level: number, CountLevel['scene'], CountLevel['hand'], string])[] = [
  [46, 'melon', 'pile', '6 8 9 10:4 11'],
  [56, 'jack', 'all', '10 12 14:5 14 15'],
  [61, 'tiger', 'pile', '13 15:4 17 16:5 16'],
  [66, 'tiger', 'each', '17:4 18 18:5 20 19:4'],
  [71, 'boat', 'each', '20:5 19 22:4 21 21:5'],
  [76, 'floe', 'each', '23:5 22 24:4 23 22:5'],
  [81, 'slap', 'all', '25:4 26:5 27:4 24:5 28:5'],
];

function picnic([amount, most, across, hand = 'pile']: Picnic): CountLevel & { idea: string } {
  const aiFirst = amount % (most + 1) === 0 || undefined;
  const lay = across === most + 1 ? 'seen in the rows' : across ? 'against the rows' : 'in a coil';
  const idea = `rounds of ${most + 1}, ${aiFirst ? 'the computer begins' : lay}`;
  return { idea, scene: 'picnic', hand, amount, most, across, lastWins: true, aiFirst };
}

function peril(text: string, scene: CountLevel['scene'], hand: CountLevel['hand']): CountLevel & { idea: string } {
  const [amount, most = 2] = text.split(':').map(Number);
  const aiFirst = (most === 2 && amount % 3 === 1) || undefined;
  const twist = most > 2 ? ', the computer misjudges large counts' : aiFirst ? ', the computer begins' : '';
  return { idea: `leave the last one${twist}`, scene, hand, amount, most, lastWins: false, aiFirst };
}

/** How often blind play may win: more where a rule is new. */
const luckAt = (place: number) => ([26, 27, 46].includes(place) ? 0.4 : 0.25);

/** The counting duels, by their place in the list. */
export function countingLevels(): Map<number, CountLevel> {
  const levels = new Map<number, CountLevel>();
  for (const [first, run] of Object.entries(picnics))
    for (const [i, plan] of run.entries()) levels.set(Number(first) + i, picnic(plan));
  for (const [first, scene, hand, amounts] of perils)
    for (const [i, text] of amounts.split(' ').entries()) levels.set(first + i, peril(text, scene, hand));
  levels.get(26)!.guide = true;
  return new Map([...levels].map(([place, level]) => [place, proven(level, luckAt(place))]));
}
