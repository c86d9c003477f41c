import { ink, inkSoft } from '../../art/drawing/palette';
import { frame } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamePro, GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { Res } from '../../core/loading/ResMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { assign, instantiate, textWidth } from '../../engine';
import { com, loader, screen, text } from '../../gui';
import { LevelRoot } from '../levels/LevelRoot';
import { LevelOutcome } from '../rules/LevelOutcome';
import { wayFromStart } from './wayFromStart';

export enum TipType {
  Text = 0,
  Image = 1,
}

/** What the window holds: a sentence, a picture, or a picture below its sentence; there may be notes below. */
enum Page {
  Text,
  Picture,
  Both,
  Noted,
  BothNoted,
  NotedTwice,
  TextNoted,
}
const isBoth = (page: Page) => page === Page.Both || page === Page.BothNoted;
/** The window's height on each page. */
const heights = [470, 930, 1070, 966, 1106, 1002, 506] as const;
/** The place of a part that lies so far below the window's upper edge; with a sentence over the picture it may lie elsewhere. */
const from = (down: number, height: number, inBoth: { down: number; h?: number } = { down }) => ({
  h: height,
  when: {
    kind: Object.fromEntries(
      heights.map((h, page) => {
        const { down: below, ...looks } = isBoth(page) ? { h: height, ...inBoth } : { down, h: height };
        return [page, { ...looks, dy: below + (looks.h - h) / 2 }];
      }),
    ),
  },
});
/** The letters of a lone sentence, and of one over a picture; long ones are smaller. */
const [large, small, smallest] = [
  { size: 40, lineHeight: 60 },
  { size: 31, lineHeight: 42 },
  { size: 26, lineHeight: 34 },
];
/** How wide the text is, and a line surely gets. */
const [textWide, lineWidth] = [500, 480];
const linesOf = (words: string, { size }: typeof large) =>
  words.split('\n').reduce((sum, line) => sum + Math.ceil(textWidth(line, size) / lineWidth), 0);
/** Whether letters break a line that was ended by hand, and that smaller ones leave whole. */
const tears = (words: string, { size }: typeof large) =>
  words.includes('\n') &&
  words.split('\n').some((line) => textWidth(line, size) > textWide && textWidth(line, smallest.size) <= textWide);
/** As many lines as there is room for. */
function lettersOf(words: string, isOverPicture: boolean): typeof large {
  if (isOverPicture) return linesOf(words, small) > 3 || tears(words, small) ? smallest : small;
  return linesOf(words, large) > 4 ? small : large;
}
/** Between two stages there is nothing to picture. */
const isStageRunning = () =>
  !LevelOutcome.isDecided && Boolean(LevelRoot.inst.levelNode?.child('levelRoot')?.children.length);
const noteOfWay = '没照着走？从头开始，再照着走';
/** The frame's own key leads back to the first stage. Only a game's key can begin a later one anew. */
const canBeginAnew = () =>
  GamingData.curGamePro === GamePro.level1 || Boolean(LevelRoot.inst.levelNode?.find('btnGroup/重置'));
const placeOfNote = from(886, 40, { down: 1026 });
const { veil, panel, heading, btnExit } = frame('提示', 'btnExit', { h: heights[Page.Picture] });

export const content = com(
  { ...screen, pages: { kind: heights.length } },
  {
    veil,
    panel: panel.at({ when: { kind: Object.fromEntries(heights.map((h, page) => [page, { h }])) } }),
    heading: heading.at(from(24, 80)),
    tip_text: text('', {
      ...from(146, 280, { down: 136, h: 134 }),
      w: textWide,
      ...large,
      color: ink,
      strong: false,
      wraps: true,
    }),
    tip_img: loader({ w: 560, ...from(146, 736, { down: 286 }) }),
    note: text('', {
      ...placeOfNote,
      when: {
        kind: {
          ...placeOfNote.when.kind,
          [Page.NotedTwice]: { h: 76, dy: 423 },
          [Page.TextNoted]: { h: 40, dy: 193 },
        },
      },
      size: 26,
      lineHeight: 36,
      color: inkSoft,
      on: { kind: [Page.Noted, Page.BothNoted, Page.NotedTwice, Page.TextNoted] },
      strong: false,
    }),
    btnExit: btnExit.at(from(-24, 100)) as typeof btnExit,
  },
);

