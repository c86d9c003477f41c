import { tone } from '../../art/drawing/palette';
import type { CastFigure } from '../../art/figures/cast';
import { cat, dog, frog, koala, lens, lion, monkey, panda, pig, rabbit, sheep, wolf } from '../../art/figures/cast';

/** Who plays, by the id of the role; 99 looks for the others. */
export const figures: Readonly<Record<number, CastFigure>> = {
  0: dog,
  1: pig,
  2: cat.with({ colour: tone.sky }),
  3: panda.with({ colour: tone.leaf }),
  4: frog,
  5: rabbit.with({ colour: tone.pink }),
  6: lion.with({ colour: tone.berry }),
  7: sheep.with({ colour: tone.grape }),
  8: monkey.with({ colour: tone.sun }),
  9: koala.with({ colour: tone.orange }),
  99: wolf.with({ colour: tone.navy, wears: [lens] }),
};
