/*
 * Chains three steps: the bone dropped on the hand moves the dog, the carpet then slides away and
 * shows the key, and the key dropped on the lock wins. Both draggable things go through carry,
 * which handles the drag and calls lureDog or unlock on arrival. Until isDogUp is set, a touch on
 * the carpet brings the tip instead.
 */
import { assign, ease, type Node, type TouchEvent, tween } from '../../../../engine';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** The bone lures the dog off the carpet, under which the key lies. */
export class LDLevel7GameLogic extends LittleDetectiveGameLogic {
  private isDogUp = false;

  override onLoad(): void {
    super.onLoad();
    this.carry(this.part('gutou'), 'shou', this.lureDog);
    this.carry(this.part('yaoshi'), 'suo', this.unlock);
    this.listen(this.part('shuzi'), { start: this.pullCarpet });
  }

  clickDog(): void {
    this.showTip(1);
  }

  /** What is dropped beside its target goes back. */
  private carry(thing: Node, target: string, arrive: () => void): void {
    // Read before a drag can start, so a failed drop has a place to return to.
    const home = this.placeOf(thing);
    const touchNodeMove = (event: TouchEvent) => {
      thing.zIndex = 1;
      this.follow(thing, event);
    };
    const touchNodeEnd = (event: TouchEvent) => {
      const hasArrived = this.isOver(target, event);
      assign(thing, hasArrived ? this.placeOf(this.part(target)) : { ...home, zIndex: 0 });
      if (!hasArrived) {
        // Right for the dog, but not there.
        if (!this.isDogUp && this.isOver('gou', event)) this.showTip(1);
        this.answerTap(thing, event);
        return;
      }
      this.unlisten(thing);
      this.effects.sparkle(thing);
      // The methods are handed over unbound, so call has to supply this.
      arrive.call(this);
    };
    this.listen(thing, { move: touchNodeMove, end: touchNodeEnd });
  }
  private lureDog(): void {
    this.isDogUp = true;
    this.hide('gou');
    this.show('gou2');
  }
  private pullCarpet(): void {
    const carpet = this.part('shuzi');
    if (!this.isDogUp) {
      this.effects.wobble(carpet);
      this.showTip(1);
      return;
    }
    // The slide is relative: without this, a second touch would push the carpet another 230 along.
    this.unlisten(carpet);
    this.show('yaoshi');
    tween(carpet).by(0.3, { x: -230, y: -22 }, ease.quadOut).start();
  }
  private unlock(): void {
    this.hide('yaoshi', 'qipao', 'ren');
    this.show('menkai', 'ren2');
    this.onGameOver(true);
  }
}
