/*
 * Moves one block for the grid, which calls `moveToTarget` for the blocks of a slide and counts
 * the `done` calls. A block either lands exactly on its cell and bounces, or squashes against the
 * edge, announces a burst and destroys itself. One that stays put still takes 0.1 s and reports.
 */
import { App } from '../../../core/app/App';
import { type Color, Component, ease, type Point, stopTweens, tween } from '../../../engine';
import { EBEventDef, type Vanishing } from './EBEventDef';

export class EBBlock extends Component {
  mId = 0;

  /** `speed` is in units a second. */
  moveToTarget(target: Partial<Point>, speed: number, vanish: boolean, color: Color, angle: number, done: () => void) {
    const { node } = this;
    const { x = node.x, y = node.y } = target;
    const way = Math.hypot(x - node.x, y - node.y);
    const slide = tween(node).to(Math.max(0.1, way / speed), { x, y }, ease.quadIn);
    if (vanish) slide.to(0.1, angle ? { scaleX: 0.2, scaleY: 1.1 } : { scaleX: 1.1, scaleY: 0.2 });
    slide
      .call(() => {
        if (vanish) {
          // The place is read before the node goes, and the node goes before `done`, because the
          // grid then counts its children to see a win.
          const burst: Vanishing = { color, pos: node.worldPlace, angle };
          App.inst.dispatchEventWith(EBEventDef.CreateEffect, burst);
          node.destroy();
        } else {
          node.x = x;
          node.y = y;
          if (way) this.bump(angle !== 0);
        }
        done();
      })
      .start();
  }

  private bump(sideways: boolean): void {
    const [look] = this.node.children;
    stopTweens(look);
    tween(look)
      .set({ scaleX: sideways ? 0.86 : 1.06, scaleY: sideways ? 1.06 : 0.86 })
      .to(0.2, { scaleX: 1, scaleY: 1 }, ease.backOut)
      .start();
  }
}
