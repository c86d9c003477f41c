/*
 * Builds the moving tip of a chase by replaying the stored solution with the solver's rules and
 * noting, for each step, which pieces change and how. The player's walk goes into a step's moves;
 * the pursuer's answer, fallen bridges and newly offered rings go into what settles after it. Cup
 * levels get a still picture without marks.
 */
import { assign, type Node, pictureNode } from '../../../engine';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import type { PieceMove, Pose } from '../../../kits/tips/TipSteps';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { freeStone } from './art';
import { BBPlayerType, type BrainLevel, type ChaseLevel, frail, type Line, startPoints } from './BBDef';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBLine } from './BBLine';
import { ruins } from './BBLine1';
import { BBPlayer } from './BBPlayer';
import { BBPoint } from './BBPoint';
import { BBRubLine } from './BBRubLine';
import { burnBrainWords } from './level';
import { chaseOn, isBroken } from './solver';

const opacityOf = (isShown: boolean) => ({ opacity: isShown ? 255 : 0 });

/** Each step is one of the player's, and the pursuer's answer. */
function chaseTip(level: Node, board: ChaseLevel): Node {
  const { prefabId } = level.get(BBGameLogic1)!;
  const players = level.all(BBPlayer).map(({ node }) => node);
  // Point ids, line numbers and player types serve as indexes into these lists, so the nodes have
  // to come in the same order as the board's data.
  const points = level.all(BBPoint).map(({ node }) => node);
  const rings = points.map((point) => point.child('ring')!);
  // The coloured stones go along with those who stand on them.
  const taken = startPoints.map((id) => points[id].child('stone')!);
  const rub = level.first(BBRubLine);
  // Some lines look different later: a rotten bridge breaks, and the painted line becomes the player's.
  const looks = level.all(BBLine).map(({ node, lineSpriteFrame }, i) => {
    // Only these lines get a second picture, laid out beside the first as a piece of its own; the
    // others have one entry and must not go through changeLook.
    const next = board.lines[i][2] === frail ? ruins : i === board.rub ? BBPlayerType.自己 : undefined;
    return [node.children[0], next === undefined ? [] : pictureNode('later', lineSpriteFrame[next])].flat();
  });
  const pieces = [...players, ...taken, ...rings, ...looks.flat(), ...(rub ? [rub.target, rub.sign!] : [])];
  const change = (piece: Node, to: Partial<Pose>): PieceMove => ({ piece: pieces.indexOf(piece), to });
  const changeLook = ([first, later]: readonly Node[]) => [
    change(first, opacityOf(false)),
    change(later, opacityOf(true)),
  ];
  // Sets all rings, not just the offered ones, so those of the step before go out.
  const offer = (ids: readonly number[]) => rings.map((ring, id) => change(ring, opacityOf(ids.includes(id))));
  const walk = (who: BBPlayerType.自己 | BBPlayerType.AI, to: number) => {
    const [{ x, y }, from] = [points[to], points[startPoints[who]]];
    // A stone is a child of its starting point, so it moves by the distance from there, not from
    // the last stop: from (0, -48) to (186, 178) its pose is (186, 226).
    return [change(players[who], { x, y }), change(taken[who], { x: x - from.x, y: y - from.y })];
  };

  let chase = chaseOn(board, prefabId);
  let now = chase.start;
  const steps = board.solution.map((move): Step => {
    const [gesture] = stepsOf([move], burnBrainWords);
    if (move === 'rub') {
      const lines = board.lines.map(
        (line, i): Line => (i === board.rub ? [line[0], line[1], BBPlayerType.自己] : line),
      );
      // The solver must know the line as the player's own before it lists further steps. The chase
      // itself stays where it is: rubbing brings no answer from the pursuer.
      chase = chaseOn({ ...board, lines }, prefabId);
      const cleared = [change(rub!.target, opacityOf(false)), change(rub!.sign!, opacityOf(true))];
      return { ...gesture, settles: [...cleared, ...changeLook(looks[board.rub!]), ...offer(chase.stepsFrom(now))] };
    }
    const moves = walk(BBPlayerType.自己, Number(move));
    const next = chase.after(now, Number(move));
    // Home.
    if (typeof next === 'number') return { ...gesture, moves, settles: offer([]) };
    // Needs the chase both before and after the step, so it comes before now is replaced. It
    // catches bridges broken by either walker.
    const fallen = looks.filter((_, i) => isBroken(next.gone, i) && !isBroken(now.gone, i));
    now = next;
    const answer = [...walk(BBPlayerType.AI, now.foe), ...fallen.flatMap(changeLook), ...offer(chase.stepsFrom(now))];
    return { ...gesture, moves, settles: answer };
  });

  // Rings are switched on in the copy and hidden by opacity instead, since the steps change
  // nothing but opacity on them.
  return movingTip(level, pieces, steps, (copyOf) => {
    for (const ring of rings) assign(copyOf(ring), { active: true, scale: 1, ...opacityOf(ring.active) });
    if (rub) assign(copyOf(rub.sign!), { active: true, opacity: 0 });
    // The coloured stones leave with their walkers, so a plain one is laid at each start to remain
    // there.
    for (const id of startPoints) {
      const start = copyOf(points[id]);
      start.parent!.add(pictureNode('stone', freeStone, { x: start.x, y: start.y }), 0);
      // The coloured stones lie on all others.
      start.zIndex = 1;
    }
  });
}

/** The way home, step by step. Which cups to turn is told by words, over the board as it stands. */
export const burnBrainTip = (level: Node, data: BrainLevel): Node =>
  'cups' in data ? tipPicture(level, []) : chaseTip(level, data);
