/*
 * Counts the beads that touch the gate's counter shape and opens the gate when the last one
 * leaves. As canDrop starts out false, a gate that no bead has touched stays shut.
 */
import { Component, tween } from '../../../../engine';
import type { BodyShape, Contact } from '../../../../engine/physics';
import { BeadTag } from './BeadTag';

/** A gate that stays shut while beads lie behind it. */
export class EliminateTrigger extends Component {
  canDrop = false;
  enterBeadNum = 0;

  onBeginContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    if (self.tag !== BeadTag.GateCounter || other.tag !== BeadTag.Bead) return;
    this.enterBeadNum++;
    this.canDrop = false;
  }
  onEndContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    if (self.tag !== BeadTag.GateCounter || other.tag !== BeadTag.Bead) return;
    // The count is lowered inside the log call, so removing the log would also stop the counting.
    console.log('beadNum:', --this.enterBeadNum);
    if (this.enterBeadNum > 0) return;
    this.canDrop = true;
    tween(this.node.child('bar')!).to(0.2, { scaleY: 0.08 }).start();
  }
}
