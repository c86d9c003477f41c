import { vi } from 'vitest';
import { addBundle, type BundleContent, device, memoryStorage, type Node, stage } from '../engine';
import { Ad_Mgr } from './Ad/Ad_Mgr';
import audio from './bundles/audio';
import store from './bundles/store';
import type { GAME_TYPE } from './data/My_Data';
import { My_Data } from './data/My_Data';
import { Asset_Mgr } from './mgr/Asset_Mgr';
import { GameData_Mgr } from './mgr/GameData_Mgr';
import { Res_Mgr } from './mgr/Res_Mgr';

/** For tests: an empty stage on which the scenes of a classic game can open, with what was kept before. */
export function tryClassic(
  type: GAME_TYPE,
  folder: string,
  content: BundleContent,
  kept: Record<string, unknown> = {},
) {
  stage.reset();
  device.storage = memoryStorage(
    Object.fromEntries(Object.entries(kept).map(([key, value]) => [`classic.${key}`, JSON.stringify(value)])),
  );
  for (const output of ['log', 'info'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  Ad_Mgr.Instance._Ad_Buttons_Node = undefined;
  for (const [name, bundle] of Object.entries({ audio, store, images: {}, animations: {}, game: {} }))
    addBundle(name, bundle);
  addBundle(folder, content);
  Asset_Mgr.Instance.Load_Subpackage(() => {});
  Res_Mgr.Instance.Load_AllRes(() => {});
  Res_Mgr.Instance.Load_Game(folder, () => {});
  GameData_Mgr.Instance.init();
  My_Data.Instance._Select_Game_Type = type;
}

/** The nodes of that name that can be seen. */
export const seen = (name: string): Node[] =>
  stage.root.subtree().filter((node) => node.name === name && node.activeInTree);

/** Touches the middle of a node, or of the one of that name that was opened last or is the given one. */
export function tap(target: string | Node, at = -1): void {
  const found = typeof target === 'string' ? seen(target).at(at) : target;
  if (!found) throw new Error(`Nothing to see is named "${target}".`);
  const { x, y, width, height } = found.worldBox();
  // Never the second half of a quick pair.
  stage.touches.clear();
  const finger = stage.finger().down(x + width / 2, y + height / 2);
  stage.run(0.1);
  finger.up();
  stage.run(0.1);
}
