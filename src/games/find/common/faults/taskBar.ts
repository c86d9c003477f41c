/*
 * Lays out the strip along the top of the screen as one list of pieces, with the labels still
 * empty and the cross at scale 0, so it shows no wording and no miss until those are set during
 * play.
 */
import { inkSoft } from '../../../../art/drawing/palette';
import { stars } from '../../../../art/figures/effects';
import { plaque } from '../../../../art/panels/panels';
import { component, Figure, type FigureData, label, node, type Pieces, pictureNode } from '../../../../engine';
import { effectPool } from '../../../../kits/screen/EffectPool';
import { atEdge } from '../../../../kits/screen/playArea';
import { badge, missMark } from './art';
import { Onlooker } from './Onlooker';

/** What the rules of all fault-finding levels look for below their node, but for the cells; it lies above those. */
export function taskBar(onlooker: FigureData, letters = 44): Pieces {
  const x = 54;
  const below = (distance: number) => atEdge('top', 228 + distance);
  return [
    pictureNode('bar', plaque(594, 116), { x }, [below(0)]),
    pictureNode('badge', badge, { x: -298 }, [below(0)]),
    node('onlooker', { x: -300, scale: 0.84 }, [
      below(54),
      component(Onlooker),
      node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data: onlooker })]),
    ]),
    node('levelTitle', { x }, [below(-22), label('', letters)]),
    node('timeTitle', { x: x - 160 }, [below(31), label('', 30, { color: inkSoft })]),
    node('wrongTitle', { x: x + 130 }, [below(31), label('', 30, { color: inkSoft })]),
    effectPool(stars),
    node('wrong', { x: x + 266, scale: 0 }, [below(31), pictureNode('cross', missMark, { scale: 0.3 })]),
  ];
}
