/*
 * Shows a box over the game that opens after one to three taps. Its start draws the number of taps
 * and halts both the game and the level; each counted tap fills the bar, and the last one plays
 * the opening motion, after which the box closes. Destroying the node lets the game and the level
 * go on, however the box came to its end.
 */
import { tone, white } from '../../art/drawing/palette';
import { barFill, barTrack } from '../../art/panels/panels';
import { component, Figure, label, node, pictureNode, prefab, Sprite, type TouchEvent, tween } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { AD_TYPE } from '../Ad/Ad_Data_Base';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { box } from '../art/box';
import { Scene_Base } from '../base/Scene_Base';
import { titledKey } from '../components/keys';
import { veil } from '../components/screen';
import { Animation_Mgr } from '../mgr/Animation_Mgr';
import { Game_Mgr } from '../mgr/Game_Mgr';
import { UI_Mgr } from '../mgr/UI_Mgr';
import { Math_Util } from '../utils/Math_Util';

const motion = 'bx';

/** The timed popup of some stores: a box that opens after a few taps. */
export class UI_Box extends Scene_Base {
  override _sceneName = 'UI_Box';
  override _Arr_Btn_Name = ['btn_OpenBox'];
  /** How full the bar is, up to 100. */
  _N = 0;
  /**
   * Set by the last tap and not taken back, so later taps can't count on or start the motion
   * twice.
   */
  _Is_Play_Ani = false;
  _Is_Click = false;
  _Click_Count = 0;
  /** Taps that open the box. */
  _Tar_Count = 0;

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom, 0);
  }
  override start(): void {
    this.init_Btn();
    this.fill(0);
    // The upper bound is left out, so this gives 1, 2 or 3 and the division in the click handler
    // has no zero below the line.
    this._Tar_Count = Math_Util.Create_Random(1, 4);
    this._Is_Click = false;
    Animation_Mgr.Instance.Play_Ani_Dragon_Stop_Frame(this._view.Ani_Box, motion);
    UI_Mgr.Instance.Node_Scale(this._view.btn_OpenBox, true, 0.5, 1, 1.04);
    Game_Mgr.Instance.pause();
    LevelRoot.halted = true;
  }
  /**
   * Undoes both halts from `start`; leaving one out would keep the game or the level standing
   * after the box has gone.
   */
  override onDestroy(): void {
    Ad_Mgr.Instance._Is_Show_Box = false;
    LevelRoot.halted = false;
    Game_Mgr.Instance.resume();
    this.unscheduleAll();
  }

  override on_Btn_Click(_event: TouchEvent): void {
    if (this._Is_Play_Ani) return;
    this._Is_Click = true;
    this._Click_Count++;
    // With three taps to make, the bar goes to 33.3, 66.7 and 100. Taps during the opening motion
    // return early, so it doesn't pass 100.
    this.fill((100 * this._Click_Count) / this._Tar_Count);
    if (this._Click_Count < this._Tar_Count) {
      const { Ani_Box } = this._view;
      tween(Ani_Box).to(0.08, { scale: 1.12 }).to(0.14, { scale: 1 }).start();
      return;
    }
    this._Is_Play_Ani = true;
    Animation_Mgr.Instance.Play_Ani_Dragon(this._view.Ani_Box, motion, 1, () =>
      this.scheduleOnce(() => this.close(), 0.6),
    );
  }

  private fill(share: number): void {
    this._N = share;
    // The sprite takes a share from 0 to 1, `_N` one up to 100.
    this._view.bar.get(Sprite)!.range = share / 100;
  }
}

export const boxPrefab = prefab('UI_Box', () => {
  const bar = pictureNode('bar', barFill(428, 36), { y: -190 });
  // Makes the sprite's `range` decide how much of the bar shows; the bar lies on its track at the
  // same height.
  bar.get(Sprite)!.kind = 'filled';
  return node('UI_Box', { timeScale: 1 }, [
    component(UI_Box),
    veil('mask', 0.86),
    node('title', { y: 330 }, [label('幸运宝箱', 64, { color: white, cut: tone.sun.deep })]),
    node('Ani_Box', { y: -80 }, [component(Figure, { data: box })]),
    pictureNode('bar_Bg', barTrack(440, 48), { y: -190 }),
    bar,
    titledKey('btn_OpenBox', '打开宝箱', { w: 420, h: 132 }, { y: -310 }),
    node('btn_Tips', { y: -420 }, [label('多点几下就能打开', 30, { color: white })]),
  ]);
});
