export const RingEvent = {
  checkNodeConnect: 'checkNodeConnect',
  onCollisionEnter: 'onCollisionEnter',
  onCollisionExit: 'onCollisionExit',
  RingMoveOut: 'RingMoveOut',
} as const;

/** The tag of the colliders that hold rings. */
export const holdTag = 2;
