/*
 * Builds the two levels in which the role digs its way down through a heap of blocks five columns
 * wide. In the burrow the role has no physics body: it rides on the board's middle column, and the
 * level is won when it reaches the cave floor. In the shaft it is a physics body among solid
 * blocks, followed by a camera, and has to get past saws to an exit on the right. The components
 * find each other by relative node paths, so renaming or moving a node means changing the `ref`
 * calls as well.
 */
import { arrow, door } from '../../../../art/things/tools';
import { ladder } from '../../../../art/things/wood';
import {
  BoxCollider,
  Camera,
  CircleCollider,
  component,
  node,
  type Pieces,
  pictureNode,
  ref,
} from '../../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../../engine/physics';
import { burrow, masonry, saw, sawArm } from '../art';
import { ERItemMapLogic5 } from '../boards/ERItemMapLogic5';
import { ERChiLunGameLogic } from '../gears/ERChiLunGameLogic';
import { ERChiLunLogic } from '../gears/ERChiLunLogic';
import { ERChiLunRoleLogic, ShaftTag } from '../gears/ERChiLunRoleLogic';
import { EliminateRescueGameLogic2 } from '../logics/EliminateRescueGameLogic2';
import { type DigLevel, exitHeight } from '../things';
import { actor, box, cells, hurtBox, inputNode, land, sinkingSpider, standing, type Theme } from './parts';
import { BurrowWatch, Rider, SafeBelow, ShaftWatch } from './pieces';

/** The role must sink through the heap into its friend's cave before the spider has come down. */
export function burrowScene({ rows }: DigLevel, theme: Theme): Pieces {
  // The heap's foot is at `y`, and the role starts on its top: five rows put it at -350 + 5 * 112
  // = 210. The cave floor lies 180 below the foot, the height at which the companion stands and
  // the role's `lowest` ends the fall.
  const [size, y] = [112, -350];
  return [
    component(EliminateRescueGameLogic2, { roleNode: ref('role'), role2Node: ref('companion'), winDelay: 1 }),
    theme.sky(),
    land(theme.soil, y, -520, 520, 620),
    pictureNode('burrow', burrow(), { y: y - 100 }),
    pictureNode('arrow', arrow('leaf', 70), { y: y - 60, angle: -90 }),
    actor('companion', theme.other, { x: 115, y: y - 180, scale: 0.85 }),
    node('board', { y, anchor: [0.5, 0] }, [
      node('gridNode'),
      component(ERItemMapLogic5, { line: rows.length, row: 5, rows, ...cells(theme.kinds, size) }),
      component(BurrowWatch),
    ]),
    sinkingSpider(0, 470, 9),
    actor('role', theme.friend, { y: y + rows.length * size }, [
      hurtBox(),
      component(Rider, { lowest: y - 180 }),
      component(SafeBelow),
    ]),
    inputNode(),
  ];
}

/**
 * The arm starts far outside and ends at the saw's centre: on the left it runs from -896 to -296,
 * on the right it is mirrored. The deadly circle belongs to the saw alone, while the long box
 * carries the `Body` tag.
 */
function gear(y: number, isLeftPos: boolean) {
  const side = isLeftPos ? -1 : 1;
  return node('gearUnit', { y }, [
    component(ERChiLunLogic, { isLeftPos, moveSpeed: 170 }),
    pictureNode('strip', sawArm(), { x: side * 896, size: [600, 30], anchor: [isLeftPos ? 0 : 1, 0.5] }),
    pictureNode('gear', saw(), { x: side * 296 }, [component(CircleCollider, { tag: ShaftTag.Deadly, radius: 42 })]),
    component(BoxCollider, { tag: ShaftTag.Body, ...box(200, 24, side * 185) }),
  ]);
}

