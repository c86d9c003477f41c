import type { Node, Point } from '../../../../engine';
import type { Side } from '../../common/turns/TurnSeats';

export enum HGGameType {
  拿,
  放,
}

/** What happens to the side that takes or puts last. */
export enum HGGameResultType {
  '拿/放完嬴',
  '拿/放完输',
}

export enum HappyGambleHandType {
  自己,
  AI,
}

export const sideOf = (type: HappyGambleHandType): Side => (type === HappyGambleHandType.AI ? 'ai' : 'player');

export const HGEventDef = {
  HappyGambleShowDialog: 'HappyGambleShowDialog',
  HappyGambleUpdateCount: 'HappyGambleUpdateCount',
  HappyGamblePlayTakeAni: 'HappyGamblePlayTakeAni',
  HappyGamblePlayTakeAniFinish: 'HappyGamblePlayTakeAniFinish',
  HappyGambleHideDialog: 'HappyGambleHideDialog',
  HappyGambleTakeAwayCoin: 'HappyGambleTakeAwayCoin',
} as const;

/** One side's turn at the pile. */
export interface Take {
  /** Empty entries where the pile is one picture. */
  coins: readonly (Node | undefined)[];
  /** Where they lay, in the world. */
  coinPosArr: readonly Point[];
  type: HappyGambleHandType;
  moveCompleteCallback: (isPlayer: boolean, count: number, done: () => void) => void;
  callback: () => void;
}
