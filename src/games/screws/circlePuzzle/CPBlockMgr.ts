/*
 * Turns touch events into quarter turns of circles. A touch selects a hub, moves turn that hub and
 * the petals within its radius, and the release snaps the group to a quarter, clears the selection
 * and checks for the win. `selectedBlock` is the state shared by these steps: moves do nothing
 * without it, and `Gardener` waits while it is set. Group membership is worked out from positions
 * each time, so a petal changes circles simply by where it comes to rest.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, type Point } from '../../../engine';
import { angleOf, pointInPolygon } from '../../../engine/geometry';
import { CPBlock } from './CPBlock';
import { CPBlockType, CPEventDef } from './CPDef';
import { turned } from './model';

/** The board: turns the circle under the finger, and lets it snap to a quarter turn. */
export class CPBlockMgr extends Component {
  blocks: CPBlock[] = [];
  blockRoots: CPBlock[] = [];
  blockEdges: CPBlock[] = [];
  selectedBlock?: CPBlock;

  override onLoad(): void {
    this.blocks = this.node.all(CPBlock);
    this.blockRoots = this.blocks.filter(({ blockType }) => blockType === CPBlockType.中心);
    this.blockEdges = this.blocks.filter(({ blockType }) => blockType !== CPBlockType.中心);
    this.listenTo(App.inst, CPEventDef.TouchStart, this.onTouchStart);
    this.listenTo(App.inst, CPEventDef.TouchMove, this.onTouchMove);
    this.listenTo(App.inst, CPEventDef.TouchEnd, this.onTouchEnd);
  }

  onTouchStart({ data: point }: Event<Point>): void {
    // A hub's outline is its full disc, so a touch in a gap left by a missing petal counts too.
    const hit = this.blocks.find(({ polygon }) => pointInPolygon(point, polygon));
    if (!hit) return;
    this.selectedBlock = this.blockRoots.includes(hit) ? hit : this.blockRoots.find((root) => root.holds(hit));
    // Its rim lies over its neighbours while it turns.
    for (const { node } of this.blockRoots) node.child('rim')!.active = node === this.selectedBlock?.node;
    PlaySoundMgr.playSound('xuanzhong');
  }
  onTouchMove({ data }: Event<{ startPos: Point; endPos: Point }>): void {
    if (this.selectedBlock) this.addRelatedBlocksAngle(this.getRotateAngle(data.startPos, data.endPos));
  }
  onTouchEnd(): void {
    const hub = this.selectedBlock;
    if (!hub) return;
    // Brings negative angles and several full turns into 0 up to 360: −49.5 becomes 310.5, which
    // then snaps to 270.
    const angle = ((hub.node.angle % 360) + 360) % 360;
    // Past 315 it goes on to 360, which stands as 0 does.
    const rest = 90 * Math.ceil((angle - 45) / 90) - angle;
    // The world places are noted before the pieces jump, because `glide` starts each picture from
    // the old one.
    const group = this.groupOf(hub).map((block) => ({ block, from: block.worldPos }));
    this.addRelatedBlocksAngle(rest);
    for (const { block, from } of group) block.glide(from, rest);
    hub.node.child('rim')!.active = false;
    this.selectedBlock = undefined;
    PlaySoundMgr.playSound('fangxia');
    this.checkGameOver();
  }

  getRotateAngle(startPos: Point, endPos: Point): number {
    const { x, y } = this.selectedBlock!.worldPos;
    const [from, to] = [startPos, endPos].map((point) => angleOf({ x: point.x - x, y: point.y - y }));
    // Takes the short way round: from 350 to 10 gives −340 + 540 = 200, less 180 is 20, not −340.
    return ((to - from + 540) % 360) - 180;
  }
  addRelatedBlocksAngle(angle: number): void {
    const { x, y } = this.selectedBlock!.node;
    // Turning keeps each petal's distance from the hub, so the group stays the same during a drag.
    for (const { node } of this.groupOf(this.selectedBlock!)) {
      const offset = turned({ x: node.x - x, y: node.y - y }, angle);
      assign(node, { x: x + offset.x, y: y + offset.y, angle: node.angle + angle });
    }
  }

  isHome(edge: CPBlock): boolean {
    // A petal shared by two circles is home if either of them has its colour.
    return this.blockRoots.some((root) => root.blockId === edge.blockId && root.holds(edge));
  }
  checkGameOver(): void {
    if (this.blockEdges.every((edge) => this.isHome(edge))) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }

  private groupOf(hub: CPBlock): CPBlock[] {
    return [hub, ...this.blockEdges.filter((edge) => hub.holds(edge))];
  }
}
