/*
 * Turns touches on the board into ring rotation and decides when the stage is won. A press picks a
 * ring, moves turn it by the change in the finger's bearing from its centre, and the release asks
 * for a check, which `lateUpdate` sends to the rings and clasps. Those that are free go off on
 * their own; the rings among them report back through `RingMoveOut`, and the win comes when
 * `moveOutRing` different ones have done so.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereTap } from '../../../kits/input/isTap';
import { nudge } from '../../../kits/screen/nudge';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { RingEvent } from './RingRemovalDef';
import { RRRingNodeLogic } from './RRRingNodeLogic';
import { turnBetween } from './things';

/** Degrees of turning from one tick of the ratchet to the next. */
const tickAngle = 30;

/** Turns the ring under the finger, and wins when all rings have left. */
export class RingRemovalGameLogic extends PlainGameLogic {
  moveOutRing = 0;
  angleRatio = 1;
  ringLogic: RRRingNodeLogic[] = [];
  currTouchRingLogic?: RRRingNodeLogic;
  isMoving = false;
  readonly moveNode = new Set<Node>();
  private lastDev: Point = { x: 0, y: 0 };
  private isCheckDue = false;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    const { finger } = this;
    const board = this.node.child('LevelNode')!;
    board.on('start', (event) => finger.leads(event) && this.touchRingStart(event), this);
    board.on('move', (event) => finger.leads(event) && this.touchRingMove(event), this);
    for (const type of ['end', 'cancel'] as const)
      board.on(type, (event) => finger.leads(event) && this.touchRingEnd(event), this);
    this.ringLogic = this.findRings();
    this.listenTo(App.inst, RingEvent.RingMoveOut, this.onRingMoveOut);
  }

  touchRingStart({ location }: TouchEvent): void {
    // Round, since the box of a turned ring reaches over its neighbours.
    const ring = this.ringLogic.find(({ node, isRemove }) => {
      // A ring keeps its place in `ringLogic` after leaving, so it must be passed over here.
      if (isRemove) return false;
      const { x, y } = offsetFrom(node, location);
      return Math.hypot(x, y) < node.width / 2;
    });
    if (!ring) return;
    this.currTouchRingLogic = ring;
    this.isMoving = true;
    this.lastDev = offsetFrom(ring.node, location);
    PlaySoundMgr.playSound('xuanzhong');
  }
  touchRingMove({ location }: TouchEvent): void {
    const ring = this.currTouchRingLogic;
    // With the plain `findRings`, clasps are in the list too, as they carry the same component,
    // but they don't turn.
    if (!ring || ring.isLockCatch || ring.isRemove) return;
    if (ring.isStableRing) ring.tweenShake();
    else if (this.isMoving) {
      const currDev = offsetFrom(ring.node, location);
      const tick = Math.round(ring.node.angle / tickAngle);
      // Bearings grow clockwise and node angles the other way, hence the minus: a finger going
      // from above to the right passes from 0 to 90, which turns the ring by -90.
      ring.node.angle -= turnBetween(this.getAngle(this.lastDev), this.getAngle(currDev)) * this.angleRatio;
      this.lastDev = currDev;
      // Sounds when the nearest multiple of 30 changes, so going from 10 to 20 ticks and from 20
      // to 40 does not.
      if (tick !== Math.round(ring.node.angle / tickAngle)) PlaySoundMgr.playSound('tick');
    }
  }
  touchRingEnd(event: TouchEvent): void {
    const ring = this.currTouchRingLogic;
    const turns = this.isMoving && ring && !ring.isLockCatch && !ring.isStableRing;
    if (turns && isMereTap(event, tremor)) nudge(ring.node, { angle: -12 }, '拖一拖');
    this.isMoving = false;
    this.isCheckDue = true;
  }
  /** After the overlaps, so that a last move in the step of the release counts too. */
  override lateUpdate(): void {
    if (!this.isCheckDue) return;
    this.isCheckDue = false;
    App.inst.dispatchEventWith(RingEvent.checkNodeConnect);
  }

  /** Clockwise from above. */
  getAngle(drag: Point): number {
    return (450 - angleOf(drag)) % 360;
  }

  onRingMoveOut({ data }: Event<{ moveNode: Node }>): void {
    // The set ignores a ring that reports twice.
    if (this.moveNode.add(data.moveNode).size === this.moveOutRing) this.finish({ win: true });
  }

  protected findRings(): RRRingNodeLogic[] {
    return this.node.all(RRRingNodeLogic);
  }
}

function offsetFrom(ring: Node, world: Point): Point {
  // Measured in the parent's space, since in the ring's own the offset would turn along with the
  // ring.
  const { x, y } = ring.parent!.toLocal(world);
  return { x: x - ring.x, y: y - ring.y };
}
