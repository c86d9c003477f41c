import { report } from './report';

/** One of a component's states, as a page number. */
export class Controller {
  private now = 0;
  private listeners: ((page: number) => void)[] = [];

  constructor(
    readonly name: string,
    readonly count: number,
    private readonly show: () => void,
  ) {}

  get page(): number {
    return this.now;
  }
  /** Listeners hear it also when code sets it; the present page changes nothing. */
  set page(page: number) {
    if (page === this.now) return;
    if (!(page >= 0 && page < this.count)) {
      report(`The controller "${this.name}" has no page ${page}.`);
      return;
    }
    this.now = page;
    this.show();
    for (const fn of this.listeners) fn(page);
  }

  onChanged(fn: (page: number) => void): void {
    this.listeners = [...this.listeners, fn];
  }
}
