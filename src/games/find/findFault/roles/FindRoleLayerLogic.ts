/*
 * Lets a finger slide one band of the figure through its pictures. initLayerNode has to come
 * first: it lays the pictures out as cells side by side and hooks the touches. A long enough swipe
 * then starts layerMove, which shifts the cells, takes one round to the other end and tells the
 * app with moveEnd. The layer node itself stays put during a slide, so touch positions in its
 * space can be compared.
 */
import { App } from '../../../../core/app/App';
import {
  assign,
  Component,
  ease,
  type Node,
  type Picture,
  type Point,
  Sprite,
  stage,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { isTap } from '../../../../kits/input/isTap';
import { sayWish } from '../../../../kits/screen/nudge';

export const moveEnd = 'moveEnd';
export interface MoveEnd {
  spriteIndex: number;
  layerId: string;
}

const swipe = 50;

/** One band of a figure: a strip of pictures that slides round, one picture a swipe. */
export class FindRoleLayerLogic<Shown = Picture> extends Component {
  moveTime = 0.5;
  moveWidth = 0;
  currIndex = 0;
  isMoving = false;
  touchStart = false;
  lastTouchPos?: Point;
  private finger?: number;

  initLayerNode(pictures: readonly Shown[], width: number, height: number, isRandom: boolean): void {
    const { node: layer } = this;
    const [template] = layer.children;
    this.moveWidth = width;
    for (let k = 0; k < pictures.length; k++) {
      const cell = k ? template.clone() : template;
      assign(cell, { x: k * width, width, height });
      this.fillCell(cell, pictures, k);
      if (k) layer.add(cell);
    }
    layer.width = pictures.length * width;
    layer.on('start', this.touchLayerStart, this);
    layer.on('move', this.touchLayerMove, this);
    layer.on('end', this.touchLayerEnd, this);
    layer.on('cancel', this.touchLayerEnd, this);
    this.currIndex = isRandom ? Math.floor(stage.random() * pictures.length) : 0;
    layer.x = -this.currIndex * width;
    // At rest a cell must lie on either side of the one in view, or a slide would bring in a gap;
    // that takes at least three pictures. Starting at the first of four that are 400 wide, the
    // last goes from 1200 to -400.
    if (this.currIndex === 0) this.updateNodePos(true);
    if (isRandom && this.currIndex === pictures.length - 1) this.updateNodePos(false);
  }

  getCurrIndex(): number {
    return this.currIndex;
  }

  touchLayerStart({ id, location }: TouchEvent): void {
    // A second finger, or a touch during a slide, is ignored.
    if (this.isMoving || this.touchStart) return;
    this.touchStart = true;
    this.finger = id;
    this.lastTouchPos = this.node.toLocal(location);
  }
  touchLayerMove({ id, location }: TouchEvent): void {
    if (this.isMoving || !this.touchStart || id !== this.finger) return;
    const [{ x, y }, from] = [this.node.toLocal(location), this.lastTouchPos!];
    if (Math.hypot(x - from.x, y - from.y) <= swipe) return;
    // Only x decides the way, so an upright swipe slides the band too, to the right if x has not
    // changed.
    this.layerMove(x >= from.x ? 'right' : 'left');
    // The next picture needs a new touch, however far this one goes on.
    this.touchStart = false;
  }
  touchLayerEnd(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    // The arrows on the band look as if they were keys.
    if (this.touchStart && isTap(event)) sayWish(this.node.children[this.currIndex], '滑一滑');
    this.touchStart = false;
  }

  layerMove(direction: 'left' | 'right'): void {
    const isLeft = direction === 'left';
    this.isMoving = true;
    // At once: who is asked meanwhile answers with what comes into view.
    this.updateIndex(isLeft);
    // By a distance, not to a place: the wrap may come in the step in which the slide ends.
    const x = isLeft ? -this.moveWidth : this.moveWidth;
    for (const cell of this.node.children) tween(cell).by(this.moveTime, { x }, ease.smooth).start();
    this.scheduleOnce(() => {
      // The cell farthest out goes to the side the cells came from, so that a further slide the
      // same way finds a neighbour there.
      this.updateNodePos(!isLeft);
      this.isMoving = false;
      const data: MoveEnd = { spriteIndex: this.currIndex, layerId: this.node.name };
      App.inst.dispatchEventWith(moveEnd, data);
    }, this.moveTime);
  }

  updateIndex(forward: boolean): void {
    const count = this.node.children.length;
    // Going back adds count - 1, so the index never drops below zero: 0 of 4 becomes 3.
    this.currIndex = (this.currIndex + (forward ? 1 : count - 1)) % count;
  }

  /** Takes the cell at one end round to the other. */
  updateNodePos(toLeft: boolean): void {
    // Sorts a copy: the children themselves must stay in the order of the pictures, since
    // currIndex is also used to find the cell in view.
    const cells = [...this.node.children].sort((a, b) => a.x - b.x);
    const [first, last] = [cells[0], cells.at(-1)!];
    if (toLeft) last.x = first.x - this.moveWidth;
    else first.x = last.x + this.moveWidth;
  }

  protected fillCell(cell: Node, pictures: readonly Shown[], k: number): void {
    cell.children[0].get(Sprite)!.picture = pictures[k] as Picture;
  }
}
