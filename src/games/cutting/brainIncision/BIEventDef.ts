export const BIEventDef = {
  /** A cut has counted. */
  CutSuccess: 'CutSuccess',
  /** A splitter answers with the number of its pieces. */
  UpdateIncisionNum: 'UpdateIncisionNum',
} as const;
