/** Those that carry a cell carry its index. */
export const CatchSDEventDef = {
  /** A cell is blocked, and the runner moves. */
  FillBoxClickCatBox: 'FillBoxClickCatBox',
  /** A cell is blocked by a stroke; the runner has no turn. */
  FillBoxClickCatBox2: 'FillBoxClickCatBox2',
  /** The runner was dropped on a cell. */
  FillBoxMovePlayer: 'FillBoxMovePlayer',
  FillBoxCatMove: 'FillBoxCatMove',
  FillBoxCatMoveFinish: 'FillBoxCatMoveFinish',
} as const;
