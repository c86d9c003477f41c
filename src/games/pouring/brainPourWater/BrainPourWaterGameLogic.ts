import { assign, type Node, type Point, tween } from '../../../engine';
import { flyIn } from '../../../kits/moving/flyIn';
import { BPWLogicBase, showStage } from './BPWLogicBase';

/** A brush carries the colour from the target onto a picture, which gets more like its model with every quarter. */
export class BrainPourWaterGameLogic extends BPWLogicBase {
  /** How alike the picture is. */
  sameNode?: Node;
  brushNode!: Node;
  /** The picture; its children are its stages. */
  colorNode?: Node;
  /** Units per second. */
  moveSpeed = 300;
  /** Where the brush paints, in this node's space. */
  brushEndPos: Point = { x: 0, y: 0 };
  private brushPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.brushPos = { x: this.brushNode.x, y: this.brushNode.y };
  }

  override onEndPourWater(): void {
    if (this.cupMgr.checkPourResult()) {
      this.lose();
      return;
    }
    if (this.desCup?.getTop().topColorNum) this.wetBrush();
    if (this.isPouredIntoTarget) this.paint();
    else this.release();
  }

  setColorInfo(count: number): void {
    if (count > 0) this.wetBrush();
    showStage(this.colorNode, count);
    showStage(this.sameNode, count);
    if (25 * count >= 100) this.win();
  }

  private wetBrush(): void {
    this.brushNode.children[0].active = true;
  }

  private paint(): void {
    const { brushNode: brush, brushPos: rest, moveSpeed } = this;
    const raised = { x: rest.x, y: rest.y + 2 * brush.height };
    const target = brush.parent!.toLocal(this.node.toWorld(this.brushEndPos));
    const secondsFor = (a: Point, b: Point) => Math.hypot(b.x - a.x, b.y - a.y) / moveSpeed;
    tween(brush)
      .to(secondsFor(rest, raised), raised)
      .to(0.2, { angle: 180 })
      .to(secondsFor(raised, target), target)
      .delay(0.2)
      .to(0.1, { y: target.y + 10 })
      .to(0.2, { y: target.y - 10 })
      .to(0.1, { y: target.y })
      .call(() => this.setColorInfo(this.desCup!.getTop().topColorNum))
      .to(0.2, { angle: 0 })
      .call(() => {
        // It is home at once; its way back is only seen.
        const way = [brush.worldPlace, brush.parent!.toWorld(raised)];
        assign(brush, rest);
        flyIn(brush, way, { seconds: secondsFor(target, raised) + secondsFor(raised, rest) });
        this.release();
      })
      .start();
  }
}
