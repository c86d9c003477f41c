/*
 * Moves one end of a rope with the finger and ties it to what it runs into. Dragging sets a goal;
 * each update turns the distance to that goal into the body's velocity, so the physics can still
 * hold it back on the way. Collisions then choose by kind: a Metal end clings to a magnet, while
 * the two hangers take a stone's eye or join each other. All three go through one weld, which ends
 * the glide if the finger is already gone.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Collider, Component, type Point, type TouchEvent } from '../../../engine';
import { RigidBody, WeldJoint } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isTap } from '../../../kits/input/isTap';
import { keepInReach, wayIntoReach } from '../../../kits/screen/playArea';
import { ConnectNodeType, GREvent, Tag } from './GRDef';
import { GRStoneNode } from './GRStoneNode';
import { adviseNut } from './nutAdvice';

const { Metal, HangerUp, HangerDown } = ConnectNodeType;

/** The end of a rope: follows the finger, and takes hold of what it meets. */
export class GRConnetNode extends Component {
  curConnectNodeType = ConnectNodeType.None;
  /** Speed for each unit between it and the finger: across, and up. */
  movesRatio = 1.5;
  readonly pullForce = 5;
  /** All connectors of a level share one. */
  finger = new FirstFinger();
  isConnectGear = false;
  isConnectStone = false;
  /** Joined to another connector. */
  isConnectGouZi = false;
  /**
   * False from letGo until the finger is lifted, so that the hook does not at once take back the
   * stone it still touches.
   */
  isCanConnectStone = true;
  /**
   * Cleared by take as well, which makes the rest of that drag count for nothing.
   */
  istouchStart = true;
  isTouchMoving = false;
  touchPos: Point = { x: 0, y: 0 };
  /**
   * While true, no end event will come to stop a glide, so weld has to do it.
   */
  private isLifted = false;
  /** What ties its rope to it. */
  private connectJoint?: WeldJoint;

  override onLoad(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }
  override update(): void {
    const { x, y } = this.goal;
    // A finger 100 to the right and 40 above gives 150 across and 200 up. Without a drag the goal
    // is the node itself, so this is zero and the connector holds its place.
    this.getNodeRigidBody().velocity = {
      x: (x - this.node.x) * this.movesRatio,
      y: (y - this.node.y) * this.pullForce,
    };
  }

  /** Where it is, or will be in a moment. */
  get goal(): Point {
    return this.isTouchMoving ? this.touchPos : this.node;
  }
  getNodeRigidBody(): RigidBody {
    return this.node.get(RigidBody)!;
  }
  updateConnectJoint(joint: WeldJoint): void {
    this.connectJoint = joint;
  }
  getConnectJoint(): WeldJoint | undefined {
    return this.connectJoint;
  }

  onCollisionEnter(other: Collider, self: Collider): void {
    if (this.isConnectGear || this.isConnectStone || this.isConnectGouZi) return;
    const kind = this.curConnectNodeType;
    if (kind === Metal && other.tag === Tag.magnet) this.clingTo(other.node.get(WeldJoint)!);
    if (kind !== HangerUp && kind !== HangerDown) return;
    if (other.tag === Tag.eye && this.isCanConnectStone) this.take(other.node.get(GRStoneNode)!);
    else if (self.tag === Tag.sharp && other.tag === Tag.ring && other.node.parent !== this.node.parent)
      this.join(other.node.get(GRConnetNode)!);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') {
      this.istouchStart = true;
      this.isLifted = false;
      // A rest still waiting from followTo would cut this new drag short.
      this.unschedule(this.rest);
      this.rest();
      PlaySoundMgr.playSound('xuanzhong');
      if (this.isConnectStone) this.letGo();
    } else if (event.type === 'move') {
      // The small roll of a fingertip starts no drag, but once one has begun each move counts.
      if (!this.istouchStart || (!this.isTouchMoving && isTap(event))) return;
      this.isTouchMoving = true;
      this.touchPos = this.node.parent!.toLocal(event.location);
    } else {
      const wasDragged = this.isTouchMoving;
      if (this.istouchStart && wasDragged && !event.interrupted) this.followTo(event.location);
      else {
        this.rest();
        if (wasDragged && !this.isConnectStone && !this.isConnectGear) keepInReach(this.node);
      }
      this.istouchStart = false;
      this.isLifted = true;
      this.isCanConnectStone = true;
      const isLooseNut = this.curConnectNodeType === Metal && !this.isConnectGear;
      // followTo has already moved the goal, so the advice can reckon with the place the nut is
      // bound for.
      if (!event.interrupted && wasDragged && isLooseNut) adviseNut(this, LevelRoot.inst.levelNode!);
    }
  }

  /** A quick finger is far ahead: the connector goes on to where that was lifted, but under no key. */
  private followTo(location: Point): void {
    const { x, y } = wayIntoReach(location);
    this.touchPos = this.node.parent!.toLocal({ x: location.x + x, y: location.y + y });
    // At a ratio of 1.5 a free connector covers about nine tenths of the way across in this time,
    // and nearly all of the way up.
    this.scheduleOnce(this.rest, 1.5);
  }
  /**
   * One fixed function, because unschedule must be given the same one that scheduleOnce got.
   */
  private readonly rest = (): void => {
    this.isTouchMoving = false;
  };

  private clingTo(magnet: WeldJoint): void {
    this.isConnectGear = true;
    this.weld(magnet, { other: this.getNodeRigidBody() });
    // The stones turn dynamic on this, so the weld comes first.
    App.inst.dispatchEventWith(GREvent.ConnectGear);
  }

  private take(stone: GRStoneNode): void {
    this.istouchStart = false;
    if (stone.getIsConnect()) return;
    this.show('spr3');
    stone.updateIsConnect(true);
    this.isConnectStone = true;
    this.weld(this.node.get(WeldJoint), { other: stone.node.get(RigidBody) });
    if (this.curConnectNodeType === HangerDown) this.retie(20);
  }

  private letGo(): void {
    console.log('..........取消挂石头');
    this.isConnectStone = false;
    this.isCanConnectStone = false;
    this.node.get(WeldJoint)!.other = undefined;
    this.retie(this.curConnectNodeType === HangerUp ? 60 : -30);
    App.inst.dispatchEventWith(GREvent.CannelConnectStone);
    this.show('spr1');
  }

  /** One of the two vanishes, and its rope hangs on the one that stays. */
  private join(other: GRConnetNode): void {
    const [gone, kept] = this.curConnectNodeType === HangerUp ? [this, other] : [other, this];
    gone.node.active = false;
    if (!gone.connectJoint) return;
    kept.show('spr2');
    // Both are marked, so neither reacts to a later collision.
    this.isConnectGouZi = true;
    other.isConnectGouZi = true;
    // A ring's own rope is tied at -50, so the new one at 100 comes in 150 higher: the height,
    // before scaling, that chain.ts counts for a ring.
    const otherAnchor = { x: 0, y: other.curConnectNodeType === HangerDown ? 100 : -50 };
    this.weld(gone.connectJoint, { other: kept.getNodeRigidBody(), otherAnchor });
  }

  private weld(joint: WeldJoint | undefined, to: Partial<Pick<WeldJoint, 'other' | 'otherAnchor'>>): void {
    if (joint) assign(joint, to).apply();
    if (this.isLifted) this.rest();
    PlaySoundMgr.playSound('fangxia');
  }
  private retie(y: number): void {
    if (this.connectJoint) this.connectJoint.otherAnchor = { x: 0, y };
  }
  private show(look: string): void {
    for (const child of this.node.children) child.active = child.name === look;
  }
}
