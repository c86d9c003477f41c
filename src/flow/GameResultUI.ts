/*
 * Shows a win or loss banner after a delay, keeps it up for a moment, then hides itself. The
 * opener's callback runs from `onHide`, so what follows an ending waits until the banner has gone.
 */
import { resultBanner } from '../art/panels';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { GameDrive } from '../core/GameDrive';
import { ResDef } from '../core/ResDef';
import { SoundMgr } from '../core/SoundMgr';
import { UIDef } from '../core/UIDef';
import { com, object, screen } from '../gui';

export const content = com(
  {
    ...screen,
    opaque: true,
    pages: { c1: 2 },
    moves: { t0: [{ of: 'result', for: 0.3, set: { scale: [0.4, 1], alpha: [0, 1] }, ease: 'backOut' }] },
  },
  {
    result: object({
      w: 430,
      h: 200,
      when: { c1: { 0: { skin: () => resultBanner(false) }, 1: { skin: () => resultBanner(true) } } },
    }),
  },
);

interface Result {
  win: boolean;
  callback: () => void;
  showAniDelay: number;
}

/** The banner that every ending passes through. */
@UIClass()
export class GameResultUI extends BaseUI<typeof content> {
  declare data: Result;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameResultUI);
  }
  onShown(): void {
    const { win, showAniDelay } = this.data;
    const { effect } = ResDef.soundRes;
    this.sortingOrder = 10;
    this.pages.c1 = win ? 1 : 0;
    this.ui.result.visible = false;
    // The banner stays invisible through the same delay that `t0` waits, so that picture, sound
    // and movement begin together.
    GameDrive.scheduleOnce(() => {
      this.ui.result.visible = true;
      SoundMgr.playSound(win ? effect.win : effect.fail);
    }, showAniDelay);
    // Counted from the end of `t0`: with a `showAniDelay` of 0.5, a win hides at 0.5 + 0.3 + 1 =
    // 1.8 and a loss at 1.55.
    const close = () => GameDrive.scheduleOnce(() => this.hide(), win ? 1 : 0.75);
    this.moves.t0.play(close, { delay: showAniDelay });
  }
  onHide(): void {
    this.data.callback();
  }
}
