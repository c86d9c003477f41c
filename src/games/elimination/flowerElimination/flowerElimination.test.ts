/*
 * Plays small stages through the real bundle and checks which flowers go to pots, which to boxes,
 * and when a touch is refused. Most tests share the flat level, where nothing is covered and the
 * pot order is known: kinds 0 and 1 are open at first, and 2, 3 and 4 wait. Engine time moves on
 * by stage.run, so a test can stop in the middle of a flight or an opening.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import { FlowerEliminationRootLogic } from './FlowerEliminationRootLogic';
import { flowerStage } from './level';
import { coversOf, type FlowerLevel } from './model';

/** Three flowers of each of five kinds in one layer; the pots come in the order of the kinds. */
const flat: FlowerLevel = {
  layers: [Array.from({ length: 15 }, (_, i) => [124 * ((i % 5) - 2), 124 * (Math.floor(i / 5) - 1), 0])],
  levelInfos: [0, 1, 2, 3, 4].map((type) => ({ segmentInfos: [{ type, count: 1 }] })),
  boxes: 3,
};

/**
 * The stage number 2 leaves out the tap guide, which flowerStage adds to the first stage only. A
 * tap by kind touches the first flower of that kind that still lies there.
 */
function play(level = flat) {
  const told = startedWith(bundle, 'flowerElimination', 'bundleFlowerElimination');
  enter(GameTypeDef.FlowerElimination);
  const root = withStage(FlowerEliminationRootLogic, () => flowerStage(level, 2));
  const logic = root.levelLogic!;
  const tap = (...types: number[]) => {
    for (const type of types) touch(logic.flowers.find((flower) => flower.type === type)!.node);
  };
  return { told, root, logic, tap, boxed: () => logic.row.pieces.map(({ type }) => type) };
}

// The limit is 2 * 58 = 116. Flower 2 is 100 away from flower 1 and covers it, but 150 away from
// flower 0. Flowers 0 and 1 are only 50 apart, yet they share a layer.
test('only flowers of higher layers cover', () => {
  expect(
    coversOf({
      ...flat,
      layers: [
        [
          [0, 0, 0],
          [50, 0, 0],
        ],
        [[150, 0, 0]],
      ],
    }),
  ).toEqual([[], [2], []]);
});

// The open pots want 0 and 1, so the three taps fill the three boxes. The revive takes kind 4 out
// of its turn: both of its flowers leave the boxes, and 2 and 3 stay in the queue.
test('a revive opens a pot for the kind that most boxes hold', () => {
  const { tap, boxed, logic } = play();
  tap(2, 4, 4);
  expect(revive()).toBe('无可放置空格，是否复活并加一个花盆');
  expect([boxed(), logic.potTypes]).toEqual([[2], [2, 3]]);
});

test('a flower on its way to a box finds the pot that opens meanwhile', () => {
  const { tap, boxed, logic } = play();
  touch(logic.pots[2].node);
  // Shorter than the 0.4 seconds in which a pot grows, so it has no kind yet and the flower has to
  // head for a box.
  stage.run(0.25);
  tap(2);
  expect(boxed()).toEqual([2]);
  stage.run(1);
  expect([boxed(), logic.pots[2].curEmptyIndex, logic.isAtRest]).toEqual([[], 1, true]);
});

test('a double tap takes one flower, two quick taps two; while the broom sweeps they wait', () => {
  const [places] = flat.layers;
  // The second layer repeats the places of three flowers below. A touch on a lower one thus takes
  // the flower above it, and a repeated touch that counted would take the lower one too.
  const { logic } = play({ ...flat, layers: [places.slice(3), places.slice(3, 6)] });
  const [under, beside] = logic.flowers.map(({ node }) => node);
  const left = () => logic.flowers.length;
  touch(under);
  touch(under);
  expect(left()).toBe(14);
  touch(beside);
  expect(left()).toBe(13);
  stage.run(1);
  logic.clearBoxFlowers();
  touch(under);
  expect([left(), !!LevelRoot.inst.root.child('notYet')]).toEqual([13, true]);
});

test('swept flowers fill later pots, and a tool serves three times', () => {
  const { tap, root, boxed, told, logic } = play();
  tap(2, 4);
  root.onClickClearBoxes();
  stage.run(4);
  expect(boxed()).toEqual([]);
  // One more than the three uses allowed, so the last press must end in the refusal.
  for (let i = 0; i < 4; i++) {
    root.onClickPack();
    stage.run(1.5);
  }
  expect(told.at(-1)).toBe('无法装一盆');
  tap(...logic.flowers.map(({ type }) => type));
  stage.run(1.2);
  expect([LevelOutcome.isDecided, boxed()]).toEqual([true, []]);
});

test('a covered flower shakes', () => {
  const [places] = flat.layers;
  // The added flower lies 80 to the right, near enough to cover. The touch 40 to the left of the
  // lower one is 120 away from its middle and so misses it.
  const { logic } = play({ ...flat, layers: [places.slice(1), [[places[1][0] + 80, places[1][1], 0]]] });
  const [under] = logic.flowers;
  touch(under.node, { x: -40, y: 0 });
  stage.run(0.05);
  expect([logic.flowers.length, under.node.behind !== undefined]).toEqual([15, true]);
});
