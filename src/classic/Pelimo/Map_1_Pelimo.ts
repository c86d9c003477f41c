import { assign, type Node, type Picture, type Point, pictureNode, stage, type TouchEvent } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Timer_Mgr } from '../../store/mgr/Timer_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { GRID_TYPE } from './GRID_TYPE';
import { Grid_Mgr_Pelimo } from './Grid_Mgr_Pelimo';
import type { Grid_One_Pelimo } from './Grid_One_Pelimo';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';
import { markHeight, type Pos_One_Pelimo } from './Pos_One_Pelimo';
import { finderId, type Role_One_Pelimo } from './Role_One_Pelimo';
import { searchPath } from './searchPath';
import { Torch } from './Torch';

const { Bundle_Name, COMPONENTS, Sound } = Pelimo_Data;
const pitch = Grid_Mgr_Pelimo.Instance._Width;
const nowhere: Point = { x: 0, y: 0 };
/** How far a finger may be from a spot or its mark. */
const fingerReach = 58;

/** A map with its cells, its hiding spots and the rounds that are played on it. All four maps have it. */
export class Map_1_Pelimo extends Scene_Base {
  override _sceneName = 'Map_1_Pelimo';
  readonly X_Max_Count = 880 / pitch;
  /** Not a whole number: the row on top reaches beyond the map, and nobody walks there. */
  readonly Y_Max_Count = 1334 / pitch;
  readonly _Is_Dir_8 = true;
  /** What stands before each spot. */
  covers: readonly Picture[] = [];
  _Layer_Grid!: Node;
  /** By "<column>_<row>". */
  readonly _Map_All_Grid_One = new Map<string, Grid_One_Pelimo>();
  /** The same in rows, from the lower left corner on. */
  private readonly cells: Grid_One_Pelimo[] = [];
  readonly _Map_Pos_One = new Map<number, Pos_One_Pelimo>();

  /** Roles still in play. */
  _Cur_Role_Count = 0;
  readonly _Map_Role_One = new Map<number, Role_One_Pelimo>();
  /** The spot for each role of the round, in the order of the ids in play. */
  _Arr_To_Pos_Id: number[] = [];
  _Cur_Finder!: Role_One_Pelimo;
  _Cur_My_Role?: Role_One_Pelimo;
  /** Whom the finder is after. */
  _Cur_Find_Role?: Role_One_Pelimo;

  override onLoad(): void {
    super.onLoad();
    this._Layer_Grid = this._view.Layer_Grid;
  }

  override start(): void {
    this.init_Data();
    this.init_Map();
  }

  /** Who stands lower covers who stands behind. The player's own role lies above all until it has hidden. */
  override lateUpdate(): void {
    for (const child of this._view.Layer_Role.children)
      if (child.zIndex < 999) child.zIndex = 666 + (667 - child.y) / 1334;
    if (this._Cur_Finder?.node.active) this.watch_Finder();
  }

  /** On whom the seeker's light falls trembles; when another one is found, the rest of them cheer. */
  private watch_Finder(): void {
    const found = this._Cur_Finder.hasFound ? this._Cur_Find_Role : undefined;
    const rest = found && found !== this._Cur_My_Role ? 'shengli' : 'daiji';
    for (const role of this._Map_Role_One.values())
      if (role !== found) role.feel(!found && this.torch.lights(role.node) ? 'jinzhang' : rest);
  }
  /** The player's heart is heard for as long as that light is on him. */
  private readonly beat = () => {
    const me = this._Cur_My_Role;
    if (!me || this._Cur_Finder.hasFound || !this.torch.lights(me.node)) return;
    Audio_Mgr.Instance.Play_Effect('Heart', Bundle_Name);
  };
  private get torch(): Torch {
    return this._view.Torch.get(Torch)!;
  }

  init_Data(): void {
    const count = this.level.role_count;
    this._Cur_Role_Count = count;
    Pelimo_Data.Instance._Cur_Arr_Role_Id = Math_Util.Create_Random_Array_NotRepeat(1, count + 1, count);
  }

