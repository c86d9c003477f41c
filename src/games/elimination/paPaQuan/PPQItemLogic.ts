/*
 * Runs a snap band in a pile: a tap rolls it up from the tapped end, and once rolled up it flies
 * off and is destroyed. The update step moves the curl until it meets a band lying above, which
 * stops it until another tap, or reaches its last position. All geometry rests on reach, the outer
 * edge of the curl, from which the collision box, the picture and the touch area are derived. The
 * event at the end tells listeners that the pile has changed.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import {
  assign,
  Component,
  component,
  type Node,
  node,
  type Point,
  pictureNode,
  type Rect,
  Sprite,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { nearestBox } from '../../../kits/grids/underFinger';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { bandPicture, curlPicture } from './art';
import { type Band, bandLength, bandWidth } from './things';

export const PaPaQuanEvent = { checkGameResult: 'checkGameResult' } as const;

const half = bandLength / 2;
/** How far beside a band a tap still means it. */
const fingertip = 24;
/**
 * The curl grows from first to full, at 2 per step from 31 to 51 in ten steps; last is the reach
 * at which the band leaves the pile.
 */
const curl = { first: 31, full: 51, last: -147 };
/** Both count per step. */
const [heightAddDelta, movaDelta] = [2, 12];

/** A snap band. Lengths along it are counted towards the end from which it rolls. */
export class PPQItemLogic extends Component {
  /**
   * Stays true once the band has begun to roll, so a later tap resumes in the same direction
   * whichever half it hits.
   */
  isStartRoll = false;
  isRolling = false;
  isUpRolling = false;
  isFlying = false;
  /** From a bump that stopped it. */
  private isShaking = false;
  /** Where the curl's outer edge is. */
  private reach = half;
  private curlHeight = curl.first;

  private get look(): Node {
    return this.node.child('look')!;
  }
  /**
   * Turns lengths along the band into local y: 1 when it rolls from the upper end, -1 from the
   * lower.
   */
  private get side(): number {
    return this.isUpRolling ? 1 : -1;
  }
  /** What is left of it, in the space of the pile. */
  get extent(): Rect {
    return this.stretch(-half, this.reach);
  }
  /**
   * Siblings with a higher zIndex; only these can block the band.
   */
  get bandsAbove(): PPQItemLogic[] {
    return this.node.parent!.all(PPQItemLogic).filter(({ node }) => node.zIndex > this.node.zIndex);
  }

  override onLoad(): void {
    // A tap beside the bands still counts for the nearest one within reach of a fingertip.
    this.node.hitTest = (world) => this.node.holds(world) || this.isNearest(world);
    this.node.on('start', this.onClickItem, this);
  }
  override update(): void {
    if (!this.isRolling) return;
    if (this.curlHeight < curl.full) this.curlHeight += heightAddDelta;
    this.reach = Math.max(curl.last, this.reach - movaDelta);
    this.showRoll();
    // The bump is tested before the end, so a band that is hit on its last step stops instead of
    // flying off.
    if (this.bump()) this.onColliderEnter();
    else if (this.reach <= curl.last) this.moveOut();
  }

