/*
 * Makes boards that are won by dragging the ground itself. A random drag is settled first, and
 * people are then picked from free spots so that this drag leaves one target on the ground and
 * takes it from under the captors. The finished set is measured against 48 other drags to give
 * `luck`. Callers must expect undefined, which comes when no handle fits or too few people are
 * found.
 */
import type { Dice } from '../../../../kits/makers/Dice';
import type { Spot } from '../../../../kits/replay/solution';
import type { Person } from '../level';
import { boardOf, freeSpots, isApart, islesOf, stands } from './drafts';
import { groundOf, type Plan } from './plan';
import type { Wish } from './wishes';

/** The ground is dragged so that captors lose it and the target keeps it. */
export const groundPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const isles = groundOf(wish, dice);
  const outlines = islesOf(isles);
  const angle = 2 * Math.PI * dice.random();
  const far = dice.between(110, 170);
  const [dx, dy] = [Math.round(far * Math.cos(angle)), Math.round(far * Math.sin(angle))];
  const top = outlines[0].reduce((one, other) => (other.y > one.y ? other : one));
  // Tried in this order from the highest point of the ground: with `top` at [100, 200] the first
  // two are [80, 144] and [50, 144].
  const holds = [56, 80, 110].flatMap((down) =>
    [0.8, 0.5].map((share): Spot => [Math.round(share * top.x), top.y - down]),
  );
  const handle = wish.idea === 'handle' ? holds.find((at) => stands(...at, outlines, 10)) : undefined;
  if (wish.idea === 'handle' && !handle) return undefined;
  const people: Person[] = [];
  const count = Math.max(2, Math.min(3, wish.captors - 1));
  const isClear = (x: number, y: number, inside: boolean) =>
    [-16, 0, 16].every((ox) => [-16, 0, 16].every((oy) => stands(x + ox, y + oy, outlines, 0) === inside));
  const spots = freeSpots({ outlines, strokes: [] }, dice, 0, 400);
  for (const at of spots) {
    // Moving the ground by (dx, dy) equals moving a person by (-dx, -dy) over ground at rest. The
    // nine points tested must agree, so a spot near the shore counts neither as kept nor as lost.
    const keeps = isClear(at[0] - dx, at[1] - dy, true);
    const loses = isClear(at[0] - dx, at[1] - dy, false);
    if (!isApart(at, people, 10) || (handle && !isApart(at, [{ at: [handle[0], handle[1] - 40] }], 14))) continue;
    if (keeps && !people.some(({ captor }) => !captor)) people.push({ at });
    else if (loses && people.filter(({ captor }) => captor).length < count) people.push({ at, captor: true });
  }
  if (people.length !== count + 1) return undefined;
  // How many of all drags free at once, and how many lose.
  const drags = Array.from({ length: 48 }, (_, i) => [i * 0.393, 70 + 50 * Math.floor(i / 16)]);
  const wins = drags.filter(([turn, length]) => {
    const [mx, my] = [length * Math.cos(turn), length * Math.sin(turn)];
    return people.every(({ at: [x, y], captor }) => stands(x - mx, y - my, outlines, 0) !== Boolean(captor));
  }).length;
  const from: Spot = people.find(({ captor }) => !captor)!.at;
  const begin: Spot = [0, -45];
  const start = handle ?? (stands(...begin, outlines, 20) ? begin : from);
  const guide: Spot[] = [start, [start[0] + dx, start[1] + dy]];
  return {
    isles,
    people,
    solution: [{ drag: guide }],
    board: boardOf({ outlines, people }),
    guide,
    handle,
    luck: wins / drags.length,
  };
};
