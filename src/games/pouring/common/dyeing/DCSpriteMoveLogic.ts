import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, type Point, Sprite, stopTweens } from '../../../../engine';
import { flyIn } from '../../../../kits/moving/flyIn';
import { DyeEvent, type Walk } from './DyeEvent';

/** The roller starts so far behind its painter, who would hide it. */
export const rollerLag = 90;
/** A stroke is seen for so long. The next painter need not wait for it. */
export const strokeSeconds = 0.6;

/**
 * The roller of one painter. Its parent is the lane, with x along the stroke; the lane's "band" shows up to where the
 * roller is seen, so that putting the roller back takes the paint away.
 */
export class DCSpriteMoveLogic extends Component {
  roleId = 1;

  private get band() {
    return this.node.parent!.child('band')!;
  }
  private get look() {
    return this.node.children[0];
  }

  override onEnable(): void {
    this.listenTo(App.inst, DyeEvent.StartSQ, this.onWalk);
    this.show();
  }

  override update(): void {
    this.show();
  }

  putBack(place: Point): void {
    stopTweens(this.look);
    assign(this.look, { x: 0, y: 0 });
    assign(this.node, place);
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
    const { worldPlace } = this.look;
    this.node.x = width;
    flyIn(this.look, [worldPlace], { seconds: strokeSeconds });
  }

  private show(): void {
    const { band, node, look } = this;
    const share = Math.max(0, Math.min(1, (node.x + look.x) / band.width));
    band.get(Sprite)!.range = share;
    band.active = share > 0;
    node.opacity = share > 0 && share < 1 ? 255 : 0;
  }
}
