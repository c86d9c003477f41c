/*
 * Builds the node tree of a level from its rows of cells, and the tip and replay gestures that
 * show its solution. Cells and layout places are matched by index; each cell becomes a piece, a
 * rock or nothing, and the board stands in the paddock with the farm above. The touch controller
 * sits on the large root, so a swipe may begin beside the board. Controller and board find nodes
 * by name and parentage, so names such as hero, hp, face and tears, and the nesting, must stay in
 * step with them.
 */
import { tone, white } from '../../../art/drawing/palette';
import { sheep } from '../../../art/figures/cast/sheep';
import { stars } from '../../../art/figures/effects';
import { sheepFace } from '../../../art/figures/sheepFace';
import { block } from '../../../art/panels/cards';
import { asBoard } from '../../../art/scenery/behind';
import { house } from '../../../art/things/houses';
import { rock } from '../../../art/things/nature';
import { component, label, type Node, node, type Point, pictureNode, prefab, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { type Direction, steps } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { runningStage } from '../../../kits/replay/onStage';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { asWay, solvedTip } from '../../../kits/tips/tipPicture';
import { lookOf, paddock, pitch, tears, trodden } from './art';
import DigitalMergerGameLogic from './DigitalMergerGameLogic';
import { DMBlock } from './DMBlock';
import { DMBlockRoot } from './DMBlockRoot';
import { fighterOf, type Pasture } from './DMDef';
import { DMSlideCtrl } from './DMSlideCtrl';
import { valleys } from './valleys';

const size = [pitch, pitch] as const;
const roofs = ['berry', 'sky', 'orange', 'grape'] as const;
/**
 * DMBlockRoot loads this prefab by its path, so the key must match the one there.
 */
export const walkedRes = {
  prefab: { 'prefab/Walked': prefab('Walked', () => node('Walked', { size }, [pictureNode('look', trodden)])) },
};

function piece(cell: string, place: Point, isKing: boolean, nameSize: number): Node | false {
  const fighter = fighterOf(cell);
  // Without a number there is no fighter: "#" becomes a rock without DMBlock, which the board
  // refuses, and "." gives false, so no node stands there and the cell counts as free.
  if (!fighter) return cell === '#' && node('rock', { ...place, size }, [pictureNode('look', rock(132))]);
  const { name, colour, face } = lookOf(cell[0], fighter.hp, isKing);
  const isHero = cell[0] === 'S';
  const letters = colour === 'paper' ? { color: tone.leaf.deep } : { color: white, cut: tone[colour].deep };
  return node(isHero ? 'hero' : 'block', { ...place, size }, [
    isHero && pictureNode('rim', block('sun', 154, 156)),
    pictureNode('look', block(colour, 136, 138)),
    pictureNode('face', face, { x: 12, y: 24 }),
    isHero && pictureNode('tears', tears, { x: 12, y: 10, active: false }),
    node('name', { x: -46, y: 22 }, [label('', nameSize, letters)]),
    node('hp', { y: -33 }, [label('', 52, letters)]),
    component(DMBlock, { selfType: fighter.type, hp: fighter.hp, selfName: name, moveTime: 0.16 }),
  ]);
}

/** The lambs wait at their house behind the fence. */
function farm(width: number, y: number, number: number): Node {
  // Odd numbers put the house at 215 and the lambs at 20, -115 and -250; even ones mirror this.
  const side = number % 2 ? 1 : -1;
  const scale = width / 700;
  return node('farm', { y, scale }, [
    pictureNode('house', house('sheep', sheepFace, roofs[number % roofs.length]), { x: side * 215, anchor: [0.5, 0] }),
    [0.8, 1.05, 0.8].map((size, i) => onlooker(sheep, { x: side * (20 - 135 * i), y: 4, scale: size })),
  ]);
}

/** Where the sheep goes, in its paddock. */
function wayOf({ rows, solution }: Pasture): Spot[] {
  const cells = rows.flatMap((row) => row.split(' '));
  // Rows must be equally long, as the columns are the cells divided by the rows: 12 cells in 3
  // rows give 4.
  const layout = new CellLayout(rows.length, cells.length / rows.length, pitch);
  const start = layout.middleOf(layout.cells[cells.findIndex((cell) => cell[0] === 'S')]);
  const way: Spot[] = [[start.x, start.y]];
  for (const direction of solution) {
    // A step's y counts columns and its x rows: from (-150, 150), "right" leads to (0, 150) and
    // "down" on to (0, 0).
    const [[x, y], step] = [way[way.length - 1], steps[direction as Direction]];
    way.push([x + step.y * pitch, y - step.x * pitch]);
  }
  return way;
}

export const wayTip = (level: Node, pasture: Pasture): Node =>
  asWay(
    solvedTip(level, (copyOf) => copyOf(level.find('scene/paddock')!).add(solutionMarks([{ drag: wayOf(pasture) }]))),
  );

/** Shows the way, until the sheep has gone its first step, also by a short swipe. */
function lesson(way: readonly Spot[], control: DMSlideCtrl): Node {
  // A bump shifts the sheep by 0.14 of a cell, 21, well under the half cell of 75 that counts as
  // having left.
  const [[x, y]] = way;
  // Where it can't go, it only strains, and the hand stays.
  const isThere = () => Math.hypot(control.hero.x - x, control.hero.y - y) < pitch / 2;
  return node('lesson', { size: [2400, 3600] }, [guideHand(way, isThere)]);
}

export function digitalMergerLevel(pasture: Pasture, number: number): Node {
  const { rows, teaches } = pasture;
  const cells = rows.flatMap((row) => row.split(' '));
  const layout = new CellLayout(rows.length, cells.length / rows.length, pitch);
  const places = layout.cells.map((cell) => layout.middleOf(cell));
  const wolves = cells.filter((cell) => cell[0] === 'w').map((cell) => fighterOf(cell)!.hp);
  // Compared with whole cells: wolves of 4 and 9 give "w9", and two of 9 would both be crowned. A
  // lone wolf gives false, which equals no cell.
  const king = wolves.length > 1 && `w${Math.max(...wolves)}`;
  const [width, height] = layout.size;
  // The more columns, the smaller is all that stands in them.
  const nameSize = layout.columns > 4 ? 38 : 26;
  const farmHeight = 0.25 * (width + 64);
  // Made before the tree because the lesson needs it too. Its hero is set only in onLoad, so the
  // lesson reads it inside a function, not while building.
  const control = component(DMSlideCtrl);
  // Three levels in a row share a valley: 38001 to 38003 give index 0, 38004 gives 1, and the list
  // starts over at its end.
  const valley = valleys[Math.floor(((number - 1) % 1000) / 3) % valleys.length];
  return node('digitalMerger', { size: [2400, 3600] }, [
    backdrop(valley),
    node('scene', { size: [width + 64, height + 70 + farmHeight] }, [
      fitBoard(),
      farm(width + 64, height / 2 + 22 - farmHeight / 2, number),
      node('paddock', { y: -farmHeight / 2, size: layout.size }, [
        sprite(asBoard(paddock(layout.columns, layout.lines))),
        node('board', { size: layout.size }, [
          component(DMBlockRoot),
          cells.map((cell, i) => piece(cell, places[i], cell === king, nameSize)),
        ]),
        effectPool(stars),
        (number === 38001 || teaches) && lesson(wayOf(pasture).slice(0, teaches ? 2 : undefined), control),
      ]),
    ]),
    control,
    component(DigitalMergerGameLogic),
  ]);
}

/** "up", "left" …: the sheep is swiped to that side. */
export function slideWords(direction: string): Solution {
  const control = runningStage(DMSlideCtrl)!;
  const { hero } = control;
  // The aim is reckoned from where the sheep stands now, so it must be at rest. Drag and wait make
  // 0.25 s, which outlasts a slide of 0.16 s.
  return [
    { drag: [spotOf(hero), spotOf(hero.parent!, control.beside(direction as Direction))], for: 0.1 },
    { wait: 0.15 },
  ];
}
