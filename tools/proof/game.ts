import { advances } from 'virtual:font';
import { App } from '../../src/core/app/App';
import { EventDef } from '../../src/core/app/EventDef';
import { GamingData } from '../../src/core/app/GamingData';
import type { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { importBundle, type Node, runtime, seedOf, setAdvances, stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { levelSeed } from '../../src/flow/levels/levelSeed';
import type { GameProof } from '../../src/kits/gameBundle';
import { switchGame } from '../../src/menu/lists/listedGames';
import { registerAll } from '../../src/start/registry';
import { startAnew } from '../../src/start/startAnew';
import { followStages } from './stages';

export interface Board {
  kind: GameTypeDef;
  level: number;
}

/** Errors are kept for the report, everything else that the game writes is dropped. */
let errors: string[] = [];

export function silence(): void {
  for (const output of ['log', 'info', 'warn'] as const) console[output] = () => {};
  console.error = (...parts: unknown[]) => void errors.push(parts.map(String).join(' '));
  runtime.onError = (error) =>
    void errors.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
}
export function takeErrors(): string[] {
  const taken = errors;
  errors = [];
  return taken;
}

// Texts are as wide as on the screen.
setAdvances(advances);

let registered = false;

/** Starts the whole program as on its first day, with nothing left of an earlier run. */
function begin({ kind, level }: Board, luck: number): void {
  startAnew();
  let run = 1000 * luck;
  levelSeed.next = () => seedOf(kind, level, run++);
  stage.run(0.2);
}

/** The solutions of the game that a level belongs to. */
export async function proofOf({ kind, level }: Board): Promise<GameProof> {
  const { folder } = LevelSystem.getGameLevelConfig(level, kind)!.levelCfg;
  const bundle = await importBundle(folder);
  const path = `${folder}/proof`;
  if (!bundle.get(path, 'json')) {
    bundle.load(path, 'json', () => {});
    stage.step();
  }
  const proof = bundle.get(path, 'json');
  if (!proof)
    throw new Error(`No bundle has solutions for "${folder}": a game's list and its bundle.ts name the same folder.`);
  return proof.content as GameProof;
}

interface Arrived {
  root: Node;
  /** What is played next: the level itself, or its next stage, for which the game runs on. */
  nextStage(): Node;
}
export interface Entered extends Arrived {
  proof: GameProof;
}

/** Goes to a level whose game is in memory, and answers in the step in which all it needs is there. */
export function arrive(go: () => void): Arrived {
  let ready = false;
  const note = () => {
    ready = true;
  };
  App.inst.on(EventDef.GameLevelDepResLoadFinish, note, note);
  const nextStage = followStages();
  go();
  for (let steps = 600; steps > 0 && !ready; steps--) stage.step();
  App.inst.off(EventDef.GameLevelDepResLoadFinish, note, note);
  // The covering opens while the level already runs; here the first touch need not wait for it.
  UIWind.hide(UIDef.Urls.UI.ChangeSceneAniUI);
  const root = LevelRoot.inst.levelNode;
  if (!ready || !root) throw new Error('The level did not begin.');
  return { root, nextStage: GamingData.curGameLevelConfig.arrayParam ? nextStage : () => root };
}

/** Enters a level as a player does who has just got the program. Other `luck`, other deals; `go` is the way there. */
export async function enter(
  board: Board,
  luck = 0,
  go = () => switchGame(board.kind, board.level, () => {}),
): Promise<Entered> {
  if (!registered) registerAll();
  registered = true;
  const proof = await proofOf(board);
  const earlier = takeErrors();
  begin(board, luck);
  // The menu's own troubles are not the level's.
  errors = earlier;
  return { ...arrive(go), proof };
}

/** Enters a level and passes over its stages before the one with this index; answers that one as it begins. */
export async function enterStage(board: Board, index: number, luck = 0): Promise<Entered & { played: Node }> {
  const entered = await enter(board, luck);
  let played = entered.nextStage();
  for (let i = 0; i < index; i++) {
    stage.run(0.1);
    App.inst.dispatchEventWith(EventDef.SubGameOver);
    played = entered.nextStage();
  }
  return { ...entered, played };
}
