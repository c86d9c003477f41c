/*
 * Shows the result of a make-ten game: the score counts up, then title, figure, number of beaten
 * players and keys come in. onShown fills in the parts while they are still hidden, countUp runs
 * the number on named timers, and the second timer plays t0, which reveals the rest. Hiding the
 * window stops whichever phase is running and hides the parts again, so the next showing starts
 * from the same state. Where the keys lead depends on whether the game belonged to the daily
 * ladder.
 */
import { tone, white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { face, key, page } from '../../art/ui/pieces';
import { ResSystem } from '../../core/loading/ResMgr';
import { TimeSystem } from '../../core/services/TimeSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { assign, Figure, instantiate } from '../../engine';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { com, loader, type MoveStep, object, screen, text } from '../../gui';
import { RankAreaSystem } from '../rankings/RankAreaSystem';
import { RankDailySystem } from '../rankings/ScoreRank';
import { showFigure } from '../skins/showSkin';
import { ChallengeSystem } from './ChallengeSystem';

const { UI } = UIDef.Urls;
/** The colour of numbers. */
const gold = '#F8DD17';
/**
 * The tag needs a text with `rich` set, as txtScore and txtDefeat have.
 */
const marked = (number: number) => `[color=${gold}]${number}[/color]`;

/** How far below its place the score is counted up, twice as large. */
const countPlace = 330;

/** Hidden until the score has been counted. */
const parts = ['guang', 'iconTitle', 'rankName', 'n1', 'n23', 'loader', 'loader2', 'txtDefeat'] as const;
const keys = ['btnAgain', 'btnOk'] as const;

/** The score goes up to its place, then everything that it has earned comes in. */
const t0: readonly MoveStep[] = [
  { of: 'txtScore', for: 0.3, set: { dy: [countPlace, 0], scale: [2, 1] }, ease: 'quadInOut' },
  { of: ['guang', 'n1', 'n23', 'txtDefeat'], from: 0.2, for: 0.3, set: { alpha: [0, 1] } },
  { of: ['loader', 'loader2'], from: 0.25, for: 0.34, set: { alpha: [0, 1], scale: [0.7, 1] }, ease: 'backOut' },
  { of: ['iconTitle', 'rankName'], from: 0.4, for: 0.34, set: { alpha: [0, 1], scale: [1.8, 1] }, ease: 'backOut' },
  { of: keys, from: 0.2, set: { visible: true } },
  { of: keys, from: 0.2, for: 0.3, set: { dy: [90, 0], alpha: [0, 1] }, ease: 'backOut' },
];

/**
 * The page's loader is renamed because `loader` is already the function that builds loaders below.
 */
const { ground, rays, stand, loader: figure } = page('', 'corner');

/**
 * In here pos draws nothing: it marks the place, 330 below txtScore, where the counting happens.
 */
export const content = com(
  { ...screen, pages: { ladder: 2 }, moves: { t0 } },
  {
    ground,
    guang: rays,
    loader2: loader({ w: 400, h: 4, dy: -250 }),
    n1: stand,
    loader: figure,
    iconTitle: loader({ w: 400, h: 138, dy: -424 }),
    rankName: text('', { w: 240, h: 70, dy: -414, size: 58, color: white, cut: tone.grape.deep }),
    txtScore: text('', { w: 660, h: 64, dy: -540, size: 46, rich: true, color: white }),
    pos: object({ w: 660, h: 64, dy: -540 + countPlace }),
    n23: object({ w: 520, h: 100, dy: 214, skin: (w, h) => toast(w, h) }),
    txtDefeat: text('', { w: 480, h: 100, dy: 214, size: 40, rich: true, color: white }),
    btnAgain: key('sun', '再来一局', { w: 540, h: 156, dy: 372, on: { ladder: 0 } }),
    btnOk: key('paper', '回主页', {
      w: 300,
      h: 104,
      dy: 530,
      icon: 'home',
      pages: { ladder: [{}, { title: '下一关', icon: 'ui://Game/下一关', ...face('sun'), dy: 372, scale: 1.5 }] },
    }),
  },
);

/** What a game of the make-ten challenge was worth. */
@UIClass()
export class ChallengeResUI extends BaseUI<typeof content> {
  declare data: { score: number | string };
  private fireworks?: Figure;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.ChallengeResUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnAgain.onClick(() => this.playAgain());
    this.ui.btnOk.onClick(() => this.leave());
    this.clear();
  }

  override onShown(): void {
    // Numbers and strings both end as a whole number: '37.9' gives 37, and what can't be read as a
    // number gives 0.
    const score = Math.floor(Number(this.data.score)) || 0;
    // The key has ladder pages of its own, which must follow the window's or its caption would not
    // fit.
    this.pages.ladder = this.ui.btnOk.pages.ladder = ChallengeSystem.isLadder ? 1 : 0;
    this.showRank(score);
    this.showFireworks();
    this.countUp(score);
    this.showBeaten(score);
    if (score > 0) ChallengeSystem.gainScores(score);
  }
  private leave(): void {
    this.hide();
    if (ChallengeSystem.isLadder) {
      // With isShowing the ladder pays the coins for the step just reached.
      UIWind.show(UI.DailyChallengeUI, { isShowing: true });
      return;
    }
    UIWind.hide(UI.GamingUINew);
    LevelSystem.exitGame(UIType.MainUI);
  }
  override onHide(): void {
    // The two timers were set in different ways, updateScore by timeMapUpdate and toShow by
    // scheduleOnce, so each name goes through both calls. A toShow left over would play t0 in a
    // closed window.
    for (const timer of ['updateScore', 'toShow']) {
      TimeSystem.clearTimeMapUpdate(timer);
      TimeSystem.scheduleClear(timer);
    }
    this.moves.t0.stop();
    this.ui.loader.content = undefined;
    this.clear();
  }

  /** All but the score waits until it has been counted. */
  private clear(): void {
    for (const name of parts) this.ui[name].alpha = 0;
    for (const name of keys) this.ui[name].visible = false;
    this.ui.txtScore.alpha = 0;
  }

  private showRank(score: number): void {
    const { name, index } = RankDailySystem.getName(score);
    const { iconTitle, rankName, loader } = this.ui;
    // The same index picks the title picture and the figure, which keeps both in step with the
    // name.
    iconTitle.icon = `ui://Game/title${index}`;
    rankName.text = name;
    showFigure(loader, `roleChallenge/${index}`, 2.4);
  }

  private showFireworks(): void {
    if (this.fireworks) {
      this.fireworks.play('animation', true);
      return;
    }
    ResSystem.loadBundleRes('bundle1', 'yanhua', 'prefab', (_error, prefab) => {
      // A second showing may have asked for the prefab again before the first request was
      // answered; the first to arrive is kept.
      if (!prefab || this.fireworks) return;
      const node = instantiate(prefab);
      node.scale = 2;
      this.ui.loader2.content = node;
      this.fireworks = node.get(Figure);
      this.fireworks?.play('animation', true);
    });
  }

  private countUp(score: number): void {
    const { txtScore, pos } = this.ui;
    const write = (counted: number) => {
      txtScore.text = `智力总分数为${marked(counted)}`;
    };
    write(0);
    // Puts the number where t0 picks it up, low and twice as large, so it doesn't jump between
    // counting and moving.
    assign(txtScore, { dy: pos.y - txtScore.y, alpha: 1, scale: 2 });
    // Forty points a second: 100 points take 2.5 seconds, and t0 starts at 2.8. The minimum of 0.1
    // keeps a score of 0 from giving a span without length.
    const seconds = Math.max(0.1, score / 40);
    TimeSystem.timeMapUpdate('updateScore', seconds, (progress) => write(Math.floor(progress * score)));
    TimeSystem.scheduleOnce('toShow', seconds + 0.3, () => this.moves.t0.play());
  }

  private showBeaten(score: number): void {
    // getDefeatName gives a percentage: with 1000 entered and 48 per cent, 480 are shown as
    // beaten.
    const beaten = Math.floor((RankAreaSystem.getEnterNum() * ChallengeSystem.getDefeatName(score)) / 100);
    this.ui.txtDefeat.text = `击败${marked(beaten)}名玩家！`;
  }

  private playAgain(): void {
    // The game may have gone on over midnight.
    ChallengeSystem.gainForDays();
    // On refusal the result stays open beneath the offer, so the key can be tapped again after a
    // video.
    if (!ChallengeSystem.canPlay()) {
      UIWind.show(UI.AddChipUI, { state: 1 });
      return;
    }
    this.hide();
    LevelSystem.gotoSameLevel();
    // Takes nothing while free play lasts.
    ChallengeSystem.useMtPlayTime();
  }
}
