import { tone } from '../../../art/drawing/palette';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { assign, Label, type Node, type TouchEvent } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { swipeDirection } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { sayWish } from '../../../kits/screen/nudge';
import { RDCarLogic } from './RDCarLogic';
import { RDMapGridItem } from './RDMapGridItem';
import { RDMapNode } from './RDMapNode';
import { ways } from './things';

const swipeLength = 50;
/** So few steps are shown in red. */
const fewSteps = 2;

/** Every swipe moves the car one cell and costs a step; all houses have to go before the steps are spent. */
export class ReasonableDemolitionGameLogic extends GameLogicBase {
  clickNum = 10;
  @autoFindNode('clickInput') clickInput!: Node;
  @autoFindNode('gameNode') gameNode!: Node;
  private gridMap: (RDMapGridItem | undefined)[][] = [];
  private mapLogic!: RDMapNode;
  private carLogic!: RDCarLogic;
  private isCanTouch = true;
  /** It has been stuck once. */
  private isLastGameOver = false;
  private readonly finger = new FirstFinger();
  /** One stroke is one move, however far it goes on. */
  private hasMoved = false;

  override onLoad(): void {
    super.onLoad();
    this.mapLogic = this.node.first(RDMapNode)!;
    this.carLogic = this.node.first(RDCarLogic)!;
    this.initMapGrid();
    this.setClickNum(this.clickNum);
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.gameNode.on(type, this.onTouch, this);
  }
  /** Before the first swipe can come, or the car would be put back in mid-move. */
  override start(): void {
    this.initCarInfo();
  }

  private initMapGrid(): void {
    const { node, line, row } = this.mapLogic;
    const cells = node.all(RDMapGridItem);
    for (const [i, cell] of cells.entries()) cell.node.zIndex = 2 * i;
    const present = cells.map((cell) => (cell.isHide ? undefined : cell));
    this.gridMap = Array.from({ length: line }, (_, r) => present.slice(r * row, (r + 1) * row));
  }
  private initCarInfo(): void {
    const [car, map] = [this.carLogic.node, this.mapLogic.node];
    const { x: row, y: column } = this.carLogic.getCurrPos();
    const { x, y } = this.gridMap[row][column]!.node;
    car.moveTo(map, 'local');
    assign(car, { x, y, zIndex: 2 * map.children.length });
  }
  private setClickNum(steps: number): void {
    this.clickNum = steps;
    const counter = this.node.first(Label)!;
    counter.text = `剩余步数:${steps}`;
    if (steps <= fewSteps) counter.color = tone.berry.base;
  }
  private setCanTouch(can: boolean): void {
    this.isCanTouch = can;
    this.clickInput.active = !can;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.hasMoved = false;
    // Too short, or a tap: the car waits for a swipe.
    const isOver = event.type === 'end' || event.type === 'cancel';
    if (isOver && !event.interrupted && !this.hasMoved && this.isCanTouch) sayWish(this.carLogic.node, '滑一滑');
    if (event.type !== 'move' || this.hasMoved || !this.isCanTouch) return;
    if (distance(event.startLocation, event.location) <= swipeLength) return;
    this.hasMoved = true;
    this.setCanTouch(false);
    this.checkCarMove(...ways[swipeDirection(event.startLocation, event.location)]);
  }
  /** Where there is no cell, the car works on its own one. */
  private checkCarMove(rows: number, columns: number): void {
    const { x, y } = this.carLogic.getCurrPos();
    const [row, column] = this.gridMap[x + rows]?.[y + columns] ? [x + rows, y + columns] : [x, y];
    this.carLogic.carMove(row, column, this.gridMap[row][column]!, () => this.carMoveEnd());
  }
  private carMoveEnd(): void {
    this.setCanTouch(true);
    this.setClickNum(this.clickNum - 1);
    const houses = this.gridMap.flat().flatMap((cell) => cell?.getHouseLayer() || []);
    if (!houses.length) this.end(true);
    else if (this.clickNum <= 0) this.end(false);
    else this.checkGameOver(houses);
  }
  private checkGameOver(houses: number[]): void {
    if (houses.some((storeys) => storeys <= this.carLogic.getMaxLayer())) return;
    for (const cell of this.gridMap.flat()) if (cell?.getHouseLayer()) cell.getHouseLogic()!.defy();
    if (this.isLastGameOver) this.end(false);
    this.isLastGameOver = true;
  }
  private end(win: boolean): void {
    // A finger that is still down would drive on.
    this.isCanTouch = false;
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
