import clownFace from '~icons/fluent-emoji-flat/clown-face?raw';
import guard from '~icons/fluent-emoji-flat/guard?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import pawPrints from '~icons/fluent-emoji-flat/paw-prints?raw';
import prince from '~icons/fluent-emoji-flat/prince?raw';
import princess from '~icons/fluent-emoji-flat/princess?raw';
import type { Picture } from '../../engine/picture';
import { sign } from '../drawing/glyphs';
import { letter } from '../drawing/letters';
import { ink, numberLook, type ToneName, type Tones, tone, white, world } from '../drawing/palette';
import { area, at, drawing, faded, light, lit, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';

/** What a card or tile says by its rim: `held` is picked up, `next` is ready or wanted, `off` is out of reach. */
export type CardState = 'plain' | 'held' | 'next' | 'off';

function rims(state: CardState, width: number, height: number, radius: number): string {
  if (state === 'held') return rect(-6, -6, width + 12, height + 12, radius + 5, white);
  if (state === 'next') return rect(-7, -7, width + 14, height + 14, radius + 6, tone.sun.base);
  return '';
}

/**
 * The field of a number card, flat with a light edge: 118 × 90 in the trays of card boards, any size elsewhere.
 * The number is a label over it, in white cut letters with the colour's `deep` as contour.
 */
export function valueCard(n: number, width = 118, height = 90, state: CardState = 'plain'): Picture {
  const { tone: own, rim } = numberLook(n);
  const t = state === 'off' ? tone.off : own;
  return drawing(`value ${n} ${width}×${height} ${state}`, [0, 0, width, height], () =>
    [
      rims(state, width, height, 16),
      rect(0, 0, width, height, 16, t.lip),
      rect(0, 0, width, height - 6, 16, t.hi),
      rect(0, 5, width, height - 11, 14, t.base),
      rim
        ? rect(5, 8, width - 10, height - 19, 11, 'none', `stroke="${state === 'off' ? t.hi : rim}" stroke-width="5"`)
        : '',
    ].join(''),
  );
}

function toyBlock(t: Tones, width: number, height: number, rim?: string): string {
  const lip = Math.max(6, Math.round(height / 11));
  const r = 0.24 * Math.min(width, height);
  return [
    light(t),
    rect(0, 0, width, height, r, t.lip),
    rect(0, 0, width, height - lip, r, lit(t)),
    rim ? rect(5, 5, width - 10, height - lip - 10, r - 4, 'none', `stroke="${rim}" stroke-width="5"`) : '',
  ].join('');
}

/** A thick toy block in a number's colour: merging boards, goals. Its number is a label over the face. */
export function numberBlock(n: number, width = 92, height = 96, state: CardState = 'plain'): Picture {
  const { tone: own, rim } = numberLook(n);
  return drawing(
    `number ${n} ${width}×${height} ${state}`,
    [0, 0, width, height],
    () =>
      rims(state, width, height, 20) +
      toyBlock(state === 'off' ? tone.off : own, width, height, state === 'off' ? undefined : rim),
  );
}

/** The same block in a named colour. */
export function block(name: ToneName, width = 92, height = 96, state: CardState = 'plain'): Picture {
  return drawing(
    `block ${name} ${width}×${height} ${state}`,
    [0, 0, width, height],
    () => rims(state, width, height, 20) + toyBlock(state === 'off' ? tone.off : tone[name], width, height),
  );
}

/** Wells of card boards: open, ready for the card in hand, locked, or opened by a video. */
export type TrayState = 'open' | 'next' | 'shut' | 'video';

/** A well for a pile, below its cards. */
export function tray(state: TrayState = 'open', width = 130, height = 240): Picture {
  return drawing(`tray ${state} ${width}×${height}`, [0, 0, width, height], () => {
    if (state === 'open' || state === 'next') {
      return [
        state === 'next' ? rect(-7, -7, width + 14, height + 14, 28, tone.sun.base) : '',
        rect(0, 0, width, height, 22, world.tableWellTop),
        rect(0, 8, width, height - 8, 22, world.tableWell),
      ].join('');
    }
    const middle = width / 2;
    return [
      rect(0, 0, width, height, 22, world.tableShut),
      state === 'shut'
        ? placed(locked, middle, Math.min(56, height / 2), 60)
        : sign('plus', middle, Math.min(70, height / 2), 92, world.tableLipHi),
    ].join('');
  });
}

/** The lip of a well, over the lower end of its cards; as wide as the well, its lower edges meet. */
export function trayLip(state: TrayState = 'open', width = 130): Picture {
  const shut = state === 'shut' || state === 'video';
  return drawing(
    `tray lip ${shut} ${width}`,
    [0, 0, width, 30],
    () =>
      area(`M0 2H${width}V8a22 22 0 0 1-22 22H22a22 22 0 0 1-22-22z`, shut ? tone.grape.lip : world.tableLip) +
      rect(0, 0, width, 7, 0, shut ? world.tableLip : world.tableLipHi),
  );
}

// Playing cards

export const suits = ['spades', 'hearts', 'clubs', 'diamonds'] as const;
export type Suit = (typeof suits)[number];

const pips: Record<Suit, string> = {
  hearts: 'M0 14C-22 0-18-14-9-14C-4-14-1-11 0-8C1-11 4-14 9-14C18-14 22 0 0 14z',
  diamonds: 'M0-16C4-8 7-4 13 0C7 4 4 8 0 16C-4 8-7 4-13 0C-7-4-4-8 0-16z',
  spades:
    'M0-16C18-2 17 9 9 9.5C5 9.7 2.5 8 1.5 6C2 11 3.5 14 6 16H-6C-3.5 14-2 11-1.5 6C-2.5 8-5 9.7-9 9.5C-17 9-18-2 0-16z',
  clubs:
    'M1.5 4.5C2 10 3.5 14 6 16H-6C-3.5 14-2 10-1.5 4.5A7.4 7.4 0 1 1-6-4.3A7.4 7.4 0 1 1 6-4.3A7.4 7.4 0 1 1 1.5 4.5z',
};

const red = '#E0344C';
const colourOf = (suit: Suit) => (suit === 'hearts' || suit === 'diamonds' ? red : '#2B2340');

/** Places of the pips, in columns −1 to 1 and rows −1 (below) to 1 (above). */
const pipPlaces: Record<number, readonly (readonly [number, number])[]> = {
  1: [[0, 0]],
  2: [
    [0, 1],
    [0, -1],
  ],
  3: [
    [0, 1],
    [0, 0],
    [0, -1],
  ],
  4: [
    [-1, 1],
    [1, 1],
    [-1, -1],
    [1, -1],
  ],
  5: [
    [-1, 1],
    [1, 1],
    [0, 0],
    [-1, -1],
    [1, -1],
  ],
  6: [
    [-1, 1],
    [1, 1],
    [-1, 0],
    [1, 0],
    [-1, -1],
    [1, -1],
  ],
  7: [
    [-1, 1],
    [1, 1],
    [0, 0.5],
    [-1, 0],
    [1, 0],
    [-1, -1],
    [1, -1],
  ],
  8: [
    [-1, 1],
    [1, 1],
    [0, 0.5],
    [-1, 0],
    [1, 0],
    [0, -0.5],
    [-1, -1],
    [1, -1],
  ],
  9: [
    [-1, 1],
    [1, 1],
    [-1, 0.33],
    [1, 0.33],
    [0, 0],
    [-1, -0.33],
    [1, -0.33],
    [-1, -1],
    [1, -1],
  ],
  10: [
    [-1, 1],
    [1, 1],
    [0, 0.67],
    [-1, 0.33],
    [1, 0.33],
    [-1, -0.33],
    [1, -0.33],
    [0, -0.67],
    [-1, -1],
    [1, -1],
  ],
};

const rankNames: Record<number, string> = { 1: 'A', 11: 'J', 12: 'Q', 13: 'K' };
const courts: Record<number, string> = { 11: guard, 12: princess, 13: prince };

const cardBody = (fill: string) =>
  rect(0, 5, 120, 160, 12, ink, faded(0.2)) + rect(0, 0, 120, 160, 12, '#C6BFD3') + rect(2, 2, 116, 155, 10, fill);

const pip = (suit: Suit, x: number, y: number, height: number, turned = false) =>
  at(x, y, area(pips[suit], colourOf(suit)), height / 32, turned ? 180 : 0);

function cardFace(suit: Suit, rank: number): string {
  const parts = [
    cardBody(white),
    letter(rankNames[rank] ?? String(rank), rank === 10 ? 22 : 19, 24, rank === 10 ? 33 : 41, colourOf(suit), 0.05),
    pip(suit, 19, 54, 21),
  ];
  // In a fanned pile only the upper edge shows, where these cards have no pips.
  if (courts[rank] || rank === 1) parts.push(pip(suit, 96, 27, 28));
  if (courts[rank]) parts.push(placed(courts[rank], 70, 106, 88));
  else if (rank === 1) parts.push(pip(suit, 66, 86, 48));
  else for (const [x, y] of pipPlaces[rank]) parts.push(pip(suit, 74 + 22 * x, 83 - 51 * y, 21, y < 0));
  return parts.join('');
}

/** A playing card; rank 1 is the ace, 11 to 13 are guard, princess and prince. */
export function playingCard(suit: Suit, rank: number, width = 120, state: CardState = 'plain'): Picture {
  return card(`${suit} ${rank}`, width, state, () => cardFace(suit, rank));
}

/** The jokers: the big one is coloured, the small one grey. */
export function joker(big: boolean, width = 120, state: CardState = 'plain'): Picture {
  return card(`joker ${big}`, width, state, () => {
    const colour = big ? red : '#2B2340';
    const face = big ? clownFace : clownFace.replace(/#[0-9a-f]{6}\b/gi, grey);
    return cardBody(white) + letter('王', 20, 24, 30, colour, 0.05) + placed(face, 66, 92, 80);
  });
}

function grey(colour: string): string {
  const n = Number.parseInt(colour.slice(1), 16);
  const level = Math.round(0.3 * (n >> 16) + 0.59 * ((n >> 8) & 255) + 0.11 * (n & 255));
  return `#${level.toString(16).padStart(2, '0').repeat(3)}`;
}

export function cardBack(width = 120): Picture {
  return card('back', width, 'plain', () =>
    [
      light(tone.sky),
      cardBody(white),
      rect(7, 7, 106, 143, 9, lit(tone.sky)),
      rect(14, 14, 92, 129, 6, 'none', `stroke="${tone.sky.hi}" stroke-width="3"`),
      placed(pawPrints.replace(/#[0-9a-f]{6}\b/gi, tone.sky.lip), 60, 78, 56),
    ].join(''),
  );
}

function card(name: string, width: number, state: CardState, inner: () => string): Picture {
  const k = width / 120;
  return drawing(`card ${name} ${width} ${state}`, [0, 0, width, 160 * k], () => {
    const cover = state === 'off' ? rect(0, 0, 120, 160, 12, '#2B1E4D', faded(0.4)) : '';
    return at(0, 0, rims(state, 120, 160, 12) + inner() + cover, k);
  });
}
