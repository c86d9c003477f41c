import type { TouchEvent } from '../../engine';
import { assign } from '../../engine';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { Math_Util } from '../../store/utils/Math_Util';
import { AnZanTing_Data, MOVE_TYPE } from './AnZanTing_Data';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';
import { placeOf, ring } from './cells';
import { judgeSeconds, Scene_Game_AnZanTing } from './Scene_Game_AnZanTing';

/** Milliseconds in which a hasty finger taps once more. */
const haste = 350;

/** A piece jumps around the ring of cells, and has to stop on the one where it is missing. */
export class Scene_Game_AnZanTing_2 extends Scene_Game_AnZanTing {
  override _sceneName = 'Scene_Game_AnZanTing_2';
  protected readonly move_Info = AnZanTing_Data.Instance._Arr_Move_Type_Info_2[this.level];
  protected readonly pictures = [`AnZanTing/Mode_2/${this.level}`, `AnZanTing/Mode_2/${this.level}.1`] as const;
  readonly _Target_Cell = AnZanTing_Data.Instance._Arr_Mode2_Pos_Index[this.level];
  readonly _Start_Cell = Math_Util.Create_Random_Except(1, 9, [this._Target_Cell]);
  /** Where the piece was last put; 0 before its first jump. */
  _Last_Cell = 0;
  private ringIndex = 0;
  /** The touch that stopped the piece on its cell. */
  private rightStop?: TouchEvent['press'];

  protected override init_Data(): void {
    super.init_Data();
    this.put(this._Start_Cell);
  }

  private put(cell: number): void {
    const [x, y] = placeOf(cell, this.level);
    assign(this._view.img_Move, { x, y });
  }

  /** Whoever has just stopped it right doesn't mean to take that back. */
  override on_Btn_Click(event: TouchEvent): void {
    const { name } = event.currentTarget;
    if (name === 'btn_Play' && this.rightStop && event.press.from - this.rightStop.until < haste) return;
    this.rightStop = undefined;
    super.on_Btn_Click(event);
    if (name === 'btn_Stop' && this.isRight) this.rightStop = event.press;
  }
  private get isRight(): boolean {
    return this._Last_Cell === this._Target_Cell;
  }

  protected begin(): void {
    this._Last_Cell = 0;
    this.ringIndex = ring.indexOf(this._Start_Cell);
    this.schedule(this.jump, this.move_Info.speed);
  }

  private readonly jump = () => {
    const { length } = ring;
    this._Last_Cell = ring[this.ringIndex];
    this.put(this._Last_Cell);
    const step = this.move_Info.move_Type === MOVE_TYPE.RIGHT_RING ? 1 : length - 1;
    this.ringIndex = (this.ringIndex + step) % length;
  };

  /** Until the result comes, "play" still takes the stop back. */
  protected judge(): void {
    const won = this.isRight;
    this.miss = this.nearMiss();
    this.show_Stop(won);
    this.scheduleOnce(() => {
      this.isDecided = true;
      this.show_Keys();
      AnZanTing_Data.Instance._Game_Result_Info = won
        ? { Game_Result: GAME_RESULT.SUCCESS, Per_Chao_Guo: 99.9999 }
        : { Game_Result: GAME_RESULT.FAILED, Per_Chao_Guo: 0.33333 };
      console.log('停在：', this._Last_Cell, won);
      AnZanTing_Mgr.Instance.show_Game_Result();
    }, judgeSeconds);
  }

  /** One jump before its cell, or one beyond it. */
  private nearMiss(): typeof this.miss {
    const here = ring.indexOf(this._Last_Cell);
    if (here < 0) return undefined;
    const { length } = ring;
    const way = ring.indexOf(this._Target_Cell) - here;
    const left = ((this.move_Info.move_Type === MOVE_TYPE.RIGHT_RING ? way : -way) + length) % length;
    if (left === 1) return 'early';
    return left === length - 1 ? 'late' : undefined;
  }
}
