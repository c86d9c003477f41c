import { twoDigits } from '../../core/services/DataUtil';
import { Component, Label } from '../../engine';

export enum TIME_FORMAT {
  /** "15" */
  TIME_S = 0,
  /** "06:00" */
  TIME_M = 1,
}

export enum COUNT_DOWN_TYPE {
  DAOJISHI = 0,
  /** Counts up. */
  ZHENGJISHI = 1,
}

/** A clock on a label. `node.get(Count_Down)` finds it. */
export class Count_Down extends Component {
  readonly _sceneName = 'Count_Down';
  _Time_Format = TIME_FORMAT.TIME_S;
  _Count_Down_Type = COUNT_DOWN_TYPE.DAOJISHI;
  /** Whole seconds: left, or elapsed when it counts up. */
  _Time_S = 0;
  private onEnd?: () => void;
  private onStep?: () => void;

  /** Begins at once, in place of an earlier run. Counting up has no end. */
  Time_Begin(_from: number, seconds: number, _step: number, onEnd?: () => void, onStep?: () => void): void {
    this.onEnd = onEnd;
    this.onStep = onStep;
    this._Time_S = seconds;
    this.show();
    this.schedule(this.tick, 1);
  }
  Time_Stop(): void {
    this.unschedule(this.tick);
  }

  private readonly tick = () => {
    const up = this._Count_Down_Type === COUNT_DOWN_TYPE.ZHENGJISHI;
    this._Time_S = up ? this._Time_S + 1 : Math.max(0, this._Time_S - 1);
    this.show();
    const done = !up && this._Time_S === 0;
    if (done) this.Time_Stop();
    this.onStep?.();
    if (done) this.onEnd?.();
  };

  private show(): void {
    const label = this.node.get(Label);
    if (!label) return;
    const { _Time_S: time } = this;
    const text =
      this._Time_Format === TIME_FORMAT.TIME_M ? `${twoDigits(Math.floor(time / 60))}:${twoDigits(time % 60)}` : time;
    label.text = String(text);
  }
}
