import { isRecord } from '../../../../core/save/StorageDataMgr';
import { boardPlaces, type MergeBoard } from './boards';

/** One moment of the game, as the save and the undo keep it. */
export interface MergeHistory {
  curMaxNum: number;
  openMap: Record<string, boolean>;
  /** Each board's cards from the bottom up, by board id; `h` is 1 when a card lies face down. */
  boardMap: Record<string, { id: number; h: number }[]>;
}

export const isValue = (value: unknown): value is number => Number.isSafeInteger(value) && Number(value) >= 1;
const isCard = (value: unknown) => isRecord(value) && isValue(value.id);

/** The saved moment, copied, when it is whole and fits the level's boards. */
export function readHistory(saved: unknown, boards: readonly MergeBoard[]): MergeHistory | undefined {
  if (!isRecord(saved) || !isValue(saved.curMaxNum) || !isRecord(saved.openMap) || !isRecord(saved.boardMap)) return;
  const known = new Set(boards.map(({ boardId }) => String(boardId)));
  const isWhole = Object.entries(saved.boardMap).every(
    ([id, cards]) => known.has(id) && Array.isArray(cards) && cards.length <= boardPlaces && cards.every(isCard),
  );
  const isMap = Object.values(saved.openMap).every((open) => typeof open === 'boolean');
  return isWhole && isMap ? (structuredClone(saved) as unknown as MergeHistory) : undefined;
}
