import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { ink, tone } from '../art/palette';
import { counter } from '../art/panels';
import { emoji } from '../art/svg';
import { App } from '../core/App';
import { Component, component, Label, label, type Node, type NodeProps, node, pictureNode, tween } from '../engine';
import { EventDef } from './EventDef';
import { GameLogicState, GamingData } from './GamingData';

/** From here on the seconds are red and throb. */
const hurry = 10;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The time that is left for a level. Its rules drive it, so it stands still when they do. */
export class CountDown extends Component {
  /** Seconds left. */
  timeCount = 60;
  /** The end was announced, and no time came since. */
  private isUsedUp = false;
  private shown = -1;

  onLoad(): void {
    this.show();
  }

  onUpdate(dt: number): void {
    if (GamingData.gameState === GameLogicState.Pause) return;
    this.timeCount = Math.max(0, this.timeCount - dt);
    // Many small steps do not add up to exactly nothing.
    if (this.timeCount < 1e-6) this.timeCount = 0;
    this.show();
    if (this.timeCount > 0) this.isUsedUp = false;
    else if (!this.isUsedUp) {
      this.isUsedUp = true;
      App.inst.dispatchEventWith(EventDef.CountDownTimeFinish);
    }
  }
  addTime(seconds: number): void {
    this.timeCount = Math.max(0, this.timeCount) + seconds;
    this.show();
    tween(this.node).to(0.1, { scale: 1.15 }).to(0.16, { scale: 1 }).start();
  }

  private show(): void {
    const seconds = Math.ceil(this.timeCount - 1e-6);
    if (seconds === this.shown) return;
    this.shown = seconds;
    const text = this.node.first(Label);
    if (!text) return;
    text.text = `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
    const isShort = seconds <= hurry;
    text.color = isShort ? tone.berry.base : ink;
    if (isShort && seconds > 0) tween(this.node).to(0.1, { scale: 1.1 }).to(0.2, { scale: 1 }).start();
  }
}

/** A counter with an alarm clock. */
export const countDown = (seconds: number, place: NodeProps = {}): Node =>
  node('time', place, [
    component(CountDown, { timeCount: seconds }),
    pictureNode('plaque', counter(196, 60)),
    pictureNode('clock', emoji('alarm-clock', alarmClock, 44), { x: -62, y: 1 }),
    node('text', { x: 22, y: 0 }, [label('', 36)]),
  ]);
