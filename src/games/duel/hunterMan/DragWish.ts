import { Component, type Node, type TouchEvent } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { HunterManGameLogic } from './HunterManGameLogic';

/** Many tap a hunter, and then the place where he shall go or the runner: a word over him says that he is dragged. */
export class DragWish extends Component {
  /** The number of the hunter whom a finger has left last. */
  private touched = -1;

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
    if (standing >= 0) this.touched = standing;
    // Other fingers that are down may hold a hunter.
    if (!isMereTap(event) || event.touches.length || isRunersTurn) return;
    const far = (i: number) => distance(hunters[i].worldPlace, event.location);
    const ready = [...hunters.keys()].filter((i) => logic.targetsOf(i).length).sort((a, b) => far(a) - far(b));
    // Before anybody was touched it is one who can go there.
    const meant =
      standing >= 0 || ready.includes(this.touched)
        ? this.touched
        : (ready.find((i) => logic.targetsOf(i).includes(place)) ?? ready[0]);
    if (ready.includes(meant)) sayWish(hunters[meant], '拖一拖');
  }
}
