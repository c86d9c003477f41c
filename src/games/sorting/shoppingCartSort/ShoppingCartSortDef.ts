export enum ShoppingCartSortColor {
  红,
  黄,
  橙,
  绿,
  青,
  浅蓝,
  蓝,
  粉,
  紫,
  灰,
}

/** The shared colour and sign of each `ShoppingCartSortColor`. */
export const kindOfColor: readonly number[] = [0, 2, 1, 3, 4, 5, 10, 7, 6, 9];

export enum ShoppingCartSortCartDir {
  Left,
  Down,
  Right,
  Up,
}

export interface ShoppingCartSortColorCfg {
  colorType: ShoppingCartSortColor;
  cartNum: number;
}

export interface CartLevel {
  colorConfigs: ShoppingCartSortColorCfg[];
  /** The cups of so many carts are mixed with each other, group after group. */
  segmentCfgs: number[];
  addCartDelatTime: number;
  cartSpeed: number;
}

export const maxCupNum = 3;
export const maxRow = 6;
/** So many columns of cups stand in the open; the others wait in the store behind the shelves' end. */
export const seenColumns = 5;

/** In the board's space. */
export const cupStartPos = { x: -118, y: -280 };
export const cupPitch = { x: 102, y: 114 };
export const path = {
  start: { x: 330, y: 450 },
  LT: { x: -268, y: 450 },
  LB: { x: -268, y: -450 },
  end: { x: 270, y: -450 },
};
export const pathLength = path.start.x - path.LT.x + path.LT.y - path.LB.y + path.end.x - path.LB.x;
