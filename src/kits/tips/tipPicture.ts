import type { ToneName } from '../../art/drawing/palette';
import { assign, component, Mask, type Node, node } from '../../engine';
import { wayFromStart } from '../../flow/windows/wayFromStart';
import type { Solution, Spot } from '../replay/solution';
import { FillScreen } from '../screen/fillScreen';
import { FitBoard, playArea, ScreenLayout, TakesPlayArea } from '../screen/playArea';
import { ring, type Step, stepMarks, stepsOf } from './solutionMarks';
import { stillOf } from './stillOf';

/** The part of a level that lies between the keys, in the level's space, on the shortest screen. */
const board = { y: -12, width: 750, height: 1004 };
/** The picture's place in the tip window. */
export const size = { width: 550, height: 736 };
/** Room for the count of the steps. */
const belowPart = 66;

/** A board that grows with the screen has to be seen whole too. */
function shownHeight(level: Node): number {
  const grows = level.first(FitBoard) || level.get(ScreenLayout) || level.get(TakesPlayArea);
  return (grows ? playArea() : board).height;
}

/** A tip stands on the middle of its lower edge. */
export function framed(level: Node, still: Node, ...marks: Node[]): Node {
  const scale = size.height / shownHeight(level);
  if (!level.get(FillScreen)) assign(still, { x: 0, y: 0 });
  return node('tip', {}, [
    node('frame', { y: size.height / 2, size: [Math.min(size.width, board.width * scale), size.height] }, [
      component(Mask, { corners: [30, 30] }),
      node('view', { y: -board.y * scale, scale }, [still, marks]),
    ]),
  ]);
}

/** Lets a tip also show what lies below the screen at the start, down to this height. */
export function deepened(tip: Node, level: Node, bottom: number): Node {
  const top = board.y + shownHeight(level) / 2;
  const scale = size.height / (top - bottom);
  const frame = tip.child('frame')!;
  frame.width = Math.min(size.width, board.width * scale);
  assign(frame.child('view')!, { y: (-(top + bottom) / 2) * scale, scale });
  return tip;
}

/** Lets a tip show one part of the level alone, as large as it can, above the count of its steps. */
export function closeUp(tip: Node, level: Node, part: Node): Node {
  const { x, y, width, height } = part.worldBox();
  const middle = level.toLocal({ x: x + width / 2, y: y + height / 2 });
  const scale = Math.min(size.width / width, (size.height - belowPart) / height);
  const frame = tip.child('frame')!;
  assign(frame, { width: scale * width, height: scale * height + belowPart });
  assign(frame.child('view')!, { x: -middle.x * scale, y: belowPart / 2 - middle.y * scale, scale });
  return tip;
}

/** Below this tip the window tells whoever has moved already to begin anew. */
export const asWay = (tip: Node): Node => assign(tip, { name: wayFromStart });

/**
 * A small copy of a level as it stands, with its solution on top. Take it before the player has changed anything: the
 * solution begins at the beginning.
 */
export const tipPicture = (level: Node, solution: Solution, words?: (move: string) => Solution): Node =>
  stepsPicture(level, stepsOf(solution, words));

export function stepsPicture(level: Node, steps: readonly Step[]): Node {
  const { x, y, scaleX, scaleY } = level;
  const seenAt = (spot: Spot): Spot =>
    level.get(FillScreen) ? [x + scaleX * spot[0], y + scaleY * spot[1]] : [spot[0], spot[1]];
  // A start key below the board speaks for itself.
  const lowest = board.y - shownHeight(level) / 2 + 24;
  const seen = steps.filter(({ taps, ways }) => !taps || seenAt(ways[0][0])[1] > lowest);
  const tip = framed(level, stillOf(level), stepMarks(seen, seenAt));
  return steps.length > 1 ? asWay(tip) : tip;
}

/** Where a way begins here, it has this colour. */
export interface ColouredStart {
  x: number;
  y: number;
  colour: ToneName;
}
/** How far a finger is from whom it takes along, at most. */
const reach = 90;

/** The ways of a solution in the colours of those who go them. */
export function colouredTip(level: Node, solution: Solution, starts: readonly ColouredStart[]): Node {
  const colourAt = ([x, y]: Spot) => starts.find((start) => Math.hypot(start.x - x, start.y - y) < reach)?.colour;
  return stepsPicture(
    level,
    stepsOf(solution).map((step) => ({ ...step, colour: colourAt(step.ways[0][0]) })),
  );
}

/** A small copy of a level with a ring round each thing that is to be found; places are in the level's space. */
export function ringTip(level: Node, targets: readonly { x: number; y: number; radius?: number }[]): Node {
  return framed(level, stillOf(level), ...targets.map(({ x, y, radius }) => ring([x, y], radius)));
}

/**
 * A small copy of a level as it looks when it is solved. `solve` moves, turns, shows or hides the copies of its nodes;
 * the level itself stays as it is, since two levels can't run side by side. `marks` lie on top.
 */
export function solvedTip(level: Node, solve: (copyOf: (piece: Node) => Node) => void, ...marks: Node[]): Node {
  const copies = new Map<Node, Node>();
  const still = stillOf(level, copies);
  solve((piece) => {
    const copy = copies.get(piece);
    if (!copy) throw new Error(`"${piece.name}" is no part of the level.`);
    return copy;
  });
  return framed(level, still, ...marks);
}
