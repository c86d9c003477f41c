import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { nearestBox } from '../../../kits/grids/underFinger';
import { shadowPicture } from './art';
import type { Carton, PEIndexRect } from './Carton';
import type { PackingEliminationBox } from './PackingEliminationBox';
import type { PackingEliminationMap } from './PackingEliminationMap';
import { dragBoxPosesX, middleOf, pitch } from './things';

const restScale = 0.8;
/** How far beside a box it can still be taken. */
const fingertip = 24;

/** The three boxes on offer, and the one of them that a finger holds. */
export class Tray {
  dragBoxes: (PackingEliminationBox | undefined)[] = [];
  private dragIndex = -1;
  private holdRectIndices?: PEIndexRect;

  constructor(
    private readonly dragBoxRoot: Node,
    /** A child of the grid. */
    private readonly shadow: Node,
    private readonly map: PackingEliminationMap,
  ) {}

  get cartons(): (Carton | undefined)[] {
    return this.dragBoxes.map((box) => box?.carton);
  }

  /** The boxes fly in, in place of those that were there. */
  moveInDragBoxes(boxes: PackingEliminationBox[]): void {
    this.clear();
    this.dragBoxes = boxes;
    for (const [i, { node }] of boxes.entries()) {
      this.dragBoxRoot.add(node);
      assign(node, { x: 900, y: 0, scale: restScale });
      tween(node)
        .delay(0.2 * i)
        .to(1, { x: dragBoxPosesX[i] }, ease.backOut)
        .start();
    }
  }
  /** A box comes back from the grid; a full tray has to make room. */
  takeBack(box: PackingEliminationBox): void {
    this.putBack();
    if (this.dragBoxes.every(Boolean)) this.clear();
    const slot = this.dragBoxes.indexOf(undefined);
    this.dragBoxes[slot] = box;
    box.node.moveTo(this.dragBoxRoot, 'place');
    box.node.zIndex = 0;
    box.glide({ x: dragBoxPosesX[slot], y: 0 });
  }

  /** Answers whether a box lies there. */
  pick(world: Point): boolean {
    this.putBack();
    const nodes = this.dragBoxes.flatMap((box) => box?.node ?? []);
    const touched = nodes.findLast((node) => node.holds(world)) ?? nearestBox(nodes, world, fingertip);
    this.dragIndex = this.dragBoxes.findIndex((box) => box && box.node === touched);
    const box = this.dragBoxes[this.dragIndex];
    if (!box) return false;
    PlaySoundMgr.playSound('naqi');
    box.glide({ scale: 1 }, 0.1);
    this.dragBoxRoot.add(box.node);
    return true;
  }
  drag(delta: Point): void {
    const box = this.dragBoxes[this.dragIndex];
    if (!box) return;
    const { x, y } = box.node.worldPlace;
    box.node.worldPlace = { x: x + delta.x, y: y + delta.y };
    const rect = this.getHoldRectIndices(box);
    this.holdRectIndices = rect;
    this.shadow.active = !!rect;
    if (rect) this.setShadowPos(box.carton, rect);
  }
  /** Answers the held box and its cells if it is let go where it fits; otherwise it goes back. */
  release(): { box: PackingEliminationBox; rect: PEIndexRect } | undefined {
    const [box, rect] = [this.dragBoxes[this.dragIndex], this.holdRectIndices];
    if (box && rect) {
      this.dragBoxes[this.dragIndex] = undefined;
      stopTweens(box.node);
    }
    this.putBack();
    return box && rect && { box, rect };
  }
  putBack(): void {
    this.dragBoxes[this.dragIndex]?.glide({ x: dragBoxPosesX[this.dragIndex], y: 0, scale: restScale });
    this.dragIndex = -1;
    this.holdRectIndices = undefined;
    this.shadow.active = false;
  }

  /** Shows that no box fits any more. */
  refuse(): void {
    for (const box of this.dragBoxes)
      if (box)
        tween(box.node)
          .to(0.06, { angle: 5, color: '#FF8C9C' })
          .to(0.12, { angle: -5 })
          .to(0.08, { angle: 0, color: '#FFFFFF' })
          .repeat(3)
          .start();
  }

  private setShadowPos({ rows, columns }: Carton, rect: PEIndexRect): void {
    this.shadow.get(Sprite)!.picture = shadowPicture(rows, columns);
    assign(this.shadow, middleOf(this.map.level.map, rect));
  }
  private clear(): void {
    this.putBack();
    for (const box of this.dragBoxes) box?.node.destroy();
    this.dragBoxes = this.dragBoxes.map(() => undefined);
  }
  private getHoldRectIndices({ node, carton }: PackingEliminationBox): PEIndexRect | undefined {
    const { x, y } = this.shadow.parent!.toLocal(node.worldPlace);
    const first = middleOf(this.map.level.map, carton.rectAt(0, 0));
    const rect = carton.rectAt(Math.round((x - first.x) / pitch), Math.round((y - first.y) / pitch));
    return this.map.canHold(rect) ? rect : undefined;
  }
}
