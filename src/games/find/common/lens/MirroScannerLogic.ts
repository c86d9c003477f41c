import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  assign,
  type Camera,
  Component,
  type Node,
  type Point,
  RenderTexture,
  type Sprite,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { sayWish } from '../../../../kits/screen/nudge';
import { keepInReach } from '../../../../kits/screen/playArea';
import { BMFindNodeLogic } from './BMFindNodeLogic';
import { HiddenTarget } from './HiddenTarget';
import { LensEvent, reach } from './LensDef';

const dragFrom = 10;

/** The lens: it is dragged over a picture, shows what a second camera sees there, and meets the hidden targets. */
export class MirroScannerLogic extends Component {
  preCamera!: Camera;
  /** Stands upside down, as the camera's picture is. */
  camreaSpriteShow!: Sprite;
  hideNode!: Node;

  mirroNode!: Node;
  maskNode!: Node;
  endNode!: Node;
  isMoveModel = false;
  /** The tiny targets at which the last drag has ended. */
  currTouchNode: HiddenTarget[] = [];
  private touchStartPos: Point = { x: 0, y: 0 };
  private mirrorOriginPos: Point = { x: 0, y: 0 };
  private readonly finger = new FirstFinger();
  private readonly taps = new TapCounter('fromFirst');

  override onLoad(): void {
    this.mirroNode = this.node.child('mirroNode')!;
    this.maskNode = this.mirroNode.children[0];
    this.endNode = this.node.child('endNode')!;
    this.mirroNode.on('start', this.onTouchStart, this);
    this.mirroNode.on('move', this.onTouchMove, this);
    this.mirroNode.on('end', this.onTouchEnd, this);
    this.mirroNode.on('cancel', this.onTouchEnd, this);
    const { width, height } = this.camreaSpriteShow.node;
    this.preCamera.target = new RenderTexture('lens', width, height);
    this.camreaSpriteShow.picture = this.preCamera.target;
    for (const target of this.targets) target.tellWish(false);
  }

  onTouchStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isMoveModel = false;
    this.touchStartPos = { ...event.location };
    this.mirrorOriginPos = { x: this.mirroNode.x, y: this.mirroNode.y };
    PlaySoundMgr.playSound('naqi');
  }
  onTouchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (this.isMoveModel) {
      this.follow(event);
      this.announceMove();
      return;
    }
    const { x, y } = event.location;
    this.isMoveModel = Math.hypot(x - this.touchStartPos.x, y - this.touchStartPos.y) > dragFrom;
  }
  onTouchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (this.isMoveModel) {
      this.isMoveModel = false;
      // Something has come over the finger: the lens ends where it is, not where the touch began.
      if (!event.interrupted) this.follow(event);
      this.moveFind(this.focus);
      // Taken by its rim and dropped on a key, it would lie off the screen for good.
      keepInReach(this.mirroNode);
      assign(this.preCamera.node, { x: this.mirroNode.x, y: this.mirroNode.y });
    } else if (event.interrupted) return;
    else if (this.taps.tap(event)) this.clickDouble(event);
    else this.answerTap(event);
  }
  /** Where a tag asks whether something is amiss, it stays the player's to decide. */
  protected answerTap(event: TouchEvent): void {
    const tiny = this.tappedBy(event).find(({ isFind }) => !isFind);
    if (!tiny) sayWish(this.maskNode, '拖一拖');
    else if (tiny.hintText === '双击') sayWish(this.maskNode, '双击');
  }

  /** Whether there is anything left to find. */
  get isSearching(): boolean {
    return this.targets.some(({ isLeft }) => isLeft);
  }

  /** A drag has ended with the focus at this point of the hidden layer. */
  moveFind(point: Point): void {
    for (const target of this.sortInReach(point)) target.setFind();
  }
  clickDouble(event: TouchEvent): void {
    for (const target of this.tappedBy(event)) {
      if (!(target instanceof BMFindNodeLogic)) continue;
      target.isUnderWay = !target.isFind && !target.isWrong;
      this.magnify(target, () => target.setClick());
    }
  }

  /** In the hidden layer. */
  protected get focus(): Point {
    return this.hideNode.toLocal(this.maskNode.worldPlace);
  }
  protected announceMove(): void {
    App.inst.dispatchEventWith(LensEvent.scannerMove, { maskNode: this.maskNode });
  }
  /** Remembers the tiny targets in reach and answers the others. */
  protected sortInReach(point: Point): HiddenTarget[] {
    const near = this.targets.filter(({ node }) => distance(node, point) <= reach);
    this.currTouchNode = near.filter((target) => target.getIsNeedClick());
    return near.filter((target) => !target.getIsNeedClick());
  }
  protected get targets(): HiddenTarget[] {
    return this.hideNode.children.flatMap((child) => child.get(HiddenTarget) ?? []);
  }
  protected tappedBy({ location }: TouchEvent): HiddenTarget[] {
    return this.currTouchNode.filter((target) => this.isHidden(target) && target.isHitAt(location));
  }
  protected isHidden({ node }: HiddenTarget): boolean {
    return node.parent === this.hideNode;
  }
  /** The glass pulses and the target grows to its full size; `done` comes once it has been seen so. */
  protected magnify(target: HiddenTarget, done: () => void, pulsed = () => {}): void {
    PlaySoundMgr.playSound('tanchutishi');
    target.dropHint();
    tween(this.camreaSpriteShow.node)
      .to(0.3, { scaleX: 1.2, scaleY: -1.2 })
      .to(0.3, { scaleX: 1, scaleY: -1 })
      .call(pulsed)
      .start();
    tween(target.picture).to(0.3, { scale: 1 }).delay(0.5).call(done).start();
  }

  private follow({ location }: TouchEvent): void {
    for (const node of [this.mirroNode, this.preCamera.node]) {
      node.x = this.mirrorOriginPos.x + location.x - this.touchStartPos.x;
      node.y = this.mirrorOriginPos.y + location.y - this.touchStartPos.y;
    }
    const { focus } = this;
    for (const target of this.targets) target.tellWish(distance(target.node, focus) <= reach);
  }
}
