/*
 * Makes boards where strokes alone are not the solution: something has to be carried, rubbed,
 * dragged away or tapped first. Both makers begin with `layout`, place people about its strokes,
 * and put the helping move ahead of the cuts in the solution. The board they hand on shows people
 * where they stand before that move. Either gives undefined when the random ground offers no
 * fitting place.
 */
import type { Dice } from '../../../../kits/makers/Dice';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import type { Being } from '../board';
import type { Person } from '../level';
import { holdHeight, keg } from '../things';
import { beingOf, boardOf, boxAt, freeSpots, isApart, meetsBox, peopleHeld, stands } from './drafts';
import { layout, type Plan, strokeMoves } from './plan';
import type { Wish } from './wishes';

/** Somebody more stands where no stroke parts him from the others, and has to be moved or changed. */
export const helpedPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const draft = layout(wish, dice);
  const people = draft && peopleHeld(draft, dice, 25, [1, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  const hero = people.find(({ captor }) => !captor)!;
  const cuts = strokeMoves(strokes);
  const free = freeSpots({ outlines, strokes: [] }, dice, 0).filter((at) => isApart(at, people));
  if (wish.idea === 'carry') {
    // The hero starts more than 190 from the place where the strokes would free him. The solution
    // carries him back there before it cuts, so the strokes need no change.
    const from = free.find(([x, y]) => Math.hypot(x - hero.at[0], y - hero.at[1]) > 190);
    if (!from) return undefined;
    const moved = people.map((one): Person => (one === hero ? { at: from, trick: 'drag' } : one));
    const guide: Spot[] = [
      [from[0], from[1] + holdHeight],
      [hero.at[0], hero.at[1] + holdHeight],
    ];
    return {
      isles,
      people: moved,
      solution: [{ drag: guide }, ...cuts],
      board: boardOf({ outlines, people: moved }),
      guide,
    };
  }
  const near = free.find(([x, y]) => Math.hypot(x - hero.at[0], y - hero.at[1]) < 130);
  // These free spots were sought without regard to strokes, so the near one may lie on a cut. Then
  // the whole plan is dropped, and no second spot is tried.
  if (!near || strokes.some((stroke) => meetsBox(stroke, boxAt(...near, 25)))) return undefined;
  const [x, y] = near;
  const more: Person = { at: near, captor: true, trick: wish.idea === 'rub' ? 'rub' : 'drag' };
  const all = [...people, more];
  const board = boardOf({ outlines, people: all });
  if (wish.idea === 'rub') {
    const rub: Spot[] = [
      [x - 34, y + 30],
      [x + 34, y + 50],
    ];
    return {
      isles,
      people: all,
      solution: [{ drag: rub, times: 14, for: 2.4 }, { wait: 0.4 }, ...cuts],
      board,
      // Whoever copies it a little beside still comes down on him.
      guide: [[x, y + 40], ...Array<Spot[]>(6).fill(rub).flat()],
    };
  }
  const side = x < 0 ? -345 : 345;
  // Ten places in the water, those at the nearer side first. For a captor at [-50, 0] they begin
  // with [-345, 0], [-345, 90] and [-345, -90].
  const sea = [side, -side].flatMap((sx) => [y, y + 90, y - 90, y + 200, y - 200].map((sy): Spot => [sx, sy]));
  const into = sea.find(
    ([sx, sy]) =>
      sy > -480 && sy < 380 && !stands(sx, sy, outlines, 0) && !stands(sx - 16 * Math.sign(sx), sy, outlines, 0),
  );
  if (!into) return undefined;
  const guide: Spot[] = [
    [x, y + holdHeight],
    [into[0], into[1] + holdHeight],
  ];
  return { isles, people: all, solution: [{ drag: guide }, { wait: 0.8 }, ...cuts], board, guide };
};

/** Captors stand anywhere, and come together round the drink. */
export const drinkPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  // One stroke only, because `side` below judges people by the first stroke alone.
  const draft = layout({ ...wish, cuts: 1 }, dice);
  if (!draft) return undefined;
  const { isles, outlines, strokes } = draft;
  const spots = freeSpots(draft, dice, 25);
  const drink = spots[0];
  if (!drink) return undefined;
  const [stroke] = strokes;
  // The sign of the cross product tells on which side of the stroke a spot lies. Targets go where
  // it differs from the drink's side, so that captors who gather there are parted from them.
  const side = ([x, y]: Spot) =>
    Math.sign((stroke[1].x - stroke[0].x) * (y - stroke[0].y) - (stroke[1].y - stroke[0].y) * (x - stroke[0].x));
  const people: Person[] = [];
  const count = Math.min(2, wish.targets);
  for (const at of spots)
    if (people.length < count && side(at) !== side(drink) && isApart(at, people, 12)) people.push({ at });
  const directions: number[] = [];
  const after: Being[] = [];
  for (const at of freeSpots({ outlines, strokes: [] }, dice, 0)) {
    if (people.length >= count + Math.min(3, wish.captors)) break;
    const [dx, dy] = [at[0] - drink[0], at[1] - drink[1]];
    const far = Math.hypot(dx, dy);
    const direction = Math.atan2(dy, dx);
    // A cosine under 0.5 means more than 60 degrees between two captors as seen from the drink,
    // which keeps their stops, 50 from it, from falling together.
    const isOwnWay = directions.every((one) => Math.cos(one - direction) < 0.5);
    if (far < 130 || !isOwnWay || !isApart(at, [...people, { at: drink }], 10)) continue;
    const stop: Spot = [drink[0] + (50 * dx) / far, drink[1] + (50 * dy) / far];
    if (meetsBox(stroke, boxAt(...stop, 18))) continue;
    directions.push(direction);
    people.push({ at, captor: true });
    after.push(beingOf({ at: stop, captor: true }));
  }
  if (people.length < count + 2) return undefined;
  const board = boardOf({ outlines, people });
  // The drink joins the board as one more captor with the box of a keg, though it is not among
  // `people`.
  const keeper: Being = { at: { x: drink[0], y: drink[1] }, captor: true, box: boxAt(...drink, 0, keg) };
  const solution: Solution = [{ tap: [drink[0], drink[1] + 30] }, { wait: 1.8 }, ...strokeMoves(strokes)];
  const guide: Spot[] = [[drink[0], drink[1] + 40]];
  return { isles, people, solution, board: { ...board, beings: [...board.beings, keeper] }, drink, guide };
};
