/*
 * Lays out a plaque with a hollow and an empty place node for each unit, in one row or two, and
 * returns the places for the scene to pass on.
 */
import collision from '~icons/fluent-emoji-flat/collision?raw';
import { disc, drawing } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import { plaque } from '../../../../art/panels/panels';
import { type Node, node, pictureNode } from '../../../../engine';

const hollow = () =>
  drawing('twoPersonGame hollow', [-20, -20, 40, 40], () => disc(0, 0, 19, '#DFC9A0') + disc(0, 2, 17, '#F3E4C8'));

/** A bead for each unit, under the scene; the last one is the bang. */
export function beads(amount: number): { board: Node; places: Node[]; markSize: number } {
  // Up to 13 units share a row. With 14 there are 2 rows of 7; the step is 66, so x runs from -198
  // to 198 and the rows lie at 25 and -25.
  const rows = amount > 13 ? 2 : 1;
  const across = Math.ceil(amount / rows);
  const step = Math.min(66, 650 / across);
  const places = Array.from({ length: amount }, (_, i) =>
    node('bead', { x: ((i % across) - (across - 1) / 2) * step, y: ((rows - 1) / 2 - Math.floor(i / across)) * 50 }),
  );
  const under = places.map(({ x, y }, i) =>
    pictureNode('hollow', i === amount - 1 ? emoji('collision', collision, 68) : hollow(), { x, y }),
  );
  const board = pictureNode('beads', plaque(across * step + 40, 26 + 50 * rows), { y: -310, zIndex: 10 }, [
    under,
    places,
  ]);
  return { board, places, markSize: 38 };
}
