/** What sliding pieces announce; none carries data. */
export const PenEventDef = {
  OpenInputBlock: 'OpenInputBlock',
  HideInputBlock: 'HideInputBlock',
  CheckGameOver: 'CheckGameOver',
  /** For whoever looks on: a piece was stopped, or has come free. */
  Stopped: 'pieceStopped',
  Freed: 'pieceFreed',
} as const;
