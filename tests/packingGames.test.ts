/*
 * Runs the shared packing rules inside five games, with touches on the real stage. The table gives
 * each game's bundle, and begin enters a level and hands out its logic, grid, tools and the list
 * of messages told. Tests then set up the grid by hand where they need a certain state, touch, and
 * compare the pieces in columns and slots. Tests that concern one game, and those for auto-play,
 * follow after the shared ones.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { type BundleContent, Label, seeded, stage } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { MainUIUtils } from '../src/flow/levels/MainUIUtils';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import { GamingUINew } from '../src/flow/windows/GamingUINew';
import chicks from '../src/games/packing/chickPackage/bundle';
import fruit from '../src/games/packing/fruitPackage/bundle';
import { fruitStage, game } from '../src/games/packing/fruitPackage/level';
import bricks from '../src/games/packing/movingBricks/bundle';
import cars from '../src/games/sorting/getIntoCar/bundle';
import sharks from '../src/games/sorting/sharkStrand/bundle';
import { PackingGameLogic } from '../src/kits/packingGrid/PackingGameLogic';
import { PackingPiece } from '../src/kits/packingGrid/PackingPiece';
import { PackingRootLogic } from '../src/kits/packingGrid/PackingRootLogic';
import { quickChoice } from '../src/kits/packingGrid/quickPlayer';
import { packingBundle } from '../src/kits/packingGrid/stage';
import { enter, startedWith, touch } from './inGame';

afterEach(() => {
  // The switch is static, so it would otherwise go on playing in the tests that follow.
  GamingUINew.autoMode = false;
  vi.restoreAllMocks();
});

function begin(bundle: BundleContent, name: string, kind: GameTypeDef, level = 1) {
  // The first part of the first JSON key is the folder: 'a/b' gives 'a'.
  const [folder] = Object.keys(bundle.json!)[0].split('/');
  const told = startedWith(bundle, name, folder);
  enter(kind, level);
  const logic = PackingGameLogic.inst!;
  const root = logic.node.parent!.parent!.get(PackingRootLogic)!;
  // x counts the places from the front of a column and y the columns, so tap(0, 2) touches
  // grid.columns[2][0]. No time passes after the touch beyond what touch itself lets run.
  const tap = (x: number, y: number) => touch(logic.field.cellNode({ x, y }));
  return { told, logic, grid: logic.grid, root, tap };
}

describe.each([
  ['水果装箱', fruit, 'bundleFruit', GameTypeDef.FruitPackage, false],
  ['运送小鸡', chicks, 'bundleChick', GameTypeDef.ChickPackage, true],
  ['排队搬砖', bricks, 'bundleMovingBricks', GameTypeDef.MovingBricks, false],
  ['鲨鱼搁浅', sharks, 'bundleSharkStrand', GameTypeDef.SharkStrand, true],
  ['殿下请上车', cars, 'bundleGetIntoCar', GameTypeDef.GetIntoCar, true],
])('%s', (reason, bundle, name, kind, slotEveryStage) => {
  test('fills that race with taps lose and double nothing, and the tools last as long as they should', () => {
    const { told, logic, grid, root, tap } = begin(bundle, name, kind, 2);
    // Seeded with the kind, the game of chance runs the same way each time, so a failure can be
    // repeated.
    const random = seeded(kind);
    root.onClickAddPos();
    root.onClickChangePos();
    // Takes the fourth piece of the column, or its last if it is shorter, to swap the front with a
    // piece deeper in.
    const last = Math.min(3, grid.columns[2].length - 1);
    const [front, deep] = [grid.columns[0][0], grid.columns[2][last]];
    tap(0, 0);
    tap(last, 2);
    expect([grid.columns[0][0] === deep, grid.columns[2][last] === front]).toEqual([true, true]);
    // The limit ends a game that has got stuck; the check after the loop then reports it.
    for (let turn = 0; !grid.isWon && turn < 3000; turn++) {
      const piece = quickChoice(grid);
      // About one turn in five is a fill. Otherwise a piece is tapped while more than two slots
      // are free, which keeps the random player from filling them up and losing.
      if (random() < 0.2) root.onClickSendBox();
      else if (piece && grid.slots.freeCount > 2) tap(grid.cellOf(piece)!.x, grid.cellOf(piece)!.y);
      // Waits less than 0.1 seconds, so the next touch mostly comes while pieces are still on
      // their way.
      stage.run(0.1 * random());
      const boarded = logic.node.find('board/lane')!.children.map((box) => box.child('content')?.children.length ?? 0);
      expect(Math.max(...boarded, 0)).toBeLessThanOrEqual(3);
      // Every piece is either in a column or in a slot, and the two must add up to what remains,
      // after each turn.
      expect(grid.inRows().length + grid.slots.pieces.length).toBe(grid.remaining);
    }
    expect(grid.isWon).toBe(true);
    expect([...logic.field.node.all(PackingPiece), ...logic.node.find('board/tempNode')!.children]).toEqual([]);

    stage.run(6);
    // Forgets what the fills and tools above have told, so the last check sees just the two
    // messages that follow.
    told.length = 0;
    // The instance is asked for again, as the earlier logic belongs to the stage that was won.
    const board = PackingGameLogic.inst!.node.child('board')!;
    touch(board.child('topRoot')!.children.at(-1)!.child('place')!);
    // With slotEveryStage the extra slot is locked again and can be asked for once more; in the
    // other games it was used up. The swap is refused in both cases.
    const word = slotEveryStage ? '用“加位置”打开' : '这关已经加过位置了';
    expect(board.child('remark')?.first(Label)?.text).toBe(word);
    root.onClickAddPos();
    root.onClickChangePos();
    expect(told).toEqual([slotEveryStage ? `${reason}加位置` : '没有可增加位置了', '不能再交换位置了']);
  });

  test('the word over the locked slot goes as soon as one plays on', () => {
    const { logic } = begin(bundle, name, kind);
    const board = logic.node.child('board')!;
    touch(board.child('topRoot')!.children.at(-1)!.child('place')!);
    stage.run(0.1);
    expect(board.child('remark')?.first(Label)?.text).toBe('用“加位置”打开');
    const { x, y } = logic.field.cellNode({ x: 0, y: 0 }).worldPlace;
    // The finger is not lifted: its coming down must already take the word away.
    stage.finger().down(x, y);
    stage.step();
    expect(board.child('remark')).toBeUndefined();
  });

  test('a waiting piece shakes its head when it is dragged to the box, unless a window comes over the finger', () => {
    const { logic, grid, tap } = begin(bundle, name, kind);
    // Picks a column whose front piece does not suit the first box, so that the piece stops in a
    // slot and waits there.
    tap(
      0,
      grid.columns.findIndex(([piece]) => piece.kind !== grid.boxes[0]),
    );
    stage.run(2);
    const shake = vi.spyOn(PackingPiece.prototype, 'shake');
    const slot = logic.node.find('board/topRoot')!.children[0];
    stage.finger().down(slot.worldPlace.x, slot.worldPlace.y);
    stage.step();
    // Ends the touch as a window would, with no release on the slot, so nothing may shake yet.
    stage.touches.interrupt();
    stage.step();
    expect(shake).not.toHaveBeenCalled();
    touch(slot, { x: 0, y: 0 }, { x: 0, y: 200 });
    expect(shake).toHaveBeenCalledOnce();
  });

  test('a piece that is dragged goes, wherever the finger lets go of it', () => {
    const { logic, grid } = begin(bundle, name, kind);
    const [first, second] = [grid.columns[1][0], grid.columns[3][0]];
    touch(logic.field.cellNode({ x: 0, y: 1 }), { x: 0, y: 0 }, { x: 150, y: -80 });
    touch(logic.field.cellNode({ x: 0, y: 3 }), { x: 0, y: 0 }, { x: 20, y: 300 });
    // Both went to the slots in the order of the drags, though one finger was let go at the side
    // and the other far above.
    expect(grid.slots.pieces).toEqual([first, second]);
    // A call comes in under the finger.
    const { x, y } = logic.field.cellNode({ x: 0, y: 2 }).worldPlace;
    stage.finger().down(x, y);
    stage.step();
    // A cancelled touch is no release, so there are still two pieces in the slots.
    stage.finger().cancel();
    stage.step();
    expect(grid.slots.pieces).toHaveLength(2);
  });

  test('a fill that is pressed right after a tap counts the piece that is on its way', () => {
    const { grid, root, tap } = begin(bundle, name, kind);
    // Makes the box want the front piece, so that the tap sends it there and the fill has two more
    // to find.
    grid.boxes[0] = grid.columns[0][0].kind;
    const before = grid.inRows().length;
    tap(0, 0);
    root.onClickSendBox();
    for (let steps = 0; steps < 600 && !grid.curBoxIndex; steps++) stage.step();
    // The first box is done after three pieces, the tapped one among them. Had the fill overlooked
    // it, more than three would have left the columns.
    expect([grid.curBoxIndex, before - grid.inRows().length, grid.slots.pieces]).toEqual([1, 3, []]);
  });

  test('a double tap that ends a swap takes no piece', () => {
    const { grid, root, tap } = begin(bundle, name, kind);
    const pair = [grid.columns[0][0], grid.columns[1][0]];
    root.onClickChangePos();
    tap(0, 0);
    // The first of these taps completes the swap; the second is part of the same double tap and
    // must not send the piece off.
    for (let taps = 0; taps < 2; taps++) tap(0, 1);
    expect([grid.columns[1][0], grid.columns[0][0], grid.slots.pieces]).toEqual([...pair, []]);
  });

  test('a piece that is dragged onto another one is swapped with it, whether it was chosen before or not', () => {
    for (const isChosen of [false, true]) {
      const { logic, grid, root, tap } = begin(bundle, name, kind);
      const pair = [grid.columns[0][0], grid.columns[1][0]];
      const [from, to] = [0, 1].map((y) => logic.field.cellNode({ x: 0, y }));
      root.onClickChangePos();
      if (isChosen) tap(0, 0);
      // Lets the time of a double tap go by, so that the drag is not taken for the second half of
      // the tap before it.
      stage.run(0.4);
      touch(from, { x: 0, y: 0 }, from.toLocal(to.worldPlace));
      expect([grid.columns[1][0], grid.columns[0][0], logic.isChangePos]).toEqual([...pair, false]);
    }
  });

  test('a piece that is let go beside the grid is chosen for no swap', () => {
    const { logic, grid, root, tap } = begin(bundle, name, kind);
    const pair = [grid.columns[0][0], grid.columns[1][0]];
    root.onClickChangePos();
    // The finger is let go 200 above the first cell, outside the grid.
    const drag = () => touch(logic.field.cellNode({ x: 0, y: 0 }), { x: 0, y: 0 }, { x: 0, y: 200 });
    for (let times = 0; times < 2; times++) {
      drag();
      stage.run(0.4);
    }
    tap(0, 0);
    drag();
    tap(0, 1);
    // The pair has changed places: the drags chose nothing, the tap then chose the first piece,
    // and the drag after it did not undo that.
    expect([grid.columns[1][0], grid.columns[0][0]]).toEqual(pair);
  });

  test('a tap that slides over the rim of its cell chooses that one alone', () => {
    const { logic, grid, root } = begin(bundle, name, kind);
    const first = grid.columns[0][0];
    const { x, y } = logic.field.layout.middleOf({ x: 0, y: 0 });
    const rim = x + logic.field.layout.cellWidth / 2;
    root.onClickChangePos();
    // The finger comes down 10 inside the rim and goes up 10 beyond it, over the neighbouring
    // cell. The swap must still be waiting for its second piece.
    touch(logic.field.mapNode, { x: rim - 10, y }, { x: rim + 10, y });
    expect([grid.columns[0][0], logic.isChangePos]).toEqual([first, true]);
  });

  test('a tap is too early while a piece only passes through the last free slot', () => {
    const { grid, tap } = begin(bundle, name, kind);
    // Kind 99 suits no box, so the four misfits stay and leave one of the five slots free.
    for (let misfits = 0; misfits < 4; misfits++) grid.slots.put({ kind: 99 });
    grid.boxes[0] = grid.columns[0][0].kind;
    // The wanted piece takes that free slot on its way to the box. The second tap follows before
    // it has gone on, and is answered with notYet instead of a loss.
    const isTooEarly = [0, 1].map((column) => {
      tap(0, column);
      return LevelRoot.inst.root.child('notYet') !== undefined;
    });
    expect(isTooEarly).toEqual([false, true]);
  });

  test('five misfits offer a revive, which opens the sixth slot; a sixth loses for good', () => {
    const { told, grid, root, tap } = begin(bundle, name, kind);
    const [revive, fail] = [vi.spyOn(MainUIUtils, 'showGameFailRevive'), vi.spyOn(MainUIUtils, 'showGameFail')];
    // The window is kept from opening, as the test sends the revive event itself.
    revive.mockImplementation(() => {});
    // No piece on the board suits such a box, so five taps fill the five slots.
    grid.boxes[0] = 99;
    for (const column of [0, 1, 2, 3, 4]) tap(0, column);
    stage.run(1.5);
    expect([revive.mock.calls.length, fail.mock.calls.length]).toEqual([1, 0]);
    LevelOutcome.open();
    App.inst.dispatchEventWith(EventDef.GameRevive);
    root.onClickAddPos();
    // The revive has opened the sixth slot already, so the tool has none left to add.
    expect(told).toEqual(['没有可增加位置了']);
    tap(0, 0);
    stage.run(1.5);
    // The second loss goes straight to the fail window, with no further offer.
    expect([revive.mock.calls.length, fail.mock.calls.length]).toEqual([1, 1]);
  });
});

test('a tap right after a fill takes the piece that is seen, and a second fill is refused after its video', () => {
  const { told, grid, root, tap } = begin(fruit, 'bundleFruit', GameTypeDef.FruitPackage);
  // Finds a column with a front piece that the box wants, so that the piece would go to the box
  // without staying in a slot.
  const column = grid.columns.findIndex(([{ kind }]) => kind === grid.wanted);
  root.onClickSendBox();
  root.onClickSendBox();
  tap(0, column);
  expect(grid.slots.pieces).toEqual([]);
  // Both fills ask for their video, and the refusal of the second comes only after that.
  expect(told).toEqual(['水果装箱装满', '水果装箱装满', '当前无法使用该功能!']);
});

test('the first column to be emptied is pointed out as a way for those beside it, and no other one', () => {
  const { logic, grid, tap } = begin(fruit, 'bundleFruit', GameTypeDef.FruitPackage);
  const isSaid = () => !!logic.field.node.child('remark');
  const said = [2, 4].map((column) => {
    // Leaves one piece, so that the next tap empties the column.
    grid.columns[column].splice(1);
    const before = isSaid();
    tap(0, column);
    const after = isSaid();
    // Gives the first remark time to go, or it would be mistaken for one about the other column.
    stage.run(3);
    return [before, after];
  });
  expect(said).toEqual([
    [false, true],
    [false, false],
  ]);
});

test('the last free place glows on while a wanted chick passes through it, and once it is taken while the trucks change', () => {
  const { logic, grid, root, tap } = begin(chicks, 'bundleChick', GameTypeDef.ChickPackage);
  const places = logic.node.find('board/topRoot')!.children;
  // Gives the indices of the glowing places; 4 is the fifth and last.
  const glowing = () => places.flatMap((place, i) => (place.child('alarm')!.active ? [i] : []));
  for (let misfits = 0; misfits < 4; misfits++) grid.slots.put({ kind: 99 });
  grid.boxes[0] = grid.columns[0][0].kind;
  tap(0, 0);
  const passed = glowing();
  stage.run(2);
  // The fill completes the first truck. The tap 0.8 seconds later falls into the change, so its
  // piece stays in the last slot and fills it.
  root.onClickSendBox();
  stage.run(0.8);
  tap(0, 1);
  expect([passed, glowing(), grid.slots.isFull]).toEqual([[4], [4], true]);
});

test('a fill that is paid while the next car rolls in waits for it; after the last one nobody is left to count', () => {
  const { logic, grid, root } = begin(cars, 'bundleGetIntoCar', GameTypeDef.GetIntoCar);
  // Fills every car in turn. The next press follows at the very step in which the index moves on,
  // while the new car is still rolling in, and the limit of 600 steps ends a wait that leads
  // nowhere.
  for (const car of grid.boxes.keys()) {
    root.onClickSendBox();
    for (let steps = 0; steps < 600 && grid.curBoxIndex === car; steps++) stage.step();
  }
  const count = logic.node.find('board/showLabel')!.first(Label)!.text;
  expect([grid.isWon, count]).toEqual([true, '剩余殿下：0']);
});

test('auto-play wins a stage, and goes on for ever in an endless one', () => {
  // Set before the stage is entered, and left on for the endless one further down.
  GamingUINew.autoMode = true;
  const plain = begin(fruit, 'bundleFruit', GameTypeDef.FruitPackage);
  for (let seconds = 0; seconds < 90 && !plain.grid.isWon; seconds++) stage.run(1);
  expect(plain.grid.isWon).toBe(true);

  // Six pairs of a kind and 1, from [1, 1] to [6, 1].
  const levelConfig = [1, 2, 3, 4, 5, 6].map((kind) => [kind, 1]);
  const endless = packingBundle(game, { 1: { isUnlimited: true, levelConfig } }, fruitStage);
  const { logic, grid } = begin(endless, 'bundleFruit', GameTypeDef.FruitPackage);
  stage.run(60);
  // An index above 6 lies beyond the six pairs of the list, so the stage has gone on by itself.
  expect(grid.curBoxIndex).toBeGreaterThan(6);
  expect(logic.isGameOver).toBe(false);
  expect(logic.node.find('board/showLabel')!.active).toBe(false);
});
