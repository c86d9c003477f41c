/** The graph of a chase and the way its runner thinks, without nodes: for the rules and for the level maker. */

/** Places count from 1. */
export interface ChaseMap {
  /** Where a hunter on a place may go. */
  readonly forward: readonly (readonly number[])[];
  /** Neighbours, whatever the direction of the link. */
  readonly all: readonly (readonly number[])[];
}

type IsFree = (place: number) => boolean;

export const numbersIn = (text: string): number[] =>
  text.trim() ? text.split(',').map((item) => Number.parseInt(item, 10)) : [];

/** Whether hunters can't take every way in both directions. The first text names where they stand. */
export function hasArrows(mapInfo: readonly string[]): boolean {
  const rows = mapInfo.map(numbersIn);
  return rows.some((row, from) => from > 0 && row.some((to) => !rows[to].includes(from)));
}

const addTo = (list: number[], item: number) => {
  if (!list.includes(item)) list.push(item);
};

/** `mapInfo[p]` names the places to which place p leads; the first text belongs to the hunters. */
export function readMap(mapInfo: readonly string[]): ChaseMap {
  const forward: number[][] = mapInfo.map(() => []);
  const all: number[][] = mapInfo.map(() => []);
  for (let p = 1; p < mapInfo.length; p++)
    for (const item of mapInfo[p].trim() ? mapInfo[p].split(',') : []) {
      const q = Number.parseInt(item, 10);
      if (Number.isNaN(q)) {
        console.log(`非整数！:${item}`);
        continue;
      }
      addTo(forward[p], q);
      addTo(all[p], q);
      all[q] ??= [];
      addTo(all[q], p);
    }
  return { forward, all };
}

/** Where the runner can step, the lowest number first. */
export const stepsFrom = ({ all }: ChaseMap, runner: number, isFree: IsFree): number[] =>
  all[runner].filter(isFree).sort((a, b) => a - b);

/** The exit by which a runner gets away who steps to this place. */
export const exitAt = (
  { all }: ChaseMap,
  outs: readonly number[],
  place: number,
  isFree: IsFree,
): number | undefined => (outs.includes(place) ? place : outs.find((out) => all[place].includes(out) && isFree(out)));
