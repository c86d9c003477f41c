import { world } from '../../../art/worlds';
import { component, type Node } from '../../../engine';
import { backdrop } from '../../../kits/Backdrop';
import type { SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { MathProblemGameLogic } from '../../../kits/slideMerge/MathProblemGameLogic';
import { SlideGuide } from '../../../kits/slideMerge/SlideGuide';
import { slideMergeStage } from '../../../kits/slideMerge/stage';
import { namesOf } from './themes';

const firstPrefab = 82001;

export function mathProblemLevel(board: SlideMergeLevel, prefab: number): Node {
  const level = prefab - firstPrefab + 1;
  const made = slideMergeStage(board, namesOf(level, board.sizes.length), component(MathProblemGameLogic), [
    level === 1 && component(SlideGuide, { moves: board.solution }),
  ]);
  made.add(
    backdrop((width, height) => world('table', width, height, level % 7)),
    0,
  );
  return made;
}
