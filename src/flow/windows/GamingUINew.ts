/*
 * Shows which of two stages a level has reached, with two medals joined by a strip, and handles
 * pausing and going back. The stage is read from GamingData on showing and later comes with
 * SubGamePro events; both ways end in showStage, which turns the gamePro page. The data given on
 * showing turns the oneGame and back pages. onHide undoes what onShown set up, the listener and
 * Init included.
 */
import { tone, white } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { plaque, stageDisc } from '../../art/panels/panels';
import { round } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { BaseUI } from '../../core/windows/BaseUI';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { com, object, type Props, screen, text } from '../../gui';
import { LevelSystem } from '../levels/LevelSystem';
import { leaveLevel } from '../levels/leaveLevel';
import { fetchFigures } from '../results/resultPage';
import { levelNumber } from './LevelTip';

/** A stage's medal: gold from the moment it begins. */
const medal = (stage: number, place: Props) =>
  com(
    { w: 66, h: 71, top: 35, ...place, pages: { reached: 2 }, on: { oneGame: 0 } },
    {
      disc: object({
        w: 66,
        h: 71,
        skin: () => stageDisc(false),
        when: { reached: { 1: { skin: () => stageDisc(true) } } },
      }),
      number: text(String(stage), {
        w: 60,
        h: 66,
        top: 0,
        size: 44,
        color: white,
        cut: tone.off.deep,
        when: { reached: { 1: { cut: tone.sun.deep } } },
      }),
    },
  );

/**
 * The name carries colour and width, so the finished part gets one name at 105 and another at 210.
 * A radius of half the height rounds the ends: 6 for a bar 12 high.
 */
const strip = (colour: string) => (w: number, h: number) =>
  drawing(`strip ${colour} ${w}`, [0, 0, w, h], () => rect(0, 0, w, h, h / 2, colour), 0);
const bar = { h: 12, top: 86, on: { oneGame: 0 } } as const;

const drop = (of: readonly string[], from: number) =>
  ({ of, from, for: 0.3, set: { dy: [-150, 0] }, ease: 'backOut' }) as const;

/**
 * The strip called way spans 210 about the middle. At 105 wide with dx -52.5, done covers its left
 * half, from -105 to 0; on gamePro page 1 it is 210 wide with dx 0 and covers it all, while the
 * second medal turns gold.
 */
export const content = com(
  {
    ...screen,
    pages: { gamePro: 2, oneGame: 2, back: 2 },
    moves: {
      arrive: [drop(['ground', 'way', 'done', 'first', 'second', 'levelTip'], 0), drop(['btnBack', 'btnPause'], 0.08)],
    },
  },
  {
    ground: object({ w: 400, h: 92, top: 24, skin: (w, h) => plaque(w, h, h / 2) }),
    way: object({ ...bar, w: 210, skin: strip(tone.paper.lip) }),
    done: object({
      ...bar,
      w: 105,
      dx: -52.5,
      skin: strip(tone.leaf.base),
      when: { gamePro: { 1: { w: 210, dx: 0 } } },
    }),
    first: medal(1, { dx: -148, page: 1 }),
    second: medal(2, { dx: 148, when: { gamePro: { 1: { page: 1 } } } }),
    levelTip: levelNumber({ w: 200, h: 50, top: 33, when: { oneGame: { 1: { w: 340, h: 92, top: 24 } } } }),
    btnBack: round('paper', 'back', { left: 24, top: 24, on: { back: 1 } }),
    btnPause: round('paper', 'pause', { right: 24, top: 24 }),
  },
);

/** Lies over the levels of endless games and of those with stages. */
@UIClass()
export class GamingUINew extends BaseUI<typeof content> {
  /** Games that can play themselves do. */
  static autoMode = false;
  /** The shown display. */
  static Init: GamingUINew | null = null;
  /** Whether games hide their tools. */
  static getIsHideUI(): boolean {
    return false;
  }

  /**
   * Only narrows the type: declare emits no field, which could otherwise overwrite the inherited
   * value.
   */
  declare data: { oneGame?: boolean; back?: boolean } | null;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUINew);
  }

  override onInit(): void {
    super.onInit();
    App.inst.dispatchEventWith(EventDef.ShowGamingBg);
    fetchFigures();
    this.ui.btnBack.onClick(() => this.goBack());
    this.ui.btnPause.onClick(() => {
      // Touches are blocked before the pause window is asked for, so a second tap can't ask again.
      // The callback lifts the block; without it the screen would stay locked.
      BlockTouchUI.showUI();
      App.inst.dispatchEventWith(EventDef.PauseGame);
      UIWind.show(UIDef.Urls.UI.GamePauseUI, null, () => BlockTouchUI.hide());
    });
  }

  override onShown(): void {
    const { data, pages } = this;
    // Must come before Init is set: a display shown again without having been hidden doesn't drop
    // in anew.
    if (!GamingUINew.Init) this.moves.arrive.play(undefined, { delay: 0.2 });
    GamingUINew.Init = this;
    this.ui.levelTip.init();
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
    App.inst.on(EventDef.SubGamePro, this.onStage, this);
    // The listener hears only of later changes, so the present stage is set here.
    this.showStage(GamingData.curGamePro);
    // Without data both pages are 0: the medals and strip show, and the back key doesn't.
    pages.oneGame = data?.oneGame ? 1 : 0;
    pages.back = data?.back ? 1 : 0;
  }
  override onHide(): void {
    App.inst.off(EventDef.SubGamePro, this.onStage, this);
    GamingUINew.Init = null;
    // Once the level is forgotten, the next init bumps the plaque even for the same level.
    this.ui.levelTip.reset();
  }

  /** To where the game was begun. */
  private goBack(): void {
    // Only a game begun from Challenge leaves the level and opens its window here; for the rest
    // exitGame is told where to go.
    if (GamingData.curGameMoudle !== GameMoudle.Challenge) {
      LevelSystem.exitGame(UIType.DailyChallengeMtUI);
      return;
    }
    leaveLevel();
    UIWind.show(UIDef.Urls.UI.DailyChallengeUI);
  }

  private onStage({ data }: Event<{ pro: number }>): void {
    this.showStage(data.pro);
  }
  private showStage(stage: number): void {
    // Stages count from 1 and pages from 0, with the ends clamped: 0 and 1 give page 0, while 2
    // and 3 give page 1.
    this.pages.gamePro = Math.min(2, Math.max(1, stage)) - 1;
  }
}
