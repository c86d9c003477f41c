/*
 * Runs a round from loading to its result. On load it collects the roles and sets the gravity of
 * the bodies; each frame it lets the roles check for a fall. They report through the app's
 * GameOver event, which comes back here and ends the round.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { RigidBody } from '../../../engine/physics';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { BlockCollideRole } from './BlockCollideRole';

/** Blocks are moved until the friends touch each other; nobody may fall. */
export class BlockCollideGameLogic extends GameLogicBase {
  /** The gravity scale of all bodies. */
  gravity = 5;

  roles: BlockCollideRole[] = [];
  isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    // Collected once, so a role or body added later is neither polled nor given this gravity.
    this.roles = this.node.all(BlockCollideRole);
    for (const body of this.node.all(RigidBody)) body.gravityScale = this.gravity;
  }
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onUpdateFrameLoop(dt: number): void {
    if (this.isGameOver) return;
    for (const role of this.roles) role.onUpdate(dt);
  }

  private onGameOver({ data: win }: Event<boolean>): void {
    // Several roles may report in the same frame; the first result stands.
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (!win) this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }
}
