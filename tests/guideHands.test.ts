import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { stage } from '../src/engine';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import { replay } from '../src/kits/replay/replay';
import { GuideHand } from '../src/kits/screen/GuideHand';
import { ownBoards } from '../tools/proof/boards';
import { enter, silence, takeErrors } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';

silence();

/** The first level of a game, once its hand has come, if it has one that the player sends away. */
async function begin(kind: GameTypeDef) {
  const board = { kind, level: 1 };
  const { proof, nextStage } = await enter(board);
  const root = nextStage();
  stage.run(1.2);
  const hand = stage.root.first(GuideHand);
  if (!hand?.node.activeInTree || hand.stays) return undefined;
  const [first] = hand.way;
  const strokes = hand.way.some(([x, y]) => Math.hypot(x - first[0], y - first[1]) > 60);
  return { hand, strokes, root, solution: proof.solutions[stageNames(board)[0]]!, words: proof.words, bot: proof.bot };
}

// Where a tap is a move, too, the hand has nothing left to show.
const { SheepGun, FunnyBallShoot, FireFight, EliminateBlocks, FunnyMove, MergeBattle, SaveNewYearPig } = GameTypeDef;
const goesOnByTap: readonly GameTypeDef[] = [
  SheepGun,
  FunnyBallShoot,
  FireFight,
  EliminateBlocks,
  FunnyMove,
  MergeBattle,
  SaveNewYearPig,
];

const kinds = ownBoards().flatMap(({ kind, level }) => (level === 1 ? [[GameTypeDef[kind], kind] as const] : []));
test.each(kinds)('%s: the hand leaves when somebody has done what it shows', async (_name, kind) => {
  const level = await begin(kind);
  if (!level) return;
  if (level.strokes && !goesOnByTap.includes(kind)) {
    const { node, way } = level.hand;
    const { x, y } = node.parent!.toWorld({ x: way[0][0], y: way[0][1] });
    const finger = stage.finger().down(x, y);
    stage.step();
    finger.move(x + 3, y + 4).up();
    stage.run(0.1);
    expect(node.valid || LevelOutcome.isDecided).toBe(true);
  }

  const { hand, solution, ...play } = level.strokes ? (await begin(kind))! : level;
  let touches = 0;
  const moves = replay(solution, {
    ...play,
    heard: () => true,
    instead: (touch) => (touches++ ? undefined : touch),
  });
  for (let steps = 60 * 30; steps > 0 && touches < 2 && !moves.next().done; steps--) stage.step();
  expect([touches > 0, hand.node.valid]).toEqual([true, false]);
  expect(takeErrors()).toEqual([]);
});
