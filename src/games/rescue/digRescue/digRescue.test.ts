/*
 * Plays small digging boards with scripted strokes and checks how they end. The table covers what
 * wins, what loses and what starts the clock; an undefined result means that nothing was decided
 * within the trial. The last test steps the stage on by hand after a trial, to pause it at the
 * moment the time has run out but water is still flowing.
 */
import { expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { CountDown } from '../../../flow/rules/CountDown';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { digRescueLevel } from './level';
import type { DigLevel } from './things';

// biome-ignore format: a row of points
const shaft: Move = { drag: [[100, 280], [100, -235]], for: 0.2 };

/**
 * Board fields replace the defaults, which put pump and tub in one column with 6 seconds on the
 * clock. The trial lasts 7 seconds by default, one more than the clock, but a clock that starts
 * late may not run out in it.
 */
function play(board: Partial<DigLevel>, solution: Move[], seconds = 7) {
  const level = () => digRescueLevel({ source: 100, tub: 100, seconds: 6, ...board });
  return tryLevel({ kind: GameTypeDef.DigRescue, folder: 'digRescue', level, solution, seconds }).win;
}

// biome-ignore format: a table
test.each<[string, Partial<DigLevel>, Move[], boolean | undefined]>([
  ['a shaft to the tub', {}, [shaft], true],
  ['the clock waits for the first dig', {}, [], undefined],
  ['it waits while a finger only rests on the earth', {}, [{ tap: [-200, 100], for: 1 }], undefined],
  ['it runs once a channel is dug', {}, [{ drag: [[-200, 100], [-200, 50]] }], false],
  ['it waits while a finger stays in the air', {}, [{ drag: [[-300, 490], [300, 385]] }], undefined],
  ['it runs once a channel is dug from the air', {}, [{ drag: [[-200, 490], [-200, 330]] }], false],
  ['the time ends while the tub fills', { seconds: 2 }, [shaft], true],
  ['a shaft beside the tub', { tub: -150 }, [shaft], false],
  ['stone cannot be dug', { rocks: [[[-100, 0], [300, 0]]] }, [shaft], false],
])('%s', (_, board, solution, win) => {
  expect(play(board, solution)).toBe(win);
});

// Without the rule that a filling tub may still win, the clock at zero would already have lost
// this level.
test('a pause while the tub fills, with no time left, loses nothing', () => {
  // Stops the trial after 2 seconds, as long as the clock has, so that the stage is left with the
  // outcome open.
  play({ seconds: 2 }, [shaft], 2);
  expect([stage.root.first(CountDown)!.timeCount, LevelOutcome.isDecided]).toEqual([0, false]);
  App.inst.dispatchEventWith(EventDef.PauseGame);
  // Set together with the pause event, and cleared before the resume event, so the second run in
  // between happens on a still level.
  LevelRoot.still = true;
  stage.run(1);
  LevelRoot.still = false;
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  // Time enough for the tub to fill after the pause; the outcome must then be a win.
  stage.run(5);
  expect([LevelOutcome.isDecided, LevelOutcome.isLost]).toEqual([true, false]);
});
