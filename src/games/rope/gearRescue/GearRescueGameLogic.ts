/*
 * Ends the level at the first GameOver event and passes its result to the base class. It also sets
 * each gear's speed to zero, which lasts because the gears hear the same event and stop setting
 * their own.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { physics, RigidBody } from '../../../engine/physics';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import type { Outcome } from './GRDef';
import { GRGearNode } from './GRGearNode';

/** The first report of a stone or a figure ends the level. */
export class GearRescueGameLogic extends GameLogicBase {
  static inst: GearRescueGameLogic;

  override onLoad(): void {
    super.onLoad();
    GearRescueGameLogic.inst = this;
    physics.enabled = true;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onGameOver({ data: { result } }: Event<Outcome>): void {
    // A stone may still rise or a figure be hit after the end; that changes nothing.
    if (LevelOutcome.isDecided) return;
    this.node.child('inputNode')!.active = true;
    // A gear that went on would let its stone down again.
    for (const { node } of this.node.all(GRGearNode)) node.get(RigidBody)!.angularVelocity = 0;
    // A win freezes all bodies, so the raised stone stays up.
    if (result) physics.enabled = false;
    PlaySoundMgr.playSound(result ? 'dui' : 'cuowu');
    this.gameOver(result, 0.9);
  }
}
