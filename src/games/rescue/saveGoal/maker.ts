/*
 * Holds the board of level 81001 and returns it only if both of its drawings pass isSteady;
 * otherwise it throws and no board comes out.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady } from '../../../kits/makers/trial';
import { spots, stroke } from '../common/shield/strokes';
import { beyond, block } from '../common/shore/land';
import { type SaveGoalLevel, saveGoalLevel } from './level';

/**
 * The cliff ends at x = -170 and the low ground begins at 145, so the gorge between them is 315
 * wide.
 */
const board: SaveGoalLevel = {
  idea: 'no ground before the goal: hang the line from the bar, or bridge the gorge',
  lands: [block(-beyond.x, -170, 70), block(145, beyond.x, -340)],
  kicker: [-290, 70],
  goal: [155, -340],
  ballVelocity: { x: 250, y: 380 },
  seconds: 5,
  guide: spots(125, -290, 125, -70, 320, -70),
  solution: stroke(115, -300, 115, -70, 340, -70),
  otherSolution: stroke(-330, 100, -130, 100, -60, -70, 330, -70),
};

export function make() {
  const trial = { kind: GameTypeDef.SaveGoal, folder: 'saveGoal', level: () => saveGoalLevel(board), seconds: 10 };
  // Each drawing in turn takes the place of the trial's solution.
  for (const key of ['solution', 'otherSolution'] as const)
    if (!isSteady({ ...trial, solution: board[key] }, 10, 20)) throw new Error(`The ${key} lets a ball in.`);
  return { 81001: board };
}
