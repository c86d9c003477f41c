import { CrushState, isOnBoard, needShowMask, type Piled, type PileTile, type Placed } from './PileTile';

/** The player makes out no tile that takes more taps than this, so a deal that it clears needs no luck in the depths. */
const sight = 4;

/** About how many taps bring a tile into the bar. */
function effort(tile: Piled, left = sight): number {
  let taps = 1;
  for (const over of tile.overCrushList) if (taps <= left && isOnBoard(over)) taps += effort(over, left - taps);
  return taps;
}

/** The tile that a quick player takes next: one on the way to the three alike that are cheapest to get. */
export function nextPick<T extends Piled>(board: readonly T[], bar: readonly unknown[]): T | undefined {
  const seen = board
    .map((tile) => ({ tile, taps: effort(tile) }))
    .filter(({ taps }) => taps <= sight)
    .sort((a, b) => a.taps - b.taps);
  let best: Piled | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const kind of new Set(seen.map(({ tile }) => tile.crushId))) {
    const wanted = 3 - bar.filter((held) => held === kind).length;
    const found = seen.filter(({ tile }) => tile.crushId === kind).slice(0, wanted);
    const cost = found.reduce((sum, { taps }) => sum + taps, (wanted - found.length) * (sight + 2));
    if (cost < least) [best, least] = [found[0].tile, cost];
  }
  while (best && needShowMask(best)) best = best.overCrushList.find(isOnBoard);
  return best as T | undefined;
}

/**
 * How many tiles that player leaves on the board because the bar is full; none if they clear it. Uses the board up;
 * `onTaken` may add to it.
 */
export function triplesLeft<T extends Piled>(
  board: T[],
  slots: number,
  held: readonly unknown[] = [],
  onTaken?: (tile: T) => void,
): number {
  let bar = held;
  while (bar.length < slots) {
    const tile = nextPick(board, bar);
    if (!tile) return board.length;
    tile.curState = CrushState.InBottom;
    board.splice(board.indexOf(tile), 1);
    const others = bar.filter((kind) => kind !== tile.crushId);
    bar = bar.length - others.length === 2 ? others : [...bar, tile.crushId];
    onTaken?.(tile);
  }
  return board.length + 1;
}

/** A board like this one with other kinds, for that player to use up. */
export function copyOf<K>(tiles: readonly PileTile<K>[], kinds: readonly K[]): (Piled<K> & Placed)[] {
  const copies = new Map(
    tiles.map(({ node: { x, y, zIndex } }, i) => {
      const overCrushList: Piled<K>[] = [];
      return [tiles[i] as Piled<K>, { x, y, zIndex, crushId: kinds[i], curState: CrushState.InList, overCrushList }];
    }),
  );
  for (const tile of tiles)
    copies.get(tile)!.overCrushList.push(...tile.overCrushList.flatMap((over) => copies.get(over) ?? []));
  return [...copies.values()];
}
