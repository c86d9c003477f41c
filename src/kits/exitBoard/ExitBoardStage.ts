import { tone, white } from '../../art/drawing/palette';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import {
  assign,
  Component,
  ease,
  Label,
  type Node,
  type Point,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../engine';
import { MainUIUtils } from '../../flow/levels/MainUIUtils';
import type { Cell } from '../grids/cells';
import type { Kinds } from './floor';
import { PackContainerBoxBase } from './PackContainerBoxBase';
import { TCGridMap } from './TCGridMap';

/** A piece on the grid. Its node's first child is its look. */
export class GridPiece extends Component {
  type = 0;
  /** Its way out, while it has one. */
  path?: Cell[];

  /** Answers a tap that can't move it. */
  wobble(): void {
    const [look] = this.node.children;
    tween(look).to(0.05, { angle: 9 }).to(0.1, { angle: -9 }).to(0.05, { angle: 0 }).start();
  }
}

export interface Placed<Item> {
  item: Item;
  row: number;
  col: number;
}

/** A stage whose pieces leave a grid for holding boxes. All its layers share the space of its node. */
export abstract class ExitBoardStage<Item extends GridPiece> extends Component {
  items: (Item | undefined)[][] = [];
  itemBoxes: PackContainerBoxBase<Item>[] = [];
  /** The kinds still to deal, front first. */
  itemTypeArr: number[] = [];
  map!: TCGridMap;
  protected countLabel!: Label;
  private remaining = 0;

  get remainItemCount(): number {
    return this.remaining;
  }
  set remainItemCount(count: number) {
    this.remaining = count;
    this.refreshLabel();
  }

  override onLoad(): void {
    this.map = this.node.first(TCGridMap)!;
    this.itemBoxes = this.node.child('boxRoot')!.all(PackContainerBoxBase<Item>);
    this.countLabel = this.node.child('countLabel')!.first(Label)!;
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
  }

  abstract onTouchStart(event: TouchEvent): void;
  abstract refreshLabel(): void;

  /** What is on the grid, rows first. */
  get placed(): Placed<Item>[] {
    return this.items.flatMap((line, row) => line.flatMap((item, col) => (item ? { item, row, col } : [])));
  }
  get kinds(): Kinds {
    return this.items.map((line) => line.map((item) => item?.type));
  }
  /** The kinds in the boxes, in their order. */
  get held(): number[] {
    return this.itemBoxes.flatMap(({ item }) => item?.type ?? []);
  }
  get openBoxCount(): number {
    return this.itemBoxes.filter(({ isLock }) => !isLock).length;
  }

  getEmptyBoxIndex(): number {
    return this.itemBoxes.findIndex(({ isLock, item }) => !isLock && !item);
  }
  isBoxesFull(): boolean {
    return this.getEmptyBoxIndex() < 0;
  }
  hasLockBox(): boolean {
    return this.itemBoxes.some(({ isLock }) => isLock);
  }
  /** −1: the first that is locked. */
  unlockBox(index = -1): void {
    const box = index < 0 ? this.itemBoxes.find(({ isLock }) => isLock) : this.itemBoxes[index];
    if (!box) return;
    box.isLock = false;
    tween(box.node).to(0.1, { scale: 1.2 }).to(0.2, { scale: 1 }, ease.backOut).start();
  }
  onGameRevive(): void {
    this.unlockBox();
  }

  protected pieceUnder(world: Point): Placed<Item> | undefined {
    return this.placed.find(({ item }) => item.node.holds(world));
  }
  protected placeOf(target: Node): Point {
    return this.node.toLocal(target.worldPlace);
  }
  /** Whatever the piece was doing ends here. */
  protected settle(piece: Node): void {
    stopTweens(piece);
    piece.scale = 1;
    piece.opacity = 255;
  }
  protected moveToCellPos(piece: Node, row: number, col: number, seconds = 0): void {
    const place = this.placeOf(this.map.cells[row][col].node);
    this.settle(piece);
    if (seconds) tween(piece).to(seconds, place).start();
    else assign(piece, place);
  }
  protected getPathPoses({ path = [] }: Item, destination: Node): Point[] {
    return [...path.slice(1).map(({ x, y }) => this.map.cells[x][y].node), destination].map((to) => this.placeOf(to));
  }

  /** Gives every piece its way out, or none. */
  protected updateMap(): void {
    for (const [row, line] of this.items.entries())
      for (const [col, item] of line.entries()) this.map.setWalkable(row, col, !item);
    for (const { item, row, col } of this.placed) item.path = this.map.findShortestOutPath(row, col);
  }

  /** The boxes are full, and blush to show it. */
  protected fail(): void {
    for (const { node, item } of this.itemBoxes)
      if (item) tween(node.children[0]).to(0.2, { color: tone.berry.base }).to(0.2, { color: white }).repeat(3).start();
    const offer = { hideTitle: true, text: '无可放置空格，是否复活并加一个格子' };
    if (this.hasLockBox()) MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, offer));
    else MainUIUtils.showGameFail(1);
  }
}
