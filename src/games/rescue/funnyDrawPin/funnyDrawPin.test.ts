/*
 * Plays tiny levels written as rows of signs and checks the verdict, the remark at the shark, the
 * number of drops and how a pin follows the finger. Each test hands `play` its rows, moves and
 * seconds, and then reads the verdict or the state of the nodes after the run. Places to touch
 * come from `plumbingOf`, so the tests follow a change of the layout.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { CCSliderNodeLogic } from './CCSliderNodeLogic';
import { funnyDrawPinLevel } from './level';
import { plumbingOf, slide } from './plumbing';
import { WaterSpawnLogic } from './WaterSpawnLogic';

/**
 * `root` is filled by the callback that `tryLevel` runs, so it can be read only after that call.
 * `win` stays undefined while the level is neither won nor lost.
 */
function play(rows: string[], solution: Move[], seconds: number) {
  let root!: Node;
  const level = () => (root = funnyDrawPinLevel({ rows }));
  const { win } = tryLevel({ kind: GameTypeDef.FunnyDrawPin, folder: 'funnyDrawPin', level, solution, seconds });
  return { win, root, spawner: root.first(WaterSpawnLogic)! };
}

test.each<[string, string, boolean | undefined]>([
  ['water saves the fish', '... ... .W. .F.', true],
  ['lava kills the fish', 'W.. ... .L. .F.', false],
  ['venom kills the fish', 'W.. ... .V. .F.', false],
  ['lava kills the shark', '... ... .L. FS.', true],
  ['venom on the shark loses', 'W.. ... .V. FS.', false],
  ['water does nothing to the shark', 'W.. ... .W. FS.', undefined],
  ['a few drops of lava do not kill', 'W.. ... .l. FS.', undefined],
  ['water that has met lava is lava', '... .W. .l. FS.', true],
  ['the last water runs down the drain', '... ... .W. F..', false],
])('the middle pins are pulled: %s', (_, signs, win) => {
  const rows = signs.split(' ');
  // A name is row, then column, so `name[1]` picks the middle column. The map keeps the order of
  // insertion, top row first: for "... .W. .l. FS." the pulls are 11, then 21.
  const pulls = [...plumbingOf(rows).pins].filter(([name]) => name[1] === '1').map(([, pin]) => slide(pin, false));
  expect(play(rows, [{ wait: 1.5 }, ...pulls], 6).win).toBe(win);
});

test.each([
  ['W.. ... .V. FS.', '毒液赶不走它'],
  ['L.. ... .V. FS.', '毒液赶不走它，得用岩浆'],
])('venom on the shark loses; of lava only those hear who have some: %s', (signs, word) => {
  const rows = signs.split(' ');
  const { root } = play(rows, [{ wait: 1.5 }, slide(plumbingOf(rows).pins.get('21')!, false)], 6);
  expect(root.child('remark')?.first(Label)?.text).toBe(word);
});

const rows = ['.W.', '...', '...', '.F.'];

test('sources make their number of drops and no more', () => {
  // The drops come from three sources, 15 from each by now and 33 from each once they are used up.
  expect(play(rows, [], 0.61).spawner.particleSystem.count).toBe(45);
  expect(play(rows, [], 2).spawner.particleSystem.count).toBe(99);
});

test('endless sources drip on, without a limit', () => {
  expect(play(['.E.', ...rows.slice(1)], [], 2.1).spawner.particleSystem.count).toBe(30);
});

test('a tap that rolls at the rim of its ring leaves a pin where it is', () => {
  // Nothing stands below or to the right, so this pin leaves to the right and its ring is at (76,
  // 290). The touch starts 40 from there, within the slider's half width of 48, and moves less
  // than 4.
  const [x, y] = plumbingOf(rows).pins.get('01')!.ring;
  // biome-ignore format: a row of points
  const { root } = play(rows, [{ drag: [[x + 40, y], [x + 43, y + 2]], for: 0.1 }], 0.1);
  expect(root.first(CCSliderNodeLogic)!.sliderNode.x).toBe(0);
});

test('a pin that is pulled out and pushed home again is home', () => {
  const [x, y] = plumbingOf(rows).pins.get('01')!.ring;
  // biome-ignore format: a row of points
  const { root } = play(rows, [{ drag: [[x, y], [x + 60, y], [x, y]] }], 0.1);
  expect(root.first(CCSliderNodeLogic)!.sliderNode.x).toBeCloseTo(0);
});

test('a finger beyond the range leaves the pin where it last was', () => {
  // The first drag strays 50 sideways, which must not lift the pin off its line. The second ends
  // far beyond `maxPos`, here 78 + 22 = 100, and must not carry the pin to that end.
  const [x, y] = plumbingOf(rows).pins.get('01')!.ring;
  // biome-ignore format: a row of points
  const { root } = play(rows, [{ drag: [[x, y], [x + 30, y + 50]] }, { drag: [[x + 30, y], [x + 290, y]], for: 0.1 }], 0.1);
  const { sliderNode, maxPos } = root.first(CCSliderNodeLogic)!;
  expect(sliderNode.x).toBeGreaterThan(29);
  expect(sliderNode.x).toBeLessThan(maxPos);
  expect(sliderNode.y).toBe(0);
});
