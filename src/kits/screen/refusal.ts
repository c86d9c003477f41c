import { glyph } from '../../art/drawing/glyphs';
import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { ease, label, type Node, node, type Point, pictureNode, stage, textWidth, tween } from '../../engine';

const letters = 34;
const size = 84;

/**
 * Answers a move that the rules refuse: a cross at `at`, a place in the world, and a few words above it where the
 * reason can't be seen. It lies over the `board`, one at a time.
 */
export function refuseAt(board: Node, at: Point, why?: string): void {
  board.child('refusal')?.destroy();
  const width = why ? 16 * Math.ceil((textWidth(why, letters) + 60) / 16) : 0;
  // The words stay on the screen where the cross is at its edge.
  const most = stage.width / 2 - width / 2 - 16;
  const x = at.x - stage.width / 2;
  const mark = node('refusal', { ...board.toLocal(at), zIndex: 200 }, [
    pictureNode('cross', glyph('wrong', size)),
    why !== undefined &&
      pictureNode('why', toast(width, 68), { x: Math.max(-most, Math.min(most, x)) - x, y: 92 }, [
        node('text', {}, [label(why, letters, { color: white })]),
      ]),
  ]);
  board.add(mark);
  tween(mark)
    .set({ scale: 0 })
    .to(0.16, { scale: 1 }, ease.backOut)
    .delay(why ? 1.4 : 0.5)
    .to(0.2, { opacity: 0 })
    .call(() => mark.destroy())
    .start();
}
