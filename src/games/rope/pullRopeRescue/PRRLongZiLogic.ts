import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { TouchBase } from '../../../kits/input/TouchBase';

/** The cage: dropped on a check point, it wins the level. */
export class PRRLongZiLogic extends TouchBase {
  checkNodeArr: Node[] = [];
  private originalPos?: Point;

  onLoad(): void {
    super.onLoad();
    this.originalPos = { x: this.node.x, y: this.node.y };
  }

  onTouchMove({ location }: TouchEvent): void {
    this.node.worldPlace = location;
  }
  onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (event.interrupted) Object.assign(this.node, this.originalPos);
    if (event.type === 'cancel') return;
    const target = this.findNode(event);
    const { x, y } = target ?? this.originalPos!;
    Object.assign(this.node, { x, y });
    PlaySoundMgr.playSound('fangxia');
    if (target) App.inst.dispatchEventWith('gameOver', { result: true });
  }

  findNode({ location }: TouchEvent): Node | undefined {
    const point = this.node.parent!.toLocal(location);
    return this.checkNodeArr.find((check) => rectHolds(check.box(), point));
  }
}
