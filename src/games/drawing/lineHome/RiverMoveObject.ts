import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { type Color, Figure, type Node, type Point, type Rect } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { CommonSpineAni } from '../../../kits/screen/CommonSpineAni';
import {
  type DrawnWay,
  RiverEventDef,
  type RiverLoseType,
  RiverObjectType,
  RiverResultEffect,
  type RiverWayPoint,
} from './RiverDef';
import { RiverGameObject } from './RiverGameObject';
import { RiverRouteMove } from './RiverRouteMove';

/** A walker: takes the route drawn for it, or has one of its own. */
export class RiverMoveObject extends RiverGameObject {
  override _mType = RiverObjectType.起始位置;
  drawColor: Color = '#FFFFFF';
  /** A fixed route: x and y of each point, z its time in milliseconds. */
  aiWays: readonly { x: number; y: number; z: number }[] = [];
  /** Chases others who come near. */
  isAttacker = false;
  findRange = 100;
  findSpeed = 10;
  /** It vanishes in the crash that loses the level. */
  collisionNeedHide = false;
  resultEffectType = RiverResultEffect.无;
  spineSpeedFactor = 1;

  TouchNode!: Node;
  attackTarget?: RiverMoveObject;
  /** Its route has ended in its own goal. */
  isToEndPos = false;
  private mover!: RiverRouteMove;

  override onLoad(): void {
    super.onLoad();
    this.mover = this.node.get(RiverRouteMove) ?? this.node.addComponent(RiverRouteMove);
    this.TouchNode = this.node.child('touch')!;
    if (this.isAI) this.mover.setWayPoints(this.aiWays.map(({ x, y, z }) => ({ point: { x, y }, time: z })));
    this.listenTo(App.inst, RiverEventDef.SetTouchWayPoint, this.onSetTouchWayPoint);
  }
  onSetTouchWayPoint({ data: { id, ways } }: Event<DrawnWay>): void {
    if (id === this.mId) this.mover.setWayPoints(ways);
  }

  get isAI(): boolean {
    return this.aiWays.length > 0;
  }
  get haveWayPoint(): boolean {
    return this.isAI || this.mover.haveWayPoint;
  }
  get isMoveAllWay(): boolean {
    return this.mover.isMoveAllWay;
  }
  get wayPoints(): readonly RiverWayPoint[] {
    return this.mover.wayPoints ?? [];
  }
  get worldTouchRect(): Rect {
    return this.TouchNode.worldBox();
  }

  /** Once it has found somebody, it never lets go. */
  findBeAttacker(walkers: readonly RiverMoveObject[]): void {
    if (!this.isAttacker || this.attackTarget) return;
    const isNear = (other: RiverMoveObject) => !other.isAttacker && distance(other.node, this.node) <= this.findRange;
    this.attackTarget = walkers.findLast(isNear);
  }
  move(dt: number): void {
    if (this.attackTarget && !this.isMoveAllWay) {
      const { x, y } = this.attackTarget.node;
      this.mover.startMove({ x, y }, true);
      this.mover.moveSpeed = this.findSpeed;
    }
    this.mover.onUpdate(dt);
  }

  setStaticSpeed(speed: number): void {
    this.mover.staticSpeed = speed;
  }
  setSpineSpeed(pace: number): void {
    this.mover.spineSpeed = pace * this.spineSpeedFactor;
  }

  playResultAni(win: boolean, type: RiverLoseType): void {
    if (!win) this.mover.playLoseAni(type);
    else if (this.resultEffectType === RiverResultEffect.变身) this.changSpine();
    else this.mover.playWinAni();
  }
  /** Placed on its goal, it turns to face it. */
  setEndPosition(world: Point, goalScaleX: number): void {
    this.node.worldPlace = world;
    this.mover.setScaleX(this.node, (goalScaleX > 0 ? -1 : 1) * this.mover.getAbsScaleX(this.node));
    this.mover.playWinAni();
  }

  private changSpine(): void {
    const { x, y, parent } = this.node;
    const height = this.node.first(Figure)?.node.height ?? 0;
    CommonSpineAni.showBoomEffect(parent!, { x, y: y + height / 2 }, () => this.mover.changeSpine());
  }
}
