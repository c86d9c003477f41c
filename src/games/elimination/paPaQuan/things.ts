export const [bandLength, bandWidth] = [390, 84];

/** x, y, whether it lies across, and its look. */
export type Band = [x: number, y: number, isTurned: boolean, look: number];

export interface PaPaQuanConfigCom {
  isRandomLevel: boolean;
  quanTotalNum: number;
  posXArr: number[];
  posYArr: number[];
  /** Of a stage that is not random, from the bottom of the pile. */
  bands: Band[];
  seconds: number;
}

export const lookCount = 10;
