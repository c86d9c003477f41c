import { stars } from '../../../../art/effects';
import { inkSoft } from '../../../../art/palette';
import { plaque } from '../../../../art/panels';
import { component, Figure, type FigureData, label, node, type Pieces, pictureNode } from '../../../../engine';
import { effectPool } from '../../../../kits/EffectPool';
import { badge, missMark } from './art';
import { Onlooker } from './Onlooker';

/** What the rules of all fault-finding levels look for below their node, but for the cells; it lies above those. */
export function taskBar(onlooker: FigureData, letters = 42): Pieces {
  const [x, y] = [54, 433];
  return [
    pictureNode('bar', plaque(594, 112), { x, y }),
    pictureNode('badge', badge, { x: -298, y }),
    node('onlooker', { x: -300, y: y - 54, scale: 0.84 }, [
      component(Onlooker),
      node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data: onlooker })]),
    ]),
    node('levelTitle', { x, y: y + 22 }, [label('', letters)]),
    node('timeTitle', { x: x - 160, y: y - 29 }, [label('', 29, { color: inkSoft })]),
    node('wrongTitle', { x: x + 130, y: y - 29 }, [label('', 29, { color: inkSoft })]),
    effectPool(stars),
    pictureNode('wrong', missMark, { y: -40, scale: 0 }),
  ];
}
