/** What the pieces of this game tell one another over the application's bus. */
export const PGHEventDef = {
  /** `{ worldPos, res }`: an effect is wanted there. */
  CreateEffect: 'PGHCreateEffect',
  /** `{ pigPos, posDir, pigLogic }`: a stuck pig has stopped blinking; the wolf may come. */
  PigMoveEnd: 'PGHPigMoveEnd',
} as const;
