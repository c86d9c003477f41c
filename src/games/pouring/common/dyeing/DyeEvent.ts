/** What painters announce. */
export const DyeEvent = {
  /** One was tapped and has not moved yet. */
  StartJL: 'StartJL',
  /** His walk begins: a `Walk`. */
  StartSQ: 'StartSQ',
  /** He has arrived: his `id`. */
  ColorFinish: 'ColorFinish',
} as const;

export interface Walk {
  moveSpeed: number;
  id: number;
}
