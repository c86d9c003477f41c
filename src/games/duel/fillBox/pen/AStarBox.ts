import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, type Point, type TouchEvent } from '../../../../engine';
import { placesOf } from '../../../../kits/drawing/StrokeRecorder';
import { FillBoxComOld } from '../../../../kits/grids/FillBoxComOld';
import { CellLayout, childUnder, indexUnder } from '../../../../kits/grids/underFinger';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { isDrag } from '../../../../kits/input/isTap';
import { announce } from '../../common/turns/announce';
import { AStarEventDef } from './AStarDef';

export class AStarBoxNode extends Component {
  touchEnable = true;
  /** The player has filled it. */
  isTag = false;

  fill(): void {
    if (this.isTag || !this.touchEnable) return;
    this.isTag = true;
    announce(AStarEventDef.AddObscale, this.node.worldPlace);
  }
}

/** The cells, which a finger fills as it passes. */
export class AStarBox extends FillBoxComOld {
  /** The cells that take no obstacle. */
  untouchable: readonly number[] = [];
  private isListening = true;
  private readonly finger = new FirstFinger();
  /** The finger has gone farther than a tap slides; then it may also come back. */
  private isStroke = false;

  _createBox(): void {
    this._createCommonBox();
    const layout = new CellLayout(this.line, this.row, this.node.width / this.row);
    for (const [i, cell] of layout.cells.entries()) {
      const node = assign(this.node.children[i], layout.middleOf(cell));
      node.get(AStarBoxNode)!.touchEnable = !this.untouchable.includes(i);
    }
  }

  override onLoad(): void {
    super.onLoad();
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.paint, this);
  }

  closeTouchListen(): void {
    this.isListening = false;
  }
  /** x is the column, y the row. */
  getAStarPosByCCPos(world: Point): Point | undefined {
    const index = indexUnder(this.node, world, 'first');
    return index < 0 ? undefined : { x: index % this.row, y: Math.floor(index / this.row) };
  }
  convertAStarPosToCCPos({ x, y }: Point): Point {
    return this.node.children[y * this.row + x].worldPlace;
  }

  private paint(event: TouchEvent): void {
    if (!this.finger.leads(event) || !this.isListening) return;
    this.isStroke = event.type !== 'start' && (this.isStroke || isDrag(event));
    if (event.type === 'start') PlaySoundMgr.playSound('click');
    // A fingertip that rolls over a border has tapped one cell: the stock is just enough.
    else if (event.type !== 'move' || !this.isStroke) return;
    // The last obstacle in stock ends it, wherever the finger is by then.
    for (const place of placesOf(event))
      if (this.isListening) childUnder(this.node, place, 'first')?.get(AStarBoxNode)?.fill();
  }
}
