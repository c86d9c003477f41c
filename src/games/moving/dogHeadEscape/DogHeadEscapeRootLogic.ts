/*
 * Keeps the yard's music going and sends both tools through `useTool`, giving it a reason, a check
 * that may refuse, and the action to apply.
 */
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { DogHeadEscapeGameLogic } from './DogHeadEscapeGameLogic';

export const yardMusic = '背景音乐';

/** Leads through the two yards, and sells tips and the turning of a dog end for end. */
export class DogHeadEscapeRootLogic extends ToolRoot<DogHeadEscapeGameLogic> {
  protected readonly logicType = DogHeadEscapeGameLogic;

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    PlaySoundMgr.playMusic(yardMusic);
  }
  override onGameLevelDepResLoadFinish(): void {
    PlaySoundMgr.playMusic(yardMusic);
  }

  onClickTip(): void {
    this.useTool({
      reason: '狗头逃脱提示',
      // A text refuses, `false` lets the tool through. Without a stage, `tipDogs` reads undefined
      // and the tip is refused.
      refuse: () => (this.levelLogic?.isTiping ? '当前提示已生效' : !this.levelLogic?.tipDogs.length && '没有提示了'),
      apply: () => this.levelLogic?.showTip(),
    });
  }
  onClickReverse(): void {
    this.useTool({
      reason: '狗头逃脱翻转',
      // The armed tool is asked about first, so a second click tells the player to choose a dog.
      refuse: () => (this.levelLogic?.isReverse ? '请先选中一只狗翻转' : !this.levelLogic?.canReverse && '无法翻转'),
      apply: () => this.levelLogic?.reverse(),
    });
  }
}
