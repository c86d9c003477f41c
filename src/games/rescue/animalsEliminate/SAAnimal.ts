/*
 * Takes one animal from its standing place to a closed track and round it, and settles what it
 * runs into. A tap starts the run or turns the animal; from then on the driver calls `move` with
 * the time passed, which steps the node, changes the target at each waypoint and looks for a
 * collision. Joining the track may remove three of a kind, while a collision is either a bounce or
 * a failure reported to the driver. Animals know each other only through the board's lists, so
 * `create` has to set driver and board before anything else runs.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { angleOf, distance } from '../../../engine/geometry';
import { Actor } from '../../../kits/actors/Actor';
import { isLifted } from '../../../kits/input/isLifted';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { Outline } from '../../../kits/shapes/outline';
import { CommonUtil } from '../../../kits/tools/CommonUtil';
import { areNear } from '../common/runners/herd';
import type { SaveAnimalsLogic } from './SaveAnimalsLogic';
import type { TrackBoard } from './TrackBoard';
import { entryOf, facingOf, lapSpeed } from './track';

/** So near to its target, an animal is there. */
const arrival = 25;

/** Runs to the track when it is tapped, and laps it until three of its kind are there. Its node's name is its kind. */
export class SAAnimal extends Actor {
  isMoving = false;
  isTrack = false;
  isDie = false;
  isHitting = false;
  /** In the track's frame. */
  nextPoint: Point = { x: 0, y: 0 };
  /** The segment that it enters, then the waypoint that it aims at. */
  pathIndex = -1;
  speed = lapSpeed;
  speedRate = 1;
  private mapScale = 1;
  private initPos!: Point;
  private initAngle = 0;
  private driver!: SaveAnimalsLogic;
  private board!: TrackBoard;
  /** The tool has turned it, and nothing was asked of it since. */
  private isTurned = false;
  private readonly taps = new OneTap();

  static create(node: Node, driver: SaveAnimalsLogic, board: TrackBoard): void {
    const animal = node.addComponent(SAAnimal);
    animal.init(driver, board);
    board.animalList.push(animal);
  }
  private init(driver: SaveAnimalsLogic, board: TrackBoard): void {
    const { x, y, angle } = this.node;
    this.driver = driver;
    this.board = board;
    this.initPos = { x, y };
    this.initAngle = angle < 0 ? angle + 360 : angle;
    this.mapScale = board.mapNode.scale;
    for (const type of ['end', 'cancel'] as const) this.node.on(type, this.touchEnd, this);
    this.setIdle();
  }

  /** Its place in the track's frame. */
  get place(): Point {
    return { x: this.node.x * this.mapScale, y: this.node.y * this.mapScale };
  }

  touchEnd(event: TouchEvent): void {
    const { driver, node, board } = this;
    if (event.interrupted || !driver.isRun || this.isMoving) return;
    if (this.isHitting) {
      notYet(event.location);
      return;
    }
    if (this.taps.repeatsChoice(event, this.isTurned)) return;
    this.isTurned = false;
    SoundMgr.playSound('saveAnimals/点击');
    // One that was turned away from the track turns back: if it ran off, the stage could never end.
    const turns = driver.invertFlag || !entryOf(board.path.children, this.place, node.angle);
    if (!isLifted(event, node, { x: 0, y: turns ? -1 : 1 })) return;
    if (turns) {
      // Read before the tool's flag is cleared below; a free turn back towards the track leaves
      // `isTurned` false.
      this.isTurned = driver.invertFlag;
      if (driver.invertFlag) driver.setInvertFlag(false);
      node.angle += 180;
      this.initAngle = node.angle;
    } else this.setMove(true);
  }

  /**
   * A revived lapper goes on without a new target: on the track, `setNextPiont` would advance the
   * index and make it skip a waypoint.
   */
  setMove(takesTarget = false): void {
    this.isMoving = true;
    this.play('yidong');
    if (takesTarget) this.setNextPiont();
  }
  setIdle(): void {
    this.isMoving = false;
    this.play('daiji');
  }
  reSet(): void {
    stopTweens(this.node);
    assign(this.node, this.initPos, { angle: this.initAngle });
    // `stopTweens` also drops the closing call of a bounce, so `isHitting` must be cleared here.
    this.isTrack = this.isHitting = false;
    this.setIdle();
    // Who has moved up to this place meanwhile makes room.
    const outline = Outline.of(this.node, true);
    // One put back this way may displace another in turn. The recursion ends because starting
    // places do not overlap, provided the stage is laid out so.
    for (const other of this.board.animalList)
      if (other !== this && !other.isTrack && !other.isDie && outline.meets(Outline.of(other.node, true)))
        other.reSet();
  }
  setSpeedRate(rate: number): void {
    this.speedRate = rate;
  }

