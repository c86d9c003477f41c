import { GameLevelConfigJson } from '../../src/flow/catalogue/GameLevelConfig.json';
import { canPlay } from '../../src/flow/catalogue/levelLookup';
import type { Board } from './game';

/** All levels that can be played; lists that borrow their levels are left out unless `isAsked` names them. */
export function builtBoards(isAsked?: (board: Board) => boolean): Board[] {
  return GameLevelConfigJson.flatMap(({ gameType: kind, config }) =>
    config.flatMap((record, i) => {
      const board = { kind, level: i + 1 };
      const isBorrowed = typeof record === 'number' || (record.gameType ?? kind) !== kind;
      if (isAsked ? !isAsked(board) : isBorrowed) return [];
      return canPlay(board.level, kind) ? [board] : [];
    }),
  );
}

/** The levels that words like "52" and "52:7" name, or all without any; and the words that name none. */
export function boardsNamed(words: readonly string[]): { boards: Board[]; missing: string[] } {
  const names = (word: string, { kind, level }: Board) => word === `${kind}` || word === `${kind}:${level}`;
  const boards = builtBoards(words.length ? (board) => words.some((word) => names(word, board)) : undefined);
  return { boards, missing: words.filter((word) => !boards.some((board) => names(word, board))) };
}
