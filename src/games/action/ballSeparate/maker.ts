import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { fromTheOtherSide, knownAnswersWin } from '../../../kits/makers/knownAnswers';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { BallSeparateLevelConfigJson } from './BallSeparateLevelConfig.json';
import { type Extra, type LayoutName, layOut, putInTheWay, spotsAlong } from './drafts';
import { ballSeparateLevel } from './level';
import levels from './levels.json';
import { isObvious, planTunnels } from './planner';
import { type BallSeparateLevel, cup, earth, stray } from './things';

/** Each level's layout and extras; what is new comes alone at first, and nearly all of it soon. */
const course = `
shaft, slope, pair, roof, pair mud, slope thorn, gather, slope wind, stacked, slope stray, zigzag, gate, pipes, chimney, tent,
pair thorn, umbrellas, island, funnel, crossing, pegs, stairs, three, fork rock, pillars, dam, maze, family thorn, pipe, between,
tower, slope cave, chimney thorn, umbrellas rock, pegs stray, funnel, three mud rock, tent cave, braid, stairs thorn,
pair wind, fork thorn, wall, pillars thorn, gather cave, maze thorn, stacked stray, island thorn, pipes thorn, crossing mud,
family stray, dam thorn, umbrellas mud, between rock, tower mud, roof wind thorn, pegs thorn, three stray, pipe thorn, fork stray,
chimney cave thorn, pair wind rock, funnel thorn, wall mud, zigzag stray thorn, pillars mud, stacked cave, tent stray thorn, braid mud, gather wind thorn,
stairs stray, island stray thorn, crossing cave, roof stray, family cave, umbrellas thorn thorn, pipes mud rock, between thorn, slope wind stray thorn, three rock thorn,
dam stray thorn, fork mud thorn, tower thorn, pegs thorn thorn, pair stray cave, wall thorn, funnel stray thorn, chimney stray thorn, pillars stray, gates thorn,
stacked thorn thorn, pair wind mud, pipe stray, braid thorn, maze thorn thorn, umbrellas stray mud, gather wind stray thorn, crossing stray thorn, family thorn thorn, fork cave thorn,
three mud thorn, stairs cave thorn, between stray, pipes thorn thorn, tower stray, island thorn thorn, umbrellas cave thorn, wall mud stray, funnel thorn thorn, pillars thorn thorn,
three thorn thorn, pair wind thorn thorn, stacked mud cave, fork stray thorn, crossing mud stray thorn, between mud thorn thorn, braid mud thorn thorn`
  .split(',')
  .map((idea) => idea.trim());

const rubOf = (x: number): Spot[] => [-40, 40, -40, 40].map((dx) => [x + dx, cup.y - 70]);

const spotsOf = (solution: Solution): Spot[] =>
  solution.flatMap((step) => (typeof step === 'object' && 'drag' in step ? spotsAlong(step.drag) : []));

/**
 * Whether it is worth playing strokes of another board: they come by every pocket that has a cup, end over all cups, and
 * run through no thorns.
 */
function mayWin(level: BallSeparateLevel, solution: Solution): boolean {
  const { pockets, cups, thorns = [], chutes, wind } = level;
  const spots = spotsOf(solution);
  const isNear = (x: number, y: number, by: number) => spots.some(([sx, sy]) => Math.hypot(x - sx, y - sy) < by);
  return (
    pockets.every(([kind, , x, y]) => kind === stray || isNear(x, y, 125)) &&
    (!!chutes || !!wind || cups.every(([, x]) => isNear(x, earth.bottom, 120))) &&
    !thorns.some(([x, y]) => isNear(x, y, 45))
  );
}

/** All that has won so far, there or on the other side. */
const answersOf = (boards: readonly BallSeparateLevel[]): Solution[] =>
  boards.flatMap(({ solution = [] }) => [solution, fromTheOtherSide(solution)]);

const winnerAmong = (answers: readonly Solution[], level: BallSeparateLevel): Solution | undefined =>
  answers.find((one) => mayWin(level, one) && knownAnswersWin(trialOf(level), [one]));

const trialOf = (level: BallSeparateLevel) => ({
  kind: GameTypeDef.BallSeparate,
  folder: 'ballSeparate',
  level: () => ballSeparateLevel(level),
  seconds: 4,
});

