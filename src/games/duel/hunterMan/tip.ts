/*
 * Replays a solved board as a moving tip on copies of its pieces, except for the water trick,
 * which gets a tip picture. Place numbers are tracked move by move, and each move becomes gesture
 * steps that say where its pieces go.
 */
import { assign, type Node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { numbersIn, readMap, stepsFrom } from './chase';
import { HunterManGameLogic } from './HunterManGameLogic';
import { type HunterLevel, hunterWords } from './level';

/** Each step is a move and the runner's answer; whoever is called gets none. */
export function hunterManTip(level: Node, { mapInfo, runerPos, trick, solution = [] }: HunterLevel & Solved): Node {
  // A throw wins at any time.
  if (trick === 'water') return tipPicture(level, solution, hunterWords);
  const { hunters, runer, genHunter, pos } = level.get(HunterManGameLogic)!;
  const map = readMap(mapInfo);
  // The runner comes first, a called hunter last.
  const standing = [runerPos, ...numbersIn(mapInfo[0])];
  const at = (place: number) => ({ x: pos.children[place].x, y: pos.children[place].y });
  const steps = solution.flatMap((move): Step[] => {
    const gestures = stepsOf([move], hunterWords);
    // "3>5" gives 3 and 5, while "+4" gives 0 and 4, so a zero in front marks a call.
    const [from, to] = String(move).split(/[>+]/).map(Number);
    if (!from) {
      // The new length less one is the called hunter's index, which must match the last node
      // handed to movingTip.
      const piece = standing.push(to) - 1;
      return gestures.map((step) => ({ ...step, settles: [{ piece, to: { ...at(to), opacity: 255 } }] }));
    }
    const piece = standing.indexOf(from);
    standing[piece] = to;
    // The hunter's new place has to be entered first, since it may block the runner. With no free
    // step the runner stays.
    standing[0] = stepsFrom(map, standing[0], (place) => !standing.includes(place))[0] ?? standing[0];
    const [moves, settles] = [[{ piece, to: at(to) }], [{ piece: 0, to: at(standing[0]) }]];
    return gestures.map((step) => ({ ...step, moves, settles }));
  });
  return movingTip(level, [runer, ...hunters, ...(genHunter ? [genHunter] : [])], steps, (copyOf) => {
    // The copy starts unseen, and its settling step brings it to full opacity.
    if (genHunter) assign(copyOf(genHunter), { active: true, opacity: 0 });
  });
}
