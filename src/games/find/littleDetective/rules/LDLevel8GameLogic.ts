/*
 * Handles a puzzle with the code 7946 in which two things can be dragged. The glasses dropped on
 * the map open tip 2 and go back to their starting place, so they can be used again. The zhang
 * node dropped on she is used up and sends that node 800 to the left. Other drops go to answerTap.
 */
import { assign, type Node, type Point, type TouchEvent, tween } from '../../../../engine';
import { nudge } from '../../../../kits/screen/nudge';
import { LittleDetectiveGameLogic } from '../LittleDetectiveGameLogic';

/** The chest's gems are the digits; the map tells their order to whoever has glasses. */
export class LDLevel8GameLogic extends LittleDetectiveGameLogic {
  string_1 = '';
  private glassesPos!: Point;

  override onLoad(): void {
    super.onLoad();
    this.writeCard(3, this.string_1);
    this.glassesPos = this.placeOf(this.part('yanjing'));
    for (const thing of [this.part('yanjing'), this.part('zhang')])
      this.listen(thing, {
        move: (event) => this.follow(thing, event),
        end: (event) => this.touchNodeEnd(thing, event),
      });
  }

  touchNodeEnd(thing: Node, event: TouchEvent): void {
    this.follow(thing, event);
    // The name decides which target counts, so the glasses on she, or zhang on the map, fall
    // through to answerTap.
    if (thing.name === 'yanjing' && this.isOver('map', event)) {
      this.showTip(2);
      assign(thing, this.glassesPos);
    } else if (thing.name === 'zhang' && this.isOver('she', event)) {
      thing.active = false;
      this.unlisten(thing);
      tween(this.part('she')).by(0.5, { x: -800 }).start();
    } else this.answerTap(thing, event, this.part('qipao/body/paper'));
  }
  clickShe({ target }: TouchEvent): void {
    nudge(target, { angle: 8 });
  }
  clickMap(): void {
    this.showTip(1);
  }
  clickZhiTuan(): void {
    this.showTip(3);
  }
  override getAnswer(): string {
    return '7946';
  }

  protected override onRightCode(): void {
    this.hide('baoxiang', 'ren', 'qipao');
    this.show('baoxiangkai', 'ren2');
    this.onGameOver(true);
  }
}
