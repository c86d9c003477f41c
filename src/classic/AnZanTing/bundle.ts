/*
 * Gathers the prefabs, pictures and the sound of the game under the paths by which they are looked
 * up, and exports them as one bundle. Importing it also registers the loading of the progress with
 * GameData_Mgr.
 */
import { effect } from '../../art/sound/sounds';
import type { BundleContent, Picture, Prefab } from '../../engine';
import { GameData_Mgr } from '../../store/mgr/GameData_Mgr';
import { AnZanTing_Data } from './AnZanTing_Data';
import { digitPicture, levelPrefab } from './AnZanTing_Level_One';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';
import { gamePrefabs } from './gamePrefabs';
import { cardPictures, halfPictures, shapePictures } from './pictures';
import { resultPrefabs } from './results';
import { selectPrefab } from './Scene_Select_Level_AnZanTing';

const folder = 'AnZanTing';
/**
 * Their names become the last part of the paths below, so two of the same name would leave just
 * the later one.
 */
const scenes: readonly Prefab[] = [selectPrefab, ...gamePrefabs, ...resultPrefabs];

/**
 * Picture '3.1' of 'Mode_2' becomes images/AnZanTing/Mode_2/3.1. The scenes ask for
 * AnZanTing/Mode_2/3.1, so folder and names have to agree with theirs.
 */
const within = (path: string, pictures: Record<string, Picture>) =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`images/${folder}/${path}/${name}`, picture]));

GameData_Mgr.Instance.add(() => AnZanTing_Mgr.Instance.init_Data());

/** Stopping a picture at the right moment. */
export default {
  prefab: {
    ...Object.fromEntries(scenes.map((prefab) => [`prefab/game/${folder}/${prefab.name}`, prefab])),
    [`prefab/components/${folder}/${levelPrefab.name}`]: levelPrefab,
  },
  picture: {
    ...within('Mode_1', shapePictures()),
    ...within('Mode_2', cardPictures()),
    ...within('Mode_3', halfPictures()),
    ...within('num', Object.fromEntries([...'0123456789'].map((digit) => [digit, digitPicture(digit)]))),
  },
  sound: { [`audio/${AnZanTing_Data.Instance.Sound.ZanTing}`]: effect('ZanTing')! },
} satisfies BundleContent;
