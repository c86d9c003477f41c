import type { Picture } from '../../engine/picture';
import { ink, type ToneName, tone, white } from '../drawing/palette';
import { area, at, disc, drawing, faded, oval } from '../drawing/shapes';
import { placed } from '../drawing/svg';

const walls: Partial<Record<ToneName, string>> = {
  orange: '#FFEBC2',
  sun: '#FFF1D6',
  berry: '#FFE4DC',
  pink: '#FFE9F3',
  grape: '#EFE6FF',
};

function markup(roof: ToneName, head: string, open: boolean): string {
  const t = tone[roof];
  const wall = walls[roof] ?? '#FFF1D6';
  const door = open
    ? area('M-22 0v-42a22 22 0 0 1 44 0V0z', '#5A3020') + area('M-22 0v-42a22 22 0 0 1 10-18.4V6z', '#A56A48')
    : area('M-22 0v-42a22 22 0 0 1 44 0V0z', '#8C5543') + disc(10, -24, 4.5, tone.sun.hi);
  return [
    oval(0, 0, 100, 14, ink, faded(0.18)),
    area('M38-132h26v60H38z', wall),
    area('M34-140h34v16H34z', t.lip),
    area('M-68-78H68V0H-68z', wall),
    area('M-68-62H68v12H-68z', ink, faded(0.1)),
    door,
    area('M-30-8h60v8h-60z', '#D9CDBE'),
    area('M-7-148L-94-76a10 10 0 0 0 6 18H88a10 10 0 0 0 6-18L7-148a11 11 0 0 0-14 0z', t.lip),
    area('M-7-154L-94-84a10 10 0 0 0 6 18H88a10 10 0 0 0 6-18L7-154a11 11 0 0 0-14 0z', t.base),
    head ? disc(0, -104, 33, white) + placed(head, 0, -104, 54) : '',
  ].join('');
}

/**
 * The home of a figure, its face on the roof. `who` names the head picture for the painting's name, `head` is its SVG
 * text. The box ends at the feet: a house stands with the middle of its lower edge on the ground.
 */
export function house(who: string, head: string, roof: ToneName = 'orange', open = false, scale = 1): Picture {
  return drawing(`house ${who} ${roof} ${open} ${scale}`, [-100 * scale, -160 * scale, 200 * scale, 160 * scale], () =>
    at(0, 0, markup(roof, head, open), scale),
  );
}
