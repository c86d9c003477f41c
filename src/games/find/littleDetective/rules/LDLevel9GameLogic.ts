/*
 * Ends with a win when the scissors are dropped on the bomb, without a code. Three clicks clear
 * the sandbags layer by layer, with bagTaps serving as both the count and the index of the next
 * layer. The note can be dragged as well as tapped, and isNoteDragged tells the two apart on
 * release.
 */
import { Figure, type Node, type TouchEvent } from '../../../../engine';
import { tremor } from '../../../../engine/units';
import { follow } from '../../../../kits/screen/fillScreen';
import { sayWish } from '../../../../kits/screen/nudge';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** No code stops the bomb; the scissors under the sandbags do. */
export class LDLevel9GameLogic extends LittleDetectiveGameLogic {
  string_1 = '1234';
  private isNoteDragged = false;
  private bagTaps = 0;

  override onLoad(): void {
    super.onLoad();
    this.writeCards(this.string_1);
    const bags = this.part('shadai');
    this.answerDrag(bags, () => sayWish(bags.children[this.bagTaps], '点一下'));
    for (const thing of [this.part('zhitiao'), this.part('jiandao')])
      this.listen(thing, {
        move: (event) => this.touchNodeMove(thing, event),
        end: (event) => this.touchNodeEnd(thing, event),
      });
  }

  touchNodeMove(thing: Node, { delta, location, startLocation }: TouchEvent): void {
    follow(thing, delta);
    const way = Math.hypot(location.x - startLocation.x, location.y - startLocation.y);
    // Shaking of up to tremor still counts as a tap; once past it, coming back to the start
    // doesn't undo the drag.
    if (thing.name === 'zhitiao' && way > tremor) this.isNoteDragged = true;
  }
  touchNodeEnd(thing: Node, event: TouchEvent): void {
    if (thing.name === 'zhitiao') {
      if (!this.isNoteDragged) this.showTip(1);
      // Cleared for the next touch, or a single drag would keep the tip shut from then on.
      this.isNoteDragged = false;
    } else if (this.isOver('zhadan', event)) {
      this.hide('jiandao', 'zhadan', 'toukui', 'qipao');
      this.show('zhadanting');
      this.part('ren').get(Figure)?.play('shengli', true);
      this.gameOver(true);
    } else this.answerTap(thing, event);
  }
  clickShaDai(): void {
    if (this.bagTaps >= 3) return;
    // The index is taken before the count goes up: clicks one to three take layers 0, 1 and 2.
    const layer = this.part('shadai').children[this.bagTaps++];
    this.effects.sparkle(layer);
    layer.active = false;
    if (this.bagTaps === 3) this.hide('shadai');
  }
}
