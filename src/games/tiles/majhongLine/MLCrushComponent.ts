/*
 * A tile that can be selected, turned face down, shaken, and removed with a shrinking tween. Its
 * id is split into type and value, and it remembers its cell in the grid. A removed tile stays as
 * a node outside the board, so resetInit can bring it back with a new kind.
 */
import { assign, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { tilePicture } from '../common/mahjong/art';
import { faceOfKind } from '../common/mahjong/MahjongLineUtil';
import { CrushState, PileTile } from '../common/mahjong/PileTile';
import type { GridCell } from './paths';

export class MLCrushComponent extends PileTile<string> {
  layerIndex = 0;
  /** The suit, or an honour's name. */
  crushType = '';
  /** The value; 0 for honours. */
  crushIndex = 0;
  private cell: GridCell = [0, 0];

  get selectNode(): Node {
    return this.node.child('select')!;
  }
  private get face(): Node {
    return this.node.child('face')!;
  }

  /** Without showing it, for deals that are only tried. */
  setKind(id: string): void {
    // An id such as a_5 gives type a and value 5; one without an underscore is all type, with
    // value 0.
    const [type, value = 0] = id.split('_');
    [this.crushId, this.crushType, this.crushIndex] = [id, type, Number(value)];
  }
  init(id: string): void {
    this.setKind(id);
    this.face.get(Sprite)!.picture = tilePicture(faceOfKind(id));
  }
  resetInit(id: string): void {
    // Comes first, since a hideNode tween still running would shrink the tile and carry it off
    // after the reset.
    stopTweens(this.node);
    this.init(id);
    this.curState = CrushState.InList;
    assign(this.node, { x: this.startX, y: this.startY, scale: 1 });
    this.showFace(true);
  }

  recordLineRow(line: number, column: number): void {
    this.cell = [line, column];
  }
  getRecordPos(): GridCell {
    return this.cell;
  }

  showSelect(on: boolean): void {
    this.selectNode.active = on;
  }
  hideTypeNode(): void {
    this.showFace(false);
  }
  hideNode(): void {
    // Set at once, so the tile counts as removed while it is still shrinking.
    this.curState = CrushState.Removed;
    tween(this.node)
      .to(0.3, { scale: 0 })
      .set({ x: -1000, y: -1000 })
      .call(() => this.showSelect(false))
      .start();
  }
  shakeNode(): void {
    // Ends on startX itself, so that shakes that overlap cannot leave the tile shifted.
    tween(this.node).by(0.05, { x: 3 }).by(0.05, { x: -3 }).repeat(3).set({ x: this.startX }).start();
  }

  private showFace(isShown: boolean): void {
    this.face.active = isShown;
    this.node.child('back')!.active = !isShown;
  }
}
