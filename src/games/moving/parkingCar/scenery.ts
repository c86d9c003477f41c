/*
 * Draws the surroundings of the town for a given ground: a far skyline behind it, trees and a duck
 * pond in front. The ground picks the wall and window colours, the trees and the bank of the pond.
 */
import duck from '~icons/fluent-emoji-flat/duck?raw';
import { tone, white } from '../../../art/drawing/palette';
import { at, faded, line, oval } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { type Ground, grounds } from '../../../art/scenery/seasons';
import { skyline } from '../../../kits/screen/layers';
import { foreground, horizon, outdoors, trees } from '../common/outdoors/outdoors';

/** Walls and windows. */
const towers = {
  meadow: ['#8DB9E6', white],
  beach: ['#FFF6E2', tone.sky.lip],
  autumn: ['#D98470', white],
  snow: ['#93B1D8', white],
  dusk: ['#3D3486', tone.sun.hi],
} as const;
/**
 * The skyline is built wider by this factor and then shrunk by it, so it still fills the display:
 * a width of 1120 is built as 4000 and comes out as 1120 again.
 */
const farOff = 0.28;

const duckPond = (ground: Ground) =>
  [
    oval(0, 4, 186, 62, grounds[ground].bank),
    oval(0, 0, 172, 52, tone.sky.hi),
    line('M-128 4h44M70 24h46M-44 32h36M84-20h34', white, 5, faded(0.6)),
    placed(duck, -34, -22, 76),
    placed(duck, 36, -4, 48),
  ].join('');

export const cityEdge = outdoors('parkingCar', (ground) => {
  const [wall, windows] = towers[ground];
  return {
    // On low screens the display would leave only their lowest floors.
    beyond: [({ w, h }) => (h < 700 ? '' : at(0, horizon, skyline(wall, windows, 0)({ w: w / farOff, h }), farOff))],
    around: [],
    ahead: [
      trees(ground, foreground + 10, [-330, 104], [-240, 80], [250, 84], [336, 108]),
      () => at(0, foreground + 36, duckPond(ground)),
    ],
  };
});
