/*
 * Builds the node tree of a level from its record. The plots start as single cells on their
 * numbers, while the full shapes of the solution go into an inactive answer node. The level number
 * shifts the tones and picks the season and one of the onlookers. The game logic looks its nodes
 * up as gamgNode, numNode and touchNode, so these names have to agree with it.
 */
import { tone } from '../../../art/drawing/palette';
import { cow } from '../../../art/figures/cast/cow';
import { farmer } from '../../../art/figures/cast/farmer';
import { horse } from '../../../art/figures/cast/horse';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { sheep } from '../../../art/figures/cast/sheep';
import { asBoard } from '../../../art/scenery/behind';
import { component, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { guideHand } from '../../../kits/screen/GuideHand';
import { outdoorLevel, seasonOf } from '../common/table/Table';
import {
  bedPicture,
  fieldPicture,
  flowerTones,
  grassPicture,
  numberDisc,
  plantPicture,
  plotPicture,
  plotTones,
} from './art';
import { FlowerShow } from './FlowerShow';
import { PavingFillGameLogic } from './PavingFillGameLogic';
import { PFMapLogic } from './PFMapLogic';
import { PFScaleLogic } from './PFScaleLogic';
import { cellsOf, layoutOf, type PavingFillLevel, type Plot, pitch } from './things';

/** They wait for the grass. */
const eaters = [pig, sheep, rabbit, cow, horse];

/** Room above the field for those who wait for the grass. */
const verge = 150;

export function pavingFillLevel(level: PavingFillLevel, number: number): Node {
  const { line, row, plots, signs = [], flowers } = level;
  const layout = layoutOf(level);
  const [width, height] = layout.size;
  // In level 3, plot 6 gets tone 9 % 8 = 1, which is 'sky'.
  const toneOf = (i: number) => plotTones[(i + number) % plotTones.length];
  /** The flowers of a plot, where the lawns make up a picture. */
  const bloomOf = ([x, y]: Plot) => flowers && flowerTones[flowers[x][y]];
  // On a board with flowers the cell of the number speaks for the whole plot, which works because
  // the maker lets no plot lie across two colours. A '.' there has no flower tone and gives
  // 'leaf'.
  const grownOf = (i: number) => (flowers ? (bloomOf(plots[i]) ?? 'leaf') : toneOf(i));
  const grassOf = (i: number) => {
    const bloom = bloomOf(plots[i]);
    return bloom ? bedPicture(bloom) : grassPicture(grownOf(i));
  };
  const cornersOf = ([x, y, farX, farY]: Plot) => [layout.middleOf({ x, y }), layout.middleOf({ x: farX, y: farY })];
  // The component learns the area but not the far corner, so any free rectangle of that many cells
  // counts as whole.
  const rectangles = plots.map((plot, i) =>
    pictureNode('plot', plotPicture(toneOf(i), 0, 0), cornersOf(plot)[0], [
      component(PFScaleLogic, {
        maxArea: cellsOf(plot).length,
        lineRow: { x: plot[0], y: plot[1] },
        grassNode: prefab('grassNode', () => pictureNode('grassNode', grassOf(i))),
        tone: toneOf(i),
        grownTone: grownOf(i),
      }),
    ]),
  );
  const answer = plots.map((plot, i) => {
    const [a, b] = cornersOf(plot);
    const picture = plotPicture(grownOf(i), plot[2] - plot[0], plot[3] - plot[1]);
    return pictureNode('plot', picture, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  });
  // Cells without a number get a node too. The game logic reads the index under the finger as line
  // * row + column, so a missing or reordered cell would shift those after it.
  const cells = layout.cells.map((cell) => {
    const i = plots.findIndex(([x, y]) => x === cell.x && y === cell.y);
    return node('cell', { ...layout.middleOf(cell), size: [pitch, pitch] }, [
      i >= 0 &&
        pictureNode('number', numberDisc(toneOf(i)), { y: 3 }, [
          signs[i] && signs[i] !== '?'
            ? pictureNode('plant', plantPicture(signs[i]))
            : node('text', {}, [label(signs[i] ?? `${cellsOf(plots[i]).length}`, 50, { color: tone[toneOf(i)].deep })]),
        ]),
    ]);
  });
  const table = outdoorLevel(
    'pavingFill',
    number,
    [
      onlooker(farmer, { x: 60 - width / 2, y: height / 2 + 22, scale: 0.9 }),
      onlooker(eaters[number % eaters.length], { x: width / 2 - 60, y: height / 2 + 22, scale: 0.8 }),
      pictureNode('field', asBoard(fieldPicture(line, row, seasonOf(number)))),
      node('gamgNode', {}, rectangles),
      node('answer', { active: false }, answer),
      node('numNode', {}, [component(PFMapLogic, { line, row }), flowers && component(FlowerShow), cells]),
      node('touchNode', { size: [width, height] }),
      level.guide && guideHand(cornersOf(plots[0]).map(({ x, y }) => [x, y])),
      component(PavingFillGameLogic, flowers && { winDelay: 1.5 }),
    ],
    [width + 40, height + 40 + verge],
  );
  // Puts the anchor at the middle of the field, with 40 to spare below the field and the verge
  // above it. For a field 312 high that is 196 / 502, about 0.39.
  table.child('table')!.anchorY = (height / 2 + 40) / (height + 40 + verge);
  return table;
}
