/*
 * Turns clicks on the four tool keys into calls on the current field. Each handler gives its
 * tool's reason and effect to sell, which passes them to useTool with a check for refusal and one
 * for readiness. Without a field only the click sounds.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { SaveAnimalsGameLogic } from './SaveAnimalsGameLogic';

/** Leads through the two fields of a level and sells its four tools. */
export class SaveAnimalsRootLogic extends ToolRoot<SaveAnimalsGameLogic> {
  protected readonly logicType = SaveAnimalsGameLogic;

  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickAddTime(): void {
    this.sell('救救动物加时', (board) => board.addTime());
  }
  onClickRevert(): void {
    this.sell(
      '救救动物反转动物',
      (board) => board.invertAnimal(true),
      (board) => board.invertFlag && '请先选中一只动物反转',
    );
  }
  onClickBack(): void {
    this.sell('救救动物撤回', (board) => board.startBack());
  }
  onClickArrest(): void {
    this.sell('救救动物抓捕', (board) => board.startArrest());
  }

  private sell(
    reason: string,
    reward: (board: SaveAnimalsGameLogic) => void,
    refuse?: (board: SaveAnimalsGameLogic) => string | false,
  ): void {
    const board = this.levelLogic;
    if (board)
      this.useTool({
        reason,
        // These closures look at the board when they are called and not at the click, so a flag or
        // a claw that has changed meanwhile counts. The board itself stays the one of the click.
        refuse: () => refuse?.(board),
        isReady: () => !board.isBusy,
        apply: () => reward(board),
      });
    else SoundMgr.playSound('click');
  }
}
