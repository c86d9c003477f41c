/*
 * Lays out the keys over the two merge games and wires them to each game's compose system. Each
 * game has its own set of tool keys, and the mode page decides which set is on. The handlers
 * attached in onInit look their system up at click time, so they hold on to no level. onShown puts
 * the keys back to a known state, announces the level, then picks the page and refreshes the
 * systems. Inst is set on showing and cleared on hiding.
 */
import broom from '~icons/fluent-emoji-flat/broom?raw';
import gear from '~icons/fluent-emoji-flat/gear?raw';
import sparkles from '~icons/fluent-emoji-flat/sparkles?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import drink from '~icons/fluent-emoji-flat/tropical-drink?raw';
import { emoji } from '../../art/drawing/svg';
import { hud, type KeyProps, key, round } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { ResSystem } from '../../core/loading/ResMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { assign, instantiate } from '../../engine';
import { com, loader, object, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { from } from '../results/resultPage';
import { composeSystems } from '../rules/composeSystem';

const { UI } = UIDef.Urls;
const { CoinCompose, MjongCompose } = GameTypeDef;

/** The tools stand under the boards of cards and beside the long rows of tiles, wherever the level lies. */
const tool = (place: number) => ({ w: 222, ...from(1048, 98), dx: 240 * (place - 1), video: true }) as const;
/**
 * Places 0, 1 and 2 give 270, 398 and 526, a step 16 larger than the 112 passed beside it; dx
 * stays the same, so the keys form a column.
 */
const sideTool = (place: number) => ({ w: 108, ...from(270 + 128 * place, 112), dx: 313, video: true }) as const;

/**
 * The parts anim and time start hidden. onInit reaches the first through superDeal.ui.anim on
 * either kind of key, so both builders must keep that name.
 */
const superKey = (title: string, place: KeyProps) =>
  key('paper', '', place, {
    image: com(
      { left: 0, right: 0, top: 0, bottom: 10 },
      {
        icon: loader({ w: 46, h: 46, left: 18, icon: emoji('sparkles', sparkles, 46) }),
        title: text(title, { left: 70, right: 12, top: 0, bottom: 0, size: 32 }),
      },
    ),
    // On the key's corner, clear of the words.
    anim: object({ w: 50, h: 50, left: -6, top: -28, visible: false }),
    time: text('', { left: 14, right: 14, top: 0, bottom: 10, size: 30, visible: false }),
  });

/** The same with the picture above the words. */
const narrowSuperKey = (place: KeyProps) =>
  key('paper', '', place, {
    image: com(
      { left: 0, right: 0, top: 0, bottom: 10 },
      {
        icon: loader({ w: 46, h: 46, top: 12, icon: emoji('sparkles', sparkles, 46) }),
        title: text('超级发牌', { left: 6, right: 6, top: 60, h: 32, size: 24 }),
      },
    ),
    anim: object({ w: 50, h: 50, left: -6, top: -32, visible: false }),
    time: text('', { left: 6, right: 6, top: 24, bottom: 14, size: 23, wraps: true, visible: false }),
  });

/**
 * These page numbers must match what onShown writes to pages.mode, or a game would get the other
 * one's keys.
 */
const cards = { mode: 0 };
const tiles = { mode: 1 };
const clearIcon = emoji('broom', broom, 50);

export const content = com(
  { ...screen, pages: { mode: 2, c1: 2 } },
  {
    btnHome: round('paper', 'home', { left: 24, top: 18, visible: false }),
    btnSetting: round('paper', emoji('gear', gear, 55), { left: 24, top: 18 }),
    btnShare: round('paper', 'more', { left: 132, top: 18, visible: false }),
    btnSnack: round('paper', emoji('tropical-drink', drink, 55), { right: 24, top: 18 }),
    btnRank: round('paper', emoji('trophy', trophy, 55), { right: 132, top: 18, visible: false }),
    btnRevert: key('paper', '撤回', { ...tool(0), icon: 'undo', on: cards }),
    btnClear: key('paper', '清理', { ...tool(1), icon: clearIcon, on: cards }),
    btnSuper: superKey('超级发牌', { ...tool(2), on: cards }),
    btnRevertM: hud('paper', 'undo', '撤回', { ...sideTool(0), on: tiles }),
    btnClearM: hud('paper', clearIcon, '清理', { ...sideTool(1), on: tiles }),
    btnSuperM: narrowSuperKey({ ...sideTool(2), on: tiles }),
  },
);

/** Lies over the two merge games; their systems show, hide and grey its keys. */
@UIClass()
export class GamingUICoin extends BaseUI<typeof content> {
  /** The shown display. */
  static Inst: GamingUICoin | null = null;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUICoin);
  }

  override onInit(): void {
    super.onInit();
    const { btnSetting, btnShare, btnSnack, btnSuper, btnSuperM } = this.ui;
    const { btnRevert, btnClear, btnRevertM, btnClearM } = this.ui;
    btnSetting.onClick(() => UIWind.show(UI.GamePauseUI));
    btnShare.onClick(() => console.log('点击分享'));
    btnSnack.onClick(() => {
      console.log('点击零食柜');
      UIWind.show(UI.SnackPanelUI);
    });
    // Each row ties three keys to one kind, so a tile key can't reach the card system. The last
    // entry is handed to showVideo along with the clearing reward.
    for (const [kind, superDeal, revert, clear, reason] of [
      [CoinCompose, btnSuper, btnRevert, btnClear, '消除一格'],
      [MjongCompose, btnSuperM, btnRevertM, btnClearM, '麻将消除一格'],
    ] as const) {
      // While no system is found for the kind, a click does nothing.
      superDeal.onClick(() => composeSystems.get(kind)?.onClickSuper());
      revert.onClick(() => composeSystems.get(kind)?.resetRevertHistory());
      clear.onClick(() => {
        // Without a level there is nothing to clear, so no video is asked for.
        if (!composeSystems.get(kind)?.levelCom) return;
        // The level may have been left before the reward comes.
        QuonSDKMgr.showVideo(() => composeSystems.get(kind)?.levelCom?.startClear(), undefined, reason);
      });
      ResSystem.loadBundleRes('bundle1', 'chaojifapai', 'prefab', (_error, effect) => {
        // A failed load leaves the key working, only without its effect.
        if (!effect) return;
        // Each key gets an instance of its own, since a node can hang under just one parent.
        const cardFan = instantiate(effect);
        assign(cardFan, { x: 25, y: -25, scale: 0.28 });
        superDeal.ui.anim.node.add(cardFan);
      });
    }
  }

  override onShown(): void {
    GamingUICoin.Inst = this;
    const { btnSetting, btnSnack, btnRevert, btnClear, btnSuper, btnRevertM, btnClearM, btnSuperM } = this.ui;
    // A game that was left while it had its keys hidden can't bring them back.
    for (const key of [btnSetting, btnSnack, btnRevert, btnClear, btnSuper, btnRevertM, btnClearM, btnSuperM])
      key.visible = true;
    // Both start locked on each showing, whatever state the last game left them in; nothing in
    // this class unlocks them again.
    for (const revert of [btnRevert, btnRevertM]) {
      revert.grayed = true;
      revert.touchable = false;
    }
    // Nor can a jump end that was cut short.
    btnSnack.scale = 1;
    // Sent after the resets above, so whatever a listener does to the keys in answer isn't
    // overwritten by them.
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
    const isTiles = GamingData.curGameType === MjongCompose;
    this.pages.mode = isTiles ? 1 : 0;
    // On tiles both systems are refreshed, CoinCompose first, so MjongCompose has the last word on
    // whatever both touch. On cards only CoinCompose is refreshed.
    for (const kind of isTiles ? [CoinCompose, MjongCompose] : [CoinCompose]) {
      composeSystems.get(kind)?.refreshSuperTime();
      composeSystems.get(kind)?.refreshClear();
    }
  }
  override onHide(): void {
    GamingUICoin.Inst = null;
  }
}
