/*
 * Follows two overlapping effects through a pool with one second each: at 1.1 seconds the first is
 * hidden and idle, the second still shown.
 */
import { expect, test } from 'vitest';
import { stars } from '../../art/figures/effects';
import { Figure, stage } from '../../engine';
import { EffectPool, effectPool } from './EffectPool';

test('effects overlap, end each at its time, and are used again', () => {
  stage.reset();
  const layer = effectPool(stars, 1);
  layer.x = 100;
  stage.root.add(layer);
  const pool = layer.get(EffectPool)!;
  const first = pool.play({ x: 0, y: 0 });
  stage.run(0.5);
  const second = pool.play({ x: 0, y: 0 });
  stage.run(0.6);
  expect([first.active, second.active]).toEqual([false, true]);
  // The place is in world coordinates; the layer stands at 100, which leaves 30.
  expect(pool.play({ x: 130, y: 5 })).toBe(first);
  expect([first.x, first.active, first.get(Figure)!.playing()]).toEqual([30, true, 'animation']);
});
