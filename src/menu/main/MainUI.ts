/*
 * Runs the main menu: it picks the games of the day, keeps the line of today's counts moving and
 * leads into levels. onInit wires the keys once. Each showing clears the current game, refreshes
 * the texts and sets MainUI.Inst, which onHide takes back. Ways into a level meet in enter, which
 * closes the menu once enterGame calls back. While a veiled window lies on top, onUpdate holds the
 * menu's parts still.
 */
import type { GlyphName } from '../../art/drawing/glyphs';
import { ink, white } from '../../art/drawing/palette';
import { park } from '../../art/ui/park';
import { key, power, round } from '../../art/ui/pieces';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { GameHardAddConfig } from '../../core/catalogue/GameHardAddConfig.json';
import { GameLevelState } from '../../core/catalogue/GameLevelState';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { MainGameSystem } from '../../core/catalogue/MainGameSystem';
import { PoolSystem } from '../../core/loading/PoolSystem';
import { ResSystem } from '../../core/loading/ResMgr';
import { StorageData } from '../../core/save/StorageData';
import { TimeSystem } from '../../core/services/TimeSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stopTweens, tween } from '../../engine';
import { enterGame } from '../../flow/levels/enterGame';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { button, clickSound, com, list, loader, object, root, screen, text, type Window } from '../../gui';
import { GameServer } from '../../platform/GameServer';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportSystem } from '../../platform/ReportSystem';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { doors } from '../../store/panel/doors';
import { MainUIBtnStartEffect } from './MainUIBtnStartEffect';
import '../purse/PowerCom';
import { RankAreaSystem } from '../rankings/RankAreaSystem';
import { SkinSystem } from '../skins/SkinSystem';

const { UI } = UIDef.Urls;

/**
 * Rows begin 220 from the top and are 116 apart, so row 3 lies at 568.
 */
const side = (icon: GlyphName, place: { left?: number; right?: number }, row: number) =>
  round('paper', icon, { ...place, top: 220 + 116 * row });
const left = { left: 24 };
const right = { right: 24 };

/** The game of the day, with its picture and name. */
const dailyGame = button(
  { w: 200, h: 210 },
  {
    icon: loader({ w: 140, h: 140, top: 0 }),
    name: text('', { left: 0, right: 0, bottom: 16, h: 44, size: 34, color: white, cut: ink }),
    video: object({ w: 44, h: 44, right: 16, top: -10 }),
  },
);

export const content = com(
  { ...screen },
  {
    ground: park,
    power: power.at({ left: 24, top: 110 }),
    btnSetting: side('more', left, 0),
    btnNotice: side('list', left, 1),
    btnSkin: side('home', left, 2),
    btnRank: side('up', left, 3),
    btnGift: side('plus', right, 0),
    btnDesk: side('home', right, 1),
    btnCollect2: side('check', right, 2),
    btnSelect: side('question', right, 3),
    btnLeft: side('back', left, 4),
    btnRight: side('forward', right, 4),
    areaRank: object({ w: 560, h: 420, top: 220 }),
    list: list(text('', { w: 520, h: 60 }), { w: 520, h: 380, top: 240 }),
    btnMyRegion: key('sky', '我的地区', { w: 240, h: 88, top: 660 }),
    btnGame: dailyGame.at({ dx: -130, bottom: 420 }),
    btnGame1: dailyGame.at({ dx: 130, bottom: 420 }),
    btnStart: key('sun', '开始游戏', { w: 540, h: 168, bottom: 240 }),
    btnDaily: key('leaf', '每日挑战', { w: 220, dx: -236, bottom: 110 }),
    btnHardAdd: key('berry', '难度飙升', { w: 220, bottom: 110 }),
    btnMoreGame: key('sky', '更多玩法', { w: 220, dx: 236, bottom: 110 }),
    btnAnchor: key('orange', '推荐玩法', { w: 220, h: 88, bottom: 14 }),
    rankCom: com(
      { left: 0, right: 0, top: 24, h: 60 },
      { rankTip: text('', { left: 0, size: 30, rich: true, color: white, cut: ink }) },
    ),
  },
);

/** The games of the day take turns in this order. */
const rotation = [
  GameTypeDef.PourWater,
  GameTypeDef.MainScrew,
  GameTypeDef.AnimalsEliminate,
  GameTypeDef.SaveAnimals,
  GameTypeDef.FruitPackage,
  GameTypeDef.Majiang,
  GameTypeDef.SeparateChanllenge,
  GameTypeDef.MajhongElimination,
  GameTypeDef.MahjongTriple,
  GameTypeDef.GSKH,
  GameTypeDef.GetIntoCar,
  GameTypeDef.SharkStrand,
  GameTypeDef.FlowerElimination,
];

/** The main menu. The start panel lies over it and covers its own keys. */
@UIClass()
export class MainUI extends BaseUI<typeof content> {
  /** The menu while it shows. */
  static Inst: MainUI | undefined;

