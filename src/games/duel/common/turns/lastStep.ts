import { tone, white } from '../../../../art/drawing/palette';
import { drawing, line } from '../../../../art/drawing/shapes';
import { assign, type Node, type Point, pictureNode } from '../../../../engine';

const arrows = () =>
  drawing('duel last step', [-34, -26, 68, 52], () => {
    const path = 'M-22-15L-7 0L-22 15M5-15L20 0L5 15';
    return line(path, white, 18) + line(path, tone.berry.base, 9);
  });

/** Shows where the computer's piece has just come from. */
export const lastStep = (): Node => pictureNode('lastStep', arrows(), { active: false, zIndex: 5 });

/** Lays the level's arrows on the point that the piece leaves; both points are in the world. */
export function showLastStep(level: Node, from: Point, to: Point): void {
  const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  const { x, y } = level.toLocal(from);
  assign(level.child('lastStep')!, { x, y, angle, active: true });
}

export function hideLastStep(level: Node): void {
  level.child('lastStep')!.active = false;
}
