/*
 * Moves a catcher towards its captive and plays the matching animations. `setPath` has to come
 * before `startMove`, which otherwise finds no captive and lets the figure pace on the spot. Both
 * ways end in one `AttackMoveEnd` event, so a listener can count finished catchers without knowing
 * which way they went.
 */
import { App } from '../../../core/app/App';
import { stopTweens } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import type { Cell } from '../../../kits/grids/cells';
import type { GridRecord } from '../common/chase/ChaseGrid';
import { pace, paceSeconds, walkPath } from '../common/chase/chase';

export enum CRGameObjectType {
  抓捕者 = 1,
  被抓捕者 = 2,
}

/** `{ AttackNode }`: a catcher has walked its way, or paced in vain. */
export const AttackMoveEnd = 'AttackMoveEnd';

/** A catcher or a captive. */
export class CRGameObject extends Actor {
  /** Units a second. */
  moveSpeed = 150;
  curObjectType = CRGameObjectType.抓捕者;
  curPos: Cell = { x: 0, y: 0 };
  isMark = false;
  isHasEndPos = false;
  private path: GridRecord[] = [];
  private endGameObject?: CRGameObject;

  getCurObjectType(): CRGameObjectType {
    return this.curObjectType;
  }
  /**
   * Numbers the cells so that a larger `curPos.x` lies in front: with 7 columns, x 2 and y 3 give
   * 17.
   */
  initGameObject(columns: number): void {
    this.node.zIndex = this.curPos.x * columns + this.curPos.y;
  }
  setPath(path: GridRecord[], captive: CRGameObject): void {
    this.path = path;
    this.endGameObject = captive;
  }

  startMove(): void {
    const { node, endGameObject } = this;
    const report = () => App.inst.dispatchEventWith(AttackMoveEnd, { AttackNode: node });
    this.play('yidong');
    if (!endGameObject) {
      pace(node);
      this.scheduleOnce(report, paceSeconds);
      return;
    }
    walkPath(node, this.path, {
      speed: this.moveSpeed,
      // Depth follows the cell being entered. A step to a larger x sets `scaleX` to 1, and one
      // with equal or smaller x sets it to -1.
      onStep: (cell) => {
        node.zIndex = cell.siblingIndex + 15;
        node.scaleX = cell.x > node.x ? 1 : -1;
      },
      // The captive is hidden before the report, so listeners already find it inactive.
      onEnd: () => {
        endGameObject.node.active = false;
        this.play('dajia');
        report();
      },
    });
  }

  /** The player has won. */
  playWinAnim(): void {
    // Running tweens would go on changing the node under the final animation.
    stopTweens(this.node);
    this.play(this.curObjectType === CRGameObjectType.抓捕者 ? 'shibai' : 'shengli');
  }
}
