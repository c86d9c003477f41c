import type { Point } from '../../../engine';
import { IncisionDrawLogicBase } from '../../../kits/cutting/IncisionDrawLogicBase';
import { sayAt } from '../../../kits/screen/refusal';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { chute } from './things';

/** A line counts that parts the ground, and not one whose middle lies below the chute: food falls from there. */
export class CutFeedDrawLogic extends IncisionDrawLogicBase {
  override canCut(): boolean {
    return this.partsGround && this.feedsChute;
  }
  override cutRefused(at: Point): void {
    sayAt(this.node, at, this.partsGround ? '划得太远了，短一点' : '从外面下刀，切穿才算');
  }

  private get partsGround(): boolean {
    const { splitter } = CutFeedGameLogic.inst;
    return splitter.isPartedBy(this.node.toWorld(this._startPoint), this.node.toWorld(this.tempPos));
  }
  private get feedsChute(): boolean {
    const [x, y] = [(this._startPoint.x + this.tempPos.x) / 2, (this._startPoint.y + this.tempPos.y) / 2];
    return Math.abs(x) < chute.wall - 12 && y > chute.heightAt(x) + 16;
  }
}
