import type { Link } from '../../../../kits/graphs/links';
import type { Dice } from '../../../../kits/makers/Dice';

/** A walk that takes no link twice: the places that it visits, and the indices of the links between them. */
export interface Trail {
  places: number[];
  links: number[];
}

/** Places where an odd number of links meet. A trail over all links begins at one of two and ends at the other. */
export function oddPlaces(links: readonly Link[]): number[] {
  const ends = links.flat();
  return [...new Set(ends)].filter((place) => ends.filter((end) => end === place).length % 2);
}

/** Goes on at random until it is stuck. */
function wander(links: readonly Link[], start: number, dice: Dice): Trail {
  const trail: Trail = { places: [start], links: [] };
  for (let here = start; ; ) {
    const open = [...links.keys()].filter((i) => links[i].includes(here) && !trail.links.includes(i));
    if (!open.length) return trail;
    const next = dice.pick(open);
    here = links[next][links[next][0] === here ? 1 : 0];
    trail.places.push(here);
    trail.links.push(next);
  }
}

/** Those of so many thoughtless tries, from any place, that take every link. */
export function luckyTrails(links: readonly Link[], tries: number, dice: Dice): Trail[] {
  const places = [...new Set(links.flat())];
  const trails = Array.from({ length: tries }, () => wander(links, dice.pick(places), dice));
  return trails.filter((trail) => trail.links.length === links.length);
}
