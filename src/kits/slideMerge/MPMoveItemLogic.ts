import { assign, Component, type Label, type Sprite } from '../../engine';
import type { Cell } from '../grids/cells';
import { cellSize, faceLayout, letterEdge, titleSize } from './art';
import type { BlockFace } from './BlockFace';
import type { LevelInfo } from './MathProblemGameLogic';

/** A block as it stood before a swipe. */
export interface BlockRecord {
  readonly itemPos: Cell;
  readonly itemLevel: number;
  readonly levelMatix: Cell;
  /** False once it has merged into another. */
  readonly isShow: boolean;
}

/** One block: its level, the cells it covers, and the pictures that go with them. */
export default class MPMoveItemLogic extends Component {
  currLevelNum = 1;
  /** Lines and columns. */
  itemMatix: Cell = { x: 0, y: 0 };
  /** The top left cell. */
  currPos: Cell = { x: 0, y: 0 };
  baseWidth: number = cellSize.width;
  baseHeight: number = cellSize.height;
  levelBg!: Sprite;
  levelName!: Sprite;
  title!: Label;
  face!: BlockFace;

  getItemMatix(): Cell {
    return this.itemMatix;
  }
  getCurrPos(): Cell {
    return this.currPos;
  }
  setCurrPos({ x, y }: Cell): void {
    this.currPos = { x, y };
  }
  getCurrLevelNum(): number {
    return this.currLevelNum;
  }

  /** Becomes the next level in its place. */
  upGradeLevelNoUp(info: LevelInfo): void {
    this.currLevelNum++;
    this.wear(info);
  }
  /** Becomes the next, larger level, whose top left cell may be another one. */
  upGradeLevelWithUp(info: LevelInfo, pos: Cell): void {
    this.currLevelNum++;
    this.setCurrPos(pos);
    this.wear(info);
  }
  /** Goes back to what it was. */
  resetlevel({ itemLevel, itemPos }: BlockRecord, info: LevelInfo): void {
    this.currLevelNum = itemLevel;
    this.setCurrPos(itemPos);
    this.wear(info);
  }

  /** Takes the size and the pictures of a level. */
  wear({ levelBg, levelName, levelMatix, title, isLast }: LevelInfo): void {
    this.itemMatix = levelMatix;
    const size = { width: this.baseWidth * levelMatix.y, height: this.baseHeight * levelMatix.x };
    assign(this.node, size);
    assign(this.levelBg.node, size);
    this.face.settle();
    this.levelBg.picture = levelBg;
    this.levelName.picture = levelName;
    const { icon, title: place } = faceLayout(levelMatix);
    assign(this.levelName.node, { x: icon.x, y: icon.y, width: icon.size, height: icon.size });
    this.set_Img_Scale(levelName.name);
    this.title.text = title;
    this.title.size = titleSize(title, place);
    this.title.cut = letterEdge(this.currLevelNum, isLast);
    assign(this.title.node, { x: place.x, y: place.y });
  }

  /** Pictures of whole books are drawn smaller than the others. */
  set_Img_Scale(name = ''): void {
    this.levelName.node.scale = /[一二]本/.test(name) ? 1.5 : 1;
  }
}
