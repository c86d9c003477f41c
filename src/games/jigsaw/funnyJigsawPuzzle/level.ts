/*
 * Builds the node tree of a level from its story, its rows of letters and the board's place.
 * Letters are gathered into piece shapes, which are drawn, laid out in the tray and made into
 * nodes that can be dragged; the story picks the game logic, the scenery and the figures. Node
 * names are the link to the logic, which looks up gridNode, showSpr, container, putNode,
 * inputNode, walker and goal by them.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { astronaut } from '../../../art/figures/cast/astronaut';
import { beard } from '../../../art/figures/cast/beard';
import { cat } from '../../../art/figures/cast/cat';
import { chick } from '../../../art/figures/cast/chick';
import { farmer } from '../../../art/figures/cast/farmer';
import { hen } from '../../../art/figures/cast/hen';
import { princess } from '../../../art/figures/cast/princess';
import { rocket } from '../../../art/figures/cast/rocket';
import type { WorldName } from '../../../art/scenery/worlds';
import { piece } from '../../../art/things/boards';
import { component, Figure, type FigureData, type Node, node, type Point, pictureNode } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { guideHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import { touchShape } from '../common/grid/GridPiece';
import { gridOf } from '../common/grid/ShapeGrid';
import { cellsIn, centreOf, marksIn, shapeOf } from '../common/grid/shapes';
import { framePicture, trayPicture, type View } from '../common/table/art';
import { layOutTray, plus, tray } from '../common/table/layout';
import { cover, tableLevel } from '../common/table/Table';
import { builtPicture, pitch, planPicture, type Story, sceneries } from './art';
import { FJPGameLogic1, FJPGameLogic2, FJPGameLogic3, FJPGameLogic4, FJPGameLogic5 } from './endScenes';
import { FJPMapLogic } from './FJPMapLogic';
import { FJPMoveLogic } from './FJPMoveLogic';
import type { FunnyJigsawPuzzleGameLogic } from './FunnyJigsawPuzzleGameLogic';

interface FunnyJigsawPuzzleLevel {
  story: Story;
  /** The board; the cells of a piece bear one letter. */
  rows: readonly string[];
  /** The board's middle. */
  at: Point;
  /**
   * Shows a hand that goes from the first piece's place in the tray to its goal.
   */
  guide?: boolean;
}

/**
 * x and y are where the figure stands, as character anchors it at the middle of its lower edge; y
 * is thus the height of the ground.
 */
type Part = readonly [who: FigureData, x: number, y: number, scale?: number];

/**
 * Without a goal, as for stairs and boat, no such node is made, and the logic class must not ask
 * for one.
 */
const stories: Record<
  Story,
  readonly [logic: new () => FunnyJigsawPuzzleGameLogic, WorldName, View, walker: Part, goal?: Part]
> = {
  stairs: [FJPGameLogic1, 'room', 'sky', [beard, -145, 151]],
  magpies: [FJPGameLogic2, 'night', 'night', [farmer, -286, 40], [princess, 286, 40]],
  launch: [FJPGameLogic3, 'sea', 'night', [astronaut, -270, -167], [rocket, 250, 153, 1.25]],
  bridge: [FJPGameLogic4, 'park', 'dusk', [chick, -288, 100, 0.8], [hen, 284, 100]],
  boat: [FJPGameLogic5, 'canyon', 'sky', [cat, -296, -20, 0.9]],
};
/**
 * A piece takes the tone at its own index, so a level may have at most seven pieces.
 */
const colours: readonly ToneName[] = ['berry', 'sun', 'leaf', 'sky', 'orange', 'pink', 'teal'];

/**
 * The figure must stay the first child, since setPace in endScenes.ts reaches it as children[0].
 */
const character = (name: string, [who, x, y, scale]: Part) =>
  node(name, { x, y, scale }, [
    node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data: who })]),
    component(Actor),
  ]);

/** Each piece's shape, and where its middle belongs. */
export const piecesOf = ({ rows, at }: FunnyJigsawPuzzleLevel) =>
  marksIn(rows).map((mark) => ({
    cells: shapeOf(cellsIn(rows, mark)),
    goal: plus(at, centreOf(cellsIn(rows, mark), cellsIn(rows), pitch)),
  }));

/**
 * Pieces, pictures and places share one index, which also gives the nodes their names p0, p1 and
 * so on. The solutions made in maker.ts use these names, so both sides must take their order from
 * piecesOf.
 */
export function funnyJigsawPuzzleLevel(level: FunnyJigsawPuzzleLevel): Node {
  const { story, rows, at, guide } = level;
  const [logic, place, view, walker, goal] = stories[story];
  const board = cellsIn(rows);
  const pieces = piecesOf(level);
  const pictures = pieces.map(({ cells }, i) => piece(cells, colours[i], pitch));
  const { scale: scaleNum, places } = layOutTray(pictures);
  const finger = new FirstFinger();
  return tableLevel('funnyJigsawPuzzle', place, 0, [
    pictureNode('frame', framePicture(view, story, sceneries[story])),
    pictureNode('tray', trayPicture('navy'), { y: tray.y }),
    pictureNode('spr', planPicture(story, board), at),
    node('gridNode', at, gridOf(FJPMapLogic, board, pitch)),
    pictureNode('showSpr', builtPicture(story, board), { ...at, active: false }),
    goal && character('goal', goal),
    character('walker', walker),
    node(
      'container',
      {},
      pieces.map(({ cells }, i) => {
        // Kept in a variable because the TapWish reads putIndex anew when it is asked: it is open
        // while the piece is not placed.
        const moves = component(FJPMoveLogic, { scaleNum, finger });
        return pictureNode(`p${i}`, pictures[i], places[i], [
          gridOf(FJPMapLogic, cells, pitch),
          touchShape(cells, pitch),
          moves,
          component(TapWish, { isOpen: () => moves.putIndex < 0 }),
        ]);
      }),
    ),
    node('putNode'),
    node(
      'answer',
      { active: false },
      pieces.map((one, i) => pictureNode('piece', pictures[i], one.goal)),
    ),
    cover('inputNode'),
    guide && guideHand([places[0], pieces[0].goal].map(({ x, y }) => [x, y])),
    component(logic),
  ]);
}
