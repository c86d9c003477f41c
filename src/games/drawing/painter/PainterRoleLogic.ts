/*
 * Turns a slide's direction into a facing and a clip: Left alone faces -1, and Up alone has a clip
 * of its own, so Down looks like Right.
 */
import { Actor } from '../../../kits/actors/Actor';
import { SliderDir } from './PainterDef';

export class PainterRoleLogic extends Actor {
  playMoveAnim(dir: SliderDir): void {
    this.face(dir === SliderDir.Left ? -1 : 1);
    this.play(dir === SliderDir.Up ? 'yidong2' : 'yidong');
  }
  playIdle(): void {
    this.play('daiji');
  }
  playWin(): void {
    this.play('shengli');
  }
  playFail(): void {
    this.play('shibai');
  }
}
