/*
 * Shows one order as a card and grants it when the card is touched. The order is stored and
 * painted first; a touch then leads to the grant, directly or by way of a video. The grant writes
 * the number of bags into the shared game data. After that it either sends the selection window on
 * to the lucky colour, or closes the window and has the game scene send the bags at once.
 */
import { videoMark } from '../../art/drawing/glyphs';
import { ink } from '../../art/drawing/palette';
import { hasVideos } from '../../art/ui/videos';
import {
  assign,
  component,
  Label,
  label,
  node,
  pictureNode,
  prefab,
  type Sprite,
  sprite,
  type TouchEvent,
} from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { lettering, Sinks, sinking } from '../../store/components/keys';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { bag, bagSize } from './bags';
import { cardSize, orderKey } from './orders';
import type { Scene_Game_WuGui } from './Scene_Game_WuGui';
import type { UI_Select_Order } from './UI_Select_Order';
import { ORDER_TYPE, type Order, WuGui_Data } from './WuGui_Data';

/**
 * The game scene works on this same instance, so what is written here is seen there.
 */
const data = WuGui_Data.Instance;

/** An order to choose: the card tells what it brings, its key takes it. */
export class Order_One extends Scene_Base {
  override _sceneName = 'Order_One';
  override _Arr_Btn_Name = ['btn_Order'];
  /**
   * Undefined until `init_Data()` gets an order; until then a grant does nothing.
   */
  _Order_Data?: Order;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
    // The whole card may be touched.
    this._view.btn_Order.hitTest = (world) => this.node.holds(world);
  }

  /**
   * Without an order the card stays as it was. The level, the gift count and `is_Video` are parts
   * of picture names, so a new value needs a picture to go with it.
   */
  init_Data(order?: Order): void {
    if (!order) return;
    this._Order_Data = order;
    const { bg, img_Gift_Count, btn_Order, lbl_Name, video } = this._view;
    const isVideo = order.is_Video === 1;
    this._Set_Img(bg, `WuGui/order/Order_${order.level}`);
    this._Set_Img(img_Gift_Count, `WuGui/order/x${order.gift_count}`);
    this._Set_Img(btn_Order, `WuGui/order/btn_Order_${order.is_Video}`);
    this.set_Label(lbl_Name, order.name);
    // The prefab's key was made for an order without a video. Setting only the picture would bring
    // that look back on the next press, so the function that draws both states is replaced as
    // well.
    btn_Order.get(Sinks)!.ground = (state) => orderKey(isVideo, state === 'down' ? 'down' : 'up');
    assign(btn_Order.first(Label)!, lettering(isVideo ? 'grape' : 'sun'));
    // The mark needs both: an order that asks for a video, and a place where videos exist.
    video.active = isVideo && hasVideos;
  }

  override on_Btn_Click(_event: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    if (this._Order_Data?.is_Video) Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, this, () => this.ocCallBack());
    else this.ocCallBack();
  }

  /** Grants the order; its window may be gone by the time that a video ends. */
  override ocCallBack(): void {
    if (!this.node.valid || !this._Order_Data) return;
    const { gift_count } = this._Order_Data;
    data._Select_Order_Gift_Count = gift_count;
    const window = Scene_Mgr.Instance.Scene_Handler<UI_Select_Order>(Scene_Data.UI._Select_Order);
    // At the first choice the lucky colour is still to be picked, so the window stays open and no
    // bags fly yet; their number waits in the data.
    if (data._Cur_Order_Type === ORDER_TYPE.SELECT) {
      window?.show_Lucky_Color();
      return;
    }
    // For extra bags nothing is left to choose. `true` lets the player deal once the last of them
    // has landed.
    window?.close();
    Scene_Mgr.Instance.Scene_Handler<Scene_Game_WuGui>(Scene_Data.SCENE._Game_WuGui)?.bag_To_ShengYu(gift_count, true);
  }
}

const size = [cardSize.width, cardSize.height] as const;
const fitted = (): Sprite => sprite(undefined, { fit: true });

/**
 * `init_Data()` reaches these nodes by name through `_view`, so renaming one breaks the card. The
 * 领取 label must stay the first label inside `btn_Order`, since its lettering is changed through
 * `first(Label)`.
 */
export const orderPrefab = prefab('Order_One', () =>
  node('Order_One', { size }, [
    component(Order_One),
    node('bg', { size }, [sprite(undefined)]),
    node('Gift_Bag', { x: -182, y: 5, angle: 8, size: [bagSize.width * 0.56, bagSize.height * 0.56] }, [
      sprite(bag(4)),
    ]),
    node('', { x: 10, y: 42 }, [node('lbl_Name', {}, [label('', 30, { color: ink })])]),
    node('img_Gift_Count', { x: 10, y: -20 }, [fitted()]),
    sinking('btn_Order', (state) => orderKey(false, state === 'down' ? 'down' : 'up'), 10, { x: 200, y: 5 }, [
      label('领取', 50),
      pictureNode('video', videoMark(44), { x: 78, y: 44 }),
    ]),
  ]),
);
