/*
 * Adds notes to the picture round: findSpot judges the tap, and its callback opens the note and
 * renews the count in the title. Notes and spots are paired by name.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, TouchEvent } from '../../../engine';
import { PictureFaultLogic } from '../common/faults/PictureFaultLogic';
import { ShowDialog } from './ShowDialog';

/** Frightening spots are to be found, and each has a note. */
export class FindFaultGameLogic2 extends PictureFaultLogic {
  dialogNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.dialogNode = this.node.child('dialogNode')!;
  }

  override playBgm(): void {
    PlaySoundMgr.playMusic('kongbubgm');
  }

  override clickGrid(event: TouchEvent): void {
    const { currentTarget: spot } = event;
    this.findSpot(event, () => {
      PlaySoundMgr.playSound('tanchutishi');
      // The note has to be a child of dialogNode with the spot's name, otherwise this lookup
      // throws.
      this.dialogNode.child(spot.name)!.get(ShowDialog)!.showNode();
      this.updateLevelTitle();
    });
  }

  override updateLevelTitle(): void {
    this.levelTitle.text = `找出${this.toFind}个恐怖的地方`;
  }
}
