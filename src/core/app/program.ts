/** The program as a whole; its entrance sets what it can do. */
export const program = {
  restart: (): void => {},
  /**
   * Begins anew with this level, if it is still wanted when the server has answered; calls back when that can't be done
   * now. A browser never asks again for a file that it failed to get, and after a new build the old ones are gone.
   * Who has nothing to go on with instead leaves out `onFail`, and it is done even if the progress goes.
   */
  restartAt: (_kind: number, _level: number, _isWanted: () => boolean, onFail?: () => void): void => onFail?.(),
  /** The same with a key of the start panel, as if the player had just pressed it. */
  restartAtKey: (_name: string, _isWanted: () => boolean, onFail: () => void): void => onFail(),
  /** Whether this page came by such a restart: what is missing again won't come by one more. */
  isRestarted: false,
  /** Whether a new page would find the progress. Where a browser keeps nothing, this page alone has it. */
  keepsProgress: true,
  /** Called when the loading screen has given way to the first window. */
  settle: (): void => {},
  /** Until then the start has network and processor for itself: what the first window can do without waits for this. */
  settled: undefined as Promise<void> | undefined,
};
