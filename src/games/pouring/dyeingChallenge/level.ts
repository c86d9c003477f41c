/*
 * Builds a challenge level: the judging logic with its right orders, and the scene with the crew
 * and place for that level.
 */
import { component, type Node, node } from '../../../engine';
import { dyeScene } from '../common/dyeing/scene';
import type { DyeBoard } from '../common/dyeing/strokes';
import { crewOf } from './crews';
import { DyeingChallengeGameLogic } from './DyeingChallengeGameLogic';
import { DyeingChallengeLevelConfigJson } from './DyeingChallengeLevelConfig.json';

export function dyeingChallengeLevel(board: DyeBoard, prefabId: number): Node {
  // The position counts, not the id: 43956 follows 65 others and becomes level 66. The id must be
  // in the list.
  const number = DyeingChallengeLevelConfigJson.findIndex((record) => record.prefabId === prefabId) + 1;
  const { figure, places } = crewOf(number);
  return node('dyeingChallenge', {}, [
    // Time to enjoy the work, or to see where it differs.
    component(DyeingChallengeGameLogic, { colorIdOrder: JSON.stringify(board.orders), winDelay: 1, loseDelay: 1.4 }),
    dyeScene(board, { number, crew: figure, place: places[(number - 1) % places.length] }),
  ]);
}
