/*
 * Launches Chromium through Playwright, with WebGL drawn in software and sound allowed to play
 * without a touch.
 */
import { type Browser, chromium } from 'playwright-core';
import { findChromium } from './findChromium.mjs';

/** A browser that also draws WebGL where there is no graphics card. */
export async function openBrowser(): Promise<Browser> {
  // Playwright's own path is the last candidate: CHROME_PATH wins, then come PATH and the system's
  // usual places.
  const executablePath = findChromium(chromium.executablePath());
  if (!executablePath) throw new Error('No Chromium found. `npm test` installs one, or name yours by CHROME_PATH.');
  return chromium.launch({
    executablePath,
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--autoplay-policy=no-user-gesture-required',
    ],
  });
}
