/*
 * Referees a level: it listens for the events that candies and bombs send through `App.inst`,
 * counts eaten candies and ends the level once. `ballCollisionEnter` gathers the eaten balls and
 * `updatePro` shows their share, while the other handlers report mishaps. All of them end in
 * `decide`, where `isGameOver` lets only the first verdict through.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Figure, type Label, type Node, tween } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { BallNodeLogic } from './BallNodeLogic';
import { BallType, CandyEvent } from './CrocodileCandyDef';

/** Counts what the crocodile eats; the first mishap, or the last candy, decides the level. */
export class CrocodileCandyGameLogic extends GameLogicBase {
  numLabel!: Label;
  /**
   * This and `ballsNode` must be set before onLoad, which uses both.
   */
  eYuSpine!: Figure;
  ballsNode!: Node;
  /**
   * How many candies win the level; the percentage is also measured against it.
   */
  ballNum = 10;
  readonly ballNodeArr: Node[] = [];
  isHitLine = false;
  isGameOver = false;
  isPlayChi = false;
  isPlayXiaoShi = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, CandyEvent.collisionEnter, this.ballCollisionEnter);
    this.listenTo(App.inst, CandyEvent.hitLine, this.hitLine);
    this.listenTo(App.inst, CandyEvent.whiteDrop, this.onWhiteDrop);
    this.listenTo(App.inst, CandyEvent.zhaEYu, this.onZhaEYu);
    this.listenTo(App.inst, CandyEvent.zhaBall, this.onZhaBall);
    this.eYuSpine.play('daiji', true);
    // The candies wait half a second before they come to life.
    this.ballsNode.active = false;
    this.scheduleOnce(() => {
      this.ballsNode.active = true;
    }, 0.5);
  }

  ballCollisionEnter({ data: { collisionNode: ball } }: Event<{ collisionNode: Node }>): void {
    // The list also guards against counting twice, as a ball may report the crocodile again while
    // it fades.
    if (ball.get(BallNodeLogic)?.getCurrBallType() === BallType.color && !this.ballNodeArr.includes(ball)) {
      if (this.isDue('isPlayChi', 0.2)) PlaySoundMgr.playSound('chi');
      this.ballNodeArr.push(ball);
      // Without its body the candy stops where it was caught and fades there.
      ball.removeComponent(ball.get(RigidBody)!);
      tween(ball).to(0.2, { opacity: 0 }).start();
    }
    this.updatePro();
  }
  updatePro(): void {
    const eaten = this.ballNodeArr.length;
    // Rounded down, so 100 appears only once enough are eaten: 7 of 9 shows 77.
    this.numLabel.text = String(Math.floor((100 * eaten) / this.ballNum));
    if (eaten >= this.ballNum) this.decide(true, true);
  }

  hitLine(): void {
    if (this.isHitLine || this.isGameOver) return;
    this.isHitLine = true;
    this.decide(false, true);
  }
  onWhiteDrop(): void {
    // Several white candies may drop close together; the sound plays at most once in 5 seconds,
    // but each drop reaches `decide`.
    if (this.isDue('isPlayXiaoShi', 5)) PlaySoundMgr.playSound('xiaoshi');
    this.decide(false);
  }
  onZhaEYu(): void {
    this.decide(false);
  }
  onZhaBall(): void {
    this.decide(false);
  }

  private decide(win: boolean, hidesBalls = false): void {
    if (this.isGameOver) return;
    // Set before the wait, not after it, so a white candy that drops in the half second after the
    // last bite cannot turn the win into a loss.
    this.isGameOver = true;
    const mood = win ? 'shengli' : 'shibai';
    const show = () => {
      // Hidden only after a win or a touched line; after other losses the candies stay in sight.
      if (hidesBalls) this.ballsNode.active = false;
      PlaySoundMgr.playSound(mood);
      this.eYuSpine.play(mood, true);
      this.gameOver(win, win ? 1.25 : 1.3);
    };
    this.scheduleOnce(show, win ? 0.5 : 1);
  }

  /** Whether a sound may play again; it then rests for so many seconds. */
  private isDue(flag: 'isPlayChi' | 'isPlayXiaoShi', rest: number): boolean {
    if (this[flag]) return false;
    this[flag] = true;
    // The flag is cleared by name after the rest, so each sound keeps its own pause: 0.2 seconds
    // for eating, 5 for dissolving.
    this.scheduleOnce(() => {
      this[flag] = false;
    }, rest);
    return true;
  }
}
