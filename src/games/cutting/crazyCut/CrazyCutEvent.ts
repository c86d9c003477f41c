export const CrazyCutEvent = {
  /** The first touch has started the belt. */
  BeginScene: 'CrazyCutBeginScene',
  /** An item has come within the knife's reach, or left it. */
  InThing: 'CrazyCutInThing',
  OutThing: 'CrazyCutOutThing',
} as const;
