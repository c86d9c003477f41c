/*
 * Sets up the shared merge system for the tile game by handing it one record of all that is
 * special here. The single instance is what the tile level works with, and its history is exported
 * under a name of its own. As a round gives no snack, the last card flies to the fifth goal.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { faceOf } from '../common/compose/art';
import { MergeSystem } from '../common/compose/MergeSystem';
import { tileRules } from '../common/compose/rules';
import type { MergeTwin } from '../common/compose/twin';
import { allMjongNum, tile, tileGoal } from './art';
import { MjongGuideUI } from './MjongGuideUI';
import { tilePitch } from './Racks';

const twin: MergeTwin = {
  kind: GameTypeDef.MjongCompose,
  key: 'mjong',
  save: 'mjongHistory',
  rules: tileRules,
  guide: MjongGuideUI,
  face: tile,
  goal: tileGoal,
  showTip: (id) => UtilsSystem.showMjongTip({ [faceOf(id, allMjongNum)]: tileGoal(id, 'plain') }, id),
  // Places 0 to 9 lie evenly about the middle: place 0 at 48 × -4.5 = -216, place 9 at 216.
  slot: (place) => ({ x: tilePitch * (place - 4.5), y: 0 }),
  glow: { x: -4.5 * tilePitch, y: 0 },
  marksHidden: false,
  hasEntry: false,
  givesSnack: false,
  reports: false,
  sounds: { deal: '发牌', putBack: '麻将', wash: '洗牌' },
  reasons: {
    slot: '麻将合成解锁临时槽位',
    slotKey: '麻将合成解锁槽位',
    wash: '麻将合成洗牌',
    revert: '麻将合成撤回',
  },
  keys: { revert: 'btnRevertM', clear: 'btnClearM', super: 'btnSuperM' },
};

export class _MjongComposeSystem extends MergeSystem {
  readonly allMjongNum = allMjongNum;
}

export const MjongComposeSystem = new _MjongComposeSystem(twin);
export const MjongHistorySystem = MjongComposeSystem.history;
