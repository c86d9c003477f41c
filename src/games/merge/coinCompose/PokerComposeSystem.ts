/*
 * Sets up the shared merge system for this game. The twin object supplies what differs from other
 * merge games: pictures, slot places, sounds, save key and texts. One system is created from it
 * when the module loads, and its initData is hooked to the loading of saves, so a model already in
 * play can take over the saved highest card.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { StorageData } from '../../../core/save/StorageData';
import { isRecord } from '../../../core/save/StorageDataMgr';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { hiddenCard, numberCard, numberGoal } from '../common/compose/art';
import { isValue } from '../common/compose/history';
import { MergeSystem } from '../common/compose/MergeSystem';
import { cardRules } from '../common/compose/rules';
import type { MergeTwin } from '../common/compose/twin';
import { PokerGuideUI } from './PokerGuideUI';

/**
 * Tip pictures repeat after this many values: card 27 uses icon27 and card 28 starts again at
 * icon1, while the number shown stays whole.
 */
const allPokerNum = 27;

const twin: MergeTwin = {
  kind: GameTypeDef.CoinCompose,
  key: 'poker',
  save: 'pokerHistory',
  rules: cardRules,
  guide: PokerGuideUI,
  face: (id, hidden) => (hidden ? hiddenCard() : numberCard(id, allPokerNum)),
  goal: (id, state) => numberGoal(id, allPokerNum, state),
  // The tip looks its picture up by the face, but shows the whole number.
  showTip: (id) =>
    UtilsSystem.showPokerTip({ [`icon${id % allPokerNum || allPokerNum}`]: numberGoal(id, allPokerNum, 'plain') }, id),
  // Each further place lies 13.33 lower, so cards overlap: place 0 is at 75 and place 3 at about
  // 35.
  slot: (place) => ({ x: 0, y: 75 - 13.33 * place }),
  glow: { x: 0, y: 70 },
  marksHidden: true,
  hasEntry: true,
  givesSnack: true,
  reports: true,
  sounds: { deal: 'fapai2', putBack: 'putton', wash: 'xipai', washed: 'danpaifanghao' },
  reasons: { slot: '解锁临时槽位', slotKey: '解锁槽位', wash: '主线硬币洗牌', revert: '超级解压撤回' },
  keys: { revert: 'btnRevert', clear: 'btnClear', super: 'btnSuper' },
};

export class _PokerComposeSystem extends MergeSystem {
  readonly allPokerNum = allPokerNum;

  /** A game that has begun takes its highest card from a save that replaces its own; entering reads all of it. */
  initData(): void {
    const saved = StorageData.getPokerHistory();
    // Without a model nothing is copied, and a save of the wrong shape leaves the present value
    // alone.
    if (this.model && isRecord(saved) && isValue(saved.curMaxNum)) this.model.curMaxNum = saved.curMaxNum;
  }
}

export const PokerComposeSystem = new _PokerComposeSystem(twin);
export const PokerHistorySystem = PokerComposeSystem.history;
// The hook is added after the system exists, since initData needs it.
StorageData.onLoaded.add(() => PokerComposeSystem.initData());
