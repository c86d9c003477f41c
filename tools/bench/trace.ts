/*
 * Runs an action under the browser's tracing, then reads the page's user-timing marks back: each
 * "change …" mark opens an entry, and frames that end after it raise its time to the longest.
 */
import type { Browser, Page } from 'playwright-core';

export interface Slow {
  name: string;
  /** Milliseconds that the page's thread has worked. */
  time: number;
}

/** The longest frame after each mark "change …" that the page makes meanwhile. */
export async function longestFrames(browser: Browser, page: Page, go: () => Promise<unknown>): Promise<Slow[]> {
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  let trace: Buffer;
  try {
    await go();
  } finally {
    trace = await browser.stopTracing();
  }
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: { name: string; ts: number; tts: number }[] };
  const slow: Slow[] = [];
  let begun = 0;
  // Order comes from ts, durations from tts, in microseconds: 5000 to 9000 makes 4 ms.
  for (const { name, tts } of traceEvents.sort((a, b) => a.ts - b.ts)) {
    if (name.startsWith('change ')) slow.push({ name: name.slice('change '.length), time: 0 });
    else if (name === 'frame') begun = tts;
    else if (name === 'frame done' && slow.length)
      slow.at(-1)!.time = Math.max(slow.at(-1)!.time, (tts - begun) / 1000);
  }
  return slow;
}
