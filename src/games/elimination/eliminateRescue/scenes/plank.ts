/*
 * Builds the node list of a level in which a thorny plank hangs by its right end and leans on a
 * board of solid blocks. The plank is welded to an axle, and the axle turns on a fixed mount, so
 * the plank can only swing about the hinge; clearing blocks takes away what holds it up. The
 * level's logic gets refs to the role and to the plank, and PlankGone and Rider sit on those two
 * nodes.
 */
import { screw } from '../../../../art/things/metal';
import { plank } from '../../../../art/things/wood';
import { component, node, type Pieces, pictureNode, ref } from '../../../../engine';
import { BodyBox, BodyCircle, RevoluteJoint, RigidBody, WeldJoint } from '../../../../engine/physics';
import { spikes } from '../art';
import { ERGridNodeLogicNewGame2 } from '../boards/ERGridNodeLogic';
import { ERItemMapLogicNewGame2 } from '../boards/ERNewGameBoard';
import { EliminateRescueGameLogicNew2 } from '../logics/EliminateRescueGameLogicNew2';
import { hinge, type PlankLevel, plankLength } from '../things';
import { actor, box, cells, coveringLand, deadlySpikes, hurtBox, inputNode, land, standing, type Theme } from './parts';
import { PlankGone, Rider } from './pieces';

/**
 * The board hangs down from this corner, and the home and the role stand at the same height.
 * Moving one of them alone would leave a step in the way home.
 */
const [left, top] = [-345, 110];

/** A thorny plank bars the way home; it rests on a heap that rises towards spikes. */
export function plankScene({ columns, speed }: PlankLevel, theme: Theme): Pieces {
  // Rounded down so that the columns fit into 528: 6 columns give cells of 88, 7 give 75 and a
  // board of 525. The count of lines is rounded up instead, so that 88 gives 10 lines and covers
  // at least 840.
  const size = Math.floor(528 / columns);
  // A function, so that each call makes a new body and box rather than handing one pair to several
  // cells. Static bodies carry the plank without being pushed away by it.
  const more = () => [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { ...box(size, size), friction: 0 }),
  ];
  // The refs find their nodes by name or path, so a renamed node needs its refs changed too.
  return [
    component(EliminateRescueGameLogicNew2, { roleNode: ref('role'), boardNode: ref('plank'), loseDelay: 1 }),
    theme.sky(),
    land('stone', top, 195, 520, 600),
    pictureNode('post', plank(160, 26, false), { x: hinge.x, y: top + 80, angle: 90 }),
    standing('home', theme.home, { x: 320, y: top, scale: 0.75 }),
    node('board', { x: left, y: top, anchor: [0, 1] }, [
      component(ERItemMapLogicNewGame2, {
        ...cells([0, 2, 3, 5, 6], size, { type: ERGridNodeLogicNewGame2, more }),
        line: Math.ceil(840 / size),
        row: columns,
        // The longest fall is over before the input opens again.
        gridMoveSpeed: 1700,
        movePos: { x: 0, y: speed / 60 },
        clickNode: ref('../clickNode'),
      }),
    ]),
    node('clickNode', { size: [750, 1100] }),
    pictureNode('roof', plank(1040, 44), { y: 452 }),
    deadlySpikes(760, { y: 404, angle: 180 }),
    node('mount', hinge, [component(RigidBody, { type: 'static' })]),
    node('axle', hinge, [
      component(RigidBody),
      component(BodyCircle, { radius: 60, density: 40, sensor: true }),
      component(RevoluteJoint, { other: ref('../mount', RigidBody) }),
    ]),
    node('plank', { ...hinge, angle: 21 }, [
      component(RigidBody, { gravityScale: 3, maySleep: false }),
      component(BodyBox, { ...box(plankLength, 28, -plankLength / 2), friction: 0 }),
      component(WeldJoint, { other: ref('../axle', RigidBody) }),
      component(PlankGone, { ledge: { x: 225, y: top } }),
      pictureNode('thorns', spikes(plankLength - 50), { x: -plankLength / 2 - 18, y: 28 }),
      pictureNode('wood', plank(plankLength + 20, 26), { x: 10 - plankLength / 2, y: 4 }),
    ]),
    pictureNode('bolt', screw('sun'), hinge),
    actor('role', theme.friend, { x: left + size / 2 + 10, y: top }, [hurtBox(), component(Rider, { lowest: -440 })]),
    coveringLand(theme.soil),
    inputNode(),
  ];
}
