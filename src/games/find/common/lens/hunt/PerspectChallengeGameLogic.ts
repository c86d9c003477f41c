/*
 * Counts down what the lens finds and wins the level when nothing is left. On loading it hooks its
 * own `take` into the PCLens on the same node; a batch from the lens is then sent to the bar and
 * counted, and `checkResult` refreshes the counter and ends the game at zero.
 */
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { type Keep, Label } from '../../../../../engine';
import { GameLogicBase } from '../../../../../flow/rules/GameLogicBase';
import { Actor } from '../../../../../kits/actors/Actor';
import { EffectPool } from '../../../../../kits/screen/EffectPool';
import type { HiddenTarget } from '../HiddenTarget';
import { PCLens } from './PCLens';

/** Everything in the hidden layer is to be found. There is no way to lose. */
export class PerspectChallengeGameLogic extends GameLogicBase {
  totalNum = 0;
  currFindNum = 0;
  /** What a found target keeps as it leaves the hidden layer. */
  protected readonly keep: Keep = 'local';
  private lens!: PCLens;

  override onLoad(): void {
    super.onLoad();
    this.lens = this.node.get(PCLens)!;
    this.lens.take = (targets) => this.take(targets);
    // Needs `lens` set, and has to run before the first find: found targets leave `hideNode`, so a
    // later count would come out too small.
    this.totalNum = this.countTargets();
    this.showCurrNum();
    PlaySoundMgr.playMusic('bgm');
  }

  checkResult(): void {
    this.showCurrNum();
    if (this.left > 0) return;
    this.node.first(Actor)?.play('shengli');
    this.gameOver(true, this.winDelay);
  }
  showCurrNum(): void {
    this.node.child('currNum')!.get(Label)!.text = `( ${this.left}/${this.totalNum} )`;
  }

  protected countTargets(): number {
    return this.lens.hideNode.children.length;
  }

  private get left(): number {
    return Math.max(0, this.totalNum - this.currFindNum);
  }
  private take(targets: readonly HiddenTarget[]): void {
    for (const target of targets) {
      this.node.first(EffectPool)?.play(target.node.worldPlace);
      target.node.moveTo(this.lens.endNode, this.keep);
      // Out of the group that the lens camera draws, so that it no longer depends on the glass.
      target.node.group = 'default';
      target.setFind();
      // Counts at once, while the target is still flying.
      this.currFindNum++;
    }
    if (targets.length) {
      PlaySoundMgr.playSound('dui');
      this.node.first(Actor)?.play('kaixin', 'daiji');
    }
    this.checkResult();
  }
}
