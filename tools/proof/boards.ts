import { GameLevelConfigJson } from '../../src/core/catalogue/GameLevelConfig.json';
import { findLevel, getGameLevelConfigJson, hasLevel } from '../../src/core/catalogue/levelLookup';
import { type LevelRecord, numbersOf } from '../../src/core/catalogue/levelRecords';
import type { Board } from './game';

/** Levels of all lists, without the places that have none. */
export function boardsWhere(isAsked: (board: Board) => boolean): Board[] {
  return GameLevelConfigJson.flatMap(({ gameType: kind, config }) =>
    config
      .map((_, i) => ({ kind, level: i + 1 }))
      .filter((board) => hasLevel(board.level, board.kind) && isAsked(board)),
  );
}

/** Levels that no other list lends. */
export const ownBoards = (): Board[] => boardsWhere((board) => !lenderOf(board));

/** The first, a middle and the last level of every game. */
export function sampleBoards(): Board[] {
  const all = ownBoards();
  return [...new Set(all.map(({ kind }) => kind))].flatMap((kind) => {
    const boards = all.filter((board) => board.kind === kind);
    const last = boards.length - 1;
    return [...new Set([0, last >> 1, last])].map((at) => boards[at]);
  });
}

/** A word for each level: "52:1,7-9" is "52:1", "52:7", "52:8" and "52:9". One that names no such list stays as it is. */
export function oneByOne(word: string): string[] {
  const [, kind, levels] = /^(\d+):(.*)$/.exec(word) ?? [];
  if (!kind) return [word];
  try {
    return numbersOf(levels).map((level) => `${kind}:${level}`);
  } catch {
    return [word];
  }
}

/** The levels that words like "52" and "52:7" name, or all without any; and the words that name none. */
export function boardsNamed(words: readonly string[]): { boards: Board[]; missing: string[] } {
  const names = (word: string, { kind, level }: Board) => word === `${kind}` || word === `${kind}:${level}`;
  const boards = boardsWhere((board) => !words.length || words.some((word) => names(word, board)));
  return { boards, missing: words.filter((word) => !boards.some((board) => names(word, board))) };
}

/** Where a level of the main line or of a festival stands in its own game's list; none for a game's own level. */
export function lenderOf({ kind, level }: Board): Board | undefined {
  const { levelCfg, realGameType } = findLevel(level, kind)!;
  const lender = levelCfg.gameType ?? realGameType;
  if (lender === kind) return undefined;
  const isSame = ({ prefabId, arrayParam }: LevelRecord) =>
    prefabId === levelCfg.prefabId && arrayParam?.[0] === levelCfg.arrayParam?.[0];
  return { kind: lender, level: (getGameLevelConfigJson(lender)!.config as LevelRecord[]).findIndex(isSame) + 1 };
}
