/*
 * Checks how neighbouring boxes trade items, and how the tools, revives and hints behave around
 * those trades. The table at the top works on a bare map: it places one box beside or diagonal to
 * a preset and lets the trade run out at once. The later tests go through play, which starts a
 * real stage whose boxes are dragged from the tray and whose clock moves when stage.run is called.
 * Each of them builds its own small position from the text notation of cfg.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import { packingStage } from './level';
import levels from './levels.json';
import { cartonOf, PackingEliminationMap } from './PackingEliminationMap';
import { PackingEliminationRootLogic } from './PackingEliminationRootLogic';
import { placeAtOnce } from './quickPlayer';
import { middleOf, type PackingLevel } from './things';

/** "3:112" is a box of shape 3 with these items. */
const cfg = (text: string) => ({ boxPrefabId: Number(text[0]), itemIds: [...text.slice(2)].map(Number) });
/**
 * Level 1 supplies what a test leaves open. The extra fields are spread last, so they win: a test
 * that brings its own presets can pass an empty preset text, whose NaN shape is then replaced.
 */
const levelOf = (preset: string, more: Partial<PackingLevel> = {}): PackingLevel => ({
  ...(levels as Record<number, PackingLevel>)[1],
  presets: [{ ...cfg(preset), column: 0, row: 0 }],
  ...more,
});

// The preset fills columns 0 and 1 of rows 0 and 1, and the placed box starts at column 2. Row 0
// makes them share a side, row 2 a mere corner. In the first case the lone 2 joins the other 2,
// that pair is complete and leaves, and the second target drops from 4 to 2.
test.each([
  ['the larger gives its rarest kind', '1:2', '3:112', 0, '11', [4, 2]],
  ['a full box gives though it is the smaller', '3:223', '1:12', 0, '2232 1', [4, 4]],
  ['both sort each other in turns', '3:112', '3:221', 0, '111 222', [4, 4]],
  ['an emptied box leaves without a score', '3:11', '3:1', 0, '111', [4, 4]],
  ['a corner is no neighbour', '3:111', '1:1', 2, '111 1', [4, 4]],
])('%s', (_, preset, placed, row, left, missing) => {
  const map = new PackingEliminationMap(levelOf(preset)).addPresets();
  const box = cartonOf(cfg(placed));
  placeAtOnce(map, box, box.rectAt(2, row));
  expect(map.inMapBoxes.map(({ items }) => items.map(({ itemId }) => itemId).join('')).join(' ')).toBe(left);
  expect(map.missing).toEqual(missing);
});

/**
 * Starts a stage on the given preset and tray; place drags the box in a tray slot to a cell.
 */
function play(preset: string, tray: string, more?: Partial<PackingLevel>) {
  const told = startedWith(bundle, 'packingElimination', 'bundlePackingElimination');
  enter(GameTypeDef.PackingElimination);
  const level = levelOf(preset, { startBoxCfgs: tray.split(' ').map(cfg), ...more });
  const root = withStage(PackingEliminationRootLogic, () => packingStage(level, 2));
  const logic = root.levelLogic!;
  const place = (slot: number, column: number, row: number) => {
    const { node, carton } = logic.tray.dragBoxes[slot]!;
    // Both ends of the drag must be in the grid's space, so the tray box's world position is
    // converted first.
    touch(logic.inBoxRoot, logic.inBoxRoot.toLocal(node.worldPlace), middleOf(level.map, carton.rectAt(column, row)));
  };
  return { told, root, logic, place };
}

// The 2 × 2 box from slot 0 fills columns 2 and 3. With three rows the 1 × 2 box still fits below,
// so just the steps have run out; with two rows nothing fits, and both boxes go.
test.each([
  [1, ['....', '....', '....'], '您已用尽步数，是否增加5步复活', 5, 2],
  [3, ['....', '....'], '无可放置空格，是否消除两个盒子复活', 2, 0],
  [1, ['....', '....'], '无可放置空格并步数不足，是否复活', 5, 0],
])('%i steps on %j: %s', (remainStep, map, text, steps, boxes) => {
  const { logic, place } = play('3:11', '3:22 1:1 3:22', { remainStep, map });
  place(0, 2, 0);
  expect(revive()).toBe(text);
  expect([logic.remainStep, logic.mapCom.inMapBoxes.length, logic.isAtRest]).toEqual([steps, boxes, true]);
});

test('a revive removes further boxes until something fits', () => {
  const presets = ['3:1', '1:2'].map((text, i) => ({ ...cfg(text), column: 0, row: 3 * i }));
  // Two by three cells have room only once all is gone.
  const { logic, place } = play('', '1:3 5:4 5:4', { map: ['..', '..', '..', '..'], presets });
  // Row 2 is the last free row, so this placement fills the map.
  place(0, 0, 2);
  revive();
  expect([logic.mapCom.inMapBoxes.length, logic.isAtRest]).toEqual([0, true]);
});

test('a box that fits nowhere costs no step, and one that traded itself away cannot be revoked', () => {
  const { logic, place, root, told } = play('3:11', '3:1 1:2 1:2');
  // Column 1 is covered by the preset, so this drag is refused; the next one lands and costs the
  // single step.
  place(1, 1, 0);
  place(0, 2, 0);
  stage.run(2);
  root.onClickRevoke();
  expect([logic.remainStep, told.at(-1)]).toEqual([7, '已无法撤回']);
});

test('a resort waits for the trade and loses no item', () => {
  const { logic, place, root } = play('3:123', '3:321 1:2 1:2');
  place(0, 2, 0);
  // Still within the trade, so the resort is asked for while items are on their way.
  stage.run(0.4);
  root.onClickResort();
  stage.run(6);
  // Three items from each box, counted in the map's data and then among the nodes, since the two
  // could drift apart.
  expect(logic.mapCom.inMapBoxes.flatMap(({ items }) => items)).toHaveLength(6);
  expect(logic.inBoxRoot.children.flatMap(({ children }) => children)).toHaveLength(6);
});

test('the hammer refuses other tools until it has fallen, and scores what it smashes', () => {
  // The smashed box holds two items of kind 1, exactly the target, so the smash alone wins.
  const { logic, root, told } = play('3:112', '1:1 1:2 1:2', { levelTarget: [{ itemId: 1, num: 2 }] });
  root.onClickHammer();
  root.onClickRecreate();
  expect(told.at(-1)).toBe('请先选中一个盒子消除');
  touch(logic.inBoxRoot.children[0]);
  stage.run(0.5);
  expect([logic.mapCom.isWin(), LevelOutcome.isDecided]).toEqual([true, true]);
});

test('a placed box names the key that takes it back, if one does', () => {
  const { logic, place } = play('3:1', '1:2 1:2 1:2');
  // Row 3 is clear of the preset, so no trade happens and the box can still be taken back.
  place(0, 2, 3);
  stage.run(1);
  const words = logic.inBoxRoot.children.map((box) => {
    touch(box);
    return LevelRoot.inst.root.child('remark')!.first(Label)!.text;
  });
  expect(words).toEqual(['这里的盒子不能动', '用“撤回”收回']);
});
