import { GAME_RESULT } from '../../store/data/Common_Data';
import { AnZanTing_Data, MOVE_TYPE } from './AnZanTing_Data';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';
import { judgeSeconds, Scene_Game_AnZanTing } from './Scene_Game_AnZanTing';

/** Where the picture leaves on one side and comes back on the other. */
const edge = 500;

/** The picture slides over its target, again and again from the same side. */
abstract class Slide_AnZanTing extends Scene_Game_AnZanTing {
  protected begin(): void {
    // Once a step, on every screen.
    this.schedule(this.move, 0.01);
  }

  private readonly move = () => {
    const { img_Move } = this._view;
    const { move_Type, speed } = this.move_Info;
    if (move_Type === MOVE_TYPE.RIGHT_LEFT) {
      img_Move.x -= speed;
      if (img_Move.x <= -edge) img_Move.x = edge;
    } else if (move_Type === MOVE_TYPE.LEFT_RIGHT) {
      img_Move.x += speed;
      if (img_Move.x >= edge) img_Move.x = -edge;
    }
  };

  protected judge(): void {
    const { img_Move, img_Tar } = this._view;
    this.isDecided = true;
    const overlap = 100 * Math.max(0, 1 - Math.abs(img_Move.x) / (img_Tar.width / 2));
    const result = AnZanTing_Mgr.Instance.get_Game_Result_Info(overlap);
    AnZanTing_Data.Instance._Game_Result_Info = result;
    console.log('重叠：', overlap);
    const ahead = this.move_Info.move_Type === MOVE_TYPE.RIGHT_LEFT ? img_Move.x : -img_Move.x;
    if (overlap > 0) this.miss = ahead > 0 ? 'early' : 'late';
    this.show_Stop(result.Game_Result === GAME_RESULT.SUCCESS);
    this.scheduleOnce(() => AnZanTing_Mgr.Instance.show_Game_Result(), judgeSeconds);
  }
}

/** Something slides into its hole. */
export class Scene_Game_AnZanTing_1 extends Slide_AnZanTing {
  override _sceneName = 'Scene_Game_AnZanTing_1';
  protected readonly move_Info = AnZanTing_Data.Instance._Arr_Move_Type_Info_1[this.level];
  protected readonly pictures = [`AnZanTing/Mode_1/${this.level}.1`, `AnZanTing/Mode_1/${this.level}`] as const;
}

/** An upper half slides onto its lower one. */
export class Scene_Game_AnZanTing_3 extends Slide_AnZanTing {
  override _sceneName = 'Scene_Game_AnZanTing_3';
  protected readonly move_Info = AnZanTing_Data.Instance._Arr_Move_Type_Info_3[this.level];
  protected readonly pictures = [`AnZanTing/Mode_3/${this.level}`, `AnZanTing/Mode_3/${this.level}.1`] as const;
}
