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

/** The cells of equal tiles that lie side by side. */
export const equalNeighbours = (list: readonly number[], width: number): [cell: number, next: number][] =>
  list.flatMap((id, i) =>
    (i % width === width - 1 ? [i + width] : [i + width, i + 1]).flatMap((next): [number, number][] =>
      id !== obstacle && list[next] === id ? [[i, next]] : [],
    ),
  );

/** Brings equal tiles side by side until there are so many pairs to begin with. */
function controlAdjacent(list: number[], width: number, adjacentPair: number): void {
  const used = new Set<number>();
  const isLastColumn = (i: number) => i % width === width - 1;
  const dealt = equalNeighbours(list, width);
  for (const [i, next] of dealt) if (!used.has(i) && !used.has(next)) used.add(i).add(next);
  let pairs = dealt.length;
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

const mostTries = 6000;
/** So many mixed boards in a row may be no better before a fresh one is dealt. */
const patience = 150;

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
 * got stuck with are dealt again, as long as that helps. They must not come to lie side by side, or the board gets easy.
 */
export function clearableList(mode: Mode): readonly number[] {
  const [width] = mode.mapSize;
  const deal = () => {
    const list = initMapList(mode);
    return { most: equalNeighbours(list, width).length, ...tried(width, list) };
  };
  let best = deal();
  for (let tries = 1, inVain = 0; best.left && tries < mostTries; tries++) {
    if (!mode.hinder || inVain > patience) {
      best = deal();
      inVain = 0;
      continue;
    }
    const list = [...best.list];
    const ids = draws.shuffle(best.late.map((cell) => list[cell]));
    for (const [i, cell] of best.late.entries()) list[cell] = ids[i];
    inVain++;
    if (equalNeighbours(list, width).length > best.most) continue;
    const next = tried(width, list);
    if (next.left < best.left) inVain = 0;
    if (next.left <= best.left) best = { ...next, most: best.most };
  }
  return best.list;
}
