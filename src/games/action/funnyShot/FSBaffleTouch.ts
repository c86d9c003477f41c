/*
 * Keeps a dragged board on its stick and makes it bounce when grabbed or hit by a bullet. `init`
 * has to come first, as it sets the direction and length that every move is held to and hooks up
 * the contact.
 */
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { TouchBase } from '../../../kits/input/TouchBase';
import { FSBullet } from './FSBullet';

/** The part of a baffle that the finger slides along the stick. */
export class FSBaffleTouch extends TouchBase {
  canDrag = true;
  private direction: Point = { x: 1, y: 0 };
  private limitLength = 0;

  init(angle: number, limitLength: number): void {
    const radians = DataUtil.angleToRad(angle);
    this.direction = { x: Math.cos(radians), y: Math.sin(radians) };
    this.limitLength = limitLength;
    this.node.first(RigidBody)!.onBeginContact = (_contact, _self, other) => {
      if (other.node.get(FSBullet)) this.spring(1.7, 'tan');
    };
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.canDrag) this.spring(1.3, 'xuanzhong');
  }
  override onTouchMove({ delta }: TouchEvent): void {
    if (!this.canDrag) return;
    this.node.x += delta.x;
    this.node.y += delta.y;
    this.refreshBafflePos();
  }

  refreshBafflePos(): void {
    const { node, direction, limitLength } = this;
    // Projects the free position onto the stick and keeps it within half the length either way. On
    // a level stick of length 200, a drag to (130, 40) gives 130, clamped to 100, so the board
    // ends at (100, 0).
    const along = DataUtil.clamp(-limitLength / 2, limitLength / 2, node.x * direction.x + node.y * direction.y);
    node.x = along * direction.x;
    node.y = along * direction.y;
  }

  private spring(scaleY: number, sound: string): void {
    const look = this.node.find('baffle/look')!;
    // A stretch still running is stopped first, or two tweens would pull at the same scale.
    stopTweens(look);
    tween(look).set({ scaleY }).to(0.2, { scaleY: 1 }, ease.backOut).start();
    PlaySoundMgr.playSound(sound);
  }
}
