/*
 * Picks a place, a captive and a robber by the level's number, sets up the scenery for them, and
 * passes all this with the ropes to tangleLevel, which makes the level. The place also selects the
 * colours and build of the fort.
 */
import { boy, girl, goblin, ogre, panda, pig, rabbit, sheep, tiger, wolf } from '../../../art/figures/cast';
import { world } from '../../../art/scenery/worlds';
import { pot } from '../../../art/things/containers';
import { component, Figure, type Node, node, pictureNode } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { Bystander } from '../common/loops/Bystander';
import type { Tangle } from '../common/loops/tangle';
import { tangleLevel } from '../common/loops/tangleLevel';
import { campfire, type Fort, floorY, fortPicture, knobPicture, pennants } from './art';

/**
 * The keys stay exact, so a scene whose place has no fort here does not compile.
 */
const forts = {
  park: { build: 'boards', wall: ['#FBE3BC', '#F4D5A4', '#D3A570'], ground: ['#98EA93', '#5CC871', '#38AC62'] },
  night: { build: 'stones', wall: ['#DDD6F3', '#CCC4EA', '#B3A9DA'], ground: ['#9F86D8', '#7059B5', '#52409A'] },
  canyon: { build: 'stones', wall: ['#FFF0D6', '#FCE3BE', '#EDC89B'], ground: ['#FBD39B', '#EDB272', '#D18F50'] },
} satisfies Record<string, Fort>;

const scenes = [
  ['park', pig, wolf],
  ['night', girl, ogre],
  ['canyon', panda, tiger],
  ['park', boy, goblin],
  ['night', sheep, wolf],
  ['canyon', rabbit, ogre],
] as const;

export function untieLevel(tangle: Tangle, number: number): Node {
  // 70001 takes the park with the pig and the wolf; a seventh level would start over.
  const [place, captive, robber] = scenes[(number - 70001) % scenes.length];
  // The pot shares the fire's x and stands 86 above it, so the two must be moved together.
  const scenery = [
    backdrop((width, height) => world(place, width, height, number % 2, undefined, pennants)),
    pictureNode('fort', fortPicture(place, forts[place])),
    node('robber', { x: -215, y: floorY - 60, scale: 1.3 }, [
      component(Figure, { data: robber }),
      component(Bystander, { idle: 'qidai', atEscape: 'shibai' }),
    ]),
    pictureNode('fire', campfire, { x: -85, y: floorY - 78 }),
    pictureNode('pot', pot('grape'), { x: -85, y: floorY + 8, scale: 0.7 }),
  ];
  return tangleLevel(tangle, { scenery, captive, scale: 2.6, floorY, spriteH: 26, core: 54, knob: knobPicture });
}
