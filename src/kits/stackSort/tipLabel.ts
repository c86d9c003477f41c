import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { ease, Label, label, type Node, node, pictureNode, stopTweens, tween, untilRead } from '../../engine';

/** Says why a move was refused; it has no size while it is silent. */
export const tipLabel = (y: number): Node =>
  node('tipLabel', { y, scale: 0, zIndex: 50 }, [
    pictureNode('toast', toast(420, 76)),
    node('text', {}, [label('', 34, { color: white })]),
  ]);

export function popTip(tip: Node, text: string): void {
  tip.first(Label)!.text = text;
  stopTweens(tip);
  tween(tip).to(0.5, { scale: 1.2 }, ease.backOut).then(untilRead(0.2, text)).set({ scale: 0 }).start();
}
