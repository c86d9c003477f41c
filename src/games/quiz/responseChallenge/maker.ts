/*
 * Turns a handful of hand-made designs into finished level records. Each one is built and played
 * through by the bot, and a design that it can't win, or wins too late, stops the whole run with
 * an error. What passes is stored under its prefab id together with the solution that was tried.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import { bot } from './bot';
import { responseLevel } from './level';
import { ResponseChallengeLevelConfigJson } from './ResponseChallengeLevelConfig.json';
import type { Pipe, ResponseLevel } from './things';

/** Two pipes that meet on the road and part again. */
const gate = (y: number, speed: number, opening = 190): Pipe[] =>
  [-1, 1].map((side) => ({ y, x: side * 240, path: [side * 152, side * (152 + opening)], length: 300, speed }));
/** One pipe that sweeps over the whole width. */
const sweeper = (y: number, speed: number, x: number): Pipe => ({
  y,
  x,
  path: x < 0 ? [300, -300] : [-300, 300],
  length: 190,
  speed,
});
/** Two pipes with a gap between them that slides to and fro. */
const slidingGap = (y: number, speed: number): Pipe[] =>
  [-320, 320].map((x) => ({ y, x: x + 170, path: [x - 170, x + 190], length: 330, speed }));

/**
 * The order counts, since each design takes the prefab id at its own index. In the first gate the
 * pipes' inner edges are 4 apart when closed and 384 when open, for a car 92 wide. The sliding gap
 * keeps its 310 while it moves, because both pipes run equally far at one speed.
 */
const designs: readonly ResponseLevel[] = [
  { idea: 'wait for the gate', ground: 'meadow', seconds: 30, targetNum: 4, pipes: gate(40, 130), guide: true },
  {
    idea: 'two beats at once',
    ground: 'beach',
    seconds: 40,
    targetNum: 5,
    pipes: [sweeper(-100, 260, -200), sweeper(170, 340, 200)],
  },
  {
    idea: 'a sliding gap, and the pace changes',
    ground: 'autumn',
    seconds: 45,
    targetNum: 7,
    pipes: [...slidingGap(-90, 170), ...gate(180, 150, 230)],
    timeVelocityMsg: ['35,2', '25,1', '12,2'],
  },
  { idea: 'nails, but no bombs', obstacleRatio: '3,2', hitNum: 12, speedArr: ['0,4', '3,5.5', '6,7', '9,8.5'] },
  {
    idea: 'three rows that halt and hurry',
    ground: 'dusk',
    seconds: 60,
    targetNum: 8,
    pipes: [...gate(-130, 150, 300), sweeper(50, 300, 20), sweeper(230, 300, -60)],
    timeVelocityMsg: ['52,0', '50,2', '42,1', '28,0', '26,2', '18,1'],
  },
];

export function make(): Record<string, ResponseLevel> {
  const entries = designs.map((design, i) => {
    const solution = [{ bot: 20 }];
    const level = () => responseLevel(design);
    // Only road levels have a time to keep: with 30 seconds on the clock the bot must be done
    // within 19.5.
    const { win, seconds } = tryLevel({
      kind: GameTypeDef.ResponseChallenge,
      folder: 'responseChallenge',
      level,
      solution,
      bot,
    });
    // A player lets chances pass that the bot takes.
    if (!win || ('pipes' in design && seconds > 0.65 * design.seconds))
      throw new Error(`Level ${i + 1}: ${win} after ${seconds} s.`);
    return [ResponseChallengeLevelConfigJson[i].prefabId, { ...design, solution }];
  });
  return Object.fromEntries(entries);
}
