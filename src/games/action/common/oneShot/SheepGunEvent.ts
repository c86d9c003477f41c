export const SheepGunEvent = {
  /** The finger has lifted; with the aim vector. */
  DrawComplete: 'DrawComplete',
  /** The shooter has wound up; with the same vector. */
  RoleAnimComplete: 'RoleAnimComplete',
  /** With true for a win. */
  BulletGameOver: 'BulletGameOver',
} as const;
