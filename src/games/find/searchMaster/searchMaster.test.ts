/*
 * Checks the stored boards for crowded or ambiguous targets, then plays the first one to see what
 * a tap or a drag in the dark brings.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { topics } from '../common/faults/topics';
import { placeOf } from '../common/lens/roomPlaces';
import { areApart } from '../common/lens/spread';
import { thingOf } from '../common/scenes/things';
import { type SearchLevel, searchLevel } from './level';
import levels from './levels.json';

test('targets lie apart, and nothing else answers to the title', () => {
  for (const { title, targets, others } of Object.values(levels as Record<string, SearchLevel>)) {
    const topic = Object.values(topics)
      .flat()
      .find((one) => one.title === title)!;
    expect(areApart(targets.map(placeOf)), title).toBe(true);
    // None of the others may have a flaw or fail the topic's clear check, or it might pass for a
    // target.
    expect(others.filter(([id, , , , , flaw]) => flaw || !topic.clear(thingOf(id)))).toEqual([]);
  }
});

test('who taps what lies in the dark is told to drag the lens there, and the hand that shows it stays', () => {
  // Keys like 208401 come in ascending order in JavaScript, so this is the first board of the
  // plan, which has the guide hand.
  const [board] = Object.values(levels as unknown as Record<string, SearchLevel>);
  // Plays the touches on a fresh level, then reads the remark and whether the hand is still there.
  const after = (...solution: Solution) => {
    const level = () => searchLevel(board);
    tryLevel({ kind: GameTypeDef.SearchMaster, folder: 'searchMaster', level, solution, seconds: 0.6 });
    return [LevelRoot.inst.root.child('remark')?.first(Label)?.text, !!stage.root.first(GuideHand)];
  };
  const { x, y } = placeOf(board.targets[0]);
  expect(after({ tap: [x, y] })).toEqual(['拖一拖', true]);
  // A tap near the right edge, away from the target, brings no remark.
  expect(after({ tap: [370, 0] })).toEqual([undefined, true]);
  const pull: Spot[] = [
    [x, y],
    [x + 60, y],
  ];
  expect(after({ drag: pull })).toEqual([undefined, true]);
});
