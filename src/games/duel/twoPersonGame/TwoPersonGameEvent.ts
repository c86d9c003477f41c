import type { Node, Point } from '../../../engine';

export const TwoPersonGameEvent = {
  HandIdle: 'TwoPersonGameHandIdle',
  PlayerHandMove: 'TwoPersonGamePlayerHandMove',
  AiHandMove: 'TwoPersonGameAiHandMove',
  MoveCatOver: 'TwoPersonGameMoveCatOver',
  MoveMouseOver: 'TwoPersonGameMoveMouseOver',
  NoTouchInput: 'TwoPersonGameNoTouchInput',
  TouchInput: 'TwoPersonGameTouchInput',
  SelectCatNode: 'TwoPersonGameSelectCatNode',
  FillBoxClickCatBox: 'TwoPersonGameFillBoxClickCatBox',
  FillBoxCatMove: 'TwoPersonGameFillBoxCatMove',
  FillBoxCatMoveFinish: 'TwoPersonGameFillBoxCatMoveFinish',
  UpdateAiBox: 'TwoPersonGameUpdateAiBox',
} as const;

/** What a hand is asked to do. */
export interface HandRequest {
  /** The piece to carry; none where one is placed. */
  node?: Node;
  /** In the world. */
  pos: Point;
  callback: (pos: Point) => void;
}
