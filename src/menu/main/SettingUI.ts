/*
 * Draws two switches, for music and for sound effects, and keeps them in step with the mute flags
 * of SoundMgr. A tap on a row flips its flag through SoundSettings, which also stores both flags,
 * and then both rows are drawn again. The window keeps no copy of the state, so whatever changed
 * the flags before it opens is shown correctly.
 */
import { type GlyphName, glyph } from '../../art/drawing/glyphs';
import { listRow, toggle } from '../../art/panels/panels';
import { frame } from '../../art/ui/pieces';
import { Scene } from '../../core/app/Scene';
import { ResDef } from '../../core/loading/ResDef';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { MainScene } from '../../flow/levels/MainScene';
import { button, com, loader, object, screen, text } from '../../gui';
import { SoundSettings } from './SoundSettings';

/** A row that is switched on and off by a tap anywhere on it. */
const row = (icon: GlyphName, title: string, dy: number) =>
  button(
    { w: 540, h: 124, dy, sinks: 0, skin: (w) => listRow(w, 118), pages: { on: 2 } },
    {
      icon: loader({ w: 68, h: 68, left: 30, top: 25, icon: glyph(icon, 68) }),
      title: text(title, { left: 122, w: 220, top: 0, h: 118, size: 46, align: 'left' }),
      off: object({ w: 132, h: 72, right: 28, top: 23, skin: () => toggle(false), on: { on: 0 } }),
      on: object({ w: 132, h: 72, right: 28, top: 23, skin: () => toggle(true), on: { on: 1 } }),
    },
  );

export const content = com(
  { ...screen },
  {
    ...frame('设置', 'btnClose', { h: 500 }),
    btnMusic: row('music', '音乐', -22),
    btnSound: row('sound', '音效', 126),
  },
);

@UIClass()
export class SettingUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.SettingUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnClose, btnMusic, btnSound } = this.ui;
    btnClose.onClick(() => this.hide());
    btnMusic.onClick(() => this.change('musicMuted'));
    btnSound.onClick(() => this.change('soundMuted'));
  }
  /**
   * Page 1 is the picture of a switch that is on, while the flags say what is muted, so each one
   * is turned round: musicMuted true gives page 0.
   */
  override onShown(): void {
    const { btnMusic, btnSound } = this.ui;
    btnMusic.pages.on = SoundMgr.musicMuted ? 0 : 1;
    btnSound.pages.on = SoundMgr.soundMuted ? 0 : 1;
  }

  /**
   * The flag is flipped first because the music check below reads the new value.
   */
  private change(which: 'musicMuted' | 'soundMuted'): void {
    SoundSettings.set(which, !SoundMgr[which]);
    // While all was mute, no music was started.
    if (!SoundMgr.musicMuted && Scene.curScene instanceof MainScene)
      SoundMgr.playMusic(ResDef.soundRes.music.groundbgm);
    // Nothing else moves the switches after a tap.
    this.onShown();
  }
}
