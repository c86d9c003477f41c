/*
 * Builds the scene of one level from its board and prefab number. The number yields the level, the
 * level yields the theme, and the shared stage then gets its scenery and an onlooker.
 */
import { landscape } from '../../../art/scenery/beyond';
import { component, type Node } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { peeking } from '../../../kits/actors/peeking';
import { backdrop } from '../../../kits/screen/Backdrop';
import type { SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { MathProblemGameLogic } from '../../../kits/slideMerge/MathProblemGameLogic';
import { SlideGuide } from '../../../kits/slideMerge/SlideGuide';
import { SlideLayout } from '../../../kits/slideMerge/SlideLayout';
import { slideMergeStage } from '../../../kits/slideMerge/stage';
import { themeOf } from './themes';

const firstPrefab = 82001;

export function mathProblemLevel(board: SlideMergeLevel, prefab: number): Node {
  const level = prefab - firstPrefab + 1;
  const { ground, names, fan } = themeOf(level, board.sizes.length);
  // Only level 1 gets the guide, which is handed the board's stored solution.
  const made = slideMergeStage(
    board,
    names,
    component(MathProblemGameLogic),
    [level === 1 && component(SlideGuide, { moves: board.solution })],
    '滑动方块',
  );
  made.get(SlideLayout)!.above = 156;
  // Added first, at index 0, so that the onlooker added at 1 stands just before the scenery.
  made.add(backdrop(landscape(ground, level % 7)), 0);
  made.add(peeking('fan', fan, component(Onlooker)), 1);
  return made;
}
