export enum RoleType {
  主角,
  同伴,
  道具,
  敌人,
}

/** What a companion or a prop does to the hero's number. */
export enum CalType {
  加,
  乘,
}

export enum RoleAnim {
  daiji = 'daiji',
  move = 'yidong',
  shengli = 'shengli',
  shibai = 'shibai',
}
