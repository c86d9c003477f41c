import { type ToneName, tone } from '../../art/drawing/palette';
import { resultBanner, stageBanner } from '../../art/panels/panels';
import { lettering } from '../../art/ui/pieces';
import { ResDef } from '../../core/loading/ResDef';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { type Picture, stopTweens, tween } from '../../engine';
import { com, object, screen, text } from '../../gui';

export interface GameResultData {
  win: boolean;
  /** The first stage was won, and the level goes on. */
  isStage?: boolean;
  /** Comes when the banner has gone. */
  callback?: () => void;
  /** Seconds before the banner comes. */
  showAniDelay?: number;
}

/** What the banner shows. */
enum Page {
  Lost,
  Won,
  Stage,
}

const word = (words: string, name: ToneName, page: Page) =>
  text(words, { ...lettering(name), w: 390, top: 156, h: 106, size: 84, on: { c1: page } });

const banner = (skin: () => Picture, page: Page) => object({ w: 546, h: 430, skin, on: { c1: page } });

export const content = com(
  {
    ...screen,
    pages: { c1: 2 },
    moves: {
      t0: [
        { of: 'shade', for: 0.2, set: { alpha: [0, 0.5] } },
        { of: 'result', for: 0.3, set: { scale: [0.4, 1] }, ease: 'backOut' },
        { of: 'result', for: 0.12, set: { alpha: [0, 1] } },
      ],
      leave: [{ of: 'result', for: 0.12, set: { alpha: [1, 0], scale: [1, 1.1] } }],
    },
  },
  {
    // Nothing below can be touched any more: the level has ended.
    veil: object({ ...screen, opaque: true }),
    shade: object({ left: -140, right: -140, top: -180, bottom: -180, fill: tone.navy.deep }),
    result: com(
      { w: 546, h: 430, dy: -110, pages: { c1: 3 } },
      {
        lost: banner(() => resultBanner(false), Page.Lost),
        // The ribbon comes with the window that follows.
        won: banner(() => resultBanner(true, 430, false), Page.Won),
        stage: banner(stageBanner, Page.Stage),
        lostText: word('差一点', 'sky', Page.Lost),
        wonText: word('过关啦', 'orange', Page.Won).at({ w: 546, h: 150, size: 132 }),
        stageText: word('第 1 阶段完成', 'sky', Page.Stage).at({ size: 58 }),
      },
    ),
  },
);

/** Says for a moment how a level, or a stage of one, has ended. */
@UIClass()
export class GameResultUI extends BaseUI<typeof content> {
  declare data: GameResultData | null;
  private next?: () => void;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameResultUI);
  }

  override onShown(): void {
    const { win, isStage, showAniDelay = 0, callback } = this.data!;
    this.next = callback;
    const { effect } = ResDef.soundRes;
    const { result } = this.ui;
    this.sortingOrder = 10;
    this.pages.c1 = win ? 1 : 0;
    result.page = !win ? Page.Lost : isStage ? Page.Stage : Page.Won;
    result.visible = false;
    stopTweens(this);
    this.moves.leave.stop();
    tween<GameResultUI>(this)
      .delay(showAniDelay)
      .call(() => {
        result.visible = true;
        SoundMgr.playSound(win ? effect.win : effect.fail);
      })
      .start();
    // The banner itself goes first, so that it isn't seen through the one of the next window.
    const leave = () =>
      tween<GameResultUI>(this)
        .delay(win ? 0.85 : 0.6)
        .call(() => this.moves.leave.play())
        .delay(0.15)
        .call(() => this.hide())
        .start();
    this.moves.t0.play(leave, { delay: showAniDelay });
  }
  /** Hidden from outside, together with its level, it leads nowhere. */
  override onHide(): void {
    const { next, data } = this;
    this.next = undefined;
    if (data) next?.();
  }
}
