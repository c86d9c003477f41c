/*
 * Builds the two levels in which a framed wall of cells with spikes on its leading edge advances
 * on the role. `press` moves it to the left along the ground, and any other scene lets it rise
 * towards a swing under balloons. Both share the cell grid, the game logic, the clock and the
 * ground in front.
 */
import { gorilla } from '../../../../art/figures/cast/gorilla';
import { panel } from '../../../../art/things/boards';
import { plank } from '../../../../art/things/wood';
import { component, node, type Pieces, pictureNode, ref } from '../../../../engine';
import { BodyBox, RigidBody } from '../../../../engine/physics';
import { balloons, masonry } from '../art';
import { ERItemMapLogic3, ERItemMapLogic4 } from '../boards/ERGrowingBoard';
import { EliminateRescueGameLogic5 } from '../logics/EliminateRescueGameLogic5';
import { floorY, type GrowingLevel } from '../things';
import { actor, cells, clock, coveringLand, deadlySpikes, hurtBox, inputNode, standing, type Theme } from './parts';

/** A wall with spikes that comes from the side, or from below. */
export function growingScene({ scene, across, speed, seconds }: GrowingLevel, theme: Theme): Pieces {
  const size = scene === 'press' ? 116 : 132;
  // The frame is 40 wider than the cells: four cells of 116 make 464, and the frame 504.
  const breadth = across * size + 40;
  const grid = cells(theme.kinds, size);
  // Made once and placed in one board only, since a single one of the two builders below runs.
  // Calling both would put the same components into two nodes.
  const body = [component(RigidBody, { type: 'kinematic' }), component(BodyBox), node('gridNode', { zIndex: 1 })];
  // Here `across` counts lines, and the wall grows along its eight rows; in `rise` the two numbers
  // change places.
  const press = () => [
    standing('wall', masonry(180), { x: -440, y: floorY }),
    node('board', { x: -15, y: floorY, anchor: [0, 0] }, [
      body,
      component(ERItemMapLogic3, { ...grid, line: across, row: 8, rowMode: true, moveSpeed: { x: -speed, y: 0 } }),
      pictureNode('frame', panel(900, breadth, 'wood'), { anchor: [0, 0] }),
      deadlySpikes(breadth - 30, { x: -24, y: breadth / 2, angle: 90 }),
      actor('driver', gorilla, { x: 130, y: breadth, scaleX: -1.5, scaleY: 1.5 }),
    ]),
    actor('role', theme.friend, { x: -300, y: floorY, scale: 1.1 }, hurtBox()),
  ];
  // The plank is 26 thick and centred at 307, so its top is at 320, where the role stands.
  const rise = () => [
    node('board', { x: -breadth / 2, y: 90, anchor: [0, 1] }, [
      body,
      component(ERItemMapLogic4, { ...grid, line: 8, row: across, lineMode: true, moveSpeed: { x: 0, y: speed } }),
      pictureNode('frame', panel(breadth, 900, 'wood'), { anchor: [0, 1] }),
      deadlySpikes(breadth - 30, { x: breadth / 2, y: 24 }),
    ]),
    [-30, 230].map((x) => standing('balloons', balloons(), { x, y: 315, scale: 0.9 })),
    pictureNode('swing', plank(300, 26), { x: 100, y: 307 }),
    actor('role', theme.friend, { x: 100, y: 320, scale: 1.1 }, hurtBox()),
  ];
  return [
    component(EliminateRescueGameLogic5, { roleNode: ref('role'), winDelay: 1, loseDelay: 1 }),
    theme.sky(),
    scene === 'press' ? press() : rise(),
    coveringLand(theme.soil),
    clock(seconds),
    inputNode(),
  ];
}
