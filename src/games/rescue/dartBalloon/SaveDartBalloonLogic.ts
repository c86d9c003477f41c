/*
 * Turns clicks on the tool buttons into requests to the board. Each click method only describes
 * its tool; sell finds the board, adds a default readiness test and hands the whole to useTool.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Tool, ToolRoot } from '../../../kits/stages/ToolRoot';
import { DartBalloonGameLogic } from './DartBalloonGameLogic';

type Board = DartBalloonGameLogic;

const whileRemoving = (board: Board) => board.isRemove && '请先完成消除！';
/**
 * If both are pending, the hint is named before the removal.
 */
const whileInUse = (board: Board) => (board.isTip && '请先完成提示！') || whileRemoving(board);

/** Leads through the two walls of a level and sells its four tools. */
export class SaveDartBalloonLogic extends ToolRoot<Board> {
  protected readonly logicType = DartBalloonGameLogic;

  onClickTip(): void {
    this.sell((board) => {
      if (!board.isRemove) SoundMgr.playSound('click');
      return {
        reason: '飞镖气球提示',
        clicks: false,
        refuse: () => whileRemoving(board),
        apply: () => board.onClickTip(),
      };
    });
  }
  onClickAddTime(): void {
    this.sell((board) => ({ reason: '飞镖气球加时', isReady: () => true, apply: () => board.onClickAddTime() }));
  }
  onClickWithdraw(): void {
    this.sell((board) => ({
      reason: '飞镖气球撤回',
      // The undo history is asked only while neither hint nor removal is pending.
      refuse: () => whileInUse(board) || (!board.isWithdraw() && '没有可撤回的步骤！'),
      apply: () => board.onClickWithdraw(),
    }));
  }
  onClickRemove(): void {
    this.sell((board) => ({
      reason: '飞镖气球撤回',
      name: '消除',
      clicks: false,
      refuse: () => whileInUse(board),
      apply: () => board.onClickRemove(),
    }));
  }

  /**
   * The tool's own fields are spread last and so replace the default: extra time stays ready in
   * mid-flight and after the game is over. Without a board a click does nothing.
   */
  private sell(toolFor: (board: Board) => Tool): void {
    const board = this.levelLogic;
    if (board) this.useTool({ isReady: () => !board.isFire && !board.gameOver, ...toolFor(board) });
  }
}
