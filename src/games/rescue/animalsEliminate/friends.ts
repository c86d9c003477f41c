import { tone } from '../../../art/drawing/palette';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { frog } from '../../../art/figures/cast/frog';
import { mouse } from '../../../art/figures/cast/mouse';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { wolf } from '../../../art/figures/cast/wolf';

/** The runners' kinds as they stand beside the starter, in the same order. */
export const friends = [
  pig,
  frog,
  cat,
  panda,
  mouse.with({ colour: tone.sky }),
  dog,
  rabbit.with({ colour: tone.grape }),
  wolf,
];
/** Where they gather; the starter stands in the middle, with his flag to the right. */
export const friendSpots = [-96, 168, -170, 242, -244, 316, -318, -392].map((x) => ({ x, y: 0 }));
