import { draws } from '../common/mahjong/dealing';
import { faceCount, type Mode, obstacle } from './modes';
import { PokerMap } from './PokerMap';

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i);
const any = <T>(list: readonly T[]) => draws.getRandomFromArr(list)!;

function swap(list: number[], a: number, b: number): void {
  [list[a], list[b]] = [list[b], list[a]];
}

/** Afterwards no obstacle lies on the border, and no two touch. */
function obstacleNoAdjacent(list: number[], width: number): void {
  const inner = upTo(list.length).filter((i) => i > width && i < list.length - width && (i + 1) % width > 1);
  const block = (i: number) => [-width, 0, width].flatMap((row) => [i + row - 1, i + row, i + row + 1]);
  const isClear = (i: number) => list[i] !== obstacle;
  for (const i of list.keys()) if (!isClear(i) && !inner.includes(i)) swap(list, i, any(inner.filter(isClear)));
  for (const i of list.keys()) {
    if (isClear(i)) continue;
    for (const near of block(i)) {
      const free = isClear(near) ? undefined : any(inner.filter((other) => block(other).every(isClear)));
      if (free !== undefined) swap(list, near, free);
    }
  }
}

/** Brings equal tiles side by side until there are so many pairs to begin with. */
function controlAdjacent(list: number[], width: number, adjacentPair: number): void {
  const used = new Set<number>();
  const isLastColumn = (i: number) => i % width === width - 1;
  let pairs = 0;
  for (const [i, id] of list.entries())
    for (const next of isLastColumn(i) ? [i + width] : [i + width, i + 1]) {
      if (id === obstacle || list[next] !== id) continue;
      pairs++;
      if (!used.has(i) && !used.has(next)) used.add(i).add(next);
    }
  const cells = upTo(list.length);
  for (let tries = 0; pairs < adjacentPair && tries < 1000; tries++) {
    const i = any(cells);
    const next = any([isLastColumn(i) ? i - 1 : i + 1, i + width < list.length ? i + width : i - width]);
    if ([i, next].some((cell) => used.has(cell) || list[cell] === obstacle)) continue;
    const twin = list.findIndex((id, other) => id === list[i] && other !== i && other !== next && !used.has(other));
    if (twin < 0) continue;
    swap(list, twin, next);
    used.add(i).add(next);
    pairs++;
  }
}

/** The ids of a full board, row by row from the lower left. */
export function initMapList({ mapSize: [width], pairList, hinder, adjacentPair }: Mode): number[] {
  const faces = draws.shuffle(upTo(faceCount).map((i) => i + 1));
  const tiles = pairList.flatMap((count, group) =>
    faces.splice(0, count).flatMap((face) => Array<number>(2 * (group + 1)).fill(face)),
  );
  const list = draws.shuffle([...tiles, ...Array<number>(hinder).fill(obstacle)]);
  if (hinder) obstacleNoAdjacent(list, width);
  controlAdjacent(list, width, draws.getRandomNum(...adjacentPair));
  return list;
}

/** How many tiles the quick player leaves, and the cells in which those and its last few began. */
function tried(width: number, list: readonly number[]) {
  const map = new PokerMap(width, list);
  const dealt = map.all;
  const lastRemoved = map.playOut().slice(-8);
  const late = [...map.tiles, ...lastRemoved].map((poker) => dealt.indexOf(poker));
  return { list, left: map.tiles.length, late };
}

/**
 * A board that the quick player clears. Among obstacles it hardly ever clears a fresh one, so only the tiles that it
 * got stuck with are dealt again, as long as that helps.
 */
export function clearableList(mode: Mode): readonly number[] {
  const [width] = mode.mapSize;
  let best = tried(width, initMapList(mode));
  for (let tries = 1, inVain = 0; best.left && tries < 1000; tries++) {
    const list = [...best.list];
    const ids = draws.shuffle(best.late.map((cell) => list[cell]));
    for (const [i, cell] of best.late.entries()) list[cell] = ids[i];
    const isFresh = !mode.hinder || inVain > 40;
    const next = tried(width, isFresh ? initMapList(mode) : list);
    inVain = isFresh || next.left < best.left ? 0 : inVain + 1;
    if (isFresh || next.left <= best.left) best = next;
  }
  return best.list;
}
