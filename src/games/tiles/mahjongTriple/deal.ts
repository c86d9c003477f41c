import { assign } from '../../../engine';
import { fairDeal } from '../../../kits/slots/deal';
import { dealSets, draws } from '../common/mahjong/dealing';
import { CrushState, covers, type Piled, type Placed } from '../common/mahjong/PileTile';
import { triplesLeft } from '../common/mahjong/triplePlayer';
import { makeRoom } from './columns';
import { MahjongLevelCom } from './MahjongLevelCom';
import { areamPer, type DealRules, idList, MahjongNameConfig, type TripleLevel } from './things';

/** The triples that the groups name come last: on the upper layers, and in the reserve. */
function groupedDeal({ levelConfig, MahjongGroupNum }: DealRules): number[] {
  const iconTypeArr: number[] = [];
  const iconTypeInfo = new Map<number, number[]>();
  for (const { MahjongType, MahjongNum } of levelConfig) {
    const kind = MahjongNameConfig[MahjongType];
    iconTypeArr.push(...Array<number>(MahjongNum).fill(kind));
    iconTypeInfo.set(kind, Array<number>(3 * MahjongNum).fill(kind));
  }
  const triples = MahjongGroupNum.reduce((sum, size) => sum + size, 0);
  const grouped = iconTypeArr.slice(0, triples).flatMap((kind) => iconTypeInfo.get(kind)!.splice(0, 3));
  return [...draws.shuffle([...iconTypeInfo.values()].flat()), ...draws.shuffle(grouped)];
}

/** No row of the grid gets more than three of a kind and no column more than four, if 101 attempts find a way. */
function spreadDeal({ typeNum, spreadOver }: DealRules, count: number): number[] {
  for (let attempt = 1; ; attempt++) {
    const pool = dealSets(idList, typeNum, count, 3);
    const dealt: number[] = [];
    while (pool.length) {
      const column = dealt.length % spreadOver;
      const inRow = dealt.slice(dealt.length - column);
      const inColumn = dealt.filter((_, i) => i % spreadOver === column);
      const times = (kind: number, among: number[]) => among.filter((other) => other === kind).length;
      const at = pool.findIndex((kind) => times(kind, inRow) < 3 && times(kind, inColumn) < 4);
      if (at < 0) break;
      dealt.push(...pool.splice(at, 1));
    }
    if (!pool.length || attempt > 100) return [...dealt, ...pool].reverse();
  }
}

type Tile = Piled<number> & Placed;

/** How many tiles a quick player leaves in the columns, which the reserve refills. */
export function tilesLeft(board: Tile[], reserve: number[], slots: number, held?: readonly number[]): number {
  return triplesLeft(board, slots, held, (taken) => lay(makeRoom(taken, board, reserve.length), board, reserve));
}
function lay(places: readonly Placed[], board: Tile[], reserve: number[]): void {
  const tiles = places.map(({ x, y, zIndex }): Tile => {
    return { x, y, zIndex, crushId: reserve.shift()!, curState: CrushState.InList, overCrushList: [] };
  });
  board.push(...tiles);
  for (const tile of tiles) tile.overCrushList = board.filter((other) => covers(other, tile, areamPer));
}

function isCleared(places: readonly Placed[], kinds: readonly number[], slots: number): boolean {
  const [board, reserve]: [Tile[], number[]] = [[], [...kinds]];
  lay(places, board, reserve);
  return !tilesLeft(board, reserve, slots);
}

/** One deal, be it good or bad. */
function deal(rules: DealRules, places: readonly Placed[]): number[] {
  if (rules.isUseNewConfig) return groupedDeal(rules);
  return dealSets(idList, rules.typeNum, places.length, 3).slice(0, places.length);
}

/** How hard a layout is: the share of first deals that a quick player loses. */
export function lostShare({ places, rules }: Pick<TripleLevel, 'places' | 'rules'>, deals: number): number {
  const placed = places.map(([x, y], i) => ({ x, y, zIndex: i + 1 }));
  const all = assign(new MahjongLevelCom(), rules);
  const lost = Array.from({ length: deals }).filter(() => !isCleared(placed, deal(all, placed), all.posNum));
  return lost.length / deals;
}

/** The kinds of the tiles in their order, and behind them those of the reserve. */
export function randomCrushIds(rules: DealRules, places: readonly Placed[]): number[] {
  if (rules.spreadOver) return spreadDeal(rules, places.length);
  return fairDeal(
    () => deal(rules, places),
    (kinds) => isCleared(places, kinds, rules.posNum),
  );
}
