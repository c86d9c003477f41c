/*
 * Builds the scene of a level from its board and turns the words of a solution into taps. The
 * burrows are laid out in reading order under `mapNode`, and their art is loaded by the name of
 * the dweller, under which `burrowPrefabs` offers it. The game logic and `burrowWords` both find a
 * burrow by its position among those children, so their order and number must stay as the layout
 * gives them.
 */
import { ink } from '../../../art/drawing/palette';
import { farmer } from '../../../art/figures/cast/farmer';
import type { Ground } from '../../../art/scenery/seasons';
import { AutoLoad } from '../../../core/loading/AutoLoad';
import { component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { onlooker } from '../../../kits/actors/Onlooker';
import { CellLayout } from '../../../kits/grids/underFinger';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { bed, burrowFigure, type Dweller, dwellers, pitch, sign } from './art';
import { BSMapNodeLogic } from './BSMapNodeLogic';
import { BSSwitchNodeLogic } from './BSSwitchNodeLogic';
import { BurrowSwitchGameLogic } from './BurrowSwitchGameLogic';
import { type BurrowLevel, cellOf } from './board';
import { farmyard } from './scenery';

const everyone = Object.keys(dwellers) as Dweller[];
const grounds: Ground[] = ['meadow', 'beach', 'autumn', 'snow', 'dusk'];

/** The art of the burrows, which loads itself. */
export const burrowPrefabs = Object.fromEntries(
  everyone.map((who) => [
    `burrowSwitch/autoLoad/${who}`,
    prefab(who, () => node(who, {}, [component(Figure, { data: burrowFigure(who) })])),
  ]),
);

const numberSign = (index: number, x: number, y: number) =>
  pictureNode('sign', sign(), { x, y }, [node('number', {}, [label(`${index + 1}`, 30, { color: ink })])]);

export function burrowLevel({ board }: BurrowLevel, number: number): Node {
  // Takes full ids as well as small numbers: 57006 and 6 both give 5.
  const index = (number - 1) % 100;
  // The second five have the shapes of the first, so they get other dwellers and seasons.
  const isLate = index >= 5;
  // Index 0 gets the hamster on the meadow; index 5, its partner, gets the rabbit, and the snow by
  // the shift of 3 below.
  const who = everyone[(index + (isLate ? 1 : 0)) % 5];
  const layout = new CellLayout(board.length, board[0].length, pitch);
  const [width, height] = layout.size;
  // Places without a burrow become inactive nodes instead of being left out, as a gap would shift
  // the places of all that follow.
  const burrows = layout.cells.map((cell) =>
    node('switch', { ...layout.middleOf(cell), size: [pitch, pitch], active: board[cell.x][cell.y] === 'o' }, [
      component(BSSwitchNodeLogic, { shengli2: isLate ? 'shengli2' : '' }),
      node('art', {}, [component(AutoLoad, { url: who })]),
    ]),
  );
  // Of the extra 250, the anchor puts 44 below the board and 206 above, where the fence, the signs
  // and the farmer are. The origin stays in the middle of the board.
  const whole = height + 250;
  return node('burrowSwitch', {}, [
    farmyard(grounds[(index + (isLate ? 3 : 0)) % 5]),
    node('garden', { size: [width + 84, whole], anchor: [0.5, (height / 2 + 44) / whole] }, [
      fitBoard({ largest: 1.45 }),
      component(BurrowSwitchGameLogic, { winDelay: 1 }),
      onlooker(farmer, { x: (index % 2 ? -1 : 1) * (width / 2 - pitch), y: height / 2 + 44, scale: 1.15 }),
      pictureNode('bed', bed(board, who)),
      board.map((_, line) => numberSign(line, -width / 2 - 22, layout.middleOf({ x: line, y: 0 }).y)),
      [...board[0]].map((_, column) => numberSign(column, layout.middleOf({ x: 0, y: column }).x, height / 2 + 24)),
      node('mapNode', {}, [component(BSMapNodeLogic, { row: layout.columns }), burrows]),
      index === 0 && guideHand([[0, -20]]),
    ]),
  ]);
}

export function burrowWords(move: string): Solution {
  const map = LevelRoot.inst.levelNode!.first(BSMapNodeLogic)!;
  const { x, y } = cellOf(move);
  return [{ tap: spotOf(map.node.children[x * map.row + y]) }];
}
