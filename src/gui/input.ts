import { UIObject } from './object';
import { Text } from './text';

/** What the screen needs to let the player write: without one nothing happens. */
export interface Typing {
  /** Opens the device's keyboard over the field. */
  open?(field: Input): void;
}
export const typing: Typing = {};

/** One line to write into. */
export class Input extends UIObject {
  readonly letters = new Text();
  /** Shown while it is empty. */
  prompt = '';
  maxLength = 20;
  /** Takes only digits. */
  digits = false;
  private written = '';
  private listeners: ((text: string) => void)[] = [];

  constructor() {
    super();
    this.node.add(this.letters.node);
    this.onClick(() => typing.open?.(this));
  }

  get text(): string {
    return this.written;
  }
  set text(value: string) {
    const clean = this.digits ? value.replace(/\D/g, '') : value.replace(/[\r\n]/g, '');
    const next = [...clean].slice(0, this.maxLength).join('');
    const changed = next !== this.written;
    this.written = next;
    this.show();
    if (changed) for (const fn of this.listeners) fn(next);
  }
  onChanged(fn: (text: string) => void): void {
    this.listeners.push(fn);
  }

  onConstruct(): void {
    this.show();
  }

  protected resized(): void {
    this.show();
  }

  private show(): void {
    const { letters, written } = this;
    letters.apply({ text: written || this.prompt, color: written ? '#3B2B5C' : '#9E95B1', size: 36 });
    letters.setXY((this.width - letters.width) / 2, (this.height - letters.height) / 2);
  }
}
