import { GameTypeDef } from '../catalogue/GameTypeDef';
import { Draws } from '../services/Draws';
import { DataConfig } from './DataConfig';
import { each, farthest, gained, type Join, latest, parts, sum } from './joins';
import { MergeTenCfg } from './MergeTenCfg';
import { SnackCfg } from './SnackCfg';
import { isRecord } from './StorageDataMgr';

/** One field of a record: which stored values count, and what stands in for all others. */
export interface Field<T> {
  accepts: (value: unknown) => boolean;
  fallback: (record: Record<string, unknown>) => T;
  /** Takes the parts that are of no use out of a list or map, and answers the rest. */
  sift?: (value: unknown) => unknown;
  /** How what two pages have made of it comes together; the latest value stands where nothing is said. */
  join?: Join;
}
type Fields = Readonly<Record<string, Field<unknown>>>;
type RecordOf<F extends Fields> = { -readonly [K in keyof F]: ReturnType<F[K]['fallback']> };

const whole = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) >= 0;

/** A whole number of things that are earned and spent; a stored 0 counts. */
const number = (fallback: () => number): Field<number> => ({ accepts: whole, fallback, join: sum });
const isIn = (least: number, most: number) => (value: unknown) => whole(value) && value >= least && value <= most;
const within = (least: number, most: number, fallback = least): Field<number> => ({
  accepts: isIn(least, most),
  fallback: () => fallback,
});
const isKind = (value: unknown) => whole(value) && value in GameTypeDef;
/** The end of the year 9999; the calendar knows no moments far beyond it. */
const lastSecond = 253402300799;
const seconds = { ...within(0, lastSecond), join: farthest };
const milliseconds = { ...within(0, 1000 * lastSecond), join: farthest };
const count = number(() => 0);
const score: Field<number> = { ...count, join: latest };
const flag: Field<boolean> = { accepts: (value) => typeof value === 'boolean', fallback: () => false };
const text: Field<string> = { accepts: (value) => typeof value === 'string', fallback: () => '' };
const list = <T>(accepts: (item: unknown) => boolean, made: (record: Record<string, unknown>) => T[] = () => []) => ({
  accepts: Array.isArray,
  fallback: made,
  sift: (value: unknown) => (value as unknown[]).filter(accepts),
});
const map = <T>(accepts: (item: unknown) => boolean = () => true, join = latest): Field<Record<string, T>> => ({
  accepts: isRecord,
  join: each(join),
  fallback: () => ({}),
  sift: (value) => Object.fromEntries(Object.entries(value as object).filter(([, item]) => accepts(item))),
});
const draws = new Draws(() => Math.random());
/** A trial group, drawn once for each player. */
const group = (first: number, second: number): Field<number> => ({
  accepts: (value) => value === 1 || value === 2,
  fallback: () => draws.getWeight([first, second]) + 1,
});

/** Each kind of snack counts by itself, wherever it stands in the list. */
const joinSnacks: Join = (mine, theirs, base) => {
  const counts = [mine, theirs, base].map((snacks) =>
    Object.fromEntries(((snacks ?? []) as { id: number; num: number }[]).map(({ id, num }) => [id, num])),
  );
  const ids = new Set([...Object.keys(counts[1]), ...Object.keys(counts[0])]);
  return [...ids].map((id) => ({
    id: Number(id),
    num: sum(...(counts.map((count) => count[id] ?? 0) as [number, number, number])),
  }));
};

/** Only what would count when it is loaded is taken over. */
function joinFields(fields: Fields): Join {
  return parts((name) => {
    const { accepts, sift = (value: unknown) => value, join = latest } = fields[name] ?? {};
    return (mine, theirs, base) => (accepts?.(theirs) === false ? mine : join(mine, sift(theirs), base));
  });
}

