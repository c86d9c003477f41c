/*
 * Judges a single stroke through numbered points. Touches on one large node arrive in onTouch: a
 * press on number 1 opens the stroke, moves are cut into steps that are tested for numbers and
 * crossings, and lifting the finger decides whether the level is won. The recorder holds the
 * stroke in world space, and its being open serves as the drawing state, so closing it is what
 * stops further steps.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Graphics, type Node, type Point, type TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { StrokeRecorder, stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereDot } from '../../../kits/input/isTap';
import { markFaults, pop } from '../common/joining/pieces';
import { LineNumObject } from './LineNumObject';

/** One stroke joins the numbers in their order and never crosses itself. */
export class LineNumGameLogic extends GameLogicBase {
  minDrawDis = 10;
  lineObjects: LineNumObject[] = [];
  /**
   * The Ids in it run 1, 2, 3 and so on without a gap, since begin takes only 1 and moveTo only
   * the last Id plus one. That is why checkWin need compare no more than the lengths.
   */
  readonly touchPointArr: LineNumObject[] = [];
  /** The finger has not yet left the last point that it reached. */
  isInTouchObject = false;
  /** In the world. */
  private readonly drawWays = new StrokeRecorder();
  private readonly finger = new FirstFinger();
  private fingerPos: Point = { x: 0, y: 0 };
  private touchNode!: Node;
  private graphics!: Graphics;

  get isStartDraw(): boolean {
    return this.drawWays.isOpen;
  }
  get lastPos(): Point {
    return this.drawWays.last;
  }

  override onLoad(): void {
    super.onLoad();
    this.lineObjects = this.node.child('PointRoot')!.all(LineNumObject);
    this.graphics = this.node.first(Graphics)!;
    this.touchNode = this.node.child('touchNode')!;
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.touchNode.on(type, this.onTouch, this);
  }

  findTouchNumNode(worldPos: Point): LineNumObject | undefined {
    // The outline is in the point's own space, so the finger is brought there first. Where
    // outlines overlap, the first in the list is taken.
    return this.lineObjects.find((one) => pointInPolygon(one.node.toLocal(worldPos), one.worldTouchPolygon));
  }
  getLastTouchPoint(): LineNumObject | undefined {
    return this.touchPointArr.at(-1);
  }
  checkLineCross(worldPos: Point): boolean {
    return this.drawWays.crosses(worldPos);
  }
  draw(): void {
    const { x, y } = this.node.toLocal(this.lastPos);
    this.graphics.lineTo(x, y);
    this.graphics.stroke();
    this.graphics.moveTo(x, y);
  }
  checkWin(): void {
    if (this.touchPointArr.length < this.lineObjects.length) {
      // lastPos is read here, before lose closes the stroke.
      this.lose(this.lastPos);
      return;
    }
    this.drawWays.end();
    this.node.child('xingxing')!.active = true;
    PlaySoundMgr.playSound('shengli');
    this.gameOver(true, this.winDelay);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event) || LevelOutcome.isDecided) return;
    if (event.type === 'start') this.begin(event.location);
    else if (event.type === 'move') {
      // A fast move is cut up so that a number between two events is not skipped. isStartDraw is
      // asked again at each step, as moveTo may have lost the level and closed the stroke.
      for (const step of stepsBetween(this.fingerPos, event.location)) if (this.isStartDraw) this.moveTo(step);
    } else if (event.interrupted || this.isMereDot(event)) this.wipe();
    else if (this.isStartDraw) this.checkWin();
    this.fingerPos = event.location;
  }

  /** Where there is but one number, a tap joins all. */
  private isMereDot(event: TouchEvent): boolean {
    return this.lineObjects.length > 1 && isMereDot(event, this.drawWays.points);
  }

  /** The line can be drawn again. */
  private wipe(): void {
    this.drawWays.end();
    this.graphics.clear();
    // splice empties the list in place and yields the points to be reset.
    for (const point of this.touchPointArr.splice(0)) point.rest();
    this.isInTouchObject = false;
  }

  private begin(at: Point): void {
    const point = this.findTouchNumNode(at);
    if (this.isStartDraw) return;
    if (point?.Id !== 1) {
      pop(this.lineObjects.find(({ Id }) => Id === 1)!.node.child('look')!);
      return;
    }
    this.reach(point);
    this.drawWays.begin(at, { beyond: this.minDrawDis });
    const { x, y } = this.node.toLocal(at);
    this.graphics.moveTo(x, y);
  }

  private moveTo(at: Point): void {
    const crosses = this.checkLineCross(at);
    const point = this.findTouchNumNode(at);
    // Within the point just reached, steps are neither recorded nor drawn. Once the finger has
    // left it, touching that point again loses like a wrong number.
    if (point && this.isInTouchObject) return;
    if (!point) this.isInTouchObject = false;
    else if (point.Id === this.getLastTouchPoint()!.Id + 1) this.reach(point);
    else {
      this.lose(at);
      return;
    }
    if (!this.drawWays.add(at, Boolean(point))) return;
    this.draw();
    if (!crosses) return;
    console.log('线已经相交结束游戏');
    this.lose(at);
  }

  private reach(point: LineNumObject): void {
    point.showClickAnim();
    this.touchPointArr.push(point);
    this.isInTouchObject = true;
  }

  private lose(at: Point): void {
    this.drawWays.end();
    markFaults(this.node, [at]);
    this.gameOver(false, this.loseDelay);
  }
}
