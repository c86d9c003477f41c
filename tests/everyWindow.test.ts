import { beforeAll, expect, test, vi } from 'vitest';
import { GamingData } from '../src/core/app/GamingData';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { importBundle, Label, type Node, stage } from '../src/engine';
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
  const isTooLarge = own?.text && (at.width > width + 2 || 0.85 * at.height > height);
  const here = isTooLarge ? [`${own.text}: ${at.width} × ${at.height} in ${width} × ${height}`] : [];
  return [...here, ...at.children.filter(({ active }) => active).flatMap(overfull)];
}

test.each(names)('%s is built, shown, hidden and shown again', (name) => {
  errors.length = 0;
  const url = UIDef.Urls.UI[name];
  const window = UIWind.get(url);
  expect(window).not.toBeNull();
  const onShown = vi.fn();
  for (let time = 1; time <= 2; time++) {
    UIWind.hide(url);
    stage.run(0.2);
    UIWind.show(url, samples[name], onShown);
    stage.run(0.4);
    expect([window!.isShowing, onShown.mock.calls.length]).toEqual([true, time]);
    expect(overfull(window!.node)).toEqual([]);
  }
  UIWind.hide(url);
  const { ui, needFindElement } = window as unknown as { ui: object; needFindElement?: Map<string, unknown> };
  for (const part of needFindElement?.keys() ?? []) expect(window, part).toHaveProperty(part, expect.anything());
  expect(ui).toBe((window!.contentPane as Com).ui);
  expect(errors).toEqual([]);
});
