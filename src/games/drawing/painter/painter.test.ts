/*
 * Plays painter levels through tryLevel and checks the ending, the counts of moves and painted
 * cells, the notice about waiting and the blinking of bare tiles. Most cases share one small
 * floor, and the solutions mix named moves with raw drags, whose timing decides whether a swipe
 * falls into a running slide.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Node, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { painterLevel, words } from './level';
import { PainterGameLogic } from './PainterGameLogic';
import { PainterGridNodeLogic } from './PainterGridNodeLogic';

/**
 * Nine cells can be painted. From the upper left, Right paints the top line, making 5, Down adds
 * one and Left three more, up to the obstacle.
 */
const floor = ['.....', '#....'];
const drag = (...way: Spot[]): Move => ({ drag: [[0, 0], ...way] });
/**
 * Begins at once and lasts 0.02 seconds, so a second flick comes while the first slide is still
 * under way.
 */
const flick = (to: Spot): Move => ({ drag: [[0, 0], to], at: 0, for: 0.02 });

// The start counts as painted before any move, which is why the swipe that is too short still ends
// with 1. An undefined win means that the level is still open.
test.each<[string, Solution, moves: number, painted: number, win: boolean | undefined]>([
  ['all painted with moves to spare', ['Right', 'Down', 'Left'], 3, 9, true],
  ['a bump costs a move, and the last move may win', ['Down', 'Right', 'Down', 'Left'], 4, 9, true],
  ['wet paint counts once', ['Right', 'Left', 'Right', 'Down'], 4, 6, false],
  ['a short swipe is none', [drag([45, 0])], 0, 1, undefined],
  ['one touch is one move', [drag([300, 0], [300, -300])], 1, 5, undefined],
  ['a swipe during a slide is dropped', [flick([60, 0]), flick([0, -60])], 1, 5, undefined],
])('%s', (_name, solution, moves, painted, win) => {
  // Kept outside the builder so that the logic's counters can be read once the trial is over.
  let made!: Node;
  const level = () => (made = painterLevel({ yard: 'garden', floor, start: { x: 0, y: 0 }, moves: 4 }));
  expect(tryLevel({ kind: GameTypeDef.Painter, folder: 'painter', level, solution, words, seconds: 1 }).win).toBe(win);
  const { currMoveTime, currPaintNum } = made.get(PainterGameLogic)!;
  expect([currMoveTime, currPaintNum]).toEqual([moves, painted]);
});

test('a single tile left bare is one too many', () => {
  const level = () => painterLevel({ yard: 'garden', floor: ['..', '#.'], start: { x: 0, y: 0 }, moves: 2 });
  const play = (solution: Solution) =>
    tryLevel({ kind: GameTypeDef.Painter, folder: 'painter', level, solution, words, seconds: 1 }).win;
  // Right leaves one of three cells bare with a move in hand, so nothing is decided yet; Down then
  // paints it with the last move.
  expect([play(['Right']), play(['Right', 'Down'])]).toEqual([undefined, true]);
});

test.each<[Solution, boolean]>([
  [[flick([60, 0]), flick([0, -60])], true],
  [['Right', 'Down'], false],
])('a swipe during a slide is told to wait, a later one not (%#)', (solution, told) => {
  // Named moves wait half a second after each drag, by which time the slide is over; the flicks
  // leave no such pause.
  const level = () => painterLevel({ yard: 'garden', floor, start: { x: 0, y: 0 }, moves: 4 });
  tryLevel({ kind: GameTypeDef.Painter, folder: 'painter', level, solution, words, seconds: 0.1 });
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('tiles left bare blink twice: more flashes can make people ill', () => {
  // With a single move, Right paints the top line and the level is lost with four tiles bare.
  const level = () => painterLevel({ yard: 'garden', floor, start: { x: 0, y: 0 }, moves: 1 });
  tryLevel({ kind: GameTypeDef.Painter, folder: 'painter', level, solution: ['Right'], words, seconds: 1 });
  const tiles = LevelRoot.inst.root.all(PainterGridNodeLogic);
  const bare = tiles.find(({ isObstacle, isPinted }) => !isObstacle && !isPinted)!.node;
  const seen = Array.from({ length: 90 }, () => {
    stage.step();
    return bare.opacity;
  });
  // Counts the dips: a value below the one before and not above the next. A tile that stays dark
  // for several frames counts once, and the first and last samples cannot count, as a neighbour is
  // undefined.
  expect(seen.filter((now, i) => now < seen[i - 1] && now <= seen[i + 1])).toHaveLength(2);
});
