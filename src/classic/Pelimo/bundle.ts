/*
 * Gathers the game's prefabs, figures, pictures, sounds and level file into one object, keyed by
 * the paths under which they are loaded. The order of the four map looks matters: each is numbered
 * by its place, from 1, and the scene asks for a map by the selected level index. Each role's
 * picture is the head part of its figure.
 */
import { music } from '../../art/music/music';
import { effect } from '../../art/sound/sounds';
import type { BundleContent, Clip, FigureData, Picture, Prefab } from '../../engine';
import { gridPrefab } from './Grid_One_Pelimo';
import { levelFile } from './levelFile';
import { livingRoom } from './maps/livingRoom';
import { mapPrefab } from './maps/mapPrefab';
import { market } from './maps/market';
import { park } from './maps/park';
import { school } from './maps/school';
import { Pelimo_Data } from './Pelimo_Data';
import { spotPrefab } from './Pos_One_Pelimo';
import { rolePrefab } from './Role_One_Pelimo';
import { figures } from './roles';
import { scenePrefab } from './scenePrefab';
import { windowPrefabs } from './windows';

/**
 * The background music is split off because it is made by music, while every other name in Sound
 * goes through effect.
 */
const { Bgm, ...effects } = Pelimo_Data.Sound;

const all = <T>(entries: readonly (readonly [path: string, content: T])[]): Record<string, T> =>
  Object.fromEntries(entries);
/**
 * The key ends in the prefab's own name, so the spot becomes prefab/components/Pos_One_Pelimo.
 */
const prefabs = (folder: string, list: readonly Prefab[]) =>
  all(list.map((prefab) => [`prefab/${folder}/${prefab.name}`, prefab]));

/** Hide-and-seek. */
export default {
  prefab: {
    ...prefabs('scene', [scenePrefab]),
    ...prefabs(
      'map',
      [livingRoom, school, park, market].map((look, i) => mapPrefab(i + 1, look)),
    ),
    ...prefabs('components', [gridPrefab, spotPrefab, rolePrefab]),
    ...prefabs('ui', windowPrefabs),
  },
  figure: all(
    Object.entries(figures).map(([id, figure]): [string, FigureData] => [`animations/role/${id}_ske`, figure]),
  ),
  picture: all(
    Object.entries(figures).map(([id, figure]): [string, Picture] => [
      `images/role/${id}`,
      figure.parts.find(({ name }) => name === 'head')!.picture,
    ]),
  ),
  sound: {
    ...all(Object.values(effects).map((name): [string, Clip] => [`audio/${name}`, effect(name)!])),
    'audio/Heart': effect('Heart')!,
    [`audio/${Bgm}`]: music('classic', 'hide-and-seek'),
  },
  json: { 'json/Level': levelFile },
} satisfies BundleContent;