  init_Map(): void {
    const { _Grid_One } = COMPONENTS;
    for (let row = 0; row < this.Y_Max_Count; row++)
      for (let column = 0; column < this.X_Max_Count; column++) {
        const cell = UI_Mgr.Instance.Get_UI(_Grid_One, Bundle_Name);
        const name = `${column + 1}_${row + 1}`;
        assign(cell, { name, x: pitch * (column + 0.5), y: pitch * (row + 0.5) });
        this._Layer_Grid.add(cell);
        const one = UI_Mgr.Instance.Get_UI_Handler<Grid_One_Pelimo>(cell, _Grid_One)!;
        one._Pos_Index = { x: column + 1, y: row + 1 };
        this._Map_All_Grid_One.set(name, one);
        this.cells.push(one);
      }
    this.scheduleOnce(() => {
      this.init_Wall();
      this.init_Tar_Pos();
      this.init_Role_Pos();
      this.init_Finder();
      const pressed = Ad_Mgr.Instance._Ad_Buttons_Handler?._Time ?? 0;
      console.log('进入游戏 ========================= ', Timer_Mgr.Instance.Now_Time - pressed);
    }, 0.01);
  }

  get_Grid(cell = nowhere): Node | undefined {
    return this.get_Grid_One(cell)?.node;
  }
  get_Grid_One(cell = nowhere): Grid_One_Pelimo | undefined {
    return this._Map_All_Grid_One.get(`${cell.x}_${cell.y}`);
  }

  /** Calls back within the call, with the cells from the end to the start; without a way not at all. */
  find_Path(from: Point, to: Point, onFound: (path: Grid_One_Pelimo[]) => void): void {
    const begun = Timer_Mgr.Instance.Now_Time;
    this.clear_Path();
    const [start, end] = [this.get_Grid_One(from), this.get_Grid_One(to)];
    const { X_Max_Count: columns, Y_Max_Count: rows } = this;
    const cellAt = (x: number, y: number) =>
      x > 0 && x <= columns && y <= rows ? this.cells[columns * (y - 1) + x - 1] : undefined;
    if (!start || !end || !searchPath(cellAt, start, end, this._Is_Dir_8)) {
      console.log('find_Path ======================================== No');
      return;
    }
    console.log('find_Path ================================ OK');
    onFound(this.create_Path(end));
    console.log(Timer_Mgr.Instance.Now_Time - begun);
  }

  clear_Path(): void {
    for (const one of this.cells) if (one._Default_Grid_Type !== GRID_TYPE.ZhangAiWu) one.init_Data();
  }

  create_Path(end: Grid_One_Pelimo): Grid_One_Pelimo[] {
    const path: Grid_One_Pelimo[] = [];
    for (let one: Grid_One_Pelimo | undefined = end; one; one = one._Pre_One) {
      one.set_Bg_Color('#2CC05B');
      path.push(one);
    }
    return path;
  }

  /** Hidden spots take no taps. */
  show_Layer_Pos(shown = true): void {
    this._view.Layer_Pos.active = shown;
  }

