import type { Looks } from '../../gui';
import { ink, type ToneName, tone, white } from '../drawing/palette';

/** How letters look on a ground of this colour: ink on paper, cut letters on everything else. */
export function lettering(ground: ToneName): Pick<Looks, 'color' | 'cut'> {
  const plain = ground === 'paper' || ground === 'off';
  return plain ? { color: ink, cut: undefined } : { color: white, cut: tone[ground].deep };
}
