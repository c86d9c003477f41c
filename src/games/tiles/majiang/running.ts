/** What the game's windows ask of the board. */
interface RunningBoard {
  readonly typeMode: number;
  gameOver: boolean;
  shuffle(): void;
  lostDelScore(points: number): void;
}

/**
 * The level that is played, for windows, which are in memory before the game's own code is: board and root logic enter
 * themselves as long as they live.
 */
export const running: {
  board?: RunningBoard;
  root?: { showMJBtnXP(): void };
} = {};
