/*
 * Turns a drafted room into the mouth point and the boxes that the flight sweeps aim through, with
 * the figures' areas set on their foot points and the trick either still to do or already done.
 */
import type { Spot } from '../../../../../kits/replay/solution';
import { areas, type Box, facing, goalScale, mouthOf, moverSize, portalSize } from '../board';
import type { Theme } from '../theme';
import type { Draft } from './drafts';
import type { Scene } from './flight';

const placed = ([x, y, width, height]: Box, [footX, footY]: Spot, scale = 1): Box => [
  footX + x * scale,
  footY + y * scale,
  width * scale,
  height * scale,
];

/** The room as the shot finds it, before or after the player has done its trick. */
export function sceneOf(room: Draft, theme: Theme, isDone: boolean): Scene {
  const { cover, movers = [], bomb, portal, stretch } = room;
  const done = Number(isDone);
  // Walking shifts the shooter, but the mouth below takes its side from where the room first put
  // him, so a walk never turns him round.
  const shooter: Spot = [room.shooter[0] + done * (room.walk ?? 0), room.shooter[1]];
  const target: Spot = [room.target[0], room.target[1] + done * (room.lift ?? 0)];
  const [ahead, up] = mouthOf(!!theme.isKicked);
  const walls = [...room.walls];
  // Only a rubbed cover vanishes. Any other one stays a wall, shifted by `by`, which it must
  // therefore have once the trick is done.
  if (cover && !(isDone && cover.how === 'rub')) walls.push(placed(cover.box, isDone ? cover.by! : [0, 0]));
  // Order matters: the first mover wins when struck, all later ones lose.
  const [mover, ...decoys] = movers.map(([x, y, way]): Box => [x, y, ...moverSize(way)]);
  const scale = !stretch ? 1 : isDone ? goalScale.large : goalScale.small;
  const wins = [placed(theme.goal ? areas.goal : areas.figure, target, scale)];
  if (mover) wins.push(mover);
  if (bomb) wins.push(placed(areas.bomb, bomb));
  if (portal) wins.push([...portal, portalSize, portalSize]);
  return {
    mouth: [shooter[0] + facing(room.shooter) * ahead, shooter[1] + up],
    shooter: placed(areas.shooter, shooter),
    walls,
    bumpers: room.bumpers ?? [],
    wins,
    loses: decoys,
  };
}