  /** The kind of game that this player was first led to. */
  curGameTypeGroup: number = -1;
  /** Where the running line rests. */
  private tipX = 0;

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.MainUI);
  }

  /**
   * Does nothing while the menu is hidden, as Inst is unset then.
   */
  static hideGiftBtn(): void {
    if (MainUI.Inst) MainUI.Inst.ui.btnGift.visible = false;
  }

  override onInit(): void {
    super.onInit();
    clickSound.url = 'ui://Main/click';
    this.wire();
    const { btnStart, btnSelect, rankCom } = this.ui;
    btnStart.node.addComponent(MainUIBtnStartEffect, { target: btnStart });
    btnSelect.visible = false;
    // Has to be read before the first refreshRankTip: from then on the tween moves x, and the
    // resting place could no longer be told.
    this.tipX = rankCom.ui.rankTip.x;
    this.initCurGameTypeGroup();
    PoolSystem.initMain();
    Ad_Mgr.Instance._Game_Main_UI = this;
  }

  override onShown(): void {
    const { btnHardAdd } = this.ui;
    // The pulse never ends by itself, so the one from the last showing is stopped before a new one
    // starts; otherwise two would pull at the same scale.
    stopTweens(btnHardAdd);
    tween(btnHardAdd).to(0.85, { scale: 0.9 }).to(0.85, { scale: 1 }).forever().start();
    MainUI.Inst = this;
    GamingData.curGameType = undefined;
    GamingData.curGameMoudle = GameMoudle.None;
    this.refreshRankTip();
    this.refreshGameType();
    SkinSystem.checkLimitTime();
    // Comes after refreshGameType, which sets whether btnGame is visible; the other way round that
    // key could come back into view.
    this.hideKeys();
    Ad_Mgr.Instance._Top_Node = root().node;
    Ad_Mgr.Instance.Add_Ad_Buttons(this.node);
  }
  override onHide(): void {
    MainUI.Inst = undefined;
    // While nothing has a pace of its own, levels needn't ask for it.
    this.hold(undefined);
  }
  /** Under a list or another panel nothing moves: the screen would be drawn anew all the time. */
  override onUpdate(): void {
    // A window counts as lying over the menu when it is ready and its content has a child named
    // "veil". Windows without one let the menu go on moving, and the menu itself is left out.
    const lies = (window: Window) => window !== this && window.isReady && window.contentPane?.getChild('veil');
    this.hold(root().windows.some(lies) ? 0 : undefined);
  }

  /** Who comes back reads where he was. */
  get mainLineTitle(): string | undefined {
    const level = StorageData.getGameTypeCurLevel(GameTypeDef.Main);
    // A title is given only to someone under way: level 1 gives none, nor does a current level
    // that is already won, while an unfinished level 7 is named in the title.
    const isNext = level > 1 && StorageData.getGameTypeLevelState(GameTypeDef.Main, level) !== GameLevelState.Finished;
    return isNext ? `主线闯关 · 第 ${level} 关` : undefined;
  }

  /** Into the main line of merging cards. */
  onClickBtnStart(): void {
    ReportSystem.reportMainBtn('btnStart');
    GamingData.curGameMoudle = GameMoudle.Normal;
    const level = StorageData.getGameTypeCurLevel(GameTypeDef.CoinCompose);
    // Goes up before the level is entered; the callback in enter takes it away again.
    BlockTouchUI.showUI();
    this.enter(GameTypeDef.CoinCompose, level);
    RankAreaSystem.enterLevel();
  }
  /**
   * Leaves curGameMoudle as it stands, so a caller who needs another mode sets it first.
   */
  onClickBtnGame1(gameType: GameTypeDef): void {
    this.enter(gameType, StorageData.getGameTypeCurLevel(gameType));
  }

  /** Writes today's counts anew and lets them run in from the right. The start panel's ground covers them all the time. */
  refreshRankTip(): void {
    const { rankCom } = this.ui;
    const { rankTip } = rankCom.ui;
    const [entered, passed] = [RankAreaSystem.getEnterNum(), RankAreaSystem.getPassNum()];
    rankTip.text = `今日参与冒险人数[color=#5AFE86]${entered}[/color],冒险成功人数[color=#ffb742]${passed}[/color]`;
    // The former line runs forever and would go on beside the new one, with a distance measured
    // for the old text.
    stopTweens(rankTip);
    // The jump to the right is part of the sequence, so each round begins with it. With a resting
    // place of 0, a strip 750 wide and a text 600 long, x runs from 750 to -630, which is 30
    // beyond the text's own length.
    tween(rankTip)
      .call(() => {
        rankTip.x = this.tipX + rankCom.width;
      })
      .to(10, { x: this.tipX - rankTip.width - 30 })
      .delay(1.5)
      .forever()
      .start();
  }

  /** One of the day's two games; names from the server go first. */
  getCurGameType(slot: number): GameTypeDef {
    // A name from the server counts only if GameHardAddConfig knows it. Otherwise the stored game
    // of that slot is taken, which relies on refreshGameType having filled the list.
    const named = GameHardAddConfig.find(({ GameName }) => GameName === GameServer.gameName[slot]);
    return named?.GameType ?? StorageData.playerData.mainGameTypeList[slot];
  }

  /** Draws the day's games when a new day has begun, and shows the first one. */
  refreshGameType(): void {
    const { playerData } = StorageData;
    // An empty list is treated like a new day, so a player without stored games gets them at once.
    if (playerData && (TimeSystem.isNextDay(playerData.mainTypeTime) || !playerData.mainGameTypeList.length)) {
      const time = TimeSystem.getServerTime();
      const day = Math.floor(time / TimeSystem.oneDaySecond);
      playerData.mainTypeTime = time;
      // The second game is four places ahead in the rotation of 13, counted from 0. Day 20 gives
      // places 7 and 11; day 23 gives 10 and, past the end, 1. Four places apart, the two never
      // fall together.
      playerData.mainGameTypeList = [day, day + 4].map((number) => rotation[number % rotation.length]);
      StorageData.savePlayerData();
    }
    const { btnGame } = this.ui;
    const game = LevelSystem.getHardCfg(this.getCurGameType(0));
    // A kind without an entry hides the key, and the lines below can count on having one.
    btnGame.visible = game !== undefined;
    if (!game) return;
    ResSystem.loadBundleFguiImg(btnGame.ui.icon, game.GameIcon, game.GameName);
    btnGame.ui.name.text = game.GameName;
    // The mark stands for the same condition that makes onClickBtnGame ask for a video.
    btnGame.ui.video.visible = !StorageData.getGameTypeUnlock(game.GameType);
  }

  private wire(): void {
    const { ui } = this;
    ui.btnStart.onClick(() => this.onClickBtnStart());
    ui.btnGame.onClick(() => this.onClickBtnGame());
    ui.btnSetting.onClick(doors.settings);
    ui.btnSkin.onClick(doors.skins);
    ui.btnNotice.onClick(() => UIWind.show(UI.NoticeUI));
    ui.btnSelect.onClick(() => UIWind.show(UI.SelectGameUI));
    ui.btnMoreGame.onClick(doors.gameList);
    ui.btnGift.onClick(() => doors.open(UI.SideGiftUI));
    ui.btnDaily.onClick(doors.dailyChallenge);
    ui.btnHardAdd.onClick(doors.hardGames);
    ui.btnAnchor.onClick(() => {
      ReportSystem.reportMainBtn('btnAnchor');
      GamingData.curGameHardInType = 'btnAnchor';
      UIWind.show(UI.AnchorRecommendateUI);
    });
    ui.btnRank.onClick(() => console.log('MainUI ============================ Rank'));
    ui.btnMyRegion.onClick(() => {
      // Ranks count from 1 and rows from 0, so rank 3 scrolls to row 2. Without area information,
      // or without a rank in it, the press does nothing.
      const { rank } = RankAreaSystem.myAreaInfo ?? {};
      if (rank) ui.list.scrollTo(rank - 1, true);
    });
  }

  /**
   * A pace of 0 stops the parts' time, and undefined takes away the pace of their own. It is set
   * on each direct child, not on the menu's node.
   */
  private hold(pace: 0 | undefined): void {
    for (const part of this.node.children) part.timeScale = pace;
  }

  /**
   * Hides by exception: the three parts taken out here stay as they are, and the rest go. A part
   * newly added to the content is therefore hidden on each showing unless it is named here too.
   */
  private hideKeys(): void {
    const { ground: _ground, power: _power, rankCom: _rankCom, ...keys } = this.ui;
    for (const key of Object.values(keys)) key.visible = false;
  }

  private enter(kind: GameTypeDef, level: number): void {
    // The menu and the block on touches stay until enterGame calls back, so the player isn't left
    // with an empty screen in between.
    enterGame(kind, level, () => {
      BlockTouchUI.hide();
      this.hide();
    });
  }

  private onClickBtnGame(): void {
    // Kind and level are settled at the press. After a video the same game starts, even if the
    // day's games have been drawn anew meanwhile.
    const kind = this.getCurGameType(0);
    const level = StorageData.getGameTypeCurLevel(kind);
    GamingData.curGameHardInType = 'mian';
    GamingData.curGameMoudle = GameMoudle.Normal;
    const start = () => {
      BlockTouchUI.showUI();
      this.enter(kind, level);
    };
    if (StorageData.getGameTypeUnlock(kind)) {
      start();
      return;
    }
    // The unlock is stored in either case. The level starts only if the menu still shows, so that
    // whoever has moved on isn't pulled out of another place.
    const unlock = () => {
      StorageData.setGameTypeUnlock(kind);
      if (this.isShowing) start();
    };
    QuonSDKMgr.showVideo(unlock, undefined, '解锁玩法');
  }

  private initCurGameTypeGroup(): void {
    // A stored -1 stands for a group not drawn yet. The draw is saved together with its time, so
    // later runs read the same group back instead of drawing again.
    if (StorageData.getCurGameTypeGroup() === -1) {
      StorageData.setCurGameTypeGroup(MainGameSystem.getRanGameType());
      StorageData.setCurGameTypeGroupTime(Date.now());
    }
    this.curGameTypeGroup = StorageData.getCurGameTypeGroup();
    ReportSystem.reportFirstEnterGame();
  }
}
