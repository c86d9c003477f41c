/*
 * Drafts levels that are solved by strokes alone, straight or with one turn. Both planners let
 * `layout` lay ground and strokes first, then place people around those strokes, so the solution
 * is known before anybody stands there. If either step fails they return undefined, and the caller
 * has to try again with further dice.
 */
import type { Point } from '../../../../engine';
import type { Dice } from '../../../../kits/makers/Dice';
import { boardOf, peopleApart, peopleHeld, peopleInTurn } from './drafts';
import { layout, type Plan, spot, strokeMoves } from './plan';
import { isFirst, type Wish } from './wishes';

/** How friends and captors stand where nothing but strokes is asked for. */
export const cutSorts: readonly string[] = ['fence', 'two isles', 'chessboard'];

/** Nothing but strokes. */
export const plainPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const draft = layout(wish, dice);
  if (!draft) return undefined;
  // Room kept between a stroke and everybody's box; a single cut in the first three models gets
  // the most.
  const clearance = wish.cuts === 1 ? (wish.model < 4 ? 34 : 17) : 25;
  const alone = wish.idea === 'alone';
  const isMixed =
    wish.cuts === 3 ? wish.more < 2 || wish.model % 3 === 0 : wish.cuts === 2 && wish.model > 9 && wish.model % 3 === 0;
  // For loners the count follows the cuts: two cuts ask for three people, or four if `more` is at
  // least 1.
  const people = alone
    ? peopleApart(draft, dice, clearance, wish.cuts + 1 + Math.min(wish.cuts - 1, wish.more))
    : isMixed
      ? peopleInTurn(draft, dice, clearance, wish.cuts === 3 ? 5 + Math.min(1, wish.more) : 4)
      : peopleHeld(draft, dice, clearance, [wish.targets, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  const sort = alone ? 'alone' : isMixed ? 'chessboard' : isles.length > 1 ? 'two isles' : 'fence';
  return { isles, people, sort, solution: strokeMoves(strokes), board: boardOf({ outlines, people }, alone) };
};

/** How far from the middle a resting hand is still seen whole. */
const handReach = 296;

/** A corner that the hand shows lies on the screen with it. */
function shownCorner(from: Point, { x, y }: Point): Point {
  const nearer = Math.sign(x) * handReach;
  // Slides the corner along its line to `from`, so the direction stays. From (-55, -100), a corner
  // at (345, 100) moves to (296, 75.5).
  return { x: nearer, y: y + ((from.y - y) * (nearer - x)) / (from.x - x) };
}

/** A stroke that turns in the water. */
export const cornerPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const corner = dice.pick([
    { x: 345, y: dice.between(-300, 200) },
    { x: -345, y: dice.between(-300, 200) },
  ]);
  const draft = layout(wish, dice, corner);
  const people = draft && peopleHeld(draft, dice, 24, [wish.targets, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  // Both strokes were laid through the corner; of each, the end farther from it becomes a start or
  // an end of the way.
  const far = strokes.map(([a, b]) =>
    Math.hypot(a.x - corner.x, a.y - corner.y) > Math.hypot(b.x - corner.x, b.y - corner.y) ? a : b,
  );
  const turn = isFirst(wish.level, wish.idea) ? shownCorner(far[0], corner) : corner;
  // The turn stands twice, which puts a stretch of no length between the two straight ones.
  const way = [spot(far[0]), spot(turn), spot(turn), spot(far[1])];
  return {
    isles,
    people,
    lines: 2,
    solution: [{ drag: way, for: 3 }],
    board: boardOf({ outlines, people }),
  };
};
