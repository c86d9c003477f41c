import type { Point } from '../../../../engine';
import { type CellPieces, pitch } from '../pieces/cellBoard';
import { posed, startPose, wrongPoses } from '../pieces/JigsawPuzzleDef';
import { minus, plus, pointsOf } from '../table/layout';

/** Cells lie on a lattice, if not on whole units. */
const keyOf = ({ x, y }: Point) => `${Math.round((4 * x) / pitch)},${Math.round((4 * y) / pitch)}`;

/** All sets of the map's cells that a piece can cover, however double taps turn and mirror it. */
function placesOf({ cells, change }: CellPieces['pieces'][number], map: readonly Point[]): number[][] {
  const numbers = new Map(map.map((cell, i) => [keyOf(cell), i]));
  const places = [startPose(), ...wrongPoses(change)].flatMap((pose) => {
    const shape = posed(pointsOf(cells), pose);
    return map.map((cell) => shape.map((one) => numbers.get(keyOf(plus(minus(one, shape[0]), cell)))));
  });
  const whole = places.filter((place): place is number[] => !place.includes(undefined));
  return [...new Map(whole.map((place) => [[...place].sort().join(), place])).values()];
}

/** In how many ways sets that share nothing make up the `whole`; more than two count as two. */
function coversOf(whole: readonly number[], sets: readonly (readonly number[])[]): number {
  if (!whole.length) return 1;
  const having = new Map(whole.map((one) => [one, 0]));
  for (const one of sets.flat()) having.set(one, having.get(one)! + 1);
  const rarest = whole.reduce((a, b) => (having.get(b)! < having.get(a)! ? b : a));
  let covers = 0;
  for (const taken of sets.filter((set) => set.includes(rarest))) {
    if (covers > 1) break;
    const isFree = (one: number) => !taken.includes(one);
    covers += coversOf(
      whole.filter(isFree),
      sets.filter((set) => set.every(isFree)),
    );
  }
  return Math.min(2, covers);
}

/** Whether the pieces cover their map in one way only, so that whoever has filled it sees the picture. */
export function hasOneFilling({ pieces }: Pick<CellPieces, 'pieces'>): boolean {
  const map = pieces.flatMap(({ cells }) => pointsOf(cells));
  // Each piece is one more thing that has to be used once.
  const places = pieces.flatMap((piece, i) => placesOf(piece, map).map((place) => [...place, map.length + i]));
  return coversOf([...Array(map.length + pieces.length).keys()], places) === 1;
}
