import { inkSoft, tone } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { component, Layout, label, type NodeProps, node, type Pieces, pictureNode } from '../../engine';
import { titledKey } from './keys';

/** Paper under the stand of a result, for what has been reached. */
export const resultPlaque = (lines: Pieces, height = 150) =>
  pictureNode('Layer_Lbl', plaque(560, height, 44, 10), { y: -152 - height / 2 }, lines);

/** A line with a value in it, which may change: "本次切了", a number, "刀". */
export const valueLine = (
  name: string,
  [before, after]: readonly [string, string],
  value: { name: string; text: string; color?: string },
  props: NodeProps = {},
) =>
  node(name, props, [
    component(Layout, { sizesNode: true, spacingX: 10 }),
    before !== '' && node('', {}, [label(before, 36, { color: inkSoft })]),
    node(value.name, {}, [label(value.text, 58, { color: value.color ?? tone.grape.base })]),
    after !== '' && node('', {}, [label(after, 36, { color: inkSoft })]),
  ]);

type KeyTitle = readonly [name: string, title: string];

/** The keys of a result: the one way on that most players take, and others below it. */
export const resultKeys = (main: KeyTitle, ...others: readonly KeyTitle[]) => {
  const width = others.length > 1 ? 258 : 300;
  return node('Layer_Buttons', {}, [
    titledKey(...main, { w: 540, h: 156, size: 80 }, { y: -405 }),
    others.map((key, i) =>
      titledKey(
        ...key,
        { w: width, h: 104, tone: 'paper', size: 44 },
        { x: 282 * (i - (others.length - 1) / 2), y: -553 },
      ),
    ),
  ]);
};
