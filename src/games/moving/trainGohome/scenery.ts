import sheep from '~icons/fluent-emoji-flat/ewe?raw';
import { white } from '../../../art/drawing/palette';
import { area, at, faded } from '../../../art/drawing/shapes';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

const peak = (rock: string) =>
  area('M-150 0L0-140L150 0z', rock) +
  area('M0-140L150 0H30z', '#000000', faded(0.08)) +
  area('M0-140L48-95L24-100L8-82L-14-102L-48-95z', white);

export const valley = outdoors('trainGohome', (ground) => ({
  beyond:
    ground === 'beach'
      ? []
      : [
          () =>
            at(-110, horizon, peak('#A9B4DE'), 0.8) +
            at(-270, horizon, peak('#8E9BD0')) +
            at(280, horizon, peak('#8E9BD0'), 0.9),
        ],
  around: [
    trees(ground, horizon + 6, [-345, 74], [-285, 56], [-40, 50], [20, 62], [335, 70]),
    trees(ground, foreground + 20, [-335, 124], [-240, 96], [245, 100], [338, 128]),
    () =>
      ground === 'beach' ? '' : standing(sheep, -60, foreground + 50, 92) + standing(sheep, 56, foreground + 80, 70),
  ],
}));
