/*
 * Runs a round from building the board to the win or the end of the clock. Each move of the finger
 * frees the boxes the held piece lay on and lets check_Tar_Box judge the new spot; put_Down then
 * reads that verdict and either snaps the piece in or sends it home. The verdict is shared through
 * _Is_Can_Down, _Start_Tar_Box_One, _Select_One_Jiao and _Arr_Select_Down_Box_One, so it is reset
 * at the start of a drag and before each check. Buttons and the end of the clock go through
 * put_Down as well.
 */
import { confetti } from '../../art/figures/effects';
import {
  assign,
  component,
  ease,
  Figure,
  Layout,
  type Node,
  node,
  type Point,
  type TouchEvent,
  tween,
} from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Count_Down } from '../../store/components/Count_Down';
import { cover } from '../../store/components/screen';
import { Watchers } from '../../store/components/watchers';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Move_Mgr } from '../../store/mgr/Move_Mgr';
import { Node_Mgr } from '../../store/mgr/Node_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Box_One } from './Box_One';
import {
  BOX_DOWN_TYPE,
  BOX_STATE,
  BOX_TYPE,
  FangWuPinTu_Data,
  type Grid,
  type Level,
  SELECT_ONE_JIAO,
} from './FangWuPinTu_Data';
import { FangWuPinTu_Mgr } from './FangWuPinTu_Mgr';
import { pitch } from './plan';
import { cornerSides, fits, isCovered, isFillable, isHalf } from './rules';
import { Select_One } from './Select_One';

const bundle = Res_Data.BUNDLE_NAME.FangWuPinTu;
const { SCENE, UI, COMPONENTS } = Scene_Data;
const data = FangWuPinTu_Data.Instance;
const { LEFT, TOP, LEFT_TOP } = SELECT_ONE_JIAO;

/** How pieces lie in the tray. */
const small = 0.6;
/** How far above the finger a piece is held, so that one sees it. */
const lift = 50;
/** A half column is 27 wide; the rest of its box belongs to the neighbour. */
const half = 27;

