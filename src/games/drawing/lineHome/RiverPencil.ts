/*
 * Follows the open stroke by looking at `drawLogic` after each frame's updates, so the drawing
 * code needs no call to it. A change of walker, or the end of the stroke, goes through `change`,
 * which shows or hides the node and moves the blinking to another doorstep. While a stroke is
 * open, the node sits at its latest position and passes on whatever blocks it.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { hop } from './hop';
import { RiverGameLogic } from './RiverGameLogic';
import type { RiverGameObject } from './RiverGameObject';

/** Rides on the end of the line, and lights up the home of the one who is being drawn for. */
export class RiverPencil extends Component {
  private id: number | null = null;
  private stopper?: RiverGameObject;

  override lateUpdate(): void {
    const { drawLogic } = RiverGameLogic.inst;
    const id = drawLogic?.drawWays ? drawLogic.drawId : null;
    if (id !== this.id) this.change(id);
    if (id === null || !drawLogic) return;
    this.node.worldPlace = drawLogic.node.toWorld(drawLogic.tempPos);
    if (drawLogic.stopper) this.bump(drawLogic.stopper);
  }

  /** What stops the line says so, once for each time that one runs into it. */
  private bump(stopper: RiverGameObject): void {
    if (stopper === this.stopper) return;
    this.stopper = stopper;
    // A finger that stays against the same thing sets this off again after 0.9 seconds. The shake
    // takes 5 × 0.05 = 0.25 seconds, so the picture is back at `x` by then.
    this.scheduleOnce(this.forget, 0.9);
    const look = stopper.node.first(Sprite)?.node;
    if (!look) return;
    PlaySoundMgr.playSound('pengzhuang');
    const { x } = look;
    const shake = tween(look);
    for (const aside of [7, -7, 5, -5, 0]) shake.to(0.05, { x: x + aside });
    shake.start();
  }
  private readonly forget = () => {
    this.stopper = undefined;
  };

  private change(id: number | null): void {
    // Needs the old id, so it comes before `this.id` is replaced. The endless blinking is stopped
    // first, or it would work against the fade.
    const before = this.doorstepOf(this.id);
    if (before) {
      stopTweens(before);
      tween(before).to(0.2, { opacity: 0 }).start();
    }
    this.id = id;
    this.node.opacity = id === null ? 0 : 255;
    if (id === null) return;
    PlaySoundMgr.playSound('xuanzhong');
    const figure = this.walkerOf(id)?.node.first(Figure)?.node;
    if (figure) hop(figure);
    const doorstep = this.doorstepOf(id);
    if (doorstep)
      tween(doorstep)
        .to(0.25, { opacity: 255 })
        .to(0.45, { opacity: 110 })
        .to(0.45, { opacity: 255 })
        .forever()
        .start();
  }

  private walkerOf(id: number | null) {
    return RiverGameLogic.inst.startTarget.find(({ mId }) => mId === id);
  }
  private doorstepOf(id: number | null): Node | undefined {
    return RiverGameLogic.inst.endTarget.find(({ mId }) => mId === id)?.node.child('doorstep');
  }
}
