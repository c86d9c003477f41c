/*
 * Gathers the prefabs and the opponents' portraits of the arithmetic game under the paths by which
 * they are asked for. Importing it also has an effect: it registers a callback with GameData_Mgr
 * that puts the grade and question tables into KouSuan_Data.
 */
import type { BundleContent, Picture, Prefab } from '../../engine';
import { assign } from '../../engine';
import { GameData_Mgr } from '../../store/mgr/GameData_Mgr';
import { portrait } from './art';
import { gradePrefab } from './Grade_One';
import { gamePrefab } from './gamePrefab';
import { keyPrefab } from './Key_One';
import { KouSuan_Data } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';
import { duelPrefab } from './PK_One';
import { questionPrefab } from './Question_One';
import { resultPrefabs } from './results';
import { mainPrefab } from './Scene_Main_KouSuan';
import { faceSize, matchingPrefab } from './Scene_Matching_KouSuan';
import { grades, questionTypes } from './tables';

const prefabs: readonly Prefab[] = [
  mainPrefab,
  matchingPrefab,
  gamePrefab,
  ...resultPrefabs,
  gradePrefab,
  duelPrefab,
  keyPrefab,
  questionPrefab,
];

/** The opponents' portraits, as each screen wants them. */
const sizes = { game: 84, matching: faceSize, success: 100 };
/**
 * Three folders with four portraits each, such as images/head_Icon/game/2 at size 84. The scenes
 * name them without the leading images/.
 */
const portraits: Record<string, Picture> = Object.fromEntries(
  Object.entries(sizes).flatMap(([folder, size]) =>
    [1, 2, 3, 4].map((id) => [`images/head_Icon/${folder}/${id}`, portrait(id, size)]),
  ),
);

GameData_Mgr.Instance.add(() => {
  // The tables go in first, so init_Data already finds them in KouSuan_Data.
  assign(KouSuan_Data.Instance, { _Arr_Grade_Data: grades, _Arr_Question_Data: questionTypes });
  KouSuan_Mgr.Instance.init_Data();
});

/** Mental arithmetic, alone or against somebody. */
export default {
  prefab: Object.fromEntries(prefabs.map((prefab) => [`prefab/${prefab.name}`, prefab])),
  picture: portraits,
} satisfies BundleContent;
