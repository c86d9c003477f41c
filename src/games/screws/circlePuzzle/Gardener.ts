/*
 * Switches a figure between idling and cheering by checking its circle's petals on each update,
 * except while a circle is held.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Actor } from '../../../kits/actors/Actor';
import type { CPBlock } from './CPBlock';
import type { CPBlockMgr } from './CPBlockMgr';

/** Stands on a hub, and cheers while all petals of its circle are home. */
export class Gardener extends Actor {
  board!: CPBlockMgr;
  hub!: CPBlock;
  private isGlad?: boolean;

  override update(): void {
    const { board, hub } = this;
    if (board.selectedBlock) return;
    const isGlad = board.blockEdges.every((edge) => !hub.holds(edge) || board.isHome(edge));
    if (isGlad === this.isGlad) return;
    // `isGlad` is undefined at first, so a circle that starts out solved cheers without the sound.
    if (isGlad && this.isGlad === false) PlaySoundMgr.playSound('xiaomubiao');
    this.isGlad = isGlad;
    this.play(isGlad ? 'shengli' : this.idle);
  }
}
