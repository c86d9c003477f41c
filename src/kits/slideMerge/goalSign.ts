/*
 * Builds the plaque that names the goal: the winning block at the left, the instruction beside it
 * and the chain of names below, with the plaque as high as the wrapped chain demands.
 */
import { inkSoft } from '../../art/palette';
import { plaque } from '../../art/panels';
import { emoji } from '../../art/svg';
import { label, type Node, node, pictureNode } from '../../engine';
import { type LevelName, levelBlock } from './art';

const width = 702;
const room = 560;

/** Says which block wins, and the order in which blocks grow. */
export function goalSign(names: readonly LevelName[]): Node {
  // Needs at least one name; an empty list fails here.
  const { name, icon } = names[names.length - 1];
  const chain = label(`（${names.map((level) => level.name).join('-')}）`, 26, {
    color: inkSoft,
    strong: false,
    wrap: room,
    lineHeight: 32,
    align: 'left',
  });
  const chainNode = node('chain', { anchor: [0, 0.5] }, [chain]);
  // The chain must be measured first: one that is 64 high gives a plaque of 148, and its middle
  // lies at 14 + 32 − 74 = −28.
  const height = 70 + chainNode.height + 14;
  const left = 118 - width / 2;
  chainNode.x = left - 8;
  chainNode.y = 14 + chainNode.height / 2 - height / 2;
  const goalBlock = levelBlock(names.length, true, { x: 1, y: 1 });
  return pictureNode('goal', plaque(width, height), {}, [
    pictureNode('goalBlock', goalBlock, { x: 62 - width / 2 }, [
      pictureNode('picture', emoji(name, icon, 96), { y: 10, scale: 0.58 }),
    ]),
    node('TipLabel', { x: left, y: height / 2 - 38, anchor: [0, 0.5] }, [label(`滑动屏幕，合成${name}。`, 36)]),
    chainNode,
  ]);
}
