/*
 * Builds the porch scene for LDLevel7GameLogic: a locked door, a dog on a carpet, a woman, a bone
 * and a key. The key is hidden and listed before the carpet, so even once shown it lies beneath it
 * until the carpet slides away. The invisible zones suo and shou are the drop targets for the key
 * and the bone. The door, the dog and the woman are there twice, with the later form hidden until
 * the rules show it.
 */
import bone from '~icons/fluent-emoji-flat/bone?raw';
import { tone } from '../../../../art/drawing/palette';
import { area, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { wholeDog } from '../../../../art/figures/cast/wholeDog';
import { woman } from '../../../../art/figures/cast/woman';
import { assign, component, type Node } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { rail, soft, tileFloor, wall } from '../../common/scenes/furniture';
import { person, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel7GameLogic } from '../rules/LDLevel7GameLogic';
import { doorFrame, doorLeaf } from './doors';
import { button, drawn, handle, hidden, says, scene, writing, zone } from './parts';

const door = drawn('front door', 210, 400, () => doorLeaf(tone.berry));
/**
 * The leaf shrinks to a strip on the right, the side away from the lock, and light fills the rest.
 */
const ajar = drawn('open front door', 210, 400, () => [
  rect(0, 0, 210, 400, 6, tone.sun.hi),
  area('M210 0l-60 24v396l60-20z', soft(tone.berry).base),
]);
const carpet = drawn('carpet', 280, 100, () => [
  area('M30 0h220l30 100H0z', tone.leaf.lip),
  area('M40 10h200l24 80H16z', 'none', `stroke="${tone.sun.hi}" stroke-width="5"`),
]);
/**
 * The bone is drawn 72 across; the 104 box around it gives the finger more room.
 */
const treat = drawn('bone', 104, 104, () => placed(bone, 52, 46, 72));

/**
 * The lock drawn at about 42, 212 on the leaf comes to 537, 592 on the page, and the suo zone is
 * centred close by, at 540, 592. Moving the door means moving the zone and the frame too.
 */
export const porchScene = (): Node =>
  scene(
    {
      name: 'porch',
      logic: component(LDLevel7GameLogic),
      room: () => [
        wall(tone.leaf, 780, 'plain'),
        ceiling(tone.leaf),
        tileFloor(780, tone.cocoa),
        doorFrame(600, 780),
        rail(40, 280, 400),
      ],
      cards: [[48, '小狗赖在地毯上：\n主人手里没骨头，就不走']],
    },
    [
      prop('dress', 120, 440, 1.45),
      prop('coat', 320, 475, 1.75),
      standing('men', door, 600, 780, [writing('302', 56, 108, tone.berry.deep)]),
      hidden(standing('menkai', ajar, 600, 780)),
      zone('suo', 540, 592, 130, 150),
      prop('potted-plant', 415, 790, 1.25),
      hidden(handle('yaoshi', prop('key', 600, 880, 1.1))),
      standing('shuzi', carpet, 585, 895, [writing('出入平安', 34, -14, tone.sun.hi)]),
      button(person('gou', wholeDog, 590, 850, 'daiji', 1.7), 'clickDog'),
      // On its hind legs, towards the hand.
      hidden(assign(person('gou2', wholeDog, 320, 840, 'daiji', 1.6), { scaleX: -1.6, angle: -28 })),
      person('ren', woman, 120, 900, 'daiji'),
      hidden(person('ren2', woman, 120, 900, 'shengli')),
      // Her hand is its middle, and whoever gives it to her gives it to that.
      zone('shou', 190, 810, 320, 380),
      says('密码锁没电了，\n备用钥匙藏哪儿了？', 100, 610, 0.1),
      standing('gutou', treat, 352, 474),
    ],
  );
