import { App } from '../../src/core/App';
import { type Node, stage } from '../../src/engine';
import { EventDef } from '../../src/flow/EventDef';
import { LevelRoot } from '../../src/flow/LevelRoot';
import { LevelSystem } from '../../src/flow/LevelSystem';
import { playOut } from '../../src/kits/replay/playOut';
import { type Board, enter, takeErrors } from './game';

/** Seconds for which nobody touches anything, at least. */
const idle = 10;

/** The names and the nodes of a level's stages; a plain level is its own only one. */
function stageNames({ kind, level }: Board, prefab: string): string[] {
  const { arrayParam } = LevelSystem.getGameLevelConfig(level, kind)!.levelCfg;
  return arrayParam?.map((number) => `level${number}`) ?? [prefab];
}
const stageNode = (root: Node, staged: boolean): Node => (staged && root.child('levelRoot')?.children[0]) || root;

/** The next stage comes by itself once one is won. */
function waitForStage(): void {
  let there = false;
  const note = () => {
    there = true;
  };
  App.inst.on(EventDef.AddSubLevelPefab, note, note);
  for (let steps = 60 * 15; steps > 0 && !there; steps--) stage.step();
  App.inst.off(EventDef.AddSubLevelPefab, note, note);
  if (!there) throw new Error('The next stage did not begin.');
}

/** Wins the level by its stored solution, and sees that it is not won by waiting. Answers what went wrong. */
export async function prove(board: Board): Promise<string | undefined> {
  takeErrors();
  try {
    const { root, proof, prefab } = await enter(board);
    const names = stageNames(board, prefab);
    let longest = idle;
    for (const [i, name] of names.entries()) {
      if (i) waitForStage();
      const solution = proof.solutions[name];
      if (!solution) return `"${name}" has no solution`;
      const { win, seconds } = playOut({
        root: stageNode(LevelRoot.inst.levelNode ?? root, names.length > 1),
        solution,
        words: proof.words,
        bot: proof.bot,
      });
      if (!win) return `"${name}" is ${win === false ? 'lost' : 'undecided'} after ${seconds.toFixed(1)} s`;
      longest = Math.max(longest, seconds);
    }
    const again = await enter(board);
    if (playOut({ root: again.root, seconds: longest }).win) return `"${names[0]}" is won by waiting`;
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
  const [error] = takeErrors();
  return error;
}
