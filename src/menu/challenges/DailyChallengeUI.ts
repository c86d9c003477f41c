/*
 * Runs the daily ladder: shows how far the player has climbed today, picks the next game and pays
 * for the steps. The step is kept in StorageData, not here; each showing reads it again, starts
 * over on a new day or after the last step, and then either pays coins or just shows the place.
 * The result window reopens this one with isShowing set, which is what asks for payment. The first
 * game of a run is free, later ones come after a video.
 */
import crown from '~icons/fluent-emoji-flat/crown?raw';
import { inkSoft } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { barFill, barTrack, goldStand, listRow, plaque, stageDisc } from '../../art/panels/panels';
import { coin, face, frame, key, lettering, videoOn, within } from '../../art/ui/pieces';
import { hasVideos } from '../../art/ui/videos';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { Scene } from '../../core/app/Scene';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { ResSystem } from '../../core/loading/ResMgr';
import { StorageData } from '../../core/save/StorageData';
import { DateUtil } from '../../core/services/DateUtil';
import { BaseUI } from '../../core/windows/BaseUI';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { GameScene } from '../../flow/levels/GameScene';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { MainUIUtils } from '../../flow/levels/MainUIUtils';
import { com, loader, object, screen, text, type UIObject } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import '../purse/CoinCom';
import { SkinSystem } from '../skins/SkinSystem';
import { showSkin } from '../skins/showSkin';
import { DailyChanllengeConfigJson } from './DailyChallengeConfig.json';

/** The step that ends the ladder. Wins elsewhere count too, and may have led past it. */
const top = 5;
/** Coins for each step above the first. */
const coinsForStep = 50;

const h = 1130;
const from = within(h);
/** Where the places of the steps lie, from the middle. */
const stepX = (step: number) => 116 * (step - 3);

/**
 * A station is lit from its own step onwards: for step 3 the pages 0 to 4 of c1 give 0, 0, 0, 1,
 * 1, so at page 3 the first three are lit.
 */
const station = (step: number, gain: string) =>
  com(
    {
      w: 108,
      dx: stepX(step),
      ...from(560, 132),
      pages: { reached: 2 },
      when: { c1: Object.fromEntries([0, 1, 2, 3, 4].map((page) => [page, { page: page >= step ? 1 : 0 }])) },
    },
    {
      disc: object({
        w: 84,
        h: 90,
        top: 0,
        skin: () => stageDisc(false, 84),
        when: { reached: { 1: { skin: () => stageDisc(true, 84) } } },
      }),
      number: text(String(step), {
        w: 84,
        h: 84,
        top: 0,
        size: 46,
        ...lettering('off'),
        when: { reached: { 1: lettering('sun') } },
      }),
      gain: text(gain, { w: 108, h: 38, bottom: 0, size: 30, color: inkSoft }),
    },
  );

/** The bar from the first place to the one that is reached. */
const way = (page: number) => {
  // Page 3 gives a length of 232, a width of 268 and a middle at -116; pages 0 and 1 give the bare
  // width of 36 at -232. The left end stays at -250 in each case, so the bar grows only to the
  // right.
  const length = stepX(Math.max(1, page)) - stepX(1);
  return { w: length + 36, dx: stepX(1) + length / 2 };
};
/**
 * An empty mark from which the coins of a step fly. payStep finds it by the step's number as its
 * name, so the keys 2, 3 and 4 in the content must stay as they are.
 */
const start = (step: number) => object({ dx: stepX(step), ...from(602, 0) });

/**
 * Five pages, 0 to 4, are enough for both: a step of 5 or more has been set back to 1 before it
 * could be shown.
 */
