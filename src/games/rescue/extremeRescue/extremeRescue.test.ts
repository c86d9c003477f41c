/*
 * Plays whole levels through the makers' trial runner and checks how they end, then looks at two
 * details on the running stage: the fall arrows and the pause. The boards come from the drafts,
 * apart from a small shore built here to test depths of water. The later tests read the stage and
 * the logic that the last run left behind, so each has to call play first.
 */
import { expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { stroke } from '../common/shield/strokes';
import { block } from '../common/shore/land';
import { drafts } from './drafts';
import { FallMark } from './FallMark';
import { type RescueLevel, rescueLevel } from './level';
import { RescueGameLogic } from './RescueGameLogic';

const play = (board: RescueLevel, solution: Solution, seconds = 6) =>
  tryLevel({ kind: GameTypeDef.ExtremeRescue, folder: 'rescue', level: () => rescueLevel(board), solution, seconds });
const [pit, , gorge, , bombs] = drafts;
/**
 * Spends the one line far up on the left, where it shields nobody.
 */
const aside = stroke(-340, 460, -280, 460);
/** A shore under the sea, whose level is −540. */
const shallows = (top: number): RescueLevel => ({
  place: 'coast',
  lands: [block(-520, 520, top)],
  players: [{ who: 'dog', feet: [0, top] }],
});

// The last value is the expected result; undefined means that nothing was decided, as no proper
// line was drawn. The three depths straddle the limits set in the level: feet at -560 put the
// player's middle at -488, above the soak limit of -492. At -580 it is at -508 and loses after
// half a second, and at -600 it is at -528, below the limit of -524 that loses at once.
test.each<[string, RescueLevel, Solution, boolean | undefined]>([
  ['nothing moves before a line is drawn', gorge, [{ tap: [0, 0] }, ...stroke(0, 0, 20, 0)], undefined],
  ['a tap leaves the drawing open', pit, [{ tap: [0, 0] }, ...pit.solution!], true],
  ['there is no second line', pit, [...aside, ...pit.solution!], false],
  ['a fall', gorge, aside, false],
  ['a bomb on the head', bombs, aside, false],
  ['feet that are wet', shallows(-560), aside, true],
  ['one who stays in the sea up to the belly', shallows(-580), aside, false],
  ['one who stands in the sea', shallows(-600), aside, false],
  [
    'one who falls into a line that hangs down to the water',
    gorge,
    stroke(-310, -30, -150, -30, -120, -550, 120, -550, 150, -190, 310, -190),
    true,
  ],
  ['bombs on a roof', bombs, bombs.otherSolution!, true],
])('%s', (_name, board, solution, win) => expect(play(board, solution).win).toBe(win));

test('no arrow stays under a bomb that falls', () => {
  // Looks the arrows up anew at each call, so it sees the level that was played last.
  const marks = () => stage.root.all(FallMark).filter(({ node }) => node.activeInTree);
  play(bombs, [], 0.1);
  expect(marks().length).toBeGreaterThan(1);
  play(bombs, aside, 0.1);
  expect(marks()).toEqual([]);
});

test('a pause holds the count and the bodies', () => {
  play(pit, pit.solution!, 0.5);
  const logic = RescueGameLogic._inst;
  const state = () => [logic.timeCount, logic.lineMgr.node.y, ...logic.gameObjs.map(({ node }) => node.x)];
  App.inst.dispatchEventWith(EventDef.PauseGame);
  const before = state();
  stage.run(2);
  expect(state()).toEqual(before);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  stage.run(1);
  // Only 0.5 + 1 = 1.5 seconds have been played. Had the two paused seconds counted, it would be
  // 3.5 and the count lower.
  expect(logic.timeCount).toBe(4);
  // The count is left out because it was checked exactly above; here it is enough that the line or
  // a piece has moved.
  expect(state().slice(1)).not.toEqual(before.slice(1));
});
