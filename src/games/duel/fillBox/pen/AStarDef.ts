export const AStarEventDef = {
  /** With the world place of the cell. */
  AddObscale: 'AStarAddObscale',
  /** With the id of the target that was attacked. */
  StaticTargetPlayAni: 'AStarStaticTargetPlayAni',
} as const;

export const AStarGameObjectAniName = {
  gongji: 'gongji',
  idle: 'daiji',
  move: 'run',
  shengli: 'shengli',
  shibai: 'shibai',
} as const;
