/*
 * Holds the state of one sleeve and moves its crayon between the pose inside and the pose slid
 * out. The crayon is two nodes, body then tip, and poses, parts and pictures are matched by that
 * order. slide does the motion both ways and calls back after a fixed time; moveItemIn2 first
 * dresses the holder's own nodes as the arriving crayon.
 */
import { assign, Component, ease, type Node, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { crayonBody, crayonTip } from './art';
import { ItemType } from './PlacementEvent';

const [inSpritePos_1, inSpritePos_2] = [
  { x: -24, y: 16 },
  { x: 7.5, y: -8.5 },
];
/**
 * Both pictures shift by about (71, -63), a slope of 41.6 degrees like the slant of the drawings,
 * so the crayon glides along its own length.
 */
const [outSpritePos_1, outSpritePos_2] = [
  { x: 47, y: -47 },
  { x: 78, y: -71 },
];
/** Where an item's two pictures lie in its holder's space. */
export const inPose = [inSpritePos_1, inSpritePos_2];
export const outPose = [outSpritePos_1, outSpritePos_2];

/** Gives two nodes the pictures of a crayon, or hides them. */
export function showItem(parts: readonly Node[], type: ItemType): void {
  for (const [i, part] of parts.entries()) {
    part.active = type !== ItemType.None;
    if (part.active) part.get(Sprite)!.picture = [crayonBody, crayonTip][i](type);
  }
}

/** A sleeve for one crayon. */
export class PlacementItemLogic extends Component {
  moveSpeed = 1000;
  /** The colour that belongs here. */
  itemType = ItemType.None;
  curItemType = ItemType.None;
  clickPolygon: readonly Point[] = [];
  isFinish = false;

  get parts(): Node[] {
    return ['spriteCon_1', 'spriteCon_2'].map((name) => this.node.child(name)!);
  }
  get isEmpty(): boolean {
    return this.curItemType === ItemType.None;
  }

  checkIsPut(): boolean {
    return this.curItemType === this.itemType;
  }
  checKIsFinish(): boolean {
    // The spare holder's itemType is None, so any crayon in it fails both tests.
    this.isFinish = this.isEmpty || this.checkIsPut();
    return this.isFinish;
  }
  showFinish(): void {
    const finishNode = this.node.child('gou')!;
    stopTweens(finishNode);
    finishNode.active = true;
    finishNode.scale = 0.5;
    tween(finishNode).to(0.12, { scale: 1 }, ease.backOut).delay(0.18).set({ active: false }).start();
  }

  moveItemOut(done?: () => void): void {
    this.slide(outPose, done);
  }
  moveItemIn(done?: () => void): void {
    this.slide(inPose, done);
  }
  /** Receives an item. */
  moveItemIn2(type: ItemType, done: () => void): void {
    this.curItemType = type;
    showItem(this.parts, type);
    for (const [i, part] of this.parts.entries()) {
      stopTweens(part);
      // The nodes may still be in the inner pose, as those of the spare holder are at first, so
      // they are set outside before the slide in.
      assign(part, outPose[i]);
    }
    this.moveItemIn(done);
  }
  getMoveTime(a: Point, b: Point): number {
    return distance(a, b) / this.moveSpeed;
  }

  private slide(pose: readonly Point[], done?: () => void): void {
    // The full way is timed even when a slide is broken off midway: about 95 units at 1000 a
    // second, or 0.095 seconds.
    const seconds = this.getMoveTime(inSpritePos_1, outSpritePos_1);
    // pose is compared by identity, so a copy of outPose wouldn't raise the holder.
    this.node.zIndex = pose === outPose ? 1 : 0;
    for (const [i, part] of this.parts.entries()) {
      stopTweens(part);
      tween(part).to(seconds, pose[i], ease.quadOut).start();
    }
    if (done) this.scheduleOnce(done, seconds);
  }
}
