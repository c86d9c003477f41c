/*
 * Runs a round from the tap on the start key to its outcome. The tap hides the key and sends
 * Start, whose isWaitChase tells the listeners whether the manager holds any move objects. The
 * frame loop passes time on to the manager only once isStart is set, so nothing there is updated
 * before the tap.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Node, stage, type TouchEvent } from '../../../engine';
import { ReportedLogic } from '../common/scenes/ReportedLogic';
import { GCEventDef } from './GCDef';
import { GCGameObjectMgr } from './GCGameObjectMgr';

export class GraphicChallengeGameLogic extends ReportedLogic {
  /** The finished fence. */
  zhalanNode?: Node;
  objMgr!: GCGameObjectMgr;
  isStart = false;

  override onLoad(): void {
    super.onLoad();
    this.objMgr = this.node.first(GCGameObjectMgr)!;
    // Pieces are lifted over each other: pens fill the screen, and there is no room to steer round them.
    stage.groups.apart('fence', 'fence');
  }

  onClickStart({ target }: TouchEvent): void {
    target.active = false;
    this.isStart = true;
    App.inst.dispatchEventWith(GCEventDef.Start, { isWaitChase: this.objMgr.getMoveObjNum() > 0 });
    SoundMgr.playSound('click');
  }
  override onUpdateFrameLoop(dt: number): void {
    if (this.isStart) this.objMgr.onUpdate(dt);
  }
  override onGameOver(event: Event<boolean>): void {
    this.stopSchedule();
    super.onGameOver(event);
    // The event carries true for a win, so the finished fence stays hidden after a loss.
    if (event.data && this.zhalanNode) this.zhalanNode.active = true;
    PlaySoundMgr.playSound('shengli');
  }
}
