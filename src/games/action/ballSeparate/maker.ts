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

/** Each level's layout and extras; what is new comes alone at first. */
const course = `
shaft, slope, roof, pair, chimney, gather, tent, zigzag, stacked, slope thorn, pegs, umbrellas, pair thorn, island, funnel,
crossing, stairs, slope stray, gate, pipes, three, fork, slope wind, pillars, dam, pair mud, maze, family thorn, pipe, between,
tower, slope cave, chimney thorn, umbrellas rock, pegs stray, funnel, three mud, tent cave, braid, stairs thorn,
pair wind, fork thorn, wall, pillars thorn, gather cave, maze thorn, stacked stray, island thorn, pipes thorn, crossing mud,
family stray, dam thorn, umbrellas mud, between rock, tower mud, roof wind thorn, pegs thorn, three stray, pipe thorn, fork stray,
chimney cave thorn, pair wind rock, funnel thorn, wall mud, zigzag stray thorn, pillars mud, stacked cave, tent stray thorn, braid mud, gather wind thorn,
stairs stray, island stray thorn, crossing cave, roof stray, family cave, umbrellas thorn thorn, pipes mud, between thorn, slope wind stray thorn, three rock thorn,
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

/** So many boards are looked at with all extras, and then without the last, if another is left or nothing else helps. */
const rounds = [70, 40];

function makeOne(number: number, answers: readonly Solution[]): BallSeparateLevel | undefined {
  const idea = course[number - 1];
  const [name, ...extras] = idea.split(' ') as [LayoutName, ...Extra[]];
  const dice = new Dice(seeded(1700 + number));
  const known = [...answers];
  for (const [round, most] of rounds.entries()) {
    if (round && extras.length < 2 && answers.length) break;
    const kept = extras.slice(0, extras.length - round);
    for (let tries = 0, seen = 0; tries < 100 && seen < most; tries++) {
      const isTeaching = number <= 4 || !kept.length || kept.join() === 'mud';
      const isBare = kept.every((extra) => extra === 'mud' || extra === 'wind');
      const bare = layOut(dice, name, kept, number > 30);
      if (!planTunnels(bare)) continue;
      /** Old answers that have won a board of this layout: they have to be shut. */
      const open: Spot[][] = [];
      for (let placing = isBare ? 1 : 20; placing > 0; placing--) {
        const level = putInTheWay(dice, bare, kept, open);
        const tunnels = level && (isTeaching || !isObvious(level)) && planTunnels(level);
        if (!tunnels) continue;
        seen++;
        const old = number > 4 ? winnerAmong(known, level) : undefined;
        if (old) {
          open.push(spotsOf(old));
          // What has won once wins soon again.
          known.splice(known.indexOf(old), 1);
          known.unshift(old);
          continue;
        }
        const found = solved(level, tunnels);
        if (!found) continue;
        const [, , x, y] = level.pockets[0];
        const shaft: Spot[] = [
          [x, y - 40],
          [x, -240],
        ];
        const guide = number === 1 ? shaft : idea === 'pair mud' ? rubOf(level.cups[0][1]) : undefined;
        return { idea: [name, ...kept].join(' '), place: Math.floor((number - 1) / 5) % 4, guide, ...found };
      }
    }
  }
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
  return Object.fromEntries(BallSeparateLevelConfigJson.map(({ prefabId }, i) => [prefabId, boards[i]]));
}
