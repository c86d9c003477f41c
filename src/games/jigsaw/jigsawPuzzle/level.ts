/*
 * Builds the scene of one jigsaw level from its stored data. The rules field decides most of it:
 * an outline is cut into shapes afresh, a map of cells goes to cellBoard, and each of the three
 * rules brings its own game logic and clock. Both kinds of board come out in the form that
 * jigsawBoard takes, and tableLevel puts it together with the hidden result picture and the clock.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rays } from '../../../art/figures/effects';
import type { WorldName } from '../../../art/scenery/worlds';
import {
  assign,
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Point,
  PolygonCollider,
  pictureNode,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { clickInput } from '../../../kits/input/clickInput';
import { clockPlace, type Joint, jigsawBoard, type Loose, timeLabel } from '../common/pieces/board';
import { type CellPieces, cellBoard } from '../common/pieces/cellBoard';
import type { Change } from '../common/pieces/JigsawPuzzleDef';
import { JigsawPuzzleGameLogic } from '../common/pieces/JigsawPuzzleGameLogic';
import { JigsawPuzzleGameLogic2 } from '../common/pieces/JigsawPuzzleGameLogic2';
import { JPResultAnimLogic } from '../common/pieces/JPResultAnimLogic';
import { PuzzleNodeMoveLogic } from '../common/pieces/PuzzleNodeMoveLogic';
import type { View } from '../common/table/art';
import { boundsOf, pointsOf, seenFrom } from '../common/table/layout';
import { tableLevel } from '../common/table/Table';
import { bedPicture, glowPicture, type Help, piecePicture, printOf, wholePicture } from './art';
import { type Cut, cutUp } from './cuts';
import { JigsawPuzzleGameLogic3 } from './JigsawPuzzleGameLogic3';
import { type ThingName, things } from './things';

interface Common {
  thing: ThingName;
  outline: readonly number[];
  help: Help;
  seconds: number;
  guide?: boolean;
}

export interface OutlineLevel extends Common {
  rules: 'outlines';
  cut: Cut;
  /** By the pieces' indexes. */
  changes?: Record<number, Change | undefined>;
  /**
   * Pairs that hang together at the start: first piece, second piece, and how far the second lies
   * from the first in x and y.
   */
  joints?: readonly Joint[];
  /** Pieces of other things. */
  strays?: readonly { thing: ThingName; outline: readonly number[] }[];
}

/** Pieces find their cells by distance in `cells`, by their shapes and under the common clock in `mosaic`. */
export interface CellLevel extends Common, CellPieces {
  rules: 'cells' | 'mosaic';
}

export type JigsawPuzzleLevel = OutlineLevel | CellLevel;

/** What goes with a view: the place round the frame, the tray's felt, and who looks on. */
const settings: Record<View, readonly [WorldName, ToneName, FigureData]> = {
  meadow: ['room', 'teal', pig],
  kitchen: ['park', 'sky', fox],
  sea: ['canyon', 'navy', cat],
  street: ['meadow', 'grape', dog],
  nursery: ['shop', 'teal', panda],
  garden: ['street', 'navy', fox],
  sky: ['room', 'grape', panda],
  night: ['night', 'sky', fox],
  dusk: ['sea', 'teal', dog],
};
const tiles: readonly ToneName[] = ['sky', 'sun', 'pink', 'leaf', 'grape', 'orange', 'teal', 'lime', 'berry'];

function outlineBoard({ thing, outline, cut, help, changes = {}, joints, strays = [] }: OutlineLevel) {
  // The cut is stored and not its shapes, so cutUp must give the same parts in the same order as
  // when the level was made. Otherwise changes and joints, which go by index, would hit other
  // pieces.
  const parts = cutUp(pointsOf(outline), cut);
  const loose = (of: ThingName, part: Point[], i: number): Loose => {
    // The point that boundsOf gives is both the origin of the piece's own outline and its goal, so
    // a piece set down on its goal fills its old place in the picture.
    const { x, y } = boundsOf(part);
    const own = seenFrom({ x, y }, part);
    return {
      name: `p${i}`,
      picture: piecePicture(`${thing} ${i}`, of, own, { x, y }),
      outline: own,
      goal: { x, y },
      change: changes[i],
    };
  };
  const pieces = parts.map((part, i) => loose(thing, part, i));
  // Strays are numbered on from the parts: with 8 parts the first stray is p8. Each tip waits,
  // inactive, on its piece's goal under the same name and with the same shape; strays get none.
  return {
    kind: PuzzleNodeMoveLogic,
    pieces,
    joints,
    strays: strays.map((stray, i) => loose(stray.thing, pointsOf(stray.outline), parts.length + i)),
    bed: [pictureNode('bed', bedPicture(thing, pointsOf(outline), parts, help))],
    tips: pieces.map(({ name, outline: points, goal }) =>
      pictureNode(name, glowPicture(`${thing} ${name}`, points), { ...goal, active: false }, [
        component(PolygonCollider, { points }),
      ]),
    ),
  };
}

const mosaicBoard = (level: CellLevel) =>
  cellBoard(level, {
    name: `jigsawPuzzle ${level.thing}`,
    sides: 4,
    rim: tone.paper,
    hollow: ['#D3B98C', '#F0DFC0'],
    // Under cells the nine colours go round, so piece 9 is sky again like piece 0. Mosaic pieces
    // are all paper.
    colourOf: (i) => tone[level.rules === 'cells' ? tiles[i % tiles.length] : 'paper'],
    print: () => printOf(level.thing),
    ghost: level.help === 'picture',
  });

export function jigsawPuzzleLevel(level: JigsawPuzzleLevel, number: number): Node {
  const { thing, outline, rules, seconds, guide } = level;
  const [, view, life] = things[thing];
  const [place, felt, friend] = settings[view];
  // One component serves twice: it sits in the result node, and the game logic of outlines and
  // mosaic holds it too.
  const resultAnimLogic = component(JPResultAnimLogic, { life });
  const ending = { isHasResultAnim: true, resultAnimLogic };
  // The check goes through level and not through the separate rules, since only that narrows the
  // type for the two builders.
  const board = level.rules === 'outlines' ? outlineBoard(level) : mosaicBoard(level);
  // Functions, so that only the nodes of the chosen rules are made. Mosaic gives its time to
  // countDown, the other two hand it to their logic as totalTime.
  const clockAndRules = {
    outlines: () => [timeLabel(), component(JigsawPuzzleGameLogic, { totalTime: seconds, ...ending })],
    cells: () => [
      timeLabel(),
      assign(clickInput('input'), { zIndex: 9 }),
      component(JigsawPuzzleGameLogic2, { totalTime: seconds }),
    ],
    mosaic: () => [countDown(seconds, clockPlace), component(JigsawPuzzleGameLogic3, ending)],
  };
  // The number picks a variant from 0 to 2, so levels 4 and 7 share variant 1.
  return tableLevel('jigsawPuzzle', place, number % 3, [
    jigsawBoard({
      view,
      felt,
      friend,
      guide,
      ...board,
      over: rules === 'mosaic' ? clickInput('inputNode') : undefined,
    }),
    node('result', { active: false }, [
      resultAnimLogic,
      node('rays', {}, [component(Figure, { data: rays(white, 650), auto: 'animation' })]),
      pictureNode('thing', wholePicture(thing, pointsOf(outline))),
    ]),
    clockAndRules[rules](),
  ]);
}
