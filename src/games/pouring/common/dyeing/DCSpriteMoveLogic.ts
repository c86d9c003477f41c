import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Point, Sprite, stopTweens, tween } from '../../../../engine';
import { DyeEvent, type Walk } from './DyeEvent';

/** The roller starts so far behind its painter, who would hide it. */
export const rollerLag = 90;

/**
 * The roller of one painter. Its parent is the lane, with x along the stroke; the lane's "band" shows up to the
 * roller, so that putting the roller back takes the paint away.
 */
export class DCSpriteMoveLogic extends Component {
  roleId = 1;

  private get band() {
    return this.node.parent!.child('band')!;
  }

  onEnable(): void {
    this.listenTo(App.inst, DyeEvent.StartSQ, this.onWalk);
    this.show();
  }

  putBack({ x, y }: Point): void {
    stopTweens(this.node);
    this.node.x = x;
    this.node.y = y;
    this.show();
  }
  /** Its paint lies over all others from now on. */
  raise(): void {
    const lane = this.node.parent!;
    lane.zIndex = Math.max(...lane.parent!.children.map(({ zIndex }) => zIndex)) + 1;
  }

  private onWalk({ data }: Event<Walk>): void {
    if (data.id !== this.roleId) return;
    const { width } = this.band;
    PlaySoundMgr.playSound('roll');
    this.raise();
    this.putBack({ x: -rollerLag, y: 0 });
    tween(this.node)
      .to(width / data.moveSpeed, { x: width })
      .onUpdate(() => this.show())
      .call(() => this.show())
      .start();
  }

  private show(): void {
    const { band, node } = this;
    const share = Math.max(0, Math.min(1, node.x / band.width));
    band.get(Sprite)!.range = share;
    band.active = share > 0;
    node.opacity = share > 0 && share < 1 ? 255 : 0;
  }
}
