import { Graphics, type Point, tween } from '../../engine';

/** The stream of something that is poured: grows from one point to another, or runs dry. */
export class WaterFlow extends Graphics {
  override lineWidth = 10;
  /** The end that stays. */
  from: Point = { x: 0, y: 0 };
  private _toPt: Point = { x: 0, y: 0 };

  get toPt(): Point {
    return this._toPt;
  }
  set toPt(point: Point) {
    this._toPt = point;
    this.clear();
    this.moveTo(this.from.x, this.from.y + 6);
    this.lineTo(point.x, point.y + 7);
    this.stroke();
  }

  /** The stream's free end goes from a to b; in reverse it does so towards the end that stays. */
  playFlowAni(a: Point, b: Point, duration: number, reverse = false, onDone?: () => void): void {
    this.from = reverse ? b : a;
    const end = { x: a.x, y: a.y };
    let flows = true;
    const follow = () => {
      if (flows) this.toPt = { ...end };
    };
    // A stream that runs dry stands there whole until its end moves.
    follow();
    tween(end, this)
      .to(duration, { x: b.x, y: b.y })
      .call(() => {
        follow();
        // What clears the stream now must not see it drawn again.
        flows = false;
        onDone?.();
      })
      .onUpdate(follow)
      .start();
  }

  setLineScale(scale: number): void {
    this.lineWidth = 10 * scale;
  }
}
