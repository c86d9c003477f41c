/*
 * Plays levels with their proven solutions and measures for how long at a time the board is closed
 * to touches. KINDS lists them as "kind:level", divided by commas, and each test adds one line of
 * figures to a common file.
 */
import { test } from 'vitest';
import { writeFileSync, appendFileSync } from 'node:fs';
import { enter, silence } from '../tools/proof/game';
import { BlockTouchUI } from '../src/core/windows/BlockTouchUI';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { stageNames } from '../tools/proof/stages';
import { playOut } from '../src/kits/replay/playOut';

const kinds = (process.env.KINDS ?? '152:1').split(',');
const out = '/tmp/c/pace.txt';
// Empties the file once, before any test adds its line; the folder has to exist.
writeFileSync(out, '');
for (const one of kinds)
  test(one, async () => {
    silence();
    const [kind, level] = one.split(':').map(Number);
    const { root, proof, nextStage } = await enter({ kind, level });
    const stageNode = nextStage();
    const solution = proof.solutions[stageNames({ kind, level })[0]];
    const closed: number[] = [];
    let run = 0;
    const isClosed = () => {
      if (BlockTouchUI.isUp) return true;
      const level = LevelRoot.inst.levelNode;
      if (!level) return false;
      let found = false;
      const walk = (n: any) => {
        if (found) return;
        if ((n.name === 'clickInput' || n.name === 'inputNode') && n.active) found = true;
        for (const c of n.components ?? []) if (c.isMoving === true || c.isMasked === true || c.isBusy === true || c.isMovingHotPot === true) found = true;
        for (const c of n.children) walk(c);
      };
      walk(level);
      return found;
    };
    const ending = playOut({
      root: stageNode, solution, words: (proof as any).words, bot: (proof as any).bot, seconds: 20,
      watch: () => {
        // Stretches of three looks or fewer are dropped; a longer one is noted when the board
        // opens again.
        if (isClosed()) run++;
        else { if (run > 3) closed.push(run); run = 0; }
      },
    });
    closed.sort((a, b) => a - b);
    // Takes the value at share `p` of the sorted stretches, in seconds of 60 looks each. Of five,
    // 0.9 picks the fourth, as floor(0.9 * 4) = 3; an empty list gives 0.00.
    const q = (p: number) => ((closed[Math.floor(p * (closed.length - 1))] ?? 0) / 60).toFixed(2);
    appendFileSync(out, `${one} win ${ending.win} ${ending.seconds.toFixed(1)}s ${ending.fault ?? ''} moves ${closed.length} min ${q(0)} median ${q(0.5)} 90% ${q(0.9)} max ${q(1)} ${solution ? '' : Object.keys(proof)}\n`);
  }, 60000);
