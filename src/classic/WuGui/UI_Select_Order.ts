/*
 * Builds the window in which the player picks an order of bags and, at the start of a game, a
 * lucky turtle. The prefab at the end lays out three frames, two with order cards and one with
 * turtles, and the component switches between them through `active`. `init_Order` fills the list
 * for one type of order, and `show_Lucky_Color` moves on from the starting orders to the turtles.
 * The choices are kept in WuGui_Data, from where `confirm` hands the number of bags to the game
 * scene.
 */
import { ink, inkSoft, tone, white } from '../../art/drawing/palette';
import { disc, drawing, line, rect } from '../../art/drawing/shapes';
import { windowFrame } from '../../art/panels/panels';
import {
  assign,
  Button,
  component,
  ease,
  Layout,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
  setApart,
  type TouchEvent,
  tween,
} from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { signKey, titledKey } from '../../store/components/keys';
import { Arrival } from '../../store/components/resultFrame';
import { veil } from '../../store/components/screen';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import type { Order_One } from './Order_One';
import { cardSize } from './orders';
import type { Scene_Game_WuGui } from './Scene_Game_WuGui';
import { turtleSize } from './turtles';
import { ORDER_TYPE, WuGui_Data } from './WuGui_Data';
import type { WuGui_One } from './WuGui_One';

const { COMPONENTS, SCENE } = Scene_Data;
const data = WuGui_Data.Instance;

/** Ten turtles in rows of three, four and three. */
const rows = [
  [1, 2, 3],
  [4, 5, 6, 7],
  [8, 9, 10],
];

/** Offers orders of bags; before the first deal the player also names a lucky turtle. */
export class UI_Select_Order extends Scene_Base {
  override _sceneName = 'UI_Select_Order';
  override _Arr_Btn_Name = ['btn_OK', 'btn_Close'];
  /**
   * The handlers by node name, such as `WuGui_3`; filled in `start`.
   */
  _Map_WuGui = new Map<string, WuGui_One>();

  init_Order(type = ORDER_TYPE.SELECT): void {
    const { Layer_Order, Layer_Order_BuChong, List_Order, List_Order_BuChong } = this._view;
    // Both lists are emptied, whichever type comes next, so that a repeated call doesn't add to
    // the cards of the last one.
    List_Order.destroyChildren();
    List_Order_BuChong.destroyChildren();
    const list = type === ORDER_TYPE.SELECT ? List_Order : List_Order_BuChong;
    // From the data in WuGui_Order, SELECT leaves ids 1 to 3 and BU_CHONG ids 4 and 5, in the
    // order of the table.
    for (const order of data._Arr_Order_Data.filter((one) => one.type === type)) {
      const made = UI_Mgr.Instance.Get_UI(COMPONENTS.Order_One);
      list.add(made);
      UI_Mgr.Instance.Get_UI_Handler<Order_One>(made, COMPONENTS.Order_One)!.init_Data(order);
    }
    Layer_Order.active = type === ORDER_TYPE.SELECT;
    Layer_Order_BuChong.active = type === ORDER_TYPE.BU_CHONG;
  }

  override start(): void {
    this.init_Btn();
    // Rows are centred on x = 0: three turtles stand at -1, 0 and 1 steps, four at -1.5, -0.5, 0.5
    // and 1.5. The prefab makes one `List_` node for each row.
    for (const [row, kinds] of rows.entries())
      for (const [i, kind] of kinds.entries())
        this.add_WuGui(this._view[`List_${row + 1}`], kind, (tile + gap) * (i - (kinds.length - 1) / 2));
    this._view.Layer_Lucky_Color.active = false;
    this._view.Mark.active = false;
  }

  /**
   * Hides the starting orders only, because `init_Order` has already switched the supplement frame
   * off for that type.
   */
  show_Lucky_Color(): void {
    this._view.Layer_Order.active = false;
    this._view.Layer_Lucky_Color.active = true;
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    if (name === 'btn_Close') {
      this.close();
      // Closing is offered in the supplement frame alone: who declines more bags goes to the end
      // of the game.
      Scene_Mgr.Instance.Show_Scene(SCENE._Game_End_WuGui);
    } else if (data._Select_Lucky_Id) this.confirm();
    else UI_Mgr.Instance.Show_Toast('请选择幸运色~', this.node);
  }

