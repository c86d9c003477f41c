import { tone, white } from '../../../../art/drawing/palette';
import { ease, type Node, type Point, type TouchEvent, tween } from '../../../../engine';
import { distance, rectHolds } from '../../../../engine/geometry';
import { tremor } from '../../../../engine/units';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { TouchBase } from '../../../../kits/input/TouchBase';
import { keepInReach } from '../../../../kits/screen/playArea';
import { highestPlace, keepSaying } from '../../../../kits/screen/refusal';
import { wouldCover } from './sizes';

/** A plug is held below its prongs: let go so far under a hole, it has them on the slots. */
const prongs = 48;
/** By so much a plug may lie further to the side and seem to be in, with one of its prongs. */
const oneProng = 12;

/** A plug head wears one of two looks. */
export function showPlugged(head: Node, isPlugged: boolean): void {
  head.child('normal')!.active = !isPlugged;
  head.child('right')!.active = isPlugged;
}

/** Let go on a hole or between two, a plug has no power though it seems to be in: it lies there askew and dark. */
function showSlack(head: Node, isSlack: boolean): void {
  const loose = head.child('normal');
  // Other things in the room are dragged, too.
  if (!loose) return;
  head.angle = isSlack ? 18 : 0;
  loose.color = isSlack ? tone.off.lip : white;
}

/** On a plug head: the finger carries the plug, its parent, past obstacles into the first socket point it reaches. */
export abstract class PlugDrag extends TouchBase {
  obstacleNodeArr: Node[] = [];
  adsorbNodeArr: Node[] = [];

  chatouNode!: Node;
  /** A touch is live until it ends or the plug snaps. */
  touchStart = false;
  currAdsorbNode?: Node;
  currobstacleNode?: Node;
  /** What this touch has moved so far. */
  protected carried?: Node;
  /** Where it sat as this touch began: who pulls it out a little doesn't want it back there. */
  private lastPoint?: Node;
  /** A fingertip that only rolls pulls no plug out. */
  private isDragging = false;

  get isAdsorbed(): boolean {
    return this.currAdsorbNode !== undefined;
  }
  /** How far below the socket point the plug rests. */
  protected get drop(): number {
    return 0;
  }
  /** Tells the plug's owner that it has snapped into the socket, or is being moved there. */
  protected abstract tell(isPlugged: boolean, socket: Node): void;

  override onLoad(): void {
    super.onLoad();
    this.chatouNode = this.node.parent!;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.touchStart = true;
    this.carried = undefined;
    this.lastPoint = this.currAdsorbNode;
    this.isDragging = false;
    showSlack(this.node, false);
    this.node.scale = 1.1;
  }
  override onTouchMove({ location, startLocation }: TouchEvent): void {
    this.isDragging ||= distance(location, startLocation) >= tremor;
    if (this.touchStart && this.isDragging) this.follow(location);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (this.touchStart && this.carried) {
      if (!event.interrupted && this.carried === this.chatouNode && !this.isAdsorbed) this.pushIn();
      keepInReach(this.carried);
    }
    this.touchStart = false;
    this.showFit();
    this.node.scale = 1;
    if (!this.isCaught || event.interrupted) return;
    const { x, y, width, height } = this.node.worldBox();
    const over = Math.min(y + height - 30, highestPlace());
    keepSaying(LevelRoot.inst.levelNode!, { x: x + width / 2, y: over }, '先拔远一点');
  }
  /**
   * The hole that it has left still holds it: now it goes into none, not even into that one again. On the bare wall it
   * needn't.
   */
  protected get isCaught(): boolean {
    return this.isAdsorbed && this.node.child('normal')!.active && this.liesOnHole();
  }
  /** Where it has been let go, or laid bare. */
  showFit(): void {
    showSlack(this.node, this.isAdsorbed ? this.node.child('normal')!.active : this.liesOnHole());
  }
  /** From a taken one the plug in it keeps this one away. */
  protected liesOnHole(): boolean {
    const { chatouNode, node } = this;
    return this.adsorbNodeArr.some(({ parent, x, y, width, height }) => {
      const hole = { x, y, width: width + oneProng, height };
      return parent!.active && wouldCover(chatouNode, parent!.toLocal(node.worldPlace), hole);
    });
  }

  protected follow(finger: Point): void {
    if (!this.findObstacleNode(finger)) this.moveChaTou(finger);
    if (!this.isAdsorbed) this.checkAdsorb();
  }
  protected blocks(obstacle: Node, finger: Point): boolean {
    return wouldCover(this.chatouNode, obstacle.parent!.toLocal(finger), obstacle);
  }

  /** An obstacle forbids places, not ways. */
  findObstacleNode(finger: Point): Node | undefined {
    this.currobstacleNode = this.obstacleNodeArr.find((obstacle) => this.blocks(obstacle, finger));
    return this.currobstacleNode;
  }

  moveChaTou(finger: Point): void {
    const { chatouNode: plug, currAdsorbNode: point } = this;
    if (point) {
      this.tell(false, point.parent!);
      const { x, y } = point.parent!.toLocal(plug.worldPlace);
      if (Math.floor(Math.hypot(x - point.x, y - point.y)) > plug.height) this.currAdsorbNode = undefined;
    }
    this.carry(plug, finger);
  }
  protected carry(piece: Node, finger: Point): void {
    piece.worldPlace = finger;
    this.carried = piece;
  }

  checkAdsorb(): void {
    const point = this.pointAt(this.chatouNode.worldPlace);
    if (point) this.plugInto(point);
  }
  /** Let go with its prongs on the slots it goes in, if nothing lies in its way there. */
  private pushIn(): void {
    const { x, y } = this.chatouNode.worldPlace;
    const point = this.pointAt({ x, y: y + prongs });
    if (point && point !== this.lastPoint && !this.findObstacleNode(point.worldPlace)) this.plugInto(point);
  }
  private pointAt(place: Point): Node | undefined {
    return this.adsorbNodeArr.find((one) => one.parent!.active && rectHolds(one.box(), one.parent!.toLocal(place)));
  }
  private plugInto(point: Node): void {
    const plug = this.chatouNode;
    this.currAdsorbNode = point;
    plug.worldPlace = point.worldPlace;
    plug.y -= this.drop;
    this.touchStart = false;
    tween(this.node).set({ scale: 0.84 }).to(0.2, { scale: 1 }, ease.backOut).start();
    this.tell(true, point.parent!);
  }
}
