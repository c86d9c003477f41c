/*
 * Checks two things: how a stroke is turned into evenly filled links between two posts, and how a
 * figure gets a partner beside it. The first works on plain points along the x axis, the second on
 * a small node tree.
 */
import { expect, test } from 'vitest';
import { pig } from '../../../../art/figures/cast/pig';
import { component, Figure, node, prefab, stage } from '../../../../engine';
import { DLPSpineObject } from './DLPSpineObject';
import { resetPointArray } from './ropePoints';

test.each<[string, samples: number[], links: number[]]>([
  ['the way from the post is filled, beyond the first sample', [70, 105, 110, 190], [40, 60, 80, 105, 190]],
  ['a stroke from the end post is turned round', [190, 100, 15], [100, 190]],
  ['the way to the end post is filled', [20, 150], [20, 150, 190, 210]],
])('%s', (_name, samples, links) => {
  const at = (x: number) => ({ x, y: 0 });
  // In the first case the fill gives 40, 60 and 80; 70 and 110 are dropped as closer than 20 to
  // the link before them. Rounding removes floating-point error.
  expect(resetPointArray(samples.map(at), at(0), at(200), 20).map(({ x }) => Math.round(x))).toEqual(links);
});

test('a partner joins the result, mirrored, and the pair stays centred', () => {
  stage.reset();
  const valentineTarget = prefab('partner', () => node('partner'));
  const player = node('player', { scaleX: -1 }, [
    component(Figure, { data: pig }),
    component(DLPSpineObject, { isValentineAni: true, valentineTarget, valentineTargetDis: 100 }),
  ]);
  const parent = node('level', {}, [player, node('other')]);
  stage.root.add(parent);
  // Played twice on purpose: the second call must not add another partner or shift the pair again.
  for (let i = 0; i < 2; i++) player.get(DLPSpineObject)!.playAnimation('shengli', true);
  expect(parent.children.map(({ name, x, scaleX }) => [name, x, scaleX])).toEqual([
    ['player', 50, -1],
    ['partner', -50, 1],
    ['other', 0, 1],
  ]);
});
