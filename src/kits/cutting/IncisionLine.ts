import { DataUtil } from '../../core/services/DataUtil';
import { assign, Component, instantiate, Layout, type Node, type Point, type Prefab } from '../../engine';

/** The dashed line of a cut, green while it would count and red while it would not. */
export class IncisionLine extends Component {
  linePrefab!: Prefab;
  canCutColor = '#00FF18';
  noCutColor = '#FF0000';
  /** In the parent's space. */
  startPos: Point = { x: 0, y: 0 };
  list!: Node;
  spacingX = 0;
  /** What rides at the finger's end. */
  point_1?: Node;
  private dashWidth = 0;

  override onLoad(): void {
    this.list = this.node.child('list')!;
    this.spacingX = this.list.get(Layout)?.spacingX ?? 0;
    this.point_1 = this.node.child(this.markerName);
    this.dashWidth = instantiate(this.linePrefab).width;
  }

  protected get markerName(): string {
    return 'point_1';
  }

  setVisible(visible: boolean, position?: Point): void {
    if (!visible) this.list?.destroyChildren();
    this.node.active = visible;
    if (!position) return;
    this.startPos = { x: position.x, y: position.y };
    assign(this.node, this.startPos);
    if (this.point_1) assign(this.point_1, { x: 0, y: 0 });
  }

  /** `position` is the finger, in the parent's space. */
  setLengthAndAngle(position: Point, canCut: boolean): void {
    const dx = position.x - this.startPos.x;
    const dy = position.y - this.startPos.y;
    const length = Math.hypot(dx, dy);
    this.list.width = length;
    this.showDashes(Math.ceil(length / (this.dashWidth + this.spacingX)));
    this.node.angle = DataUtil.radToAngle(Math.atan2(dy, dx));
    if (this.point_1) assign(this.point_1, { x: length, y: 0 });
    for (const dash of this.list.children) dash.color = canCut ? this.canCutColor : this.noCutColor;
  }

  /** Only the difference comes or goes. */
  private showDashes(count: number): void {
    const { children } = this.list;
    for (const dash of children.slice(count)) dash.destroy();
    for (let i = children.length; i < count; i++) this.list.add(instantiate(this.linePrefab));
  }
}
