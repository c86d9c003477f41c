import { tone } from '../../../../art/drawing/palette';
import { cat } from '../../../../art/figures/cast/cat';
import { dog } from '../../../../art/figures/cast/dog';
import { frog } from '../../../../art/figures/cast/frog';
import { mouse } from '../../../../art/figures/cast/mouse';
import { panda } from '../../../../art/figures/cast/panda';
import { pig } from '../../../../art/figures/cast/pig';
import { rabbit } from '../../../../art/figures/cast/rabbit';
import { wolf } from '../../../../art/figures/cast/wolf';

/** The kinds of runners, in their order, on their hind legs. */
export const standing = [
  pig,
  frog,
  cat,
  panda,
  mouse.with({ colour: tone.sky }),
  dog,
  rabbit.with({ colour: tone.grape }),
  wolf,
];
