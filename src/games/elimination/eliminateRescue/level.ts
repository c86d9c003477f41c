/*
 * Turns the data of one rescue level into its node: the scene name picks the builder, the level
 * number picks the theme, and a guided level also gets a hint for the first move.
 */
import { component, type Node, node, type Pieces } from '../../../engine';
import { beadScene } from './scenes/beads';
import { burrowScene, shaftScene } from './scenes/dig';
import { growingScene } from './scenes/growing';
import { heapScene } from './scenes/heap';
import { type Theme, themeOf } from './scenes/parts';
import { FirstMove } from './scenes/pieces';
import { plankScene } from './scenes/plank';
import { quotaScene } from './scenes/quota';
import type { RescueLevel } from './things';

function sceneOf(data: RescueLevel, theme: Theme): Pieces {
  switch (data.scene) {
    case 'press':
    case 'rise':
      return growingScene(data, theme);
    case 'beads':
      return beadScene(data, theme);
    case 'quota':
      return quotaScene(data, theme);
    case 'plank':
      return plankScene(data, theme);
    case 'burrow':
      return burrowScene(data, theme);
    case 'shaft':
      return shaftScene(data, theme);
    // Scenes not named above are built as heaps, so a new kind of scene needs its own case.
    default:
      return heapScene(data, theme);
  }
}

export function rescueLevel(data: RescueLevel, number: number): Node {
  // Steps may also be objects, such as a wait; the hint takes the first one that is a string.
  const move = data.solution?.find((step) => typeof step === 'string');
  const theme = themeOf(number, ['spider', 'burrow', 'beads', 'bus'].includes(data.scene));
  return node('eliminateRescue', {}, [sceneOf(data, theme), data.guide && component(FirstMove, { move })]);
}
