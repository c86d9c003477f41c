/**
 * Draws again and again until something comes of it. After `most` tries it names the plan: without that a maker whose plan
 * can't be met would be busy for ever, and say nothing.
 */
export function drawUntil<T>(plan: unknown, most: number, draw: () => T | undefined): T {
  for (let tries = 0; tries < most; tries++) {
    const found = draw();
    if (found !== undefined) return found;
  }
  throw new Error(`Nothing came of this plan in ${most} tries: ${JSON.stringify(plan)}`);
}