/** One level: pieces are dragged from the tray into the outline of a house. */
export class Scene_Game_FangWuPinTu extends Scene_Base {
  override _sceneName = 'Scene_Game_FangWuPinTu';
  override _Arr_Btn_Name = ['btn_Pause', 'btn_AddTime', 'btn_Tips'];
  _Level_Data!: Level;
  _Layer_Box!: Node;
  _Layer_Select!: Node;
  _Count_Down!: Count_Down;
  /** Top row first, each from left to right. */
  _Arr_Box_One: Box_One[] = [];
  _Box_Count_Need_Down = 0;
  _Select_One_Move?: Select_One;
  /**
   * The box under the upper left cell of the held piece, even if that cell is empty. It stays
   * undefined while the piece is off the board, which is how send_Home tells a refused piece from
   * one that was merely let go.
   */
  _Start_Tar_Box_One?: Box_One;
  _Arr_Select_Down_Box_One: Box_One[] = [];
  _Select_One_Jiao = SELECT_ONE_JIAO.NULL;
  _Is_Can_Down = false;
  /** The finger that holds the piece. */
  private finger?: number;
  private isWon = false;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }

  /**
   * The order matters: clear_Data creates the map that init_Box fills, the manager's init_Data
   * settles the level id that this scene's init_Data looks up, and boxes and pieces are built from
   * the level found there.
   */
  override start(): void {
    FangWuPinTu_Mgr.Instance.clear_Data();
    FangWuPinTu_Mgr.Instance.init_Data();
    this.init_Data();
    this.init_Box();
    this.init_Select();
    this.init_Show();
    this.start_Count_Down(data._Game_Time);
    Ad_Mgr.Instance.Show_My_Ad();
  }

  private init_Data(): void {
    const id = data._Select_Level_Id;
    const level = FangWuPinTu_Mgr.Instance.get_Level_Data(id);
    if (!level) throw new Error(`There is no level ${id}.`);
    this._Level_Data = level;
    this._Layer_Box = this._view.Layer_Box;
    this._Layer_Select = this._view.Layer_Select;
    this._Count_Down = this._view.lbl_Count_Down.get(Count_Down)!;
    this.set_Label_Param(this._view.lbl_Level, '关卡：{0}', id);
  }

  private init_Box(): void {
    const { row_count: rows, column_count: columns, box_list } = this._Level_Data;
    const board = this._Layer_Box;
    board.width = columns * pitch;
    board.height = rows * pitch;
    this._Box_Count_Need_Down = 0;
    for (let row = 1; row <= rows; row++)
      for (let column = 1; column <= columns; column++) {
        const kind: BOX_TYPE = box_list[row - 1][column - 1];
        const made = UI_Mgr.Instance.Get_UI(COMPONENTS.Box_One, bundle);
        made.name = `${row}_${column}`;
        board.add(made);
        const box = made.get(Box_One)!;
        box.init_Data(kind);
        box._Box_Pos_Index = [row, column];
        // The left neighbour has the index column - 2, because column counts from 1. If it is not
        // NULL the slope is 'right', otherwise 'left'; in column 1 the index is -1, which reads
        // undefined and so gives 'left'.
        if (kind === BOX_TYPE.JIAO_DOWN) box.set_Slope(box_list[row - 1][column - 2] ? 'right' : 'left');
        if (kind === BOX_TYPE.WALL)
          this._Set_Img(box._view.wall, `level/${this._Level_Data.id}/wall_${made.name}`, bundle);
        data._Map_All_Box_One!.set(made.name, box);
        this._Arr_Box_One.push(box);
        if (isFillable(kind)) this._Box_Count_Need_Down++;
      }
    board.get(Layout)!.layout();
    this._Set_Img(this._view.outline, `outline/${this._Level_Data.id}`, bundle);
  }

  private init_Select(): void {
    const { select_count: count } = this._Level_Data;
    for (let id = 1; id <= count; id++) {
      const made = UI_Mgr.Instance.Get_UI(COMPONENTS.Select_One, bundle);
      const piece = made.get(Select_One)!;
      this._Layer_Select.add(made);
      made.scale = small;
      assign(made, this.home(id));
      made.hitTest = (world) => this.holds(piece, world);
      piece.init_Data(id);
      Move_Mgr.On(
        made,
        this,
        this.on_Select_One_Touch_Start,
        this.on_Select_One_Touch_Move,
        this.on_Select_One_Touch_End,
        this.on_Select_One_Touch_End,
      );
    }
  }

  /** What to do is shown for a moment, unless the player knows already. */
  private init_Show(): void {
    const { img_Tips } = this._view;
    img_Tips.active = true;
    img_Tips.zIndex = 6666;
    tween(img_Tips)
      .delay(2)
      .to(2, { x: 0, y: 1000 })
      .call(() => this.hide_Show())
      .start();
  }
  private hide_Show(): void {
    this._view.img_Tips.active = false;
  }

  // ── The tray ──

  /** Each piece has a place of its own. */
  private get tray() {
    const count = this._Level_Data.select_count;
    // Seven pieces make 4 columns and 2 rows, nine make 3 by 3, ten make 4 columns and 3 rows.
    const columns = count === 9 || count <= 6 ? 3 : 4;
    const rows = Math.ceil(count / columns);
    const { width, height } = this._Layer_Select;
    return { columns, width: width / columns, height: height / rows, rows };
  }
  private home(id: number): Point {
    const { columns, rows, width, height } = this.tray;
    const row = Math.floor((id - 1) / columns);
    // A last row that is not full is centred. Of 5 pieces in 3 columns, number 4 is in row 1 with
    // inRow 2, so x is (0 - 0.5) * width and y is (0.5 - 1) * height.
    const inRow = Math.min(columns, this._Level_Data.select_count - row * columns);
    return { x: (((id - 1) % columns) - (inRow - 1) / 2) * width, y: ((rows - 1) / 2 - row) * height };
  }

  private rectOf({ _Id }: Select_One): Grid {
    return this._Level_Data.select_Rect[_Id - 1].rect;
  }

  /** In the tray its whole place, on the board its cells. */
  private holds(piece: Select_One, world: Point): boolean {
    const { node } = piece;
    const { x, y } = node.toLocal(world);
    if (node.parent === this._Layer_Select) {
      const { width, height } = this.tray;
      return Math.abs(x) * small < width / 2 && Math.abs(y) * small < height / 2;
    }
    // Here y grows upwards from the middle of the piece, while rows count down from its top edge.
    // Were the pitch 60 and the piece 120 high, y = 20 would give 40 / 60, so row 0, and y = -20
    // row 1. Outside the rect or on an empty cell the answer is false.
    const [row, column] = [(node.height / 2 - y) / pitch, (x + node.width / 2) / pitch].map(Math.floor);
    return Boolean(this.rectOf(piece)[row]?.[column]);
  }

  // ── Dragging ──

  on_Select_One_Touch_Start({ currentTarget, id }: TouchEvent): void {
    if (this._Select_One_Move || this.isWon) return;
    this._Select_One_Move = currentTarget.get(Select_One)!;
    this.finger = id;
    // Forgets the verdict of the last drag. A tap without a move therefore leaves _Is_Can_Down
    // false, and put_Down sends the piece home, even from the board.
    this.reset_Check();
    this.hide_Show();
    this._Select_One_Move.grip();
  }

  on_Select_One_Touch_Move({ id, location }: TouchEvent): void {
    const piece = this._Select_One_Move;
    if (!piece || id !== this.finger) return;
    const { node } = piece;
    // Read before the piece changes parent and scale, because glide starts the picture from the
    // old place and size.
    const [from, scale] = [node.worldPlace, node.scale];
    // True only on the first move of a drag: a piece from the tray still has another parent, and
    // one from the board has the zIndex 99 that put_Down gave it.
    const isLifted = node.parent !== this.node || node.zIndex !== 999;
    if (node.parent !== this.node) node.moveTo(this.node, 'local');
    node.scale = 1;
    node.zIndex = 999;
    const { x, y } = this.node.toLocal(location);
    assign(node, { x, y: y + lift });
    if (isLifted) {
      piece.set_Thick(true);
      piece.glide(from, scale, 0.1);
    }
    // Comes before the check, so that the boxes on which the piece itself lay count as free.
    this.clear_Select_Move_State();
    this.check_Tar_Box();
  }

  on_Select_One_Touch_End({ id }: TouchEvent): void {
    if (id === this.finger) this.put_Down();
  }

  /** Ends the drag where the piece is. */
  private put_Down(): void {
    const piece = this._Select_One_Move;
    if (!piece) return;
    this._Select_One_Move = undefined;
    this.finger = undefined;
    if (this._Is_Can_Down) this.snap(piece);
    else this.send_Home(piece);
    piece.node.zIndex = 99;
    if (piece._Arr_Down_Box_One.length) this.check_Success();
  }

  private snap(piece: Select_One): void {
    const { node } = piece;
    const from = node.worldPlace;
    const start = this._Start_Tar_Box_One!.node;
    const [boxWidth, boxHeight] = [data._Box_One_Width / 2, data._Box_One_Height / 2];
    const corner = this._Select_One_Jiao;
    const isLeft = corner === LEFT || corner === LEFT_TOP;
    const isTop = corner === TOP || corner === LEFT_TOP;
    // The left edge of the piece goes to the left edge of the start box: with a width of 120 the
    // centre is start.x + 60 - 30. If the left side begins in mid-box, the offset is 30 - 27 = 3
    // instead, and the edge lies 3 to the right of the box's middle.
    const x = start.x + node.width / 2 + (isLeft ? boxWidth - half : -boxWidth);
    // The same for the top edge, with y growing upwards: it lies at start.y + 30, or at start.y -
    // 3 if the top side begins in mid-box.
    const y = start.y - node.height / 2 - (isTop ? boxHeight - half : -boxHeight);
    node.worldPlace = this._Layer_Box.toWorld({ x, y });
    piece.set_Thick(false);
    piece.glide(from, 1, 0.1);
    piece._Arr_Down_Box_One = this._Arr_Select_Down_Box_One;
    this._Arr_Select_Down_Box_One = [];
    for (const box of piece._Arr_Down_Box_One) {
      box.set_Box_State(BOX_STATE.FULL);
      box.set_Is_Full(true);
      box.set_Box_Down_Type(box._Tar_Down_Type);
      box.update_Belong(piece);
    }
    Audio_Mgr.Instance.Play_Effect('fangxia', bundle);
    if (this.lies_Right(piece)) this.react('shengli');
  }
  /** Many pieces fit where the finished house has another one. */
  private lies_Right({ _Id }: Select_One): boolean {
    // Boxes count from 1 and at counts from 0, so box 3_2 matches [2, 1]. Without at the answer is
    // false. The piece stays where it is either way; only the reaction in snap depends on this.
    const [row, column] = this._Start_Tar_Box_One!._Box_Pos_Index;
    const { at } = this._Level_Data.select_Rect[_Id - 1];
    return row - 1 === at?.[0] && column - 1 === at[1];
  }

  private send_Home(piece: Select_One): void {
    const { node } = piece;
    const isRefused = this._Start_Tar_Box_One !== undefined;
    // put_Down has already cleared _Select_One_Move, so the piece must be passed; the default
    // would be undefined, and its boxes would stay full.
    this.clear_Select_Move_State(piece);
    this.clear_Arr_Down_Box_One_State();
    const [from, scale] = [node.worldPlace, node.scale];
    if (node.parent !== this._Layer_Select) {
      node.moveTo(this._Layer_Select, 'local');
      Audio_Mgr.Instance.Play_Effect(isRefused ? 'cuowu' : 'fangxia', bundle);
    }
    if (isRefused) this.react('shibai');
    node.scale = small;
    assign(node, this.home(piece._Id));
    piece.set_Thick(true);
    piece.glide(from, scale, 0.2);
  }

  /** Takes the piece off the boxes on which it lies. */
  clear_Select_Move_State(piece = this._Select_One_Move): void {
    if (!piece) return;
    for (const box of piece._Arr_Down_Box_One) {
      box.clear_Belong(piece);
      // More than one piece can lie in a box. It stays full while another is left there and takes
      // on that one's down type; with none left, undefined is passed.
      const lying = box._Arr_Belong_Select_Info.filter((one) => one !== undefined);
      box.set_Is_Full(lying.length > 0);
      box.set_Box_State(lying.length ? BOX_STATE.FULL : BOX_STATE.NORMAL);
      if (lying.length < 2) box.set_Box_Down_Type(lying[0]?.box_down_type);
    }
    piece._Arr_Down_Box_One = [];
  }

  clear_Arr_Down_Box_One_State(): void {
    for (const box of this._Arr_Select_Down_Box_One) this.clear_Box_State(box);
    this._Arr_Select_Down_Box_One = [];
  }
  clear_All_Box_State(): void {
    for (const box of this._Arr_Box_One) this.clear_Box_State(box);
  }
  /**
   * Takes back a preview colour without touching what is placed: a full box returns to FULL and
   * keeps its down type.
   */
  private clear_Box_State(box: Box_One): void {
    box.set_Box_State(box._Is_Full ? BOX_STATE.FULL : BOX_STATE.NORMAL);
    if (!box._Is_Full) box.set_Box_Down_Type();
  }

  // ── Placing ──

  private reset_Check(): void {
    this._Is_Can_Down = false;
    this._Select_One_Jiao = SELECT_ONE_JIAO.NULL;
    this._Arr_Select_Down_Box_One = [];
    this._Start_Tar_Box_One = undefined;
  }

  /** Finds the boxes under the held piece and whether it fits there. */
  check_Tar_Box(): void {
    this.reset_Check();
    this.clear_All_Box_State();
    const piece = this._Select_One_Move;
    if (!piece) return;
    const { width, height } = piece.node;
    const { x, y } = this._Layer_Box.toLocal(Node_Mgr.Instance.get_Native_To_World_Pos(piece.node));
    // Takes the first box, by rows and from the left, whose centre lies within the piece's
    // rectangle. For a piece 120 wide, that means centres less than 60 to either side of its
    // middle.
    const start = this._Arr_Box_One.find(
      ({ node }) => Math.abs(node.x - x) < width / 2 && Math.abs(node.y - y) < height / 2,
    );
    if (!start) return;
    this._Start_Tar_Box_One = start;
    const rect = this.rectOf(piece);
    const [row, column] = start._Box_Pos_Index;
    let [needed, fitting] = [0, 0];
    for (const [a, line] of rect.entries())
      for (const [b, cell] of line.entries()) {
        if (!cell) continue;
        // Counted before the checks below, so a cell that sticks out over the board or over a box
        // that cannot be filled keeps fitting below needed, and the piece is refused.
        needed++;
        const box = FangWuPinTu_Mgr.Instance.get_Box_One(row + a, column + b);
        if (!box || !isFillable(box._Box_Type)) continue;
        // A whole cell lies there already.
        if (box._Is_Full && !isHalf(box._Cur_Down_Type)) continue;
        if (fits(cell, box._Box_Type, box._Is_Full ? box._Cur_Down_Type : BOX_DOWN_TYPE.NULL)) fitting++;
        // Kept for snap, which makes it the box's down type. The box is listed even if the cell
        // does not fit, so that it turns red too.
        box._Tar_Down_Type = cell;
        this._Arr_Select_Down_Box_One.push(box);
      }
    this._Select_One_Jiao = cornerSides(rect);
    this._Is_Can_Down = fitting === needed;
    const look = this._Is_Can_Down ? BOX_STATE.GREEN : BOX_STATE.RED;
    for (const box of this._Arr_Select_Down_Box_One) box.set_Box_State(look);
  }

  private check_Success(): void {
    const { row_count } = this._Level_Data;
    const covered = this._Arr_Box_One.filter(({ _Box_Type, _Box_Pos_Index: [row], _Arr_Belong_Select_Info: lying }) => {
      const cells = lying.map((one) => one?.box_down_type ?? BOX_DOWN_TYPE.NULL);
      return _Box_Type !== BOX_TYPE.NULL && isCovered(cells, row, row_count);
    });
    // Pieces on the board hang on this.node, so an empty tray means that all of them are placed.
    if (this._Layer_Select.children.length || covered.length !== this._Box_Count_Need_Down) return;
    console.log('成功！！！');
    this.celebrate();
  }

  /** Cat and pig, who wait for their house, answer for a moment. */
  private react(motion: string): void {
    this._view.cast.get(Watchers)!.react(motion, !this.isWon);
  }

  /** The finished house is seen for a moment, without its seams; nothing else can happen meanwhile. */
  private celebrate(): void {
    // Set first, because it holds off further grips, the failed window and a tip that comes late
    // from an ad.
    this.isWon = true;
    this._Count_Down.Time_Stop();
    this.node.add(cover('done', undefined, { zIndex: 9000 }));
    const { x, y } = this._Layer_Box;
    const slips = node('slips', { x, y, scale: 1.8, zIndex: 8999 }, [component(Figure, { data: confetti })]);
    this.node.add(slips);
    slips.get(Figure)!.play('animation');
    this.react('shengli');
    const { house } = this._view;
    this._Set_Img(house, `tips/${this._Level_Data.id}`, bundle);
    tween(house).delay(0.1).to(0.12, { opacity: 255 }).start();
    tween(house).delay(0.1).to(0.14, { scale: 1.06 }, ease.quadOut).to(0.24, { scale: 1 }, ease.backOut).start();
    // The house has come to rest after 0.1 + 0.14 + 0.24 = 0.48 seconds, so it stands still for
    // about 0.6 before the window opens.
    this.scheduleOnce(() => this.show_Success(), 1.1);
  }

  // ── Clock, windows and results ──

  start_Count_Down(seconds: number): void {
    const clock = this._Count_Down;
    clock.Time_Begin(
      1,
      seconds,
      1,
      () => this.show_Failed(),
      () => {
        if (clock._Time_S <= 10) UI_Mgr.Instance.Node_Scale(clock.node, true, 0.14, 1, 1.4, 1);
      },
    );
  }
  /** A piece in the air is put down first, and may be the last one. */
  show_Failed(): void {
    this.put_Down();
    if (this.isWon) return;
    // What opened in the last moment had not stopped the clock yet. It would still lie there when more time is taken.
    for (const window of [UI._Pause, UI._AddTime_FangWuPinTu, UI._Tips_FangWuPinTu])
      Scene_Mgr.Instance.Scene_Handler(window)?.close();
    this.add_Child(SCENE._Failed_FangWuPinTu, bundle);
  }
  show_Success(): void {
    this.add_Child(SCENE._Success_FangWuPinTu, bundle);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    // Ends the drag first, so that no piece hangs in the air under the window that opens.
    this.put_Down();
    if (name === 'btn_Pause') this.add_Child(UI._Pause);
    else if (name === 'btn_AddTime') this.add_Child(UI._AddTime_FangWuPinTu, bundle);
    else Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, this, () => this.ocCallBack());
  }
  override ocCallBack(): void {
    // The ad may end after the scene was left or the house was finished, so both are checked
    // before the window opens.
    if (this.node.valid && !this.isWon) this.add_Child(UI._Tips_FangWuPinTu, bundle);
  }
}
