/*
 * Walks a butcher along a path found beforehand, then plays his closing animation. That has two
 * ways in: half a second after the walk ends, or one second after the GameOver event if he isn't
 * walking. Both go through showResult, which does nothing before the event and plays its animation
 * once.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { type Node, stopTweens } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import type { GridRecord } from '../common/chase/ChaseGrid';
import { pace, walkPath } from '../common/chase/chase';
import { raised } from './yard';

/** A butcher. The result is known before he sets out; his walk only shows it. */
export class SNYPTuFuLogic extends Actor {
  /** Units a second. */
  moveSpeed = 150;
  /** Where the scuffle with a pig is shown. */
  effects?: EffectPool;
  isMoving = false;
  private GameOver = false;
  /** The player's result, not his. */
  private isWin = false;
  private isPlayResultAni = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  startMove(path: readonly GridRecord[], pig?: Node, isFirst = false): void {
    this.play('yidong');
    // Without a path he only paces and isMoving stays false, so the timer in onGameOver ends the
    // pacing.
    if (!path.length) {
      pace(this.node);
      return;
    }
    this.isMoving = true;
    walkPath(this.node, path, {
      speed: this.moveSpeed,
      raised,
      onStep: (cell) => this.face(cell.x - this.node.x),
      onEnd: () => {
        // Only the butcher flagged as first removes the pig; another one just arrives.
        if (isFirst && pig) {
          this.play('zhuangche');
          this.effects?.play(pig.worldPlace);
          pig.active = false;
        }
        this.isMoving = false;
        this.scheduleOnce(() => this.showResult(), 0.5);
      },
    });
  }

  onGameOver({ data }: Event<{ result: boolean }>): void {
    this.GameOver = true;
    this.isWin = data.result;
    this.scheduleOnce(() => {
      if (this.isMoving) return;
      stopTweens(this.node);
      this.showResult();
    }, 1);
  }

  private showResult(): void {
    if (!this.GameOver || this.isPlayResultAni) return;
    this.isPlayResultAni = true;
    // The win is the player's, so on true the butcher plays the loser's animation.
    this.play(this.isWin ? 'shibai' : 'shengli');
  }
}
