/*
 * Lays out and runs the window in which the player picks one of four modes or opens a closed one
 * by watching a video. `onShown` sets the pages from the save, and the `on` conditions of the
 * layout then show the list or a locked mode. A chosen mode goes into `majiangMode`, which is
 * really kept in `GameWinNewUI`, and the level is loaded again so that its root can take the mode
 * from there.
 */
import locked from '~icons/fluent-emoji-flat/locked?raw';
import { inkSoft } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { face, frame, key, sentence, within } from '../../../art/ui/pieces';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GamePro, GamingData } from '../../../core/app/GamingData';
import { StorageData } from '../../../core/save/StorageData';
import { BaseUI } from '../../../core/windows/BaseUI';
import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { GameWinNewUI } from '../../../flow/results/GameWinNewUI';
import { com, loader, screen, text } from '../../../gui';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';

const h = 880;
const from = within(h);
const list = { mode: 0 };
/**
 * Rows are 160 apart and 132 high, so the fourth key takes 648 to 780 and stays clear of the text
 * at 800.
 */
const place = (row: number) => ({ ...from(168 + 160 * row, 132), w: 480, on: list });
/** Closed modes are pale until they are won or bought. */
const closed = (name: 'sun' | 'berry') => ({ key: [face('off'), face(name)] });
const offerPlace = { ...from(640, 124), w: 460, video: true };

export const content = com(
  { ...screen, pages: { mode: 3, newbie: 2, js: 2 } },
  {
    ...frame('选择模式', 'btnExit', { h }),
    btnXS: key('leaf', '新手', place(0)),
    btnJD: key('sky', '简单', place(1)),
    btnKN: key('off', '困难', { ...place(2), pages: closed('sun') }),
    btnEM: key('off', '噩梦', { ...place(3), pages: closed('berry') }),
    first: text('第一次玩？先从新手开始', {
      ...from(800, 44),
      w: 500,
      size: 30,
      color: inkSoft,
      strong: false,
      on: { mode: 0, newbie: 1 },
    }),
    lock: loader({ ...from(200, 170), w: 170, icon: emoji('locked', locked, 170), on: { mode: [1, 2] } }),
    hard: sentence('赢一局简单模式，\n就能打开困难模式。', { ...from(420, 120), on: { mode: 1 } }),
    nightmare: sentence('赢一局困难模式，\n就能打开噩梦模式。', { ...from(420, 120), on: { mode: 2, js: 0 } }),
    hardFirst: sentence('先打开困难模式，\n再来挑战噩梦吧！', { ...from(420, 120), on: { mode: 2, js: 1 } }),
    btnKNLJJS: key('grape', '立即打开', { ...offerPlace, on: { mode: 1 } }),
    btnEMLJJS: key('grape', '立即打开', { ...offerPlace, on: { mode: 2, js: 0 } }),
  },
);

/** How far the modes are open, as the player's record has it. */
enum Open {
  /**
   * The saved number is one more than the highest open mode as `play` counts them from 0: with 3
   * saved, mode 2 can be played.
   */
  Easy = 2,
  Hard = 3,
  Nightmare = 4,
}

/** Chooses how hard the next board is. */
@UIClass()
export class MaJiangUI extends BaseUI<typeof content> {
  /** For the next load of the level, which takes it from here. */
  static get majiangMode(): number | null {
    return GameWinNewUI.majiangMode;
  }
  static set majiangMode(mode: number | null) {
    GameWinNewUI.majiangMode = mode;
  }

  constructor() {
    super(UIDef.Pack.Majiang, UIDef.Res.UI.MaJiangUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnExit, btnXS, btnJD, btnKN, btnEM, btnKNLJJS, btnEMLJJS } = this.ui;
    btnExit.onClick(() => this.hide());
    btnXS.onClick(() => this.onClickXS());
    btnJD.onClick(() => this.onClickJD());
    btnKN.onClick(() => this.onClickKN());
    btnEM.onClick(() => this.onClickEM());
    btnKNLJJS.onClick(() => this.onClickKNLJJS());
    btnEMLJJS.onClick(() => this.onClickEMLJJS());
  }

  override onShown(): void {
    // The window may have been left on the page of a locked mode, so each showing starts from the
    // list again.
    this.pages.mode = 0;
    this.pages.js = 0;
    this.pages.newbie = StorageData.playerData?.isMajiangXS ? 0 : 1;
    this.ui.btnKN.pages.key = this.open >= Open.Hard ? 1 : 0;
    this.ui.btnEM.pages.key = this.open >= Open.Nightmare ? 1 : 0;
  }

  onClickXS(): void {
    this.play(0);
  }
  onClickJD(): void {
    this.play(1);
  }
  onClickKN(): void {
    // Without a record `open` is 0 and the tap does nothing; with 2 the offer comes up instead of
    // a game.
    if (this.open >= Open.Hard) this.play(2);
    else if (this.open) this.pages.mode = 1;
  }
  onClickEM(): void {
    if (this.open >= Open.Nightmare) this.play(3);
    else if (this.open) {
      this.pages.mode = 2;
      // Nightmare is for sale once hard is open: 3 on record gives `js` 0 and the offer, 2 gives
      // `js` 1 and the text that sends the player to hard first.
      this.pages.js = this.open >= Open.Hard ? 0 : 1;
    }
  }
  onClickKNLJJS(): void {
    this.buy('困难模式解锁', Open.Easy);
  }
  onClickEMLJJS(): void {
    this.buy('噩梦模式解锁', Open.Hard);
  }

  private get open(): number {
    return StorageData.playerData?.majiangMode ?? 0;
  }

  /** Opens the mode after those that are open now. */
  private buy(reason: string, now: Open): void {
    const grant = () => {
      // The record may have moved on while the video ran. Buying hard expects 2 and writes 3; a
      // second call finds 3 and changes nothing.
      if (this.open !== now) return;
      StorageData.playerData.majiangMode = now + 1;
      StorageData.savePlayerData();
      if (!this.isShowing) return;
      // The key pages are set in `onShown`, so the window is closed and shown anew to display the
      // mode as open.
      this.hide();
      MaJiangUI.showUI();
    };
    QuonSDKMgr.showVideo(grant, undefined, reason);
  }

  private play(mode: number): void {
    // Must be stored before the load, because the new root reads it in `onLoad`.
    MaJiangUI.majiangMode = mode;
    App.inst.dispatchEventWith(EventDef.PauseGame);
    this.hide();
    GamingData.curGamePro = GamePro.level1;
    LevelSystem.gotoSameLevel();
  }
}
