/*
 * Builds the bundle of sounds, prefabs and one picture, each under a path that begins with its
 * kind. Short names are first gathered from the recipes, the animal game and the herb shop, then
 * each is paired with its clip. The music is written after the spread of those pairs, so on an
 * equal path the music would win.
 */
import { type BundleContent, type Clip, node, pictureNode, prefab } from '../engine';
import { music } from './music/music';
import { world } from './scenery/worlds';
import { ailments } from './sound/ailments';
import { effect, ownSound, recipes } from './sound/sounds';
import { bulb } from './things/power';

const names = Object.values(recipes).flatMap((recipe) => recipe.names.split(' '));
/**
 * Two clips for each ailment: one called x adds `daiji_x` and `end_x`, which end up under
 * `sound/fillMedicine/`.
 */
const inHerbShop = ['click1', 'end', ...ailments.flatMap((name) => [`daiji_${name}`, `end_${name}`])];
const onAnimalTrack = ['点击', '消除', '胜利', '失败'].map((name) => `saveAnimals/${name}`);
/**
 * The clip is looked up by the name with its folder but without `sound/`; only the key of the
 * bundle has that.
 */
const effects = [...names, ...onAnimalTrack, ...inHerbShop.map((name) => `fillMedicine/${name}`)].map(
  (name) => [`sound/${name}`, effect(name)] as const,
);

/** Takes the touches that would reach the level. */
const blockInput = prefab('blockInput', () => {
  const made = node('blockInput', { size: [3000, 3000], zIndex: 999 });
  made.on('start', () => {}, made);
  return made;
});

/** What nearly every game plays, and the start panel before it. */
export const usualSounds = 'Button click changeScene xuanzhong fangxia shengli complete victory error shibai'
  .split(' ')
  .map((name) => effect(name)!);

/** What all scenes share. */
export const resources: BundleContent = {
  sound: {
    ...(Object.fromEntries(effects) as Record<string, Clip>),
    // A pot that simmers softly under the shop's music.
    'sound/fillMedicine/zhongyi_bgm': ownSound('zhongyi_bgm', 'du', 0, -16),
    'sound/groundbgm': music('menu', 'groundbgm'),
    'sound/saveAnimals/主音乐': music('festive', 'saveAnimals/主音乐'),
    'sound/bgm': music('calm', 'bgm'),
  },
  prefab: { 'prefab/blockInput': blockInput, 'prefab/bulb': prefab('bulb', () => pictureNode('bulb', bulb(true))) },
  picture: { 'sprite/changeSceneUI/bg_1': world('park') },
};
