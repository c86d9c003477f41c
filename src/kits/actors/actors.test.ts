/*
 * Checks that an actor keeps its orders until its own figure arrives.
 */
import { beforeEach, expect, test } from 'vitest';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { component, Figure, type FigureData, node, stage } from '../../engine';
import { Actor } from './Actor';

const names = ['daiji', 'shengli', 'shengli2'];
const data = {
  name: 'pig',
  names,
  // Each known motion lasts half a second and moves nothing, so only names and timing count.
  motion: (name: string) => (names.includes(name) ? { seconds: 0.5, pose: () => {} } : undefined),
} as unknown as FigureData;

beforeEach(() => stage.reset());

test('a figure that comes late does what the character was told last, one motion after the other', () => {
  const role = node('role', {}, [component(Actor)]);
  stage.root.add(role);
  const actor = role.get(Actor)!;
  const told = ['shengli', 'shengli2'];
  actor.play(...told);
  role.add(node('figure', {}, [component(Figure, { data })]));
  // The event carries another node, so the actor must not look for its figure yet, though one is
  // already there.
  App.inst.dispatchEventWith(EventDef.GameLevelAutoLoadResFinish, node('another'));
  expect(actor.figure).toBeUndefined();
  App.inst.dispatchEventWith(EventDef.GameLevelAutoLoadResFinish, role);
  // The steps add up: at 0.1 the first motion runs, at 0.6 the second, and at 2.6 the second still
  // loops.
  const seen = [0.1, 0.5, 2].map((seconds) => {
    stage.run(seconds);
    return actor.figure!.playing();
  });
  expect(seen).toEqual(['shengli', 'shengli2', 'shengli2']);
});
