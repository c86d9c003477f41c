import type { Node } from '../../../engine';
import { sayWish } from '../../../kits/screen/nudge';
import type { GCColliderMgr } from './GCColliderMgr';
import { GCMouseJoint } from './GCMouseJoint';
import type { FencePiece } from './pieceNodes';

/** Who taps a piece that still stands apart learns that it is dragged. */
export function tellTaps(pieces: readonly FencePiece[], pen: GCColliderMgr, isOpenEnd: (tie: Node) => boolean): void {
  for (const { node, ties, whole } of pieces)
    for (const joint of whole.all(GCMouseJoint))
      joint.onTap = () => {
        // Where a wing turns, it may meet its neighbour all the while.
        const isApart = ties.every((tie) => isOpenEnd(tie) || (!tie.x && !tie.y));
        if (!isApart || !pen.isOpen) return;
        const posts = node.child('look')!.children;
        sayWish(
          posts.reduce((top, post) => (post.worldPlace.y > top.worldPlace.y ? post : top)),
          '拖一拖',
        );
      };
}