  showItemTip(): void {
    tween(this.node).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).forever().start();
  }
  /**
   * Moves the inner look and not the node, so position and collision box stay put. It takes 0.2 s,
   * after which taps count again.
   */
  shakeNode(): void {
    tween(this.look)
      .to(0.05, { x: -2, angle: 1.5 })
      .to(0.1, { x: 2, angle: -1.5 })
      .to(0.05, { x: 0, angle: 0 })
      .call(() => (this.isShaking = false))
      .start();
  }

  /** Where no band lies under the finger. */
  private isNearest(world: Point): boolean {
    const bands = this.node.parent!.children;
    return !bands.some((band) => band.holds(world)) && nearestBox(bands, world, fingertip) === this.node;
  }

  private onClickItem({ location }: TouchEvent): void {
    SoundMgr.playSound('click');
    if (this.isShaking) return;
    // Ends the endless pulse of showItemTip, which may stop at any size; hence the scale is set
    // back.
    stopTweens(this.node);
    this.node.scale = 1;
    this.isFlying = false;
    if (this.isStartRoll) this.continueRolling();
    else this.startRolling(this.node.toLocal(location).y > 0);
  }
  private startRolling(fromAbove: boolean): void {
    this.isUpRolling = fromAbove;
    // The direction must be set first, as bump measures from that end. A blocked band is not
    // marked as started, so the next tap may choose the other end.
    if (this.bump()) return;
    this.isStartRoll = this.isRolling = true;
    PlaySoundMgr.playSound('chou');
    this.showRoll();
  }
  private continueRolling(): void {
    this.isRolling = !this.bump();
  }
  private onColliderEnter(): void {
    this.isRolling = false;
    this.isShaking = true;
  }

  /** Answers whether a band that lies above touches the curl, and shows it. */
  private bump(): boolean {
    // Only the curl collides, not the flat part, and its box is cut off at the far end of the
    // band. Bands above count with what is left of them, so rolling one up frees what it covered.
    const front = this.stretch(Math.max(-half, this.reach - this.curlHeight), this.reach);
    const colliderNode = this.bandsAbove.find(({ extent }) => rectsMeet(front, extent));
    if (!colliderNode) return false;
    PlaySoundMgr.playSound('pengzhuang');
    this.shakeNode();
    colliderNode.shakeNode();
    return true;
  }
  /**
   * Turned by 90 degrees, the local up of a band points to the left, so the middle is subtracted
   * from x; upright it is added to y.
   */
  private stretch(from: number, to: number): Rect {
    const { x, y, angle } = this.node;
    const length = to - from;
    const middle = (this.side * (from + to)) / 2;
    return angle
      ? { x: x - middle - length / 2, y: y - bandWidth / 2, width: length, height: bandWidth }
      : { x: x - bandWidth / 2, y: y + middle - length / 2, width: bandWidth, height: length };
  }

  private showRoll(): void {
    const { side, reach, curlHeight, look } = this;
    const middle = reach - curlHeight / 2;
    // The share of the band still lying flat, up to the middle of the curl, which hides the cut.
    // With the first curl of 31 that leaves out 15.5 of the length.
    const range = (middle + half) / bandLength;
    // Relies on the child order in quanPrefab: the band first, then the curl.
    const [curRollNode, curRollSubNode] = look.children;
    assign(curRollNode.get(Sprite)!, {
      kind: 'filled',
      fill: 'y',
      from: side > 0 ? 0 : 1 - range,
      range,
    });
    assign(curRollSubNode, { active: true, y: side * middle, height: curlHeight });
    this.resetTouch();
  }
  /** Touches on the part that is rolled up belong to what lies below. */
  private resetTouch(): void {
    // The anchor moves along with the height so that the node keeps its position. With reach at 0
    // half the length is left, and the anchor is 1 when rolling from above, 0 from below.
    const left = this.reach + half;
    this.node.height = left;
    this.node.anchorY = this.isUpRolling ? half / left : 1 - half / left;
  }
  private moveOut(): void {
    // The band flies on in the direction in which it rolled, along x if turned and along y if
    // upright.
    const { node, side } = this;
    this.isRolling = false;
    this.isFlying = true;
    node.parent!.parent!.first(EffectPool)!.play(this.look.child('curl')!.worldPlace).scale = 0.7;
    const flight = tween(node).delay(0.1);
    if (node.angle) flight.to(0.15, { x: 500 * side });
    else flight.to(0.3, { y: -1000 * side });
    flight
      .call(() => {
        // The band leaves the pile before the event goes out, so a listener that looks at the pile
        // no longer finds it there.
        node.remove();
        node.destroy();
        App.inst.dispatchEventWith(PaPaQuanEvent.checkGameResult);
      })
      .start();
  }
}

/**
 * A higher number lies further up in the pile, through zIndex. The curl stays hidden until the
 * first roll shows it.
 */
export const quanPrefab = ([x, y, isTurned, look]: Band, number: number): Node =>
  node(`lv${number}`, { x, y, angle: isTurned ? 90 : 0, size: [bandWidth, bandLength], zIndex: number + 1 }, [
    component(PPQItemLogic),
    node('look', {}, [
      pictureNode('display', bandPicture(look)),
      pictureNode('curl', curlPicture(look), { active: false }),
    ]),
  ]);
