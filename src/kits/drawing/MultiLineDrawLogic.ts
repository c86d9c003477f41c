import type { Point, TouchEvent } from '../../engine';
import { DrawLogicBase } from './DrawLogicBase';

/** Asks the subclass whether a line may begin here; `sucFn` accepts, with the world point where it begins. */
interface TouchStartData {
  point: Point;
  sucFn: (world: Point) => void;
}
/** Asks whether a corner may be fixed here. */
interface TouchMoveData {
  startPoint: Point;
  isLine: true;
  point: Point;
  sucFn: (world: Point) => void;
}

/** A line of straight segments, every corner of which the subclass has to accept, at once or later. */
export abstract class MultiLineDrawLogic extends DrawLogicBase {
  firstPoint: Point = { x: 0, y: 0 };
  drawPoint: Point[] = [];
  startTouchPos: Point = { x: 0, y: 0 };
  touchStartData?: TouchStartData;
  touchMoveData?: TouchMoveData;

  abstract checkTouchStart(): void;
  abstract checkTouchMove(): void;
  abstract checkTouchEnd(): void;

  override onTouchStart({ location }: TouchEvent): void {
    const sucFn = (world: Point) => {
      this.follow();
      this.tempPos = this.node.toLocal(world);
      this.lineGraphicsCom.moveTo(this.tempPos.x, this.tempPos.y);
      this.startTouchPos = this.tempPos;
      if (!this.drawPoint.length) this.firstPoint = this.tempPos;
      this.draw();
    };
    this.touchStartData = { point: location, sucFn };
    this.checkTouchStart();
  }
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const sucFn = (world: Point) => {
      this.tempPos = this.node.toLocal(world);
      this.drawPoint.push(this.tempPos);
      this.startTouchPos = this.tempPos;
      this.draw(true);
    };
    const startPoint = this.drawPoint.at(-1) ?? this.startTouchPos;
    this.touchMoveData = { startPoint, isLine: true, point: event.location, sucFn };
    this.checkTouchMove();
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (this.drawPoint.length) this.draw();
    else this.lineGraphicsCom.clear();
    this.checkTouchEnd();
  }

  /** With the flag, without the segment that follows the finger. */
  override draw(onlyFixed = false): void {
    const { lineGraphicsCom: line, firstPoint, drawPoint, tempPos } = this;
    line.clear();
    line.moveTo(firstPoint.x, firstPoint.y);
    for (const { x, y } of drawPoint) line.lineTo(x, y);
    if (!onlyFixed) line.lineTo(tempPos.x, tempPos.y);
    line.stroke();
  }
}
