/*
 * Plays whole levels through the app: a field is started as a bundle, fingers are dragged over its
 * soldiers, and the merged unit's number and the reported outcomes are compared.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { runningStage } from '../../../kits/replay/onStage';
import type { Field } from './field';
import { mergeBattleLevel } from './level';
import MergeBattleGameLogic from './MergeBattleGameLogic';

function play(field: Field, drags: number[][]) {
  // Entered as the second level, because the first one reads the solution for its guide hand and
  // these fields have none.
  const levels = { 212502: field };
  startedWith(gameBundle({ folder: 'mergeBattle', levels, level: mergeBattleLevel }), 'mergeBattle');
  enter(GameTypeDef.MergeBattle, 2);
  const outcomes: boolean[] = [];
  App.inst.on(EventDef.LevelOutcome, ({ data }: Event<{ win: boolean }>) => outcomes.push(data.win), outcomes);
  const logic = runningStage(MergeBattleGameLogic)!;
  // Copied before the first touch, so that the indices keep meaning the same fighters whatever the
  // merging does to the children.
  const soldiers = [...logic.touchNode.children];
  // An index without a soldier becomes a point near the middle of the yard, where nobody stands.
  for (const drag of drags) touch(logic.touchNode, ...drag.map((i) => soldiers[i] ?? { x: 0, y: -138 }));
  stage.run(3.3);
  return [logic.mergeItem?.hpNum, outcomes];
}

// Soldiers 0 to 2 stand in the upper row, 3 below the last of them; 4 is the empty middle.
test.each<[string, number[][], number, number | undefined, boolean]>([
  ['a longer chain wins, and a quick finger skips nobody', [[0, 2, 3]], 3, 4, true],
  ['a tie loses', [[0, 2]], 3, 3, false],
  ['a soldier out of line is passed over', [[3, 1, 0]], 1, undefined, false],
  [
    'there is one chain a level',
    [
      [0, 1],
      [2, 3],
    ],
    2,
    2,
    false,
  ],
  ['a touch on nobody does not count', [[4], [0, 1]], 1, 2, true],
])('%s', (_, drags, enemy, merged, win) => {
  // Comparing the whole list of outcomes also proves that the level ended exactly once.
  expect(play({ rows: ['ooo', '...', '..o'], enemy }, drags)).toEqual([merged, [win]]);
});

test.each<[string, number[], number | undefined, boolean]>([
  ['alone a king fights with his own number', [0], undefined, true],
  ['in a chain he is one of many', [0, 1], 2, false],
  ['nobody else fights with it', [1], undefined, false],
])('%s', (_, drag, merged, win) => {
  // Index 0 is the king although he stands on the right, since he is added first. Against 4 he
  // wins with his 5, a chain of both has 2, and the soldier has 1.
  expect(play({ rows: ['oK'], enemy: 4, king: 5 }, [drag])).toEqual([merged, [win]]);
});
