/*
 * Moves its node a fixed step per update until it is paused, stopped or meets its target. It does
 * not end the game itself but reports the loss as an event, which the level's logic picks up.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { type Collider, Component, type Point } from '../../../../engine';
import { loop, report } from './ERLogicBase';

/** A danger that advances step by step; the level is lost when it meets a collider of tag 1. */
export class ERMoveNodeLogic extends Component {
  /**
   * The step is added once per update without regard to elapsed time, so the speed follows the
   * update rate.
   */
  movePos: Point = { x: 0, y: 0 };
  isPlaySpine = true;
  isChangePos = true;
  isStopAnim = false;
  isCanMove = true;

  override onLoad(): void {
    if (this.isPlaySpine) loop(this.node, 'yidong');
    this.listenTo(App.inst, EventDef.PauseGame, this.onPauseGame);
    this.listenTo(App.inst, EventDef.ResumeGame, this.onResumeGame);
  }

  override update(): void {
    if (!this.isCanMove) return;
    this.node.x += this.movePos.x;
    this.node.y += this.movePos.y;
  }
  onPauseGame(): void {
    this.isCanMove = false;
  }
  onResumeGame(): void {
    this.isCanMove = true;
  }

  onCollisionEnter(other: Collider): void {
    if (other.tag !== 1) return;
    this.isCanMove = false;
    if (this.isPlaySpine) {
      // Lines the danger up with what it caught before the catching motion plays.
      if (this.isChangePos) this.node.x = other.node.x;
      loop(this.node, 'qianpu');
    }
    report(false);
  }

  stopMove(): void {
    this.isCanMove = false;
    if (this.isPlaySpine && !this.isStopAnim) loop(this.node, 'daiji');
  }
}
