/*
 * Bundles levels, stage, root and hint texts into the playable game, and adds a bot that drags one
 * box from the tray to the place quickPlacement picks. It answers nothing while a trade runs or
 * when no box fits.
 */
import { stage } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { spotOf } from '../../../kits/replay/spotOf';
import { packingRoot, packingStage } from './level';
import levels from './levels.json';
import { PackingEliminationGameLogic } from './PackingEliminationGameLogic';
import { quickPlacement } from './quickPlayer';
import { dragBoxPosesX, middleOf } from './things';

const tip = '把盒子拖到一起，\n相同的货物会聚到一盒，\n装满一盒就能发货！';

/** Lay boxes side by side; like goods gather until one is full. */
export default gameBundle({
  folder: 'packingElimination',
  levels,
  level: packingStage,
  root: packingRoot,
  texts: () => ({ gameTip: tip, gameTip2: tip }),
  bot() {
    const logic = stage.root.first(PackingEliminationGameLogic);
    if (!logic?.isAtRest) return;
    const { mapCom, tray, inBoxRoot, level } = logic;
    // Boxes still flying or gliding to their tray places are waited for, as the drag starts from
    // where the node is now.
    if (tray.dragBoxes.some((box, i) => box && Math.abs(box.node.x - dragBoxPosesX[i]) > 0.001)) return;
    const best = quickPlacement(mapCom, tray.cartons);
    return (
      best && [
        {
          drag: [spotOf(tray.dragBoxes[best.slot]!.node), spotOf(inBoxRoot, middleOf(level.map, best.rect))],
          for: 0.2,
        },
      ]
    );
  },
});
