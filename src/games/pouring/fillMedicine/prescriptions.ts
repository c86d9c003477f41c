export interface Prescription {
  idea: string;
  unit: '元' | '万' | '吨' | 'kg';
  need: number;
  tolerance: number;
  /** Box n holds the n-th. What is below zero is a coupon. */
  prices: number[];
  /** Numbers of boxes. */
  solution: string[];
}