  private confirm(): void {
    const game = Scene_Mgr.Instance.Scene_Handler<Scene_Game_WuGui>(SCENE._Game_WuGui);
    this.close();
    // The lucky kind belongs to the start of a game, so it is set up for a starting order only;
    // the bags are sent for either type.
    if (data._Cur_Order_Type === ORDER_TYPE.SELECT) game?.init_Lucky();
    game?.bag_To_ShengYu(data._Select_Order_Gift_Count, true);
  }

  private add_WuGui(list: Node, kind: number, x: number): void {
    const made = UI_Mgr.Instance.Get_UI(COMPONENTS.WuGui_One);
    made.name = `WuGui_${kind}`;
    assign(made, { x, scale: tileScale });
    list.add(made);
    const one = UI_Mgr.Instance.Get_UI_Handler<WuGui_One>(made, COMPONENTS.WuGui_One)!;
    one.init_Data(kind);
    this._Map_WuGui.set(made.name, one);
    made.addComponent(Button, { onClick: () => this.choose(one) });
  }

  private choose({ _Id, node: chosen }: WuGui_One): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    // Each touch overwrites the last, so the turtle touched last before the OK key counts.
    data._Select_Lucky_Id = _Id;
    const { Mark, Layer_Lucky_Color } = this._view;
    // The mark is a child of the frame and the turtle of a row, so the turtle's place has to be
    // converted into the frame's coordinates.
    assign(Mark, Layer_Lucky_Color.toLocal(chosen.worldPlace), { active: true, scale: 1.2 });
    tween(Mark).to(0.16, { scale: 1 }, ease.backOut).start();
  }
}

const tileScale = 0.86;
/**
 * A tile's side after scaling. With `gap` it gives the step between columns in `start` and between
 * rows in the prefab, so both stay equal.
 */
const tile = tileScale * turtleSize;
const gap = 10;

const mark = () => {
  // The picture is 10 wider than a tile, 5 on each side. The ring's middle lies 3.5 inside it and
  // its stroke is 9 wide, so it reaches 8 inwards and covers the tile's edge by 3.
  const [size, corner] = [tile + 10, tile - 8];
  return drawing('lucky mark', [0, 0, size, size], () =>
    [
      rect(3.5, 3.5, size - 7, size - 7, 46, 'none', `stroke="${tone.sun.base}" stroke-width="9"`),
      disc(corner, 20, 22, white),
      disc(corner, 20, 18, tone.leaf.base),
      line(`M${corner - 8} 20l6 7l11-13`, white, 6),
    ].join(''),
  );
};

const width = 680;
/**
 * Coordinates start in the middle of the frame, so the title stands 62 below the upper edge: at y
 * = 338 for a height of 800.
 */
const frame = (name: string, title: string, height: number, more: Node[]) =>
  setApart(
    node(name, {}, [
      component(Arrival, { dy: -90, seconds: 0.28 }),
      pictureNode('', windowFrame(width, height)),
      node('', { y: height / 2 - 62 }, [label(title, 56, { color: white, cut: tone.sky.deep })]),
      more,
    ]),
  );
const hint = (text: string, y: number) => node('', { y }, [label(text, 30, { color: inkSoft, strong: false })]);

/** A column of order cards, from `top` downwards. */
const cards = (name: string, count: number, top: number) =>
  node(name, { size: [cardSize.width, count * cardSize.height + (count - 1) * 18], y: top, anchor: [0.5, 1] }, [
    component(Layout, { kind: 'column', spacingY: 18 }),
  ]);

const lucky = 860;

/**
 * The component finds its nodes by the names given here, so a renamed layer, list or key has to be
 * renamed in the class as well.
 */
export const selectPrefab = prefab('UI_Select_Order', () =>
  node('UI_Select_Order', {}, [
    component(UI_Select_Order),
    veil(),
    frame('Layer_Order', '选择订单', 800, [hint('拆盲袋，收集小乌龟！', 236), cards('List_Order', 3, 196)]),
    frame('Layer_Order_BuChong', '补充盲袋', 640, [
      node('', { y: 156 }, [label('仅一次补充机会', 34, { color: ink })]),
      cards('List_Order_BuChong', 2, 116),
      signKey('btn_Close', 'close', { tone: 'berry' }, { x: width / 2 - 30, y: 300 }),
    ]),
    frame('Layer_Lucky_Color', '选择幸运色', lucky, [
      hint('拆到它就能多得一包', lucky / 2 - 160),
      ...rows.map((_, i) => node(`List_${i + 1}`, { y: 150 - (tile + gap) * i })),
      pictureNode('Mark', mark()),
      titledKey('btn_OK', '确定', { w: 420, h: 124 }, { y: 110 - lucky / 2 }),
    ]),
  ]),
);
