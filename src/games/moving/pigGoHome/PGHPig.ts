import { App } from '../../../core/app/App';
import { AutoListener } from '../../../core/loading/AutoListener';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, type Point, type Rect, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { type Entrant, isColumnPig, isRowPig } from './entering';
import { PGHEventDef } from './PGHEventDef';
import type { PGHOpenDoor } from './PGHOpenDoor';

/** A pig that waits outside the pen, in line with a row or a column. Its node stands where its head is. */
export class PGHPig extends AutoListener implements Entrant {
  /** The gate at which it stands; only the first of a queue has one. */
  openDoor?: PGHOpenDoor;
  /** Who waits behind it. */
  followPig?: PGHPig;
  occupyGrid = 2;
  /** Units a second. */
  moveSpeed = 500;
  initGridPos: Point = { x: 0, y: 0 };
  moveDir: Point = { x: 0, y: 0 };
  /** How often, and how long each time, it blinks when it is stuck. */
  twinkCount = 2;
  twinkTime = 1;
  initialIdle = 'daiji';
  /** Once it is in the pen; without one it goes on as before. */
  enterIdle = '';
  /** The side on which it waits: 1 top, 2 right, 3 bottom, 4 left. */
  posDir = 1;
  /** It is in the pen. */
  moveEnd = false;
  private figure?: Figure;

  override onLoad(): void {
    super.onLoad();
    this.onGameLevelAutoLoadResFinish();
  }
  onGameLevelAutoLoadResFinish(): void {
    this.figure = this.node.first(Figure);
    this.playAnimation(this.initialIdle, true);
  }

  get worldBoundingBox(): Rect {
    return this.node.worldBox();
  }
  get isCol(): boolean {
    return isColumnPig(this);
  }
  get isRow(): boolean {
    return isRowPig(this);
  }
  get onBoxEdge(): boolean {
    return this.openDoor !== undefined;
  }

  /** Goes into the pen; the queue behind it moves up. */
  move(target: Point, onDone: () => void): void {
    const { followPig, openDoor } = this;
    if (followPig) {
      followPig.moveFromFollow(this.place);
      followPig.openDoor = openDoor;
      this.followPig = undefined;
      this.openDoor = undefined;
    } else openDoor?.playCloseAnimation();
    tween(this.node)
      .to(this.getMoveTime(target), target)
      .call(() => {
        this.moveEnd = true;
        this.playHitAnimation();
        onDone();
      })
      .start();
  }
  /** Steps up to where the one before it stood. */
  moveFromFollow(target: Point): void {
    this.followPig?.moveFromFollow(this.place);
    tween(this.node).to(this.getMoveTime(target), target).start();
  }

  playAnimation(name: string, loop: boolean, onDone?: () => void): void {
    if (!this.figure) {
      onDone?.();
      return;
    }
    const play = this.figure.play(name, loop);
    play.onComplete = () => {
      play.onComplete = undefined;
      onDone?.();
    };
  }

  playHitAnimation(): void {
    PlaySoundMgr.playSound('碰撞');
    this.playAnimation('zhuang', false, () =>
      this.playAnimation((this.moveEnd && this.enterIdle) || this.initialIdle, true),
    );
  }
  /** Blinks in red. */
  playErrorAnimation(onDone: () => void = this.callWolf): void {
    PlaySoundMgr.playSound('cuowu');
    const half = this.twinkTime / 2;
    // A full red would turn the blue and green of the carts black.
    tween((this.figure ?? this).node)
      .to(half, { color: '#FF6B6B' })
      .to(half, { color: '#FFFFFF' })
      .repeat(this.twinkCount)
      .call(onDone)
      .start();
  }
  /** Runs against what is in its way, comes back and blinks. */
  playNoEmptyBoxAnimation(target: Point, onDone?: () => void): void {
    const { place } = this;
    const time = this.getMoveTime(target);
    tween(this.node)
      .to(time, target)
      .call(() => this.playHitAnimation())
      .to(time, place)
      .call(() => this.playErrorAnimation(onDone))
      .start();
  }

  getMoveTime(target: Point): number {
    return distance(this.node, target) / this.moveSpeed;
  }

  private get place(): Point {
    return { x: this.node.x, y: this.node.y };
  }
  private readonly callWolf = () => {
    const data = { pigPos: this.node.worldPlace, posDir: this.posDir, pigLogic: this };
    App.inst.dispatchEventWith(PGHEventDef.PigMoveEnd, data);
  };
}
