/*
 * Draws a loop as two half paths round its rope nodes and moves one node when the loop is tapped.
 * A success slides it to the other node and removes the loop; a failure slides it to the blocking
 * point, marks the blocker and puts the node back. Both use one `slide`, which update advances,
 * and a failure also sets `shake`. Each movement ends in createPath, which redraws the strands and
 * refreshes the world lines that the game logic tests for crossings.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, type Node, type Picture, type Point } from '../../../../engine';
import { type Done, URREventDef } from './URREventDef';
import { URRRopePathUtil } from './URRRopePathUtil';
import type { URRRopeSprite } from './URRRopeSprite';

interface Slide {
  moving: Node;
  direction: Point;
  length: number;
  covered: number;
  clearTag: boolean;
  arrive: Done;
}

/** A closed loop round two rope nodes, which draws together when it is free and springs back when it is not. */
export class URRRope extends Component {
  ropeSprites: URRRopeSprite[] = [];
  /** What it shows while it holds another rope back. */
  lockSpr?: Picture;
  ropeUniteAniTime = 0.5;
  /** Steps in a quarter turn. */
  circlePrecision = 10;
  ropeBezierPrecision = 50;
  ropeShakeCirclePrecisionOffset = 2;
  ropeShakeBezierCtrlMaxDis = 20;
  ropeShakeBezierCtrlMinDis = -15;
  ropeShakeTotalCount = 1;
  ropeGrayTime = 0.5;

  ropeNodes: Node[] = [];
  /** From rope node to rope node, as they stood at load. */
  ropeWorldLine: Point[] = [];
  /** Both halves, as they were built last. */
  ropeWorldLines: Point[][] = [];
  curRopeShakeBezierCtrlDis = 0;
  curRopeShakeCirclePrecisionOffset = 0;
  private slide?: Slide;
  private shake?: { direction: number; count: number; step: number };

  override onLoad(): void {
    this.ropeNodes = [0, 1].map((i) => this.node.child(`ropeNode_${i}`)!);
    // Taken once, so the span tested for crossings stays the same while a node slides.
    this.ropeWorldLine = this.ropeNodes.map((end) => end.worldPlace);
  }
  override start(): void {
    this.createPath();
  }
  override update(dt: number): void {
    if (this.slide) this.updateUniteAni(this.slide, dt);
    this.updateShakeAni();
  }

  get ropeSpriteCount(): number {
    return this.ropeSprites.length;
  }
  getRopeSpriteByIndex(i: number): URRRopeSprite {
    return this.ropeSprites[i];
  }
  getRopeSiblingIndex(i: number): number {
    return this.ropeSprites[i].node.siblingIndex;
  }

  createPath(): void {
    const [first, second] = this.ropeNodes;
    // The strand's middle line runs half its thickness outside the core: a strand of 20 on a node
    // of 60 gives 40.
    const radius = (this.ropeSprites[0].spriteH + first.height) / 2;
    this.ropeWorldLines = [];
    this.createHalfPath(first, second, radius, this.ropeSprites[0]);
    this.createHalfPath(second, first, radius, this.ropeSprites[1]);
  }

  /**
   * On success the loop has already left its parent when the slide's `arrive` runs, so
   * CheckGameOver counts only what remains. A failure comes through here too, but its loop is
   * still there and the count cannot reach zero.
   */
  playSucAni(ropeNode: Node, callback?: Done, target?: Point, clearTag = true): void {
    this.playUniteAni(ropeNode, target, clearTag, () => {
      callback?.();
      App.inst.dispatchEventWith(URREventDef.CheckGameOver);
    });
    this.createUnlockEffect();
    PlaySoundMgr.playSound('xuanzhong');
  }
  /** `target` lies in this node's space. */
  playFailAni(ropeNode: Node, target: Point, blocker: URRRope, callback?: Done): void {
    // Read before the slide changes x and y, since the node returns here.
    const home = { x: ropeNode.x, y: ropeNode.y };
    this.playSucAni(ropeNode, () => this.createLockEffect(ropeNode, home, blocker, callback), target, false);
    this.playShakeAni();
  }

  setSprColor(isLocked: boolean): void {
    for (const sprite of this.ropeSprites)
      if (isLocked) sprite.changeSpr(this.lockSpr);
      else sprite.resetSpr();
  }
  clearSelf(): void {
    for (const { node } of this.ropeSprites) node.remove();
    this.node.remove();
    PlaySoundMgr.playSound('dui');
  }

