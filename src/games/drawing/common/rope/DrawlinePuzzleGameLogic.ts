/*
 * Base for rope-drawing games: on load it finds the rope and the countdown beneath its node and
 * subscribes to the end of the countdown and to the game-over event. Subclasses decide what both
 * events mean. In the frame loop it hands the time step on to the rope.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { CountDown } from '../../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { DLPConstant } from './DLPDef';
import { DLPRope } from './DLPRope';

/** What all games of the drawn rope have: one rope and one countdown. */
export abstract class DrawlinePuzzleGameLogic extends GameLogicBase {
  failDelayTime = 1;
  successDelayTime = 2;
  rope!: DLPRope;
  countDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    // Both fields are unset until this method has run, so a subclass that overrides onLoad must
    // call super before it uses them.
    this.rope = this.node.first(DLPRope)!;
    this.countDown = this.node.first(CountDown)!;
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic(DLPConstant.Sound.bgm);
  }
  override onUpdateFrameLoop(dt: number): void {
    this.rope.onUpdate(dt);
  }

  abstract onCountDownTimeFinish(): void;
  abstract onGameOver(event: Pick<Event<unknown>, 'data'>): void;
}
