/** What a cell of the map is. */
export enum GRID_TYPE {
  /** A wall: nobody enters it. */
  ZhangAiWu = -1,
  Normal = 0,
  /** The ends of the search under way. */
  Start = 1,
  End = 2,
}
