/** A source of numbers in [0, 1). */
export type Random = () => number;

/** A source that gives the same row for the same seed. */
export function seeded(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** One seed from several names and numbers. */
export function seedOf(...parts: (string | number)[]): number {
  let hash = 2166136261;
  for (const sign of parts.join('|')) hash = Math.imul(hash ^ sign.codePointAt(0)!, 16777619);
  return hash >>> 0;
}
