/*
 * Turns a level's data and prefab id into the node that is played, and translates written moves
 * for it. The shape of the data picks the kind of board, and the group from the level number picks
 * the looks. Data and group must agree, since the casts on the theme tables check nothing at run
 * time.
 */
import type { Node } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution } from '../../../kits/replay/solution';
import { stackWords } from '../../../kits/stackSort/stackBoard';
import { chainLevel, chainWords } from '../common/chains/level';
import type { ChainLevel } from '../common/chains/model';
import { type OrangeTheme, orangeLevel, orangeWords } from '../common/oranges/level';
import type { OrangeLevel } from '../common/oranges/model';
import type { StackLevel } from '../common/stacks/board';
import { type StackTheme, stackLevel } from '../common/stacks/level';
import { firstLevelOf, firstPrefab, groupOf, lookAt } from './groups';
import { bars } from './looks/bars';
import { boxThemes } from './looks/boxes';
import { chainThemes } from './looks/chains';
import { stackThemes } from './looks/stacks';
import type { PourLevel } from './pouring/board';
import { juiceLevel, pourWords, troughLevel } from './pouring/level';
import { queueLevel } from './queues/level';

export type BrainHoleSortLevel = ChainLevel | StackLevel | OrangeLevel | PourLevel;

/**
 * By the runs these are levels 16, 81 and 131; the offsets below count from them.
 */
const [firstMatch, firstBar, firstYard] = (['players', 'juice', 'troughs'] as const).map(firstLevelOf);
/** The first level of each gesture. */
const guided = [1, 2, 7, firstMatch, 61, firstBar, firstYard];

export function brainHoleSortLevel(data: BrainHoleSortLevel, prefabId: number): Node {
  const level = prefabId - firstPrefab + 1;
  const group = groupOf(level);
  const isGuided = guided.includes(level);
  if ('chains' in data)
    return chainLevel(data, lookAt(chainThemes[group as keyof typeof chainThemes], level), level, isGuided);
  if ('oranges' in data)
    return orangeLevel(data, lookAt<OrangeTheme>(boxThemes[group as keyof typeof boxThemes], level), level, isGuided);
  // Bars are taken by offset without wrapping: levels 81 to 90 use entries 0 to 9, with one guest
  // up to 85 and two from 86.
  if ('cups' in data)
    return group.startsWith('juice')
      ? juiceLevel(data, bars[level - firstBar](), isGuided)
      : troughLevel(data, level - firstYard, isGuided);
  // Queues share the data shape of stacks, so only the group tells them apart, and this has to
  // come before the stack fallback.
  if (group === 'players') return queueLevel(data, level - firstMatch, isGuided);
  return stackLevel(data, lookAt<StackTheme>(stackThemes[group as keyof typeof stackThemes], level), level, isGuided);
}

/** By the name of the level's node. */
const words: Record<string, (move: string) => Solution> = {
  chains: chainWords,
  oranges: orangeWords,
  pouring: pourWords,
  stacks: stackWords,
  queues: stackWords,
};

/**
 * Looks up the node's name at each call, so the level must already stand in LevelRoot.
 */
export const brainHoleSortWords = (move: string): Solution => words[LevelRoot.inst.levelNode!.name](move);
