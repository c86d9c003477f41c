/*
 * Builds every window without a browser and checks its layout and its parts. The registry and the
 * first bundle are loaded before any test runs; then the game is started and given a current
 * level, which windows may read. Each test shows its window twice and measures the node tree for
 * texts that outgrow their boxes, keys that overlap and keys cut off by the screen. Errors written
 * to the console gather in one list, emptied at the start of each test.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { GamingData } from '../src/core/app/GamingData';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { importBundle, Label, Mask, type Node, type Rect, stage } from '../src/engine';
import { isOnKey } from '../src/engine/keys';
import type { Com } from '../src/gui';
import { registerAll } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';
import { names, samples } from './windowSamples';

const errors: unknown[] = [];

registerAll();
await importBundle('bundle1');

beforeAll(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation((...words) => void errors.push(words));
  startAnew();
  stage.run(0.5);
  const kind = GameTypeDef.RiverChallenge;
  Object.assign(GamingData, { curGameType: kind, curGameLevel: 1, curGameLevelConfig: findLevel(1, kind)!.levelCfg });
}, 60000);

/** Texts in sight that are larger than their boxes. */
function overfull(at: Node): string[] {
  const own = at.get(Label);
  const { width = 0, height = 0 } = at.parent ?? {};
  // Allows 2 units in width and some empty line space in height: a text 40 high passes in a box of
  // 34, since 0.85 × 40 = 34, but one of 41 fails.
  const isTooLarge = own?.text && (at.width > width + 2 || 0.85 * at.height > height);
  const here = isTooLarge ? [`${own.text}: ${at.width} × ${at.height} in ${width} × ${height}`] : [];
  return [...here, ...at.children.filter(({ active }) => active).flatMap(overfull)];
}

/** Its size is negative where they don't meet. */
function common(a: Rect, b: Rect): Rect {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  const [right, top] = [Math.min(a.x + a.width, b.x + b.width), Math.min(a.y + a.height, b.y + b.height)];
  // Boxes from 0 to 10 and from 15 to 25 give x = 15 and width = 10 - 15 = -5.
  return { x, y, width: right - x, height: top - y };
}
const everywhere: Rect = { x: -9999, y: -9999, width: 19998, height: 19998 };
const screen = (): Rect => ({ x: stage.left, y: stage.bottom, width: stage.width, height: stage.height });
/** All keys that show, each with what a list's mask leaves of it. */
function keysOf(at: Node, sight: Rect): { name: string; box: Rect }[] {
  if (!at.active) return [];
  const box = common(at.worldBox(), sight);
  // The search ends at a key, so nodes inside it are not counted as keys that overlap it.
  if (isOnKey(at)) return [{ name: at.name, box }];
  return at.children.flatMap((child) => keysOf(child, at.get(Mask)?.enabled ? box : sight));
}
/** Keys that lie over each other. */
function overlaid(window: Node): string[] {
  const keys = keysOf(window, screen());
  return keys.flatMap((one, i) =>
    keys.slice(i + 1).flatMap((other) => {
      const { width, height } = common(one.box, other.box);
      // Both sides are tested, since two negative ones would multiply to a positive area. Keys
      // that merely touch have a side of 0 and pass.
      return width > 0 && height > 0 ? [`${one.name} and ${other.name}: ${width} × ${height}`] : [];
    }),
  );
}

test.each(names)('%s is built, shown, hidden and shown again', (name) => {
  errors.length = 0;
  const url = UIDef.Urls.UI[name];
  const window = UIWind.get(url);
  expect(window).not.toBeNull();
  const onShown = vi.fn();
  for (let time = 1; time <= 2; time++) {
    // Hiding comes first in both rounds, so the first also covers hiding a window that has not
    // been shown by this test.
    UIWind.hide(url);
    stage.run(0.2);
    UIWind.show(url, samples[name], onShown);
    stage.run(0.4);
    expect([window!.isShowing, onShown.mock.calls.length]).toEqual([true, time]);
    expect(overfull(window!.node)).toEqual([]);
    expect(overlaid(window!.node)).toEqual([]);
    // Masks cut both lists alike, so a key half scrolled out of a list passes, while one that
    // reaches past the screen's edge differs and fails.
    expect(keysOf(window!.node, screen()), 'whole keys').toEqual(keysOf(window!.node, everywhere));
  }
  UIWind.hide(url);
  const { ui, needFindElement } = window as unknown as { ui: object; needFindElement?: Map<string, unknown> };
  // expect.anything() refuses null and undefined, so each part the window asks for must really
  // have been found.
  for (const part of needFindElement?.keys() ?? []) expect(window, part).toHaveProperty(part, expect.anything());
  expect(ui).toBe((window!.contentPane as Com).ui);
  expect(errors).toEqual([]);
});
