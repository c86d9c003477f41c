/*
 * Builds the ground of a board on physics ropes: the earth, the solid floor, spikes, and on
 * request a trapdoor or a hatch. `groundOf` chooses the parts by place and by the keys of the
 * board; at sea the same solid is turned over and becomes a surface to float up to. Trapdoor and
 * hatch hand their movable parts to an `RCRGroundCtrl`, which sits on a touch area of its own
 * above the floor.
 */
import { hero } from '../../../art/figures/cast';
import { ground } from '../../../art/things/ground';
import { BoxCollider, component, Figure, type Node, node, type Pieces, pictureNode } from '../../../engine';
import { Tag } from '../common/ropes/RopeDef';
import { floor } from '../common/ropes/rigging';
import { boardPicture, cellarPicture, minesPicture, pitPicture, spikesPicture } from './art';
import { RCRGroundCtrl, RCRGroundType } from './roped/RCRGroundCtrl';
import { RCRSpecialRole } from './roped/RCRSpecialRole';
import { UntilMoved } from './roped/UntilMoved';
import { places, surfacePicture } from './scenery';
import { groundY, type PlaceName, pitWidth, type RopedBoard, type Stretch } from './things';

/**
 * Half the width of the board; stretches that end exactly here are prolonged to `edge` on that
 * side.
 */
const boardEdge = 340;
const edge = 560;
const depth = 470;
/** Far wider than the screen: nothing that is flung falls past it. */
const reach = 2000;

/**
 * The picture is placed by its middle, so its upper edge lies 6 below `top`.
 */
export const earth = (place: PlaceName, top = groundY) =>
  pictureNode(
    'earth',
    ground(
      [
        [0, 0],
        [2 * edge, 0],
        [2 * edge, depth],
        [0, depth],
      ],
      places[place].ground,
    ),
    { y: top - depth / 2 - 6 },
  );

/**
 * 60 thick and centred 30 below `groundY`, so its upper side is exactly at `groundY`. With `flip`
 * -1 its lower side is at `-groundY`.
 */
export const solid = ([left, right]: Stretch = [-reach, reach], flip = 1) =>
  floor((left + right) / 2, flip * (groundY - 30), right - left, 60);

/** Hazards that reach the edge of the board go on beside the screen, for whoever is flung there. */
const goingOn = ([left, right]: Stretch): Stretch => [
  left === -boardEdge ? -edge : left,
  right === boardEdge ? edge : right,
];

/**
 * The collider is 20 narrower than the stretch: from 80 to 300 it kills between 90 and 290, so
 * grazing the outermost spikes does no harm.
 */
const killer = ([left, right]: Stretch, y: number, look: Node) =>
  node('spikes', { x: (left + right) / 2, y }, [
    component(BoxCollider, { tag: Tag.killer, size: { width: right - left - 20, height: 70 } }),
    look,
  ]);
const spikes = (stretch: Stretch, y = groundY) =>
  killer(stretch, y, pictureNode('look', spikesPicture(stretch[1] - stretch[0]), { y: 28 }));

/** Where fingers work the floor; lines begin elsewhere. */
const floorTouch = (x: number, width: number, control: RCRGroundCtrl) =>
  node('groundCtrl', { x, y: groundY - 70, size: [width, 260], zIndex: 5 }, [control]);

function trapdoor(middle: number): Pieces {
  const half = pitWidth / 2;
  const bottom = groundY - 180;
  // Each board covers half of the pit and slides outwards by its own width, so together they lay
  // it open completely. The picture is mirrored on the left.
  const openGrounds = [-1, 1].map((side) => ({
    ground: floor(middle + (side * half) / 2, groundY - 20, half, 40, [
      pictureNode('look', boardPicture(half), { scaleX: side, y: 4 }),
    ]),
    moveX: side * half,
  }));
  // The solid floor leaves a gap as wide as the pit, with a second floor 180 deeper that carries
  // the spikes.
  return [
    solid([-reach, middle - half]),
    solid([middle + half, reach]),
    floor(middle, bottom - 30, reach, 60),
    pictureNode('pit', pitPicture, { x: middle, y: groundY - 95 }),
    spikes([middle - half + 6, middle + half - 6], bottom),
    openGrounds.map(({ ground }) => ground),
    floorTouch(0, reach, component(RCRGroundCtrl, { type: RCRGroundType.双指拉开, openGrounds })),
  ];
}

/**
 * The hero is there twice: a small figure waits in the cellar and watches the lid, while the one
 * on the ground, with collider and speed, is handed to the control.
 */
function hatch(x: number): Pieces {
  const specialRole = node('hero', { x, y: groundY, zIndex: 1 }, [
    component(Figure, { data: hero, auto: 'daiji' }),
    component(BoxCollider, { tag: Tag.hero, size: { width: 70, height: 100 }, offset: { x: 0, y: 50 } }),
    component(RCRSpecialRole, { speed: 420 }),
  ]);
  const lid = pictureNode('lid', boardPicture(160), { x, y: groundY - 16 });
  // The lid is 160 wide and moves by 150, which uncovers nearly the whole cellar.
  const moveGround = { ground: lid, moveX: 150 };
  return [
    pictureNode('cellar', cellarPicture, { x, y: groundY - 79 }),
    node('waiting', { x: x - 12, y: groundY - 152, scale: 0.8 }, [
      component(Figure, { data: hero, auto: 'sikao1' }),
      component(UntilMoved, { lid }),
    ]),
    lid,
    specialRole,
    floorTouch(x, 260, component(RCRGroundCtrl, { type: RCRGroundType.拖拽移动, moveGround, specialRole })),
  ];
}

/** What the animals come down on, or float up to. */
export function groundOf({ place, spikes: stretches = [], pit, hatch: hatchX }: RopedBoard): Pieces {
  // At sea `pit` and `hatch` are not looked at, and the hazards hang at `-groundY`.
  if (place === 'sea')
    return [
      pictureNode('surface', surfacePicture, { y: 630 }),
      solid(undefined, -1),
      stretches
        .map(goingOn)
        .map((one) => killer(one, -groundY, pictureNode('look', minesPicture(one[1] - one[0]), { y: -44 }))),
    ];
  // Both are compared with undefined because 0, the middle of the board, is a valid place for
  // either.
  return [
    earth(place),
    pit === undefined ? solid() : trapdoor(pit),
    hatchX !== undefined && hatch(hatchX),
    stretches.map((one) => spikes(goingOn(one))),
  ];
}
