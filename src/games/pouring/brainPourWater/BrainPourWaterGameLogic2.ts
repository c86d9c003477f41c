/*
 * Lets a guest react to the painting: after the picture has been updated, the bubble and the skin
 * follow the same count of quarters.
 */
import { BPWDialog } from './BPWDialog';
import { BPWRoleLogic } from './BPWRoleLogic';
import { BrainPourWaterGameLogic } from './BrainPourWaterGameLogic';

/** A guest watches the picture grow and says so. */
export class BrainPourWaterGameLogic2 extends BrainPourWaterGameLogic {
  roleLogic!: BPWRoleLogic;
  dialogLogic!: BPWDialog;

  override onLoad(): void {
    super.onLoad();
    this.roleLogic = this.node.child('role')!.get(BPWRoleLogic)!;
    this.dialogLogic = this.node.child('dialog')!.get(BPWDialog)!;
  }

  override setColorInfo(count: number): void {
    super.setColorInfo(count);
    // An empty target gives 0 at the start, which leaves the opening line standing.
    if (count > 0) {
      this.dialogLogic.showOnDrawDialog(-1);
      this.roleLogic.chnageSkin(String(count));
    }
    // At 4 both blocks run; the winning line comes last and replaces the random one.
    if (count >= 4) {
      this.roleLogic.playWin();
      this.dialogLogic.showGameWinDialog();
    }
  }
}
