export enum CalculateType {
  None,
  Addition,
  Subtraction,
  Multiplication,
  Division,
}

export const NumLinesEventDef = {
  /** The lines through `currGridItem` and `lastGridItem` have to be computed again. */
  UpdateCal: 'NumLinesUpdateCal',
  /** One line has done so. */
  CalNumEnd: 'NumLinesCalNumEnd',
} as const;
