import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { Actor } from '../../../kits/actors/Actor';
import type { CPBlockMgr } from './CPBlockMgr';

/** Stands on a hub, and cheers while all petals of its colour are home. */
export class Gardener extends Actor {
  board!: CPBlockMgr;
  colour = 0;
  private isGlad?: boolean;

  update(): void {
    const { board } = this;
    if (board.selectedBlock) return;
    const isGlad = board.blockEdges.every((edge) => edge.blockId !== this.colour || board.isHome(edge));
    if (isGlad === this.isGlad) return;
    if (isGlad && this.isGlad === false) PlaySoundMgr.playSound('xiaomubiao');
    this.isGlad = isGlad;
    this.play(isGlad ? 'shengli' : this.idle);
  }
}
