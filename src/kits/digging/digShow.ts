/*
 * Builds the feedback for digging: a layer of pooled crumb bursts and a callback that plays one at
 * a given place with its sound. Both share one time limit, and the caller has to add the layer to
 * the scene.
 */
import { drawing, oval } from '../../art/drawing/shapes';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { component, type Node, node, type ParticleRecipe, Particles, type Point, stage } from '../../engine';
import { EffectPool, effectPool } from '../screen/EffectPool';

const crumbs = (colour: string): ParticleRecipe => ({
  pictures: [drawing(`dig crumb ${colour}`, [-9, -9, 18, 18], () => oval(0, 0, 9, 7, colour))],
  count: 7,
  life: [0.25, 0.45],
  speed: [140, 340],
  angle: 90,
  spread: 110,
  gravity: 1200,
  area: [60, 60],
  scale: [1, 0.3],
});

/** Crumbs and the scraping sound "tu" under the finger, a few times a second. */
export function digShow(colour: string): [layer: Node, onDug: (at: Point) => void] {
  const layer = effectPool(() => node('crumbs', {}, [component(Particles, { recipe: crumbs(colour) })]), 0.5);
  let last = Number.NEGATIVE_INFINITY;
  return [
    layer,
    (at) => {
      // Skipped calls leave `last` alone: of calls at 0, 60 and 120, the first and third play.
      if (stage.now - last < 110) return;
      last = stage.now;
      layer.get(EffectPool)!.play(at).get(Particles)!.play();
      PlaySoundMgr.playSound('tu');
    },
  ];
}
