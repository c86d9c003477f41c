import { ease, type Node, type Point, tween } from '../../../engine';
import { BPWLogicBase, showStage } from './BPWLogicBase';
import { BPWRoleLogic } from './BPWRoleLogic';

/** Somebody waits for the full target, which goes to them. */
export class BrainPourWaterGameLogic3 extends BPWLogicBase {
  /** Where the full target goes, how small it gets, and how long that takes. */
  cupPos: Point = { x: 0, y: 0 };
  cupScale = 0.5;
  moveTime = 0.5;
  /** The picture of what they wish for; it gets its colours when the full target arrives. */
  colorNode?: Node;
  roleLogic!: BPWRoleLogic;

  override onLoad(): void {
    super.onLoad();
    this.roleLogic = this.node.child('role')!.get(BPWRoleLogic)!;
  }

  setColorInfo(count: number): void {
    if (count < 4) return;
    this.close();
    const { node } = this.desCup!;
    tween(node)
      .to(this.moveTime, { x: this.cupPos.x, y: this.cupPos.y, scale: this.cupScale }, ease.quadInOut)
      .call(() => {
        node.active = false;
        showStage(this.colorNode, count);
        this.roleLogic.playWin();
        this.win();
      })
      .start();
  }
  protected override lose(): void {
    this.roleLogic.playFail();
    super.lose();
  }
}
