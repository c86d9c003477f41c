/*
 * Binds levels, builder, texts and tips into the game's bundle, along with the effect shown on
 * joined points.
 */
import { clickRing, stars } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { kingLineLevel, kingTip } from './level';
import levels from './levels.json';
import { texts } from './texts';

/**
 * The ring must stay the first child: KingGameObject1 tints children[0], and it starts the first
 * Figure itself, as the ring has no auto.
 */
const ballAni = prefab('ballAni', () =>
  node('ballAni', {}, [
    node('ring', { scale: 3 }, [component(Figure, { data: clickRing, timeScale: 0.45 })]),
    node('stars', {}, [component(Figure, { data: stars, auto: 'animation' })]),
  ]),
);

/** Join the pairs without crossing a line. */
export default gameBundle({
  folder: 'kingLine',
  levels,
  level: kingLineLevel,
  texts,
  tips: kingTip,
  res: {
    prefab: { 'prefab/ballAni': ballAni },
  },
});
