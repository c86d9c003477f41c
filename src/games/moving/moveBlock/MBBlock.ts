/*
 * Moves a piece off the board or blinks the film that lies over it. MBBlockMgr starts both:
 * `leave` when the piece may go, `playObstacleAnimation` when it stands in another's way.
 */
import { tone } from '../../../art/drawing/palette';
import { assign, type Color, Component, type Point, type Tween, tween } from '../../../engine';

/**
 * Opacity is what remains of this distance, capped at 255: the piece stays solid for 745 units,
 * then fades over the last 255.
 */
const totalMoveDis = 1000;

/** A piece of the picture. */
export class MBBlock extends Component {
  /** Seconds of each half of a blink. */
  blinkTime = 0.3;
  blinkCount = 3;
  blinkColor: Color = tone.berry.base;
  private dir: Point = { x: 0, y: 0 };
  private speed = 0;
  private curMoveDis = 0;
  private tween?: Tween;

  leave({ x, y }: Point, speed: number): void {
    this.dir = { x, y };
    this.speed = speed;
    this.node.zIndex = 1;
    this.schedule((dt) => this.move(dt));
  }

  playObstacleAnimation(): void {
    // Without this, a second refusal during a blink would leave two tweens pulling at one opacity.
    this.tween?.stop();
    const film = this.node.child('film')!;
    assign(film, { color: this.blinkColor, opacity: 0 });
    const blinks = tween(film);
    for (let i = 0; i < this.blinkCount; i++)
      blinks.to(this.blinkTime, { opacity: 190 }).to(this.blinkTime, { opacity: 0 });
    this.tween = blinks.start();
  }

  private move(dt: number): void {
    const step = this.speed * dt;
    this.node.x += this.dir.x * step;
    this.node.y += this.dir.y * step;
    this.curMoveDis += step;
    // On a tall screen its way may end in sight.
    this.node.opacity = Math.min(255, Math.max(0, totalMoveDis - this.curMoveDis));
    if (this.curMoveDis >= totalMoveDis) this.node.destroy();
  }
}
