import { UIObject } from './object';
import { Text } from './text';

/** How a player writes into a field: the screen puts its own way here, without one nothing happens. */
export interface Typing {
  /** Called when a field comes into view; answers what ends it. */
  attach?(field: Input): () => void;
}
export const typing: Typing = {};

/** One line to write into. */
export class Input extends UIObject {
  /** Shown while it is empty. */
  prompt = '';
  maxLength = 20;
  /** Takes only digits. */
  digits = false;
  private readonly letters = new Text();
  private written = '';
  private isWriting = false;
  private listeners: ((text: string) => void)[] = [];
  private detach?: () => void;

  constructor() {
    super();
    this.node.add(this.letters.node);
    this.opaque = true;
  }

  get text(): string {
    return this.written;
  }
  set text(value: string) {
    const clean = String(value).replace(this.digits ? /\D/g : /[\r\n]/g, '');
    const next = [...clean].slice(0, this.maxLength).join('');
    const changed = next !== this.written;
    this.written = next;
    this.show();
    if (changed) for (const fn of this.listeners) fn(next);
  }
  onChanged(fn: (text: string) => void): void {
    this.listeners.push(fn);
  }

  /** Whether the player writes in it now. */
  get writing(): boolean {
    return this.isWriting;
  }
  set writing(value: boolean) {
    this.isWriting = value;
    this.show();
  }

  override onConstruct(): void {
    this.show();
  }
  override onEnable(): void {
    this.detach = typing.attach?.(this);
  }
  override onDisable(): void {
    this.detach?.();
    this.detach = undefined;
  }

  protected override resized(): void {
    this.show();
  }

  private show(): void {
    const { letters, written, isWriting } = this;
    const empty = !written && !isWriting;
    letters.apply({
      text: empty ? this.prompt : written + (isWriting ? '|' : ''),
      color: empty ? '#9E95B1' : '#3B2B5C',
    });
    letters.size = 40;
    letters.setXY((this.width - letters.width) / 2, (this.height - letters.height) / 2);
  }
}
