import { gameBundle } from '../../../kits/gameBundle';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import { readMove } from '../../../kits/stackSort/model';
import { placementRoot, placementStage, placementTip } from './level';
import levels from './levels.json';
import { PlacementRest } from './PlacementEvent';
import PlacementGameLoigc from './PlacementGameLoigc';

export default gameBundle({
  folder: 'placement',
  levels,
  level: placementStage,
  root: placementRoot,
  tips: placementTip,
  res: { sound: ['fangxia', '成功'] },
  words: (move) => [
    ...readMove(move).map((i) => tapOn(runningStage(PlacementGameLoigc)!.itemLogicArr[i].node)),
    { wait: PlacementRest },
  ],
});
