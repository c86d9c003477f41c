import { type Point, type Random, seeded, stage } from '../../engine';
import { distance } from '../../engine/geometry';
import { groundWidth } from '../../engine/holdingHand';
import { tremor } from '../../engine/units';

/** Units by which a tap, and either end of a drag, lies beside its point. */
const [besideTap, besideDrag] = [20, 15];
/** The same of a stroke that is drawn slowly, since all hangs on its place. */
const besideCareful = 2;
/** Sixtieths of a second that a tap lasts, and that lie between two quick ones. */
const [press, gap] = [
  [3, 12],
  [4, 12],
] as const;
/** Sixtieths from one picture to the next: 12 to 20 pictures a second. */
const picture = [3, 5] as const;
/** Where the thumb of the hand that holds the phone may rest. */
const thumbs: readonly Point[] = [560, 460, 660, 360, 760].flatMap((y) => [10, 740].map((x) => ({ x, y })));
/** Units by which it has rolled before the other hand plays. */
const thumbRoll = 30;
/** Units from the side and from the bottom at which the ball of a thumb touches the screen when the thumb reaches far up. */
const ballAway = 70;
/** Sixtieths by which it comes down after the fingertip, and by which it lifts after it. */
const [ballComes, ballGoes] = [2, 4];
const sixtieth = 1000 / 60;
const angleBetween = (from: Point, to: Point) => Math.atan2(to.y - from.y, to.x - from.x);

/**
 * Touches the stage as people do on a slow phone: beside the point, with fingertips that roll, with a thumb that rests at
 * the side and the ball of one that comes down in a lower corner, while the page hands over what they did only with the
 * next picture. One seed always plays in one way.
 */
export class Hand {
  private readonly random: Random;
  /** The device's clock, which began long before the stage's. */
  private now = 1e6 + stage.now;
  private shown = this.now;
  private due: number;
  /** Where the ball of the thumb comes down, and what it does in so many sixtieths. */
  private ballAt?: Point;
  private ball?: { type: 'start' | 'end'; left: number };

  constructor(
    seed: number,
    private readonly hasThumb = true,
    private readonly hasBall = false,
  ) {
    this.random = seeded(seed);
    this.due = this.between(picture);
  }

  private between([least, most]: readonly [number, number]): number {
    return least + Math.floor(this.random() * (most - least + 1));
  }

  /** A sixtieth of a second of the device; the stage's steps come all at once with their picture, as from the page. */
  step(): void {
    this.now += sixtieth;
    this.moveBall();
    if (--this.due > 0) return;
    this.due = this.between(picture);
    stage.touches.shown(this.now);
    stage.frame(this.now - this.shown);
    this.shown = this.now;
  }

  /** The thumb comes to lie at the screen's side before anything else does; nobody rests it on a piece or a key. */
  layThumb(): void {
    if (!this.hasThumb) return;
    const isFree = (place: Point) =>
      stage.touches.ownersAt(place).every((owner) => owner.worldBox().width > groundWidth);
    const thumb = thumbs.find(isFree);
    if (!thumb) return;
    stage.touches.put('start', 0, thumb, this.now);
    stage.touches.put('move', 0, this.near(thumb, thumbRoll, thumb), this.now);
    const x = thumb.x < stage.middle.x ? stage.left + ballAway : stage.right - ballAway;
    if (this.hasBall) this.ballAt = { x, y: stage.bottom + ballAway };
  }

  /** The ball of the thumb goes with a fingertip that reaches into the upper half. */
  private followWithBall(type: 'start' | 'move' | 'end', { y }: Point): void {
    if (type === 'start' && y > stage.middle.y) this.ball = { type, left: ballComes };
    else if (type === 'end' && this.ball) this.ball = { type, left: ballGoes };
  }
  private moveBall(): void {
    const { ball, ballAt } = this;
    if (!ballAt || !ball || --ball.left !== 0) return;
    if (ball.type === 'end') this.ball = undefined;
    stage.touches.put(ball.type, 3, ballAt, this.now);
  }

  finger(id = 0) {
    let at: Point;
    const put = (type: 'start' | 'move' | 'end', location = at) => {
      at = location;
      stage.touches.put(type, id + 1, at, this.now);
      this.followWithBall(type, at);
    };
    return {
      down: (x: number, y: number) => put('start', { x, y }),
      move: (x: number, y: number) => put('move', { x, y }),
      up: () => put('end'),
    };
  }

  /** Quick taps on one place; `hold` is how long the solution presses, if it matters. */
  *tap(middle: Point, times: number, hold?: number): Generator<void, void> {
    const finger = this.finger();
    for (let i = 0; i < times; i++) {
      if (i > 0) for (let left = this.between(gap); left > 0; left--) yield;
      const from = this.near(middle, besideTap, middle);
      const to = this.near(from, tremor, middle);
      const steps = hold === undefined ? this.between(press) : Math.max(press[0], Math.round(hold * 60));
      finger.down(from.x, from.y);
      for (let step = 1; step <= steps; step++) {
        yield;
        finger.move(from.x + ((to.x - from.x) * step) / steps, from.y + ((to.y - from.y) * step) / steps);
      }
      finger.up();
    }
  }

  /**
   * A drag's points as the finger meets them: the eye leads it on its way, not where it comes down and lets go. Whoever
   * carries or turns something looks at that and not at the finger, so both misses together are no larger than one.
   */
  drag(points: readonly Point[], isCareful: boolean): Point[] {
    const miss = isCareful ? besideCareful : besideDrag;
    const [first, last] = [points[0], points.at(-1)!];
    const begin = this.near(first, miss, first);
    const turn = angleBetween(points.at(-2) ?? first, last) - angleBetween(first, points[1] ?? last);
    const [x, y] = [begin.x - first.x, begin.y - first.y];
    const carried = {
      x: last.x + x * Math.cos(turn) - y * Math.sin(turn),
      y: last.y + x * Math.sin(turn) + y * Math.cos(turn),
    };
    let end = last;
    do end = this.near(last, miss, last);
    while (distance(end, carried) > miss);
    return [begin, ...points.slice(1, -1), end];
  }

  /**
   * A point up to so far away from another one. People aim at what they see: where the target is small, they don't miss it,
   * so the point is on the same node as the target's middle.
   */
  private near({ x, y }: Point, most: number, middle: Point): Point {
    const [target] = stage.touches.ownersAt(middle);
    const turn = 2 * Math.PI * this.random();
    for (let far = most * this.random(); far > 0.1; far *= 0.7) {
      const point = { x: x + far * Math.cos(turn), y: y + far * Math.sin(turn) };
      const isOnScreen = point.x > stage.left && point.x < stage.right && point.y > stage.bottom && point.y < stage.top;
      if (isOnScreen && stage.touches.ownersAt(point)[0] === target) return point;
    }
    return { x, y };
  }
}
