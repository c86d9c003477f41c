import { GameLevelConfigJson, type GameRecord } from './GameLevelConfig.json';
import type { GameTypeDef } from './GameTypeDef';
import type { LevelRecord } from './levelRecords';

/** A level's record and the game that it comes from. */
export interface FoundLevel {
  levelCfg: LevelRecord;
  realGameType: GameTypeDef;
}

const isNumberList = (config: GameRecord['config']): config is readonly number[] => typeof config[0] === 'number';

export function getGameLevelConfigJson(kind: GameTypeDef): GameRecord | undefined {
  return GameLevelConfigJson.find(({ gameType }) => gameType === kind);
}

export const getLevelTotalCount = (kind: GameTypeDef): number => getGameLevelConfigJson(kind)?.config.length ?? 0;

/** The first level with each prefab number, in the catalogue's order; made when one is first looked for. */
let byPrefabId: ReadonlyMap<number, FoundLevel> | undefined;

function listByPrefabId(): ReadonlyMap<number, FoundLevel> {
  const found = new Map<number, FoundLevel>();
  for (const { config, gameType } of GameLevelConfigJson) {
    if (isNumberList(config)) continue;
    for (const levelCfg of config as readonly LevelRecord[])
      if (!found.has(levelCfg.prefabId)) found.set(levelCfg.prefabId, { levelCfg, realGameType: gameType });
  }
  return found;
}

/** The first level with this prefab number, in the catalogue's order. */
export function getGameLevelConfigByPrefabId(prefabId?: number): FoundLevel | undefined {
  if (!prefabId || prefabId === -1) {
    console.error('prefabId不存在... ', prefabId);
    return undefined;
  }
  byPrefabId ??= listByPrefabId();
  return byPrefabId.get(prefabId);
}

/** Level numbers count from 1. */
export function findLevel(level: number, kind: GameTypeDef): FoundLevel | undefined {
  const config = getGameLevelConfigJson(kind)?.config ?? [];
  if (isNumberList(config)) return getGameLevelConfigByPrefabId(config[level - 1]);
  const levelCfg = (config as readonly LevelRecord[])[level - 1];
  return levelCfg && { levelCfg, realGameType: kind };
}

/** Some festival lists have places whose number names no level. */
export const hasLevel = (level: number, kind: GameTypeDef): boolean => findLevel(level, kind) !== undefined;

/** The next place that has a level; none after the last one. */
export function levelAfter(kind: GameTypeDef, level: number): number | undefined {
  for (let next = level + 1; next <= getLevelTotalCount(kind); next++) if (hasLevel(next, kind)) return next;
  return undefined;
}

/** The level to win first; 0 where there is none. */
export function levelBefore(kind: GameTypeDef, level: number): number {
  let before = level - 1;
  while (before > 0 && !hasLevel(before, kind)) before--;
  return before;
}
