/*
 * Builds the node tree of one level from its plain data. `layoutOf` gives the places and
 * `piecesOf` the pieces; each box becomes a group that holds its board and the pieces seated there
 * at the start. The solved board is built beside it as a hidden node, and the stall, the shelves
 * and the keeper are set round both. `seats` and `guide` count pieces in the order of `piecesOf`,
 * so that order must not change between maker and level.
 */
import { kinds, type ToneName, white } from '../../../art/drawing/palette';
import { at, drawing, faded } from '../../../art/drawing/shapes';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { panda } from '../../../art/figures/cast/panda';
import { asBoard } from '../../../art/scenery/behind';
import type { WorldName } from '../../../art/scenery/worlds';
import { piece, shapedPanel } from '../../../art/things/boards';
import { kindSign } from '../../../art/things/signs';
import { shelf } from '../../../art/things/wood';
import { assign, component, type FigureData, type Node, node, pictureNode, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { guideHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import { touchShape } from '../common/grid/GridPiece';
import { gridOf } from '../common/grid/ShapeGrid';
import { type Cell, cornerOf } from '../common/grid/shapes';
import { tableLevel } from '../common/table/Table';
import { awning, counter, shadow, stallPicture } from './art';
import { JCMapLogic } from './JCMapLogic';
import { JCMoveLogic } from './JCMoveLogic';
import { JigsawClassifyGameLogic } from './JigsawClassifyGameLogic';
import { type JigsawClassifyLevel, layoutOf, piecesOf, pitch } from './layout';

/** In the order of `JCBoxColor`. */
const tones: readonly ToneName[] = ['sky', 'berry', 'leaf', 'sun', 'grape'];

/** The stall moves on after each level. */
const stalls: readonly (readonly [WorldName, awning: ToneName, back: ToneName, keeper: FigureData])[] = [
  ['park', 'berry', 'teal', panda],
  ['street', 'orange', 'navy', cat],
  ['canyon', 'teal', 'cocoa', fox],
  ['room', 'pink', 'grape', bear],
];

/** A sweet; each of its cells bears the sign of its colour. */
function sweet(cells: readonly Cell[], colour: number, name: string, place: object): Node {
  // The sign is looked up by tone, so that colour and sign agree. A tone added to `tones` needs an
  // entry in `kinds`, or the index becomes -1.
  const kind = kinds.findIndex((one) => one.tone === tones[colour]);
  const sign = drawing(`jigsawClassify sign ${kind}`, [-20, -20, 40, 40], () =>
    at(0, 0, kindSign(kind, 38, white), 1, 0, faded(0.75)),
  );
  const picture = piece(cells, tones[colour], pitch, false);
  return pictureNode(
    name,
    picture,
    place,
    gridOf(JCMapLogic, cells, pitch, () => [pictureNode('sign', sign)]),
  );
}

export function jigsawClassifyLevel({ boxes, seats, homes, guide }: JigsawClassifyLevel, number: number): Node {
  const { box, size, places, shelfYs, keeper, inBox, onTable } = layoutOf(boxes);
  const pieces = piecesOf(boxes);
  // One object for all the pieces of the level, not one for each.
  const finger = new FirstFinger();
  // Places within a group are relative to its box, hence `inBox` for the pieces here and `onTable`
  // for the answer, whose pieces have no group.
  const groups = places.map((place, board) =>
    node('group', place, [
      pictureNode('board', shapedPanel(box, pitch), {}, [
        gridOf(JCMapLogic, box, pitch, () => [assign(sprite(shadow), { enabled: false })]),
        component(JCMoveLogic, { isTargetMap: true }),
      ]),
      pieces.map(({ cells, colour }, i) => {
        // Each group goes through all the pieces but makes only its own, so the index in `p0`,
        // `p1` and so on stays that of the whole level.
        if (seats[i][0] !== board) return undefined;
        const made = sweet(cells, colour, `p${i}`, inBox(cells, seats[i]));
        made.attach(touchShape(cells, pitch));
        // Colours count from 0 in the data but from 1 in `boxColor`: sky, the first tone, is 1.
        made.addComponent(JCMoveLogic, { boxColor: colour + 1, finger });
        made.addComponent(TapWish);
        return made;
      }),
    ]),
  );
  // The corner of a piece's cells in its full box is its seat in the home box. With homes [2, 0]
  // the pieces of colour 0 are shown in the third box, arranged as they were cut.
  const answer = pieces.map(({ cells, colour, inBox: own }) =>
    sweet(cells, colour, 'piece', onTable(cells, [homes[colour], ...cornerOf(own)])),
  );
  // A finger takes it by one of its cells: the middle of a bent piece may lie outside it.
  const way = guide && [seats[guide[0]], guide[1]].map((seat) => onTable(pieces[guide[0]].cells.slice(0, 1), seat));
  // Level numbers start at 1: levels 1 and 5 both get the park, level 4 the room.
  const [place, colour, back, who] = stalls[(number - 1) % stalls.length];
  const [width, height] = size;
  // The picture reaches 130 above the shelves and 250 below them, so its middle lies 60 lower than
  // theirs. The stall's y of -60 makes up for that; change it only together with `awning` and
  // `counter`.
  const stall = stallPicture(size, colour, back);
  // The size at the end allows 130 above and below the shelves, which leaves 120 of the counter's
  // 250 out of account.
  return tableLevel(
    'jigsawClassify',
    place,
    number % 3,
    [
      pictureNode('stall', asBoard(stall), { y: (awning - counter) / 2 }),
      shelfYs.map((y) => pictureNode('shelf', shelf(width + 30), { y, anchor: [0.5, 1] })),
      onlooker(who, keeper),
      node('boxNode', {}, groups),
      node('putNode'),
      node('answer', { active: false }, answer),
      way && guideHand(way.map(({ x, y }) => [x, y])),
      component(JigsawClassifyGameLogic),
    ],
    // The foot of the counter may reach down between the keys.
    [width, height + 2 * awning],
  );
}