/** The player's own record, in the order in which a new one is filled. */
export const playerFields = {
  openId: {
    accepts: (value) => typeof value === 'string' && value !== '',
    fallback: () => 0,
  } as Field<string | 0>,
  ctInfoMap: {
    ...list<{ id: number; num: number }>(
      (item) => isRecord(item) && isIn(1, SnackCfg.length)(item.id) && whole(item.num),
      (record) => {
        record.isFirstIn = 1;
        return [];
      },
    ),
    join: joinSnacks,
  },
  coin: count,
  group_poker2: group(75, 25),
  pokerVideoGroup: group(75, 25),
  pokerSendGroup: group(75, 25),
  pokerSendGroup3: group(75, 25),
  coinSendGroup2: group(50, 50),
  coinSendGroup3: group(50, 50),
  limitGameTypeGroup: group(75, 25),
  group_hint: group(75, 25),
  mainTypeTime: seconds,
  mainGameType: count,
  mainGameTypeList: list<number>(isKind),
  lastChallengeTime: text,
  isGetSideGift: within(0, 1),
  getSideGiftTime: seconds,
  // Wins outside the ladder raise it too, past the ladder's top.
  lastChallengeLevel: { ...within(1, Number.MAX_SAFE_INTEGER), join: farthest },
  reportTimeMap: map<number>((item) => typeof item === 'number'),
  reportMap: map<unknown>(),
  curGameTypeGroup: { accepts: (value) => value !== 0 && isKind(value), fallback: () => -1 } as Field<number>,
  curGameTypeGroupTime: milliseconds,
  pokerHistory: map<unknown>(),
  mjongHistory: map<unknown>(),
  majiangXPNum: number(() => 2),
  majiangTipNum: number(() => 1),
  majiangMode: { ...within(2, 4), join: farthest },
  majiangScore: count,
  recMajiangScore: score,
  recSnackScore: score,
  isMajiangXS: flag,
  majiangTime: seconds,
  mergeTenPlayed: {
    accepts: (value) => value === true,
    // The first play times come with the record, once.
    fallback: (record) => {
      record.mergeTenPlayTime = MergeTenCfg.config.playLimit;
      return true;
    },
  } as Field<boolean>,
  mergeTenPlayTime: count,
  coinMaxNumToday: { ...count, join: farthest },
  coinMaxNumTodayTime: seconds,
  reachTheTopPlayedMap: map<number>(whole, sum),
  mergeTenVideoCounter: count,
  mergeTenBuffTime: seconds,
  mergeTenLastPlayTime: seconds,
  unlockAllHardGameVideoCount: count,
  unlockAllHardGameLastTime: seconds,
  groupUnlockGameType: flag,
  mergeTenScore: score,
  recMergeTenScore: score,
} satisfies Fields;

export type PlayerData = RecordOf<typeof playerFields> & { userId?: string; isFirstIn?: number };

/** For each kind of game: whether it is unlocked, then for each level whether it was won. */
export type LevelMsgMap = ((boolean | null)[] | null)[];

/** The whole record. `playerData` and the kinds missing in `levelMsgMap` are filled after this table. */
export const recordFields = {
  powerCount: number(() => DataConfig.inst.initPowerCount),
  infinitePowerBuffTime: seconds,
  infinitePowerVideoCount: count,
  levelMsgMap: {
    accepts: Array.isArray,
    fallback: () => [],
    join: each(each(gained)),
  } as Field<LevelMsgMap>,
  unlockAllGameVideoCount: count,
  firstMainLevelFreeTipVideo: number(() => DataConfig.inst.freeTipVideoCount),
  unlockAllGameLastTime: milliseconds,
  levelLoopMap: map<number>((item) => whole(item) && item > 0, farthest),
  playerData: {
    accepts: isRecord,
    fallback: () => ({}),
    join: joinFields(playerFields),
  } as unknown as Field<PlayerData>,
} satisfies Fields;

export type SaveRecord = RecordOf<typeof recordFields> & {
  /** The entries of earlier builds have been taken over. */
  isFixData?: boolean;
  version?: number;
  /** Seconds since the epoch. */
  serverUpdateTime?: number;
  /** The player's id at the game server. */
  openId?: string;
};

/** A save counts in the version, whoever made it. */
export const joinRecords = joinFields({ ...recordFields, version: count });

/** What only the cloud copy writes; none until then. */
const stamps: Readonly<Record<string, (value: unknown) => boolean>> = {
  version: whole,
  serverUpdateTime: whole,
  openId: text.accepts,
};
export function dropWrongStamps(record: object): void {
  for (const [name, accepts] of Object.entries(stamps))
    if (name in record && !accepts(Reflect.get(record, name))) Reflect.deleteProperty(record, name);
}

/** Gives every field that is missing or of no use its default. */
export function complete<F extends Fields>(record: object, fields: F): RecordOf<F> {
  const target = record as Record<string, unknown>;
  for (const [name, { accepts, fallback, sift }] of Object.entries(fields))
    if (!accepts(target[name])) target[name] = fallback(target);
    else if (sift) target[name] = sift(target[name]);
  return target as RecordOf<F>;
}
