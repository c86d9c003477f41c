/*
 * Lets a loose thing be dragged and decides where it comes to rest. Its shape is a sensor from
 * loading on, until GameStart makes it solid. On a drop it settles in its target, goes home, or
 * stays where it is let go, kept within reach.
 */
import { App } from '../../../core/app/App';
import type { Node, TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { BodyPolygon } from '../../../engine/physics';
import { DragToPlace } from '../../../kits/input/DragToPlace';
import { nudge } from '../../../kits/screen/nudge';
import { keepInReach } from '../../../kits/screen/playArea';
import { GameStart } from './BuildBlockPaveDef';

/** Something that is no block and yet can be dragged into a gap. It turns solid when the walk begins. */
export class BBPDragNodeLogic extends DragToPlace {
  targetNode?: Node;
  /**
   * Counts only without a targetNode: with one, a miss doesn't send the thing home.
   */
  isBackOrigPos = true;
  /**
   * Becomes canDrag once the thing has settled, so false fixes it in its target.
   */
  canDragAgain = false;
  override threshold = 0;
  override follows = 'steps' as const;

  override onLoad(): void {
    super.onLoad();
    this.setSensor(true);
  }
  override onEnable(): void {
    super.onEnable();
    this.listenTo(App.inst, GameStart, this.onGameStart);
  }

  protected override onTap(): void {
    nudge(this.node, { y: -14 }, '拖一拖');
  }
  protected onDrop({ location, interrupted }: TouchEvent): void {
    const { targetNode } = this;
    if (targetNode && rectHolds(targetNode.worldBox(), this.node.worldPlace)) {
      this.settleAt(targetNode.worldPlace);
      this.canDrag = this.canDragAgain;
    } else if (!targetNode && this.isBackOrigPos) this.goHome();
    // Broken off, the touch ends where it began.
    else keepInReach(this.node, interrupted ? undefined : location);
  }

  private onGameStart(): void {
    this.setSensor(false);
  }
  private setSensor(sensor: boolean): void {
    const shape = this.node.get(BodyPolygon);
    // A node without a BodyPolygon has nothing to switch and is passed over.
    if (shape) shape.sensor = sensor;
  }
}
