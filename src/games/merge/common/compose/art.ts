import { cutLetter } from '../../../../art/drawing/letters';
import { numberLook, tone, white } from '../../../../art/drawing/palette';
import { area, at, drawing, faded, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { type CardState, numberBlock, valueCard } from '../../../../art/panels/cards';
import type { Picture } from '../../../../engine';

/** A picture with more drawn over it, in its own coordinates. */
function drawnOver(name: string, ground: Picture, more: string): Picture {
  const { width, height, margin } = ground;
  const whole = Math.max(width, height) + 2 * margin;
  return drawing(name, [0, 0, width, height], () => placed(ground.svg(), width / 2, height / 2, whole) + more, margin);
}

/** A number in cut letters that get smaller where there are three. */
const digits = (n: number, x: number, y: number, size: number, deep: string) =>
  cutLetter(String(n), x, y, n > 99 ? 0.76 * size : size, deep);

/** Values beyond the last face begin with the first again; the number tells them apart. */
export const faceOf = (value: number, faces: number) => value % faces || faces;

export const numberCard = (id: number, faces: number): Picture =>
  drawnOver(
    `card ${id}`,
    valueCard(faceOf(id, faces)),
    digits(id, 59, 45, 66, numberLook(faceOf(id, faces)).tone.deep),
  );

/** Lies face down. */
export const hiddenCard = (): Picture =>
  drawing('card hidden', [0, 0, 118, 90], () => {
    const { hi, base, lip } = tone.navy;
    return [
      rect(0, 0, 118, 90, 16, lip),
      rect(0, 0, 118, 84, 16, hi),
      rect(0, 5, 118, 79, 14, base),
      at(59, 44, area('M0-26L34 0L0 26L-34 0z', hi, faded(0.35)) + area('M0-13L17 0L0 13L-17 0z', white, faded(0.4))),
    ].join('');
  });

export function numberGoal(id: number, faces: number, state: CardState): Picture {
  const face = faceOf(id, faces);
  const { deep } = state === 'off' ? tone.off : numberLook(face).tone;
  return drawnOver(`goal ${id} ${state}`, numberBlock(face, 92, 96, state), digits(id, 46, 44, 58, deep));
}
