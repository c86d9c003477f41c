/*
 * Chooses the words shown with a level from its place and from what its board holds. A trick
 * outweighs the other features, both in the hint and in the praise at the end.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { walkerOf } from './cast';
import type { PaveLevel } from './things';

const general = '合理摆放积木，帮角色走到对岸。';

export const texts: LevelWords<PaveLevel> = (place, _prefabId, board) => {
  const { trick, nest, falls, blocks } = board;
  const [, name] = walkerOf(place);
  const hints = {
    carry: place < 100 ? '直接把角色拖到终点。' : `${general}${name}是可以拖动的。`,
    turn: place < 100 ? '向左滑动角色，再点出发。' : `${general}向左滑动${name}可以转身。`,
    title: '把关卡标题拖到缺口里当路，\n再点出发。',
  };
  const turns = blocks.some((block) => block.turns);
  // The first row that holds wins, so pairs stand before their single parts: a nest with turned
  // blocks must be met before a nest alone.
  const tasks = [
    [trick, '积木不够了？换个思路'],
    [nest && turns, '双击可旋转，别碰到马蜂窝'],
    [nest, '铺好路，别碰到马蜂窝'],
    [falls && turns, '双击可旋转，出发后会下落'],
    [falls, '出发后积木会下落，要垫稳'],
    [turns, '双击积木旋转，把路铺好'],
  ] as const;
  const task = tasks.find(([holds]) => holds)?.[1];
  return {
    // A trick needs no road, and who is carried doesn't walk.
    successTip: trick ? '干得漂亮！' : ['干得漂亮！', '这条路铺得真稳！', '稳稳走过去啦！'],
    gameTip: trick ? hints[trick] : general,
    ...(task && { task }),
  };
};
