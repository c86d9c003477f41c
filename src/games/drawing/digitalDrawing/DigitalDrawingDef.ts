export enum DigitalDrawingEventDef {
  /** With `ways`, the points of the stroke. */
  SetTouchWayPoint = 'digitalDrawing.setTouchWayPoint',
  DigitalStartAttack = 'digitalDrawing.startAttack',
  /** With a place in the world. */
  ShowAttackEffect = 'digitalDrawing.showAttackEffect',
  /** True for a win; repeated in every step once it holds. */
  DigitalGameOver = 'digitalDrawing.gameOver',
}

export const DigitalDrawingSpineAni = {
  gongji: 'gongji',
  idle: 'daiji',
  move: 'yidong',
  shengli: 'shengli',
  shibai: 'shibai',
} as const;

export enum DigitalDrawingAttackType {
  /** All against the first living enemy. */
  群殴 = 0,
  /** Shared out over all of them. */
  均分 = 1,
}

export enum DigitalDrawingDigitType {
  加 = 0,
  减 = 1,
  乘 = 2,
  除 = 3,
}
