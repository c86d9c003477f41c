/*
 * Plays small levels, and the finished ones from levels.json, through the real game logic and
 * checks what comes of it. Most cases go through `play`, which builds one board with a fixed
 * straight pipe and one bend, runs a list of moves and returns the outcome with the live
 * components. The tests cover winning and losing, joining, turning and dropping pipes, the
 * remarks, the hint of the valve, and two properties of the finished levels.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { tubeRescueLevel, tubeWords } from './level';
import levels from './levels.json';
import { routesOf } from './routes';
import { cellSpot, type Pipe, side, TubeItemRotaType, type TubeLevel, TubeOutDirType, trayY } from './TubeDef';
import { TubeItemLogic } from './TubeItemLogic';
import { TubeRescueGameLogic } from './TubeRescueGameLogic';

const { 不可旋转: never, 可旋转1次: once, 可任意旋转: freely } = TubeItemRotaType;
/**
 * The tap is cell 12 and the stone cell 35. With `straight` fixed in cell 13, the water arrives at
 * cell 14 from the left.
 */
const wall = ['......', '......', 'T.....', '......', '......', '.....#'];
const straight: Pipe = { type: 0, rota: 1, cell: 13 };
/**
 * The bend is the only pipe in the tray, so it lies in the middle, at x = 0.
 */
const lay = (cell: number): Move => ({ drag: [[0, trayY], cellSpot(cell)] });
const turn: Move[] = [{ tap: cellSpot(14), times: 2 }, { wait: 0.35 }];

const game = { kind: GameTypeDef.TubeRescue, folder: 'tubeRescue', words: tubeWords };

/** A bend at cell 14 that opens left and down would pour into the tub. */
function play(bend: Omit<Pipe, 'type'>, solution: Move[], seconds = 10, tub = 2) {
  // Set when `tryLevel` calls `level`, so it can be read only after the trial. The bend is second
  // in `pipes` and therefore second among the `TubeItemLogic` components.
  let root!: Node;
  const level = () => (root = tubeRescueLevel({ wall, tub, pipes: [straight, { type: 1, ...bend }] }));
  const { win } = tryLevel({ ...game, level, solution, seconds });
  return { win, logic: root.get(TubeRescueGameLogic)!, bend: root.all(TubeItemLogic)[1] };
}

// `undefined` means neither won nor lost: 10 seconds are twice the clock, so it would have run out
// had it been started. The bend pours down column 2, which misses a tub in column 4.
test.each<[string, Move[], number, boolean | undefined]>([
  ['the tub fills', [lay(14), 'start'], 2, true],
  ['no clock runs before the start', [lay(14)], 2, undefined],
  ['water in the wrong place lets the time run out', [lay(14), 'start'], 4, false],
])('%s', (_, solution, tub, win) => {
  expect(play({ rota: 4, turns: never }, solution, 10, tub).win).toBe(win);
});

// Orientation 4 leads the water down and 3 leads it up. Orientation 1 has no opening on the left,
// so the water stops at the end of the straight pipe, 39 short of the centre of cell 14.
test.each([
  [4, 2, [0, -65]],
  [3, 2, [0, 65]],
  [1, 1, [-39, 0]],
])('a bend in orientation %i: %i pipes are joined, however often the key is pressed', (rota, joined, [dx, dy]) => {
  const { logic } = play({ rota, cell: 14 }, ['start', 'start'], 1);
  const [x, y] = cellSpot(14);
  expect(logic.socketItemArr).toHaveLength(joined);
  expect(logic.waterCtrl.boxPos).toEqual({ x: x + dx, y: y + dy });
});

// The orientation wraps after 4: two turns lead over 1 to 2, and a single one stops at 1.
test.each([
  [freely, 2],
  [once, 1],
  [never, 4],
  [undefined, 4],
])('two double taps on a bend that turns by rule %s', (turns, rota) => {
  expect(play({ rota: 4, turns, cell: 14 }, [...turn, ...turn], 0.1).bend.curRotaType).toBe(rota);
});

// In a place x is the row and y the column, so { x: 2, y: 2 } is cell 14, where the pipe came
// from. The node has to return as well as the data.
test.each([
  ['the first cell', 0, { x: 0, y: 0 }],
  ['a stone', 35, { x: 2, y: 2 }],
  ['the tap', 12, { x: 2, y: 2 }],
  ['another pipe', 13, { x: 2, y: 2 }],
])('a pipe dropped on %s', (_, cell, place) => {
  const { bend } = play({ rota: 4, turns: freely, cell: 14 }, [{ drag: [cellSpot(14), cellSpot(cell)] }], 0.5);
  expect(bend.curItemPos).toEqual(place);
  expect([bend.node.x, bend.node.y]).toEqual(cellSpot(6 * place.x + place.y));
});