  move(dt: number): void {
    if (!this.isMoving) return;
    const { node } = this;
    const facing = facingOf(node.angle);
    // The slow touches lapping only: at rate 0.5 a lapper covers half its speed, a runner on his
    // way still twice.
    const stride = this.speed * (this.isTrack ? this.speedRate : 2) * dt;
    node.x += facing.x * stride;
    node.y += facing.y * stride;
    // A step has to stay shorter than this window, or the target could be passed unnoticed.
    if (distance(this.place, this.nextPoint) < arrival) {
      node.x = this.nextPoint.x / this.mapScale;
      node.y = this.nextPoint.y / this.mapScale;
      // Joining comes first because `isTrack` selects the branch in `setNextPiont`: with four
      // corners, entering segment 2 then leads to waypoint 3, and after that to 0.
      if (!this.isTrack) this.join();
      this.setNextPiont();
      // Angle 0 faces up, hence the 90 taken off: a waypoint straight above gives 90 - 90 = 0.
      node.angle = angleOf({ x: this.nextPoint.x - this.place.x, y: this.nextPoint.y - this.place.y }) - 90;
    }
    // `join` may just have removed this animal, which must not collide any more.
    if (!this.isDie) this.checkHit();
  }

  private setNextPiont(): void {
    const track = this.board.path.children;
    if (this.isTrack) {
      this.pathIndex = (this.pathIndex + 1) % track.length;
      this.nextPoint = track[this.pathIndex];
      return;
    }
    const entry = entryOf(track, this.place, this.node.angle);
    if (!entry) return;
    this.nextPoint = entry.point;
    this.pathIndex = entry.index;
  }

  private join(): void {
    const { animalList, trackList } = this.board;
    this.isTrack = true;
    // Counts this animal too, as `isTrack` is already set; the dead keep that flag and are sifted
    // out by `isDie`.
    const alike = animalList.filter((other) => other.isTrack && !other.isDie && other.node.name === this.node.name);
    if (alike.length < 3) {
      trackList.push(this);
      return;
    }
    for (const animal of alike) animal.die();
    this.board.welcome(this.node);
    SoundMgr.playSound('saveAnimals/消除');
    if (animalList.every((animal) => animal.isDie)) this.board.scheduleOnce(() => this.driver.success(), 1);
  }

  private die(): void {
    const { trackList } = this.board;
    this.isDie = true;
    this.isMoving = false;
    this.driver.dieEffect.play(this.node.worldPlace);
    this.node.active = false;
    // The third of a kind was never listed, and `splice(-1, 1)` would cut off somebody else.
    if (trackList.includes(this)) trackList.splice(trackList.indexOf(this), 1);
  }

  private getHitPiont(): Point[] {
    // Middle of the front edge first, since `hit` puts the fault mark there, then 20 to either
    // side.
    return [0, 20, -20].map((x) => this.node.toWorld({ x, y: this.node.height / 2 }));
  }
  private checkHit(): void {
    const front = this.getHitPiont();
    const other = this.board.animalList.findLast(
      (one) =>
        one !== this &&
        !one.isDie &&
        areNear(this.node, one.node) &&
        front.some((point) => CommonUtil.checkTouchNode(point, one.node)),
    );
    if (other) this.hit(other);
  }

  private hit(other: SAAnimal): void {
    this.isMoving = false;
    this.play('zhuang');
    if (!this.isTrack && !other.isTrack) {
      this.bounce();
      return;
    }
    other.setIdle();
    this.board.fault.worldPlace = this.getHitPiont()[0];
    this.board.fault.active = true;
    this.driver.fail(this, other);
  }

  private bounce(): void {
    const { node } = this;
    const facing = facingOf(node.angle);
    const cell = this.board.mapNode.children.find(
      ({ x, y, width, height }) => Math.abs(node.x - x) < width / 2 && Math.abs(node.y - y) < height / 2,
    );
    // Backs up to the rear edge of the cell under its middle: facing up in a cell 100 high round y
    // 0, it rests at -50. Outside the cells it gives way by 15.
    const rest = cell
      ? { x: cell.x - (cell.width / 2) * facing.x, y: cell.y - (cell.height / 2) * facing.y }
      : { x: node.x - 15 * facing.x, y: node.y - 15 * facing.y };
    this.isHitting = true;
    SoundMgr.playSound('碰撞');
    stopTweens(node);
    tween(node)
      .delay(0.3)
      .to(0.2, rest)
      .call(() => {
        this.setIdle();
        this.isHitting = false;
      })
      .start();
  }
}
