/** Where each level's random numbers come from; tests put a source here that gives the same ones again. */
export const levelSeed = { next: (): number => Math.floor(Math.random() * 2 ** 32) };
