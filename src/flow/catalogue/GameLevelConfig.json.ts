import { GameTypeDef } from './GameTypeDef';
import { type LevelRecord, type LevelWords, numbersOf } from './levelRecords';

/** What the level flow knows of a kind of game. */
export interface GameRecord {
  gameType: GameTypeDef;
  /** All level records, or all bare prefab numbers that are looked up across the catalogue. */
  config: readonly LevelRecord[] | readonly number[];
  /** What there is to do, for levels that don't say it themselves. */
  task?: string;
  firstUnlock: boolean;
  changeUIBgIndex?: number;
  /** Endless: after the last level comes the first. */
  isLoop?: true;
  isDefaultBgm?: true;
  oneGame?: true;
  back?: true;
}

interface LevelList {
  gameType: number;
  task?: string;
  config: readonly LevelRecord[] | readonly number[];
}
interface Playlist {
  gameType: number;
  borrowed: readonly { gameType: number; runs: string }[];
}
type Module = { default: LevelList | readonly (LevelList | Playlist)[] };

const modules = import.meta.glob<Module>(['../../games/**/*onfig.json.ts', './MainLevelConfig.json.ts'], {
  eager: true,
});
const lists = Object.values(modules).flatMap((module) => module.default);
const configs = new Map(lists.flatMap((list) => ('config' in list ? [[list.gameType, list.config] as const] : [])));

/** The names by which addresses find each game, by its folder below "games": the records' folders and bundles. */
export const gamePlaces: ReadonlyMap<string, ReadonlySet<string>> = new Map(
  Object.entries(modules).flatMap(([path, { default: found }]) => {
    const dir = /games\/(.+)\//.exec(path)?.[1];
    const records = [found].flat().flatMap((list) => ('config' in list ? [...list.config] : []));
    const names = records.flatMap((record) => (typeof record === 'object' ? [record.folder, record.bundle] : []));
    return dir ? [[dir, new Set(names.filter((name) => name !== undefined))] as const] : [];
  }),
);

/** The number by which a level is known: its prefab, or its first stage. */
const numberOf = ({ prefabId, arrayParam }: LevelRecord) => arrayParam?.[0] ?? prefabId;

/** What festival lists have made of a game's records. */
const copies = new Map<LevelRecord, LevelRecord[]>();

/** The records that a festival list takes over, each with the game that it comes from. */
function borrowedRecords({ borrowed }: Playlist): LevelRecord[] {
  return borrowed.flatMap(({ gameType, runs }) =>
    numbersOf(runs).map((number) => {
      const own = configs.get(gameType) as readonly LevelRecord[];
      const record = own.find((one) => number === numberOf(one));
      if (!record) throw new Error(`Game ${gameType} has no level ${number}.`);
      const copy = { ...record, gameType };
      copies.set(record, [...(copies.get(record) ?? []), copy]);
      return copy;
    }),
  );
}
for (const list of lists) if ('borrowed' in list) configs.set(list.gameType, borrowedRecords(list));

/** Writes the words of a game that has arrived into the records of its boards. */
export function addTexts(folder: string, boards: ReadonlySet<number>, texts: LevelWords): void {
  for (const list of lists) {
    if (!('config' in list)) continue;
    list.config.forEach((record, i) => {
      if (typeof record !== 'object' || record.folder !== folder || !boards.has(numberOf(record))) return;
      const words = texts(i + 1, numberOf(record));
      for (const one of [record, ...(copies.get(record) ?? [])]) Object.assign(one, words);
    });
  }
}

const endless = new Set(
  numbersOf(
    '0,106-119,121-124,126,128,129,131,133-135,138,140-142,144-147,152-156,158,160,161,164,171,174-176,179,180',
  ),
);
const mixed = new Set([GameTypeDef.Main, ...numbersOf('42-47')]);

const tasks = new Map(lists.map((list) => [list.gameType, 'task' in list ? list.task : undefined]));

function recordOf(gameType: GameTypeDef): GameRecord {
  const task = tasks.get(gameType);
  return {
    gameType,
    config: configs.get(gameType) ?? [],
    ...(task && { task }),
    firstUnlock: gameType === GameTypeDef.Main || gameType === GameTypeDef.MjongCompose,
    ...(!mixed.has(gameType) && { changeUIBgIndex: 1 }),
    ...(endless.has(gameType) && { isLoop: true }),
    ...(gameType === GameTypeDef.HunterMan && { isDefaultBgm: true }),
    ...((gameType === GameTypeDef.Majiang || gameType === GameTypeDef.MergeTen) && { oneGame: true }),
    ...(gameType === GameTypeDef.MergeTen && { back: true }),
  };
}

const kinds = numbersOf('0-180');
// The order in which bare prefab numbers are searched: these two change places.
[kinds[114], kinds[115]] = [kinds[115], kinds[114]];

/** The catalogue: one record for each kind of game. */
export const GameLevelConfigJson: readonly GameRecord[] = kinds.map(recordOf);
