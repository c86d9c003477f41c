/*
 * Tests the three kinds of duel: counting, cats and mouse, and circling. Most tests start a small
 * level through play, which turns short move words into taps, and then read the outcome or look
 * into the live nodes through root(). Since the level stays up after play, a test can go on
 * touching it with stage.finger and let time pass with stage.run. A few tests call the rules or
 * the board maker directly.
 */
import { describe, expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import type { CircleLevel } from '../common/circleCat/board';
import { CatchSDBox } from '../common/circleCat/CatchSDBox';
import { countToPlay } from '../common/counting/rule';
import { Tally } from '../common/counting/Tally';
import { tapOn } from '../common/turns/touch';
import { type CatMouseLevel, catMouseWords } from './catMouse/level';
import { CatNodeLogic } from './catMouse/pieces';
import { TwoPersonGameGameLogic } from './catMouse/TwoPersonGameGameLogic';
import { boardOf } from './circle/boards';
import { CatchSDPlayer } from './circle/CatchSDGameLogic';
import { type DuelLevel, twoPersonLevel } from './level';
import levels from './levels.json';
import type { CountLevel } from './scenes/level';
import { TwoPersonGameEvent } from './TwoPersonGameEvent';

const root = () => LevelRoot.inst.levelNode!;
/**
 * The result is true for a win, false for a loss and undefined while the duel is still open, so
 * toBe(undefined) checks that nothing has been decided.
 */
const play = (level: DuelLevel, solution: Solution, words: (move: string) => Solution, seconds = 4) =>
  tryLevel({
    kind: GameTypeDef.TwoPersonGame,
    folder: 'twoPersonGame',
    level: () => twoPersonLevel(level, 21030),
    solution,
    words,
    seconds,
  }).win;

describe('counting', () => {
  test.each([
    [10, true, 2],
    [8, true, 'drawn'],
    [1, false, 1],
    [2, false, 1],
    [3, false, 2],
    [4, false, 'drawn'],
    [5, false, 1],
    [6, false, 2],
  ])('with %i left (last one wins: %s) the computer plays %s', (left, lastWins, count) => {
    // The draw is fixed to the first and then to the last count: a reckoned answer ignores it, so
    // both agree, while a drawn one gives 1 and 3. Where the last one wins, the computer leaves
    // multiples of 4, as with 10 - 2 = 8. Where it loses, it reckons in rounds of 3 although 3 may
    // be played, so from 5 it plays 1 and leaves 4.
    const counts = [0, 2].map((drawn) => countToPlay(left, { counts: [1, 2, 3], lastWins }, () => drawn));
    expect(counts).toEqual(count === 'drawn' ? [1, 3] : [count, count]);
  });

  const press = (count: string): Solution => tapOn(root().find(`keys/key${count}`)!);
  // Long enough for the computer to answer before the next press.
  const turn = { wait: 4 };
  const manners = [
    ['picnic', 'pile', true],
    ['picnic', 'each', true],
    ['picnic', 'all', true],
    ['melon', 'pile', false],
    ['tiger', 'pile', false],
    ['tiger', 'each', false],
    ['boat', 'each', false],
    ['jack', 'all', false],
    ['slap', 'all', false],
  ] as const;

  test.each(manners)('%s, %s: the last unit decides, and doubled presses play once', (scene, hand, lastWins) => {
    // The first press leaves 2 of 4. Where the last one wins, the computer takes both and the
    // player loses; otherwise it takes 1, and the one still left keeps the duel open.
    const level: CountLevel = { scene, hand, lastWins, amount: 4, most: 2, across: 3 };
    // The second press comes while the hand is out. The computer answers 2 where the last one wins, else 1.
    expect(play(level, ['2', '1', turn], press)).toBe(lastWins ? false : undefined);
    expect(root().get(Tally)!.left).toBe(lastWins ? 0 : 1);
    // More than is left plays what is left.
    expect(play({ ...level, amount: lastWins ? 1 : 4 }, lastWins ? ['2'] : ['2', turn, '2'], press)).toBe(lastWins);
    // The count runs down to 0 or up to the amount: 0/1 after the single thing, 0/4 or 4/4 after a
    // duel of four.
    expect(root().find('count/numTip')!.get(Label)!.text).toMatch(/^(0\/[14]|4\/4)$/);
  });

  test('who reaches for a thing is shown the keys that take it, and the hand goes on', () => {
    play({ scene: 'picnic', hand: 'pile', lastWins: true, amount: 9, most: 2, across: 3, guide: true }, [], press);
    const { x, y } = root().child('pile')!.children[4].worldPlace;
    stage.finger().down(x, y).up();
    stage.run(0.1);
    // Only a tenth of a second has passed, so the key is caught while it is still swollen.
    expect(root().find('keys/key1/title')!.scaleX).toBeGreaterThan(1.1);
    expect(root().child('hand')).toBeDefined();
  });

  test.each(['pile', 'each'] as const)('%s: a press before the computer has opened is dropped', (hand) => {
    play({ scene: 'picnic', hand, lastWins: true, amount: 9, most: 2, across: 3, aiFirst: true }, ['2'], press);
    // 9 is a multiple of 3, so the computer's opening is drawn and may be 1 or 2. Had the press of
    // 2 counted as well, at least 3 would have been played.
    expect(root().get(Tally)!.played).toBeOneOf([1, 2]);
    expect(root().find('seats/player')!.first(Label)!.text).toBe('我方：操作中\n拿到皇冠就赢');
  });
});

describe('cats and mouse', () => {
  /** A row 0–1–2–3 with the exit 4 behind 3, and 5 beside 2. */
  const board = (cats: number[], mouse: number): CatMouseLevel => ({
    cast: 'cats',
    places: [
      [-240, 100],
      [0, 100],
      [240, 100],
      [240, -150],
      [240, -400],
      [0, -150],
    ],
    links: [
      [0, 1],
      [1, 2],
      [2, 3],
      [2, 5],
    ],
    exits: [[3, 4]],
    mouseWays: [[1], [2, 0], [3, 1, 5], [4, 2], [3], [2]],
    cats,
    mouse,
  });

  // In the first case the cat goes from 2 to 1, the only way out of 0. In the second the mouse
  // runs from 2 by 3 to the exit, which a cat on 4 prevents in the third. In the last the cat on 2
  // drives the mouse from 1 into 0, and the step to 1 shuts it in.
  test.each([
    ['a mouse without a free way is caught', [2], 0, ['2>1'], true],
    ['it leaves from before a free exit', [0], 2, ['0>1'], false],
    ['a cat on the exit keeps it in', [0, 4], 2, ['0>1'], undefined],
    ['it flees into a dead end without thinking', [5], 1, ['5>2', '2>1'], true],
  ] as const)('%s', (_, cats, mouse, moves, win) => {
    expect(play(board([...cats], mouse), moves, catMouseWords)).toBe(win);
  });

  test('who taps a place first is shown the cats, and who drags one there is told to tap', () => {
    play(board([5], 1), [], catMouseWords, 1);
    const { catNodeArr, posNode } = root().get(TwoPersonGameGameLogic)!;
    const [cat, place] = [catNodeArr[0], posNode.children[2]].map(({ worldPlace }) => worldPlace);
    // The swelling is measured against the scale the figure had before the tap, so its own size
    // and the way it faces don't matter.
    const look = catNodeArr[0].get(CatNodeLogic)!.skeleton.node;
    const { scaleX } = look;
    stage.finger().down(place.x, place.y).up();
    stage.run(0.1);
    expect(look.scaleX / scaleX).toBeGreaterThan(1.1);
    stage.finger().down(cat.x, cat.y).move(place.x, place.y).up();
    stage.run(0.6);
    expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('点一下');
  });

  test('a cat goes one way at a time, and only while the board is open', () => {
    // Keeps only the first two steps of each move's taps, so the next move follows without the
    // rest of the word.
    const taps = (move: string) => catMouseWords(move).slice(0, 2);
    play(board([5], 1), ['5>0', '5>2', '2>3'], taps, 3);
    // 1 marks the mouse and 2 the cat. The move 5>0 has no link and is refused, 5>2 is made and
    // drives the mouse from 1 to 0, and 2>3 comes too early and is dropped.
    expect(root().get(TwoPersonGameGameLogic)!.posArr.slice(0, 6)).toEqual([1, 0, 2, 0, 0, 0]);
  });

  test('a whole turn, with both hands there and back, takes less than three seconds', () => {
    const ends: number[] = [];
    App.inst.on(TwoPersonGameEvent.MoveMouseOver, () => ends.push(stage.now), ends);
    const level = (levels as Record<string, CatMouseLevel & { solution: Solution }>)[21002];
    expect(play(level, level.solution, catMouseWords)).toBe(true);
    // The event ends each of the mouse's moves, so the time between the first two holds one whole
    // turn of both sides, in milliseconds.
    expect(ends[1] - ends[0]).toBeLessThan(3000);
  });
});

describe('circling', () => {
  const block = (cell: string): Solution => tapOn(root().first(CatchSDBox)!.node.children[Number(cell)]);
  /** The runner's neighbours are 17, 18, 23, 25, 31 and 32. */
  const board: CircleLevel = {
    ground: 'meadow',
    rows: 7,
    cols: 7,
    start: 24,
    obscaleCount: 0,
    stones: [17, 18, 23, 31],
  };

  // The board leaves the runner two ways, 25 and 32. Blocking 32 sends it to 25, which is beside
  // hole 26 in one case and is itself the hole in another. From start 8 the stones and the block
  // on 16 leave only 7, a cell on the left edge.
  test.each([
    ['the last way is closed', { stones: [17, 18, 23, 31, 32] }, '25', true],
    ['the runner ends beside a hole', { holes: [26] }, '32', false],
    ['the runner steps into a hole', { holes: [25] }, '32', false],
    ['the runner ends on the edge', { start: 8, stones: [1, 2, 9, 15] }, '16', false],
    ['the runner has only moved', {}, '32', undefined],
  ])('%s', (_, more, cell, win) => {
    expect(play({ ...board, ...more }, [cell], block)).toBe(win);
  });

  // Above the runner lies a cell from which it can leave by the first row.
  test.each([
    ['one of two ways out is shut', '# * . # #', '#', 'sure'],
    ['a single way out can wait', '# . # # #', '*', 'sure'],
    ['a block elsewhere leaves two ways out', '# . . # #', '*', 'lost'],
    ["a hole can't be shut", '# . O # #', '*', 'lost'],
  ])('a drawn board: %s', (_, firstRow, beside, fate) => {
    // Here @ is the runner, # a stone, O a hole and * the cell to be blocked. The only free cell
    // beside the runner, in the second row, touches the second and third cells of the first row,
    // so those two are the possible ways out.
    const rows = `${firstRow}\n # . # # #\n# # @ ${beside} #\n # # # # #\n# # # # #`;
    const draw = () => boardOf({ idea: 'a trial', hint: '', rows });
    if (fate === 'sure') expect(draw).not.toThrow();
    else expect(draw).toThrow('can be lost');
  });

  test('who comes beside a hidden cell rides off on what stands there', () => {
    play({ ...board, holes: [26] }, ['32'], block);
    stage.run(0.5);
    expect(root().find('runner/scooter26')!.worldPlace.x).toBeGreaterThan(750);
  });

  test.each([
    ['can get away', {}, '3', 'daiji'],
    ['is shut in, though it can still move', {}, '26', 'jinzhang'],
  ])('one sees whether the runner %s', (_, more, cell, motion) => {
    // The stones leave a corridor from 24 by 25 to 26 and the edge. A block on 3 leaves it open;
    // one on 26 shuts the runner in, although it can still step to 25.
    play({ ...board, stones: [17, 18, 19, 23, 31, 32, 33], ...more }, [cell], block);
    expect(root().first(CatchSDPlayer)!.skeleton.playing()).toBe(motion);
  });

  test('the turn ends when the runner stands, however quick the hand is', () => {
    const told: string[] = [];
    for (const type of [TwoPersonGameEvent.FillBoxCatMoveFinish, EventDef.GameOver])
      App.inst.on(type, () => told.push(type), told);
    play({ ...board, start: 8, stones: [1, 2, 9, 15] }, ['16'], block);
    // Comparing the whole list checks the order and also that each event comes just once.
    expect(told).toEqual([TwoPersonGameEvent.FillBoxCatMoveFinish, EventDef.GameOver]);
  });

  test.each([
    ['a fingertip rolls off a cell', 8, 1],
    ['a finger is dragged off a cell', 60, 0],
  ])('%s', (_, way, count) => {
    play(board, [], block, 0.5);
    const { cells } = root().first(CatchSDBox)!;
    const { x, y } = cells[3].node.worldPlace;
    // Starts the touch well above the cell's middle, near its rim, so that a roll of 8 can leave
    // the cell while still counting as a tap.
    const rim = y + 0.62 * cells[3].node.width;
    stage
      .finger()
      .down(x, rim)
      .move(x, rim + way)
      .up();
    stage.run(3);
    // The four stones the board begins with don't count as selected, so 0 means that nothing was
    // set.
    expect(cells.filter(({ isSelected }) => isSelected)).toHaveLength(count);
  });

  test('two fingers at once set one obstacle', () => {
    play(board, [], block, 0.5);
    const { cells } = root().first(CatchSDBox)!;
    const fingers = [3, 45].map((cell, id) =>
      stage.finger(id).down(cells[cell].node.worldPlace.x, cells[cell].node.worldPlace.y),
    );
    // Both fingers are down in the same step before either is lifted, so the second touch meets a
    // board on which no obstacle has been set yet.
    stage.step();
    for (const finger of fingers) finger.up();
    stage.run(3);
    expect(cells.filter(({ isSelected }) => isSelected)).toHaveLength(1);
  });
});