  private createHalfPath(from: Point, to: Point, radius: number, sprite: URRRopeSprite): void {
    const { path, normals, clear } = URRRopePathUtil.getRopePathPoint(
      from,
      to,
      this.circlePrecision,
      radius,
      this.curRopeShakeCirclePrecisionOffset,
      this.curRopeShakeBezierCtrlDis,
      this.ropeBezierPrecision,
    );
    sprite.stroke(path, normals);
    this.ropeWorldLines.push(path.map((point) => this.node.toWorld(point)));
    clear();
  }

  private playUniteAni(moving: Node, target: Point | undefined, clearTag: boolean, arrive: Done): void {
    const { x, y } = target ?? this.ropeNodes.find((end) => end !== moving)!;
    const length = Math.hypot(x - moving.x, y - moving.y);
    const direction = { x: (x - moving.x) / (length || 1), y: (y - moving.y) / (length || 1) };
    this.slide = { moving, direction, length, covered: 0, clearTag, arrive };
  }
  private updateUniteAni(slide: Slide, dt: number): void {
    // The speed is even: 300 units in 0.5 s move 60 in a frame of 0.1 s. A frame longer than the
    // whole time covers the length in one step.
    const step = (slide.length * dt) / Math.max(dt, this.ropeUniteAniTime);
    slide.covered += step;
    // The margin absorbs rounding in the sum, which could otherwise cost a further frame.
    if (slide.covered >= slide.length - 1e-6) {
      this.slide = undefined;
      if (slide.clearTag) this.clearSelf();
      slide.arrive();
    }
    slide.moving.x += slide.direction.x * step;
    slide.moving.y += slide.direction.y * step;
    this.createPath();
  }

  private createUnlockEffect(): void {
    const posArr = this.ropeNodes.map((end) => end.worldPlace);
    App.inst.dispatchEventWith(URREventDef.CreateEffect, { res: '烟雾', posArr });
  }
  private createLockEffect(ropeNode: Node, home: Point, blocker: URRRope, callback?: Done): void {
    blocker.setSprColor(true);
    ropeNode.opacity = 0;
    PlaySoundMgr.playSound('cuowu');
    // The callback waits for this pause, so no new tap is taken while the node is away from home.
    this.scheduleOnce(() => {
      assign(ropeNode, home, { opacity: 255 });
      this.createPath();
      blocker.setSprColor(false);
      callback?.();
    }, this.ropeGrayTime);
  }

  private playShakeAni(): void {
    const range = this.ropeShakeBezierCtrlMaxDis - this.ropeShakeBezierCtrlMinDis;
    this.shake = { direction: 1, count: 0, step: range / (2 * this.ropeShakeCirclePrecisionOffset) };
  }
  /** Counted in frames. A shake has three counts: the turn outside, the turn inside, and the way back to straight. */
  private updateShakeAni(): void {
    const { shake } = this;
    if (!shake) return;
    if (shake.count >= 3 * this.ropeShakeTotalCount) {
      this.shake = undefined;
      return;
    }
    // With limits 20 and -15 and an offset of 2 the step is 35 / 4 = 8.75. The bow goes to 8.75
    // and 17.5, then 26.25 is dropped and turns it; it falls to -8.75, turns again at -17.5, and
    // comes back to 0 with the third count.
    let bow = this.curRopeShakeBezierCtrlDis + shake.direction * shake.step;
    if (bow >= this.ropeShakeBezierCtrlMaxDis || bow <= this.ropeShakeBezierCtrlMinDis) {
      shake.direction = bow >= this.ropeShakeBezierCtrlMaxDis ? -1 : 1;
      shake.count++;
      return;
    }
    if (bow >= 0 && (shake.count + 1) % 3 === 0) {
      shake.count++;
      bow = 0;
      this.curRopeShakeCirclePrecisionOffset = 0;
    }
    this.curRopeShakeBezierCtrlDis = bow;
    // Growing outwards lowers the offset and so lengthens both arcs by a point a frame; turning
    // inwards shortens them again.
    this.curRopeShakeCirclePrecisionOffset -= shake.direction;
    this.createPath();
  }
}
