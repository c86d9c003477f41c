/*
 * Records one finger's stroke from the start node through the maze and draws it as it grows.
 * Touches pass through a single handler that lets only the leading finger in, and nobody once the
 * level is decided. A stroke ends in one of two ways: lifting the finger or leaving the area sends
 * its points off and stops listening, while an interrupted touch wipes it and leaves the listeners
 * in place for a new try.
 */
import { App } from '../../../core/app/App';
import { Component, type Graphics, type Node, type Point, PolygonCollider, type TouchEvent } from '../../../engine';
import { pointInPolygon, rectHolds, segmentMeetsPolygon } from '../../../engine/geometry';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { StrokeRecorder } from '../../../kits/drawing/StrokeRecorder';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { LineMazeEvent } from './LineMazeEvent';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

/** The one line through the maze. At a wall it waits for the finger to come back. */
export class MazeDrawLineLogic extends Component {
  /** The drawing area. */
  lineCon!: Node;
  /** Its children are the walls. */
  mazeNode!: Node;
  graphics!: Graphics;
  lineStartNode!: Node;
  private lineConPolygon: readonly Point[] = [];
  private readonly stroke = new StrokeRecorder();
  private readonly finger = new FirstFinger();

  get isStartDraw(): boolean {
    return this.stroke.isOpen;
  }

  override onLoad(): void {
    // The area must have a PolygonCollider. Its points are in the area's own space, so every touch
    // is converted before it is tested against them.
    this.lineConPolygon = this.lineCon.get(PolygonCollider)!.points;
    this.onTouchEvent();
  }
  onTouchEvent(): void {
    for (const type of touchTypes) this.node.on(type, this.hear, this);
  }
  onTouchEventOff(): void {
    for (const type of touchTypes) this.node.off(type, undefined, this);
  }

  drawStart({ location }: TouchEvent): void {
    if (this.isStartDraw || !this.checkPointInLineCon(location) || !this.checkPointInStartNode(location)) return;
    // The recorder is handed the wall test, so a piece of line is judged from end to end; a quick
    // finger cannot jump over a thin wall between two touches.
    this.stroke.begin(location, { isBarred: (from, to) => this.checkLineCrossPolygon(from, to) });
    const { x, y } = this.node.toLocal(location);
    this.graphics.moveTo(x, y);
    App.inst.dispatchEventWith(LineMazeEvent.StartDrawLine);
  }
  drawMove({ location: currTouchPoint }: TouchEvent): void {
    // Leaving the area finishes the line just as lifting the finger does, and it counts.
    if (!this.checkPointInLineCon(currTouchPoint)) this.endDrawLine();
    if (!this.stroke.add(currTouchPoint)) return;
    const { x, y } = this.node.toLocal(currTouchPoint);
    this.graphics.lineTo(x, y);
    this.graphics.stroke();
    // Sets the pen down where this piece ended, so that the next one joins on.
    this.graphics.moveTo(x, y);
  }
  private wipe(): void {
    if (!this.stroke.end()) return;
    this.graphics.clear();
    App.inst.dispatchEventWith(LineMazeEvent.DropDrawLine);
  }
  drawEnd(): void {
    this.endDrawLine();
  }
  endDrawLine(): void {
    const drawPointArr = this.stroke.end();
    if (!drawPointArr) return;
    // Only a finished line gets here, so no second one can be begun after it.
    this.onTouchEventOff();
    App.inst.dispatchEventWith(LineMazeEvent.EndDrawLine, { pointArr: drawPointArr });
  }

  checkPointInStartNode(world: Point): boolean {
    return rectHolds(this.lineStartNode.box(), this.lineStartNode.parent!.toLocal(world));
  }
  checkPointInLineCon(world: Point): boolean {
    return pointInPolygon(this.lineCon.toLocal(world), this.lineConPolygon);
  }
  checkLineCrossPolygon(from: Point, to: Point): boolean {
    // Each wall has its own space, so the piece is converted anew for each; walls that were
    // dragged along with the maze are met where they now stand.
    return this.mazeNode.children.some((wall) =>
      segmentMeetsPolygon(wall.toLocal(from), wall.toLocal(to), wall.get(PolygonCollider)!.points),
    );
  }

  private hear(event: TouchEvent): void {
    if (!this.finger.leads(event) || LevelOutcome.isDecided) return;
    if (event.type === 'start') this.drawStart(event);
    else if (event.type === 'move') this.drawMove(event);
    else if (event.interrupted) this.wipe();
    else this.drawEnd();
  }
}
