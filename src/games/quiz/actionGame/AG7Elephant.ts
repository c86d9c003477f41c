import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { hearWheel } from '../../../engine/mouse';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { report } from '../common/scenes/ReportedLogic';
import { AG7GameBase } from './AG7GameBase';

const smallest = 0.36;
const fitting = 0.55;

/** Two fingers shrink the elephant, and then it fits into the fridge. */
export class AG7Elephant extends AG7GameBase {
  inside!: Node;
  say?: (line: string) => void;
  protected override readonly pieceFinger = new PieceFinger(true);
  /** Those on it, also one that lies as still as a hand that holds the phone. */
  private readonly fingers = new Map<number, Point>();
  /** Between the two fingers, at their last move. */
  private span = 0;
  private from: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.pinch, this);
    // A mouse has no second finger.
    hearWheel(this.node, () => this.shrink(0.88));
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.from = { x: this.node.x, y: this.node.y };
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (event.interrupted) {
      this.setPos(this.from);
      return;
    }
    if (!rectsMeet(this.triggerBox, this.inside.worldBox())) return;
    if (this.node.scale > fitting) {
      this.say?.('挤不进去！\n我要是小一点就好了');
      PlaySoundMgr.playSound('pengzhuang');
      tween(this.node).to(0.25, this._orignPos).start();
      return;
    }
    this.closeTouchListener();
    tween(this.node).to(0.25, { x: this.inside.x, y: this.inside.y, scale: 0.44 }).start();
    report(true);
  }

  /** Hears both fingers, while only the first one drags. */
  private pinch({ type, id, location, touches }: TouchEvent): void {
    if (type === 'start' || type === 'move') this.fingers.set(id, location);
    else this.fingers.delete(id);
    const places = new Map(this.fingers);
    for (const finger of touches) places.set(finger.id, finger.location);
    if (type !== 'move' || places.size !== 2) {
      this.span = 0;
      return;
    }
    const [a, b] = places.values();
    const span = Math.hypot(a.x - b.x, a.y - b.y);
    if (span < this.span) this.shrink(span / this.span);
    this.span = span;
  }
  private shrink(share: number): void {
    this.node.scale = Math.max(smallest, this.node.scale * share);
  }
}
