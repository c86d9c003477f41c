import stop from '~icons/fluent-emoji-flat/bus-stop?raw';
import pump from '~icons/fluent-emoji-flat/fuel-pump?raw';
import lights from '~icons/fluent-emoji-flat/vertical-traffic-light?raw';
import { at } from '../../../art/shapes';
import { skyline } from '../../../kits/scenery/layers';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

const towers = { meadow: '#8DB9E6', beach: '#FFF6E2', autumn: '#D98470', snow: '#93B1D8', dusk: '#3D3486' };

export const cityEdge = outdoors('parkingCar', (ground) => ({
  beyond: [
    ({ w, h }) => {
      const windows = { dusk: '#FFE27A', beach: '#1E8FD0' }[ground as string] ?? '#FFFFFF';
      return at(0, horizon, skyline(towers[ground], windows, 0)({ w: w / 0.28, h }), 0.28);
    },
  ],
  around: [
    trees(ground, foreground + 10, [-330, 104], [-240, 80], [250, 84], [336, 108]),
    () =>
      [
        standing(stop, -104, foreground + 60, 116),
        standing(pump, 10, foreground + 70, 96),
        standing(lights, 116, foreground + 60, 96),
      ].join(''),
  ],
}));
