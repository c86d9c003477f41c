/*
 * Finds a level's record by its number within a game or by its prefab number. A game's list holds
 * either records, which findLevel reads directly, or bare prefab numbers, for which it searches
 * the whole catalogue and reports the game that owns the record. Whatever isn't found comes back
 * as undefined.
 */
import { GameLevelConfigJson, type GameRecord } from './GameLevelConfig.json';
import type { GameTypeDef } from './GameTypeDef';
import type { LevelRecord } from './levelRecords';

/** A level's record and the game that it comes from. */
export interface FoundLevel {
  levelCfg: LevelRecord;
  realGameType: GameTypeDef;
}

/**
 * Only the first entry is looked at; an empty list counts as a list of records and then yields no
 * level.
 */
const isNumberList = (config: GameRecord['config']): config is readonly number[] => typeof config[0] === 'number';

export function getGameLevelConfigJson(kind: GameTypeDef): GameRecord | undefined {
  return GameLevelConfigJson.find(({ gameType }) => gameType === kind);
}

export const getLevelTotalCount = (kind: GameTypeDef): number => getGameLevelConfigJson(kind)?.config.length ?? 0;

/** The first level with this prefab number, in the catalogue's order. */
export function getGameLevelConfigByPrefabId(prefabId?: number): FoundLevel | undefined {
  // A level past the end of a number list arrives here as undefined and is logged.
  if (!prefabId || prefabId === -1) {
    console.error('prefabId不存在... ', prefabId);
    return undefined;
  }
  for (const { config, gameType } of GameLevelConfigJson) {
    if (isNumberList(config)) continue;
    const levelCfg = (config as readonly LevelRecord[]).find((record) => record.prefabId === prefabId);
    if (levelCfg) return { levelCfg, realGameType: gameType };
  }
  return undefined;
}

/** Level numbers count from 1. */
export function findLevel(level: number, kind: GameTypeDef): FoundLevel | undefined {
  const config = getGameLevelConfigJson(kind)?.config ?? [];
  if (isNumberList(config)) return getGameLevelConfigByPrefabId(config[level - 1]);
  const levelCfg = (config as readonly LevelRecord[])[level - 1];
  return levelCfg && { levelCfg, realGameType: kind };
}
