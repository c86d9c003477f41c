import { tone, white } from '../../art/drawing/palette';
import { area, disc, drawing } from '../../art/drawing/shapes';
import {
  assign,
  component,
  ease,
  Figure,
  label,
  node,
  type Point,
  pictureNode,
  prefab,
  stopTweens,
  tween,
} from '../../engine';
import { alongWay, type Spot } from '../../engine/geometry';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Animation_Mgr } from '../../store/mgr/Animation_Mgr';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Grid_Mgr_Pelimo } from './Grid_Mgr_Pelimo';
import type { Grid_One_Pelimo } from './Grid_One_Pelimo';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';

const { Bundle_Name, Sound } = Pelimo_Data;
const nowhere: Point = { x: 0, y: 0 };

export const finderId = 99;
/** Seconds for one cell. */
const pace = (id: number) => (id === finderId ? 0.5 : 0.6);

/** A hider, or the one who looks for them. */
export class Role_One_Pelimo extends Scene_Base {
  override _sceneName = 'Role_One_Pelimo';
  _Role_Id = 0;
  /** Where it stood when the round began. */
  _Init_Pos_Index = nowhere;
  /** Where its next way begins. */
  _Start_Pos_Index = nowhere;
  /** The spot that it heads for; 0 when it is a cell without one. */
  _To_Pos_Id = 0;
  _Arr_Path_Grid: Grid_One_Pelimo[] = [];

  /** The place in the path that it walks to. */
  private step = 0;
  private goesBack = false;
  /** What the eye sees: on its way at once, at even speed, and there when the rules say so. */
  private stroll?: { way: Spot[]; seconds: number; passed: number };

  override start(): void {
    this.Node_Up(this._view.Me, true, 0.35, 12);
  }

  init_Data(id = 0, cell = nowhere, big = false): void {
    this._Role_Id = id;
    this._Init_Pos_Index = cell;
    this._Start_Pos_Index = cell;
    const size = id === finderId ? 100 : big ? 140 : 80;
    const { img } = this._view;
    this.node.width = this.node.height = size;
    img.width = img.height = size;
    const { figure } = this._view;
    figure.scale = big ? 1 : size / 110;
    // On the map it stands with its feet on its cell.
    figure.y = big ? -66 : -26;
    Animation_Mgr.Instance.Get_Ani_Dragon(figure, `role/${id}`, '', Bundle_Name);
    this.act('daiji');
    this.show_Me();
  }

  show_Me(): void {
    this._view.Me.active = this._Role_Id === Pelimo_Data.Instance._Cur_My_Role_Id;
  }

  /** To a spot, or to a cell when the spot is 0. Without a way the old one stays. */
  find_Path(spot = 0, cell = nowhere, onFound?: () => void): void {
    this._To_Pos_Id = spot;
    const target = spot ? Pelimo_Data.Instance._Cur_Level_Data!.pos[spot - 1] : cell;
    this.map.find_Path(this._Start_Pos_Index, target, (path) => {
      this._Arr_Path_Grid = path;
      onFound?.();
    });
  }

  /** Walks the path, which the search hands over from its end to its start. */
  move_Path(): void {
    stopTweens(this.node);
    this._Arr_Path_Grid = [...this._Arr_Path_Grid].reverse();
    this.step = 0;
    this.goesBack = false;
    this.beginStroll();
    this.walk();
  }

  /** Puts it on a cell at once. */
  stand(cell: Point): void {
    stopTweens(this.node);
    const { x, y } = Grid_Mgr_Pelimo.Instance.get_Grid_Pos_In_Game(undefined, cell);
    assign(this.node, { x, y });
    this.endStroll();
  }

  act(motion: string): void {
    this._view.figure.get(Figure)!.play(motion, true);
  }

  /** How it takes what it sees from where it stands. */
  feel(motion: string): void {
    if (!this.stroll) this.act(motion);
  }
  /** On its way home with whom it has found. */
  get hasFound(): boolean {
    return this.isFinder && this.goesBack;
  }

  override update(dt: number): void {
    const { stroll, node } = this;
    if (!stroll) return;
    stroll.passed += dt;
    const share = Math.min(1, stroll.passed / stroll.seconds);
    const { x, y } = alongWay(stroll.way, share).place;
    const { img } = this._view;
    this.face(x - node.x - img.x);
    assign(img, { x: x - node.x, y: y - node.y });
  }

  private get isFinder(): boolean {
    return this._Role_Id === finderId;
  }
  private get map() {
    return Pelimo_Mgr._Game_Handler._Map_Handler;
  }

  private walk(): void {
    const cell = this._Arr_Path_Grid[this.step];
    if (!cell) {
      console.log('没有移动路径！！！');
      return;
    }
    const { x, y } = Grid_Mgr_Pelimo.Instance.get_Grid_Pos_In_Game(cell);
    if (this.goesBack) this.face(x - this.node.x);
    tween(this.node)
      .to(pace(this._Role_Id), { x, y })
      .onUpdate(() => {
        if (this.isFinder && !this.goesBack) this.map.update_Find_Role();
      })
      .call(() => this.arrive())
      .start();
  }

