import { tone } from '../../art/drawing/palette';
import { pictureTile } from '../../art/panels/panels';
import { ribbon } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { ResDef } from '../../core/loading/ResDef';
import { Res } from '../../core/loading/ResMgr';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { type Picture, stage } from '../../engine';
import { com, loader, object, screen } from '../../gui';
import { iris, irisRim } from './Iris';
import { LevelSystem } from './LevelSystem';

export interface ChangeSceneData {
  gameType: GameTypeDef;
  gameName: string;
  /** Comes when nothing can be seen of the old screen. */
  callback?: () => void;
}

/** Milliseconds from the first gap until the next level can be played: who sees it begins at once. */
const inSight = 300;
const rise = { scale: [0.85, 1], alpha: [0, 1], dy: [60, 0] } as const;

export const content = com(
  {
    ...screen,
    pages: { pictured: 2 },
    moves: {
      t0: [
        { of: ['mask', 'rim'], for: 0.36, set: { scale: [1, 0] }, ease: 'quadInOut' },
        { of: ['tile', 'icon'], from: 0.24, for: 0.24, set: rise, ease: 'backOut' },
        { of: 'title', from: 0.3, for: 0.24, set: rise, ease: 'backOut' },
      ],
    },
  },
  {
    // From the first request on nothing below feels a touch, until most of the next level can be seen.
    floor: object({ ...screen, opaque: true }),
    mask: iris,
    rim: irisRim,
    tile: object({
      w: 300,
      h: 310,
      dy: -195,
      skin: (w, h) => pictureTile(w, h, tone.paper.base, 0),
      on: { pictured: 1 },
    }),
    icon: loader({ w: 260, h: 260, dy: -200 }),
    title: ribbon('', 'berry', { when: { pictured: { 0: { dy: -100 }, 1: { dy: -8 } } } }),
  },
);

type Phase = 'hidden' | 'closing' | 'closed' | 'opening';

/** Closes over the screen, has the next level put behind it, and opens when that level shows. */
@UIClass()
export class ChangeSceneAniUI extends BaseUI<typeof content> {
  declare data: ChangeSceneData;
  /** The level has announced that it is there. */
  needClose = false;
  private phase: Phase = 'hidden';
  /** Of several requests while it closes, the last one counts. */
  private request?: ChangeSceneData;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.ChangeSceneAniUI);
  }

  /** Nothing can be seen of the old screen. */
  get startAniPlayed(): boolean {
    return this.phase === 'closed';
  }

  override onInit(): void {
    super.onInit();
    this.sortingOrder = UIDef.SortingOrder.ChangeSceneAniUI;
    App.inst.on(EventDef.LoadLevelResSuc, this.onLevelShown, this);
  }

  override onShown(): void {
    this.request = this.data;
    this.ui.floor.touchable = true;
    if (this.phase === 'closing') return;
    if (this.phase === 'closed') {
      this.needClose = false;
      this.callBack();
      return;
    }
    this.phase = 'closing';
    this.moves.t0.stop();
    this.moves.t0.time = 0;
    const { gameType, gameName } = this.data;
    const index = LevelSystem.getGameLevelConfigJson(gameType)?.changeUIBgIndex;
    this.loadPicture(`changeSceneUI/bg_${index}`, (ground) => {
      this.ui.mask.ui.icon.icon = ground;
      this.loadPicture(`kind/${gameType}`, (game) => {
        this.ui.icon.icon = game;
        this.ui.title.title = gameName;
        this.pages.pictured = game ? 1 : 0;
        this.close();
      });
    });
  }
  override onHide(): void {
    this.phase = 'hidden';
    stage.covered = false;
    this.ui.icon.icon = undefined;
  }

  private loadPicture(name: string, next: (picture?: Picture) => void): void {
    Res.loadRes(`resources://sprite/${name}`, true, 'picture', next);
  }

  private close(): void {
    this.needClose = false;
    SoundMgr.stopMusic();
    SoundMgr.playSound(ResDef.soundRes.effect.changeScene);
    this.moves.t0.play(() => {
      this.phase = 'closed';
      stage.covered = true;
      this.callBack();
      if (this.needClose) stage.whenDrawn(this.open);
    });
  }
  private callBack(): void {
    const { callback } = this.request ?? {};
    this.request = undefined;
    callback?.();
  }

  private onLevelShown(): void {
    this.needClose = true;
    if (this.phase === 'closed') stage.whenDrawn(this.open);
  }
  private readonly open = () => {
    // Another level may have been asked for meanwhile.
    if (this.phase !== 'closed' || !this.needClose) return;
    this.phase = 'opening';
    stage.covered = false;
    this.moves.t0.playReverse(() => this.hide());
    const letThrough = () => {
      if (this.phase === 'opening') this.ui.floor.touchable = false;
    };
    stage.after(inSight, letThrough, stage.root);
  };
}
