/** What listeners hear. It is reused after the dispatch, so nobody keeps it. */
export class Event<D = unknown> {
  private static readonly pool: Event[] = [];

  type = '';
  data!: D;
  target: unknown;
  isPropagationImmediateStopped = false;

  static create(type: string): Event {
    // Each class has a pool of its own.
    if (!Object.hasOwn(this, 'pool')) Object.defineProperty(this, 'pool', { value: [] });
    const event = this.pool.pop() ?? new this();
    event.type = type;
    return event;
  }

  static release(event: Event): void {
    event.clean();
    (event.constructor as typeof Event).pool.push(event);
  }

  stopImmediatePropagation(): void {
    this.isPropagationImmediateStopped = true;
  }

  clean(): void {
    this.data = undefined as D;
    this.target = undefined;
    this.isPropagationImmediateStopped = false;
  }
}
