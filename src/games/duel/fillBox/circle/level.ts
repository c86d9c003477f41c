/*
 * Assembles the level with the lone runner and translates written strokes for replays.
 * `circleBoard` makes the board from the cells, piece and figure handed to it, and `runnerLevel`
 * joins that to the rules. With `strokes` the touch controller is laid over the board and the
 * cells stop hearing taps themselves, so that one touch is not handled twice.
 */
import {
  boy,
  bride,
  clown,
  girl,
  heroine,
  ninja,
  paintress,
  prince,
  princess,
  villain,
} from '../../../../art/figures/cast';
import { component, type Node, node } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import type { Solution } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { type CircleLevel, circleBoard } from '../../common/circleCat/board';
import { CatchSDBox } from '../../common/circleCat/CatchSDBox';
import { CatchSDBoxItemOld } from './CatchSDBoxItemOld';
import { CatchSDGameLogicOld, CatchSDPlayerOld } from './CatchSDGameLogicOld';
import { ResetTouchLogic } from './ResetTouchLogic';

export interface RunnerLevel extends CircleLevel {
  isGirl?: boolean;
  /** It carries the touch controller. */
  strokes?: boolean;
}

/**
 * Both lists need five figures, as the pick is taken modulo 5. Level 4 gets index 4; level 14 gets
 * (14 + 1) % 5 = 0, so equal last digits do not repeat the figure ten levels on.
 */
const boys = [boy, ninja, clown, prince, villain];
const girls = [girl, princess, heroine, paintress, bride];

export function runnerLevel(level: RunnerLevel, number: number): Node {
  const { nodes, box, runner, spotOf, playerRowCol } = circleBoard(level, number, {
    isDuel: false,
    top: 480,
    bottom: -505,
    cell: () => component(CatchSDBoxItemOld, { feelsTaps: !level.strokes }),
    piece: component(CatchSDPlayerOld),
    figure: (level.isGirl ? girls : boys)[(number + Math.floor(number / 10)) % 5],
  });
  const rules = component(CatchSDGameLogicOld, { playerRowCol });
  return node('circleRunner', {}, [
    rules,
    nodes,
    level.strokes &&
      node('touches', { size: [750, 1040], zIndex: 20 }, [
        component(ResetTouchLogic, { BoxNode: box, playerNode: runner }),
      ]),
    level.guide && guideHand(level.guide.map(spotOf), false, () => !rules.isPlayersTurn),
  ]);
}

/** "3~4~11" holds the first of these cells, then strokes over the others. */
export function strokeWords(move: string): Solution {
  // Reads the level that stands at the moment, so it has to be loaded first.
  const { children } = LevelRoot.inst.levelNode!.first(CatchSDBox)!.node;
  const way = move.split('~').map((cell) => spotOf(children[Number(cell)]));
  // The first spot comes three times to make the hold. "3~4~11" gives five points in 1.4 seconds;
  // with four equal legs, two of them rest on cell 3 for 0.7, longer than the 0.5 that painting
  // needs.
  return [{ drag: [way[0], way[0], ...way], for: 0.35 * (way.length + 1) }];
}
