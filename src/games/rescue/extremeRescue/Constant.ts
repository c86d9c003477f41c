/**
 * Numbers the animations in the order of the names below.
 */
export enum RescuePlayerSpineAniEnum {
  吃惊,
  待机,
  胜利,
  胜利循环,
  受伤,
}

export const RescuePlayerSpineAniName = ['chijing', 'daiji', 'shengli', 'shengli_idle', 'shoushang'] as const;
