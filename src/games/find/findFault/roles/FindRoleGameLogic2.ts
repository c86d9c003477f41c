/*
 * Adds a speaking companion to the sliding bands. Each finished slide arrives as an app-wide
 * moveEnd event and brings up the line for the picture now in view; the verdict ends that
 * listening and gives the closing line.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { FDRoleDialogLogic } from './FDRoleDialogLogic';
import { FDRoleLogic } from './FDRoleLogic';
import { FindRoleGameLogic } from './FindRoleGameLogic';
import { type MoveEnd, moveEnd } from './FindRoleLayerLogic';

/** With somebody who has a word to say about every slide. */
export class FindRoleGameLogic2 extends FindRoleGameLogic {
  roleLogic!: FDRoleLogic;
  dialogLogic!: FDRoleDialogLogic;

  override onLoad(): void {
    super.onLoad();
    this.roleLogic = this.node.child('role')!.get(FDRoleLogic)!;
    this.dialogLogic = this.node.child('dialog')!.get(FDRoleDialogLogic)!;
    this.listenTo(App.inst, moveEnd, this.onMoveEnd);
  }

  onMoveEnd({ data: { layerId, spriteIndex } }: Event<MoveEnd>): void {
    // The number is read back from the name the layer got when it was built: 'layer2' gives 2.
    this.dialogLogic.showDialog(Number(layerId.slice('layer'.length)), spriteIndex);
    this.roleLogic.playRoleSiKao();
  }

  protected override judge(isRight: boolean): void {
    // A slide that ends now must not take the last word.
    App.inst.off(moveEnd, this.onMoveEnd, this);
    // Both outcomes use a delay of 1 in place of the base class's winDelay and loseDelay.
    this.gameOver(isRight, 1);
    if (isRight) {
      this.roleLogic.playRoleWin();
      this.dialogLogic.showWinContent();
    } else {
      this.roleLogic.playRoleLose();
      this.dialogLogic.showFailContent();
    }
  }
}
