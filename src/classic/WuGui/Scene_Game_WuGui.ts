/*
 * Runs a game from the choice of an order to the end screen. Bags fly to a waiting area, are dealt
 * onto free slots and open into turtles; matches then leave one after another and bring new bags,
 * until the player may deal again or the game ends. Timers drive these phases, while the game
 * state only decides whether the deal key works. The table is kept twice: the array of slot
 * contents tells which places are free, and the turtles' own `_Id` values are what the matching
 * looks at. Both must change together.
 */
import { confetti, mergeFlash, stars } from '../../art/figures/effects';
import { key } from '../../art/panels/keys';
import {
  assign,
  component,
  ease,
  Figure,
  type FigureData,
  Label,
  type Node,
  node,
  type Point,
  Sprite,
  type TouchEvent,
  tween,
} from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { lettering, Sinks } from '../../store/components/keys';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { opening } from './bags';
import type { Gift_Bag_One } from './Gift_Bag_One';
import { type Match, matches } from './rules';
import type { UI_Select_Order } from './UI_Select_Order';
import { EVENT_WUGUI, GAME_STATE, ORDER_TYPE, WuGui_Data } from './WuGui_Data';
import { WuGui_Mgr } from './WuGui_Mgr';
import type { WuGui_One } from './WuGui_One';

/** What a slot holds, if it is not a turtle's kind. */
export enum SLOT_STATE {
  /**
   * The slot is free and can take a bag. Kinds of turtles start at 1, so neither this nor `IN` can
   * be mistaken for one.
   */
  NO_IN = -1,
  /** A bag that is still closed. */
  IN = 0,
}

const { UI, SCENE, COMPONENTS } = Scene_Data;
const { Sound } = WuGui_Data;
const data = WuGui_Data.Instance;
const { Create_Random } = Math_Util;

/**
 * Slots count from 1 and arrays from 0, so slot 9 is found at index 8.
 */
const slotCount = 9;
/**
 * Bags that only lie in the upper area for show. They are neither counted as left nor dealt.
 */
const pileCount = 10;
/** Seconds before they leave in which those who leave together gather. */
const gathering = 0.34;

/**
 * How many bags each event brings. The values are read once, when the module loads.
 */
const prizes: Readonly<Record<EVENT_WUGUI, number>> = {
  [EVENT_WUGUI.SAN_LIAN]: data._Add_SanLian_Count,
  [EVENT_WUGUI.PENG]: data._Add_DuiPeng_Count,
  [EVENT_WUGUI.XU_YUAN]: data._Add_XuYuan_Count,
  [EVENT_WUGUI.QING_TAI]: data._Add_QingTai_Count,
};

/** The size of the deal key, which changes its colour. */
export const dealKey = { width: 540, height: 132 } as const;

/** Steps by which the sounds of a chain can climb. */
export const climbs = 5;

/** Bags are dealt onto a table of nine slots and open into turtles; matches are collected and earn more bags. */
export class Scene_Game_WuGui extends Scene_Base {
  override _sceneName = 'Scene_Game_WuGui';
  override _Arr_Btn_Name = ['btn_PaiFa', 'btn_Pause'];
  /** The slots by name. */
  _Map_WuGui = new Map<string, WuGui_One>();
  /** What lies in the slots, slot 1 first. */
  _Arr_WuGui_Id_In_Game: number[] = [];
  /** Bags that have landed in the waiting area, in that order. */
  _Arr_Bag_ShengYu: Gift_Bag_One[] = [];
  /** Bags of the running deal, in the order of their slots. */
  _Arr_Bag_To_Game: Gift_Bag_One[] = [];
  readonly _Pre_Sound = 'WuGui/';
  /**
   * Written through `_Game_State` so that the look of the key follows.
   */
  private state = GAME_STATE.NULL;
  /** How many times this deal has brought luck so far. */
  private luck = 0;

  get _Game_State(): GAME_STATE {
    return this.state;
  }
  /**
   * Every write redraws the deal key, which is lit in `PaiFa_Start` alone. `on_Btn_Click()` tests
   * the same state, so what the key shows and what it does agree.
   */
  set _Game_State(state: GAME_STATE) {
    this.state = state;
    this.show_Key(state === GAME_STATE.PaiFa_Start);
  }

