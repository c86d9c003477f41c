import { App } from '../../src/core/app/App';
import type { Event } from '../../src/core/app/Event';
import { EventDef } from '../../src/core/app/EventDef';
import { type Node, stage } from '../../src/engine';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import type { Board } from './game';

/** The names under which a level's stages keep their solutions; a plain level is its own only one. */
export function stageNames({ kind, level }: Board): string[] {
  const { arrayParam, prefabId } = LevelSystem.getGameLevelConfig(level, kind)!.levelCfg;
  return arrayParam?.map((number) => `level${number}`) ?? [String(prefabId)];
}

/** Listens for stages from now on. Answers the way to the next one, which runs the game until it is there. */
export function followStages(): () => Node {
  const come: Node[] = [];
  App.inst.on(
    EventDef.AddSubLevelPefab,
    ({ data }: Event<{ levelNode: Node }>) => void come.push(data.levelNode),
    come,
  );
  return () => {
    for (let steps = 60 * 15; steps > 0 && !come.length; steps--) stage.step();
    // One that was begun anew meanwhile has left its first node behind.
    const newest = come.splice(0).at(-1);
    if (!newest) throw new Error('The stage did not begin.');
    return newest;
  };
}
