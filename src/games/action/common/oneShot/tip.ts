import type { Node, Point } from '../../../../engine';
import { alongWay, boxMeetsCircle, lengthOf, type Spot } from '../../../../engine/geometry';
import type { Solved } from '../../../../kits/gameBundle';
import { type Step, stepsOf } from '../../../../kits/tips/solutionMarks';
import { stepsPicture } from '../../../../kits/tips/tipPicture';
import { type Board, type Box, facing } from './board';

const pace = 5;
/** How far from the middle of the shot its line begins: a board may stand close by. */
const off = 45;

const holds = ([x, y, width, height, angle = 0]: Box, place: Point): boolean =>
  boxMeetsCircle({ centre: { x, y }, width, height, angle }, place, 0);

/** Where the aim meets a board inside the room. */
function bounceOn(way: readonly Spot[], walls: readonly Box[]): Spot | undefined {
  const length = lengthOf(way);
  for (let far = 0; far < length; far += pace) {
    const { place } = alongWay(way, far / length);
    if (walls.some((wall) => holds(wall, place))) return [place.x, place.y];
  }
  return undefined;
}

/** From the shot, not from farther on, where the finger begins so as not to hide it. */
function aimFrom(level: Node, { shooter, walk = 0 }: Board, [begin, end]: readonly Spot[]): Spot[] {
  const { x, y } = level.find('shooter/mouth')!;
  const mouth: Spot = [shooter[0] + walk + facing(shooter) * x, shooter[1] + y];
  const { place } = alongWay([mouth, begin], off / lengthOf([mouth, begin]));
  return [[place.x, place.y], end];
}

/** The finger aims best at the far end of its line, but the shot is seen to bounce off before. */
export function shotTip(level: Node, board: Board & Solved): Node {
  const steps = stepsOf(board.solution ?? []);
  const aim = steps.at(-1)!;
  const way = aimFrom(level, board, aim.ways[0]);
  const bounce = bounceOn(way, board.walls);
  return stepsPicture(level, bounce ? [...steps.slice(0, -1), { ...aim, ways: [way], bounce } satisfies Step] : steps);
}
