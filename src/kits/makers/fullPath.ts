import type { Random } from '../../engine/random';
import { Dice } from './Dice';

/** Places that one path shall visit, each once. */
interface PathTask {
  /** The neighbours of each place. */
  links: readonly (readonly number[])[];
  start: number;
  /** Places that may only be the given step, counted from 1. */
  steps?: ReadonlyMap<number, number>;
}

/** Whether what is left can still be one path that goes on from `head`: in one piece, with one dead end at most. */
function isOpen(links: PathTask['links'], visited: readonly boolean[], head: number, left: number): boolean {
  const met = new Set([head]);
  let deadEnds = 0;
  // The set grows while it is read.
  for (const place of met) {
    let ways = 0;
    for (const next of links[place]) {
      if (visited[next] && next !== head) continue;
      ways++;
      met.add(next);
    }
    if (place !== head && ways < 2) deadEnds++;
  }
  return met.size === left + 1 && deadEnds < 2;
}

/** A path over all places; nothing when none was found within `limit` steps. */
export function fullPath({ links, start, steps }: PathTask, random: Random, limit = 4000): number[] | undefined {
  const dice = new Dice(random);
  const visited = links.map(() => false);
  const path: number[] = [];
  let tried = 0;
  const go = (place: number): boolean => {
    const step = path.length + 1;
    if ((steps?.get(place) ?? step) !== step || ++tried > limit) return false;
    path.push(place);
    visited[place] = true;
    const left = links.length - path.length;
    if (
      !left ||
      (isOpen(links, visited, place, left) && dice.mix(links[place]).some((next) => !visited[next] && go(next)))
    )
      return true;
    path.pop();
    visited[place] = false;
    return false;
  };
  return go(start) ? path : undefined;
}

/** How many of `tries` paths of a player arrive who only looks one step ahead: the fewer, the harder. */
export function carelessPaths({ links, start, steps }: PathTask, random: Random, tries: number): number {
  const dice = new Dice(random);
  let won = 0;
  for (let i = 0; i < tries; i++) {
    const visited = links.map(() => false);
    let place = start;
    let step = 1;
    for (;;) {
      visited[place] = true;
      step++;
      const open = links[place].filter((next) => !visited[next] && (steps?.get(next) ?? step) === step);
      if (!open.length) break;
      const waysOn = (next: number) => links[next].filter((one) => !visited[one]).length;
      // A red place whose turn it is, or a corner that would be left behind, is seen by everybody.
      const wanted = open.filter((next) => steps?.has(next) || waysOn(next) === 1);
      place = dice.pick(wanted.length && dice.chance(0.8) ? wanted : open);
    }
    if (step > links.length) won++;
  }
  return won;
}
