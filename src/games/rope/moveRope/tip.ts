/*
 * Turns a level's stored solution into steps that movingTip can show. hangingsOf first replays the
 * ropes alone and notes for each step the look before, the look after and the lines in the way.
 * The second pass then walks the hero through those states with nextTarget, the rule that
 * Plays.walk uses too. Place, number and remaining roles carry over from step to step, so the
 * steps must be handled in their order.
 */
import { component, Figure, type Node, node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { countedLabel } from '../../../kits/tips/countedLabel';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import type { Pose } from '../../../kits/tips/TipSteps';
import { hungBetween, stakeAt } from '../common/stakes/StakeRope';
import type { MoveRopeLevel } from './level';
import { MoveRopeGameLogic } from './MoveRopeGameLogic';
import { RoleType } from './MREvent';
import { afterMeeting, type Line, nextTarget } from './model';

/** A rope that a step hangs elsewhere, how it looks before and after, and what is in the hero's way then. */
interface Hanging {
  step: Step;
  before: Node;
  after: Node;
  walls: readonly Line[];
}

function hangingsOf({ ropeCtrl, zhuangNodeArr, borderLineArr }: MoveRopeGameLogic, steps: readonly Step[]): Hanging[] {
  const ropes = ropeCtrl.map((rope) => ({ look: rope.node, ends: Object.values(rope.getStartNode()) }));
  return steps.map((step) => {
    const [way] = step.ways;
    const [from, to] = [way[0], way.at(-1)!].map(([x, y]) => stakeAt(zhuangNodeArr, { x, y })!);
    // If two ropes share the stake, the first in the list is taken, which is also the only one
    // that Plays.find lets move from there.
    const rope = ropes.find(({ ends }) => ends.includes(from))!;
    const { look: before, ends } = rope;
    // The end that stays put comes first: from A, a rope [A, B] carried to C becomes [B, C]. Later
    // steps look ropes up by these changed ends.
    rope.ends = [ends[from === ends[0] ? 1 : 0], to];
    rope.look = hungBetween(before, rope.ends[0], to);
    // Read only after this step's rope has its new ends, since the hero sets out once the rope
    // hangs there.
    const lines = ropes.map(({ ends: [startPos, endPos] }) => ({ startPos, endPos }));
    return { step, before, after: rope.look, walls: [...lines, ...borderLineArr] };
  });
}

/** Each step hangs a rope elsewhere, and the hero meets all whom he can reach then. */
export function moveRopeTip(level: Node, { solution = [] }: MoveRopeLevel & Solved): Node {
  const rules = level.get(MoveRopeGameLogic)!;
  const { moveRole: hero, ropeCtrl, roleObjArr } = rules;
  const hangings = hangingsOf(rules, stepsOf(solution));
  const [unarmed] = hero.node.children;
  const armed = node('armed', { y: unarmed.y }, [component(Figure, { data: hero.armed, auto: 'daiji_2' })]);
  // What isn't in the level yet comes right after what it lies on.
  const pieces = [
    ...ropeCtrl.map((rope) => rope.node),
    ...hangings.map(({ after }) => after),
    ...roleObjArr.map((role) => role.node),
    hero.node,
    unarmed,
    armed,
  ];
  const count = countedLabel(pieces, hero.numLabel.node);
  // Pieces are told by their index in the list, so whatever a step changes must have been put into
  // pieces above.
  const change = (piece: Node, to: Partial<Pose>) => ({ piece: pieces.indexOf(piece), to });
  const shown = { opacity: 255 };
  const gone = { opacity: 0 };

  let place = { x: hero.node.x, y: hero.node.y };
  let number = hero.roleNum;
  // Filtering below makes new lists, so the rules' own list of roles stays whole.
  let left = roleObjArr;
  const steps = hangings.map(({ step, before, after, walls }): Step => {
    // Reads place and left afresh at each call, so each meeting decides who comes next.
    const next = () => nextTarget(place, left, (role) => role.node, walls)?.roleObj;
    const settles = [];
    for (let role = next(); role; role = next()) {
      const met = role;
      const kind = met.getRoleType();
      place = { x: met.node.x, y: met.node.y };
      // Relies on a solution in which the hero survives each meeting; otherwise there is no number
      // to carry on.
      number = afterMeeting(number, kind, met.getCalType(), met.roleNum)!;
      left = left.filter((one) => one !== met);
      settles.push(change(met.node, gone));
      if (kind === RoleType.道具) settles.push(change(unarmed, gone), change(armed, shown));
    }
    // However many he meets, the hero makes one move to the last place, and the label gets the
    // final number.
    settles.push(change(hero.node, place), ...count(`${number}`));
    return { ...step, moves: [change(after, shown), change(before, gone)], settles };
  });
  return movingTip(level, pieces, steps);
}