export const content = com(
  { ...screen, pages: { c1: 5, c2: 5 } },
  {
    ...frame('每日闯关', 'btnBack', { h }),
    dayText: text('', { w: 240, dx: -150, ...from(146, 64), size: 38, align: 'left' }),
    coinCom: coin.at({ dx: 150, ...from(146, 64) }),
    stand: object({ w: 230, dx: -150, skin: () => goldStand(230), ...from(462, 50) }),
    loader: loader({ w: 230, dx: -150, ...from(240, 244) }),
    prize: object({ w: 282, dx: 122, skin: (w, h) => plaque(w, h, 36), ...from(290, 170) }),
    prizeText: text('闯过四关', { w: 262, dx: 122, ...from(306, 70), size: 48 }),
    prizeNote: text('国王皮肤借你穿一天', {
      w: 256,
      dx: 122,
      ...from(378, 50),
      size: 28,
      color: inkSoft,
      strong: false,
    }),
    track: object({ w: stepX(5) - stepX(1) + 48, skin: (w, h) => barTrack(w, h), ...from(578, 48) }),
    fill: object({
      ...way(0),
      ...from(584, 36),
      skin: (w, h) => barFill(w, h, 'sun'),
      when: { c2: Object.fromEntries([0, 1, 2, 3, 4].map((page) => [page, way(page)])) },
    }),
    step1: station(1, '免费'),
    step2: station(2, `+${coinsForStep}`),
    step3: station(3, `+${2 * coinsForStep}`),
    step4: station(4, `+${3 * coinsForStep}`),
    crown: loader({ w: 100, dx: stepX(5), ...from(548, 100), icon: emoji('crown', crown, 100) }),
    crownText: text('皮肤', { w: 108, dx: stepX(5), ...from(654, 38), size: 30, color: inkSoft }),
    2: start(2),
    3: start(3),
    4: start(4),
    game: object({ w: 540, skin: (w, h) => listRow(w, h - 6), ...from(730, 156) }),
    gamIcon: loader({ w: 120, dx: -188, ...from(745, 120) }),
    caption: text('这一关玩', {
      w: 340,
      dx: 66,
      ...from(748, 44),
      size: 30,
      align: 'left',
      color: inkSoft,
      strong: false,
    }),
    gameName: text('', { w: 340, dx: 66, ...from(792, 66), size: 50, align: 'left' }),
    btnChallenge: key(
      'sun',
      '免费开始',
      { w: 480, ...from(924, 136), pages: { cost: [{}, { title: '继续挑战', ...(hasVideos ? face('grape') : {}) }] } },
      videoOn({ cost: 1 }),
    ),
    centerNode: object(),
  },
);

