/** The steps in the life of pooled objects. */
interface PoolSteps<T extends object> {
  /** Prepares an object at every take; may replace it. */
  init?: (object: T, args: readonly unknown[]) => T;
  /** Runs at every return; may replace it. */
  onRevert?: (object: T) => T;
  /**
   * Runs for resting objects only, when the pool is cleared.
   */
  onDestroy?: (object: T) => void;
}

/** Keeps made objects for reuse, last in first out. */
export class Pool<T extends object> {
  private objs: T[] = [];
  /**
   * Objects now in use, held weakly: one that is never returned can still be collected.
   */
  private readonly out = new WeakSet<T>();

  constructor(
    readonly poolFlag: string,
    private readonly create: (...args: readonly unknown[]) => T | undefined,
    initCount = 3,
    private readonly steps: PoolSteps<T> = {},
  ) {
    // With 3, three objects are made and pass through `init` without arguments, then through
    // `onRevert`, before they rest.
    const first = Array.from({ length: initCount }, () => this.make([]));
    for (const object of first) this.revert(object);
  }

  getObject(...args: readonly unknown[]): T {
    const rested = this.objs.pop();
    return rested ? this.handOut(rested, args) : this.make(args);
  }

  revert(object: T | undefined): void {
    if (!object) return;
    // The object that `onRevert` answers must be one that was handed out, since `out` holds the
    // results of `init`.
    const returned = this.steps.onRevert?.(object) ?? object;
    // The delete doubles as the check: an object returned twice is no longer in `out` and throws,
    // so it can't rest twice in `objs`.
    if (!this.out.delete(returned)) throw new Error('无法回收不属于本对象池生成的对象');
    this.objs.push(returned);
  }

  /**
   * Objects still in use are not destroyed and may be returned afterwards.
   */
  clear(): void {
    for (const object of this.objs) this.steps.onDestroy?.(object);
    this.objs = [];
  }

  private make(args: readonly unknown[]): T {
    const made = this.create(...args);
    if (!made) throw new Error(`对象池的创建函数返回的对象为null 对象池标记[${this.poolFlag}]`);
    return this.handOut(made, args);
  }

  private handOut(object: T, args: readonly unknown[]): T {
    const ready = this.steps.init?.(object, args) ?? object;
    this.out.add(ready);
    return ready;
  }
}

const pools = new Map<string, Pool<object>>();

/** All pools by name. */
export const PoolMgr = {
  createPool<T extends object>(
    flag: string,
    create: () => T | undefined,
    initCount = 3,
    steps?: PoolSteps<T>,
  ): Pool<T> {
    // An existing pool wins: the new create function, count and steps are ignored.
    const known = pools.get(flag);
    if (known) {
      console.warn(`想要创建的对象池已经存在[${flag}]`);
      return known as unknown as Pool<T>;
    }
    const pool = new Pool(flag, create, initCount, steps);
    pools.set(flag, pool as unknown as Pool<object>);
    return pool;
  },
  // Undefined for an unknown name, while a known pool makes a new object when none rests.
  createObj: (flag: string, ...args: readonly unknown[]): object | undefined => pools.get(flag)?.getObject(...args),
  revert(flag: string, object: object): void {
    pools.get(flag)?.revert(object);
  },
  destroyPool(flag: string): void {
    pools.get(flag)?.clear();
    pools.delete(flag);
  },
};
