import { ink, tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import { label, type Node, node, type Pieces, pictureNode } from '../../engine';
import { veil } from './screen';

const [width, height] = [622, 520];

export const questionKey = { w: 230, h: 112 };

/** A window that asks for one of two answers: the keys, from left to right. */
export function question(
  name: string,
  title: string,
  text: string,
  keys: readonly [Node, Node],
  handler: Pieces,
): Node {
  for (const [i, key] of keys.entries()) Object.assign(key, { x: 270 * i - 135, y: 100 - height / 2 });
  return node(name, {}, [
    handler,
    veil(),
    pictureNode('frame', windowFrame(width, height)),
    node('title', { y: height / 2 - 62 }, [label(title, 56, { color: white, cut: tone.sky.deep })]),
    node('lbl', { y: 20 }, [
      label(text, text.length > 12 ? 32 : 52, { color: ink, strong: false, wrap: 500, lineHeight: 50 }),
    ]),
    [...keys],
  ]);
}
