import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  ease,
  Figure,
  type Graphics,
  type Node,
  type Point,
  PolygonCollider,
  type TouchEvent,
  tween,
} from '../../../engine';
import { pointInPolygon, polygonMeetsCircle, polygonsMeet, segmentMeetsPolygon } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { StrokeRecorder, stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereDot } from '../../../kits/input/isTap';
import { OSPDCountDown } from './OSPDCountDown';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
const blownAway = ['waikaung', 'bg', 'kuang', 'door', 'graphics'];
/** A finger on a wall that goes no farther from it has only looked over its edge. */
const glance = 15;

/** One line through every door, before the bomb goes off. */
export class OneStrokePassDoorGameLogic extends GameLogicBase {
  touchNode!: Node;
  graphics!: Graphics;
  doorsNode!: Node;

  isGameOver = false;
  readonly hasCrossInDoor: Node[] = [];
  readonly hasCrossOutDoor: Node[] = [];
  /** Stroke, doors and walls are all kept in the space of the graphics. */
  private readonly stroke = new StrokeRecorder();
  private readonly outlines = new Map<Node, Point[]>();
  private walls: Point[][] = [];
  private countDown!: OSPDCountDown;
  private readonly finger = new FirstFinger();
  /** The finger came down on a wall and has only looked over edges since. */
  private isAtWall = false;

  override onLoad(): void {
    super.onLoad();
    const outlinesOf = (piece: Node) =>
      piece
        .getAll(PolygonCollider)
        .map(({ points }) => points.map((p) => this.graphics.node.toLocal(piece.toWorld(p))));
    this.walls = outlinesOf(this.part('kuang'));
    for (const door of this.doorsNode.children) this.outlines.set(door, outlinesOf(door)[0]);
    this.countDown = this.node.first(OSPDCountDown)!;
    for (const type of touchTypes) this.touchNode.on(type, this.onTouch, this);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.settle);
  }
  override onUpdateFrameLoop(dt: number): void {
    if (!this.isGameOver) this.countDown.onUpdate(dt);
  }

  private part(name: string): Node {
    return this.node.find(`board/house/${name}`)!;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') {
      PlaySoundMgr.playSound('xuanzhong');
      this.stroke.end();
      this.isAtWall = true;
    }
    if (this.isAtWall && !this.hasCrossInDoor.length) this.begin(event);
    const point = this.graphics.node.toLocal(event.location);
    if (event.type === 'start' || event.type === 'move') this.onTouchMove(point);
    else if (event.interrupted || !this.stroke.isOpen || this.isDot(event)) this.wipe();
    else {
      this.onTouchMove(point, true);
      this.settle();
    }
  }

  private isOnWall(place: Point): boolean {
    return this.walls.some((wall) => pointInPolygon(place, wall));
  }
  /** The line begins where the finger comes down or, if that is on a wall, where it leaves the wall for good. */
  private begin({ type, location, delta }: TouchEvent): void {
    const { node } = this.graphics;
    const before = node.toLocal({ x: location.x - delta.x, y: location.y - delta.y });
    // In short steps: a fast finger may go right over a wall, or from a post into the door beside it.
    for (const place of stepsBetween(before, node.toLocal(location), 4)) {
      if (this.isOnWall(place)) {
        if (this.stroke.isOpen) this.wipe();
        continue;
      }
      if (!this.stroke.isOpen) {
        // A finger that rests on a door's edge trembles over it.
        this.stroke.begin(place, { beyond: tremor, isBarred: (a, b) => this.hitsWall(a, b) });
        this.graphics.moveTo(place.x, place.y);
      }
      this.isAtWall = type !== 'start' && this.walls.some((wall) => polygonMeetsCircle(wall, place, glance));
      if (!this.isAtWall) return;
    }
  }
  /** Measured from where the line begins. */
  private isDot(event: TouchEvent): boolean {
    const { points } = this.stroke;
    return isMereDot({ ...event, startLocation: this.graphics.node.toWorld(points[0]) }, points);
  }

  /** The stroke can be drawn again. */
  private wipe(): void {
    this.stroke.end();
    this.graphics.clear();
    for (const door of this.hasCrossInDoor.splice(0)) door.children[0].active = false;
    this.hasCrossOutDoor.length = 0;
  }

  private onTouchMove(point: Point, isLast = false): void {
    const lastTouchPos = this.stroke.last;
    if (!this.stroke.add(point, isLast)) return;
    const door = this.crossedDoor(lastTouchPos, point);
    if (door && this.hasCrossOutDoor.includes(door)) {
      mark(door.children[1]);
      this.settle();
      return;
    }
    this.graphics.lineTo(point.x, point.y);
    this.graphics.stroke();
    this.graphics.moveTo(point.x, point.y);
    if (!door) return;
    if (this.hasCrossInDoor.includes(door)) {
      this.hasCrossOutDoor.push(door);
      return;
    }
    this.hasCrossInDoor.push(door);
    mark(door.children[0]);
    PlaySoundMgr.playSound('lianxian');
    if (this.isAllEntered) this.settle();
  }

  private get isAllEntered(): boolean {
    return this.hasCrossInDoor.length === this.outlines.size;
  }
  private crossedDoor(from: Point, to: Point): Node | undefined {
    return this.doorsNode.children.find((door) => segmentMeetsPolygon(from, to, this.outlines.get(door)!));
  }
  /** A move through a door may graze its posts. Any other wall stops it, however fast the finger is. */
  private hitsWall(from: Point, to: Point): boolean {
    const door = this.crossedDoor(from, to);
    const isPost = (wall: Point[]) => door && polygonsMeet(wall, this.outlines.get(door)!);
    return this.walls.some((wall) => segmentMeetsPolygon(from, to, wall) && !isPost(wall));
  }

  private settle(): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    for (const type of touchTypes) this.touchNode.off(type, this.onTouch, this);
    if (this.isAllEntered) this.disarm();
    else this.fail();
  }

  private disarm(): void {
    this.countDown.node.active = false;
    this.part('zhadan/spark').active = false;
    this.part('greenLine').active = true;
    mark(this.part('jiechu'));
    PlaySoundMgr.playSound('shengli');
    this.gameOver(true, this.winDelay);
  }

  private fail(): void {
    PlaySoundMgr.playSound('cuowu');
    this.part('onlooker').get(Figure)!.play('jinzhang', true);
    for (const door of this.doorsNode.children)
      if (!this.hasCrossInDoor.includes(door)) tween(door).blink(1, 3).start();
    tween(this.part('time'))
      .blink(1, 5)
      .call(() => this.explode())
      .start();
  }

  private explode(): void {
    const [blast, ...bomb] = this.part('zhadan').children;
    for (const piece of [...bomb, this.part('time')]) piece.active = false;
    blast.active = true;
    blast.get(Figure)!.play('animation', false);
    PlaySoundMgr.playSound('baozha');
    this.scheduleOnce(() => {
      for (const name of blownAway) this.part(name).active = false;
      this.part('crater').active = true;
      // He stood on the garden's edge.
      tween(this.part('onlooker')).to(0.35, { x: 0, y: -60 }, ease.quadIn).start();
    }, 0.5);
    this.gameOver(false, this.loseDelay);
  }
}

function mark(sign: Node): void {
  sign.active = true;
  tween(sign).set({ scale: 1.4 }).to(0.25, { scale: 1 }, ease.backOut).start();
}
