export enum ConnectNodeType {
  None,
  Metal,
  /** A hook at the lower end of its rope. */
  HangerUp,
  /** A ring at the upper end of its rope. */
  HangerDown,
}

/** What a collider is. What is sharp catches a ring, and hurts the figure. */
export const Tag = { magnet: 2, ring: 3, eye: 4, sharp: 5 } as const;

export const GREvent = { ConnectGear: 'ConnectGear', CannelConnectStone: 'CannelConnectStone' } as const;

export interface Outcome {
  result: boolean;
}
