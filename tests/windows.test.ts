/*
 * Initialises the registered windows outside their usual flow and collects what goes wrong. Packs
 * are loaded and the stage has run before the first window is built.
 */
import { expect, test, vi } from 'vitest';
import { LoadFGUIPackTask } from '../src/core/loading/LoadFGUIPackTask';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { device, importBundle, memoryStorage, stage } from '../src/engine';
import { gameStage } from '../src/start/gameStage';
import { registerAll } from '../src/start/registry';

registerAll();
await importBundle('bundle1');

test('every window finds the parts that it names', () => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  // Errors are recorded instead of printed, so that one logged without being thrown still fails
  // the test at the end.
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  device.storage = memoryStorage();
  stage.root.add(gameStage({ isDebug: true, showLog: true }));
  for (const pack of Object.values(UIDef.Pack)) new LoadFGUIPackTask(pack).execute();
  stage.run(1);
  // Addresses without a window are dropped, so the count below guards against an empty list that
  // would pass.
  const windows = Object.values(UIDef.Urls.UI).flatMap((url) => UIWind.get(url) ?? []);
  expect(windows.length).toBeGreaterThan(30);
  const broken = windows.flatMap((window) => {
    try {
      // Windows that are ready already aren't initialised twice.
      if (!window.isReady) window.onInit();
      return window.contentPane ? [] : [`${window.url}: no content`];
    } catch (error) {
      return [`${window.url}: ${error}`];
    }
  });
  expect(broken).toEqual([]);
  expect(told.mock.calls).toEqual([]);
});
