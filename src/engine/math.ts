export interface Point {
  x: number;
  y: number;
}

/** x and y are the lower left corner. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}
