import type { AboutGame, GameList, Playlist } from './GameList';
import { type LevelRecord, type LevelWords, numbersOf } from './levelRecords';

/** What the level flow knows of a kind of game. */
export interface GameRecord extends GameList {
  changeUIBgIndex?: number;
}

type Module = { default: GameList | readonly (GameList | Playlist)[] };

const modules = import.meta.glob<Module>(['../../games/**/*onfig.json.ts', './MainLevelConfig.json.ts'], {
  eager: true,
});
const found = Object.values(modules).flatMap((module) => module.default);

/** The names by which addresses find each game, by its folder below "games": the records' folders and bundles. */
export const gamePlaces: ReadonlyMap<string, ReadonlySet<string>> = new Map(
  Object.entries(modules).flatMap(([path, module]) => {
    const dir = /games\/(.+)\//.exec(path)?.[1];
    const records = [module.default].flat().flatMap((list) => ('config' in list ? [...list.config] : []));
    const names = records.flatMap((record) => (typeof record === 'object' ? [record.folder, record.bundle] : []));
    return dir ? [[dir, new Set(names.filter((name) => name !== undefined))] as const] : [];
  }),
);

/** The number by which a level is known: its prefab, or its first stage. */
const numberOf = ({ prefabId, arrayParam }: LevelRecord) => arrayParam?.[0] ?? prefabId;

/** What festival lists have made of a game's records. */
const copies = new Map<LevelRecord, LevelRecord[]>();

/** The records that a festival list takes over, each with the game that it comes from. */
const borrowedRecords = ({ borrowed }: Playlist): LevelRecord[] =>
  borrowed.flatMap(({ gameType, runs }) => {
    const lender = found.find((list) => list.gameType === gameType) as GameList;
    return numbersOf(runs).map((number) => {
      const record = (lender.config as readonly LevelRecord[]).find((one) => number === numberOf(one));
      if (!record) throw new Error(`Game ${gameType} has no level ${number}.`);
      const copy = { ...record, gameType };
      copies.set(record, [...(copies.get(record) ?? []), copy]);
      return copy;
    });
  });

/** Writes the words of a game that has arrived into the records of its boards. */
export function addTexts<B>(folder: string, boards: ReadonlyMap<number, B>, texts: LevelWords<B>): void {
  for (const list of found) {
    if (!('config' in list)) continue;
    list.config.forEach((record, i) => {
      if (typeof record !== 'object' || record.folder !== folder) return;
      const board = boards.get(numberOf(record));
      if (!board) return;
      const { successTip = '', ...words } = texts(i + 1, numberOf(record), board);
      const praise = typeof successTip === 'string' ? successTip : successTip[i % successTip.length];
      for (const one of [record, ...(copies.get(record) ?? [])])
        Object.assign(one, words, praise && { successTip: praise });
    });
  }
}

function recordOf(game: GameList | Playlist): GameRecord {
  const config = 'config' in game ? game.config : borrowedRecords(game);
  const isMixed = typeof config[0] === 'number';
  return { firstUnlock: false, ...game, config, ...(!isMixed && { changeUIBgIndex: 1 }) };
}

const placeOf = ({ gameType, place = gameType }: AboutGame) => place;

/** The catalogue: one record for each kind of game, in the order in which bare prefab numbers are searched. */
export const GameLevelConfigJson: readonly GameRecord[] = found
  .toSorted((a, b) => placeOf(a) - placeOf(b))
  .map(recordOf);