// The first drag is accepted and makes cell 20 the new home; the second ends on the stone. The
// pipe must return to row 3, column 2, not to cell 14.
test('a refused pipe goes back to the cell from which it was lifted', () => {
  const moves = [
    [14, 20],
    [20, 35],
  ].map((way) => ({ drag: way.map(cellSpot) }));
  expect(play({ rota: 4, turns: freely, cell: 14 }, moves, 0.5).bend.curItemPos).toEqual({ x: 3, y: 2 });
});

test.each<[string, Move[], string | undefined]>([
  ['says so', [], '灰色管道不能动'],
  ['is silent again with the next touch', [lay(14)], undefined],
  ['says nothing once the water runs', ['start', { tap: cellSpot(13) }], undefined],
])('a fixed pipe that is touched %s', (_, solution, word) => {
  play({ rota: 4, turns: never }, [{ tap: cellSpot(13) }, ...solution], 0.2);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('no water splashes over the wall to the chute: every loose pipe is needed', () => {
  const data = (levels as Record<number, TubeLevel>)[214311];
  const { solution = [] } = data;
  const drags = solution.filter((move) => typeof move === 'object' && 'drag' in move);
  const wins = drags.map((drag) => {
    // Compared by identity, so exactly one drag is dropped and the taps that follow it stay in.
    const less = solution.filter((move) => move !== drag);
    return tryLevel({ ...game, level: () => tubeRescueLevel(data), solution: less, seconds: 10 }).win;
  });
  expect(wins).toEqual([false, false, false, false]);
});

test('no water of a solution falls across a pipe', () => {
  const crossed = Object.entries(levels as unknown as Record<number, TubeLevel>).filter(([, { wall, pipes }]) => {
    const laid = pipes.map((pipe) => {
      const [cell, rota] = pipe.goal ?? [pipe.cell!, pipe.rota];
      return { type: pipe.type, cell, rota };
    });
    // With no loose pipes allowed there is nothing to branch on, so the list holds exactly one
    // route.
    const [{ cell, dir }] = routesOf(wall, laid, 0);
    // Starts in the cell that the water enters on leaving the last pipe, then goes down a row at a
    // time until it meets a sign, a pipe or the end of the wall.
    let below = cell + (dir === TubeOutDirType.Left ? -1 : dir === TubeOutDirType.Right ? 1 : side);
    while (wall.join('')[below] === '.' && !laid.some((pipe) => pipe.cell === below)) below += side;
    return laid.some((pipe) => pipe.cell === below);
  });
  expect(crossed.map(([number]) => number)).toEqual([]);
});

test('no pipe is moved while the water pours', () => {
  expect(play({ rota: 4, turns: freely }, ['start', { wait: 1 }, lay(14)], 0.1).bend.node.y).toBe(trayY);
});

test('nor on its way through the pipes; one that is held goes back', () => {
  const out = [14, 20].map(cellSpot);
  const { bend } = play({ rota: 4, turns: freely, cell: 14 }, ['start', { drag: out, for: 0.1 }], 1);
  expect([bend.node.x, bend.node.y]).toEqual(out[0]);

  // The finger is led by hand here, because the water has to start while the pipe is still held.
  // The bend must be back in cell 14 and count as joined, which makes two pipes.
  const held = play({ rota: 4, turns: freely, cell: 14 }, [], 0.1);
  const [from, to] = out.map(([x, y]) => held.logic.node.toWorld({ x, y }));
  const finger = stage.finger().down(from.x, from.y).move(to.x, to.y);
  stage.step();
  finger.move(to.x, to.y - 1);
  stage.step();
  held.logic.clickBtnStart();
  finger.up();
  stage.run(1);
  expect([held.bend.node.x, held.bend.node.y, held.logic.socketItemArr.length]).toEqual([...out[0], 2]);
});

// The pair tells whether the start key and the loose pipe are enlarged, in that order, just after
// a tap on the tap's cell. With the tub in column 3 the water runs through the bend but misses, so
// the pipe is still the one shown.
test.each<[string, Move[], boolean[], number?]>([
  ['shows the loose pipe', [], [false, true]],
  ['shows it as long as the water would miss it', [lay(20)], [false, true]],
  ['shows it where the water would run through it beside the tub', [lay(14)], [false, true], 3],
  ['shows the key once the water would run through it into the tub', [lay(14)], [true, false]],
  ['does nothing once the water runs', ['start', { wait: 0.3 }], [false, false]],
])('the valve %s', (_, before, hops, tub) => {
  const { logic, bend } = play({ rota: 4, turns: never }, [...before, { tap: cellSpot(12) }], 0.05, tub);
  expect([logic.node.find('keys/btnStart')!, bend.node].map(({ scale }) => scale > 1)).toEqual(hops);
});
