import type { Point } from '../../../engine';
import { CrushState, isOnBoard, needShowMask } from '../common/mahjong/PileTile';
import type { MLCrushComponent as Tile } from './MLCrushComponent';
import type { MLMapLogic } from './MLMapLogic';

/** Equal tiles, or two of one suit that add up to ten. */
export const checkIsCanLine = (a: Tile, b: Tile): boolean =>
  a.crushId === b.crushId || (a.crushType === b.crushType && a.crushIndex + b.crushIndex === 10);

/** Every second layer lies half a tile aside. */
export const areInStep = (a: Tile, b: Tile): boolean => a.layerIndex % 2 === b.layerIndex % 2;

/** The points of the line that links two tiles. Between layers that lie half a tile apart it may turn only once. */
export function lineAToB(map: MLMapLogic, a: Tile, b: Tile): Point[] | undefined {
  const isInStep = areInStep(a, b);
  // On either tile's layer, so that the order of the taps doesn't matter.
  const layers = isInStep ? [a.layerIndex, b.layerIndex] : [Math.max(a.layerIndex, b.layerIndex)];
  const leads = (layer: number) => map.findPathSameLayer(a.getRecordPos(), b.getRecordPos(), layer, isInStep);
  if (!layers.some(leads)) return undefined;
  const points = map.getFindPath(a.layerIndex);
  if (isInStep) return points;

  // The line has run on the first tile's grid, and must end on the second tile.
  const end = { x: b.startX, y: b.startY };
  const last = points.pop()!;
  if (map.isHorizonPath) return [...points, { x: last.x, y: end.y }, end];
  if (map.isVerticalPath) return [...points, { x: end.x, y: last.y }, end];
  const axis = points.at(-1)!.y === last.y ? 'y' : 'x';
  return [...points.map((point) => (point[axis] === last[axis] ? { ...point, [axis]: end[axis] } : point)), end];
}

/** Those that can be tapped, the uppermost last. */
export const freeTiles = (tiles: readonly Tile[]): Tile[] =>
  tiles.filter((tile) => isOnBoard(tile) && !needShowMask(tile));

/** The uppermost free tile that can be linked with this one. */
export const partnerOf = (map: MLMapLogic, tile: Tile, free: readonly Tile[]): Tile | undefined =>
  free.findLast((other) => other !== tile && checkIsCanLine(tile, other) && lineAToB(map, tile, other) !== undefined);

/** The pair that a quick player links next, in the order of its taps: the uppermost that it finds. */
export function nextLink(map: MLMapLogic, tiles: readonly Tile[]): [Tile, Tile] | undefined {
  const free = freeTiles(tiles);
  for (const a of free.toReversed()) {
    const b = partnerOf(map, a, free);
    if (b) return [a, b];
  }
  return undefined;
}

/** How many of a board's tiles that player leaves if they have these kinds. All lie there again afterwards. */
export function linksLeft(map: MLMapLogic, tiles: readonly Tile[], ids: readonly string[]): number {
  const setState = (some: readonly Tile[], state: CrushState) => {
    for (const tile of some) {
      tile.curState = state;
      map.updateMapInfo(tile);
    }
  };
  for (const [i, tile] of tiles.entries()) tile.setKind(ids[i]);
  for (let pair = nextLink(map, tiles); pair; pair = nextLink(map, tiles)) setState(pair, CrushState.Removed);
  const left = tiles.filter(isOnBoard).length;
  setState(tiles, CrushState.InList);
  return left;
}
