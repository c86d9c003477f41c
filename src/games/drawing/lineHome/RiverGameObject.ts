import { Component, Figure, type Node, type Point, type Rect } from '../../../engine';
import { PolygonCollider } from '../../../engine/overlaps';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { CommonUtil } from '../../../kits/tools/CommonUtil';
import { RiverObjectType } from './RiverDef';
import { RiverRub } from './RiverRub';

/** A goal, an obstacle, something to be picked up, or the base of a walker. */
export class RiverGameObject extends Component {
  /** Pairs a walker with its goal. */
  mId = 0;
  _mType = RiverObjectType.终止位置;
  _isRubRemove = false;
  _canDrag = false;
  /** The walker that arrives is placed on the goal. */
  isMatch = false;
  /** Rubbed away or picked up: the level takes it off the board. */
  needDestroy = false;
  rectNode!: Node;
  /** In its own space, so that a piece that is dragged away takes its outline along. */
  private outline: readonly Point[] = [];
  private animation = '';

  get mType(): RiverObjectType {
    return this._mType;
  }
  /** Walkers and goals stay where they are. */
  set mType(type: RiverObjectType) {
    this._mType = type;
    if (!this.isStartOrEnd) return;
    this._isRubRemove = false;
    this._canDrag = false;
    this.removeSpecialCom(RiverRub);
    this.removeSpecialCom(DragCtrl);
  }
  get canSpecialOperating(): boolean {
    return this.mType !== RiverObjectType.起始位置;
  }
  get isStartOrEnd(): boolean {
    return this.mType === RiverObjectType.起始位置 || this.mType === RiverObjectType.终止位置;
  }
  /** The player can rub it away. */
  get isRubRemove(): boolean {
    return this._isRubRemove;
  }
  set isRubRemove(on: boolean) {
    this._isRubRemove = on;
    this.equip(RiverRub, on);
  }
  /** The player can push it aside. */
  get canDrag(): boolean {
    return this._canDrag;
  }
  set canDrag(on: boolean) {
    this._canDrag = on;
    this.equip(DragCtrl, on);
  }
  removeSpecialCom(type: new () => Component): void {
    for (const component of [this.node?.get(type), this.node?.get(PolygonCollider)])
      if (component) this.node.removeComponent(component);
  }

  override build(): void {
    if (this.isRubRemove) this.equip(RiverRub, true);
    if (this.canDrag) this.equip(DragCtrl, true);
  }
  override onLoad(): void {
    this.rectNode = this.node.child('rect')!;
    this.outline = this.node.get(PolygonCollider)?.points ?? [];
  }
  /** By now all components of the node have read its collider. */
  override start(): void {
    const collider = this.node.get(PolygonCollider);
    if (collider) this.node.removeComponent(collider);
  }

  get worldRect(): Rect {
    return this.rectNode.worldBox();
  }
  /** Empty for a piece whose box is its outline. */
  get worldPolygon(): Point[] {
    return this.outline.map((point) => this.node.toWorld(point));
  }
  get matchTargetPos(): Point {
    return (this.node.child('matchPos') ?? this.node).worldPlace;
  }

  /** Before it has its node, `build` does it. */
  private equip(type: new () => Component, on: boolean): void {
    if (!this.node) return;
    if (on) CommonUtil.addOrRemoveComponent(true, this, type);
    else if (this.node.get(type)) this.removeSpecialCom(type);
  }

  playAnimation(name: string, loop: boolean): void {
    if (loop && name === this.animation) return;
    this.animation = name;
    this.node.first(Figure)?.play(name, loop);
  }
}