  /** Everyone in play stands somewhere new, and the computer's roles know where they will hide. */
  init_Role_Pos(): void {
    const data = Pelimo_Data.Instance;
    const { role_count, role_start_pos } = this.level;
    for (const spot of this._Map_Pos_One.values()) spot.set_Role_Id();
    assign(data, { _Cur_My_Pos_Id: 0, _Cur_My_Default_Pos_Id: 0, _Is_UpDate_Find_Role: false });
    data._Cur_Arr_In_Pos_Id = [];
    const count = this._Cur_Role_Count;
    this._Arr_To_Pos_Id = Math_Util.Create_Random_Array_NotRepeat(1, role_count + 1, count);
    const places = Math_Util.Create_Random_Array_NotRepeat(0, role_count, count);
    const { Layer_Role } = this._view;
    Layer_Role.destroyChildren();
    for (const [i, cover] of this.covers.entries()) {
      const { x, y } = this._Map_Pos_One.get(i + 1)!.node;
      Layer_Role.add(pictureNode('cover', cover, { x, y: y - 34, anchor: [0.5, 0] }));
    }
    this._Map_Role_One.clear();
    for (const [i, place] of places.entries()) {
      const role = this.addRole(Layer_Role, data._Cur_Arr_Role_Id[i], role_start_pos[place]);
      role.find_Path(this._Arr_To_Pos_Id[i]);
      role.node.zIndex = 666;
      this._Map_Role_One.set(role._Role_Id, role);
    }
    this.show_Layer_Pos(false);
  }

  init_Finder(): void {
    this._Cur_Finder = this.addRole(this.node, finderId, this.level.finder_start_pos);
    this.show_Finder(false);
    this.torch.bearer = this._Cur_Finder.node;
    this.schedule(this.beat, 0.7);
  }

  /** The computer's roles run to their spots; the player's waits for a tap. */
  start_DuoCang(): void {
    const data = Pelimo_Data.Instance;
    for (const [i, id] of data._Cur_Arr_Role_Id.entries()) {
      const role = this._Map_Role_One.get(id)!;
      role.show_Me();
      if (id === data._Cur_My_Role_Id) {
        this._Cur_My_Role = role;
        role.node.zIndex = 999;
        data._Cur_My_Default_Pos_Id = this._Arr_To_Pos_Id[i];
      } else role.move_Path();
    }
    this.show_Layer_Pos();
  }

  on_Pos_Click({ currentTarget }: TouchEvent): void {
    const data = Pelimo_Data.Instance;
    const role = this._Cur_My_Role!;
    const left = this._Map_Pos_One.get(data._Cur_My_Pos_Id);
    if (left?._Role_Id === role._Role_Id) {
      left.set_Role_Id();
      data._Cur_Arr_In_Pos_Id = data._Cur_Arr_In_Pos_Id.filter((id) => id !== left._Pos_Id);
    }
    const spot = UI_Mgr.Instance.Get_UI_Handler<Pos_One_Pelimo>(currentTarget, COMPONENTS._Pos_One)!;
    data._Cur_My_Pos_Id = spot._Pos_Id;
    for (const one of this._Map_Pos_One.values()) one.aim(one === spot);
    role.node.zIndex = 999;
    role._Start_Pos_Index = Grid_Mgr_Pelimo.Instance.get_Pos_Index_By_Node(role.node);
    role.find_Path(spot._Pos_Id);
    role.move_Path();
    Audio_Mgr.Instance.Play_Effect(Sound.Button, Bundle_Name);
  }

  start_Find_Role(): void {
    const data = Pelimo_Data.Instance;
    this.show_Layer_Pos(false);
    data._Is_UpDate_Find_Role = false;
    const finder = this._Cur_Finder;
    this.show_Finder();
    const inside = data._Cur_Arr_In_Pos_Id;
    if (!data._Cur_My_Pos_Id) {
      this.seek_Me();
    } else if (inside.length) {
      const place = Math_Util.Create_Random(0, inside.length);
      console.log(place, inside[place]);
      this._Cur_Find_Role = this._Map_Role_One.get(this._Map_Pos_One.get(inside[place])!._Role_Id);
      finder.find_Path(inside[place]);
    } else {
      // Nobody has reached a spot yet, so there is nobody to find.
      this.show_Finder(false);
      this.begin_Round();
      return;
    }
    finder.move_Path();
  }