/** A chain of games through one day: coins for each step, a skin on loan for the last. */
@UIClass()
export class DailyChallengeUI extends BaseUI<typeof content> {
  declare data: { isShowing?: boolean } | null;
  curLevel = 1;
  private curGameTye!: GameTypeDef;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.DailyChallengeUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnChallenge, coinCom, loader } = this.ui;
    coinCom.page = 1;
    showSkin(loader, SkinSystem.dailySkin, 1.6);
    btnBack.onClick(() => {
      this.hide();
      // Over the menu no scene changes that would see to it.
      GamingData.curGameMoudle = GameMoudle.None;
      LevelSystem.exitGame(UIType.MainUI);
    });
    btnChallenge.onClick(() => this.challenge());
  }

  /**
   * checkDay comes first, since it settles the step that is shown and whether the start is free.
   * The module is set to Challenge for the game that follows: by it isLadder recognises the
   * ladder, and endGame climbs.
   */
  override onShown(): void {
    this.checkDay();
    this.chooseGame();
    GamingData.curGameMoudle = GameMoudle.Challenge;
  }

  /** Each day begins at the first step. */
  private checkDay(): void {
    const today = DateUtil.getCurDayInfo();
    this.ui.dayText.text = today;
    // On the same day the step is read from the record, because endGame moves it there while this
    // window is closed.
    if (today === StorageData.getLastChallengeTime()) {
      console.log('..........同一天');
      this.curLevel = StorageData.getLastChallengeLevel();
    } else {
      console.log('..........新一天');
      this.restart();
    }
    // The step is set back in the record before the skin is given, so opening the window again
    // doesn't give it twice. A player who comes from a won last game then stands at step 1, for
    // which payStep pays no coins.
    if (this.curLevel >= top) {
      this.restart();
      SkinSystem.addLimitSkin(SkinSystem.dailySkin);
      SkinSystem.saveData();
      SkinSystem.showGetUI(SkinSystem.dailySkin);
    }
    // Must follow both restarts, as either can make the next game free.
    this.ui.btnChallenge.pages.cost = this.curLevel === 1 ? 0 : 1;
    if (this.data?.isShowing) this.payStep();
    else this.showStep();
    // Written only after the comparison above, which needs the date of the previous visit.
    StorageData.setLastChallengeTime(today);
  }
  /**
   * Sets the step here and in the record together, so that a later reading agrees.
   */
  private restart(): void {
    this.curLevel = 1;
    StorageData.setLastChallengeLevel(1);
  }

  private showStep(): void {
    // c1 lights the stations and c2 sets the length of the bar; both take the step as their page.
    this.pages.c1 = this.pages.c2 = this.curLevel;
  }

  /** Coins fly from the step that was reached. */
  private payStep(): void {
    const step = this.curLevel;
    // Step 1 earns nothing and has no mark to fly from. Steps 2 to 4 are left, for which the marks
    // exist.
    if (step < 2) {
      this.showStep();
      return;
    }
    const { centerNode, coinCom } = this.ui;
    const place = this.contentPane!.getChild(String(step))!;
    // Taps are blocked while the coins fly, and the callback must lift the block again.
    BlockTouchUI.showUI();
    MainUIUtils.coinFly(middleOf(place), middleOf(coinCom), 10, centerNode, () => {
      console.log('..........飞金币');
      // Step 3 pays 2 × 50 = 100 coins, the amount written under its station. The new step is
      // shown only after the coins have been added.
      StorageData.addCoin('每日挑战获得金币', coinsForStep * (step - 1));
      this.showStep();
      BlockTouchUI.hide();
    });
  }

  /** Any game but the one that was just played. */
  private chooseGame(): void {
    // The ladder has four games of different types, so at least three remain and the random index
    // finds an entry.
    const games = DailyChanllengeConfigJson.filter(({ GameType }) => GameType !== GamingData.curGameType);
    const { GameIcon, GameName, GameType } = games[Math.floor(Math.random() * games.length)];
    const { gamIcon, gameName } = this.ui;
    ResSystem.loadBundleFguiImg(gamIcon, GameIcon, GameName);
    gameName.text = GameName;
    this.curGameTye = GameType;
  }

  private challenge(): void {
    // The window may have stood open over midnight.
    if (DateUtil.getCurDayInfo() !== StorageData.getLastChallengeTime()) this.checkDay();
    // After midnight checkDay has set the step to 1, so the first game of the new day is free.
    // Otherwise the window may have been closed during the video, and the callback starts nothing
    // unless it is still showing.
    if (this.curLevel === 1) this.start();
    else QuonSDKMgr.showVideo(() => this.isShowing && this.start(), undefined, '继续挑战');
  }

  private start(): void {
    const { curGameTye: kind } = this;
    // Read before gotoLevel is called, so the callback works with the level that was current until
    // now. Without one, both values are undefined.
    const { folder, prefabId } = GamingData.curGameLevelConfig ?? {};
    LevelSystem.gotoLevel(true, kind, StorageData.getGameTypeRanLevel(kind), () => {
      this.hide();
      UIWind.hide(UIDef.Urls.UI.MainUI);
      const { curScene } = Scene;
      // After a ladder game the game scene is still there, because the result window returns here
      // without leaving the game; the next level then opens inside it. Coming from the menu, the
      // scene has to be entered first.
      if (curScene instanceof GameScene) curScene.gotoLevel(folder, prefabId);
      else Scene.gotoScene(GameScene);
    });
  }
}

/** On the screen, with y negative downwards. */
function middleOf(object: UIObject) {
  // The middle is given in the object's own coordinates, 50 and 20 for a size of 100 by 40, and
  // toRoot carries it over, so that objects with different parents share one system.
  const { x, y } = object.toRoot({ x: object.width / 2, y: object.height / 2 });
  // Only the sign of y changes: 300 becomes -300.
  return { x, y: -y };
}
