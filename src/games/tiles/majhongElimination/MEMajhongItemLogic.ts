/*
 * One tile of the heap, with an upright and a tilted picture of which one is shown at a time. The
 * stage sets its kind through init, switches it upright on its way to the bar, and sends it home
 * when a move is undone.
 */
import { assign, type Node, Sprite } from '../../../engine';
import { Outline } from '../../../kits/shapes/outline';
import { tilePicture } from '../common/mahjong/art';
import { faceOfKind } from '../common/mahjong/MahjongLineUtil';
import { PileTile } from '../common/mahjong/PileTile';

/** A tile leans to the right. */
const corners = [
  { x: -37, y: 54 },
  { x: 53, y: 54 },
  { x: 39, y: -52 },
  { x: -51, y: -52 },
];

/** Lies tilted on the board, and stands upright in the bar. */
export class MEMajhongItemLogic extends PileTile<string> {
  layerIndex = 0;
  /** Small boards have large tiles. */
  boardScale = 1;

  get shuNode(): Node {
    return this.node.child('shu')!;
  }
  get xieNode(): Node {
    return this.node.child('xie')!;
  }
  get outline(): Outline {
    return new Outline(this.node, corners);
  }

  init(id: string): void {
    this.crushId = id;
    this.shuNode.get(Sprite)!.picture = tilePicture(faceOfKind(id));
    this.xieNode.get(Sprite)!.picture = tilePicture(faceOfKind(id), 'tilted');
    this.showXieState();
  }
  showShuState(): void {
    this.show(true);
  }
  showXieState(): void {
    this.show(false);
  }
  goHome(): void {
    assign(this.node, { x: this.startX, y: this.startY, angle: 0, scale: this.boardScale });
    this.showXieState();
  }

  /**
   * Switching the picture also drops the shade, so whoever calls this while the tile lies covered
   * has to refresh the masks afterwards, as backOne and comeToRest do.
   */
  private show(isUpright: boolean): void {
    this.shuNode.active = isUpright;
    this.xieNode.active = !isUpright;
    this.maskNode.active = false;
  }
}
