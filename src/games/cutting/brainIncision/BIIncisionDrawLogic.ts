/*
 * Turns the finger's line into a cut or a refusal. The game logic tests the line against the
 * pieces of all foods; a line that counts is announced by CutSuccess, on which the foods report
 * their pieces.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point } from '../../../engine';
import { IncisionDrawLogicBase } from '../../../kits/cutting/IncisionDrawLogicBase';
import { sayAt } from '../../../kits/screen/refusal';
import { BIEventDef } from './BIEventDef';
import { BrainIncisionGameLogic } from './BrainIncisionGameLogic';

/** Only a line that runs right across some piece counts. */
export class BIIncisionDrawLogic extends IncisionDrawLogicBase {
  protected override readonly sparesTaps = true;

  /**
   * In world space, since the pieces it is compared with belong to different foods and nodes.
   */
  get startWorldPoint(): Point {
    return this.node.toWorld(this._startPoint);
  }
  get endWorldPoint(): Point {
    return this.node.toWorld(this.tempPos);
  }

  override canCut(): boolean {
    return BrainIncisionGameLogic.checkCanCut([this.startWorldPoint, this.endWorldPoint]);
  }
  override cutRefused(at: Point): void {
    sayAt(this.node, at, '从外面下刀，切穿才算');
  }
  override cutSuccess(): void {
    PlaySoundMgr.playSound('qiege');
    App.inst.dispatchEventWith(BIEventDef.CutSuccess);
  }
}
