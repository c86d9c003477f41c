/** A set of bits in one whole number. */
export class GameFlag {
  constructor(private mValue = 0) {}

  get value(): number {
    return this.mValue;
  }
  set value(value: number) {
    this.mValue = value;
  }

  /** Only when none of the mask's bits is set yet. */
  add(mask: number): this {
    if (!this.has(mask)) this.mValue |= mask;
    return this;
  }
  remove(mask: number): this {
    this.mValue &= ~mask;
    return this;
  }
  /** Whether any of the mask's bits is set. */
  has(mask: number): boolean {
    return (this.mValue & mask) !== 0;
  }
}
