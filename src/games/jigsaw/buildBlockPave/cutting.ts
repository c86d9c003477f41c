/*
 * Cuts a shape made of atoms into pieces and finds the outline of each. Both halves rest on one
 * fact: atoms run anticlockwise, so two neighbours go along their shared edge in opposite
 * directions.
 */
import type { Point } from '../../../engine';
import { area } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import { pitch } from './things';

/** A cell or a part of one, anticlockwise. */
export type Atom = Point[];

/** Upright edges come in half cells, so that those of neighbours match. */
function edgesOf(atom: Atom): [Point, Point][] {
  return atom.flatMap((a, i) => {
    const b = atom[(i + 1) % atom.length];
    // An upright edge as long as a cell gives 2 parts, one of half a cell gives 1; others stay
    // whole.
    const parts = a.x === b.x ? (2 * Math.abs(b.y - a.y)) / pitch : 1;
    const along = (n: number) => ({ x: a.x + ((b.x - a.x) * n) / parts, y: a.y + ((b.y - a.y) * n) / parts });
    return Array.from({ length: parts }, (_, n): [Point, Point] => [along(n), along(n + 1)]);
  });
}
const keyOf = (...points: Point[]) => points.map(({ x, y }) => `${x},${y}`).join(' ');

/** The outline round some atoms; none where it would touch itself. */
export function outlineOf(atoms: readonly Atom[]): Point[] | undefined {
  const edges = atoms.flatMap(edgesOf);
  const known = new Set(edges.map((edge) => keyOf(...edge)));
  // An edge whose reverse is also there lies between two atoms and drops out.
  const outer = edges.filter(([a, b]) => !known.has(keyOf(b, a)));
  const next = new Map(outer.map(([a, b]) => [keyOf(a), b]));
  const way = [outer[0][0]];
  while (way.length < outer.length) way.push(next.get(keyOf(way.at(-1)!))!);
  // A hole, or a corner met twice, makes the walk repeat points.
  if (new Set(way.map((point) => keyOf(point))).size < outer.length) return undefined;
  return way.filter((b, i) => {
    const [a, c] = [way.at(i - 1)!, way[(i + 1) % way.length]];
    // Drops points on a straight line, where the cross product is 0.
    return (b.x - a.x) * (c.y - b.y) !== (b.y - a.y) * (c.x - b.x);
  });
}

/** Grows `count` pieces of like size from some of the seeds until all atoms are taken. */
export function cutUp(dice: Dice, atoms: Atom[], seeds: Atom[], count: number): Atom[][] | undefined {
  // Keyed by atom objects, so seeds must be the very objects in atoms.
  const owners = new Map(atoms.flatMap((atom) => edgesOf(atom).map((edge) => [keyOf(...edge), atom] as const)));
  const neighbours = new Map(
    atoms.map((atom) => [atom, edgesOf(atom).flatMap(([a, b]) => [owners.get(keyOf(b, a))].filter((one) => !!one))]),
  );
  const pieces = dice
    .mix(seeds)
    .slice(0, count)
    .map((seed) => [seed]);
  const taken = new Set(pieces.flat());
  const room = (piece: Atom[]) => piece.flatMap((atom) => neighbours.get(atom)!).filter((atom) => !taken.has(atom));
  const size = (piece: Atom[]) => piece.reduce((sum, atom) => sum + area(atom), 0);
  while (taken.size < atoms.length) {
    // The smallest piece that can still grow goes first, which keeps sizes alike.
    const [smallest] = pieces.filter((piece) => room(piece).length).sort((a, b) => size(a) - size(b));
    if (!smallest) return undefined;
    const atom = dice.pick(room(smallest));
    smallest.push(atom);
    taken.add(atom);
  }
  // Refuses too few seeds, or a piece under 1.4 cells.
  return pieces.length === count && pieces.every((piece) => size(piece) >= 1.4 * pitch ** 2) ? pieces : undefined;
}
