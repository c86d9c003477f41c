/** What the lens and its targets announce. */
export const LensEvent = {
  scannerMove: 'scannerMove',
  FindFlaw: 'FindFlaw',
  FindFlawWrong: 'FindFlawWrong',
} as const;

/** How far from the focus a target is met. */
export const reach = 60;
/** Targets lie so far apart that the lens meets one at a time. */
export const apart = 2 * reach;

export interface Flaw {
  price: number;
  dialogIndex: number;
  animName: string;
}

export const targetName = (index: number) => `target${index}`;

/** The word of a solution that passes over a target; a tiny one gets its double tap too. */
export const passOver = (index: number, tiny?: boolean) => `${index}${tiny ? '!' : ''}`;
