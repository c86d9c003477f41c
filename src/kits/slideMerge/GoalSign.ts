/*
 * Builds the sign that shows the winning block, the gesture and the chain of level names, in words
 * and in pictures. The chain is broken into lines first, because the number of lines and the width
 * of a picture step decide how high the plaque gets. The chain label starts blank and is written
 * when a level is first reported; each report rewrites it and moves the rim among the pictures.
 */
import { inkSoft, tone, white } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { plaque } from '../../art/panels/panels';
import { Component, component, type Label, label, type Node, node, pictureNode, textWidth } from '../../engine';
import { faceLayout, type LevelName, letterEdge, levelBlock, nextRim, stepPitch, stepTile, titleSize } from './art';

const width = 702;
const room = 566;
const left = 112 - width / 2;
const chainSize = 26;
const lineHeight = 34;

/** The chain in lines of about equal length, as many as it needs; names are never cut. */
function linesOf(names: readonly string[]): string[][] {
  const widthOf = (line: readonly string[]) => textWidth(`${line.join('-')}）`, chainSize);
  // At least 1, as the closing bracket alone has a width. A chain 900 wide needs 2 lines, each
  // full beyond 450 + 26 = 476.
  const count = Math.ceil(widthOf(names) / room);
  const lines: string[][] = [[]];
  for (const name of names) {
    const line = lines[lines.length - 1];
    const isFull = widthOf([...line, name]) > widthOf(names) / count + chainSize;
    // The last line takes all names that remain, even beyond its share.
    if (isFull && lines.length < count) lines.push([name]);
    else line.push(name);
  }
  return lines;
}

/** Says which block wins, and the order in which blocks grow. */
export class GoalSign extends Component {
  chain!: Label;
  names: readonly string[] = [];
  /** The chain in pictures, one for each level. */
  steps: readonly Node[] = [];

  /** Marks how far the largest block has come. */
  reach(level: number): void {
    // Indexes start at 0 and levels at 1, so the rim goes to the level after the reached one: at
    // level 3, index 3 is level 4. At the last level no step has it.
    for (const [i, step] of this.steps.entries()) step.child('next')!.active = i === level;
    const lines = linesOf(this.names);
    let number = 0;
    const marked = lines.map((line) =>
      line.map((name) => (++number <= level ? `[color=${tone.leaf.lip}]${name}[/color]` : name)).join('-'),
    );
    this.chain.text = `（${marked.join('-\n')}）`;
  }
}

/** All levels side by side in the colours of their blocks, an arrow between each two. */
function stepNodes(levels: readonly LevelName[], pitch: number, y: number): Node[] {
  return levels.map(({ name, icon }, i) =>
    node('step', { x: (i - (levels.length - 1) / 2) * pitch, y, scale: pitch / stepPitch }, [
      pictureNode('next', nextRim(), { active: false }),
      pictureNode('tile', stepTile(i + 1, i + 1 === levels.length)),
      pictureNode('picture', emoji(name, icon, 96), { y: 2, scale: 0.7 }),
    ]),
  );
}

export function goalSign(levels: readonly LevelName[], gesture: string): Node {
  const names = levels.map(({ name }) => name);
  const { name, icon } = levels[levels.length - 1];
  // Up to 8 levels keep the full 84; 9 share 674 and get about 74.9 each.
  const pitch = Math.min(84, (width - 28) / levels.length);
  const strip = pitch + 4;
  // The 78 are 64 above the chain and 14 between it and the strip; the chain's y below relies on
  // the same two numbers.
  const height = 78 + lineHeight * linesOf(names).length + strip;
  const steps = stepNodes(levels, pitch, 10 + pitch / 2 - height / 2);
  const chain = label('', chainSize, { color: inkSoft, strong: false, rich: true, lineHeight, align: 'left' });
  const size = { x: 1, y: 1 };
  const face = faceLayout(size);
  const letters = { color: white, cut: letterEdge(levels.length, true) };
  return pictureNode('goal', plaque(width, height), {}, [
    component(GoalSign, { chain, names, steps }),
    steps,
    pictureNode('goalBlock', levelBlock(levels.length, true, size), { x: 58 - width / 2, y: strip / 2 }, [
      pictureNode('picture', emoji(name, icon, 96), { y: face.icon.y, scale: face.icon.size / 96 }),
      node('name', { y: face.title.y }, [label(name, titleSize(name, face.title), letters)]),
    ]),
    node('TipLabel', { x: left, y: height / 2 - 36, anchor: [0, 0.5] }, [label(`${gesture}，合成${name}。`, 36)]),
    node('chain', { x: left - 8, y: (14 - 64 + strip) / 2, anchor: [0, 0.5] }, [chain]),
  ]);
}
