/*
 * Runs one game from the choice of a role to its outcome. Setup picks the level, shows the roles
 * and builds the map; a tap on a role then starts the game clock and the first hiding time. When
 * the hiding clock runs out, start_Find hands over to the map for the search. Both outcomes pass
 * through decide, and isPlaying tells whether a game is still open.
 */
import { tint } from '../../art/drawing/palette';
import { pictureTile, windowFrame } from '../../art/panels/panels';
import { Button, type Node, pictureNode, Sprite, stopTweens, type TouchEvent, tween } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Count_Down, TIME_FORMAT } from '../../store/components/Count_Down';
import { My_Data } from '../../store/data/My_Data';
import type { Descriptor } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import type { Map_1_Pelimo } from './Map_1_Pelimo';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';
import type { Role_One_Pelimo } from './Role_One_Pelimo';
import { hint } from './windows';

const { Bundle_Name, COMPONENTS, MAP, Sound, UI } = Pelimo_Data;

/** Under those who can be chosen. */
const floors = Object.values(tint);

/** Hide-and-seek: the player chooses a role, hides it in every round, and wins when it is the last one left. */
export class Scene_Game_Pelimo extends Scene_Base {
  override _sceneName = 'Scene_Game_Pelimo';
  override _Arr_Btn_Name = ['btn_Pause', 'btn_AddTime'];
  _Count_Down!: Count_Down;
  _Count_Down_DuoCang!: Count_Down;
  _Map_Handler!: Map_1_Pelimo;
  private isPlaying = false;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }
  override start(): void {
    this.init_Data();
    Ad_Mgr.Instance.Show_My_Ad();
    Audio_Mgr.Instance.Play_Music(Sound.Bgm, Bundle_Name);
  }

  init_Data(): void {
    const data = Pelimo_Data.Instance;
    if (!data._Arr_Level_Data.length) Pelimo_Mgr.Instance.init_Data();
    // Also sets the chosen role to 0, so no card made by show_Select carries the player's arrow,
    // as their ids begin at 1.
    Pelimo_Mgr.Instance.clear_Data();
    // Two steps, both counted from 1: the index picks a level id, and the id picks the data. Index
    // 2 reads the second id, and if that were 4, the fourth level. The map prefab goes by the
    // index alone.
    data._Select_Level_Id = data._Arr_Level_Id[data._Select_Level_Index - 1];
    data._Cur_Level_Data = data._Arr_Level_Data[data._Select_Level_Id - 1];
    const { lbl_Count_Down, lbl_Count_Down_DuoCang, lbl_Level } = this._view;
    this._Count_Down = lbl_Count_Down.get(Count_Down)!;
    this._Count_Down_DuoCang = lbl_Count_Down_DuoCang.get(Count_Down)!;
    this._Count_Down._Time_Format = TIME_FORMAT.TIME_M;
    this.set_Label_Param(lbl_Level, `${My_Data.Game_Title.Pelimo} {0}`, data._Select_Level_Index);
    this.show_Select();
    this.init_Map();
  }

  show_Select(): void {
    const { Layer_Select, Layer_Role, frame, title } = this._view;
    const count = Pelimo_Data.Instance._Cur_Level_Data!.role_count;
    Layer_Select.active = true;
    // The frame grows by 206 for each row of three, the row height of Rows: 5 roles need 2 rows,
    // so 182 + 412 = 594.
    frame.get(Sprite)!.picture = windowFrame(660, 182 + 206 * Math.ceil(count / 3));
    title.y = frame.y + frame.height / 2 - 62;
    Layer_Role.destroyChildren();
    for (let id = 1; id <= count; id++) {
      const made = UI_Mgr.Instance.Get_UI(COMPONENTS._Role_One, Bundle_Name);
      Layer_Role.add(made);
      UI_Mgr.Instance.Get_UI_Handler<Role_One_Pelimo>(made, COMPONENTS._Role_One)!.init_Data(id, undefined, true);
      const card = pictureNode('card', pictureTile(180, 192, floors[id % floors.length], 0));
      made.add(card, 0);
      // A tap counts where it meets the 180 by 192 card, not the 140 by 140 node of the role.
      made.hitTest = (point) => card.holds(point);
      made.addComponent(Button).onClick = (event) => this.on_Role_Click(event);
    }
  }

  init_Map(): void {
    const { Layer_Map } = this._view;
    Layer_Map.destroyChildren();
    const map = this.add_Child_By_Name(
      `Map_${Pelimo_Data.Instance._Select_Level_Index}_Pelimo`,
      Bundle_Name,
      Layer_Map,
    );
    // Whichever map was added, its handler is looked up by the descriptor of map 1.
    this._Map_Handler = UI_Mgr.Instance.Get_UI_Handler<Map_1_Pelimo>(map, MAP._Map_1)!;
  }

  on_Role_Click({ currentTarget }: TouchEvent): void {
    // The map takes its first frames to lay out its spots, the finder last.
    if (!this._Map_Handler._Cur_Finder) return;
    const role = UI_Mgr.Instance.Get_UI_Handler<Role_One_Pelimo>(currentTarget, COMPONENTS._Role_One)!;
    Pelimo_Data.Instance._Cur_My_Role_Id = role._Role_Id;
    this._view.Layer_Select.active = false;
    this._view.Layer_Tips.active = true;
    this._view.Hand.active = true;
    // Must be set before the clocks start, since decide drops every outcome while it is false.
    this.isPlaying = true;
    this.start_Count_Down(Pelimo_Data.Instance._Game_Time);
    this.start_DuoCang();
  }

  start_Count_Down(seconds: number): void {
    this._Count_Down.Time_Begin(1, seconds, 1, () => this.show_Failed());
  }

  /** The others run to their spots, and the player has some seconds to choose one. */
  start_DuoCang(): void {
    const { lbl_Tips, lbl_Count_Down_DuoCang: label, Aim, lbl_Aim } = this._view;
    this._Map_Handler.start_DuoCang();
    // Who has lived through a round knows the aim.
    if (!Aim.active) this.set_Label(lbl_Aim, hint);
    Aim.active = true;
    this.rest(lbl_Tips);
    this.set_Label(lbl_Tips, '躲藏倒计时：');
    label.active = true;
    const clock = this._Count_Down_DuoCang;
    clock.Time_Begin(
      1,
      Pelimo_Data.Instance._DuoCang_Time,
      1,
      () => this.start_Find(),
      () => {
        // Each of the last five seconds gets one pulse, which takes a second itself; at 0
        // start_Find takes over.
        if (clock._Time_S > 0 && clock._Time_S <= 5) this.pulse(label, 1.5, 1);
      },
    );
  }

  show_Success(): void {
    this.decide(UI._Success);
  }
  show_Failed(): void {
    this.decide(UI._Failed);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(Sound.Button, Bundle_Name);
    if (name === 'btn_Pause') this.add_Child(UI._Pause, Bundle_Name);
    // Time can only be added to a clock that runs.
    if (name === 'btn_AddTime' && this.isPlaying) Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, this, () => this.ocCallBack());
  }
  override ocCallBack(): void {
    // Asked again here, because the game can be decided between the tap on the button and this
    // call.
    if (this.isPlaying) this.add_Game_Time();
  }

  add_Game_Time(): void {
    // Starts the clock afresh with the sum: 10 seconds left and 60 more make 70.
    this.start_Count_Down(this._Count_Down._Time_S + Pelimo_Data.Instance._Add_Time);
  }

  private start_Find(): void {
    const { lbl_Tips, lbl_Count_Down_DuoCang } = this._view;
    lbl_Count_Down_DuoCang.active = false;
    // Hidden, it also tells the next start_DuoCang to put the hint in place of the first round's
    // text.
    this._view.Aim.active = false;
    this.pulse(lbl_Tips, 1.2, 5);
    this.set_Label(lbl_Tips, '开始抓人喽！！！');
    this._Map_Handler.start_Find_Role();
  }

  /** The first outcome holds, and nothing runs on. */
  private decide(window: Descriptor): void {
    // A loss can come from the game clock or from the finder who brings the player's role home.
    // Whichever is second finds isPlaying false and opens no other window.
    if (!this.isPlaying) return;
    this.isPlaying = false;
    this._Count_Down.Time_Stop();
    this._Count_Down_DuoCang.Time_Stop();
    this.add_Child(window, Bundle_Name);
  }

  private pulse(label: Node, scale: number, times: number): void {
    this.rest(label);
    tween(label).to(0.5, { scale }).to(0.5, { scale: 1 }).repeat(times).start();
  }
  /**
   * A tween stopped halfway leaves the label at a size in between, so the scale goes back to 1
   * before the next pulse or text.
   */
  private rest(label: Node): void {
    stopTweens(label);
    label.scale = 1;
  }
}
