/*
 * Drives a car along its road once it is tapped or swiped the right way. The road must be set
 * first, as it gives both the first view and the legs of the drive. A car goes from waiting to
 * driving to parked and takes no touch after it has left, and a collision breaks the drive off.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  type Collider,
  Component,
  ease,
  type Point,
  PolygonCollider,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { isLifted } from '../../../kits/input/isLifted';
import { type CarHit, type ParkRoadConfig, PCEvent } from './PCGameConfigCom';

/** A tap sends it along its road into its parking place. */
export class PCCarNodeLogic extends Component {
  carId = 0;
  /** Units a second. */
  carSpeed = 500;
  private roadPos: readonly Point[] = [];
  private isParked = false;
  private isDriving = false;

  override onLoad(): void {
    for (const type of ['end', 'cancel'] as const) this.node.on(type, this.onClickCar, this);
  }

  /**
   * The road needs at least two points, since the first leg decides how the car looks at the
   * start.
   */
  initCarRoad({ roadPos }: ParkRoadConfig): void {
    this.roadPos = roadPos;
    this.face(roadPos[0], roadPos[1]);
  }
  get isWaiting(): boolean {
    return !this.isDriving && !this.isParked;
  }
  /** Whether its road leads over this place. */
  passes(place: Point): boolean {
    // Tests each leg by itself and accepts less than one unit of distance, which allows for
    // rounding.
    return this.roadPos.slice(1).some((to, i) => distanceToSegment(place, this.roadPos[i], to) < 1);
  }
  getIsParked(): boolean {
    return this.isParked;
  }

  onClickCar(event: TouchEvent): void {
    if (event.interrupted || !this.isWaiting) return;
    PlaySoundMgr.playSound('喇叭');
    // Many trace its road with the finger, which may turn at once, so the way to its parking place counts too.
    const [start, next] = this.roadPos;
    // Directions are measured from the start of the road, not from the finger.
    const isSwipedTo = ({ x, y }: Point) => isLifted(event, this.node.parent!, { x: x - start.x, y: y - start.y });
    if (!isSwipedTo(next) && !isSwipedTo(this.roadPos.at(-1)!)) return;
    this.isDriving = true;
    const drive = tween(this.node);
    // The list without its first point is shifted by one, so index i is the start of the leg that
    // ends at "to". Turning is queued with the legs and happens at each bend; a leg of 250 at
    // speed 500 takes half a second.
    for (const [i, to] of this.roadPos.slice(1).entries()) {
      const from = this.roadPos[i];
      drive.call(() => this.face(from, to)).to(Math.hypot(to.x - from.x, to.y - from.y) / this.carSpeed, to);
    }
    drive.call(() => this.park()).start();
  }

  /** Seen from the side, it faces left at a scale of 1. */
  showMoveX(isLeft: boolean): void {
    this.show('heng');
    this.node.angle = 0;
    this.node.scaleX = isLeft ? 1 : -1;
  }
  showMoveY(isUp: boolean): void {
    this.show(isUp ? 'up' : 'down');
  }

  onCollisionEnter(other: Collider): void {
    // With its tween stopped the car never reaches the parking step, so no end of move is reported
    // for it.
    stopTweens(this.node);
    stopTweens(other.node);
    this.stopListening();
    const hit: CarHit = { carNode: this.node, hitNode: other.node };
    App.inst.dispatchEventWith(PCEvent.CarHit, hit);
  }

  private stopListening(): void {
    for (const type of ['end', 'cancel'] as const) this.node.off(type, this.onClickCar, this);
  }
  private face(from: Point, to: Point): void {
    // A slanting leg matches neither case and keeps the view of the leg before.
    if (from.y === to.y) this.showMoveX(from.x >= to.x);
    else if (from.x === to.x) this.showMoveY(from.y < to.y);
  }
  private show(view: string): void {
    for (const name of ['heng', 'up', 'down']) this.node.child(name)!.active = name === view;
    // The order of the two colliders matters: the first fits the side view, the second the views
    // up and down.
    const [level, upright] = this.node.getAll(PolygonCollider);
    level.enabled = view === 'heng';
    upright.enabled = view !== 'heng';
  }
  private park(): void {
    this.isDriving = false;
    this.isParked = true;
    this.stopListening();
    PlaySoundMgr.playSound('dui');
    const tick = this.node.child('tick')!;
    // A car facing right is mirrored with a scale of -1. Giving the tick the same scale turns it
    // back, as -1 times -1 is 1.
    tween(tick).to(0.25, { scaleX: this.node.scaleX, scaleY: 1 }, ease.backOut).start();
    App.inst.dispatchEventWith(PCEvent.CarMoveEnd);
  }
}
