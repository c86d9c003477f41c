/*
 * Moves the loose end of a hose and plugs it into a port of another group. A touch start claims
 * one finger and unplugs the head from the flow network, moves place it within reach of its
 * anchor, and collisions on the way note the port it lies on. When the finger lifts, `target`
 * decides whether the head is connected or sent back to rest. Placing goes through `place`, which
 * keeps `tip` in step with the node, and the port draws the hose up to `tip`. Until `init` has
 * given the head its port, touches do not move it.
 */
import { App } from '../../../../../core/app/App';
import { EventDef } from '../../../../../core/app/EventDef';
import {
  assign,
  CircleCollider,
  type Collider,
  Component,
  type Node,
  type OverlapListener,
  type Particles,
  type Point,
  type TouchEvent,
} from '../../../../../engine';
import { angleOf, distance } from '../../../../../engine/geometry';
import { tremor } from '../../../../../engine/units';
import { isMereTap } from '../../../../../kits/input/isTap';
import { notYet } from '../../../../../kits/input/notYet';
import { sayWish } from '../../../../../kits/screen/nudge';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { LiquidType } from '../PLCDef';
import { PLCParticleMgr } from './PLCParticleMgr';
import { PLCPipelinePort } from './PLCPipelinePort';

/** How far behind the tip the handle is held. */
const handle = 30;

/** The free end of a hose: it is dragged to a port of another group. Its parent lies at the board's origin. */
export class PLCPipeHead extends Component implements OverlapListener {
  lineLength = 200;
  /** Under which its port draws the hose; it does not turn with the head. */
  drawRoot!: Node;
  /** Where the hose ends, with its handle. */
  readonly tip = new PLCLinePoint();
  port?: PLCPipelinePort;
  isTouch = false;
  isConnect = false;
  isCollision = false;
  curCollider?: PLCPipelinePort;
  /**
   * Grows by 0.016 at each stay call while no port is taken, so the limit of 0.4 is reached after
   * about 25 calls.
   */
  _stayTime = 0;
  _openPort = false;
  _particleType = LiquidType.Pipe;
  particleCtrl!: Particles;
  private ctrl!: Node;
  private rest = { x: 0, y: 0, angle: 0 };
  private finger?: number;
  /** The touch has pulled it out. */
  private wasPlugged = false;

  override onLoad(): void {
    const { node } = this;
    // `place` reads `ctrl` and `goToRest` reads `rest`, so both have to be set before the first
    // placement.
    this.ctrl = node.child('ctrl')!;
    this.rest = { x: node.x, y: node.y, angle: node.angle };
    this.goToRest();
    // Of two that lie close together the finger has the nearer.
    const others = node.parent!.all(PLCPipeHead).filter((head) => head !== this);
    // The node's box widens what the head claims, yet `onTouchStart` still demands the radius: a
    // touch in the box but too far out moves nothing.
    node.hitTest = (world) => {
      const far = this.farFrom(world);
      return (far <= this.radius || node.holds(world)) && others.every((head) => head.farFrom(world) >= far);
    };
    node.on('start', this.onTouchStart, this);
    node.on('move', this.onTouchMove, this);
    node.on('end', this.onTouchEnd, this);
    node.on('cancel', this.onTouchEnd, this);
  }

  init(port: PLCPipelinePort): void {
    this.port = port;
    this.particleCtrl = PLCParticleMgr.createParticle(this.node, { x: 22, y: 0 }, { x: 22, y: 22 }, 90);
  }

  /** From its tip or its handle: plugged in, it shows nothing but that. */
  private farFrom(world: Point): number {
    const { x, y } = this.node.toLocal(world);
    // In local coordinates the handle lies at (-30, 0), however the head is turned. A touch at
    // (-40, 0) is 40 from the tip but 10 from the handle, so 10 counts.
    return Math.min(Math.hypot(x, y), Math.hypot(x + handle, y));
  }
  private get radius(): number {
    return this.node.get(CircleCollider)!.radius;
  }

  onCollisionEnter(other: Collider): void {
    this.take(other);
  }
  onCollisionStay(other: Collider): void {
    // A head that is pulled out still overlaps its port, and `disconnect` has made it forget that
    // port without a new enter. Staying long enough takes the port again, so the hose can be put
    // back where it was.
    if (this.isCollision || !other.node.get(PLCPipelinePort)) return;
    this._stayTime += 0.016;
    if (this._stayTime > 0.4) this.take(other);
  }
  onCollisionExit(other: Collider): void {
    if (this.isCollision && other.node.get(PLCPipelinePort)) this.forgetPort();
  }

  /** The port that would take it if it were let go now. */
  get target(): PLCPipelinePort | undefined {
    const touched = this.curCollider?.flow;
    return touched && this.port?.flow?.canConnection(touched) ? this.curCollider : undefined;
  }

  /**
   * Leaves the head where it is and only turns it to its resting angle. `isConnect` is not touched
   * here; `onTouchStart` clears it beforehand, so an `open` during the disconnection can start the
   * spray.
   */
  disconnect(): void {
    const { group, portId } = this.port!.flow!;
    group.mgr.disconnect(group.groupId, portId);
    this.place(this.node, this.rest.angle);
    this.forgetPort();
  }

