/*
 * Drives bundles, loads and callbacks by hand on a stage that is reset before each test, and keeps
 * what comes back in a local `log`. Answers that have to wait are given out by `stage.step()`, so
 * the place of a step between two checks decides what may already be in the log.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addBundle, type BundleContent, loadBundle, registerBundle, stage } from './index';
import { runtime } from './runtime';

beforeEach(() => stage.reset());

test('a load answers within the call exactly when the asset is in memory, and a missing one answers too', () => {
  const bundle = addBundle('loads', { json: { here: 1 } });
  const log: string[] = [];
  const load = (path: string) => bundle.load(path, 'json', (error, asset) => log.push(asset?.path ?? error!.message));
  load('here');
  load('gone');
  // Both answers still wait here; the step gives them in order of asking. It also puts `here` in
  // memory, so the third load needs no step.
  expect(log).toEqual([]);
  stage.step();
  load('here');
  expect(log).toEqual(['here', '"loads://gone" (json) doesn\'t exist.', 'here']);
});

test('a bundle that fails answers everybody, whatever is wrong with it, and may be asked for again', async () => {
  const sources: (() => Promise<{ default: BundleContent }>)[] = [
    () => Promise.reject(new Error('no network')),
    () => Promise.resolve({} as { default: BundleContent }),
    () => Promise.resolve({ default: {} }),
  ];
  registerBundle('shaky', () => sources.shift()!());
  const log: string[] = [];
  const ask = () => loadBundle('shaky', (error, bundle) => log.push(bundle?.name ?? error!.name));
  for (let i = 0; i < 3; i++) {
    ask();
    // Joins the import under way: two answers use up one source, so three sources serve four
    // questions.
    if (!i) ask();
    await vi.waitFor(() => {
      // The import settles outside the stage and only queues its answers; without a step inside
      // the wait they would never come.
      stage.step();
      expect(log).toHaveLength(2 + i);
    });
  }
  // The second module has no `default`, so building the bundle throws the TypeError. Each failure
  // clears the waiting list, which lets the next question import again.
  expect(log).toEqual(['Error', 'Error', 'TypeError', 'shaky']);
});

test('what throws is told, and all others run on', () => {
  const { onError } = runtime;
  const log: unknown[] = [];
  runtime.onError = (error) => log.push((error as Error).message);
  const fail = (where: string) => () => {
    throw new Error(where);
  };
  stage.defer(fail('deferred'));
  stage.answer(fail('answer'));
  stage.after(0, fail('timer'), stage.root);
  stage.after(0, () => log.push('next timer'), stage.root);
  stage.run(0.1);
  // Put back before the check, so that a failed check can't leave this handler to later tests.
  runtime.onError = onError;
  expect(log).toEqual(['deferred', 'answer', 'timer', 'next timer']);
});
