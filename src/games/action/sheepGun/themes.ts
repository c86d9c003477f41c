/*
 * Gives each theme its figures, missile, wall, colours and effect of a hit, and joins them with a
 * background when `themeOf` is called. Small helpers dress the cast figures with motions first:
 * `falling` for those who can be knocked down, `throwing` for those who hand out presents,
 * `hoping` for those who receive them. The themes in `looks` are built once, when the module
 * loads, and `themeOf` copies one and adds the scenery for the hour.
 */
import star from '~icons/fluent-emoji-flat/glowing-star?raw';
import envelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import football from '~icons/fluent-emoji-flat/soccer-ball?raw';
import present from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { tone } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { gift } from '../../../art/figures/accessories/gift';
import { redEnvelope } from '../../../art/figures/accessories/redEnvelope';
import type { Accessory } from '../../../art/figures/build/castFigure';
import {
  bear,
  boy,
  type CastFigure,
  cat,
  chick,
  child,
  dog,
  fox,
  girl,
  hamster,
  man,
  ogre,
  oldMan,
  panda,
  penguin,
  pig,
  rabbit,
  santa,
  sheep,
  wolf,
} from '../../../art/figures/cast';
import { confetti, explosion, stars } from '../../../art/figures/effects';
import { cheer, droop, kick, lie, topple, toss } from '../../../art/figures/motions';
import { lasting } from '../../../art/figures/moves';
import { woodTones } from '../../../art/things/wood';
import type { Motion } from '../../../engine';
import { sceneryPicture } from '../common/oneShot/art';
import type { Theme } from '../common/oneShot/theme';
import { goal, sceneries, woolBall } from './art';
import type { ThemeName } from './course';

/** Slides forward while it falls back, so that it lies where it stood: ledges are short and walls near. */
const inPlace = ({ seconds, pose }: Motion, share: (t: number) => number): Motion => ({
  seconds,
  pose(t, part) {
    // The inner pose has to run first: the push below is added to whatever x it gave the root, and
    // would be lost if the pose set x afterwards.
    pose(t, part);
    part('root').x += 62 * share(t);
  },
});
/**
 * The fall has slid 31 at t = 0.25 and the full 62 from t = 0.5 on. The lying pose starts with the
 * full 62, so the body doesn't jump back when one follows the other.
 */
const knockedOver = { shibai: inPlace(topple, (t) => Math.min(1, 2 * t)), shibai2: inPlace(lie, () => 1) };

const falling = (figure: CastFigure) => figure.with({ motions: { ...knockedOver } });
const throwing = (figure: CastFigure) => figure.with({ motions: { kaiqiang: lasting(0.4, toss), ...knockedOver } });
/** For whoever gets a present, being hit is the good news. */
const hoping = (figure: CastFigure, present: Accessory) => {
  // The two names under which `falling` figures tumble play a cheer here, and `shengli` plays a
  // droop, so the same names can be played on either kind of target.
  const target = figure.with({ motions: { shibai: cheer, shibai2: cheer, shengli: droop } });
  // Made from `target`, so the figure with the present keeps the same motions. Both keys are
  // spread straight into a theme.
  return { target, gifted: target.with({ wears: [present] }) };
};

const joy = { effect: confetti, sound: 'jinqiu' };
/**
 * What the two red envelope themes, `girl` and `grandpa`, have in common. It is spread first
 * there, so a key written after it would win.
 */
const envelopes = { missile: emoji('sheepGun envelope', envelope, 76), colour: tone.orange, hit: joy };

/**
 * The background is left out because it depends on the hour and is added in `themeOf`. Football
 * has a goal, a rival and a keeper in place of a target and fans.
 */
const looks: Record<ThemeName, Omit<Theme, 'background'>> = {
  farm: {
    shooter: falling(sheep),
    target: falling(wolf),
    fans: [chick, rabbit, pig],
    missile: woolBall(),
    colour: tone.berry,
    wall: {
      tones: woodTones,
      pattern: 'grain',
    },
    hit: { effect: stars, sound: 'diaoxue' },
  },
  football: {
    shooter: boy.with({ colour: tone.berry, motions: { kaiqiang: lasting(0.4, kick) } }),
    goal: goal(),
    rival: man.with({ colour: tone.paper, dress: ['stripes'] }),
    keeper: man.with({ colour: tone.grape }),
    isKicked: true,
    missile: emoji('sheepGun football', football, 62),
    colour: tone.orange,
    wall: { tones: tone.navy, pattern: 'sheen' },
    hit: joy,
  },
  christmas: {
    shooter: throwing(santa),
    ...hoping(child.with({ colour: tone.leaf }), gift),
    fans: [penguin, bear, fox],
    missile: emoji('sheepGun present', present, 68),
    colour: tone.sun,
    wall: { tones: tone.berry, pattern: 'stripes' },
    hit: joy,
  },
  girl: {
    ...envelopes,
    shooter: throwing(girl.with({ colour: tone.berry })),
    ...hoping(child.with({ colour: tone.sky }), redEnvelope),
    fans: [panda, cat],
    wall: { tones: tone.berry, pattern: 'studs' },
  },
  hero: {
    shooter: falling(man.with({ colour: tone.sky, dress: ['cape'] })),
    target: falling(ogre),
    hasGlove: true,
    fans: [girl, boy, oldMan],
    missile: emoji('sheepGun star', star, 72),
    colour: tone.sun,
    wall: { tones: tone.grey, pattern: 'sheen' },
    hit: { effect: explosion, sound: 'diaoxue' },
  },
  grandpa: {
    ...envelopes,
    shooter: throwing(oldMan.with({ colour: tone.berry })),
    ...hoping(girl.with({ colour: tone.pink }), redEnvelope),
    fans: [dog, hamster],
    wall: { tones: tone.teal, pattern: 'studs' },
  },
};

/** A theme as it looks at its n-th hour. */
export const themeOf = (name: ThemeName, hour = 0): Theme => {
  const hours = sceneries[name];
  // Hours wrap round the theme's sceneries: with 3 of them, hour 4 shows number 1, though the
  // picture's name still says 4. The list must not be empty and the hour not negative, or there is
  // no scenery to draw.
  return { ...looks[name], background: sceneryPicture(`sheepGun ${name} ${hour}`, hours[hour % hours.length]) };
};
