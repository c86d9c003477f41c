/*
 * Fades a cover with the game's name over the screen, runs the opener's callback behind it, and
 * fades back out once the level has reported ready. Closing and readiness are tracked by two
 * flags, because either may come first. `onShown` clears both for the next use.
 */
import { world } from '../art/worlds';
import { App } from '../core/App';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { ResDef } from '../core/ResDef';
import { SoundMgr } from '../core/SoundMgr';
import { UIDef } from '../core/UIDef';
import { com, object, screen, text } from '../gui';
import { EventDef } from './EventDef';

export const content = com(
  { ...screen, opaque: true, moves: { t0: [{ of: ['cover', 'title'], for: 0.35, set: { alpha: [0, 1] } }] } },
  {
    cover: object({ ...screen, skin: (w, h) => world('park', w, h) }),
    title: text('', { size: 72, color: '#FFFFFF', cut: '#3B2B5C' }),
  },
);

interface Covering {
  gameName: string;
  callback: () => void;
}

/** Covers the screen on the way into a level, and opens when the level's display shows. */
@UIClass()
export class ChangeSceneAniUI extends BaseUI<typeof content> {
  declare data: Covering;
  /** The covering is closed. */
  private startAniPlayed = false;
  /**
   * The level reported ready during this showing.
   */
  private needClose = false;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.ChangeSceneAniUI);
  }
  onInit(): void {
    super.onInit();
    this.sortingOrder = UIDef.SortingOrder.ChangeSceneAniUI;
    App.inst.on(EventDef.LoadLevelResSuc, this.onReady, this);
  }
  onShown(): void {
    this.startAniPlayed = false;
    this.needClose = false;
    this.ui.title.text = this.data.gameName;
    SoundMgr.stopMusic();
    SoundMgr.playSound(ResDef.soundRes.effect.changeScene);
    this.moves.t0.play(() => {
      this.startAniPlayed = true;
      this.data.callback();
      if (this.needClose) this.open();
    });
  }

  /**
   * The listener stays from `onInit` on, so the event can also come while no cover is up; that one
   * is ignored. If it comes during the fade-in, it is only noted, and the end of `t0` opens the
   * cover.
   */
  private onReady(): void {
    if (!this.isShowing) return;
    this.needClose = true;
    if (this.startAniPlayed) this.open();
  }
  private open(): void {
    this.moves.t0.playReverse(() => this.hide());
  }
}
