/*
 * Watches a protected figure and reports the level as lost when it sinks, leaves its side limits,
 * lingers too low or is declared dead. The position checks run in each update, and their result
 * leaves as an event on App.inst, so nothing here ends the game itself. Loading fetches the figure
 * first, since playing any animation depends on it.
 */
import { App } from '../../../core/app/App';
import { Figure, type Point } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { playInTurn } from '../../../kits/actors/playInTurn';
import { RescuePlayerSpineAniEnum, RescuePlayerSpineAniName } from './Constant';
import { RescueBee } from './RescueBee';
import { RescueCollisionBounceBase } from './RescueCollisionBounceBase';
import RescueDrawLineEvent from './RescueDrawLineEvent';

const { 待机, 胜利, 胜利循环, 受伤 } = RescuePlayerSpineAniEnum;

const soakTime = 0.5;

/** The one to be protected. */
export class RescuePlayer extends RescueCollisionBounceBase {
  override isPlayer = true;
  dieY = -900;
  /** Whoever stays below this height for half a second is lost, too. */
  soakY = Number.NEGATIVE_INFINITY;
  /** The left and the right limit; they count only if neither is 0. */
  dieWidth: Point = { x: 0, y: 0 };
  orignSpineAni: RescuePlayerSpineAniEnum = 待机;
  winAniList: readonly string[] = [];
  private figure!: Figure;
  private soaked = 0;

  override onLoad(): void {
    super.onLoad();
    this.figure = this.node.first(Figure)!;
    this.playAnimation(this.orignSpineAni, true);
    this.listenTo(App.inst, RescueDrawLineEvent.RecuseDead, this.onRecuseDead);
  }
  override onReset(): void {
    super.onReset();
    this.soaked = 0;
    this.playAnimation(this.orignSpineAni, true);
  }
  override onUpdate(dt: number): void {
    this.checkEdge();
    // A single update at or above soakY sets the sum back to 0, so short dips do not add up: 0.3 s
    // under, a hop out and 0.3 s more is no loss.
    this.soaked = this.node.y < this.soakY ? this.soaked + dt : 0;
    if (this.soaked > soakTime) App.inst.dispatchEventWith(RescueDrawLineEvent.RecuseGameLose);
  }
  override onBeginContact(contact: Contact, self: BodyShape, other: BodyShape): void {
    // Contacts with ground, line or bombs stop here; only a node that carries a RescueBee reaches
    // the base class.
    if (other.node.get(RescueBee)) super.onBeginContact(contact, self, other);
  }

  checkEdge(): void {
    const { x, y } = this.node;
    const { x: left, y: right } = this.dieWidth;
    // With limits of -420 and 420, x = 421 loses. The event goes out again in each update for
    // which this holds.
    if (y < this.dieY || (left && right && (x < left || x > right)))
      App.inst.dispatchEventWith(RescueDrawLineEvent.RecuseGameLose);
  }
  onRecuseDead(): void {
    this.playAnimation(受伤, true);
    App.inst.dispatchEventWith(RescueDrawLineEvent.RecuseGameLose, 1);
  }
  override playWinAni(): void {
    const usual = [RescuePlayerSpineAniName[胜利], RescuePlayerSpineAniName[胜利循环]];
    playInTurn(this.figure, this.winAniList.length ? this.winAniList : usual);
  }
  playAnimation(value: RescuePlayerSpineAniEnum, loop: boolean): void {
    this.figure.play(RescuePlayerSpineAniName[value], loop);
  }
}
