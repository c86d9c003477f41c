/*
 * Plays confetti at the work's world position while the work swells and tilts both ways, then
 * settles upright at scale 1.04.
 */
import { ease, type Node, tween } from '../../../../engine';
import type { EffectPool } from '../../../../kits/screen/EffectPool';

/** A finished work wiggles under confetti. */
export function showOff(work: Node, confetti: EffectPool): void {
  confetti.play(work.worldPlace).scale = 1.8;
  tween(work)
    .to(0.18, { scale: 1.12, angle: 4 })
    .to(0.18, { angle: -4 })
    .to(0.3, { scale: 1.04, angle: 0 }, ease.backOut)
    .start();
}
