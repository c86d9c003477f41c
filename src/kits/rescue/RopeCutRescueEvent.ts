/** Events of games in which ropes or soil are cut so that somebody gets down or across. */
export const RopeCutRescueEvent = {
  /** `{ posArr }`, of a straight line also its `touch`: a line was drawn; or nothing: the time for drawing is over. */
  DrawLineEnd: 'DrawLineEnd',
  KnifeMoveEnd: 'RopeCutRescueKnifeMoveEnd',
  /** `{ knifePos, ropeNode }` */
  CutRope: 'RopeCutRescueCutRope',
  BrokenRope: 'RopeCutRescueBrokenRope',
  BrokenAllRope: 'RopeCutRescueBrokenAllRope',
  /** `{ animalNode, isBeAttack, isDrop }` */
  AnimalDropGround: 'RopeCutRescueAnimalDropGround',
  /** `{ animalNode, beAttackAnimal }` */
  AnimalBeAttack: 'RopeCutRescueAnimalBeAttack',
  /** `{ animalNode, isBeAttack }` */
  AnimalArriveEndPos: 'RopeCutRescueAnimalArriveEndPos',
  /** `{ animalNode, isBeAttack }` */
  AnimalDead: 'RopeCutRescueAnimalDead',
  /** `{ from, target }`: one animal turns into another. */
  ChangeAnim: 'RopeCutRescueChangeAnim',
} as const;
