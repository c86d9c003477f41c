/**
 * Reads the system clock, which can jump when it is reset.
 */
export class Timer_Mgr {
  static readonly Instance = new Timer_Mgr();

  /** In milliseconds. */
  get Now_Time(): number {
    return Date.now();
  }
}
