import { GameLogicState, GamingData } from '../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Color, Point } from '../../../engine';
import { assign } from '../../../engine';
import {
  distance,
  distanceToSegment,
  pointInPolygon,
  rectHolds,
  rectsMeet,
  segmentMeetsPolygon,
  segmentMeetsRect,
} from '../../../engine/geometry';
import { PolygonCollider } from '../../../engine/overlaps';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { findCrossing } from './crossing';
import { RiverLoseType, type RiverWayPoint } from './RiverDef';
import { RiverDrawLogic } from './RiverDrawLogic';
import { RiverGameObject } from './RiverGameObject';
import { RiverMoveObject } from './RiverMoveObject';

/** For whom a stroke that begins here would be drawn. */
interface CanDraw {
  can: boolean;
  id: number | null;
  color: Color | null;
}

/** Everybody walks home along the routes drawn for them, at the same time, and nobody may touch another. */
export class RiverGameLogic extends GameLogicBase {
  static inst: RiverGameLogic;
  static readonly canDrawParam: CanDraw = { can: false, id: null, color: null };

  minDrawDis = 1;
  /** The walking speed in units a second, and the factor of all others. */
  touchTime = 100;
  /** Otherwise walkers replay the pace at which their routes were drawn. */
  isSameSpeed = true;
  /** Longer ways to a crossing are walked faster. */
  maxDis = 14000;
  baseStaticSpeed = 3;

  startTarget: RiverMoveObject[] = [];
  endTarget: RiverGameObject[] = [];
  trapTarget: RiverGameObject[] = [];
  specialTarget: RiverGameObject[] = [];
  /** Where routes may cross. */
  polygons: Point[][] = [];
  isFindintersection = false;
  drawLogic?: RiverDrawLogic;
  /** Whom the loss concerns, and how they take it. */
  private readonly losers = new Map<RiverMoveObject, RiverLoseType>();

  static canDraw(world: Point): CanDraw {
    const isFree = (one: RiverMoveObject) => rectHolds(one.worldTouchRect, world) && !one.haveWayPoint;
    const walker = RiverGameLogic.inst.startTarget.find(isFree);
    return assign(RiverGameLogic.canDrawParam, {
      can: walker !== undefined,
      id: walker?.mId ?? null,
      color: walker?.drawColor ?? null,
    });
  }
  static checkTouchPosInTraps(from: Point, to: Point): boolean {
    return RiverGameLogic.trapBetween(from, to) !== undefined;
  }
  static trapBetween(from: Point, to: Point): RiverGameObject | undefined {
    return RiverGameLogic.inst.trapTarget.find((trap) => {
      if (trap.needDestroy) return false;
      const outline = trap.worldPolygon;
      return outline.length ? segmentMeetsPolygon(from, to, outline) : segmentMeetsRect(from, to, trap.worldRect);
    });
  }

  /** Whether somebody there waits with a drawn way for the others: it can't be drawn anew. */
  isSettled(world: Point): boolean {
    const isDrawn = ({ isAI, haveWayPoint }: RiverMoveObject) => haveWayPoint && !isAI;
    return (
      this.startTarget.some((one) => isDrawn(one) && rectHolds(one.worldTouchRect, world)) &&
      this.startTarget.some((one) => !one.haveWayPoint)
    );
  }

