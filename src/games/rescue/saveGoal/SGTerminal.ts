/*
 * Declares the game lost as soon as a ball touches this body, and ignores whatever else touches
 * it. After the level is decided, a late ball neither sounds nor overturns the result.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import SGBall from './SGBall';

/** The room behind the goal line. */
export class SGTerminal extends Component {
  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (LevelOutcome.isDecided || !other.node.get(SGBall)) return;
    PlaySoundMgr.playSound('cuowu');
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}
