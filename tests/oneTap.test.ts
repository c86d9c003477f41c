import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { type Node, stage } from '../src/engine';
import { FindFaultGameLogic } from '../src/games/find/common/faults/FindFaultGameLogic';
import { PackingGameLogic } from '../src/kits/packingGrid/PackingGameLogic';
import { PackingRootLogic } from '../src/kits/packingGrid/PackingRootLogic';
import { enterStage, silence } from '../tools/proof/game';
import { touch } from './inGame';

/** What is tapped, and what a tap too many takes. */
interface Stake {
  spot: Node;
  left: () => unknown;
}

const misses =
  (isFault: boolean) =>
  (root: Node): Stake => {
    const rules = root.first(FindFaultGameLogic)!;
    const spot = rules.gridNode.children.find(({ children }) => children.length > 0 === isFault)!;
    return { spot, left: () => rules.currWrongNum };
  };
const onlySwap = (root: Node): Stake => {
  const logic = root.first(PackingGameLogic)!;
  stage.root.first(PackingRootLogic)!.onClickChangePos();
  return { spot: logic.field.cellNode({ x: 0, y: 1 }), left: () => logic.isChangePos };
};

const { FindFault, SeekerMaster, CorrectTypos } = GameTypeDef;
const { FruitPackage, ChickPackage, MovingBricks, SharkStrand, GetIntoCar } = GameTypeDef;

type Case = [what: string, GameTypeDef, level: number, begin: (root: Node) => Stake];

test.each<Case>([
  ['a found thing', SeekerMaster, 1, misses(true)],
  ['a found thing', FindFault, 100, misses(true)],
  ['a frightening spot', FindFault, 31, misses(true)],
  ['a right character', FindFault, 1, misses(false)],
  ['a right character', CorrectTypos, 1, misses(false)],
  ...[FruitPackage, ChickPackage, MovingBricks, SharkStrand, GetIntoCar].map(
    (kind): Case => ['a piece that is chosen for the only swap', kind, 1, onlySwap],
  ),
])('a double tap on %s of kind %i is one tap, and a later one counts', async (_, kind, level, begin) => {
  silence();
  const { played } = await enterStage({ kind, level }, 0);
  stage.run(0.5);
  const { spot, left } = begin(played);
  touch(spot);
  const once = left();
  stage.run(0.15);
  touch(spot);
  expect(left()).toBe(once);
  stage.run(0.4);
  touch(spot);
  expect(left()).not.toBe(once);
});
