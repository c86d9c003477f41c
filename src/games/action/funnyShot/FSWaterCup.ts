/*
 * Counts drops, and shows the count as a label, a water level, a spray and a hop of the guest.
 * afterCallback adds one drop and refreshes them; onLoad must run first, as it fetches the spray
 * and notes the resting heights.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Label, type Node, Particles, stopTweens, tween } from '../../../engine';
import { FSDestroyBulletObjBase } from './FSDestroyBulletObjBase';

/** Its water rises with every bullet. */
export class FSWaterCup extends FSDestroyBulletObjBase {
  count = 20;
  haveCount = 0;
  waterMinY = 0;
  waterMaxY = 0;
  sprayHideTime = 0.3;
  /** Who is thirsty, and hops at every drop. */
  guest?: Node;
  private spray!: Node;
  private sprayY = 0;
  private guestY = 0;

  get isFill(): boolean {
    // More drops than wanted can land, so a count past the goal is full too.
    return this.haveCount >= this.count;
  }

  override onLoad(): void {
    this.spray = this.node.child('spray')!;
    this.sprayY = this.spray.y;
    this.guestY = this.guest?.y ?? 0;
    this.setWaterPercent();
  }

  afterCallback(): void {
    this.haveCount++;
    this.setWaterPercent();
    PlaySoundMgr.playSound('jinqiu');
    this.spray.active = true;
    this.spray.first(Particles)!.play();
    this.scheduleOnce(this.hideSpray, this.sprayHideTime);
    this.cheer();
  }

  /** The guest comes along to the full cup, wherever that goes. */
  invite(place: { x: number; y: number; scale: number }, seconds: number): void {
    const { guest } = this;
    if (!guest) return;
    // Late drops don't call it back.
    this.guest = undefined;
    stopTweens(guest);
    guest.zIndex = 2;
    // The place is meant for a guest with a negative scaleX. With a positive one it is mirrored,
    // so x 250 becomes -250.
    const way = Math.sign(guest.scaleX);
    const { x, y, scale } = place;
    tween(guest)
      .to(seconds, { x: -way * x, y, scaleX: way * scale, scaleY: scale }, ease.quadInOut)
      .start();
  }
  private cheer(): void {
    const count = this.node.child('count')!;
    stopTweens(count);
    tween(count).set({ scale: 1.35 }).to(0.2, { scale: 1 }).start();
    const { guest } = this;
    if (!guest) return;
    // Back to the noted height, not the present one, or a hop cut short would lift the guest for
    // good.
    const y = this.guestY;
    stopTweens(guest);
    tween(guest)
      .to(0.07, { y: y + 20 }, ease.quadOut)
      .to(0.09, { y }, ease.quadIn)
      .start();
  }

  setWaterPercent(): void {
    this.node.first(Label)!.text = `${this.haveCount}/${this.count}`;
    // Capped at 1, so late drops don't lift the water past waterMaxY. From -160 to -16, 5 of 10
    // drops give a rise of 72.
    const rise = Math.min(1, this.haveCount / this.count) * (this.waterMaxY - this.waterMinY);
    const water = this.node.find('mask/water')!;
    stopTweens(water);
    tween(water)
      .to(0.5, { y: this.waterMinY + rise })
      .start();
    this.spray.y = this.sprayY + rise;
  }

  /**
   * An arrow, so that this holds when scheduleOnce calls it.
   */
  readonly hideSpray = (): void => {
    this.spray.active = false;
  };
}
