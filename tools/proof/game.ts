import { App } from '../../src/core/App';
import { UIDef } from '../../src/core/UIDef';
import { UIWind } from '../../src/core/UIWind';
import { importBundle, type Node, runtime, seedOf, stage } from '../../src/engine';
import { EventDef } from '../../src/flow/EventDef';
import type { GameTypeDef } from '../../src/flow/GameTypeDef';
import { LevelRoot } from '../../src/flow/LevelRoot';
import { LevelSystem } from '../../src/flow/LevelSystem';
import { levelSeed } from '../../src/flow/levelSeed';
import type { GameProof } from '../../src/kits/gameBundle';
import { switchGame } from '../../src/menu/listedGames';
import { registerAll } from '../../src/registry';
import { startAnew } from '../../src/startAnew';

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

let registered = false;

/** Starts the whole program as on its first day, with nothing left of an earlier run. */
function begin({ kind, level }: Board): void {
  if (!registered) registerAll();
  registered = true;
  startAnew();
  let run = 0;
  levelSeed.next = () => seedOf(kind, level, run++);
  stage.run(0.2);
}

/** Enters a level as a player does and answers its node in the step in which all it needs is there. */
export async function enter(board: Board): Promise<{ root: Node; proof: GameProof; prefab: string }> {
  begin(board);
  // The menu's own troubles are not the level's.
  takeErrors();
  const { kind, level } = board;
  const { levelCfg } = LevelSystem.getGameLevelConfig(level, kind)!;
  const { folder, prefabId } = levelCfg;
  const bundle = await importBundle(folder);
  let proof: GameProof | undefined;
  bundle.load(`${folder}/proof`, 'json', (_error, asset) => {
    proof = asset?.content as GameProof;
  });
  let ready = false;
  const note = () => {
    ready = true;
  };
  App.inst.on(EventDef.GameLevelDepResLoadFinish, note, note);
  switchGame(kind, level, () => {});
  for (let steps = 600; steps > 0 && !ready; steps--) stage.step();
  App.inst.off(EventDef.GameLevelDepResLoadFinish, note, note);
  // The covering opens while the level already runs; here the first touch need not wait for it.
  UIWind.hide(UIDef.Urls.UI.ChangeSceneAniUI);
  const root = LevelRoot.inst.levelNode;
  if (!ready || !root) throw new Error('The level did not begin.');
  if (!proof) throw new Error(`The bundle of "${folder}" has no solutions.`);
  return { root, proof, prefab: String(prefabId) };
}
