/*
 * Lets a figure react to the board. A burst sets `isGlad`; once the blocks rest, `onRest` picks
 * the animation and clears it. A win goes before a jam, and a jam before a mere clear.
 */
import { App } from '../../../core/app/App';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { Actor } from '../../../kits/actors/Actor';
import type { EBBlockRoot } from './EBBlockRoot';
import { EBEventDef } from './EBEventDef';

/** Stands on the frame: glad of every clear, and the first to see that nothing goes any more. */
export class EBWatcher extends Actor {
  grid!: EBBlockRoot;
  speaks = false;
  private isGlad = false;
  private wasStuck = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EBEventDef.CreateEffect, this.onClear);
    this.listenTo(App.inst, EBEventDef.ClearPlaySoundFlag, this.onRest);
  }

  private onClear(): void {
    this.isGlad = true;
  }
  private onRest(): void {
    const { isStuck, node } = this.grid;
    if (!node.children.length) this.play('shengli');
    else if (isStuck) this.play('shibai');
    else if (this.isGlad) this.play('shengli', 'daiji');
    else if (this.wasStuck) this.play('daiji');
    // `wasStuck` limits the tip to once a jam, and `speaks` to one of the two watchers.
    if (isStuck && !this.wasStuck && this.speaks) CommonTipSystem.showCommonTip('卡住啦，旋转边框或重来吧');
    // Renewed only when a slide ends, so a turn of the frame shows after the next swipe.
    this.wasStuck = isStuck;
    this.isGlad = false;
  }
}
