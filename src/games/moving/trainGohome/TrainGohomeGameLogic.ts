import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Outcome } from '../../../flow/rules/LevelOutcome';
import { askForRestart } from '../../../kits/screen/refusal';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { TGObscaleWay } from './TGObscaleWay';
import { TGTrainRoot } from './TGTrainRoot';

/** Once every station has its rail, all trains and the traffic set off. Won when the last car is in. */
export class TrainGohomeGameLogic extends PlainGameLogic {
  private trainRoots: TGTrainRoot[] = [];
  private obscaleWays: TGObscaleWay[] = [];

  override onLoad(): void {
    super.onLoad();
    this.trainRoots = this.node.all(TGTrainRoot);
    this.obscaleWays = this.node.all(TGObscaleWay);
  }

  override onUpdateFrameLoop(dt: number): void {
    const roots = this.trainRoots;
    if (!roots.every((root) => root.haveWay())) {
      // Each station takes one rail, and the trains wait for all.
      if (roots.some((root) => root.isAstray())) askForRestart(this.node, '铁轨没通到家');
      return;
    }
    if (!roots[0].isStartCreate()) PlaySoundMgr.playSound('汽车鸣笛');
    for (const root of roots) if (!root.isStartCreate()) root.startCreateTrain();
    for (const root of roots) root.onUpdate(dt);
    for (const way of this.obscaleWays) way.onUpdate(dt);
    if (roots.every(({ node }) => !node.children.length)) this.finish({ win: true });
  }

  protected override ended({ win }: Outcome): void {
    PlaySoundMgr.playSound(win ? 'shengli' : 'pengzhuang');
  }
}
