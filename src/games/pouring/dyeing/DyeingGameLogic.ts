import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import type { Node, Point } from '../../../engine';
import { assign } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { UndoStack } from '../../../kits/stages/UndoStack';
import { ColorOrderLogic } from '../common/dyeing/ColorOrderLogic';
import { DCRoleMoveLogic } from '../common/dyeing/DCRoleMoveLogic';
import { DCSpriteMoveLogic } from '../common/dyeing/DCSpriteMoveLogic';
import { DyeEvent } from '../common/dyeing/DyeEvent';

interface Snapshot {
  rolePosArr: Point[];
  spritePosArr: Point[];
  colorId: number[];
}

const placeOf = ({ node: { x, y } }: { node: Node }): Point => ({ x, y });

/** One stage, whose walks can be taken back. */
export class DyeingGameLogic extends ColorOrderLogic {
  gameNode!: Node;
  roleNodeArr: DCRoleMoveLogic[] = [];
  spriteNodeArr: DCSpriteMoveLogic[] = [];
  readonly recordInfo = new UndoStack<Snapshot>();

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, DyeEvent.StartJL, this.record);
    this.gameNode = this.mask!.node;
    this.roleNodeArr = this.node.all(DCRoleMoveLogic);
    this.spriteNodeArr = this.gameNode.all(DCSpriteMoveLogic);
  }

  /** Takes back the painter who was tapped last, also in the middle of his walk. */
  startBack(): void {
    const snapshot = !this.isJudged && this.recordInfo.pop();
    if (!snapshot) return;
    this.unschedule(this.judge);
    for (const [i, role] of this.roleNodeArr.entries()) {
      role.resetRole(snapshot.colorId.includes(role.roleId));
      assign(role.node, snapshot.rolePosArr[i]);
    }
    for (const [i, sprite] of this.spriteNodeArr.entries()) sprite.putBack(snapshot.spritePosArr[i]);
    this.currColorIdOrder = snapshot.colorId;
    // Who walked a second time had raised his paint.
    for (const id of snapshot.colorId) this.spriteNodeArr.find(({ roleId }) => roleId === id)?.raise();
    this.inputNode.active = false;
  }

  protected onJudged(isRight: boolean): void {
    if (isRight) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else MainUIUtils.showGameFail(1);
  }

  private record(): void {
    const now: Snapshot = {
      rolePosArr: this.roleNodeArr.map(placeOf),
      spritePosArr: this.spriteNodeArr.map(placeOf),
      colorId: [...this.currColorIdOrder],
    };
    // Two who are tapped before either walks go back together; a second undo would be paid for nothing.
    if (JSON.stringify(now) !== JSON.stringify(this.recordInfo.newest)) this.recordInfo.push(now);
  }
}
