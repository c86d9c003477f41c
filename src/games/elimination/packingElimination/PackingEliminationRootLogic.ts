/*
 * Connects the four tool buttons to the level logic. Each handler passes offer a tool name and a
 * function that answers why the tool is refused now, or false if it may be used; offer then leaves
 * the rest to useTool.
 */
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { PackingEliminationGameLogic } from './PackingEliminationGameLogic';

type Logic = PackingEliminationGameLogic;

/**
 * While the tip asks the player to pick a box to smash, all four tools are refused with this text.
 */
const choosing = (logic: Logic) => logic.beatTip.active && '请先选中一个盒子消除';

export class PackingEliminationRootLogic extends ToolRoot<Logic> {
  protected readonly logicType = PackingEliminationGameLogic;

  onClickRevoke(): void {
    this.offer(
      'revoke',
      (logic) =>
        (!logic.placeStack.length && '已无法撤回') || (logic.isMoving && '正在移动中，无法撤回') || choosing(logic),
    );
  }
  onClickRecreate(): void {
    this.offer('createDragBoxes', choosing);
  }
  onClickHammer(): void {
    this.offer(
      'openBeatBox',
      (logic) =>
        (logic.isMoving && '正在移动中，无法消除') ||
        choosing(logic) ||
        (!logic.mapCom.inMapBoxes.length && '当前场上没有可消除的盒子'),
    );
  }
  onClickResort(): void {
    this.offer(
      'resortBoxItems',
      (logic) => choosing(logic) || (logic.mapCom.inMapBoxes.length < 2 && '场上要有两个盒子才能重排'),
    );
  }

  private offer(
    tool: 'revoke' | 'createDragBoxes' | 'openBeatBox' | 'resortBoxItems',
    refuse: (logic: Logic) => string | false,
  ): void {
    const logic = this.levelLogic;
    if (!logic || logic.isGameOver) return;
    this.useTool({
      name: tool,
      clicks: false,
      refuse: () => refuse(logic),
      // A trade does not touch the tray, so new boxes need not wait for it.
      isReady: () => tool === 'createDragBoxes' || logic.isAtRest,
      // The tool name is also the name of the method on the logic, so the two must be renamed
      // together.
      apply: () => logic[tool](),
    });
  }
}
