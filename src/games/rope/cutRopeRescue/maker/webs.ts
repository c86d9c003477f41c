/*
 * Drafts random layouts of pieces hanging on ropes and keeps those in which everything can be told
 * apart. draftWeb scatters spots, shares out the ropes, ties each piece to something higher, lets
 * the whole settle and then tests the result. Any step that fails gives undefined, so a caller
 * must be ready to draft again. crossingsOf counts the crossings in a finished web.
 */
import type { Point } from '../../../../engine';
import { distanceToSegment, segmentsMeet } from '../../../../engine/geometry';
import type { Dice } from '../../../../kits/makers/Dice';
import type { Spot } from '../../../../kits/replay/solution';
import type { Tie } from '../../common/ropes/RopeDef';
import { far, settle, upperOf } from '../../common/ropes/settle';
import { beamY } from '../things';

/** Pieces at rest on their ropes. */
export interface Web {
  places: readonly Point[];
  ties: readonly Tie[];
}

export function tie(from: number | Spot, to: number, length: number): Tie {
  // A length of 300 gives 6 links of 50; 170 gives the least number, 3 links of 57, so rounding
  // can shift the total a little.
  const links = Math.max(3, Math.round(length / 52));
  return [from, to, links, Math.round(length / links)];
}

/**
 * Enough distance along one axis will do, so pieces may share a column or a row.
 */
export const areApart = (a: Point, b: Point, room = 1) =>
  Math.abs(a.x - b.x) > 140 * room || Math.abs(a.y - b.y) > 190 * room;

/** Every piece and every rope can be seen and told from the others. */
function isReadable({ places, ties }: Web): boolean {
  if (places.some(({ x, y }) => Math.abs(x) > 275 || y < -215 || y > 270)) return false;
  if (places.every(({ y }) => y > 30)) return false;
  if (places.some((a, i) => places.some((b, j) => j < i && !areApart(a, b)))) return false;
  const lines = ties.map((one) => [upperOf(one, places), places[one[1]]] as const);
  return lines.every(([a, b], i) => {
    const [from, , links, link] = ties[i];
    // Six links of 50 between ends 235 apart leave 65 of slack, which is too much.
    if (far(a, b) < (typeof from === 'number' ? 210 : 165) || links * link - far(a, b) > 60) return false;
    if (places.some((place) => place !== a && place !== b && distanceToSegment(place, a, b) < 85)) return false;
    const middle = { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
    return lines.every(
      ([c, d], j) =>
        j === i ||
        (distanceToSegment(middle, c, d) > 30 && (typeof from === 'number' || distanceToSegment(a, c, d) > 55)),
    );
  });
}

export function crossingsOf({ places, ties }: Web): number {
  const lines = ties.map((one) => [upperOf(one, places), places[one[1]]]);
  // The set compares objects, so two ropes that hold the same piece have fewer than four distinct
  // ends and don't count as crossing.
  const cross = ([a, b]: Point[], [c, d]: Point[]) => new Set([a, b, c, d]).size === 4 && segmentsMeet(a, b, c, d);
  return lines.flatMap((line, i) => lines.slice(0, i).filter((other) => cross(line, other))).length;
}

/** So many pieces on so many ropes, or nothing where they came to hang badly. */
export function draftWeb(dice: Dice, count: number, ropes: number): Web | undefined {
  const spots: Point[] = [];
  for (let tries = 0; spots.length < count; tries++) {
    if (tries > 60) return undefined;
    const spot = { x: dice.between(-260, 260), y: dice.between(-190, 250) };
    // A tenth more than the final test asks, since settling still moves the pieces.
    if (spots.every((other) => areApart(spot, other, 1.1))) spots.push(spot);
  }
  // Highest first: a piece may then hang only from pieces with a smaller index, so no ropes form a
  // ring.
  spots.sort((a, b) => b.y - a.y);
  const holds = spots.map(() => 1);
  // Each piece has one rope already; the spare ones go to pieces with fewer than three that are at
  // most one ahead of the least held.
  for (let left = ropes - count; left > 0; left--)
    holds[dice.pick([...holds.keys()].filter((i) => holds[i] < 3 && holds[i] <= Math.min(...holds) + 1))]++;
  const ties: Tie[] = [];
  const isClear = (a: Point, b: Point) => spots.every((c) => c === a || c === b || distanceToSegment(c, a, b) > 85);
  for (const [i, spot] of spots.entries()) {
    const first = dice.pick([-1, 1]);
    for (let k = 0; k < holds[i]; k++) {
      // One rope comes from straight above, the next two from either side.
      const side = holds[i] === 1 ? 0 : [first, -first, 0][k];
      // Higher pieces stand in the list twice, which makes them likelier than the beam or the
      // side; one already tied to this piece is left out.
      const uppers: (number | Spot)[] = [
        ...[...spots.keys()]
          .filter((j) => j < i && !ties.some(([from, to]) => from === j && to === i))
          .flatMap((j) => [j, j]),
        [Math.max(-300, Math.min(300, spot.x + side * dice.between(60, 340))), beamY],
        [285 * (side || first), Math.min(330, spot.y + dice.between(110, 260))],
      ];
      const from = dice.mix(uppers).find((one) => {
        // Only the upper end is wanted here, so links and length are zeros.
        const upper = upperOf([one, i, 0, 0], spots);
        const fits = side ? (upper.x - spot.x) * side > 40 : Math.abs(upper.x - spot.x) < 110;
        return (
          fits && upper.y > spot.y + 50 && far(upper, spot) > 170 && far(upper, spot) < 520 && isClear(upper, spot)
        );
      });
      if (from === undefined) return undefined;
      ties.push(tie(from, i, far(upperOf([from, i, 0, 0], spots), spot)));
    }
  }
  // Ropes were measured between the drafted spots, but the readability test must judge where the
  // pieces come to rest.
  const places = settle(spots, ties).map(({ x, y }) => ({ x: Math.round(x), y: Math.round(y) }));
  const web = { places, ties: dice.mix(ties) };
  return isReadable(web) ? web : undefined;
}
