import { IncisionDrawLogicBase } from '../../../kits/cutting/IncisionDrawLogicBase';
import { chute } from './things';

/** Food falls from the middle of a line: one whose middle lies below the chute would waste it. */
export class CutFeedDrawLogic extends IncisionDrawLogicBase {
  canCut(): boolean {
    const [x, y] = [(this._startPoint.x + this.tempPos.x) / 2, (this._startPoint.y + this.tempPos.y) / 2];
    return Math.abs(x) < chute.wall - 12 && y > chute.heightAt(x) + 16;
  }
}
