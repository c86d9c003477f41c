/**
 * Tells whether numbers have changed since they were looked at last. Games change sizes and point lists in place,
 * so setters would miss half of the changes.
 */
export class Watch {
  private readonly seen: number[] = [];
  private at = 0;
  private differs = false;

  see(value: number): void {
    if (this.seen[this.at] !== value) {
      this.seen[this.at] = value;
      this.differs = true;
    }
    this.at++;
  }

  /** Call it when all numbers have been shown. */
  changed(): boolean {
    const changed = this.differs || this.seen.length !== this.at;
    this.seen.length = this.at;
    this.at = 0;
    this.differs = false;
    return changed;
  }
}