function solved(level: BallSeparateLevel, tunnels: readonly Spot[][]): BallSeparateLevel | undefined {
  const solution: Move[] = [
    ...level.cups.filter(([, , covered]) => covered).map(([, x]) => ({ drag: rubOf(x), for: 0.5 })),
    ...tunnels.flatMap((drag, i) => [...(i ? [{ wait: 2.5 }] : []), { drag, for: 0.6 }]),
  ];
  const trial = { ...trialOf(level), solution };
  return tryLevel(trial).win && isSteady(trial, 10, 5) ? { ...level, solution } : undefined;
}

/** What is looked for: a layout with these extras, and how many boards of it may still be looked at. */
interface Search {
  number: number;
  name: LayoutName;
  extras: readonly Extra[];
  dice: Dice;
  /** What has won so far, the latest winner first: it wins soon again. */
  known: Solution[];
  left: number;
}

/** Puts the extras into a bare board, and then onto the ways of old answers that win it, until none does. */
function finished(bare: BallSeparateLevel, search: Search): BallSeparateLevel | undefined {
  const { number, extras, dice, known } = search;
  const isTeaching = number <= 4 || !extras.length || extras.join() === 'mud';
  const isBare = extras.every((extra) => extra === 'mud' || extra === 'wind');
  const open: Spot[][] = [];
  for (let placing = isBare ? 1 : 20; placing > 0 && search.left > 0; placing--) {
    const level = putInTheWay(dice, bare, extras, open);
    const tunnels = level && (isTeaching || !isObvious(level)) && planTunnels(level);
    if (!tunnels) continue;
    search.left--;
    const old = number > 4 ? winnerAmong(known, level) : undefined;
    if (old) {
      open.push(spotsOf(old));
      known.splice(known.indexOf(old), 1);
      known.unshift(old);
      continue;
    }
    const board = solved(level, tunnels);
    if (board) return board;
  }
}

function found(search: Search): BallSeparateLevel | undefined {
  const { number, name, extras, dice } = search;
  for (let tries = 0; tries < 100 && search.left > 0; tries++) {
    const bare = layOut(dice, name, extras, number > 30);
    const board = planTunnels(bare) && finished(bare, search);
    if (board) return { idea: [name, ...extras].join(' '), guide: guideFor(number, name, extras, board), ...board };
  }
}

/** The hand shows how to dig, and how to rub. */
function guideFor(
  number: number,
  name: LayoutName,
  extras: readonly Extra[],
  { pockets, cups }: BallSeparateLevel,
): Spot[] | undefined {
  const [, , x, y] = pockets[0];
  if (number === 1)
    return [
      [x, y - 40],
      [x, -240],
    ];
  return name === 'pair' && extras.join() === 'mud' ? rubOf(cups[0][1]) : undefined;
}

/** With all extras, or without the last if another is left or nothing else helps. */
function makeOne(number: number, answers: readonly Solution[]): BallSeparateLevel | undefined {
  const [name, ...extras] = course[number - 1].split(' ') as [LayoutName, ...Extra[]];
  const search = { number, name, dice: new Dice(seeded(1700 + number)), known: [...answers] };
  const board = found({ ...search, extras, left: 70 });
  if (board || (extras.length < 2 && answers.length)) return board;
  return found({ ...search, extras: extras.slice(0, -1), left: 40 });
}

/** What no earlier answer wins is good. */
export function make() {
  const boards: BallSeparateLevel[] = [];
  for (const [i, { prefabId }] of BallSeparateLevelConfigJson.entries()) {
    const answers = answersOf(boards);
    const isGood = (board: BallSeparateLevel) => i < 4 || !winnerAmong(answers, board);
    const makeAny = (old?: BallSeparateLevel) => {
      const board = makeOne(i + 1, answers) ?? old ?? makeOne(i + 1, []);
      if (!board) throw new Error(`No board for level ${i + 1}: ${course[i]}`);
      return board;
    };
    boards.push(keepOrMake(levels, prefabId, isGood, makeAny));
  }
  // The ground changes every five levels.
  return Object.fromEntries(
    BallSeparateLevelConfigJson.map(({ prefabId }, i) => [prefabId, { ...boards[i], place: Math.floor(i / 5) % 4 }]),
  );
}
