import { ink, tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import { label, type Node, node, type Pieces, pictureNode } from '../../engine';
import { titledKey } from './keys';
import { veil } from './screen';

const [width, height] = [622, 520];

/**
 * A window that asks for one of two answers, each given with the name of its key. The second one is green: it keeps the
 * player here.
 */
export function question(
  name: string,
  title: string,
  text: string,
  answers: readonly (readonly [key: string, answer: string])[],
  handler: Pieces,
): Node {
  const keys = answers.map(([key, answer], i) =>
    titledKey(key, answer, { w: 230, h: 112, tone: i ? 'leaf' : 'paper' }, { x: 270 * i - 135, y: 100 - height / 2 }),
  );
  return node(name, {}, [
    handler,
    veil(),
    pictureNode('frame', windowFrame(width, height)),
    node('title', { y: height / 2 - 62 }, [label(title, 56, { color: white, cut: tone.sky.deep })]),
    node('lbl', { y: 20 }, [
      label(text, text.length > 12 ? 32 : 52, { color: ink, strong: false, wrap: 500, lineHeight: 50 }),
    ]),
    keys,
  ]);
}
