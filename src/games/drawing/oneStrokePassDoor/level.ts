/*
 * Turns the plan of a house into the node tree of a playable level, and written strokes into
 * replays and tips. sidesOf lists the places where a wall can stand, and the door indices split
 * them into walls with colliders and door nodes. The game logic receives the touch node, the line
 * and the doors that are built here. Strokes are in the coordinates of the house node, and words()
 * needs a running level, because it looks up the doors on the stage.
 */
import { tone, white } from '../../../art/drawing/palette';
import { helmet } from '../../../art/figures/accessories/helmet';
import { dog } from '../../../art/figures/cast/dog';
import { explosion } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import type { Stroke } from '../../../art/things/lines';
import { component, Figure, label, type Node, node, PolygonCollider, pictureNode, tween } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { onlooker } from '../../../kits/actors/Onlooker';
import { LookLine } from '../../../kits/drawing/LookLine';
import { dragThrough, runningStage } from '../../../kits/replay/onStage';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { strokeTip } from '../common/oneStroke/strokeTip';
import * as art from './art';
import { OneStrokePassDoorGameLogic } from './OneStrokePassDoorGameLogic';
import { OSPDCountDown } from './OSPDCountDown';
import { doorBox, house, type Rooms, type Side, sidesOf, wallsOf, yard } from './plan';

/**
 * The door indices count the sides in the order in which sidesOf(rooms) yields them. A change to
 * the rooms, or to that order, can make a stored level point at other walls.
 */
export interface HouseLevel {
  theme: art.Theme;
  rooms: Rooms;
  /** Indices of the sides that have one. */
  doors: readonly number[];
  seconds: number;
  /**
   * A stroke for the guiding hand, in house coordinates; without it no hand is added.
   */
  guide?: readonly Spot[];
}

/** Room above the garden for the bomb and the dog. */
const headroom = 230;
/**
 * The garden's upper edge, 368 + 100 = 468 above the middle of the house.
 */
const gardenTop = house.height / 2 + yard;
/**
 * The wide white stroke shows 5 units on either side of the coloured one, so the line stands out
 * from floors of its own colour.
 */
const lineLook: Stroke[] = [
  { width: 24, colour: white },
  { width: 14, colour: tone.berry.base },
];

/**
 * The node stands at the middle of the side, so its collider is given around 0, 0, unlike those of
 * the walls, which are in house coordinates. The two other looks lie over the shut door and start
 * inactive.
 */
const doorNode = (side: Side) =>
  pictureNode('door', art.doorPicture('shut', side.upright), { x: side.at[0], y: side.at[1] }, [
    component(PolygonCollider, { points: rectCorners(doorBox(side)) }),
    pictureNode('passed', art.doorPicture('passed', side.upright), { active: false }),
    pictureNode('again', art.doorPicture('again', side.upright), { active: false }),
  ]);

function bomb(seconds: number): Node[] {
  const place = { x: 90, y: gardenTop + 104 };
  // 26 lower than the bomb's origin is the middle of the plate in its picture.
  const display = { x: place.x, y: place.y - 26 };
  // The end of the right wire, which the drawing has at 130, -95 with y downwards.
  const spark = pictureNode('spark', art.sparkPicture(), { x: 130, y: 95 });
  tween(spark).to(0.12, { scale: 1.25 }).to(0.12, { scale: 0.85 }).forever().start();
  // The blast hangs on the bomb but belongs over the house, so its offset takes the bomb's place
  // away again: -90, 60 - 572 puts it at 0, 60 of the house.
  return [
    node('zhadan', place, [
      // So slow that its smoke hides the house at the moment when that goes.
      node('blast', { x: -place.x, y: 60 - place.y, scale: 4.7, active: false }, [
        component(Figure, { data: explosion, timeScale: 0.45 }),
      ]),
      pictureNode('bomb', art.bombPicture()),
      spark,
    ]),
    node('time', display, [component(OSPDCountDown, { timeCount: seconds }), node('text', {}, [label('', 60)])]),
    node('jiechu', { ...display, active: false }, [label('已解除', 54, { color: tone.leaf.lip })]),
  ];
}

export function oneStrokePassDoorLevel({ theme, rooms, doors, seconds, guide }: HouseLevel): Node {
  const sides = sidesOf(rooms);
  // Walls and doors must be taken from the same list of sides, or the gaps wouldn't be where the
  // doors are.
  const walls = wallsOf(sides, doors);
  const touchNode = node('touch', { size: [1600, 2800] });
  const doorsNode = node('door', {}, [doors.map((i) => doorNode(sides[i]))]);
  const canvas = node('graphics');
  const strokeColor = tone.berry.base;
  // The look is stored under the stroke colour, so both have to use the same constant.
  const graphics = canvas.addComponent(LookLine, { strokeColor, looks: new Map([[strokeColor, lineLook]]) });
  // The board is 2 * 468 + 230 = 1166 high. With the house moved down by 115, the garden's foot
  // meets the lower edge and the whole headroom is left above.
  return node('oneStrokePassDoor', {}, [
    component(OneStrokePassDoorGameLogic, { winDelay: 1, loseDelay: 0.9, touchNode, graphics, doorsNode }),
    backdrop(art.themes[theme].place),
    node('board', { size: [house.width + 2 * yard, 2 * gardenTop + headroom] }, [
      fitBoard(),
      node('house', { y: -headroom / 2 }, [
        pictureNode('crater', art.craterPicture(), { active: false }),
        pictureNode('waikaung', asBoard(art.garden(theme))),
        pictureNode('greenLine', art.greenLinePicture(), { active: false }),
        pictureNode('bg', art.roomsPicture(rooms)),
        canvas,
        pictureNode('kuang', art.wallsPicture(`${rooms} ${doors}`, walls, art.themes[theme].walls), {}, [
          walls.map((wall) => component(PolygonCollider, { points: rectCorners(wall) })),
        ]),
        doorsNode,
        onlooker(dog.with({ wears: [helmet] }), { x: -210, y: gardenTop - 4, scale: 1.35 }),
        bomb(seconds),
        touchNode,
        guide && guideHand(guide),
      ]),
    ]),
  ]);
}

/**
 * Each spot becomes a JSON array, so "0,90 40,-20" gives [0,90] and [40,-20]. Spots need exactly
 * one space between them, since a second one would yield an empty spot.
 */
const spotsOf = (stroke: string) => stroke.split(' ').map((spot) => JSON.parse(`[${spot}]`) as Spot);

/** "0,90 40,-20" is one stroke through those points of the house. */
export const words = (move: string): Solution => [
  dragThrough(runningStage(OneStrokePassDoorGameLogic)!.doorsNode, spotsOf(move)),
];

/**
 * Takes the first stroke, as the game allows no second one.
 */
export const tips = (level: Node, { solution: [stroke] }: HouseLevel & { solution: readonly string[] }): Node =>
  strokeTip(level, level.find('board/house')!, spotsOf(stroke));
