import { type ToneName, tone } from '../../art/drawing/palette';
import {
  assign,
  Component,
  ease,
  Graphics,
  type Node,
  type Point,
  type TouchEvent,
  type Tween,
  tween,
} from '../../engine';
import type { Liquid } from './colors';
import { type CupSlots, type CupTop, cupSlots, filled, poured, topOf, toStack } from './cups';
import type { FlowNodeLogic } from './FlowNodeLogic';
import { slotHeight, type Water, type WaterLayer } from './Water';

interface ColoredTop extends CupTop {
  colorHex: string;
}

/** One cup of up to four slots of liquid: what it holds, how it leans over another one, and how it receives. */
export abstract class PourCup extends Component {
  /** These stay where they are when the cup is turned about another point. */
  cupUiNode?: Node;
  cupBgNode?: Node;
  /** Carries the stream that falls into this cup. */
  waterFlowNode!: Node;
  /** Four colour ids as a JSON text, the top slot first; 0 is empty. */
  cupInfo = '';
  water!: Water;
  /** It always tips over its left lip. */
  isOnlyLeft = false;
  /** Where it stands when nobody uses it. */
  orignPt: Point = { x: 0, y: 0 };
  info: { colorIds: number[] } = { colorIds: [] };
  flow!: FlowNodeLogic;
  protected abstract readonly colors: readonly Liquid[];
  private onClick?: (event: TouchEvent) => void;
  private pouring?: Tween;

  setCupInfo(onClick: (event: TouchEvent) => void): void {
    this.info = { colorIds: JSON.parse(this.cupInfo) };
    this.onClick = onClick;
    this.initWater();
    this.reset();
    this.flow = this.waterFlowNode.get(Graphics) as FlowNodeLogic;
    // A finger that comes down lifts the cup; waiting until it leaves would feel slow.
    this.node.child('touch')?.on('start', this.onBtn_click, this);
  }
  onBtn_click(event: TouchEvent): void {
    if (!this.isPouring()) this.onClick?.(event);
  }
  isPouring(): boolean {
    return Math.abs(this.node.angle) > 1;
  }

  override update(): void {
    if (this.water.skewAngle !== this.node.angle) this.water.skewAngle = this.node.angle;
  }

  getTop(): ColoredTop {
    const top = topOf(this.info.colorIds);
    return { ...top, colorHex: this.colors[top.topColorId].color };
  }
  /** The colour that is drawn for a liquid. */
  lookOf(colorId: number) {
    return tone[this.toneOf(colorId)];
  }
  private toneOf(colorId: number): ToneName {
    return this.colors[colorId].tone ?? 'grey';
  }

  initWater(): void {
    this.water.initInfos(this.layersOf(this.info.colorIds));
  }
  /** What such slots hold, from the bottom up. */
  layersOf(slots: CupSlots): WaterLayer[] {
    return toStack(slots).map((id) => this.layerOf(id));
  }
  reset(): void {
    this.node.angle = 0;
    this.water.skewAngle = 0;
  }

  /** The cup turns about its lip on that side. */
  setPourAnchor(toRight: boolean): void {
    const { width, height } = this.node;
    this.setAnchor({ x: (toRight ? width - 3 : 3) / width, y: (height - 2) / height });
  }
  setNormalAnchor(): void {
    this.setAnchor({ x: 0.5, y: 0.5 });
  }
  /** The cup stays where it is seen. */
  setAnchor({ x, y }: Point): void {
    const { node, water } = this;
    const shift = { x: (x - node.anchorX) * node.width, y: (y - node.anchorY) * node.height };
    const turn = (node.angle * Math.PI) / 180;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    node.anchorX = x;
    node.anchorY = y;
    node.x += node.scaleX * (shift.x * cos - shift.y * sin);
    node.y += node.scaleY * (shift.x * sin + shift.y * cos);
    const inside = water.node.parent!;
    const place = { x: inside.x - shift.x, y: inside.y - shift.y };
    for (const part of [this.cupBgNode, inside, this.cupUiNode]) if (part) assign(part, place);
  }

  /** Goes to the point, leans over and lets `count` slots run out. */
  moveToPour(
    point: Point,
    toRight: boolean,
    count: number,
    onOutStart: (cup: PourCup) => void,
    onOutFinish: (cup: PourCup) => void,
  ): void {
    const { node, water } = this;
    this.setPourOutCallback(onOutStart, onOutFinish);
    water.onStartPour(count);
    const side = toRight ? -1 : 1;
    const [start, end] = [side * water.getPourStartAngle(), side * water.getPourEndAngle()];
    this.pouring = tween(node)
      .set({ angle: 0 })
      .to(0.3, { x: point.x, y: point.y, angle: start }, ease.quadOut)
      .call(() => this.leans())
      .to(0.6, { angle: end })
      .start();
    this.info.colorIds = poured(this.info.colorIds, count);
  }
  setPourOutCallback(onOutStart: (cup: PourCup) => void, onOutFinish: (cup: PourCup) => void): void {
    this.water.setPourOutCallback(
      () => onOutStart(this),
      () => {
        this.pouring?.stop();
        onOutFinish(this);
      },
    );
  }
  setPourInCallback(onInFinish: (cup: PourCup) => void): void {
    this.water.setPourInCallback(() => onInFinish(this));
  }
  /** It is over the other cup and begins to pour. */
  protected leans(): void {}

  /** The world height of the surface; `atEnd`: so deep that a stream which runs dry vanishes in it. */
  getWaterSurfacePosY(atEnd = false): number {
    const { node } = this.water;
    let fill = (cupSlots - this.getTop().emptyNum) / cupSlots;
    if (fill < 0.02) fill = 0.02;
    else if (atEnd) fill -= 0.2;
    return node.toWorld({ x: 0, y: (cupSlots * slotHeight * fill - 0.5) * node.height }).y;
  }

  startAddWater(colorId: number, count: number, onInFinish: (cup: PourCup) => void): void {
    this.setPourInCallback(onInFinish);
    this.info.colorIds = filled(this.info.colorIds, colorId, count);
    this.water.addInfo(Array.from({ length: count }, () => this.layerOf(colorId)));
  }

  private layerOf(colorId: number): WaterLayer {
    const { base, hi } = this.lookOf(colorId);
    return { colorId, tone: this.toneOf(colorId), color: base, light: hi, height: slotHeight };
  }
}
