import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import globeShowingAsiaAustralia from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, light, line, lit, oval } from '../../../art/drawing/shapes';
import * as who from '../../../art/figures/cast';
import { bunting, place, planks, props, sky, stripes } from '../../../kits/screen/layers';
import type { OrangeTheme } from '../common/oranges/level';

/** An orange that goes to school. */
const pupil = /*#__PURE__*/ drawing('intellectOrange pupil', [-43, -43, 86, 86], () =>
  [
    light(tone.orange),
    oval(0, 7, 37, 33, tone.orange.lip),
    oval(0, 3, 37, 33, lit(tone.orange)),
    area('M0-28Q8-46 28-38Q18-22 0-28z', tone.leaf.base),
    ...[-14, 14].map((x) => disc(x, 0, 11, white, `stroke="${ink}" stroke-width="3.5"`) + disc(x, 1, 4, ink)),
    line('M-3-1H3M-7 19q7 6 14 0', ink, 3.5),
  ].join(''),
);

const classroom = place(
  'classroom',
  sky('#FFE9B8', '#FFF6DF'),
  stripes(white, 0.4, 100),
  planks,
  bunting,
  props(
    [abacus, -250, -432, 96],
    [triangularRuler, 190, -428, 76],
    [globeShowingAsiaAustralia, 286, -434, 90],
    [books, -300, 540, 90],
    [backpack, 300, 540, 90],
  ),
);

const boxes = ['sky', 'pink', 'teal', 'grape', 'sun'] as const;

/** Pencil boxes on the blackboard's green; neighbouring lessons have other colours. */
export const lesson = (turn: number): OrangeTheme => ({
  name: `school ${turn % boxes.length}`,
  piece: pupil,
  box: tone[boxes[turn % boxes.length]],
  floor: white,
  table: { hi: '#4E9A7E', base: '#2F6B59', lip: '#9C6036', deep: ink },
  place: classroom,
  guests: [who.teacher, who.student, who.rabbit.with({ wears: [who.mortarboard] })],
});
