// Makes a room harder by what everybody can see: boards that stop the shots that win by chance.
import type { Spot } from '../../../../../kits/replay/solution';
import { type Box, room as frame, thick } from '../board';
import type { Plan } from '../plan';
import type { Theme } from '../theme';
import { areApart, boundsOf, type Draft, discBox } from './drafts';
import { hastyWins, isHandy, luckOf, type Opening, type Scene, sweep } from './flight';
import { sceneOf } from './scene';

/** A room and the way in that it asks for. */
export interface Find {
  room: Draft;
  opening: Opening;
  /** What share of all shots wins, and more where one wins that everybody tries first. */
  luck: number;
}

const mostBoards = 3;
/** A board has to take away so much of the chance. */
const worthwhile = 0.85;
/** Degrees that a hand finds again. */
const handy = 3.5;

export const easeOf = (scene: Scene, { bounces }: Plan): number =>
  luckOf(scene) + (bounces ? 0.05 * hastyWins(scene, bounces > 1) : 0);

/** Boards, lying and upright, all over the room. */
const boardsOf = (length: number): Box[] =>
  Array.from({ length: 10 * 14 }, (_, i): Spot => [50 * (i % 10) - 225, 55 * Math.floor(i / 10) - 320]).flatMap(
    ([x, y]): Box[] => [
      [x, y, length, thick],
      [x, y, thick, length],
    ],
  );

/** Where a board would not touch anything, nor stand in the way of what moves. */
function freeBoards(
  { cover, bomb, portal, movers = [], target, shooter, walk = 0 }: Draft,
  scene: Scene,
  length: number,
): Box[] {
  const [at, foot] = target;
  const taken = [
    ...scene.walls,
    ...scene.wins,
    ...scene.loses,
    ...scene.bumpers.map(discBox),
    scene.shooter,
    ...(cover ? [cover.box] : []),
    ...(walk ? [[shooter[0] + walk / 2, shooter[1] + 80, Math.abs(walk) + 100, 180] as const] : []),
    // Ropes, fuses and what falls need their way.
    ...movers.map(([x]): Box => [x, 0, 150, 900]),
    ...(bomb || portal ? [[at, foot + 200, 170, 400] as const] : []),
  ].map(boundsOf);
  return boardsOf(length).filter(
    (box) =>
      Math.abs(box[0] - at) > 110 &&
      box[1] + box[3] / 2 <= frame.ceiling &&
      taken.every((other) => areApart(box, other, 64)),
  );
}

/** The room, then with one board more after the other, each where it leaves least to chance: first short ones. */
export function* tightened(find: Find, theme: Theme, plan: Plan): Generator<Find> {
  yield find;
  for (const length of [120, 160, 200]) yield* withBoards(find, theme, plan, length);
}

function* withBoards(find: Find, theme: Theme, plan: Plan, length: number): Generator<Find> {
  let { room, opening, luck } = find;
  const narrowest = Math.min(handy, opening.width);
  for (let added = 0; added < mostBoards; added++) {
    const scene = sceneOf(room, theme, true);
    let best: Box | undefined;
    luck *= worthwhile;
    for (const box of freeBoards(room, scene, length)) {
      const tried = { ...scene, walls: [...scene.walls, box] };
      const ease = easeOf(tried, plan);
      if (ease >= luck) continue;
      const same = sweep(tried, 0.5).find(({ route }) => route === opening.route);
      if (!same || same.width < narrowest || !isHandy(scene, same)) continue;
      [best, opening, luck] = [box, same, ease];
    }
    if (!best) return;
    room = { ...room, walls: [...room.walls, best] };
    yield { room, opening, luck };
  }
}
