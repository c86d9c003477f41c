import americanFootball from '~icons/fluent-emoji-flat/american-football?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import pool8Ball from '~icons/fluent-emoji-flat/pool-8-ball?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import softball from '~icons/fluent-emoji-flat/softball?raw';
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import * as who from '../../../../art/figures/cast';
import { kindSign, kindTones } from '../../../../art/things/signs';
import type { ChainTheme } from '../../common/chains/level';
import * as places from './places';

const sneaker = (kind: number) =>
  drawing(`brainHoleSort sneaker ${kind}`, [-50, -46, 100, 92], () => {
    const { hi, base, lip } = kindTones(kind);
    return [
      line('M0-10Q-16-30 0-44Q16-30 0-10', white, 4),
      area(
        'M-46 28V-24Q-46-32-38-31Q-24-22-10-32Q-4-34-2-26Q6-4 30 2Q48 6 48 28z',
        base,
        `stroke="${lip}" stroke-width="3" stroke-linejoin="round"`,
      ),
      area('M-46 4V-24Q-46-32-38-31L-36 10z', hi),
      area('M26 2Q48 6 48 26H22z', white),
      line('M-2-18l-9 5M5-9l-8 6M14-2l-7 7', white, 5),
      at(-22, 6, kindSign(kind, 24)),
      rect(-49, 22, 99, 18, 8, tone.grey.lip),
      rect(-49, 22, 99, 13, 6, white),
    ].join('');
  });

const balls: readonly (readonly [string, ToneName])[] = [
  [basketball, 'orange'],
  [soccerBall, 'sky'],
  [softball, 'leaf'],
  [pool8Ball, 'grape'],
  [americanFootball, 'berry'],
];

export const chainThemes = {
  balls: () => ({
    name: 'balls',
    items: balls.map(([raw, colour]) => [emoji(`brainHoleSort ball ${colour}`, raw, 100), colour]),
    sign: 'M-54-48Q0-64 54-48V8Q50 44 0 60Q-50 44-54 8z',
    beam: tone.sun,
    cord: line('M0 0L20 30L0 60L-20 30z', white, 4, faded(0.8)),
    place: places.gym,
    guests: [who.boy.with({ colour: tone.berry }), who.panda, who.tiger, who.girl],
  }),
  sneakers: () => ({
    name: 'sneakers',
    items: (
      [
        [0, 'berry'],
        [5, 'sky'],
        [2, 'sun'],
        [3, 'leaf'],
        [6, 'grape'],
      ] as const
    ).map(([kind, colour]) => [sneaker(kind), colour]),
    sign: 'M-56-40Q-56-50-46-50H46Q56-50 56-40V40Q56 50 46 50H-46Q-56 50-56 40z',
    beam: { hi: material.metalHi, base: material.metal, lip: material.metalLip, deep: ink },
    cord: line('M0 0q10 15 0 30t0 30', white, 7),
    place: places.alley,
    guests: [who.monkey.with({ wears: [who.headphones] }), who.dog, who.fox],
  }),
} satisfies Record<string, () => ChainTheme>;
