import { Component, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { tileFace } from './art';

/** Holds up to four tiles, in the slots "p1" to "p4". */
export class Cabinet extends Component {
  /** From the bottom up, without the empty slots. */
  idList: number[] = [];
  /** It starts empty. */
  isSpare = false;
  /** Closed for good. */
  key = false;
  /** It is opened by a video, and only until it is empty again. */
  video = false;
  /** False while it waits for that video. */
  videoKey = true;

  get isTouch(): boolean {
    return this.videoKey && !this.key;
  }

  slot(index: number): Node {
    return this.node.child(`p${index + 1}`)!;
  }
  tile(index: number): Node {
    return this.slot(index).children[0];
  }

  close(): void {
    if (this.video) this.videoKey = false;
    else this.key = true;
  }

  showTiles(): void {
    for (let i = 0; i < 4; i++)
      this.tile(i).get(Sprite)!.picture = this.idList[i] > 0 ? tileFace(this.idList[i]) : undefined;
  }
  show(): void {
    this.showTiles();
    this.node.child('Mask')!.active = !this.isTouch;
    this.node.child('临时')!.active = !this.videoKey;
    this.node.child('锁')!.active = this.key;
  }
}

export function selectAnim(tile: Node): void {
  stopTweens(tile);
  // A hop first, so that the touch is answered at once.
  tween(tile)
    .to(0.06, { y: 20 })
    .call(() => tween(tile).to(0.5, { y: 30 }).to(0.5, { y: 20 }).forever().start())
    .start();
}

/** Answers how long it takes. */
export function cancelAnim(tile: Node): number {
  stopTweens(tile);
  tween(tile).to(0.2, { y: 0 }).start();
  return 0.2;
}

/** Answers how long it takes. */
export function selectErrorAnim(tile: Node): number {
  stopTweens(tile);
  const shake = tween(tile).to(0.1, { x: 5 }).to(0.1, { x: -5 }).repeat(2);
  tween(tile).set({ y: 30 }).then(shake).set({ x: 0 }).to(0.2, { y: 0 }).start();
  return 0.6;
}
