import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type Point, Sprite, type TouchEvent, type Tween, tween } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { DragToPlace } from '../../../kits/input/DragToPlace';
import { TapCounter } from '../../../kits/input/TapCounter';
import { nudge } from '../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../kits/screen/refusal';
import { openings } from './flow';
import { noCell, side, TubeItemInitRotaType, TubeItemRotaType, TubeItemType, TubeOutDirType } from './TubeDef';

type TouchCallback = (event: TouchEvent, item: TubeItemLogic) => void;

/** Start and range of the water's fill, laid out like `openings`: by shape, orientation and the side of entry. */
// biome-ignore format: a table
const fills = [
  [[[0, 1], [1, -1]], [[0, 1], [1, -1]]],
  [[[0.25, 0.5], [-0.5, -0.75]], [[0.5, 0.75], [-0.25, -0.5]], [[0, -0.25], [0.75, 1]], [[-0.75, -1], [0, 0.25]]],
];
export const fillSeconds = 0.3;

/** A pipe: dragged to a cell, turned by a double tap. Its child "turns" holds one look for each orientation. */
export class TubeItemLogic extends DragToPlace {
  curTubeItemRotaType = TubeItemRotaType.不可旋转;
  curTubeItemType = TubeItemType.双向;
  isCanNotMove = false;
  curItemPos = noCell;
  isCanRota = true;
  inTubeDir = TubeOutDirType.None;
  outTubeDir = TubeOutDirType.None;
  touchMoveCallback?: TouchCallback;
  touchEndCallback?: TouchCallback;

  private _curRotaType = TubeItemInitRotaType.None;
  private originPos: Point = { x: 0, y: 0 };
  private isOfTray = false;
  private readonly taps = new TapCounter('fromFirst');
  private motion?: Tween;

  get curRotaType(): TubeItemInitRotaType {
    return this._curRotaType;
  }
  set curRotaType(rota: TubeItemInitRotaType) {
    this._curRotaType = rota;
    if (this.loaded) this.showRota();
  }
  private get looks(): Node {
    return this.node.child('turns')!;
  }

  override onLoad(): void {
    super.onLoad();
    this.originPos = this.home;
    this.isOfTray = this.curItemPos === noCell;
    this.isCanRota = this.curTubeItemRotaType !== TubeItemRotaType.不可旋转;
    this.showRota();
  }
  override onEnable(): void {
    if (this.isCanNotMove) this.listenTo(this.node, 'start', this.sayFixed);
    else super.onEnable();
  }

  setTouchCallback(onMove: TouchCallback, onEnd: TouchCallback): void {
    this.touchMoveCallback = onMove;
    this.touchEndCallback = onEnd;
  }
  getCurItemPos() {
    return this.curItemPos;
  }
  getTubeType(): TubeItemType {
    return this.curTubeItemType;
  }

  changePos({ x, y }: Point, cell?: number): void {
    this.home = { x, y };
    this.goHome();
    if (cell !== undefined) this.curItemPos = DataUtil.getMatrixXY(side, cell);
  }
  /**
   * Back to where it was lifted: another pipe may lie by now where it was at first. Only the tray keeps the places of
   * its pipes, which go there when they are let go off the wall.
   */
  resetPos(isOffWall: boolean): void {
    if (isOffWall && this.isOfTray) {
      this.home = this.originPos;
      this.curItemPos = noCell;
    }
    this.goHome(0.12);
  }

  /** No finger moves or turns it any more. Held, it goes back to where it was lifted. */
  close(): void {
    this.canDrag = false;
    if (this.isDragging) this.goHome(0.12);
  }

  clickDouble(): void {
    if (!this.isCanRota) {
      this.settle({ angle: 10 });
      return;
    }
    this.curRotaType = (this.curRotaType % this.looks.children.length) + 1;
    PlaySoundMgr.playSound('cha');
    this.settle({ angle: -90 });
    if (this.curTubeItemRotaType !== TubeItemRotaType.可旋转1次) return;
    this.isCanRota = false;
    this.node.child('badge')!.active = false;
  }

  showWaterInOut(): void {
    const [type, turn] = [this.curTubeItemType, this.curRotaType - 1];
    const [from, range] = fills[type][turn][openings[type][turn].indexOf(this.inTubeDir)];
    const water = this.looks.children[turn].children[0].get(Sprite)!;
    water.from = from;
    tween(water, this).to(fillSeconds, { range }).start();
  }

  protected override onGrab(): void {
    this.settle({ scale: 1.14 });
  }
  protected override onDrag(event: TouchEvent): void {
    this.touchMoveCallback?.(event, this);
  }
  protected onDrop(event: TouchEvent): void {
    this.touchEndCallback?.(event, this);
    this.settle({ scale: 1.14 });
  }
  protected override onTap(event: TouchEvent): void {
    if (event.interrupted) return;
    if (this.taps.tap(event)) this.clickDouble();
    else if (this.isCanRota) nudge(this.node, { angle: -16 }, '双击');
    else nudge(this.node, { y: 14 }, '拖一拖');
  }

  private sayFixed(event: TouchEvent): void {
    if (this.canDrag) sayUntilTouch(LevelRoot.inst.root, this.node.worldPlace, '灰色管道不能动', event);
  }
  private showRota(): void {
    for (const [i, look] of this.looks.children.entries()) look.active = i === this.curRotaType - 1;
  }

  /** The picture springs back to rest from this pose. */
  private settle(pose: { angle?: number; scale?: number }): void {
    const rest = { angle: 0, scale: 1 };
    this.motion?.stop();
    assign(this.looks, rest, pose);
    this.motion = tween(this.looks).to(0.18, rest, ease.backOut).start();
  }
}
