import { assign, component, ease, type Node, node, type Point, prefab, sprite, stopTweens, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Res_Data } from '../../store/data/Res_Data';
import type { Box_One } from './Box_One';
import { FangWuPinTu_Data } from './FangWuPinTu_Data';

const bundle = Res_Data.BUNDLE_NAME.FangWuPinTu;

/** One piece of the house. */
export class Select_One extends Scene_Base {
  override _sceneName = 'Select_One';
  _Id = 0;
  /** The boxes on which it lies. */
  _Arr_Down_Box_One: Box_One[] = [];
  _Img!: Node;

  override onLoad(): void {
    super.onLoad();
    this._Arr_Down_Box_One = [];
    this._Img = this._view.img;
  }

  init_Data(id: number): void {
    this._Id = id;
    const folder = `level/${FangWuPinTu_Data.Instance._Select_Level_Id}`;
    this._Set_Img(this._Img, `${folder}/${id}`, bundle);
    this._Set_Img(this._view.side, `${folder}/side_${id}`, bundle);
    this.node.width = this._Img.width;
    this.node.height = this._Img.height;
  }

  /** On the board it lies flat. */
  set_Thick(thick: boolean): void {
    this._view.side.active = thick;
  }

  /** Answers the finger. */
  grip(): void {
    tween(this._view.body).to(0.06, { scale: 1.1 }).start();
  }

  /** Its picture comes after from where it was, and in the size that it had, while the piece is there already. */
  glide(from: Point, scale: number, seconds: number): void {
    const { body } = this._view;
    const { x, y } = this.node.toLocal(from);
    stopTweens(body);
    assign(body, { x, y, scale: scale / this.node.scale });
    tween(body).to(seconds, { x: 0, y: 0, scale: 1 }, ease.quadOut).start();
  }
}

export const piecePrefab = prefab('Select_One', () =>
  node('Select_One', {}, [
    component(Select_One),
    node('body', {}, [
      node('side', {}, [sprite(undefined, { fit: true })]),
      node('img', {}, [sprite(undefined, { fit: true })]),
    ]),
  ]),
);
