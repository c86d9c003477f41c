import { hasBundle } from '../../engine';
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

/** Whether the level exists and its game is part of this build. */
export function canPlay(level: number, kind: GameTypeDef): boolean {
  const found = findLevel(level, kind);
  return found !== undefined && hasBundle(found.levelCfg.folder);
}

/** The level to win first. Those that aren't part of this build yet are passed over, as on the way from level to level. */
export function levelBefore(kind: GameTypeDef, level: number): number {
  let before = level - 1;
  if (canPlay(level, kind)) while (before && !canPlay(before, kind)) before--;
  return before;
}
