import { tone } from '../../art/drawing/palette';
import { pointer } from '../../art/figures/drawn/pointer';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import {
  Component,
  component,
  ease,
  Figure,
  instantiate,
  Layout,
  type Node,
  type NodeProps,
  node,
  type Prefab,
  stage,
  tween,
} from '../../engine';

/** A place of the hand, in the component's own space. */
export class Pos {
  constructor(
    public posX = 0,
    public posY = 0,
  ) {}
}

export enum TipType {
  None = 0,
  /** Glides from the first place to the second, again and again. */
  Move = 1,
  /** Taps. */
  Clik = 2,
  /** Glides, and draws a line behind it. */
  Line = 3,
}

const degrees = 180 / Math.PI;

/** Shows what to do in a level, until a game announces `HideTipHand`. */
export default class HandMove extends Component {
  currTipType = TipType.None;
  moveTime = 0.5;
  /** Seconds between two rounds. */
  delltaTime = 0.5;
  posInfo: readonly Pos[] = [];
  /** One piece of the line. */
  linePrefab?: Prefab;
  /** Holds the line's pieces, in a row. */
  listNode?: Node;

  private hand!: Node;
  private spacing = 0;
  private from = { x: 0, y: 0 };

  override onLoad(): void {
    this.hand = this.node.child('hand')!;
    this.listNode ??= this.node.child('list');
    this.spacing = this.listNode?.get(Layout)?.spacingX ?? 0;
    App.inst.on(EventDef.HideTipHand, this.onHide, this);
    if (this.currTipType === TipType.Clik) this.tap();
    else if (this.currTipType !== TipType.None) this.glide();
  }
  override onDestroy(): void {
    App.inst.off(EventDef.HideTipHand, this.onHide, this);
  }
  override update(): void {
    if (this.currTipType === TipType.Line) this.layLine();
  }

  /** Leaving the bus within the announcement would hide it from the next listener. */
  private onHide(): void {
    this.node.active = false;
    stage.defer(() => this.node.destroy());
  }

  private glide(): void {
    const [first = new Pos(), second = first] = this.posInfo;
    this.from = { x: first.posX, y: first.posY };
    tween(this.hand)
      .set(this.from)
      .to(this.moveTime, { x: second.posX, y: second.posY }, ease.smooth)
      .delay(this.delltaTime)
      .forever()
      .start();
  }
  private tap(): void {
    tween(this.hand).set({ scale: 1.2 }).to(this.moveTime, { scale: 1 }).delay(this.delltaTime).forever().start();
  }

  /** Whole pieces from the start to the hand. */
  private layLine(): void {
    const { listNode: list, linePrefab } = this;
    if (!list || !linePrefab) return;
    const [dx, dy] = [this.hand.x - this.from.x, this.hand.y - this.from.y];
    const length = Math.hypot(dx, dy);
    list.x = this.from.x;
    list.y = this.from.y;
    list.width = length;
    list.angle = Math.atan2(dy, dx) * degrees;
    // The first one tells how long a piece is.
    if (!list.children.length && length > 0) this.addPiece(list, linePrefab);
    const step = (list.children[0]?.width ?? 1) + this.spacing;
    const difference = length / step - list.children.length;
    for (let added = 0; added < difference; added++) this.addPiece(list, linePrefab);
    for (const piece of list.children.slice(list.children.length - Math.floor(Math.max(0, -difference))))
      piece.destroy();
  }
  private addPiece(list: Node, linePrefab: Prefab): void {
    const piece = instantiate(linePrefab);
    piece.color = tone.berry.base;
    list.add(piece);
  }
}

type TipHand = Partial<Pick<HandMove, 'moveTime' | 'delltaTime' | 'linePrefab'>> & NodeProps;

/** A hand for a level: it taps at one place, or glides from the first to the second. */
export function tipHand(from: readonly [number, number], to?: readonly [number, number], more: TipHand = {}): Node {
  const { moveTime = 0.9, delltaTime, linePrefab, ...place } = more;
  const type = to ? (linePrefab ? TipType.Line : TipType.Move) : TipType.None;
  const posInfo = [from, to ?? from].map(([x, y]) => new Pos(x, y));
  const figure = component(Figure, { data: pointer, auto: to ? 'jingzhi' : 'animation' });
  return node('tipHand', { zIndex: 100, ...place }, [
    linePrefab && node('list', { anchor: [0, 0.5] }, [component(Layout, { spacingX: 8 })]),
    node('hand', { x: from[0], y: from[1] }, [figure]),
    component(HandMove, { currTipType: type, posInfo, moveTime, delltaTime, linePrefab }),
  ]);
}
