import { hasBundle } from '../../src/engine';
import { GameLevelConfigJson } from '../../src/flow/GameLevelConfig.json';
import type { Board } from './game';

/** All levels that can be played; lists that borrow their levels are left out unless `isAsked` names them. */
export function builtBoards(isAsked?: (board: Board) => boolean): Board[] {
  return GameLevelConfigJson.flatMap(({ gameType: kind, config }) =>
    config.flatMap((record, i) => {
      const board = { kind, level: i + 1 };
      const isBorrowed = typeof record === 'number' || (record.gameType ?? kind) !== kind;
      if (isAsked ? !isAsked(board) : isBorrowed) return [];
      return typeof record === 'number' || hasBundle(record.folder) ? [board] : [];
    }),
  );
}
