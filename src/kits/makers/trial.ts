import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameLogicState, GamePro, GamingData } from '../../core/app/GamingData';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { type Node, node, prefab, seeded, stage } from '../../engine';
import { levelRoot } from '../../flow/levels/LevelRoot';
import GameRootLogicBase from '../../flow/rules/GameRootLogicBase';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { type Ending, playOut, type Run } from '../replay/playOut';

export interface Trial extends Omit<Run, 'root'> {
  kind: GameTypeDef;
  folder: string;
  /** Builds the level, or one stage. */
  level: () => Node;
  /** Of games in stages, as in their bundle: without it a stage can be won too, but nobody calls its `onUpdate`. */
  root?: () => Node;
  /** Whether the stage is played as the first or the second of its level. */
  stageNumber?: number;
  seed?: number;
}

/** Plays a level that is not in its game yet through the real rules, without menus and windows. */
export function tryLevel({ kind, folder, level, root, stageNumber = GamePro.level1, seed = 1, ...run }: Trial): Ending {
  stage.reset();
  stage.seed(seed);
  GamingData.curGameType = kind;
  GamingData.curGameLevel = 1;
  GamingData.curGamePro = stageNumber;
  GamingData.curGameLevelConfig = { folder, prefabId: 0, successTip: '' };
  stage.root.add(levelRoot(node('Bg')));
  LevelOutcome.open();
  const top = (root ?? level)();
  App.inst.dispatchEventWith(EventDef.AddLevelNodeToRoot, top);
  GamingData.gameState = GameLogicState.None;
  App.inst.dispatchEventWith(EventDef.StartGame);
  App.inst.dispatchEventWith(EventDef.GameLevelDepResLoadFinish, {});
  const played = root ? putStage(top, level) : top;
  // Before the root, which would go on to its windows.
  const winStage = () => void LevelOutcome.pass(true);
  App.inst.on(EventDef.SubGameOver, winStage, winStage, 1);
  try {
    return playOut({ root: played, ...run });
  } finally {
    App.inst.off(EventDef.SubGameOver, winStage, winStage);
  }
}

/** A root that has a stage takes no other, so the one that it has asked its bundle for never comes. */
function putStage(root: Node, level: () => Node): Node {
  const logic = root.first(GameRootLogicBase);
  if (!logic) throw new Error('This root leads through no stages.');
  logic.addStage(prefab('stage', level));
  return logic.levelNode!;
}

/** Whether a solution also wins when a fingertip misses its points by up to `by` units. */
export function isSteady(trial: Trial, by = 10, runs = 5): boolean {
  const random = seeded(trial.seed ?? 1);
  const miss = () => by * (2 * random() - 1);
  for (let i = 1; i <= runs; i++)
    if (!tryLevel({ ...trial, seed: i, blur: ([x, y]) => [x + miss(), y + miss()] }).win) return false;
  return true;
}
