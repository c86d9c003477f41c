/*
 * Opens each window in turn over one running level, takes its picture and hides it again. The
 * browser is started inside the test, so the finally block has to close it even when a check
 * fails.
 */
import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { Player } from './player';
import type * as Windows from './windows';

/** A picture of each window is kept here, to be looked at. */
const folder = '.cache/windows';

test('every window opens over a running level', async () => {
  mkdirSync(folder, { recursive: true });
  const { player, stop } = await Player.start<typeof Windows>('windows.ts');
  try {
    await player.open('?type=52&level=3');
    await player.see('btnReplay');
    for (const name of await player.ask((inside) => inside.names)) {
      await player.ask((inside, which) => inside.show(which), name);
      await player.page.screenshot({ path: `${folder}/${name}.png` });
      // The name stands on both sides so that a failure tells which window caused the errors.
      expect([name, ...player.errors]).toEqual([name]);
      await player.ask((inside, which) => inside.hide(which), name);
    }
  } finally {
    await stop();
  }
});
