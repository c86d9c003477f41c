import { Component, type Node, type TouchEvent } from '../../../engine';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { HunterManGameLogic } from './HunterManGameLogic';

/**
 * Many tap a hunter, and then the place where he shall go or the runner: a word over him says that he is dragged. Who has
 * dragged one would take it for advice whom to move next, so from then on only taps on hunters are answered. Where several
 * hunters could go to a place, the word stands over the place.
 */
export class DragWish extends Component {
  /** The number of the hunter whom a finger has left last. */
  private touched = -1;
  private hasDragged = false;

  /** Later than the pieces, so that a drop has been judged when it is asked whether it moved anybody. */
  override onEnable(): void {
    const logic = HunterManGameLogic.inst;
    for (const [i, hunter] of logic.hunters.entries()) this.hear(hunter, () => logic.nowPostions[i]);
    this.hear(logic.runer, () => logic.runerPos);
    for (const [p, place] of logic.pos.children.entries()) this.hear(place, () => p);
  }
  private hear(node: Node, place: () => number): void {
    for (const type of ['end', 'cancel'] as const) this.listenTo(node, type, (event) => this.onEnd(event, place()));
  }

  private onEnd(event: TouchEvent, place: number): void {
    const logic = HunterManGameLogic.inst;
    const { hunters, nowPostions, isRunersTurn } = logic;
    const standing = nowPostions.indexOf(place);
    if (standing >= 0) {
      this.touched = standing;
      this.hasDragged ||= !isMereTap(event);
    } else if (this.hasDragged) return;
    // Other fingers that are down may hold a hunter.
    if (!isMereTap(event) || event.touches.length || isRunersTurn) return;
    const canGo = (i: number) => logic.targetsOf(i).includes(place);
    // Who taps a hunter or the runner names no place to go to.
    const meant = logic.isFree(place) && !canGo(this.touched) ? [...hunters.keys()].filter(canGo) : [this.touched];
    // Which of several shall go there is for the player to find out: the wrong one may lose the chase.
    if (meant.length > 1) sayWish(logic.pos.children[place], '拖过来');
    else if (meant.length && logic.targetsOf(meant[0]).length) sayWish(hunters[meant[0]], '拖一拖');
  }
}
