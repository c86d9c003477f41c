/*
 * Builds a claw from two hooked fingers and a head on a long rod, all hung on one root joint. Both
 * fingers come from a single drawing, and opening is the closing motion run backwards, so a change
 * to grab alters both steps.
 */
import type { FigureData } from '../../../engine/figureData';
import { material, tone } from '../../drawing/palette';
import { picture } from '../../drawing/svg';
import { assemble, joint } from '../build/parts';
import { grab, still } from '../motions';
import { backwards } from '../moves';

const finger = (name: string, side: 1 | -1) =>
  picture(`claw-${name}`, 60, 90, () => {
    const path = 'M44 8Q8 22 12 52T34 82';
    // The path is drawn for the left finger. For the right one x becomes 60 - x, so the lower end
    // at 34 lands at 26; with the boxes at -62 to -2 and 2 to 62 the pair mirrors about x = 0.
    return `<g transform="${side < 0 ? '' : 'translate(60 0) scale(-1 1)'}" fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="${path}" stroke="${material.metalLip}" stroke-width="15"/><path d="${path}" stroke="${material.metal}" stroke-width="10"/><path d="M34 16Q15 28 16 48" stroke="${material.metalHi}" stroke-width="4"/></g>`;
  });
const head = /*#__PURE__*/ picture('claw-head', 70, 460, () => {
  const { base, hi, lip } = tone.sun;
  return `<path d="M35 0V420" stroke="${material.metalLip}" stroke-width="12"/><path d="M33 0V420" stroke="${material.metal}" stroke-width="7"/><rect x="5" y="408" width="60" height="48" rx="20" fill="${lip}"/><rect x="5" y="402" width="60" height="46" rx="20" fill="${base}"/><path d="M16 420Q18 411 30 411" fill="none" stroke="${hi}" stroke-width="6" stroke-linecap="round"/>`;
});

const motions = { step_1: grab, step_2: /*#__PURE__*/ backwards(grab) } as const;

const build = (): FigureData => ({
  name: 'claw',
  width: 120,
  height: 140,
  parts: assemble([
    joint('root', [0, 100]),
    { name: 'clawL', picture: finger('left', -1), left: -62, bottom: 6, at: [-14, 90], parent: 'root' },
    { name: 'clawR', picture: finger('right', 1), left: 2, bottom: 6, at: [14, 90], parent: 'root' },
    { name: 'head', picture: head, left: -35, bottom: 78, at: [0, 100], parent: 'root' },
  ]),
  names: Object.keys(motions),
  // A name without an entry here, such as "daiji", gets still instead of undefined.
  motion: (name) => motions[name as keyof typeof motions] ?? still,
});

/** Comes from above and takes things away: the place it grips is (0, 0). "step_1" shuts it, "step_2" opens it. */
export const claw = /*#__PURE__*/ build();
