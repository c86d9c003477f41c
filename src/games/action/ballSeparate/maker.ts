import { seeded } from '../../../engine';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move, Spot } from '../../../kits/replay/solution';
import { BallSeparateLevelConfigJson } from './BallSeparateLevelConfig.json';
import { draft, type Extra, type LayoutName } from './drafts';
import { ballSeparateLevel } from './level';
import { isObvious, planTunnels } from './planner';
import { type BallSeparateLevel, cup } from './things';

/** Each level's layout and extras; what is new comes alone at first. */
const course = `
shaft, slope, roof, pair, chimney, gather, tent, zigzag, stacked, slope thorn, pegs, umbrellas, pair thorn, island, funnel,
crossing, stairs, slope stray, gate, pipes, three, fork, slope wind, pillars, dam, pair mud, maze, family thorn, pipe, between,
tower, slope cave, chimney thorn, umbrellas rock, pegs stray, funnel wind, three mud, tent cave, braid, stairs thorn,
pair wind, fork thorn, wall, pillars thorn, gather cave, maze thorn, stacked stray, island thorn, pipes thorn, crossing mud,
family stray, dam thorn, umbrellas mud, between rock, tower mud, roof wind thorn, pegs thorn, three stray, pipe thorn, fork stray,
chimney cave thorn, pair wind rock, funnel thorn, wall mud, zigzag stray thorn, pillars mud, stacked cave, tent stray thorn, braid mud, gather wind thorn,
stairs stray, island stray thorn, crossing cave, maze stray, family cave, umbrellas thorn thorn, pipes mud, between thorn, slope wind stray thorn, three rock thorn,
dam stray thorn, fork mud thorn, tower thorn, pegs thorn thorn, pair stray cave, wall thorn, funnel stray thorn, chimney stray thorn, pillars stray, gates thorn,
stacked thorn thorn, pair wind mud, pipe stray, braid thorn, maze thorn thorn, umbrellas stray mud, gather wind stray thorn, crossing stray thorn, family thorn thorn, fork cave thorn,
three mud thorn, stairs cave thorn, between stray, pipes thorn thorn, tower stray, island thorn thorn, umbrellas cave thorn, wall mud stray, funnel wind stray thorn, pillars thorn thorn,
three thorn thorn, pair wind thorn thorn, stacked mud cave, fork stray thorn, crossing mud stray thorn, between mud thorn thorn, braid mud thorn thorn`
  .split(',')
  .map((idea) => idea.trim());

const rubOf = (x: number): Spot[] => [-40, 40, -40, 40].map((dx) => [x + dx, cup.y - 70]);

function solved(level: BallSeparateLevel): BallSeparateLevel | undefined {
  const tunnels = planTunnels(level);
  if (!tunnels) return undefined;
  const solution: Move[] = [
    ...level.cups.filter(([, , covered]) => covered).map(([, x]) => ({ drag: rubOf(x), for: 0.5 })),
    ...tunnels.flatMap((drag, i) => [...(i ? [{ wait: 2.5 }] : []), { drag, for: 0.6 }]),
  ];
  const trial = {
    kind: GameTypeDef.BallSeparate,
    folder: 'ballSeparate',
    level: () => ballSeparateLevel(level),
    solution,
    seconds: 4,
  };
  return tryLevel(trial).win && isSteady(trial, 10, 5) ? { ...level, solution } : undefined;
}

function makeOne(number: number): BallSeparateLevel {
  const idea = course[number - 1];
  const [name, ...extras] = idea.split(' ') as [LayoutName, ...Extra[]];
  const dice = new Dice(seeded(1700 + number));
  for (let tries = 0; tries < 600; tries++) {
    // A board that is too crowded to be solved loses its last extra.
    const kept = extras.slice(0, Math.max(0, extras.length - Math.floor(tries / 150)));
    let level: BallSeparateLevel;
    try {
      level = draft(dice, name, kept);
    } catch (error) {
      if (error instanceof RangeError) continue;
      throw error;
    }
    const isTeaching = number <= 4 || !kept.length || kept.join() === 'mud';
    const found = (isTeaching || !isObvious(level)) && solved(level);
    if (!found) continue;
    const [, , x, y] = level.pockets[0];
    const shaft: Spot[] = [
      [x, y - 40],
      [x, -240],
    ];
    const guide = number === 1 ? shaft : idea === 'pair mud' ? rubOf(level.cups[0][1]) : undefined;
    return { idea: [name, ...kept].join(' '), place: Math.floor((number - 1) / 5) % 4, guide, ...found };
  }
  throw new Error(`No board for level ${number}: ${idea}`);
}

export const make = () =>
  Object.fromEntries(BallSeparateLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOne(i + 1)]));
