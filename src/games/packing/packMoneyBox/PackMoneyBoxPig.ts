/*
 * Dresses a container as a pig, whose skin is set and idle motion started once the base has been
 * initialised.
 */
import { Figure } from '../../../engine';
import { PackContainerContainerBase } from './PackContainerContainerBase';

export const PackMoneyBoxAnim = { Idle: 'daiji', Move: 'yidong', GetCoin: 'jingbi', Win: 'shengli' } as const;

export class PackMoneyBoxPig extends PackContainerContainerBase {
  override init(eliminateNum: number, type: number, skin = ''): void {
    super.init(eliminateNum, type);
    this.node.first(Figure)!.skin = skin;
    this.playAnim(PackMoneyBoxAnim.Idle);
  }

  /**
   * onEnd is used only when loop is false; a looping motion drops it.
   */
  playAnim(name: string, loop = true, onEnd?: () => void): void {
    const play = this.node.first(Figure)!.play(name, loop);
    if (!loop) play.onComplete = onEnd;
  }
}
