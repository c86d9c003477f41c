import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';

/** Snapshots to go back to, the newest first. */
export class UndoStack<T> {
  private readonly steps: T[] = [];

  /** `onChange` hears how many there are; without it, badges hear `IsCanBack` when there are some and when none is left. */
  constructor(private readonly onChange: (count: number) => void = announce) {}

  get count(): number {
    return this.steps.length;
  }
  get newest(): T | undefined {
    return this.steps.at(-1);
  }

  push(step: T): void {
    this.steps.push(step);
    this.onChange(this.count);
  }
  /** Takes the newest. */
  pop(): T | undefined {
    if (!this.count) return undefined;
    const step = this.steps.pop();
    this.onChange(this.count);
    return step;
  }
}

const announce = (count: number): void => {
  App.inst.dispatchEventWith(EventDef.IsCanBack, { isCanBack: count > 0 });
};
