/*
 * Draws the stroke of a finger as a row of strips filled with dashes. Showing the line at a
 * position starts a new strip there; from then on the finger's place sets the length, angle and
 * colour of the newest strip, while the older ones stay as they are. The children of listRoot tell
 * how many stretches there are, and hiding the line empties them. onLoad has to come first,
 * because the dash and gap sizes it measures decide how many dashes fit.
 */
import { DataUtil } from '../../../core/services/DataUtil';
import { assign, ease, instantiate, Layout, type Node, type Point, type Prefab, tween } from '../../../engine';
import { IncisionLine } from '../../../kits/cutting/IncisionLine';

/** A dashed line with corners: one strip of dashes for each stretch, the last one under the finger. */
export class RecaptureQYIncisionLine extends IncisionLine {
  /** A strip without dashes. */
  lineList!: Prefab;
  listRoot!: Node;
  /** The dot at a corner, which tells a finger that has rested that it may turn now. */
  cornerPrefab?: Prefab;
  corners?: Node;
  /** Where the line begins. */
  point_0?: Node;
  private dash = 0;

  override onLoad(): void {
    this.point_0 = this.node.child('point_0');
    this.point_1 = this.node.child('point_1');
    this.spacingX = instantiate(this.lineList).get(Layout)?.spacingX ?? 0;
    this.dash = instantiate(this.linePrefab).width;
  }

  override setVisible(visible: boolean, position?: Point): void {
    if (!visible) for (const drawn of [this.listRoot, this.corners]) drawn?.destroyChildren();
    this.node.active = visible;
    if (!position) return;
    const { x, y } = position;
    this.startPos = { x, y };
    const strip = instantiate(this.lineList);
    assign(strip, { x, y });
    this.listRoot.add(strip);
    // The new strip must be in the list before this test: with one strip the stroke has just begun
    // and the start dot moves here, from the second on the place is a corner.
    if (!this.isFirst) this.addCorner({ x, y });
    else if (this.point_0) assign(this.point_0, { x, y });
    if (this.point_1) assign(this.point_1, { x, y });
  }

  private addCorner(place: Point): void {
    if (!this.cornerPrefab) return;
    const corner = assign(instantiate(this.cornerPrefab), place);
    this.corners?.add(corner);
    tween(corner).set({ scale: 3 }).to(0.3, { scale: 1.4 }, ease.backOut).start();
  }

  override setLengthAndAngle({ x, y }: Point, canCut: boolean): void {
    const strip = this.listRoot.children.at(-1);
    if (!strip) return;
    const [dx, dy] = [x - this.startPos.x, y - this.startPos.y];
    const length = Math.hypot(dx, dy);
    const angle = DataUtil.radToAngle(Math.atan2(dy, dx));
    strip.width = length;
    strip.angle = angle;
    // Rounded up, so that the dashes reach the finger: with dashes of 22 and gaps of 10, a length
    // of 100 gives ceil(100 / 32) = 4, and a length of 0 gives none.
    const count = Math.ceil(length / (this.dash + this.spacingX));
    for (const dash of strip.children.slice(count)) dash.destroy();
    for (let i = strip.children.length; i < count; i++) strip.add(instantiate(this.linePrefab));
    for (const dash of strip.children) dash.color = canCut ? this.canCutColor : this.noCutColor;
    if (this.isFirst && this.point_0) this.point_0.angle = angle;
    if (this.point_1) assign(this.point_1, { x, y, angle });
  }

  private get isFirst(): boolean {
    return this.listRoot.children.length === 1;
  }
}
