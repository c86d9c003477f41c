/*
 * Measures how far a finger moves over somebody and, once that is enough, gives the player on the
 * same node its new voice, role and look. The rubbed distance adds up over several touches.
 */
import { type FigureData, type TouchEvent, tween } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { RubBaseCtrl } from '../../../kits/input/RubBaseCtrl';
import { sayWish } from '../../../kits/screen/nudge';
import { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';

/** Rubbing brings out who somebody really is. */
export class RecaptureQYRub extends RubBaseCtrl {
  /** What it turns into. */
  isAttacker = false;
  look?: FigureData;
  voice = '';
  facing: 1 | -1 = 1;
  /** How far the finger has to move over it. */
  length = 600;
  /**
   * Lifting the finger does not reset it: 350 in one touch and 250 in the next make the 600.
   */
  private done = 0;

  /**
   * Movement outside the polygon counts for nothing. The tilt swings up to 7 either way and
   * repeats after about 138 of distance (22 times two pi). The voice is set before convertType,
   * and without a look the rub ends with no change.
   */
  onTouchMove({ location, delta }: TouchEvent): void {
    if (!pointInPolygon(this.node.toLocal(location), this.polygon?.points ?? [])) return;
    this.done += Math.hypot(delta.x, delta.y);
    // It wriggles under the finger.
    this.target.angle = 7 * Math.sin(this.done / 22);
    if (this.done < this.length) return;
    this.setFinishActionState(true);
    this.rest();
    const player = this.node.get(RecaptureQYPlayerBase);
    if (!player || !this.look) return;
    player.playerName = this.voice;
    player.convertType(this.isAttacker, this.look, this.facing);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.rest();
    if (event.strayed <= tremor && !event.interrupted) sayWish(this.node, '擦一擦');
  }

  private rest(): void {
    tween(this.target).to(0.1, { angle: 0 }).start();
  }
}