  private arrive(): void {
    this.step += this.goesBack ? -1 : 1;
    if (this.step < 0) this.comeHome();
    else if (this.step < this._Arr_Path_Grid.length) this.walk();
    else {
      this.goesBack = true;
      if (this.isFinder) this.fetch();
      else this.hide();
    }
  }

  /** The finder takes whom it came for, and carries it to where it set out. */
  private fetch(): void {
    const data = Pelimo_Data.Instance;
    const found = this.map._Cur_Find_Role!;
    this.endStroll();
    found.rideOn(this);
    Audio_Mgr.Instance.Play_Effect(Sound.Finded, Bundle_Name);
    this.step = this._Arr_Path_Grid.length - 1;
    if (found._Role_Id === data._Cur_My_Role_Id && data._Is_UpDate_Find_Role) {
      // It had turned aside on its way, so the way home is another one.
      this._Start_Pos_Index = data._Cur_Level_Data!.finder_start_pos;
      this.find_Path(0, found._Init_Pos_Index, () => {
        this._Arr_Path_Grid.reverse();
        this.step = this._Arr_Path_Grid.length - 1;
      });
    }
    this.act('yidong');
    this.walk();
  }

  /** With whom it has found. */
  private comeHome(): void {
    const data = Pelimo_Data.Instance;
    const found = this.map._Cur_Find_Role!;
    if (found._Role_Id === data._Cur_My_Role_Id) {
      Pelimo_Mgr._Game_Handler.show_Failed();
      return;
    }
    data._Cur_Arr_Role_Id = data._Cur_Arr_Role_Id.filter((id) => id !== found._Role_Id);
    found.dispose();
    this.map.next_Round();
    Audio_Mgr.Instance.Play_Effect(Sound.Out, Bundle_Name);
  }

  private rideOn(finder: Role_One_Pelimo): void {
    stopTweens(this.node);
    this.endStroll();
    this.node.moveTo(finder.node, 'local');
    assign(this.node, { x: -70, y: 50 });
    this.act('shibai');
    tween(this.node).to(0.1, { scale: 1.3 }).to(0.25, { scale: 1 }, ease.backOut).start();
  }

  private hide(): void {
    const data = Pelimo_Data.Instance;
    const spot = this.map._Map_Pos_One.get(this._To_Pos_Id)!;
    const isMine = this._Role_Id === data._Cur_My_Role_Id;
    if (!spot._Role_Id) {
      spot.set_Role_Id(this._Role_Id);
      if (isMine) data._Cur_My_Pos_Id = spot._Pos_Id;
      this.node.zIndex = 666;
      data._Cur_Arr_In_Pos_Id.push(spot._Pos_Id);
      this.endStroll();
    } else if (isMine) {
      data._Cur_My_Pos_Id = 0;
      spot.aim(false);
      this.stand(this._Init_Pos_Index);
      UI_Mgr.Instance.Show_Toast('这里已经有人了！');
    } else {
      this._Start_Pos_Index = spot._Pos_X_Y;
      this.find_Path(data._Cur_My_Default_Pos_Id);
      this.move_Path();
    }
  }

  private beginStroll(): void {
    const { node, _Arr_Path_Grid: path } = this;
    if (!path.length) return;
    const { img } = this._view;
    const here = { x: node.x + img.x, y: node.y + img.y };
    const way = path.slice(1).map((cell) => Grid_Mgr_Pelimo.Instance.get_Grid_Pos_In_Game(cell));
    // Who finds no place paces up and down beside those who have one.
    if (!way.length) way.push({ x: node.x + (img.x > 0 ? -36 : 36), y: node.y });
    this.stroll = {
      way: [here, ...way].map(({ x, y }) => [x, y]),
      seconds: pace(this._Role_Id) * path.length,
      passed: 0,
    };
    this.act('yidong');
  }

  private endStroll(): void {
    this.stroll = undefined;
    assign(this._view.img, { x: 0, y: 0 });
    this.act('daiji');
  }

  private face(way: number): void {
    if (Math.abs(way) > 0.01) this._view.figure.scaleX = Math.sign(way) * Math.abs(this._view.figure.scaleX);
  }
}

const badge = () =>
  drawing('hide-and-seek me', [-36, -36, 72, 90], () =>
    [
      area('M-19 26L0 53L19 26z', white),
      disc(0, 0, 35, white),
      area('M-14 24L0 45L14 24z', tone.berry.base),
      disc(0, 0, 30, tone.berry.base),
    ].join(''),
  );

export const rolePrefab = prefab('Role_One_Pelimo', () =>
  node('Role_One_Pelimo', {}, [
    component(Role_One_Pelimo),
    node('img', {}, [
      node('figure', {}, [component(Figure)]),
      node('Me', { y: 118 }, [pictureNode('arrow', badge()), node('', { y: 9 }, [label('我', 38, { color: white })])]),
    ]),
  ]),
);
