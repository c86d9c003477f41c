/*
 * Builds the levels with a fixed heap on the right and a goal on the left. The level's rows and
 * the scene's room decide the cell size, and the way of clearing decides which board component
 * runs. A common set of rules then goes to the game logic of the chosen scene, which changes
 * single entries where it differs. The watch on the root looks through the whole tree for the
 * board and for a moving danger.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { emoji } from '../../../../art/drawing/svg';
import { bus } from '../../../../art/figures/cast/bus';
import { fireman } from '../../../../art/figures/cast/fireman';
import { component, node, type Pieces, ref } from '../../../../engine';
import { BodyBox, RigidBody, WeldJoint } from '../../../../engine/physics';
import { toolKeys } from '../../../../kits/stages/toolKeys';
import { balloons, blaze } from '../art';
import { ERItemMapLogic1 } from '../boards/ERItemMapLogic1';
import { ERItemMapLogic2 } from '../boards/ERItemMapLogic2';
import { ERRolePos } from '../EREventDef';
import { EliminateRescueGameLogic } from '../logics/EliminateRescueGameLogic';
import { EliminateRescueGameLogic9 } from '../logics/EliminateRescueGameLogic9';
import { EliminateRescueGameLogic3, EliminateRescueGameLogic4 } from '../logics/ERAddTimeLogic';
import { floorY, type HeapLevel } from '../things';
import { actor, box, cells, clock, hurtBox, inputNode, land, sinkingSpider, standing, type Theme } from './parts';
import { HeapWatch, Rider } from './pieces';

/**
 * Shared by the house, the waiting companion and the role's goal, which have to line up.
 */
const homeX = -278;
/** The room that each scene leaves its heap: right edge, width, height. */
const rooms = {
  tower: [345, 520, 740],
  balloon: [345, 520, 620],
  fire: [235, 425, 850],
  bus: [235, 425, 850],
  spider: [235, 425, 850],
} as const;

const addTimeKey = () => toolKeys({ name: '加时', icon: emoji('alarm-clock', alarmClock, 46), method: 'addTime' });

/** A heap between the role and where it wants to be. */
export function heapScene({ scene, clears, rows, seconds }: HeapLevel, theme: Theme): Pieces {
  const [right, widest, highest] = rooms[scene];
  // The first row sets the width, so `rows` must not be empty and its rows should be equally long.
  const [line, row] = [rows.length, rows[0].length];
  // The tighter side wins. Six lines of five in the `fire` room allow 425 / 5 = 85 across and 850
  // / 6 = 141 up, so cells are 85 wide. The cap of 160 keeps small heaps from getting huge cells.
  const size = Math.floor(Math.min(widest / row, highest / line, 160));
  // The right edge stays put whatever the size, as the role's place beside the heap is counted
  // from it. In the example above, `left` is 235 - 425 = -190.
  const left = right - row * size;
  const taps = clears === 'groups';
  const grid = { line, row, rows, ...cells(theme.kinds, size) };
  // A board that clears by strokes has both modes on unless the level limits it to lines or to
  // columns.
  const board = node('board', { x: left, y: floorY, anchor: [0, 0] }, [
    taps
      ? component(ERItemMapLogic2, { ...grid, gridMoveSpeed: 26 * size })
      : component(ERItemMapLogic1, { ...grid, lineMode: clears !== 'columns', rowMode: clears !== 'lines' }),
  ]);
  const rules = {
    roleNode: ref('role'),
    role2Node: ref('companion'),
    roleMoveTime: taps || scene === 'tower' ? 1.1 : 0.4,
    roleScaleX: -1,
    endPos: { x: homeX, y: 0 },
    isDoor: true,
    role2EndAni: 'shengli',
    rolePos: taps ? ERRolePos.Left : scene === 'tower' ? ERRolePos.Up : ERRolePos.Right,
    loseDelay: 1,
  };
  const home = () => standing('home', theme.home, { x: homeX, y: floorY, scale: 0.92 });
  const waiting = () => actor('companion', theme.other, { x: homeX, y: floorY + 138, scale: 0.9 });
  const role = (x: number, y: number, pieces: Pieces = [], data = theme.friend) =>
    actor('role', data, { x, y, size: [130, 140], scale: 1.15, zIndex: 5 }, pieces);
  const beside = right + 65;

  // Functions, so that only the chosen scene's nodes are made. The spider's speed is its way down
  // to 140 above the floor, divided by the level's seconds less 0.2; `seconds` must therefore be
  // greater than 0.2.
  const casts: Record<HeapLevel['scene'], () => Pieces> = {
    // With taps the role stands over the last column and rides down as that shrinks. Otherwise it
    // stands over the middle of the whole heap and has no `Rider`.
    tower: () => [
      component(EliminateRescueGameLogic, rules),
      home(),
      waiting(),
      role(right - (taps ? size : row * size) / 2, floorY + line * size, [
        taps && component(Rider, { lowest: floorY }),
      ]),
    ],
    // The weld holds the role 125 below the hook: 330 - 125 = 205, its starting height. If one of
    // these numbers changes, the others must follow. The floor needs a body of its own because
    // `land` is only a picture.
    balloon: () => [
      component(EliminateRescueGameLogic9, { ...rules, roleMoveTime: 1.5, isBlink: true }),
      home(),
      waiting(),
      standing('balloons', balloons(), { x: 120, y: 325 }),
      node('hook', { x: 80, y: 330 }, [component(RigidBody, { type: 'static' })]),
      node('floor', { y: floorY - 50 }, [component(RigidBody, { type: 'static' }), component(BodyBox, box(1000, 100))]),
      role(80, 205, [
        component(RigidBody, { gravityScale: 3, fixedRotation: true }),
        component(BodyBox, box(60, 120, 0, 60)),
        component(WeldJoint, { other: ref('../hook', RigidBody), otherAnchor: { x: 0, y: -125 } }),
      ]),
    ],
    fire: () => [
      component(EliminateRescueGameLogic4, { ...rules, endPos: { x: -110, y: 0 }, isDoor: false, role2EndAni: '' }),
      home(),
      actor('companion', blaze, { x: homeX, y: floorY + 200, scale: 1.7 }),
      role(beside, floorY, [], fireman),
      addTimeKey(),
    ],
    // The scale makes the bus 205 wide, whatever the width of its drawing.
    bus: () => [
      component(EliminateRescueGameLogic3, { ...rules, role2EndAni: '' }),
      actor('companion', bus, { x: -295, y: floorY }, [], 'yidong', 205 / bus.width),
      role(beside, floorY),
      addTimeKey(),
    ],
    // It arrives with the last second.
    spider: () => [
      component(EliminateRescueGameLogic, rules),
      home(),
      waiting(),
      sinkingSpider(beside, 330, (330 - floorY - 140) / (seconds - 0.2)),
      role(beside, floorY, hurtBox()),
    ],
  };
  // Only the spider scene has an `ERMoveNodeLogic`, so in the others the watch finds no danger to
  // stop and just reports a heap that cannot be cleared.
  return [
    theme.sky(),
    land(theme.soil, floorY),
    board,
    casts[scene](),
    component(HeapWatch),
    clock(seconds),
    inputNode(),
  ];
}
