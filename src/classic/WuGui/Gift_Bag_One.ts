import { component, Figure, type Node, node, prefab, sprite, stopTweens, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Animation_Mgr } from '../../store/mgr/Animation_Mgr';
import { Pool_Mgr } from '../../store/mgr/Pool_Mgr';
import { bagSize, openingBag } from './bags';
import { WuGui_Data } from './WuGui_Data';

/** A blind bag. Its kind is only its colour: anybody may sit in it. */
export class Gift_Bag_One extends Scene_Base {
  override _sceneName = 'Gift_Bag_One';
  _Id = 0;
  /** The slot that it was dealt to, 1 to 9; 0 before. */
  _Pos_Index = 0;
  _Ani_Open?: Node;

  override onEnable(): void {
    this._Ani_Open = this.node.child('Ani_Open');
  }

  init_Data(kind: number): void {
    this._Id = kind;
    this._Set_Img(this._view.img, `WuGui/gift_Bag/${kind}`);
    this.is_Show_Ani_Open(false);
  }

  /** Opens the bag; then nothing is left to see of it. */
  is_Show_Ani_Open(show = false, onEnd?: () => void): void {
    const show_Node = this._Ani_Open!;
    show_Node.active = show;
    if (!show) return;
    stopTweens(this._view.img);
    this._view.img.active = false;
    Animation_Mgr.Instance.Play_Ani_Dragon(show_Node, WuGui_Data.Instance._Ani_Gift_Open_Name[this._Id], 1, () => {
      show_Node.active = false;
      onEnd?.();
    });
  }

  /** Somebody inside can't wait to get out. */
  stir(delay: number): void {
    const { img } = this._view;
    tween(img)
      .delay(delay)
      .to(0.05, { angle: 6 })
      .to(0.1, { angle: -6 })
      .to(0.08, { angle: 4 })
      .to(0.05, { angle: 0 })
      .delay(0.3)
      .forever()
      .start();
  }

  override Recycle(): void {
    if (this.node.valid) Pool_Mgr.Instance.put_One(Scene_Data.COMPONENTS.Gift_Bag_One, this.node, true);
  }
}

const size = [bagSize.width, bagSize.height] as const;

export const bagPrefab = prefab('Gift_Bag_One', () =>
  node('Gift_Bag_One', { size }, [
    component(Gift_Bag_One),
    node('img', { size }, [sprite(undefined)]),
    node('Ani_Open', { y: -bagSize.height / 2, active: false }, [component(Figure, { data: openingBag })]),
  ]),
);
