/*
 * Turns the house plans and the stored cuts into the pictures, prefabs and sounds of one bundle.
 * The pictures are put together once, while the module loads, and keyed by image path; the level
 * data goes into the shared FangWuPinTu_Data through a callback handed to GameData_Mgr. Plans
 * count from 0, while level ids, the keys of levels.json and the image paths count from 1.
 */
import { effect } from '../../art/sound/sounds';
import type { BundleContent, Picture, Prefab } from '../../engine';
import { GameData_Mgr } from '../../store/mgr/GameData_Mgr';
import { housePicture, piecePicture, pieceSide } from './art';
import { boxPrefab } from './Box_One';
import { FangWuPinTu_Data } from './FangWuPinTu_Data';
import { FangWuPinTu_Mgr } from './FangWuPinTu_Mgr';
import { gamePrefab } from './gamePrefab';
import levelFile from './levels.json';
import { type Cut, levelOf, signAt } from './plan';
import { plans } from './plans';
import { piecePrefab } from './Select_One';
import { windowPrefabs } from './windows';

/** Where each piece belongs, by level. */
export const levels = levelFile as Readonly<Record<string, { readonly pieces: readonly Cut[] }>>;

const prefabs: readonly Prefab[] = [gamePrefab, boxPrefab, piecePrefab, ...windowPrefabs];

/** What stands there already shows its part of the house. */
const walls = plans.flatMap((plan, i) =>
  plan.flatMap((line, row) =>
    [...line].flatMap((_, column) => {
      if (signAt(plan, row, column) !== 'W') return [];
      const name = `wall_${row + 1}_${column + 1}`;
      // The name counts rows and columns from 1, the cut's `at` from 0: the W at row 6, column 3
      // of the fifth plan becomes images/level/5/wall_7_4.
      return [
        [`images/level/${i + 1}/${name}`, piecePicture(i + 1, name, { at: [row, column], cells: ['1'] })] as const,
      ];
    }),
  ),
);

const picture: Record<string, Picture> = Object.fromEntries([
  ...walls,
  ...plans.flatMap((plan, i) => {
    const id = i + 1;
    return [
      [`images/tips/${id}`, housePicture(id, plan)],
      [`images/outline/${id}`, housePicture(id, plan, true)],
      ...levels[id].pieces.flatMap((cut, n) => [
        [`images/level/${id}/${n + 1}`, piecePicture(id, n + 1, cut)],
        [`images/level/${id}/side_${n + 1}`, pieceSide(id, n + 1, cut)],
      ]),
    ] as const;
  }),
]);

// The level list is assigned before init_Data is called, so that call finds it in place.
GameData_Mgr.Instance.add(() => {
  FangWuPinTu_Data.Instance._Arr_All_Level_Data = plans.map((plan, i) => levelOf(i + 1, plan, levels[i + 1].pieces));
  FangWuPinTu_Mgr.Instance.init_Data();
});

/** Laying the stones of a house into its plan. */
export default {
  prefab: Object.fromEntries(prefabs.map((prefab) => [`prefab/${prefab.name}`, prefab])),
  picture,
  sound: { 'audio/fangxia': effect('fangxia')!, 'audio/cuowu': effect('cuowu')! },
} satisfies BundleContent;
