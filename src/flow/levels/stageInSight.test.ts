import { beforeEach, expect, test, vi } from 'vitest';
import { Component, component, type Node, node, stage, tween } from '../../engine';
import { LevelRoot, levelRoot } from './LevelRoot';

const log: string[] = [];

/** Notes all that happens to a stage, in order. */
class Diary extends Component {
  override start(): void {
    log.push('start');
    this.scheduleOnce(() => log.push('timer'), 0.05);
    tween(this.node)
      .to(0.05, { x: 100 })
      .call(() => log.push('tween'))
      .start();
  }
  override update(): void {
    log.push('update');
  }
}

/** What the screen is still painting. */
let painted: (() => void)[] = [];
const bringStage = (): Node => {
  const made = node('stage', { size: [750, 1334] }, [component(Diary)]);
  made.on('start', () => log.push('touch'), made);
  LevelRoot.inst.levelNode!.add(made);
  LevelRoot.bring(made);
  return made;
};
const tap = () => {
  stage.finger().down(375, 667).up();
  stage.step();
};

function begin(): void {
  stage.reset();
  stage.root.add(levelRoot(node('Bg')));
  LevelRoot.inst.root.add(node('level'));
  painted = [];
  log.length = 0;
}
beforeEach(() => {
  begin();
  return () => void vi.restoreAllMocks();
});

/** What happens in the stage's first steps when the screen needs so many for its pictures. */
function firstSteps(wait: number): string[] {
  begin();
  if (wait) vi.spyOn(stage, 'bring').mockImplementation((_node, _how, seen) => void painted.push(seen!));
  // As in play, where a stage comes with the answer of its load.
  stage.answer(bringStage);
  for (let step = 0; step < wait; step++) stage.step();
  for (const tell of painted) tell();
  stage.run(0.2);
  return log.slice(0, 12);
}

test.each([1, 2, 9])('a stage that is seen after %i steps has lost none of its own', (wait) => {
  const usual = firstSteps(0);
  expect(usual).toEqual(expect.arrayContaining(['start', 'update', 'timer', 'tween']));
  expect(firstSteps(wait)).toEqual(usual);
});

test('what is not seen yet takes no touch, whatever comes in between', () => {
  vi.spyOn(stage, 'bring').mockImplementation((_node, _how, seen) => void painted.push(seen!));
  const touches = () => log.filter((what) => what === 'touch').length;
  const first = bringStage();
  tap();
  // A pause opens and closes, and the level is begun anew.
  LevelRoot.still = true;
  LevelRoot.still = false;
  LevelRoot.touchable = true;
  first.destroy();
  bringStage();
  painted[0]();
  tap();
  expect([touches(), LevelRoot.still]).toEqual([0, true]);
  painted[1]();
  tap();
  expect([touches(), LevelRoot.still]).toEqual([1, false]);
});

test('who leaves before the stage is seen leaves it behind, and the next level begins at once', () => {
  vi.spyOn(stage, 'bring').mockImplementation((_node, _how, seen) => void painted.push(seen!));
  bringStage();
  stage.step();
  LevelRoot.leave();
  painted[0]();
  tap();
  expect([LevelRoot.isLeft, LevelRoot.still, log.includes('touch')]).toEqual([true, true, false]);
});
