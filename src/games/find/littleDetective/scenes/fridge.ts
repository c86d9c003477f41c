/*
 * Builds the kitchen scene for LDLevel6GameLogic. The cat, the cook and the fridge are present in
 * several forms, and the rules move between them by name with show and hide. List order matters:
 * the first note comes before the cat that sits on it, and the fish comes last, above the rest.
 * The string 5209 given to the rules is both the code and the first card's text.
 */
import cake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import leg from '~icons/fluent-emoji-flat/poultry-leg?raw';
import melon from '~icons/fluent-emoji-flat/watermelon?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { blond } from '../../../../art/figures/cast/blond';
import { wholeCat } from '../../../../art/figures/cast/wholeCat';
import { assign, component, type Node, node, pictureNode } from '../../../../engine';
import { cupboard, shelf, soft, tileFloor, wall, wallCupboards } from '../../common/scenes/furniture';
import { person, pictureOf, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel6GameLogic } from '../rules/LDLevel6GameLogic';
import { miniPad } from './doors';
import { button, drawn, handle, hidden, note, says, scene } from './parts';

/**
 * Shared by the shut and the open fridge, so the outline stays put when one replaces the other.
 */
const shell = () => [oval(110, 470, 130, 13, ink, faded(0.14)), rect(0, 0, 220, 470, 26, tone.teal.lip)];
const shut = drawn('fridge', 220, 470, () => [
  shell(),
  rect(0, 0, 220, 160, 26, soft(tone.teal).base) + rect(0, 168, 220, 288, 26, soft(tone.teal).base),
  line('M28 80v50M28 204v80', white, 12),
  miniPad(120, 200),
]);
const open = drawn('open fridge', 220, 470, () => [
  shell(),
  rect(14, 14, 192, 436, 16, material.iceHi),
  [cake, leg, melon].map(
    (food, i) => placed(food, 110, 86 + i * 140, 124) + rect(14, 146 + i * 140, 192, 10, 0, material.iceLip),
  ),
]);
const bowl = drawn('bowl', 150, 90, () => [
  area('M20 34h110l18 50q-72 14-146 0z', tone.berry.base),
  oval(75, 34, 56, 16, tone.berry.hi) + oval(75, 36, 46, 10, tone.berry.deep),
  oval(72, 68, 16, 8, white) + area('M84 68l14-9v18z', white),
]);
const drool = drawn('drool', 8, 14, () => area('M4 0q8 12 0 14q-8-2 0-14z', tone.sky.hi));

function cook(name: string, motion: string, hasFish: boolean): Node {
  const made = person(name, blond, 115, 880, motion);
  if (hasFish) {
    const fish = prop('fish', 0, 0, 0.52);
    // The fish becomes a child, so its place is counted from the figure, not from the page.
    made.add(assign(fish, { x: 50, y: 36 }));
  }
  // The name decides the picture: renkoushui and rennayukoushui get the drool, ren and rennayu
  // don't. Renaming a pose can therefore change how it looks.
  if (name.endsWith('koushui')) made.add(pictureNode('drool', pictureOf(drool), { x: 10, y: 58 }));
  return made;
}

/** The note shows under its paws, but no finger gets at it. */
function seated(name: string, motion: string): Node {
  const cat = button(person(name, wholeCat, 375, 895, motion, 1.7));
  // Measured in the cat's own units, so at scale 1.7 the 80 by 34 come to 136 by about 58.
  cat.add(button(node('paws', { size: [80, 34] })));
  return cat;
}

export function fridgeScene(): Node {
  const eating = seated('maochiyu', 'chifan');
  const purr = says('在这儿吃就不走啦！\n要我走？点右上角重来', 0, 0);
  // The bubble belongs to the eating cat, so it appears along with it. 1 / 1.7 undoes the cat's
  // scale and keeps the letters at their usual size.
  eating.add(assign(purr, { x: 0, y: 100, scale: 1 / 1.7 }));
  const fish = handle('touchYu', prop('fish', 220, 840, 1.1), 120);
  // Just the picture is switched off; the wrapper still takes touches. The cook seems to hold the
  // fish until touchYuStart turns this picture on and swaps rennayu for ren.
  hidden(fish.children[0]);
  // The texts '1' and '2' on the notes' buttons reach clickZhiTuan as its second argument and pick
  // the tip.
  return scene(
    {
      name: 'fridge',
      logic: component(LDLevel6GameLogic, { string_1: '5209', string_2: '1号饭盆：在这里开饭\n冰箱密码被猫压住了' }),
      room: () => [
        wall(tone.orange, 760, 'tiles'),
        wallCupboards(tone.orange),
        tileFloor(760, tone.orange),
        shelf(40, 410, 420),
        cupboard(230, 610, 250, 160, tone.sky),
      ],
      cards: [[150], [48]],
    },
    [
      ['jar', 'teapot', 'bread', 'pineapple'].map((id, i) => prop(id, 96 + i * 104, 412, 0.95)),
      prop('basket', 425, 612, 0.9),
      standing('bingxiang', shut, 612, 780),
      hidden(standing('bingxiangkai', open, 612, 780)),
      button(standing('zhituan1', note, 385, 918), 'clickZhiTuan', '1'),
      button(standing('zhituan2', note, 680, 900), 'clickZhiTuan', '2'),
      seated('mao', 'daiji'),
      hidden(eating),
      hidden(person('mao2', wholeCat, 620, 850, 'chifan', 1.5)),
      standing('fanpen', bowl, 550, 900),
      cook('rennayu', 'daiji', true),
      hidden(cook('ren', 'daiji', false)),
      hidden(cook('renkoushui', 'qidai', false)),
      hidden(cook('rennayukoushui', 'qidai', true)),
      says('好饿！记密码的\n纸条去哪儿了？', 100, 580, 0.1),
      fish,
    ],
  );
}
