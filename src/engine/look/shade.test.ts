/*
 * Checks which `Shade` nodes `veilsInSight` reports, with and without a ground that they must lie
 * over.
 */
import { expect, test } from 'vitest';
import { type Node, node, stage } from '../index';
import { component } from '../prefab';
import { Shade, veilsInSight } from './shade';

test('only veils that lie over the background count', () => {
  stage.reset();
  const veil = (color: string, props = {}): Node =>
    node('veil', { size: [stage.width, stage.height], ...stage.middle, ...props }, [component(Shade, { color })]);
  const ground = node('ground', {}, [veil('#111111')]);
  const game = node('game', {}, [veil('#333333', { zIndex: -1 }), ground, veil('#444444')]);
  for (const one of [node('menu', {}, [veil('#222222')]), game, veil('#555555', { size: [100, 100] })])
    stage.root.add(one);
  const colors = (over?: Node) =>
    veilsInSight(over)
      .map(({ color }) => color)
      .sort();
  // The veil of 100 by 100 doesn't cover the stage, so it is left out.
  expect(colors()).toEqual(['#111111', '#222222', '#333333', '#444444']);
  // `menu` comes before `game` and #333333 has zIndex -1, so both are drawn below `ground`;
  // #111111 is its child and counts.
  expect(colors(ground)).toEqual(['#111111', '#444444']);
});