  connection(target: PLCPipelinePort): void {
    const { group, portId } = this.port!.flow!;
    const coming = group.mgr
      .findLinksTransition(group.groupId, portId, true)
      .some(({ end, liqudType }) => end === this.port?.flow && liqudType !== LiquidType.None);
    // Liquid that is on its way has to come out first.
    if (coming && !this._openPort) {
      this.goToRest();
      // Over this hose, since another one may hang at the port.
      notYet(this.node.worldPlace);
      return;
    }
    // Set before `connect`, so that an `open` during the connection finds the head plugged and
    // starts no spray.
    this.isConnect = true;
    const to = target.flow!;
    const { p, ctrl } = target.getConnectionPoint()!.endAt(to.portId);
    // The head takes the direction from the line's end to its control point: an offset of (30, 0)
    // gives the angle 0.
    this.place(p, Math.round(angleOf({ x: ctrl.x - p.x, y: ctrl.y - p.y })));
    group.mgr.connect(group.groupId, portId, to.group.groupId, to.portId);
  }

  open(liquid: LiquidType): void {
    // Noted even while the head is plugged in and shows no spray, because `connection` reads it to
    // tell liquid that has come out from liquid still on its way.
    this._openPort = true;
    this._particleType = liquid;
    this.startParticle(liquid);
  }
  close(): void {
    this._openPort = false;
    this._particleType = LiquidType.Pipe;
    this.stopParticle();
  }
  startParticle(liquid: LiquidType): void {
    if (!this.isConnect) PLCParticleMgr.startParticle(this.particleCtrl, liquid);
  }
  stopParticle(): void {
    PLCParticleMgr.stopParticle(this.particleCtrl);
  }

  private onTouchStart({ location, id }: TouchEvent): void {
    App.inst.dispatchEventWith(EventDef.HideTipHand);
    const layer = this.node.parent!;
    // One head of the layer is held at a time, so a second finger cannot pull out another hose.
    if (!this.port || layer.all(PLCPipeHead).some(({ isTouch }) => isTouch)) return;
    this._stayTime = 0;
    if (this.farFrom(location) > this.radius) return;
    this.finger = id;
    this.isTouch = true;
    this.wasPlugged = this.isConnect;
    this.isConnect = false;
    this.disconnect();
  }

  private onTouchMove({ location, id }: TouchEvent): void {
    if (!this.isTouch || id !== this.finger) return;
    const anchor = this.port!.flow!.pos;
    const touch = this.node.parent!.toLocal(location);
    const way = { x: touch.x - anchor.x, y: touch.y - anchor.y };
    const angle = angleOf(way);
    if (this.isBehind(anchor, angle)) return;
    // A touch beyond the hose's length is drawn back along the same direction: with a length of
    // 200 and a touch 400 away the share is 0.5. A touch right on the anchor divides by zero, and
    // the minimum turns that infinity into 1.
    const share = Math.min(1, this.lineLength / distance(anchor, touch));
    this.place({ x: anchor.x + share * way.x, y: anchor.y + share * way.y }, angle);
  }

  /** A head is pulled out only to the side on which it rests. */
  private isBehind(anchor: Point, angle: number): boolean {
    const { rest } = this;
    if (rest.angle % 180) return (anchor.y < rest.y && angle < 0) || (anchor.y > rest.y && angle > 0);
    return anchor.x < rest.x ? Math.abs(angle) > 90 : Math.abs(angle) < 90;
  }

  private onTouchEnd(event: TouchEvent): void {
    const { id, interrupted } = event;
    if (!this.isTouch || id !== this.finger) return;
    this.isTouch = false;
    // Has to be read before `forgetPort` clears the collider; an interrupted touch plugs in
    // nothing.
    const target = interrupted ? undefined : this.target;
    if (target) this.connection(target);
    else {
      this.goToRest();
      // A tap that pulled out a plugged hose did something, so only a tap on a loose one brings
      // the hint.
      if (!this.wasPlugged && isMereTap(event, tremor)) sayWish(this.node, '拖一拖');
    }
    this.forgetPort();
  }

  private take(other: Collider): void {
    const port = other.node.get(PLCPipelinePort);
    if (!port) return;
    this.curCollider = port;
    this.isCollision = true;
  }

  private forgetPort(): void {
    this.isCollision = false;
    this.curCollider = undefined;
    this._stayTime = 0;
  }

  private goToRest(): void {
    this.place(this.rest, this.rest.angle);
  }

  /**
   * Only the x of `ctrl` is used, so that node has to lie on the head's own axis. With x at -30, a
   * head at (0, 50) turned by 90 gets its control point at (0, 20).
   */
  private place({ x, y }: Point, angle: number): void {
    assign(this.node, { x, y, angle });
    const turn = (angle * Math.PI) / 180;
    this.tip.p = { x, y };
    this.tip.ctrl = { x: x + this.ctrl.x * Math.cos(turn), y: y + this.ctrl.x * Math.sin(turn) };
  }
}
