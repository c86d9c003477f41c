import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { assign, Label, type Node, Sprite } from '../src/engine';
import { playOut } from '../src/kits/replay/playOut';
import { TipOfStart } from '../src/kits/tips/TipOfStart';
import { TipSteps } from '../src/kits/tips/TipSteps';
import { enterStage, silence } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';

silence();

/** What steps move or change, by the names of its nodes. */
const changing = /^(piece|ring|look|later|role|label|rope|hung)$/;

/** Where something of that kind is seen, how long, and as what; the marks of the steps don't count. */
function seenIn(level: Node): string[] {
  const isSeen = (node: Node): boolean =>
    node === level || (node.name !== 'marks' && node.active && node.opacity > 0 && isSeen(node.parent!));
  return level
    .subtree()
    .filter((node) => changing.test(node.name) && isSeen(node))
    .map((node) => {
      const { x, y } = level.toLocal(node.worldPlace);
      // A little more, or halves would go either way.
      const numbers = [x, y, node.angle, node.width / 10].map((number) => Math.round(number + 0.1));
      return `${numbers} ${node.get(Sprite)?.picture?.name ?? ''} ${node.get(Label)?.text ?? ''}`;
    })
    .sort();
}

const cases: [keyof typeof GameTypeDef, level: number][] = [
  // A rotten bridge and a follower, a hunter, and wet paint.
  ['BurnBrain', 8],
  ['BurnBrain', 17],
  ['BurnBrain', 30],
  // Who shares a pen, a prop to take along, and ropes that hang in the way.
  ['MoveRope', 3],
  ['MoveRope', 8],
  ['MoveRope', 76],
];

test.each(cases)('each page of the tip of %s %i shows how things stand before its step', async (name, number) => {
  const board = { kind: GameTypeDef[name], level: number };
  const { played, proof } = await enterStage(board, 0);
  const solution = proof.solutions[stageNames(board)[0]]!;
  let page = 0;
  let tip: Node | undefined;
  const compare = () => {
    tip ??= TipOfStart.copy();
    const { gestures, pieces } = tip.first(TipSteps)!;
    expect(seenIn(tip.find('frame/view')!.children[0]), `page ${page + 1}`).toEqual(seenIn(played));
    const { moves = [], settles = [] } = gestures[page++];
    for (const { piece, to } of [...moves, ...settles]) assign(pieces[piece], to);
  };
  const { win } = playOut({
    root: played,
    solution: [{ wait: 0.2 }, ...solution],
    ...proof,
    instead: (touch) => {
      compare();
      return touch;
    },
  });
  expect([win, page]).toEqual([true, tip!.first(TipSteps)!.gestures.length]);
});
