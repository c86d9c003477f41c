export enum LineMazeEvent {
  StartDrawLine = 'lineMaze.startDrawLine',
  /** With `pointArr`, the line's positions in the world. */
  EndDrawLine = 'lineMaze.endDrawLine',
  EndNodeMoveRegist = 'lineMaze.endNodeMoveRegist',
  MazeNodeMoveRegist = 'lineMaze.mazeNodeMoveRegist',
  EndNodeMoveEnd = 'lineMaze.endNodeMoveEnd',
}
