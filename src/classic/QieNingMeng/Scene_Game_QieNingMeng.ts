/*
 * Runs one attempt at cutting: the first tap starts the knife's tween, later taps cut at the place
 * the knife has reached, and the tween's end decides between success and failure. The decision
 * travels as an event to `on_Result`, which stores it and opens the result scene. `My_Data` holds
 * the chosen game and the strokes, both of which outlive a single method here. Places on the
 * picture are shares of its width, from 0 at the left edge to 1 at the right.
 */
import { tone, white } from '../../art/drawing/palette';
import { barFill } from '../../art/panels/panels';
import { assign, ease, label, type Node, node, Particles, Sprite, type TouchEvent, tween } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Watchers } from '../../store/components/watchers';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { Event_Data } from '../../store/data/Event_Data';
import { Game_Data } from '../../store/data/Game_Data';
import { GAME_TYPE, My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Animation_Mgr } from '../../store/mgr/Animation_Mgr';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Event_Mgr, type Store_Event } from '../../store/mgr/Event_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { barWidth, hundredTones } from './bar';
import { goal, NingMeng_Mgr } from './NingMeng_Mgr';
import type { NingMeng_One } from './NingMeng_One';

const { Game_Success, Game_Failed } = Event_Data.TYPE;

/** A knife goes once over a lemon or a word; every tap cuts off a slice and counts some strokes. */
export class Scene_Game_QieNingMeng extends Scene_Base {
  override _sceneName = 'Scene_Game_QieNingMeng';
  override _Arr_Btn_Name = ['Layer_Bg', 'btn_Back'];
  /** Share of the picture that is cut off, from its left edge. */
  _Cur_Per = 0;
  /**
   * Where the latest slice ended; the rest of the picture is drawn from here.
   */
  _End_Per = 0;
  /**
   * Width of the latest slice as a share. It can be slightly negative, since a cut lands a little
   * ahead of the knife.
   */
  _Add_Per = 0;
  _Arr_NiMeng_Cut: Node[] = [];
  readonly _Dao_Start_Pos = { x: -240, y: -300 };
  readonly _Dao_End_Pos = { x: 440, y: -300 };
  /**
   * Seconds for the whole way: 680 units in 25 seconds are 27.2 a second. The cutting edge needs
   * about 22 seconds for a picture 600 wide, so the knife travels on for some 3 seconds after it.
   */
  readonly _Duration_Move_Dao = 25;
  /** The knife has set off. */
  _Is_Start = false;
  /** Nothing more is cut. */
  _Is_End = false;

  override start(): void {
    this.init_Data();
    this.init_Btn();
    this.init_Event();
    this.init_Layer();
    Ad_Mgr.Instance.Show_My_Ad();
  }

  init_Data(): void {
    My_Data.Instance.clear();
    assign(this._view.Ani_Dao, this._Dao_Start_Pos);
    this._Arr_NiMeng_Cut = [];
    this._Is_Start = false;
    this._Is_End = false;
    // Only a filled sprite is drawn in part; without this the `from` that `cut` sets would not
    // hide what is gone.
    this.whole.get(Sprite)!.kind = 'filled';
    this.set_Label_Param(this._view.lbl_Title, '点击屏幕切{0}', My_Data.Game_Title[this.type]);
  }

  /**
   * Both events share one handler, which tells them apart by their type.
   */
  override init_Event(): void {
    Event_Mgr.on(Game_Success, this.on_Result, this);
    Event_Mgr.on(Game_Failed, this.on_Result, this);
  }

  init_Layer(): void {
    const isWord = this.type === GAME_TYPE.WenZi;
    const { Layer_NingMeng, Layer_WenZi, WenZi_Bg } = this._view;
    Layer_NingMeng.active = !isWord;
    Layer_WenZi.active = isWord;
    WenZi_Bg.active = isWord;
  }

