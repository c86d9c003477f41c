/*
 * Keeps the list of screws still in the block, updates the active ones and ends the stage when the
 * list is empty. Each screw is handed a reference to this logic and calls removeNail itself.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { PutOutNailNail } from './PutOutNailNail';

/** One stage: won when its last screw is out. */
export class PutOutNailGameLogic extends Component {
  nails: PutOutNailNail[] = [];

  override onLoad(): void {
    this.nails = this.node.all(PutOutNailNail);
    for (const nail of this.nails) nail.levelLogic = this;
  }
  onUpdate(): void {
    for (const nail of this.nails) if (nail.node.activeInTree) nail.onUpdate();
  }

  removeNail(nail: PutOutNailNail): void {
    // Replaced, not cut in place: a screw reports itself out during the loop of onUpdate, which
    // goes on undisturbed over the old array.
    this.nails = this.nails.filter((other) => other !== nail);
    Onlooker.cheer(this.node);
    if (!this.nails.length) this.win();
  }
  win(): void {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
