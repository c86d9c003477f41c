import type { Region } from './maps';

/** A colour below `count` for each region from `first` on (−1 before it), no neighbours alike; none if there is none. */
export function colouring(regions: readonly Region[], count: number, first = 0): number[] | undefined {
  const colours = regions.map(() => -1);
  const fill = (i: number): boolean => {
    if (i === regions.length) return true;
    for (let colour = 0; colour < count; colour++) {
      if (regions[i].near.some((other) => colours[other] === colour)) continue;
      colours[i] = colour;
      if (fill(i + 1)) return true;
    }
    colours[i] = -1;
    return false;
  };
  return fill(first) ? colours : undefined;
}
