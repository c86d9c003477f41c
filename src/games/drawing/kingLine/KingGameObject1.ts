/*
 * Holds one point of a pair and tells which group a line meets there. The group is worked out anew
 * at each reading from what hides the picture, while setDrawState marks the point as joined and
 * starts its sound and effect.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Color, Component, Figure, type Node, type Point } from '../../../engine';
import { rectHolds, rectsMeet } from '../../../engine/geometry';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { putEffect } from '../../../kits/screen/CommonSpineAni';
import { pop } from '../common/joining/pieces';
import { noGroup } from './KLEventDef';

/** One of the points that are joined in pairs. */
export class KingGameObject1 extends Component {
  mId = 0;
  groudId = 0;
  lineSucEffectColor: Color = '#FFFFFF';
  private isJoined = false;
  private effect?: Node;

  get objectId(): number {
    return this.mId;
  }
  get objectGroupId(): number {
    const picture = this.node.child('SprNode')!;
    const cover = this.node.first(DragCtrl)?.node;
    // An inactive picture, or one that the box of its cover still meets, gives noGroup; dragging
    // the cover clear is enough to bring groudId back.
    return !picture.active || (cover && rectsMeet(cover.worldBox(), picture.worldBox())) ? noGroup : this.groudId;
  }
  get isDraw(): boolean {
    return this.isJoined;
  }

  checkTouchPosInTouchRect(world: Point): boolean {
    return rectHolds(this.node.find('draw/touchNode')!.worldBox(), world);
  }

  setDrawState(): void {
    this.isJoined = true;
    this.playLineSucAni();
    PlaySoundMgr.playSound('kinglineSuc');
  }
  playLineSucAni(): void {
    pop(this.node.find('SprNode/look')!);
    // An effect that is still running goes first, because the field keeps only the newest one and
    // the older could no longer be destroyed through it.
    this.resetEffect();
    this.effect = putEffect('ballAni', this.node, { x: 0, y: 0 });
    if (!this.effect) return;
    this.effect.children[0].color = this.lineSucEffectColor;
    this.effect.first(Figure)!.play('animation').onEnd = () => this.resetEffect();
  }
  resetEffect(): void {
    this.effect?.destroy();
    this.effect = undefined;
  }
}
