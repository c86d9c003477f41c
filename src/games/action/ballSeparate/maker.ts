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
shaft, slope, roof, pair, slope rock, pair rock, gather, zigzag, stacked, slope thorn, pair thorn, gate,
gather rock, stacked rock, roof thorn, crossing, wall, slope stray, pair stray, gate thorn, crossing rock, three,
gather thorn thorn, stacked thorn, slope wind, roof wind, pair rock thorn, three rock, zigzag thorn, gather stray,
pair mud, slope cave, pair cave, between, crossing thorn, wall thorn, gather wind, three mud, gate stray, tower,
stacked stray, pair wind, three thorn, slope thorn thorn rock, between rock, crossing mud, roof cave thorn, stacked cave,
slope wind thorn, gather cave rock, wall mud, three stray, pair thorn thorn rock, braid, zigzag stray, stacked mud rock,
gate cave thorn, between thorn, crossing stray, pair wind rock, tower mud, gather stray thorn rock, three rock thorn, wall rock thorn,
slope wind stray, stacked thorn thorn, crossing cave, pair stray cave, between mud, gather wind thorn, three cave, zigzag thorn thorn,
braid mud, stacked stray rock, gate stray thorn thorn, crossing rock thorn, pair wind thorn, tower thorn, between stray, wall stray,
three mud thorn, gather cave stray thorn, pair mud stray thorn, stacked cave thorn, slope wind thorn thorn, crossing thorn thorn, braid thorn, between rock thorn,
roof stray cave thorn, pair wind mud rock, three thorn thorn, wall thorn thorn, tower rock, crossing mud stray, stacked mud thorn rock, gather wind stray thorn,
between cave, pair cave thorn thorn rock, braid rock, three stray thorn, crossing stray thorn, pair wind stray, stacked stray thorn thorn, tower mud thorn,
between thorn thorn, wall mud stray thorn, three rock thorn thorn, crossing cave rock thorn, pair wind thorn thorn, braid mud thorn, stacked cave stray thorn, between mud stray thorn,
three mud cave thorn, tower thorn thorn, crossing mud stray thorn thorn, between rock thorn thorn, braid mud thorn thorn`
  .split(',')
  .map((idea) => idea.trim());

/** Levels whose first board won only by a hair. */
const redealt = [108];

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
  return tryLevel(trial).win && isSteady(trial, 10, 2) ? { ...level, solution } : undefined;
}

function makeOne(number: number): BallSeparateLevel {
  const idea = course[number - 1];
  const [name, ...extras] = idea.split(' ') as [LayoutName, ...Extra[]];
  const dice = new Dice(seeded((redealt.includes(number) ? 2700 : 1700) + number));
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
