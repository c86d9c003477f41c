/*
 * Builds a puzzle from a map of cell middles: the map is cut into pieces, each twist goes to a
 * piece of its own, and the taps and drags that undo it all become the solution. A piece's index
 * ties everything together, since shapes, changes, joints and solution words all count by it. A
 * cut or twist that cannot be had gives undefined, which is what makes firstOf try another draft.
 */
import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import type { Dice } from '../../../../kits/makers/Dice';
import type { Joint } from '../pieces/board';
import { type CellPieces, pitch } from '../pieces/cellBoard';
import { type Change, ChangeType, posed, startPose } from '../pieces/JigsawPuzzleDef';
import { boundsOf, flatOf, minus, plus } from '../table/layout';
import { dragWord } from '../table/Table';
import { cutRegion, shapeKey } from './regions';

/** A change in a maker's plan; a number turns by so many degrees. */
export type Twist = 'flipX' | 'flipY' | 'split' | number;

export function changeOf(dice: Dice, twist: Exclude<Twist, 'split'>): Change {
  if (typeof twist === 'string') return { type: twist === 'flipX' ? ChangeType.FlipX : ChangeType.FlipY, taps: 1 };
  // A full turn takes 360 / twist taps, so one fewer is the most that still leaves the piece
  // wrong: 90 allows 1 to 3 taps, 180 only 1.
  return { type: ChangeType.Rotation, by: twist, taps: dice.between(1, Math.min(3, 360 / twist - 1), 1) };
}

/** Splits what is stuck together, then puts each piece right and drags it to its goal. */
export function solutionOf(
  goals: readonly Point[],
  changes: readonly (Change | undefined)[],
  joints: readonly Joint[] = [],
): string[] {
  const isJoined = (i: number) => joints.some(([first, second]) => first === i || second === i);
  // The taps come before the drag, because a piece fits its goal only in the right pose.
  const place = (i: number) => [...Array<string>(changes[i]?.taps ?? 0).fill(`p${i}!`), dragWord(`p${i}`, goals[i])];
  return [
    ...[...goals.keys()].filter((i) => !isJoined(i)).flatMap(place),
    // The second part lies on top.
    ...joints.flatMap(([first, second]) => [`p${100 + first}!`, ...place(second), ...place(first)]),
  ];
}

/** Sticks two pieces together on the cells' lattice, tightly, but not as they lie on the map. */
function stick(first: Point[], second: Point[], map: readonly Point[]): Point {
  // What remains are the steps from a cell to its direct neighbours, in both directions, as each
  // pair of cells is met both ways round.
  const steps = map
    .flatMap((a) => map.map((b) => minus(a, b)))
    .filter((step) => Math.abs(distance(step, { x: 0, y: 0 }) - pitch) < 5);
  // Rounding to units of 9 lets steps that differ only by a fraction share a key, so each
  // direction is tried once.
  const unique = [
    ...new Map(steps.map((step) => [`${Math.round(step.x / 9)} ${Math.round(step.y / 9)}`, step])).values(),
  ];
  const moves = first.flatMap((a) => second.flatMap((b) => unique.map((step) => minus(plus(a, step), b))));
  // A shift of nearly nothing would leave the parts as they lie on the map, and cells within 20 of
  // each other would overlap. Among the rest the smallest box wins, with height weighing more: 300
  // by 200 costs 600, but 200 by 300 costs 650.
  const [best] = moves
    .filter((move) => Math.hypot(move.x, move.y) > 5)
    .map((move) => second.map((cell) => plus(cell, move)))
    .filter((moved) => moved.every((cell) => first.every((other) => distance(cell, other) > 20)))
    .map((moved) => ({ shift: minus(boundsOf(moved), boundsOf(first)), box: boundsOf([...first, ...moved]) }))
    .filter(({ shift }) => Math.hypot(shift.x, shift.y) > 1.4 * pitch)
    .sort((a, b) => a.box.width + 1.5 * a.box.height - (b.box.width + 1.5 * b.box.height));
  return best.shift;
}

/** Cuts a map into pieces and gives them the twists, each to a piece that it really changes. */
export function cellPuzzle(
  dice: Dice,
  map: readonly Point[],
  count: number,
  twists: readonly Twist[],
): (CellPieces & { solution: string[] }) | undefined {
  const shapes = cutRegion(dice, map, count, pitch);
  if (!shapes) return undefined;
  const changes: (Change | undefined)[] = [];
  const joints: Joint[] = [];
  const free = new Set(shapes.keys());
  for (const twist of twists) {
    if (twist === 'split') {
      // The two smallest free pieces are joined, the smaller one first; with fewer than two left
      // the draft fails.
      const [first, second] = [...free].sort((a, b) => shapes[a].length - shapes[b].length);
      if (second === undefined) return undefined;
      const { x, y } = stick(shapes[first], shapes[second], map);
      joints.push([first, second, Math.round(x), Math.round(y)]);
      free.delete(first);
      free.delete(second);
      continue;
    }
    const change = changeOf(dice, twist);
    // A piece that looks the same in its start pose is passed over, as a square block would be for
    // a quarter turn: the player could not see that it is wrong.
    const chosen = [...free].find(
      (i) => shapeKey(posed(shapes[i], startPose(change)), pitch) !== shapeKey(shapes[i], pitch),
    );
    if (chosen === undefined) return undefined;
    changes[chosen] = change;
    free.delete(chosen);
  }
  return {
    pieces: shapes.map((cells, i) => ({ cells: flatOf(cells), change: changes[i] })),
    joints: joints.length ? joints : undefined,
    solution: solutionOf(shapes.map(boundsOf), changes, joints),
  };
}

/** The first draft that works. */
export function firstOf<T>(what: string, draft: (attempt: number) => T | undefined, attempts = 300): T {
  // Any falsy result counts as a failed draft, not just undefined.
  for (let attempt = 0; attempt < attempts; attempt++) {
    const made = draft(attempt);
    if (made) return made;
  }
  throw new Error(`No board for ${what}.`);
}
