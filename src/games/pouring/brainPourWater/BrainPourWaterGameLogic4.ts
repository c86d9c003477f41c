import { ease, Figure, type Node, tween } from '../../../engine';
import { BPWLogicBase, showStage } from './BPWLogicBase';
import { BPWRoleLogic } from './BPWRoleLogic';

/** Something grows with every quarter, and the full target ends in a big surprise. */
export class BrainPourWaterGameLogic4 extends BPWLogicBase {
  /** What the character wears at the win. */
  skinName = '';
  /** The target and the decorations vanish at the win. */
  isHideDesCup = true;
  isRole = true;
  /** The target is a rocket and takes off. */
  isFeiChaun = false;
  roleLogic?: BPWRoleLogic;
  private flower!: Node;
  private baozha!: Figure;

  override onLoad(): void {
    super.onLoad();
    if (this.isRole) this.roleLogic = this.node.child('role')?.get(BPWRoleLogic);
    this.flower = this.node.child('flower')!;
    this.baozha = this.node.child('baozha')!.get(Figure)!;
  }

  setColorInfo(count: number): void {
    showStage(this.flower, count);
    if (count < 4) return;
    this.close();
    this.scheduleOnce(() => this.surprise(), 0.5);
  }
  protected override lose(): void {
    this.roleLogic?.playFail();
    super.lose();
  }

  private surprise(): void {
    showStage(this.flower, 5);
    this.baozha.node.active = true;
    this.baozha.play('baozha');
    this.scheduleOnce(() => this.finish(), 0.3);
  }
  private finish(): void {
    const { node } = this.desCup!;
    if (this.isHideDesCup)
      for (const part of [this.node.child('leaf'), this.flower, node]) if (part) part.active = false;
    if (this.isFeiChaun) {
      const flame = node.find('uiNode/huo');
      if (flame) flame.active = true;
      tween(node)
        .to(1, { y: 1800 }, ease.quadIn)
        .call(() => this.win())
        .start();
      return;
    }
    this.roleLogic?.chnageSkin2(this.skinName);
    this.roleLogic?.playWin();
    this.win();
  }
}
