/*
 * Dresses a tangle of loops for play: picks a scene by level number, builds backdrop, frame and
 * owner from it, and leaves the loops and the captive to the shared tangle builder. The frame
 * takes its colours from the scene too.
 */
import { cat, dog, fox, girl, hamster, koala, oldWoman, rabbit } from '../../../art/figures/cast';
import { landscape } from '../../../art/scenery/beyond';
import { component, Figure, type Node, node, pictureNode } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { Bystander } from '../common/loops/Bystander';
import type { Tangle } from '../common/loops/tangle';
import { tangleLevel } from '../common/loops/tangleLevel';
import { buttonPicture, floorY, framePicture } from './art';

const scenes = [
  ['room', '#DDF1FB', 'berry', cat, oldWoman],
  ['shop', '#FFF3D6', 'teal', dog, girl],
  ['park', '#FDE6EE', 'grape', koala, oldWoman],
  ['room', '#E2F6E4', 'sky', fox, girl],
  ['night', '#FFF3D6', 'orange', rabbit, oldWoman],
  ['shop', '#E9E4FB', 'navy', hamster, girl],
] as const;

export function handKnotLevel(tangle: Tangle, number: number): Node {
  // 210401 takes the first scene, and a seventh level would begin again with it. A number below
  // 210401 could give a negative index and fail.
  const [place, cloth, sleeve, captive, owner] = scenes[(number - 210401) % scenes.length];
  const scenery = [
    backdrop(landscape(place, number % 3)),
    pictureNode('frame', framePicture(cloth, sleeve)),
    node('owner', { x: -240, y: floorY - 30, scale: 1.3 }, [component(Figure, { data: owner }), component(Bystander)]),
  ];
  return tangleLevel(tangle, { scenery, captive, scale: 2, floorY, spriteH: 20, core: 48, knob: buttonPicture });
}
