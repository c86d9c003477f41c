import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { ink, tone } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { plaque } from '../../art/panels/panels';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameLogicState, GamingData } from '../../core/app/GamingData';
import { twoDigits } from '../../core/services/DataUtil';
import {
  Component,
  component,
  ease,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  pictureNode,
  stopTweens,
  tween,
} from '../../engine';
import { LevelRoot } from '../levels/LevelRoot';
import { LevelOutcome } from './LevelOutcome';

/** The time that a level still has. The level's logic drives it, and hears `CountDownTimeFinish` once it is used up. */
export class CountDown extends Component {
  /** From here on every second is felt. */
  hurry = 10;
  /**
   * Set by the level's logic: whether a move is under way that may leave nothing to do. The end waits for that move's, and
   * meanwhile the board takes no other: that one would come too late.
   */
  mayStillWin: () => boolean = () => false;
  private isWaiting = false;
  private left = 60;
  /** Nobody hears of the same end twice. */
  private isOver = false;
  private shown = -1;
  /** One that waits for the first move is no warning yet. */
  private hasRun = false;

  /** Seconds; −1 ends it at the next update. */
  get timeCount(): number {
    return this.left;
  }
  set timeCount(seconds: number) {
    this.left = seconds;
    if (seconds > 0) {
      this.isOver = false;
      this.wait(false);
    }
    if (this.loaded) this.show();
  }

  override onLoad(): void {
    this.show();
  }

  addTime(seconds: number): void {
    this.timeCount = Math.max(0, this.left) + seconds;
  }

  onUpdate(dt: number): void {
    if (this.isOver || GamingData.gameState === GameLogicState.Pause) return;
    this.left = Math.max(0, this.left - dt);
    this.hasRun = true;
    this.show();
    if (this.left > 0) return;
    this.wait(this.mayStillWin());
    if (this.isWaiting) return;
    this.isOver = true;
    App.inst.dispatchEventWith(EventDef.CountDownTimeFinish);
  }

  private wait(on: boolean): void {
    if (on === this.isWaiting) return;
    this.isWaiting = on;
    LevelRoot.touchable = !on && !LevelOutcome.isDecided;
  }

  private show(): void {
    const seconds = Math.ceil(Math.max(0, this.left) - 0.000001);
    if (seconds === this.shown) return;
    const runs = seconds === this.shown - 1;
    this.shown = seconds;
    const text = this.node.child('text')?.get(Label);
    if (!text) return;
    text.text = `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
    text.color = this.hasRun && seconds <= this.hurry ? tone.berry.base : ink;
    if (runs && seconds <= this.hurry) this.tick();
  }

  private tick(): void {
    const clock = this.node.child('clock');
    if (!clock) return;
    stopTweens(clock);
    clock.scale = 1;
    tween(clock).to(0.1, { scale: 1.25 }, ease.quadOut).to(0.2, { scale: 1 }, ease.backOut).start();
  }
}

const clockPicture = /*#__PURE__*/ emoji('alarm-clock', alarmClock, 46);

/** The countdown of a level as all games show it; it stands best at the top of the play area. */
export const countDown = (seconds: number, place: NodeProps = {}): Node =>
  pictureNode('time', plaque(204, 60, 30, 6), place, [
    pictureNode('clock', clockPicture, { x: -68 }),
    node('text', { x: 24 }, [label('', 42)]),
    component(CountDown, { timeCount: seconds }),
  ]);
