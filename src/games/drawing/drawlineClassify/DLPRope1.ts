import { App } from '../../../core/app/App';
import { GameLogicState, GamingData } from '../../../core/app/GamingData';
import type { Point } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { DLPEventDef, type DrawRequest } from '../common/rope/DLPDef';
import { DLPRope } from '../common/rope/DLPRope';

/** A link is reeled in only while the springs are stretched by less than this share: no gap lets anybody through. */
const mostStretch = 1.25;

/** The rope of the defence: it is not drawn through anybody, and is reeled in link by link until it is straight. */
export class DLPRope1 extends DLPRope {
  /** Seconds of pulling after which the rope counts as tight. */
  tightenTime = 4.2;
  private pulled = 0;
  private reeled = 0;

  protected override isBarred(from: Point, to: Point): boolean {
    let isFree = false;
    const request: DrawRequest = {
      line: [this.node.toWorld(from), this.node.toWorld(to)],
      suc: () => {
        isFree = true;
      },
    };
    App.inst.dispatchEventWith(DLPEventDef.DrawTalentCheckCanDraw, request);
    return !isFree;
  }

  protected override tighten(dt: number): void {
    if (GamingData.gameState !== GameLogicState.Playing) return;
    this.pulled += dt;
    this._deleteFinish = this.pulled >= this.tightenTime;
    const links = this.pointRoot.children;
    if (links.length <= this.minRopeLastPointNum) return;
    const length = links.reduce((sum, link, i) => sum + distance(links[i - 1] ?? this.ropeStartPos, link), 0);
    if (length > mostStretch * this.lineLength * links.length) return;
    // From both ends in turn, as the two who pull.
    const k = this.reeled++ % 2 ? 0 : links.length - 2;
    this.drop(links[k], links[k + 1]);
  }
}
