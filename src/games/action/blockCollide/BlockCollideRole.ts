/*
 * Watches one friend and reports to the whole game: a completed list of touched tags wins, and a
 * fall to `loseY` loses.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';

/** Wins once it has touched every tag on its list; loses when it falls. */
export class BlockCollideRole extends Component {
  winTags: readonly number[] = [];
  loseY = -834;
  readonly collidedWinTags: number[] = [];

  onBeginContact(_contact: Contact, _self: BodyShape, { tag }: BodyShape): void {
    const { winTags, collidedWinTags } = this;
    // Repeated touches don't count, so the lengths compare distinct tags. `winTags` must therefore
    // name each tag once: [2, 2] could never be completed.
    if (!winTags.includes(tag) || collidedWinTags.includes(tag)) return;
    collidedWinTags.push(tag);
    if (collidedWinTags.length === winTags.length) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }

  onUpdate(_dt: number): void {
    if (this.node.y <= this.loseY) App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}
