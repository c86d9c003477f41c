import { inkSoft, tone, white } from '../../art/palette';
import { plaque } from '../../art/panels';
import { emoji } from '../../art/svg';
import { Component, component, type Label, label, type Node, node, pictureNode, textWidth } from '../../engine';
import { faceLayout, type LevelName, letterEdge, levelBlock, titleSize } from './art';

const width = 702;
const room = 566;
const left = 112 - width / 2;
const chainSize = 26;
const lineHeight = 34;

/** The chain in lines of about equal length, as many as it needs; names are never cut. */
function linesOf(names: readonly string[]): string[][] {
  const widthOf = (line: readonly string[]) => textWidth(`${line.join('-')}）`, chainSize);
  const count = Math.ceil(widthOf(names) / room);
  const lines: string[][] = [[]];
  for (const name of names) {
    const line = lines[lines.length - 1];
    const isFull = widthOf([...line, name]) > widthOf(names) / count + chainSize;
    if (isFull && lines.length < count) lines.push([name]);
    else line.push(name);
  }
  return lines;
}

/** Says which block wins, and the order in which blocks grow. */
export class GoalSign extends Component {
  chain!: Label;
  names: readonly string[] = [];

  /** Marks how far the largest block has come. */
  reach(level: number): void {
    const lines = linesOf(this.names);
    let number = 0;
    const marked = lines.map((line) =>
      line.map((name) => (++number <= level ? `[color=${tone.leaf.lip}]${name}[/color]` : name)).join('-'),
    );
    this.chain.text = `（${marked.join('-\n')}）`;
  }
}

export function goalSign(levels: readonly LevelName[]): Node {
  const names = levels.map(({ name }) => name);
  const { name, icon } = levels[levels.length - 1];
  const height = 78 + lineHeight * linesOf(names).length;
  const chain = label('', chainSize, { color: inkSoft, strong: false, rich: true, lineHeight, align: 'left' });
  const size = { x: 1, y: 1 };
  const face = faceLayout(size);
  const letters = { color: white, cut: letterEdge(levels.length, true) };
  return pictureNode('goal', plaque(width, height), {}, [
    component(GoalSign, { chain, names }),
    pictureNode('goalBlock', levelBlock(levels.length, true, size), { x: 58 - width / 2 }, [
      pictureNode('picture', emoji(name, icon, 96), { y: face.icon.y, scale: face.icon.size / 96 }),
      node('name', { y: face.title.y }, [label(name, titleSize(name, face.title), letters)]),
    ]),
    node('TipLabel', { x: left, y: height / 2 - 36, anchor: [0, 0.5] }, [label(`滑动屏幕，合成${name}。`, 36)]),
    node('chain', { x: left - 8, y: (14 - 64) / 2, anchor: [0, 0.5] }, [chain]),
  ]);
}
