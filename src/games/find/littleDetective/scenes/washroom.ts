/*
 * Draws a washroom with a locked door and a dusty hydrant, and sets it up for LDLevel3GameLogic.
 * The door is built first and changed before it joins the scene, because it has to turn about one
 * edge; the other pieces are placed as they are listed.
 */
import drop from '~icons/fluent-emoji-flat/droplet?raw';
import { ink, tone, white } from '../../../../art/drawing/palette';
import { disc, faded, line, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { man } from '../../../../art/figures/cast/man';
import { assign, component, type Node, node, ref } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { shelf, tileFloor, times, wall } from '../../common/scenes/furniture';
import { person, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel3GameLogic } from '../rules/LDLevel3GameLogic';
import { doorFrame, doorLeaf, miniPad } from './doors';
import { button, drawn, handle, says, scene, writing, zone } from './parts';

const door = drawn('washroom door', 210, 400, () => [doorLeaf(tone.sky), miniPad(10, 170)]);
/**
 * Later shapes cover earlier ones, so the blobs and specks must stay after the strokes they lie
 * on. The seven blobs have their centres between x 48 and 153 and alternate between y 108 and 134,
 * which keeps them over the white panel.
 */
const hydrant = drawn('hydrant', 200, 200, () => [
  rect(0, 8, 200, 198, 16, tone.berry.lip),
  rect(0, 0, 200, 196, 16, tone.berry.base),
  rect(18, 62, 164, 116, 10, white),
  line('M44 100v40M74 100q22 0 0 40h14M112 100h16v40M150 100v40', ink, 8),
  times(7, (i) => disc(48 + ((i * 35) % 112), 108 + (i % 2) * 26, 27, i % 2 ? '#B7A999' : '#C8BBAB')),
  times(9, (i) => disc(40 + i * 15, 96 + ((i * 23) % 52), 3, '#8F8171')),
]);
const sweat = drawn('sweat', 100, 100, () => [disc(50, 56, 36, white, faded(0.7)), placed(drop, 50, 50, 84)]);

export function washroomScene(): Node {
  // The door is 210 wide, so taking its right edge as the anchor and adding 105 to x leaves it
  // where it was: 520 becomes 625. The sign is offset by -105 from that edge, which puts it back
  // over the middle of the door.
  const leaf = standing('door', door, 520, 790, [node('sign', { x: -105 }, [writing('WC', 76, 108, tone.sky.deep)])]);
  // It hangs on its right edge.
  assign(leaf, { anchorX: 1, x: leaf.x + 105 });
  // The zone 'xsfBox' covers the white panel of the hydrant: the hydrant's top is at 440 - 200 =
  // 240, and the panel's middle is 62 + 58 further down, at 360.
  return scene(
    {
      name: 'washroom',
      logic: component(LDLevel3GameLogic, {
        hz: ref('hz'),
        string_1: '3927',
        string_2: '密码写在消防栓上\n灰太厚，沾点水看看',
        dryNote: '汗珠用完了，没记住？\n点右上角重来',
      }),
      // The door frame uses the same 520 and 790 as the door itself. The small shelf is centred on
      // 270 + 58 = 328, where the paper roll stands.
      room: () => [
        wall(tone.teal, 790, 'tiles'),
        ceiling(tone.teal),
        tileFloor(790, tone.teal),
        doorFrame(520, 790),
        shelf(270, 690, 116),
        shelf(430, 330, 280),
      ],
      cards: [[150], [50]],
    },
    [
      prop('lotion-bottle', 490, 332, 0.9),
      prop('soap', 570, 332, 0.7),
      prop('potted-plant', 655, 332, 0.8),
      leaf,
      prop('bucket', 685, 850, 1),
      standing('xfs', hydrant, 140, 440, [writing('消防栓', 40, 68, white)]),
      zone('xsfBox', 140, 360, 164, 116),
      person('ren', man, 120, 900, 'jinzhang'),
      button(handle('zj', prop('roll-of-paper', 328, 692)), 'clickZj'),
      says('急得我直冒汗！\n密码是多少？', 110, 600, 0.1),
      standing('hz', sweat, 222, 715),
    ],
  );
}
