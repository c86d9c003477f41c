export const FillInColorEvent = {
  /** A region was coloured. */
  colorChanged: 'colorChanged',
} as const;
