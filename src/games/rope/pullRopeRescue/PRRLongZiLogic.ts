/*
 * Lets the player drag the cage and ends the level as won when the finger lets go over a check
 * node. Anywhere else the cage returns to where it stood on load.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { TouchBase } from '../../../kits/input/TouchBase';

/** The cage: dropped on a check point, it wins the level. */
export class PRRLongZiLogic extends TouchBase {
  /**
   * Has to be filled from outside; while it is empty, no drop can win.
   */
  checkNodeArr: Node[] = [];
  private originalPos?: Point;

  override onLoad(): void {
    super.onLoad();
    this.originalPos = { x: this.node.x, y: this.node.y };
  }

  override onTouchMove({ location }: TouchEvent): void {
    this.node.worldPlace = location;
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // An interrupted touch puts the cage back; any other cancel leaves it where it is.
    if (event.interrupted) assign(this.node, this.originalPos);
    if (event.type === 'cancel') return;
    const target = this.findNode(event);
    if (target) this.node.worldPlace = target.worldPlace;
    else assign(this.node, this.originalPos);
    PlaySoundMgr.playSound('fangxia');
    if (target) App.inst.dispatchEventWith('gameOver', { result: true });
  }

  findNode({ location }: TouchEvent): Node | undefined {
    return this.checkNodeArr.find((check) => check.holds(location));
  }
}