  /** On every step of the finder's way out: who has lost his spot meanwhile is the one to fetch. */
  update_Find_Role(): void {
    const data = Pelimo_Data.Instance;
    if (data._Is_UpDate_Find_Role || data._Cur_My_Pos_Id || this._Cur_Find_Role === this._Cur_My_Role) return;
    data._Is_UpDate_Find_Role = true;
    const finder = this._Cur_Finder;
    finder._Start_Pos_Index = Grid_Mgr_Pelimo.Instance.get_Pos_Index_By_Node(finder.node);
    this.seek_Me();
    finder.move_Path();
  }

  next_Round(): void {
    this.show_Finder(false);
    this._Cur_Role_Count--;
    if (this._Cur_Role_Count === 1) Pelimo_Mgr._Game_Handler.show_Success();
    else this.begin_Round();
  }

  private begin_Round(): void {
    this.show_Layer_Pos();
    this.init_Role_Pos();
    Pelimo_Mgr._Game_Handler.start_DuoCang();
  }

  private get level() {
    return Pelimo_Data.Instance._Cur_Level_Data!;
  }

  /** With whom it grows dark. */
  private show_Finder(shown = true): void {
    this._Cur_Finder.node.active = shown;
    this.torch.shine(shown);
  }

  private seek_Me(): void {
    this._Cur_Find_Role = this._Cur_My_Role;
    this._Cur_Finder.find_Path(0, Grid_Mgr_Pelimo.Instance.get_Pos_Index_By_Node(this._Cur_My_Role!.node));
  }

  private addRole(parent: Node, id: number, cell: Point): Role_One_Pelimo {
    const { _Role_One } = COMPONENTS;
    const made = UI_Mgr.Instance.Get_UI(_Role_One, Bundle_Name);
    parent.add(made);
    const role = UI_Mgr.Instance.Get_UI_Handler<Role_One_Pelimo>(made, _Role_One)!;
    role.init_Data(id, cell);
    role.stand(cell);
    return role;
  }

  /** Every cell that a wall covers, even in part, is closed. */
  private init_Wall(): void {
    for (const wall of this._view.Layer_Wall.children) {
      const { x, y, width, height } = wall.box();
      for (let column = Math.floor(x / pitch) + 1; pitch * (column - 1) < x + width; column++)
        for (let row = Math.floor(y / pitch) + 1; pitch * (row - 1) < y + height; row++) {
          const one = this.get_Grid_One({ x: column, y: row });
          if (!one) continue;
          one._Default_Grid_Type = GRID_TYPE.ZhangAiWu;
          one.reset_Cur_Grid_Type();
        }
    }
  }

  private init_Tar_Pos(): void {
    const { _Pos_One } = COMPONENTS;
    const { Layer_Pos } = this._view;
    Layer_Pos.destroyChildren();
    for (const [i, cell] of this.level.pos.entries()) {
      const made = UI_Mgr.Instance.Get_UI(_Pos_One, Bundle_Name);
      Layer_Pos.add(made);
      const spot = UI_Mgr.Instance.Get_UI_Handler<Pos_One_Pelimo>(made, _Pos_One)!;
      spot.init_Data(i + 1, cell);
      this._Map_Pos_One.set(i + 1, spot);
      const { x, y } = Layer_Pos.toLocal(Grid_Mgr_Pelimo.Instance.get_Grid_Pos_In_Map(undefined, cell));
      assign(made, { x, y });
      made.on('end', (event) => stage.touches.fires(made, event) && this.on_Pos_Click(event), this);
      made.hitTest = (point) => this.spotAt(Layer_Pos.toLocal(point)) === spot;
    }
  }

  /** The nearest spot that a finger can mean: some stand close together, and each has its mark above it. */
  private spotAt({ x, y }: Point): Pos_One_Pelimo | undefined {
    let best: Pos_One_Pelimo | undefined;
    let shortest = fingerReach;
    for (const spot of this._Map_Pos_One.values()) {
      const up = y - spot.node.y;
      const distance = Math.hypot(x - spot.node.x, up - Math.min(markHeight, Math.max(0, up)));
      if (distance < shortest) [best, shortest] = [spot, distance];
    }
    return best;
  }
}
