/*
 * Keeps the state of one box on the board and shows it by switching prepared layers on and off.
 * The node names in the prefab are the keys of the tables here, so both have to change together.
 * Besides its looks a box remembers which pieces lie on it, in two slots that fill from the front.
 * The code that places pieces sets the cell type first and then calls update_Belong(), which
 * copies that type into the slot.
 */
import { white } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { component, type Node, node, type Picture, pictureNode, prefab, Sprite, sprite } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { type BoxLook, boxPicture } from './art';
import { BOX_DOWN_TYPE, BOX_STATE, BOX_TYPE } from './FangWuPinTu_Data';
import { isCornerBox } from './rules';
import type { Select_One } from './Select_One';

/** A piece that lies on a box, and what it put there. */
interface Lying {
  id: number;
  box_down_type: number;
}

const { LEFT_TOP, TOP, RIGHT_TOP, LEFT, LEFT_BOTTOM, RIGHT, RIGHT_BOTTOM, BOTTOM } = BOX_TYPE;
/**
 * A corner belongs to two sides: LEFT_TOP shows both the top and the left bar.
 */
const edges: Readonly<Record<string, readonly BOX_TYPE[]>> = {
  bian_Top: [LEFT_TOP, TOP, RIGHT_TOP],
  bian_Left: [LEFT_TOP, LEFT, LEFT_BOTTOM],
  bian_Right: [RIGHT_TOP, RIGHT, RIGHT_BOTTOM],
  bian_Bottom: [LEFT_BOTTOM, BOTTOM, RIGHT_BOTTOM],
};
const { NORMAL, BLUE, GREEN, RED, FULL } = BOX_STATE;
/**
 * A full box looks like one at rest, because the piece on it is what one sees.
 */
const looks: Readonly<Record<string, readonly BOX_STATE[]>> = {
  normal: [NORMAL, FULL],
  blue: [BLUE],
  green: [GREEN],
  red: [RED],
};

/** One box of the board. Up to two pieces lie on it, each with half a cell. */
export class Box_One extends Scene_Base {
  override _sceneName = 'Box_One';
  _Box_Type = BOX_TYPE.NORMAL;
  _Box_State = BOX_STATE.NORMAL;
  /** Row and column, from 1 on. */
  _Box_Pos_Index: readonly [row: number, column: number] = [0, 0];
  _Cur_Down_Type: number = BOX_DOWN_TYPE.NULL;
  _Tar_Down_Type: number = BOX_DOWN_TYPE.NULL;
  /**
   * 0 marks a free slot, so no piece may have the id 0. The slots match those of
   * _Arr_Belong_Select_Info.
   */
  _Arr_Id_Belong_Select_One: [number, number] = [0, 0];
  _Arr_Belong_Select_Info: [Lying?, Lying?] = [];
  _Is_Full = false;

  init_Data(kind = BOX_TYPE.NORMAL): void {
    this._Arr_Id_Belong_Select_One = [0, 0];
    this._Arr_Belong_Select_Info = [];
    this.set_Box_Type(kind);
    this.set_Box_State();
    this.set_Box_Down_Type();
  }

  set_Box_Type(kind = BOX_TYPE.NORMAL): void {
    this._Box_Type = kind;
    const isBox = kind !== BOX_TYPE.NULL;
    this.show('Layer_Bian', isBox);
    // Corner boxes go without the full ground; JIAO_DOWN gets a layer of its own instead.
    this.show('Layer_Bg', isBox && !isCornerBox(kind));
    this.show('jiao_Down', kind === BOX_TYPE.JIAO_DOWN);
    this.show('wall', kind === BOX_TYPE.WALL);
    for (const [name, kinds] of Object.entries(edges)) this.show(name, kinds.includes(kind));
  }
  set_Box_State(look = BOX_STATE.NORMAL): void {
    this._Box_State = look;
    for (const [name, states] of Object.entries(looks)) this.show(name, states.includes(look));
  }
  set_Box_Down_Type(cell: number = BOX_DOWN_TYPE.NULL): void {
    this._Cur_Down_Type = cell;
  }
  set_Is_Full(flag = false): void {
    this._Is_Full = flag;
  }

  /** The upper corner that a half box lacks, under a slope of the roof. */
  set_Slope(slope: 'left' | 'right'): void {
    // Only the pictures are exchanged; which layers are visible is still decided by the type and
    // state.
    for (const [name, look] of Object.entries(overlays))
      this._view[name].get(Sprite)!.picture = boxPicture(look, slope);
  }

  update_Belong({ _Id }: Select_One): void {
    const slot = this._Arr_Id_Belong_Select_One.indexOf(0);
    // With both slots taken a third piece is not recorded.
    if (slot < 0) return;
    this._Arr_Id_Belong_Select_One[slot] = _Id;
    this._Arr_Belong_Select_Info[slot] = { id: _Id, box_down_type: this._Cur_Down_Type };
  }
  /** A piece that is left alone moves to the first slot, which is the one that counts. */
  clear_Belong({ _Id }: Select_One): void {
    // Empty slots are dropped along with the piece, so ids [1, 2] without piece 1 become [2, 0].
    // _Cur_Down_Type and _Is_Full are left as they are, for the caller to set.
    const left = this._Arr_Belong_Select_Info.filter((lying) => lying && lying.id !== _Id);
    this._Arr_Belong_Select_Info = [left[0], left[1]];
    this._Arr_Id_Belong_Select_One = [left[0]?.id ?? 0, left[1]?.id ?? 0];
  }

  private show(name: string, shown: boolean): void {
    this._view[name].active = shown;
  }
}

const overlays: Readonly<Record<string, BoxLook>> = { jiao_Down: 'ground', blue: 'blue', green: 'green', red: 'red' };

/** The house's white rim, a bar on each outer side. */
const bar = (upright: boolean): Picture =>
  drawing(`house rim ${upright}`, [0, 0, upright ? 6 : 66, upright ? 66 : 6], () =>
    rect(0, 0, upright ? 6 : 66, upright ? 66 : 6, 3, white),
  );
/**
 * A box reaches 30 from its middle and a bar is 6 thick, so at 34 the bar covers 31 to 37, just
 * outside. Those with an x other than 0 are the upright ones.
 */
const rims: readonly (readonly [name: string, x: number, y: number])[] = [
  ['bian_Top', 0, 34],
  ['bian_Left', -34, 0],
  ['bian_Right', 34, 0],
  ['bian_Bottom', 0, -34],
];

const layer = (name: string, look: BoxLook): Node => pictureNode(name, boxPicture(look), { active: false });

/**
 * Later children are drawn over earlier ones, so the coloured layers cover the ground. Everything
 * that depends on type or state starts hidden until init_Data() is called, and the wall's sprite
 * has no picture yet.
 */
export const boxPrefab = prefab('Box_One', () =>
  node('Box_One', { size: [60, 60] }, [
    component(Box_One),
    node(
      'Layer_Bian',
      {},
      rims.map(([name, x, y]) => pictureNode(name, bar(x !== 0), { x, y, active: false })),
    ),
    layer('Layer_Bg', 'ground'),
    layer('jiao_Down', 'ground'),
    // Nothing lies over a box at rest.
    node('normal'),
    layer('blue', 'blue'),
    layer('green', 'green'),
    layer('red', 'red'),
    node('wall', { active: false }, [sprite(undefined, { fit: true })]),
  ]),
);
