/*
 * Draws a splash and animates it, and hands effectPool a way to make such nodes. The movement
 * starts when the Splash component is enabled and takes 0.46 seconds, within the 0.5 given to the
 * pool.
 */
import { material, white } from '../../../../art/drawing/palette';
import { area, disc, drawing } from '../../../../art/drawing/shapes';
import { Component, component, ease, type Node, node, pictureNode, tween } from '../../../../engine';
import { effectPool } from '../../../../kits/screen/EffectPool';

/**
 * The water line is y = 0, the lower edge of the box. With the anchor at the bottom middle,
 * scaling stretches the spray upward and leaves its foot in place.
 */
const spray = () =>
  drawing('action splash', [-60, -96, 120, 96], () =>
    [
      area('M-56 0Q-50-44-40-62Q-30-30-22-24Q-10-70 0-92Q10-70 22-24Q30-30 40-62Q50-44 56 0z', material.water),
      area('M-40 0Q-34-22-30-30Q-20-12-14-10Q-6-36 0-52Q6-36 14-10Q20-12 30-30Q34-22 40 0z', white),
      disc(-52, -76, 6, material.water) + disc(50, -84, 7, material.water) + disc(20, -90, 5, white),
    ].join(''),
  );

/** Rises from the water and falls back. */
class Splash extends Component {
  /**
   * The start values are set first because a finished run leaves the node flat and transparent.
   */
  onEnable(): void {
    tween(this.node)
      .set({ scaleX: 0.5, scaleY: 0.2, opacity: 255 })
      .to(0.16, { scaleX: 1, scaleY: 1.15 }, ease.quadOut)
      .to(0.3, { scaleX: 1.25, scaleY: 0.1, opacity: 0 }, ease.quadIn)
      .start();
  }
}

/** A layer of splashes, for where things fall into water; they are played at its surface. */
export const splashPool = (): Node =>
  effectPool(
    () => node('splash', {}, [pictureNode('spray', spray(), { anchor: [0.5, 0] }, [component(Splash)])]),
    0.5,
    'splashes',
  );
