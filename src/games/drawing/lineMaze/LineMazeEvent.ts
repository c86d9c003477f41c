export enum LineMazeEvent {
  StartDrawLine = 'lineMaze.startDrawLine',
  /** The line does not count, and may be begun again. */
  DropDrawLine = 'lineMaze.dropDrawLine',
  /** With `pointArr`, the line's positions in the world. */
  EndDrawLine = 'lineMaze.endDrawLine',
  EndNodeMoveRegist = 'lineMaze.endNodeMoveRegist',
  MazeNodeMoveRegist = 'lineMaze.mazeNodeMoveRegist',
  EndNodeMoveEnd = 'lineMaze.endNodeMoveEnd',
}
