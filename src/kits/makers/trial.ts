import { App } from '../../core/App';
import { type Node, node, seeded, stage } from '../../engine';
import { EventDef } from '../../flow/EventDef';
import type { GameTypeDef } from '../../flow/GameTypeDef';
import { GameLogicState, GamingData } from '../../flow/GamingData';
import { LevelOutcome } from '../../flow/LevelOutcome';
import { levelRoot } from '../../flow/LevelRoot';
import { type Ending, playOut, type Run } from '../replay/playOut';

export interface Trial extends Omit<Run, 'root'> {
  kind: GameTypeDef;
  folder: string;
  /** Builds the level. */
  level: () => Node;
  seed?: number;
}

/** Plays a level that is not in its game yet through the real rules, without menus and windows. */
export function tryLevel({ kind, folder, level, seed = 1, ...run }: Trial): Ending {
  stage.reset();
  stage.seed(seed);
  GamingData.curGameType = kind;
  GamingData.curGameLevel = 1;
  GamingData.curGameLevelConfig = { folder, prefabId: 0, successTip: '' };
  stage.root.add(levelRoot(node('Bg')));
  LevelOutcome.open();
  const root = level();
  App.inst.dispatchEventWith(EventDef.AddLevelNodeToRoot, root);
  GamingData.gameState = GameLogicState.None;
  App.inst.dispatchEventWith(EventDef.StartGame);
  App.inst.dispatchEventWith(EventDef.GameLevelDepResLoadFinish, {});
  return playOut({ root, ...run });
}

/** Whether a solution also wins when a fingertip misses its points by up to `by` units. */
export function isSteady(trial: Trial, by = 10, runs = 5): boolean {
  const random = seeded(trial.seed ?? 1);
  const miss = () => by * (2 * random() - 1);
  for (let i = 1; i <= runs; i++)
    if (!tryLevel({ ...trial, seed: i, blur: ([x, y]) => [x + miss(), y + miss()] }).win) return false;
  return true;
}