  /**
   * Resets the slots and the bag lists before anything is built on them. The deal key stays off
   * until an order has been chosen and its bags have landed.
   */
  override start(): void {
    this.init_Btn();
    WuGui_Mgr.Instance.clear();
    this._Game_State = GAME_STATE.NULL;
    this._Arr_Bag_ShengYu = [];
    this._Arr_Bag_To_Game = [];
    this._Arr_WuGui_Id_In_Game = Array<number>(slotCount).fill(SLOT_STATE.NO_IN);
    this.init_Pile();
    this.init_Table();
    this._view.Layer_Event.active = false;
    this.show_Select();
    // Without a change these two only write the current numbers into their labels.
    this.set_ShengYu_Count();
    this.set_ShouJi_Count();
    Ad_Mgr.Instance.Show_My_Ad();
  }

  /**
   * Pausing works in any state. `deal()` leaves `PaiFa_Start` at once, so a second quick tap
   * shakes the key instead of dealing twice.
   */
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    if (name === 'btn_Pause') this.add_Child(UI._Pause);
    else if (this.state === GAME_STATE.PaiFa_Start) this.deal();
    else this.refuse();
  }

  show_Select(type = ORDER_TYPE.SELECT): void {
    // Set before the window opens, because a card decides by this type what happens when its order
    // is granted.
    data._Cur_Order_Type = type;
    const window = UI_Mgr.Instance.Get_UI(UI._Select_Order);
    this._view.Layer_Select.add(window);
    UI_Mgr.Instance.Get_UI_Handler<UI_Select_Order>(window, UI._Select_Order)!.init_Order(type);
  }

  /**
   * Needs `_Select_Lucky_Id` to be set already, since the picture is chosen by it.
   */
  init_Lucky(): void {
    this._view.lbl_No_Lucky.active = false;
    this._Set_Img(this._view.img_Lucky, `WuGui/icon/${data._Select_Lucky_Id}`);
    this.greet_Lucky();
  }

  /** New bags fly to the waiting area; with the last of them the player may deal, if that is allowed. */
  bag_To_ShengYu(count = 0, allows_Deal = false): void {
    // Turns the key off while bags fly. During collecting this replaces `ShouJi_Ing`, which does
    // no harm to the chain: its timers don't look at the state.
    this._Game_State = GAME_STATE.Bag_To_ShengYu;
    // The size that the waiting area will have in the end. With 2 bags waiting and 3 new ones it
    // is 5, so only the fifth landing goes on. With a count of 0 nothing is sent and `go_On()` is
    // not reached from here.
    const all = this._Arr_Bag_ShengYu.length + count;
    for (let k = 0; k < count; k++)
      this.scheduleOnce(() => {
        this.send_Bag(() => {
          if (allows_Deal && this._Arr_Bag_ShengYu.length === all) this.go_On();
        });
      }, 0.1 * k);
  }

  set_ShengYu_Count(delta = 0): void {
    // Goes up when a bag sets off and down when it is dealt, so it includes bags still in the air.
    data._ShengYu_Gift_Bag_Count += delta;
    this.set_Label_Param(this._view.lbl_ShengYu, '剩余:{0}包', data._ShengYu_Gift_Bag_Count);
  }
  set_ShouJi_Count(delta = 0): void {
    data._ShouJi_WuGui_Count += delta;
    this.set_Label_Param(this._view.lbl_ShouJi, '已收集:{0}', data._ShouJi_WuGui_Count);
    // The label bounces for a real change only, not when the number is first written.
    if (delta) UI_Mgr.Instance.Node_Scale(this._view.lbl_ShouJi, true, 0.06, 1, 1.15, 1);
  }
  /**
   * Takes 1 to 9 and relies on `init_Table()` having filled the map.
   */
  get_WuGui_One(slot: number): WuGui_One {
    return this._Map_WuGui.get(`WuGui_${slot}`)!;
  }

  // ── Before the first deal ──

  private init_Pile(): void {
    for (let i = 0; i < pileCount; i++) {
      const bag = this.get_Bag_One(this._view.Mask_Top);
      bag.node.x = Create_Random(-300, 300);
      bag.node.y = Create_Random(-90, 90);
    }
  }

  /**
   * Puts one hidden turtle into each slot. These nine stay for the whole game and are given a new
   * kind each time; what flies away later is a copy.
   */
  private init_Table(): void {
    for (let slot = 1; slot <= slotCount; slot++) {
      const one = this.get_WuGui(this._view.List_WuGui);
      one.node.name = `WuGui_${slot}`;
      one._Pos_Index = slot;
      one.is_Show_WuGui(false);
      this._Map_WuGui.set(one.node.name, one);
      // Turtles like to be tickled.
      one.node.on('start', () => UI_Mgr.Instance.Node_Scale(one._view.img, true, 0.08, 1, 1.1, 2), this);
    }
  }

  private get_Bag_One(parent: Node): Gift_Bag_One {
    const made = UI_Mgr.Instance.Get_UI(COMPONENTS.Gift_Bag_One);
    made.angle = Create_Random(0, 180);
    // The bag goes into the tree before `init_Data()`, which needs the `_Ani_Open` that the bag
    // looks up in `onEnable()`.
    parent.add(made);
    const bag = UI_Mgr.Instance.Get_UI_Handler<Gift_Bag_One>(made, COMPONENTS.Gift_Bag_One)!;
    bag.init_Data(Create_Random(1, data._Max_Bag_Id + 1));
    return bag;
  }
  private get_WuGui(parent: Node): WuGui_One {
    const made = UI_Mgr.Instance.Get_UI(COMPONENTS.WuGui_One);
    parent.add(made);
    return UI_Mgr.Instance.Get_UI_Handler<WuGui_One>(made, COMPONENTS.WuGui_One)!;
  }

  // ── Bags ──

  private send_Bag(onLanded: () => void): void {
    const { Mask_Top, Mask_ShengYu } = this._view;
    this.set_ShengYu_Count(1);
    const bag = this.get_Bag_One(this.node);
    const from = this.place_Of(Mask_Top);
    assign(bag.node, { x: from.x + Create_Random(-100, 100), y: from.y, zIndex: 99 });
    this.fly(bag.node, Mask_ShengYu, () => {
      // Has to come before `onLanded()`, which compares the length of this list with the number
      // expected.
      this._Arr_Bag_ShengYu.push(bag);
      this.play(Sound.PaiFa);
      onLanded();
    });
  }

  /**
   * Moves as many waiting bags as there are free slots, oldest first, and opens them a second
   * later.
   */
  private deal(): void {
    if (!this._Arr_Bag_ShengYu.length) return;
    this._Game_State = GAME_STATE.PaiFa_Ing;
    this.luck = 0;
    // Numbers of the free slots, in order: if only the first and the fourth hold `NO_IN`, this is
    // [1, 4].
    const free = this._Arr_WuGui_Id_In_Game.flatMap((held, i) => (held === SLOT_STATE.NO_IN ? [i + 1] : []));
    // The shorter list decides. With 12 bags and 9 free slots, 9 are dealt and 3 go on waiting.
    this._Arr_Bag_To_Game = this._Arr_Bag_ShengYu.slice(0, free.length);
    for (const [k, bag] of this._Arr_Bag_To_Game.entries()) this.deal_Bag(bag, free[k], k);
    // One second covers the flight of 0.3 s and the last dealing sound, which comes after 0.9 s
    // with nine bags.
    this.scheduleOnce(() => {
      // Removes the same bags that `slice()` took. They are still at the front, because landing
      // bags are added at the end.
      this._Arr_Bag_ShengYu.splice(0, this._Arr_Bag_To_Game.length);
      this._Game_State = GAME_STATE.PaiFa_End;
      this.open_Bags();
    }, 1);
  }

  private deal_Bag(bag: Gift_Bag_One, slot: number, k: number): void {
    this.set_ShengYu_Count(-1);
    bag._Pos_Index = slot;
    // Takes the place at once, so it no longer counts as free while the bag is closed.
    this._Arr_WuGui_Id_In_Game[slot - 1] = SLOT_STATE.IN;
    // The goal below is in scene coordinates, so the bag must be a child of the scene before it
    // moves.
    bag.node.moveTo(this.node, 'pose');
    bag.node.zIndex = 50;
    tween(bag.node)
      .to(0.3, { ...this.place_Of(this.get_WuGui_One(slot).node), angle: 0, scale: 0.8 }, ease.quadOut)
      .call(() => bag.stir(0.05 * k))
      .start();
    // All bags fly together, but their sounds are spread 0.1 s apart.
    this.scheduleOnce(() => this.play(Sound.PaiFa), 0.1 * (k + 1));
  }

  private open_Bags(): void {
    this._Game_State = GAME_STATE.Open_Bag_Ing;
    const bags = this._Arr_Bag_To_Game;
    for (const [k, bag] of bags.entries())
      this.scheduleOnce(() => {
        this.open_Bag(bag);
        // The last bag leads on to the matches. At least one bag is needed for that, which
        // `deal()` and `go_On()` see to by asking for a waiting bag and a free slot.
        if (k === bags.length - 1) this.end_Opening();
      }, 0.3 * k);
  }

  private open_Bag(bag: Gift_Bag_One): void {
    const slot = bag._Pos_Index;
    this.play(Sound.Open_Gift_Bag);
    const kind = Create_Random(1, data._Max_WuGui_Id + 1);
    // Must be worked out before the new kind is written into the array, or each turtle would find
    // itself there and count as lucky. Closed bags hold 0 and so match no kind.
    const isLucky = kind === data._Select_Lucky_Id || this._Arr_WuGui_Id_In_Game.includes(kind);
    const one = this.get_WuGui_One(slot);
    one.init_Data(kind);
    one.is_Show_In_Game();
    one.come_Out();
    this._Arr_WuGui_Id_In_Game[slot - 1] = kind;
    bag.is_Show_Ani_Open(true);
    this.scheduleOnce(() => {
      this.burst(stars, this.place_Of(one.node));
      // It will leave with another one, or alone: each further one sounds higher.
      if (isLucky) this.play('Match', this.luck++);
      if (kind === data._Select_Lucky_Id) this.greet_Lucky();
    }, opening.jump);
  }

  // ── Turtles that leave ──

  private get kinds_On_Table(): number[] {
    // Kinds in slot order, since the map keeps the order in which `init_Table()` filled it. A slot
    // whose turtle has left gives 0.
    return [...this._Map_WuGui.values()].map(({ _Id }) => _Id);
  }
  private get matches(): Match[] {
    return matches(this.kinds_On_Table, data._Select_Lucky_Id);
  }

  private end_Opening(): void {
    this._Game_State = GAME_STATE.ShouJi_Ing;
    // Opening had its own rising sounds; the rewards start again from the lowest.
    this.luck = 0;
    // The first match gathers 0.34 s before it is collected, so it is together when it leaves.
    this.scheduleOnce(() => this.gather(this.matches[0]), 1 - gathering);
    this.scheduleOnce(() => this.collect(this.matches), 1);
  }

  /** The matches leave a second apart; then the table is looked at. */
  private collect([match, ...later]: readonly Match[]): void {
    // The chain ends here, half a second after the last match or at once if there was none to
    // begin with.
    if (!match) {
      this.scheduleOnce(() => this.end_Collecting(), 0.5);
      return;
    }
    this.reward(match.event);
    // The turtles of one match leave 0.1 s apart.
    for (const [i, slot] of match.slots.entries()) this.scheduleOnce(() => this.take(slot), 0.1 * i);
    // While this match flies off, the next one already draws together, ready for its turn after
    // one second. Without a next match `gather()` does nothing.
    this.scheduleOnce(() => this.gather(later[0]), 1 - gathering);
    // A wish that ends the chain skips the usual second; the half second before the table is
    // looked at remains.
    const isLastWish = match.event === EVENT_WUGUI.XU_YUAN && !later.length;
    this.scheduleOnce(() => this.collect(later), isLastWish ? 0 : 1);
  }

  /**
   * An empty table earns bags of its own, and the game goes on when the last of them has landed.
   * Otherwise it goes on directly. Rewards inside the chain don't allow a deal, so none can start
   * while turtles are still leaving.
   */
  private end_Collecting(): void {
    if (this.kinds_On_Table.every((kind) => !kind)) {
      this.burst(confetti, this.place_Of(this._view.List_WuGui));
      this.reward(EVENT_WUGUI.QING_TAI, true);
      return;
    }
    this._Game_State = GAME_STATE.ShouJi_End;
    this.go_On();
  }

  /** The player may deal if a bag waits and finds a place. */
  private go_On(): void {
    // Three ways on: a free slot and a bag make the key ready, a free slot without bags offers
    // more or ends the game, and a full table ends it after the message has stood for 1.4 s.
    const hasPlace = this._Arr_WuGui_Id_In_Game.includes(SLOT_STATE.NO_IN);
    if (hasPlace && data._ShengYu_Gift_Bag_Count) this._Game_State = GAME_STATE.PaiFa_Start;
    else if (hasPlace) this.check_End();
    else {
      // More bags, perhaps for a video, would find no place.
      UI_Mgr.Instance.Show_Toast('桌子满了！', this.node);
      this.scheduleOnce(() => this.show_End(), 1.4);
    }
  }

  private show_End(): void {
    Scene_Mgr.Instance.Show_Scene(SCENE._Game_End_WuGui);
  }

  /** More bags are offered once; then the game is over. */
  private check_End(): void {
    // 0 means that the offer is still open. It is marked as used before the window shows, so the
    // next time the bags run out the game ends.
    if (data._Bu_Chong_Count) {
      this.show_End();
      return;
    }
    data._Bu_Chong_Count = 1;
    this.show_Select(ORDER_TYPE.BU_CHONG);
  }

  /** Those who leave together come close to each other. */
  private gather(match?: Match): void {
    if (!match) return;
    const ones = match.slots.map((slot) => this.get_WuGui_One(slot));
    // The average position of the turtles in the match.
    const middle = {
      x: ones.reduce((sum, { node }) => sum + node.x, 0) / ones.length,
      y: ones.reduce((sum, { node }) => sum + node.y, 0) / ones.length,
    };
    for (const one of ones) {
      one.node.zIndex = 1;
      const [x, y] = [middle.x - one.node.x, middle.y - one.node.y];
      const far = Math.hypot(x, y);
      // Each turtle stops 50 short of the middle so that they don't cover one another. From 150
      // away it goes two thirds of the way, which is 100; from 40 away it stays. The test also
      // avoids dividing by 0 for one that is already in the middle.
      const share = far > 50 ? (far - 50) / far : 0;
      one.meet(share * x, share * y);
    }
    // A turtle that leaves alone has nobody to merge with, so there is no flash.
    if (ones.length < 2) return;
    this.scheduleOnce(() => this.burst(mergeFlash, this.place_Of(this._view.List_WuGui, middle)), gathering - 0.04);
  }

  /**
   * Frees a slot and sends off a copy of its turtle, so that the turtle of the slot can stay and
   * be used again.
   */
  private take(slot: number): void {
    const one = this.get_WuGui_One(slot);
    const { _Id: kind } = one;
    const { img, toy } = one._view;
    this._Arr_WuGui_Id_In_Game[slot - 1] = SLOT_STATE.NO_IN;
    this.play(Sound.PaiFa);
    const copy = this.get_WuGui(this.node);
    copy.init_Data(kind);
    copy.is_Show_In_Game();
    copy.set_Angle(img.angle);
    assign(copy.node, { ...this.place_Of(one.node), zIndex: 99 });
    // The turtle may have been drawn away from its slot by `gather()`. The copy starts with the
    // same offset, so no jump is seen, and loses it within 0.2 s of the flight.
    assign(copy._view.toy, { x: toy.x, y: toy.y, scale: toy.scale });
    tween(copy._view.toy).to(0.2, { x: 0, y: 0, scale: 1 }).start();
    // Marks the turtle as gone for the matching and for the test of an empty table. The array was
    // freed above; one without the other would leave the two views of the table apart.
    one._Id = 0;
    one.node.zIndex = 0;
    one.rest();
    one.is_Show_WuGui(false);
    // The number rises when the copy lands, not when it sets off.
    this.fly(copy.node, this._view.Mask_ShouJi, () => this.set_ShouJi_Count(1));
  }

  private reward(event: EVENT_WUGUI, allows_Deal = false): void {
    this.show_Event(event);
    this.bag_To_ShengYu(prizes[event], allows_Deal);
  }

  private show_Event(event: EVENT_WUGUI): void {
    const { Layer_Event } = this._view;
    Layer_Event.active = true;
    // The value of an event is also the name of its banner and of its sound, so the three have to
    // be renamed together. Any banner still showing from the match before is hidden here.
    for (const banner of Layer_Event.children) banner.active = banner.name === event;
    this.play(event, this.luck++);
    const banner = this._view[event];
    UI_Mgr.Instance.Node_Scale(banner, true, 0.1, 1, 1.05, 4, () => {
      banner.scale = 1;
      banner.active = false;
    });
  }

  // ── Small things ──

  private play(sound: string, step = 0): void {
    // Step 0 plays the plain sound, later ones a higher variant, up to 5: step 2 of `Match` is
    // `WuGui/Match+2`, and step 7 is played as `+5`.
    const rung = Math.min(step, climbs);
    Audio_Mgr.Instance.Play_Effect(this._Pre_Sound + sound + (rung ? `+${rung}` : ''));
  }

  /** Where something of another node lies on the scene. */
  private place_Of(other: Node, at: Point = { x: 0, y: 0 }): Point {
    // Goes by way of world coordinates, so it works for a node at any depth.
    return this.node.toLocal(other.toWorld(at));
  }

  /** To any place in an area, and there into it. */
  private fly(flier: Node, area: Node, onLanded: () => void): void {
    const [w, h] = [area.width / 2, area.height / 2];
    const goal = this.place_Of(area, { x: Create_Random(-w, w), y: Create_Random(-h, h) });
    tween(flier)
      .to(0.3, { ...goal, scale: 0.6 })
      .call(() => {
        // Only on landing does the flier become a child of the area. Its `zIndex` was meant for
        // the scene and goes back to 0.
        flier.moveTo(area, 'pose');
        flier.zIndex = 0;
        onLanded();
      })
      .start();
  }

  private burst(effect: FigureData, place: Point): void {
    const made = node('burst', { ...place, zIndex: 98 }, [component(Figure, { data: effect })]);
    this.node.add(made);
    // The effect removes its own node when the animation ends, so bursts don't pile up in the
    // scene.
    made.get(Figure)!.play('animation').onEnd = () => made.destroy();
  }

  private greet_Lucky(): void {
    UI_Mgr.Instance.Node_Scale(this._view.lucky, true, 0.12, 1, 1.16, 2);
  }

  private show_Key(isReady: boolean): void {
    const { btn_PaiFa, deal } = this._view;
    const colour = isReady ? 'sun' : 'off';
    const sinks = btn_PaiFa.get(Sinks)!;
    // The function draws the later presses, the picture below the present state. Changing only one
    // of them would leave the old colour until the next touch or bring it back then.
    sinks.ground = (state) => key(dealKey.width, dealKey.height, colour, state);
    btn_PaiFa.get(Sprite)!.picture = sinks.ground('up');
    // `cut` is cleared first, so a value from the former colour can't stay if the new lettering
    // brings none.
    assign(btn_PaiFa.first(Label)!, { cut: undefined, ...lettering(colour) });
    UI_Mgr.Instance.Node_Scale(deal, isReady, 0.4, 1, 1.04);
  }

  /** The key shakes while there is nothing to deal. */
  private refuse(): void {
    const { deal } = this._view;
    // Starts from the middle, so tapping again during a shake doesn't begin off to one side.
    deal.x = 0;
    tween(deal).to(0.05, { x: 10 }).to(0.09, { x: -10 }).to(0.09, { x: 10 }).to(0.05, { x: 0 }).start();
  }
}