  /**
   * The tap that sets the knife off doesn't cut. `_Is_End` is looked at a second time because
   * `cut` itself may set it, and then the same tap already brings the message.
   */
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    if (name === 'btn_Back') this.dispose();
    else if (!this._Is_Start) this.set_Off();
    else {
      if (!this._Is_End && Game_Data.Instance.Game_Result === GAME_RESULT.NULL) this.cut();
      if (this._Is_End) {
        this.tell('已经切到头啦，等刀停下');
        if (My_Data.Instance._Cut_NiMeng_Count < goal) this._view.cast.get(Watchers)!.react('shibai');
      }
    }
  }

  /**
   * Must be chosen before the scene opens. The value also serves as a name: it picks the picture
   * in `_view` and, after 'Layer_', the layer that holds the slices.
   */
  private get type(): GAME_TYPE {
    return My_Data.Instance._Select_Game_Type!;
  }
  private get whole(): Node {
    return this._view[this.type];
  }

  private set_Off(): void {
    this._Is_Start = true;
    this._view.Hand.active = false;
    tween(this._view.Ani_Dao)
      .to(this._Duration_Move_Dao, this._Dao_End_Pos)
      .call(() => this.end())
      .start();
  }

  /**
   * Nothing is cut from here on, even while the result opens. Reaching the goal early doesn't end
   * the attempt; the strokes are weighed only now, and exactly `goal` wins.
   */
  private end(): void {
    this._Is_End = true;
    Event_Mgr.emit(My_Data.Instance._Cut_NiMeng_Count >= goal ? Game_Success : Game_Failed);
  }

  private on_Result(event: Store_Event): void {
    const { _Success_QieNingMeng, _Failed_QieNingMeng } = Scene_Data.SCENE;
    const won = event.getType() === Game_Success;
    Game_Data.Instance.Game_Result = won ? GAME_RESULT.SUCCESS : GAME_RESULT.FAILED;
    Scene_Mgr.Instance.Show_Scene(won ? _Success_QieNingMeng : _Failed_QieNingMeng);
  }

  private cut(): void {
    Animation_Mgr.Instance.Play_Ani_Dragon_Stop_Frame(this._view.Ani_Dao, 'a', 1);
    Audio_Mgr.Instance.Play_Effect('QieNingMeng/Cut_NingMeng');
    // The last cut may have passed the right edge although the knife has not: 0.995 + 0.008 is
    // 1.003.
    if (this._Cur_Per >= 1) {
      console.log('切完了');
      this._Is_End = true;
      return;
    }
    const place = this.knife_Per;
    if (place >= 1) {
      this._Is_End = true;
      return;
    }
    // From the last cut to the knife and 0.005 to 0.01 beyond, so that a quick tap still takes
    // something. With the last cut at 0.2, the knife at 0.453 and 0.008 on top, the slice is 0.261
    // wide and ends at 0.461. A tap right after, at 0.455 with 0.005, gives -0.001, and the cut
    // moves back to 0.46.
    this._Add_Per = place - this._Cur_Per + Math_Util.Create_Random(5, 10) / 1000;
    // Before `_Cur_Per` moves on, because the slice is clipped from the old place.
    this.add_Slice();
    this._End_Per = this._Cur_Per + this._Add_Per;
    this._Cur_Per = this._End_Per;
    // The new slice is already in the list and drifts too, so older ones lie further left: after
    // two cuts they stand at -6 and -3.
    for (const slice of this._Arr_NiMeng_Cut) tween(slice).by(0.1, { x: -3 }).start();
    this.count(Math_Util.Create_Random(10, 20));
    assign(this.whole.get(Sprite)!, { from: this._End_Per, range: 1 });
  }

  /** Where the knife's edge stands, as a share of the picture's width. */
  private get knife_Per(): number {
    // The knife's place is taken into the picture's own space, whose origin is its middle. Half
    // the knife's width leads to its left edge, half the picture's width moves zero to the left
    // side. At x = 32, with widths of 120 and 600, this is (32 - 60 + 300) / 600, about 0.453.
    const { whole } = this;
    const { Ani_Dao } = this._view;
    const { x } = whole.toLocal(Ani_Dao.worldPlace);
    return (x - Ani_Dao.width / 2 + whole.width / 2) / whole.width;
  }

  private add_Slice(): void {
    const { NiMeng_One } = Scene_Data.COMPONENTS;
    const slice = UI_Mgr.Instance.Get_UI(NiMeng_One);
    slice.zIndex = 99;
    this._view[`Layer_${this.type}`].add(slice);
    UI_Mgr.Instance.Get_UI_Handler<NingMeng_One>(slice, NiMeng_One)!.sprite_Clip(this._Cur_Per, this._Add_Per);
    this._Arr_NiMeng_Cut.push(slice);
  }

  /**
   * The bar shows what is left over after full hundreds. From 95 strokes, 12 more make 107:
   * `before` is 0, `full` is 1, the bar is filled once and then stands at 0.07. One cut brings far
   * less than `goal`, so it can't fill the bar twice.
   */
  private count(strokes: number): void {
    const data = My_Data.Instance;
    const before = Math.floor(data._Cut_NiMeng_Count / goal);
    data._Cut_NiMeng_Count += strokes;
    const { lbl_Cut_Count, Juice } = this._view;
    this.set_Label_Param(lbl_Cut_Count, '{0}', data._Cut_NiMeng_Count);
    UI_Mgr.Instance.Node_Scale(lbl_Cut_Count, true, 0.06, 1, 1.25, 1);
    Juice.x = this._view.Ani_Dao.x - this._view.Ani_Dao.width / 2;
    Juice.get(Particles)!.play();
    this.fly(`+${strokes}`, Juice.x);
    const full = Math.floor(data._Cut_NiMeng_Count / goal);
    if (full > before) this.fill_Bar(full);
    this._view.bar.get(Sprite)!.range = data._Cut_NiMeng_Count / goal - full;
    // The text is renewed with every cut after the first hundred, but it bounces only when a new
    // hundred is reached.
    if (full) this.tell(`已超过 ${NingMeng_Mgr.Instance.get_ChaoGuo_Per()}% 的玩家，继续切！`, full > before);
  }

  /** The bar is full so many times: it begins anew in the next colour, over the last one. */
  private fill_Bar(times: number): void {
    // The first time, the full bar takes colour 0 and the new one colour 1. After the sixth the
    // colours start over, while the sound stays at the last of the six chimes.
    const { bar, bar_Full, flash } = this._view;
    const colour = (n: number) => barFill(barWidth, undefined, hundredTones[n % hundredTones.length]);
    bar_Full.active = true;
    bar_Full.get(Sprite)!.picture = colour(times - 1);
    bar.get(Sprite)!.picture = colour(times);
    tween(flash).set({ opacity: 255, scale: 1.08 }).to(0.4, { opacity: 0, scale: 1 }, ease.quadOut).start();
    this._view.cast.get(Watchers)!.react('shengli');
    Audio_Mgr.Instance.Play_Effect(`QieNingMeng/Full+${Math.min(times, hundredTones.length)}`);
  }

  /** In the line below the board. */
  private tell(text: string, loudly = true): void {
    // Renamed to `line`, since `goal` is already the number of strokes.
    const { goal: line, lbl_Goal } = this._view;
    this.set_Label(lbl_Goal, text);
    if (loudly) UI_Mgr.Instance.Node_Scale(line, true, 0.08, 1, 1.08, 1);
  }

  /** Each in its own direction, so that quick ones can be read too. */
  private fly(text: string, x: number): void {
    // The slice is counted before this runs, so the first gain goes 50 to the right, then -50,
    // 150, -150. Those that go far aside rise less: to 250 instead of about 283.
    const way = [-150, 50, -50, 150][this._Arr_NiMeng_Cut.length % 4];
    const made = node('gain', { x, y: 190 }, [label(text, 56, { color: white, cut: tone.berry.deep })]);
    this._view.Layer_Top.add(made);
    tween(made)
      .to(0.5, { x: x + way, y: 300 - Math.abs(way) / 3 }, ease.quadOut)
      .start();
    // A second tween beside the first: it waits half the flight, fades in the other half and
    // removes the node as the flight ends.
    tween(made)
      .delay(0.25)
      .to(0.25, { opacity: 0 })
      .call(() => made.destroy())
      .start();
  }
}
