/*
 * Leads into a single make-ten game outside the ladder, provided a play time is left or free play
 * is running. Showing the window credits play times for the days gone by, and the event sent with
 * that refreshes the chip. Starting credits once more, checks, takes the play time and only then
 * enters the game, whose callback closes the windows. The count itself lives in ChallengeSystem.
 */
import { inkSoft, tone, white } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { world } from '../../art/scenery/worlds';
import { chip, coin, key, lettering, round } from '../../art/ui/pieces';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { enterGame } from '../../flow/levels/enterGame';
import { com, loader, type MoveStep, object, screen, text } from '../../gui';
import { ChallengeSystem } from './ChallengeSystem';
import './ChipCom';
import '../purse/CoinCom';
import { MainUI } from '../main/MainUI';
import { RankDailySystem } from '../rankings/ScoreRank';
import { makeTenPicture } from './makeTenPicture';

const { UI } = UIDef.Urls;

/**
 * The names must be those of children in the content below. The title drops in from above, the
 * board grows, and the lower row and keys rise.
 */
const arrive: readonly MoveStep[] = [
  { of: ['heading', 'game'], for: 0.28, set: { dy: [-160, 0] }, ease: 'backOut' },
  { of: ['board', 'picture', 'task'], for: 0.3, set: { scale: [0.9, 1], alpha: [0, 1] }, ease: 'backOut' },
  { of: ['chances', 'chip', 'btnStart', 'btnIntroduce'], for: 0.3, set: { dy: [120, 0], alpha: [0, 1] } },
];

export const content = com(
  { ...screen, moves: { arrive } },
  {
    ground: object({ ...screen, opaque: true, skin: (w, h) => world('table', w, h) }),
    btnBack: round('paper', 'back', { left: 24, top: 24 }),
    coinCom: coin.at({ right: 24, top: 42 }),
    heading: text('每日挑战', { ...lettering('grape'), w: 600, dy: -474, h: 110, size: 96 }),
    game: text('合十麻将', { w: 400, dy: -386, h: 52, size: 40, color: tone.grape.hi }),
    board: object({ w: 610, h: 552, dy: -62, skin: (w, h) => plaque(w, h, 46, 10) }),
    picture: loader({ w: 470, h: 440, dy: -104, icon: makeTenPicture }),
    task: text('框出相加等于10的麻将，限时比高分', {
      w: 560,
      h: 48,
      dy: 172,
      size: 32,
      color: inkSoft,
      strong: false,
    }),
    chances: text('剩余机会', { w: 200, h: 64, dx: -130, dy: 276, size: 36, color: white, align: 'right' }),
    chip: chip.at({ dx: 106, dy: 276 }),
    btnStart: key('sun', '开始挑战', { w: 540, h: 168, dy: 414 }),
    btnIntroduce: key('paper', '玩法介绍', { w: 300, h: 100, dy: 572, icon: 'question' }),
    btnRank: key('paper', '排行榜', { w: 258, h: 100, dx: 141, dy: 572 }),
  },
);

/** The way into the make-ten challenge, which costs a play time. */
@UIClass()
export class DailyChallengeMtUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.DailyChallengeMtUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnRank, btnStart, btnIntroduce } = this.ui;
    btnBack.onClick(() => {
      this.hide();
      // Starting a game hides the menu, so it is opened again if there is none to return to.
      if (!MainUI.Inst) UIWind.show(UI.MainUI);
    });
    btnRank.onClick(() => UIWind.show(UI.RankDailyUI));
    btnStart.onClick(() => this.start());
    btnIntroduce.onClick(() => UIWind.show(UI.MergeTenTipUI));
  }

  override onShown(): void {
    this.ui.btnRank.visible = false;
    RankDailySystem.getLevelRankList();
    // With one play time left, two days gone by give three, the most that is kept.
    ChallengeSystem.gainForDays();
    this.moves.arrive.play();
  }

  private start(): void {
    const kind = GameTypeDef.MergeTen;
    // The window may have stood open over midnight.
    ChallengeSystem.gainForDays();
    // A refusal leaves this window open beneath the offer, whose page 1 says that the chances are
    // used up.
    if (!ChallengeSystem.canPlay()) {
      UIWind.show(UI.AddChipUI, { state: 1 });
      return;
    }
    // Taken before the game is entered, and only if no free play is running.
    ChallengeSystem.useMtPlayTime();
    // This value differs from the ladder's, so isLadder is false: the result window then offers
    // another game, and endGame climbs no step.
    GamingData.curGameMoudle = GameMoudle.newChallenge;
    // Both windows stay up until enterGame calls back.
    enterGame(kind, StorageData.getGameTypeCurLevel(kind), () => {
      this.hide();
      UIWind.hide(UI.MainUI);
    });
  }
}
