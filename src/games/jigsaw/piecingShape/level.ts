/*
 * Builds the scene of one honeycomb level from its cell pieces, its time and its number. The
 * number alone picks the setting and shifts the colours, so neighbouring levels differ while each
 * looks the same whenever it is opened. What cellBoard makes of the pieces is spread into
 * jigsawBoard, and the puzzle logic gets the seconds as its total time.
 */
import { type ToneName, tone } from '../../../art/drawing/palette';
import { bear } from '../../../art/figures/cast/bear';
import { bee } from '../../../art/figures/cast/bee';
import { assign, component, type Node } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { clickInput } from '../../../kits/input/clickInput';
import { jigsawBoard, timeLabel } from '../common/pieces/board';
import { type CellPieces, cellBoard } from '../common/pieces/cellBoard';
import { JigsawPuzzleGameLogic2 } from '../common/pieces/JigsawPuzzleGameLogic2';
import { tableLevel } from '../common/table/Table';

export interface PiecingShapeLevel extends CellPieces {
  seconds: number;
  guide?: boolean;
}

/** None in the honeycomb's own yellow. */
const colours: readonly ToneName[] = ['berry', 'sky', 'leaf', 'grape', 'orange', 'pink', 'teal', 'lime'];
const settings = [
  ['garden', 'park'],
  ['meadow', 'room'],
  ['sky', 'meadow'],
] as const;

/** A honeycomb that is to be filled. */
export function piecingShapeLevel(level: PiecingShapeLevel, number: number): Node {
  const [view, place] = settings[number % settings.length];
  const board = cellBoard(level, {
    name: `piecingShape ${number}`,
    sides: 6,
    rim: { ...tone.sun, hi: tone.sun.base },
    hollow: [tone.sun.lip, '#FFEFB8'],
    // Eight indexes in a row get eight different colours. In level 3 index 0 is grape, and index 6
    // is (6 + 3) % 8 = 1, sky.
    colourOf: (i) => tone[colours[(i + number) % colours.length]],
  });
  return tableLevel('piecingShape', place, number % 3, [
    jigsawBoard({ view, felt: 'cocoa', friend: bear, guide: level.guide, ...board }),
    onlooker(bee, { x: 290, y: 250, scale: 0.9 }),
    timeLabel(),
    assign(clickInput('input'), { zIndex: 9 }),
    component(JigsawPuzzleGameLogic2, { totalTime: level.seconds }),
  ]);
}