/** How the level can be won: a sentence or a picture. The level stands still behind it. */
@UIClass()
export class GameTipUI extends BaseUI<typeof content> {
  /** Games in stages that have no sentence. */
  readonly tipGameTypes: readonly GameTypeDef[] = [
    GameTypeDef.MainScrew,
    GameTypeDef.MovePencil,
    GameTypeDef.PutOutNail,
    GameTypeDef.Placement,
  ];
  tipType = TipType.Text;
  private picture = '';

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameTipUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnExit.onClick(() => this.hide());
  }

  override onShown(): void {
    LevelRoot.still = true;
    const {
      gameTip = '',
      isTipWay,
      gameAnswer,
      gameTip2 = '',
      arrayParam,
      folder,
      prefabId,
    } = GamingData.curGameLevelConfig;
    const { curGamePro, curGameType } = GamingData;
    if (arrayParam) {
      const picture = `${folder}://tip/${arrayParam[curGamePro - 1] - 1}`;
      if (this.tipGameTypes.includes(curGameType!)) this.showPicture(picture);
      else this.showText(curGamePro === 1 ? gameTip : gameTip2, isStageRunning() ? picture : undefined, isTipWay);
    } else {
      const picture = `${folder}://${folder}/tips/${prefabId}`;
      if (gameTip) this.showText(gameAnswer ? `${gameTip}\n${gameAnswer}` : gameTip, picture, isTipWay);
      else this.showPicture(picture, gameAnswer);
    }
  }
  override onHide(): void {
    LevelRoot.still = false;
    App.inst.dispatchEventWith(EventDef.ResumeGame);
    this.clear();
  }

  /** The picture comes below the sentence where the game has one. */
  private showText(words: string, picture?: string, isWay = false): void {
    this.clear();
    this.tipType = TipType.Text;
    this.ui.tip_text.text = words;
    const isNoted = isWay && canBeginAnew();
    this.turnTo(isNoted ? Page.TextNoted : Page.Text);
    if (isNoted) this.ui.note.text = noteOfWay;
    if (picture) this.fetchPicture(picture, [Page.Both, Page.BothNoted]);
  }
  private showPicture(url: string, answer?: string): void {
    this.clear();
    this.tipType = TipType.Image;
    this.turnTo(Page.Picture);
    this.fetchPicture(url, [Page.Picture, Page.Noted, Page.NotedTwice], answer, () => {
      this.ui.tip_text.text = '这一关靠你自己啦，再试试看！';
      this.turnTo(Page.Text);
    });
  }
  /** The page goes by the number of notes. */
  private fetchPicture(url: string, pages: readonly Page[], answer?: string, missed?: () => void): void {
    this.picture = url;
    Res.loadRes(url, false, 'prefab', (picture) => {
      if (!this.isShowing || url !== this.picture) return;
      if (!picture) {
        missed?.();
        return;
      }
      const content = instantiate(picture);
      this.ui.tip_img.content = content;
      const notes = [answer, content.name === wayFromStart && canBeginAnew() && noteOfWay].filter(Boolean);
      this.ui.note.text = notes.join('\n');
      this.turnTo(pages[notes.length]);
    });
  }
  private turnTo(page: Page): void {
    this.pages.kind = page;
    const { tip_text } = this.ui;
    assign(tip_text, lettersOf(tip_text.text, isBoth(page)));
  }
  private clear(): void {
    this.ui.tip_text.text = '';
    this.ui.tip_img.content = undefined;
    if (this.picture) Res.unLoadRes(this.picture);
    this.picture = '';
  }
}
