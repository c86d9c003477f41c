/*
 * Runs an attempt from the play key to the stop, and leaves the movement and the verdict to the
 * subclasses. A click leads to play() or stop(), which switch isMoving and hand over to begin() or
 * judge(); show_Keys then brings the keys in line with the new state. Both clear the scheduled
 * callbacks first, so nothing from the phase before runs on into the next. Setting isDecided is
 * left to the subclass; from then on the play key stays away.
 */
import { assign, ease, Figure, stopTweens, type TouchEvent, tween } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Watchers } from '../../store/components/watchers';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { AnZanTing_Data, type Move_Info } from './AnZanTing_Data';

/** From a stop to its result. */
export const judgeSeconds = 0.5;

/** One attempt at a level: a key sets the picture moving, another one stops it. */
export abstract class Scene_Game_AnZanTing extends Scene_Base {
  override _Arr_Btn_Name = ['btn_Play', 'btn_Stop', 'btn_Pause'];
  /**
   * Field initialisers of a subclass may use this, as mode 2 does to look up its move and target:
   * a base class sets its fields first.
   */
  protected readonly level = AnZanTing_Data.Instance._Select_Level;
  private isMoving = false;
  protected isDecided = false;
  /** What a near miss was; nothing for any other stop. */
  miss?: 'early' | 'late';

  protected abstract readonly move_Info: Move_Info;
  /** The target's picture and the moving one. */
  protected abstract readonly pictures: readonly [target: string, moving: string];
  protected abstract begin(): void;
  protected abstract judge(): void;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }

  override start(): void {
    Ad_Mgr.Instance.Show_My_Ad();
    this.init_Data();
    this.show_Keys();
  }

  protected init_Data(): void {
    const [target, moving] = this.pictures;
    this._Set_Img(this._view.img_Tar, target);
    this._Set_Img(this._view.img_Move, moving);
    this.set_Label_Param(this._view.lbl_Level, '第 {0} 关', this.level);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    // The stop key has a sound of its own, played in stop() once it is clear that something was
    // moving.
    if (name !== 'btn_Stop') Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    if (name === 'btn_Play') this.play();
    if (name === 'btn_Stop') this.stop();
    if (name === 'btn_Pause') this.add_Child(Scene_Data.UI._Pause);
    this.show_Keys();
  }

  private play(): void {
    // Also drops a result still waiting from the last stop; otherwise it would break into the new
    // run.
    this.unscheduleAll();
    this.isMoving = true;
    this.react('daiji');
    this.begin();
  }

  private stop(): void {
    // A second stop would judge the same attempt twice.
    if (!this.isMoving) return;
    Audio_Mgr.Instance.Play_Effect(AnZanTing_Data.Instance.Sound.ZanTing);
    this.isMoving = false;
    // Has to come before judge(), which may schedule the result: clearing afterwards would cancel
    // it.
    this.unscheduleAll();
    this.judge();
  }

  protected show_Keys(): void {
    // Between a stop and its result neither flag is set, so the play key is back for that time.
    // Once isDecided is set, both keys are gone.
    this._view.btn_Play.active = !this.isMoving && !this.isDecided;
    this._view.btn_Stop.active = this.isMoving;
  }

  /** What the stop was worth shows at once. */
  protected show_Stop(won: boolean): void {
    const { img_Move, Flash } = this._view;
    // Goes first, because react() ends the tweens of img_Move and would end the ones started
    // below.
    this.react(won ? 'shengli' : 'shibai');
    if (won) {
      Flash.get(Figure)!.play('animation');
      tween(img_Move).to(0.1, { scale: 1.1 }, ease.quadOut).to(0.16, { scale: 1 }, ease.backOut).start();
    } else
      tween(img_Move)
        .to(0.05, { angle: 5 })
        .to(0.09, { angle: -5 })
        .to(0.09, { angle: 3 })
        .to(0.05, { angle: 0 })
        .start();
  }

  /** The two who watch. */
  private react(motion: string): void {
    const { img_Move, cast } = this._view;
    // A shake broken off half way would leave the picture tilted, by up to 5 degrees. The tweens
    // end before the reset, or they would go on changing what it sets.
    stopTweens(img_Move);
    assign(img_Move, { scale: 1, angle: 0 });
    cast.get(Watchers)!.react(motion, false);
  }
}
