import { stage } from '../../../engine';
import type { Bot } from '../../../kits/replay/solution';
import { QWRope } from './QWRope';
import { QWTouch } from './QWTouch';

/** Lets go when the ladder hangs `offset` beside the top of the tower, give or take `within`. */
export const dropping =
  (offset: number, within: number): Bot =>
  () => {
    const rope = stage.root.first(QWRope);
    if (!rope?.curLadder || !stage.root.first(QWTouch)?.isReady) return;
    const top = rope.ladderRoot.children.at(-1)!;
    if (Math.abs(rope.curLadder.worldPlace.x - top.worldPlace.x - offset) < within) return [{ tap: [0, -100] }];
  };
