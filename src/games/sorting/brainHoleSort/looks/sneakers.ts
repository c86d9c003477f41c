/*
 * Draws sneakers in three cuts and builds three chain themes from them, each with its own sign
 * shape, beam, cord, place and guests. A theme function calls pairs with one cut, pairs calls
 * sneaker for five fixed kinds, and each shoe comes back beside a tone name. The card, lace and
 * peg shapes are plain strings made once at load.
 */
import basket from '~icons/fluent-emoji-flat/basket?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import skateboard from '~icons/fluent-emoji-flat/skateboard?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import { ink, material, type ToneName, tone, white, world } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import * as who from '../../../../art/figures/cast';
import { kindSign, kindTones } from '../../../../art/things/signs';
import type { Picture } from '../../../../engine';
import { bricks, bunting, clouds, floor, place, props, sky, skyline } from '../../../../kits/screen/layers';
import type { ChainTheme } from '../../common/chains/level';

type Cut = 'street' | 'studs' | 'canvas';

/**
 * Both the cut and the kind go into the drawing's name, so no two different shoes share one.
 */
const sneaker = (kind: number, cut: Cut) =>
  drawing(`brainHoleSort sneaker ${cut} ${kind}`, [-50, -46, 100, 92], () => {
    // The shoe is painted from its kind; the tone name listed in pairs is not used here.
    const { hi, base, lip } = kindTones(kind);
    // Both outlines start and end at y 28 with the same heel and toe, so any sole fits either.
    const high = 'M-46 28V-24Q-46-32-38-31Q-24-22-10-32Q-4-34-2-26Q6-4 30 2Q48 6 48 28z';
    const low = 'M-46 28V-10Q-46-20-36-17Q-22-8-8-20Q0-24 6-14Q14-2 32 2Q48 6 48 28z';
    // All three soles are built on each call and one is picked. The studs come before their white
    // bar, which covers their tops from 28 to 34.
    const sole = {
      street: rect(-49, 22, 99, 18, 8, tone.grey.lip) + rect(-49, 22, 99, 13, 6, white),
      studs:
        [-40, -20, 8, 28].map((x) => rect(x, 28, 12, 16, 4, ink)).join('') +
        rect(-49, 20, 99, 14, 6, white) +
        line('M-2 10L14-10M10 14L24 0', white, 7),
      canvas: rect(-49, 20, 99, 20, 9, '#E0C9A0') + rect(-49, 20, 99, 15, 8, white) + line('M-42 29H42', lip, 3),
    };
    // The order matters: the loop goes behind the shoe, and the sole comes last to hide the lower
    // edge of the upper. Studs skip the toe cap and laces, as their stripes are drawn with the
    // sole.
    return [
      line('M0-10Q-16-30 0-44Q16-30 0-10', white, 4),
      area(cut === 'street' ? high : low, base, `stroke="${lip}" stroke-width="3" stroke-linejoin="round"`),
      cut === 'street' ? area('M-46 4V-24Q-46-32-38-31L-36 10z', hi) : '',
      cut === 'studs' ? '' : area('M26 2Q48 6 48 26H22z', white) + line('M-2-18l-9 5M5-9l-8 6M14-2l-7 7', white, 5),
      at(-22, cut === 'street' ? 6 : 7, kindSign(kind, 24)),
      sole[cut],
    ].join('');
  });

/**
 * The first number is the kind, not the position: the second entry is kind 5. Without as const the
 * tones would widen to string and no longer fit ToneName.
 */
const pairs = (cut: Cut): readonly (readonly [Picture, ToneName])[] =>
  (
    [
      [0, 'berry'],
      [5, 'sky'],
      [2, 'sun'],
      [3, 'leaf'],
      [6, 'grape'],
    ] as const
  ).map(([kind, colour]) => [sneaker(kind, cut), colour]);

/**
 * Sign for two themes; the boots have a shield of their own.
 */
const card = 'M-56-40Q-56-50-46-50H46Q56-50 56-40V40Q56 50 46 50H-46Q-56 50-56 40z';
/**
 * Sways right, then left, and ends at y 60; peg has the same length.
 */
const lace = line('M0 0q10 15 0 30t0 30', white, 7);
const peg =
  line('M0 0V60', '#8C7BB0', 3) + rect(-5, 14, 10, 26, 3, material.woodHi) + rect(1, 14, 4, 26, 2, material.woodLip);

/**
 * In the changing room, lockers 136 wide stand 150 apart, leaving gaps of 14, and those whose
 * centre is not within w are dropped: with w at 250, three of five remain. The roof's sun stays
 * 130 in from the right edge at any width.
 */
export const sneakers: readonly (() => ChainTheme)[] = [
  () => ({
    name: 'sneakers',
    items: pairs('street'),
    sign: card,
    beam: { hi: material.metalHi, base: material.metal, lip: material.metalLip, deep: ink },
    cord: lace,
    place: place(
      'alley',
      sky('#E9825F', '#F6AE86'),
      bricks(0.16, 124, 58),
      floor(world.streetRoad, '#C9D0E6'),
      bunting,
      props([skateboard, 296, 530, 110]),
    ),
    guests: [who.monkey.with({ wears: [who.headphones] }), who.dog, who.fox],
    leaving: 'hop',
  }),
  () => ({
    name: 'boots',
    items: pairs('studs'),
    sign: 'M-54-48Q0-64 54-48V8Q50 44 0 60Q-50 44-54 8z',
    beam: tone.paper,
    cord: lace,
    place: place(
      'changing room',
      sky('#3E7F6A', '#74B797'),
      ({ w, h }) =>
        [-300, -150, 0, 150, 300]
          .map((x) => (Math.abs(x) < w ? rect(x - 68, -h, 136, h + 470, 12, '#2F6A57', faded(0.55)) : ''))
          .join(''),
      floor(world.parkNear, world.parkNearHi),
      props([soccerBall, 292, 540, 76]),
    ),
    guests: [who.tiger, who.panda, who.pig, who.rabbit],
    leaving: 'hop',
  }),
  () => ({
    name: 'laundry',
    items: pairs('canvas'),
    sign: card,
    beam: tone.cocoa,
    cord: peg,
    place: place(
      'roof',
      sky('#7FCBF7', '#FFE7C2'),
      clouds,
      ({ w }) => disc(w - 130, -400, 66, tone.sun.hi, faded(0.8)),
      skyline('#F2B79C', white, 470),
      floor('#D98B6A', '#F4B797'),
      props([pottedPlant, -296, 520, 104], [basket, 298, 535, 100]),
    ),
    guests: [who.oldWoman, who.cat, who.boy, who.hen],
    leaving: 'hop',
  }),
];