  override onLoad(): void {
    RiverGameLogic.inst = this;
    this.endTarget = this.piecesOf('endRoot', RiverGameObject);
    this.startTarget = this.piecesOf('startRoot', RiverMoveObject);
    this.trapTarget = this.piecesOf('trapRoot', RiverGameObject);
    this.specialTarget = this.piecesOf('specialRoot', RiverGameObject);
    this.drawLogic = this.node.first(RiverDrawLogic);
    this.takeSafeZones();
    super.onLoad();
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  override onUpdateFrameLoop(dt: number): void {
    this.trapTarget = this.withoutDestroyed(this.trapTarget);
    if (this.startTarget.every((walker) => walker.haveWayPoint)) this.walk(dt);
    this.findContact();
    for (const walker of this.startTarget) {
      if (walker.isMoveAllWay && this.isHome(walker)) continue;
      const box = walker.worldRect;
      for (const thing of this.specialTarget) if (rectsMeet(thing.worldRect, box)) thing.needDestroy = true;
    }
    this.specialTarget = this.withoutDestroyed(this.specialTarget);
    this.findEnd();
  }

  /** Where two routes first cross, both walkers shall meet: their speeds are set to that. */
  findIntersection(): void {
    const { startTarget: walkers } = this;
    for (const [i, a] of walkers.entries())
      for (const b of walkers.slice(i + 1)) {
        const [pathA, pathB] = [a, b].map(({ node, wayPoints }): RiverWayPoint[] => [
          { point: { x: node.x, y: node.y }, time: 0 },
          ...wayPoints,
        ]);
        const crossing = findCrossing(pathA, pathB);
        if (!crossing) continue;
        const { point, atA, atB } = crossing;
        if (this.polygons.some((zone) => pointInPolygon(point, zone))) return;
        pathA[atA] = { point, time: 0 };
        pathB[atB] = { point, time: 0 };
        const ways = [
          { walker: a, length: this.getMoveParams(pathA, point) },
          { walker: b, length: this.getMoveParams(pathB, point) },
        ];
        this.setMeeting(ways.sort((one, other) => one.length - other.length));
        return;
      }
  }

  private setMeeting([near, far]: { walker: RiverMoveObject; length: number }[]): void {
    const isLong = far.length > this.maxDis;
    const speed = isLong ? this.baseStaticSpeed : 1;
    far.walker.setStaticSpeed(speed);
    near.walker.setStaticSpeed((speed * near.length) / far.length);
    if (!isLong) return;
    near.walker.setSpineSpeed(1);
    far.walker.setSpineSpeed(far.length / near.length);
  }

  /** The way to the crossing; the points passed lose the pace of their drawing. */
  private getMoveParams(path: readonly RiverWayPoint[], crossing: Point): number {
    let length = 0;
    for (let i = 1; i < path.length; i++) {
      const from = path[i - 1].point;
      const to = path[i].point;
      path[i].time = 1;
      if (distanceToSegment(crossing, from, to) <= 0.1) return length + distance(from, crossing);
      length += distance(from, to);
    }
    return length;
  }

  private walk(dt: number): void {
    if (!this.isFindintersection) {
      this.isFindintersection = true;
      this.findIntersection();
    }
    for (const walker of this.startTarget) {
      walker.findBeAttacker(this.startTarget);
      walker.move(dt);
    }
  }

  private findContact(): void {
    const boxes = this.startTarget.map((walker) => walker.worldRect);
    for (let i = 0; i < boxes.length; i++)
      for (let j = i + 1; j < boxes.length; j++)
        if (rectsMeet(boxes[i], boxes[j])) {
          this.gameOver(false, this.startTarget[i], this.startTarget[j]);
          return;
        }
  }

  /** Only the place where the route ended counts. */
  private isHome(walker: RiverMoveObject): boolean {
    const goal = this.endTarget.find(({ mId }) => mId === walker.mId);
    if (!goal || !rectsMeet(goal.worldRect, walker.worldRect)) return false;
    walker.isToEndPos = true;
    if (goal.isMatch) this.placeOn(goal, walker);
    return true;
  }
  /** From the next step on, and in each one anew, so that nobody walks into him where his line ended. */
  private placeOn(goal: RiverGameObject, walker: RiverMoveObject): void {
    this.scheduleOnce(() => {
      goal.playAnimation('shengli', true);
      walker.setEndPosition(goal.matchTargetPos, goal.node.scaleX);
      // Whoever is at home in the moment of a loss does not cheer.
      const loss = this.losers.get(walker);
      if (loss !== undefined) walker.playResultAni(false, loss);
    });
  }

  private findEnd(): void {
    for (const walker of this.startTarget) if (walker.isMoveAllWay && !walker.isToEndPos) this.gameOver(false, walker);
    if (this.startTarget.every((walker) => walker.isMoveAllWay)) this.gameOver(this.specialTarget.length === 0);
  }

  /** Two walkers have run into each other; one, or none, is a matter for all. */
  override gameOver(win: boolean, one?: RiverMoveObject | number, other?: RiverMoveObject): void {
    if (GamingData.gameState === GameLogicState.GameOver) return;
    GamingData.gameState = GameLogicState.GameOver;
    this.stopSchedule();
    super.gameOver(win, win ? this.winDelay : this.loseDelay);
    const pair = one instanceof RiverMoveObject && other && [one, other];
    const type = pair ? RiverLoseType.Collision : RiverLoseType.Common;
    for (const walker of pair || this.startTarget) {
      if (pair && walker.collisionNeedHide) walker.node.active = false;
      if (!win) this.losers.set(walker, type);
      walker.playResultAni(win, type);
    }
    if (win) PlaySoundMgr.playSound('shengli');
  }

  private piecesOf<P extends RiverGameObject>(root: string, type: new () => P): P[] {
    const children = this.node.child(root)?.children ?? [];
    return children.flatMap((child) => child.get(type) ?? []);
  }
  private takeSafeZones(): void {
    const root = this.node.child('intersectRoot');
    for (const collider of root?.getAll(PolygonCollider) ?? []) {
      const { points, offset } = collider;
      this.polygons.push(points.map(({ x, y }) => ({ x: x + offset.x, y: y + offset.y })));
      root!.removeComponent(collider);
    }
  }
  private withoutDestroyed(pieces: RiverGameObject[]): RiverGameObject[] {
    if (!pieces.some(({ needDestroy }) => needDestroy)) return pieces;
    for (const { needDestroy, node } of pieces) if (needDestroy) node.destroy();
    return pieces.filter(({ needDestroy }) => !needDestroy);
  }
}
