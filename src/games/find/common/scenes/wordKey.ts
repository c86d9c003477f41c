import { type ToneName, tone, white } from '../../../../art/drawing/palette';
import { key } from '../../../../art/panels/keys';
import { Button, component, label, type Node, type NodeProps, node, pictureNode } from '../../../../engine';

interface WordKey {
  word: string;
  method: string;
  paint: ToneName;
  width: number;
}

/** A key with a word on it, which calls a method of the rules. */
export const wordKey = (name: string, { word, method, paint, width }: WordKey, place: NodeProps): Node =>
  pictureNode(name, key(width, 112, paint), place, [
    component(Button, { method }),
    node('word', { y: 6 }, [label(word, 46, { color: white, cut: tone[paint].deep })]),
  ]);