/** A shaft full of blocks, with saws on the way down and a door in its right wall. */
export function shaftScene({ rows, gears }: DigLevel, theme: Theme): Pieces {
  // Every height follows from these lines. Twelve rows put the bottom at 60 - 1200 = -1140, and
  // the door is counted in blocks up from there, as are the saws.
  const top = 60;
  const bottom = top - 100 * rows.length;
  const exitY = bottom + 100 * exitHeight;
  // Without friction a body pressed against a wall or a block slides down and does not stick to
  // it.
  const solid = (width: number, height: number) => [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { ...box(width, height), friction: 0 }),
  ];
  // Handed to `cells` as a function, so that building a cell makes new components: a component
  // cannot be shared between nodes. The collider is 4 lower than the solid body.
  const more = () => [solid(100, 100), component(BoxCollider, { tag: ShaftTag.Obstacle, ...box(100, 96) })];
  // Twelve rows need three courses of 400 each. The two extra ones carry the masonry on below the
  // bottom, where the camera may still look.
  const courses = Array.from({ length: Math.ceil(rows.length / 4) + 2 }, (_, i) => top - 200 - 400 * i);
  // The sky stays outside the group that the camera names. The side bodies have their inner faces
  // at -250 and 250, exactly the width of five blocks, so a change of block size or column count
  // has to move them too. The exit's box covers 180 to 250, inside the last column, and not the
  // door that is drawn further right. Saws alternate, starting on the left.
  return [
    component(ERChiLunGameLogic, { roleNode: ref('shaft/role'), camreaNode: ref('camera'), loseDelay: 1 }),
    theme.sky(),
    node('camera', {}, [component(Camera, { groups: ['shaft'] })]),
    node('shaft', { group: 'shaft' }, [
      courses.map((y) => [
        pictureNode('back', masonry(500, true), { y }),
        [-375, 375].map((x) => pictureNode('wall', masonry(250), { x, y })),
      ]),
      land('soil', top, -520, -250, 50),
      land('soil', top, 250, 520, 50),
      land('stone', bottom, -250, 250),
      standing('door', door(true, 'leaf', 104, 150), { x: 304, y: exitY }),
      // The blocks hide it from all but those who have dug deeper than the door.
      standing('ladder', ladder(100 * exitHeight), { x: 208, y: bottom }),
      pictureNode('way', arrow('leaf', 80), { x: 305, y: exitY + 210, angle: -90 }),
      pictureNode('way', arrow('leaf', 80), { x: gears.length % 2 ? 305 : -305, y: top - 130, angle: -90 }),
      // Out of reach for somebody whom a block still keeps out of the last column.
      node('exit', { x: 215, y: exitY - 180 }, [component(BoxCollider, { tag: ShaftTag.Exit, ...box(70, 400) })]),
      node('floor', { y: bottom - 50 }, solid(600, 100)),
      // A falling block may push the role aside.
      [-350, 350].map((x) => node('side', { x, y: (top + bottom) / 2 }, solid(200, top - bottom))),
      node('board', { y: bottom, anchor: [0.5, 0] }, [
        node('gridNode'),
        component(ERItemMapLogic5, {
          line: rows.length,
          row: 5,
          rows,
          cameraNode: ref('../../camera'),
          ...cells(theme.kinds, 100, { more }),
        }),
        component(ShaftWatch, { role: ref('../role') }),
      ]),
      gears.map((height, i) => gear(bottom + 100 * height, i % 2 === 0)),
      actor(
        'role',
        theme.friend,
        { y: top + 1, scale: 1.5 },
        [
          component(ERChiLunRoleLogic),
          component(RigidBody, { gravityScale: 4, fixedRotation: true, maySleep: false }),
          component(BodyCircle, { radius: 14, offset: { x: 0, y: 14 }, friction: 0 }),
          component(BoxCollider, { tag: ShaftTag.Body, ...box(30, 62, 0, 33) }),
          component(BoxCollider, { tag: ShaftTag.Sensor, ...box(6, 16, 19, 36) }),
        ],
        'yidong',
        0.58,
      ),
      inputNode(),
    ]),
  ];
}
