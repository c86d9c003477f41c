/**
 * Names the start event, the figures' motions, and the sides and handles that pieces choose from.
 */
export const GCEventDef = { Start: 'GCStart' } as const;

export const GCSpineAni = { Win: 'shengli', Lose: 'shibai', Move: 'yidong' } as const;

export enum GCSide {
  攻击者 = 0,
  被攻击者 = 1,
}

export enum GCPoleHandle {
  旋转头 = 0,
  位移头 = 1,
}
