// Makes a room harder by what everybody can see: boards that stop the shots that win by chance.
import { type Box, thick } from '../board';
import type { Plan } from '../plan';
import type { Theme } from '../theme';
import { areApart, boundsOf, type Draft, discBox } from './drafts';
import { hastyWins, luckOf, type Opening, type Scene, sweep } from './flight';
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
  luckOf(scene) + (bounces ? 0.03 * hastyWins(scene, bounces > 1) : 0);

/** Short boards, lying and upright, all over the room. */
const boards = Array.from({ length: 10 * 14 * 2 }, (_, i): Box => {
  const [x, y] = [50 * (i % 10) - 225, 55 * (Math.floor(i / 10) % 14) - 320];
  return i < 140 ? [x, y, 120, thick] : [x, y, thick, 120];
});

/** Where a board would not touch anything, nor stand in the way of what moves. */
function freeBoards({ cover, bomb, portal, movers = [], target }: Draft, scene: Scene): Box[] {
  const [at, foot] = target;
  const taken = [
    ...scene.walls,
    ...scene.wins,
    ...scene.loses,
    ...scene.bumpers.map(discBox),
    scene.shooter,
    ...(cover ? [cover.box] : []),
    // Ropes, fuses and what falls need their way.
    ...movers.map(([x]): Box => [x, 0, 150, 900]),
    ...(bomb || portal ? [[at, foot + 200, 170, 400] as const] : []),
  ].map(boundsOf);
  return boards.filter((box) => Math.abs(box[0] - at) > 110 && taken.every((other) => areApart(box, other, 64)));
}

/** The room, then with one board more after the other, each where it leaves least to chance. */
export function* tightened(find: Find, theme: Theme, plan: Plan): Generator<Find> {
  yield find;
  let { room, opening, luck } = find;
  const narrowest = Math.min(handy, opening.width);
  for (let added = 0; added < mostBoards; added++) {
    const scene = sceneOf(room, theme, true);
    let best: Box | undefined;
    luck *= worthwhile;
    for (const box of freeBoards(room, scene)) {
      const tried = { ...scene, walls: [...scene.walls, box] };
      const ease = easeOf(tried, plan);
      if (ease >= luck) continue;
      const same = sweep(tried, 0.5).find(({ route }) => route === opening.route);
      if (!same || same.width < narrowest) continue;
      [best, opening, luck] = [box, same, ease];
    }
    if (!best) return;
    room = { ...room, walls: [...room.walls, best] };
    yield { room, opening, luck };
  }
}
