/*
 * Turns the names that games ask for into motions: a length in seconds, a pose function and
 * sometimes events. A pose function gets `t`, the share of the length that has passed from 0 to 1,
 * and a lookup for parts, whose poses it changes in place, largely by adding and multiplying.
 * Changes therefore pile up, which lets one motion call another's pose and build on it, and which
 * needs parts that begin at rest. Events are timed in seconds, not shares. `motionFor` resolves a
 * name through a figure's own table and the common one.
 */
import type { Motion } from '../../engine/figureData';
import * as mark from './marks';
import {
  along,
  arc,
  arms,
  backwards,
  circling,
  lasting,
  leftwards,
  type Parts,
  rising,
  show,
  squash,
  unmarked,
  wave,
} from './moves';

/**
 * How figures move. Lengths are exact, since rules wait for them. Every motion works on whatever parts a figure has:
 * a toy swings its arms where a whole animal only leans and bounces.
 */
const motion = (seconds: number, pose: Motion['pose'], events?: Motion['events']): Motion => ({
  seconds,
  events,
  pose,
});

/** The shadow of who has left the ground. */
function airborne(part: Parts, share: number): void {
  // At a share of 1 the shadow has 0.7 of its size. Multiplying keeps whatever another step has
  // done to it.
  const shadow = part('shadow');
  shadow.scaleX *= 1 - 0.3 * share;
  shadow.scaleY *= 1 - 0.3 * share;
}

/** A puff that swells and fades where a foot has been. */
function dust(part: Parts, name: 'puff1' | 'puff2', u: number, x: number, side = -1): void {
  // Outside 0 to 1 nothing is shown, so callers can pass a shifted and stretched time without
  // checking it.
  if (u < 0 || u > 1) return;
  show(part(name), mark.puff, x + side * 22 * u, 6 + 12 * u, 0.35 + 0.6 * u, 0.95 * (1 - u));
}

/**
 * Changes nothing, yet has a length for whoever waits for its end.
 */
export const still = /*#__PURE__*/ motion(0.5, () => {});

export const breathe = /*#__PURE__*/ motion(1.6, (t, part) => {
  // The cosine is 1 at both ends, so the amount goes from 0 to -0.03 halfway and back to 0, and
  // the loop has no jump.
  squash(part('body'), -0.015 + 0.015 * Math.cos(t * 2 * Math.PI));
  const head = part('head');
  head.y += 1.6 * wave(t, 0.35);
  head.angle += 1.2 * wave(t, 0.15);
  arms(part, 3 + 4 * wave(t, 0.4));
});

const full = /*#__PURE__*/ motion(1.6, (t, part) => {
  // Starts from the breathing pose; the wider torso and the further arm swing go on top of it.
  breathe.pose(t, part);
  part('torso').scaleX *= 1.22 + 0.03 * wave(t, 0.2);
  arms(part, 16);
});

/**
 * The gait shared by `walk` and `run`. One cycle holds two steps: the body rises with the size of
 * the wave, whatever its sign.
 */
function steps(t: number, part: Parts, lean: number, lift: number): void {
  const side = wave(t);
  const up = Math.abs(side);
  const root = part('root');
  // Forward is a negative angle for a figure that faces right, so `lean` is subtracted.
  root.angle += -lean + 6 * side;
  root.y += lift * up;
  squash(root, 0.05 - 0.09 * up);
  const head = part('head');
  head.angle -= 4 * wave(t, 0.12);
  head.y += 2.5 * Math.abs(wave(t, 0.12)) - 1;
  // The feet run half a cycle apart, so they take turns.
  for (const [name, late] of [
    ['footL', 0],
    ['footR', 0.5],
  ] as const) {
    const foot = part(name);
    foot.x += 8 * Math.cos((t - late) * 2 * Math.PI);
    // `max` keeps the foot on the ground for half of its cycle. Its peak is 1.6 times the body's
    // lift: 8 for a lift of 5, 12.8 for a lift of 8.
    foot.y += lift * 1.6 * Math.max(0, -wave(t, late));
    foot.angle += 18 * wave(t, late);
  }
  arms(part, 14 + 26 * wave(t, 0.3), 14 - 26 * wave(t, 0.3));
  airborne(part, up * 0.4);
}

export const walk = /*#__PURE__*/ motion(0.5, (t, part) => steps(t, part, 3, 5));

const run = /*#__PURE__*/ motion(0.3, (t, part) => {
  steps(t, part, 11, 8);
  dust(part, 'puff1', t, -18);
  // Half a cycle behind the first puff: at t = 0.7 the first stands at 0.7 and this one at 0.2.
  dust(part, 'puff2', (t + 0.5) % 1, -18);
});

const drive = /*#__PURE__*/ motion(0.2, (t, part) => {
  const root = part('root');
  root.y += 1 + wave(t);
  root.angle += 0.6 * wave(t, 0.25);
  // The steam has faded to nothing at t = 1, so its return to the start of the loop isn't seen.
  show(part('puff1'), mark.steam, -46 - 20 * t, 12 + 6 * t, 0.25 + 0.4 * t, 0.8 * (1 - t));
});

const float = /*#__PURE__*/ motion(0.9, (t, part) => {
  const root = part('root');
  root.y += 6 * wave(t);
  root.angle += 4 * wave(t, 0.2);
  squash(part('body'), 0.025 * wave(t, 0.1));
  // Six beats in one bob of the body. The factor stays between 0.4 and 1, so the wings never turn
  // over.
  part('wings').scaleY *= 0.7 + 0.3 * wave(t * 6);
  arms(part, 45 + 18 * wave(t * 2));
});

/** Up into the air, and there it stays. */
const leap = /*#__PURE__*/ motion(14 / 60, (t, part) => {
  const root = part('root');
  squash(root, along(t, 0, 0, 0.35, 0.2, 0.7, -0.14, 1, -0.06));
  // Positive y is up, unlike in the SVG drawings. The climb waits for the crouch to end at 0.35
  // and stops at 30 rather than 0, so the motion isn't made to loop.
  root.y += along(t, 0.35, 0, 1, 30);
  arms(part, along(t, 0, 0, 0.35, -18, 1, 80));
  airborne(part, along(t, 0.35, 0, 1, 1));
});

/**
 * Written in sixtieths to make 13 whole steps of the game; a rounded decimal would break that
 * count.
 */
const land = /*#__PURE__*/ motion(13 / 60, (t, part) => {
  squash(part('root'), along(t, 0, -0.06, 0.25, 0.22, 0.65, -0.05, 1, 0));
  part('root').y += along(t, 0, 14, 0.2, 0);
  part('head').y += along(t, 0, 2, 0.35, -5, 0.75, 2, 1, 0);
  arms(part, along(t, 0, 80, 0.5, 10, 1, 0));
  // The shifted time reaches 0 at t = 1/6, just before the feet come down at 0.2, and 1 exactly at
  // the end.
  dust(part, 'puff1', t * 1.2 - 0.2, -16);
  dust(part, 'puff2', t * 1.2 - 0.2, 16, 1);
});

/**
 * One jump, aloft from 0.14 to 0.74, with `height` as the only difference between `cheer` and
 * `content`. Squash, head and arms end on the values they start with, so it can repeat.
 */
function joy(t: number, part: Parts, height: number): void {
  const air = arc(t, 0.14, 0.74);
  const root = part('root');
  root.y += height * air;
  squash(root, along(t, 0, 0.03, 0.12, 0.14, 0.26, -0.09, 0.5, -0.01, 0.7, -0.06, 0.82, 0.15, 1, 0.03));
  root.angle += 3 * wave(t);
  const head = part('head');
  head.y += along(t, 0, 0, 0.16, -3, 0.4, 2, 0.72, 4, 0.86, -4, 1, 0);
  head.angle += 5 * wave(t, 0.08);
  const up = along(t, 0, 78, 0.12, 52, 0.34, 112, 0.7, 104, 0.86, 66, 1, 78);
  arms(part, up + 7 * wave(t * 3), up - 7 * wave(t * 3));
  part('footL').x -= 5 * air;
  part('footR').x += 5 * air;
  part('footL').y -= 3 * air;
  part('footR').y -= 3 * air;
  airborne(part, air);
}

export const cheer = /*#__PURE__*/ motion(0.7, (t, part) => {
  joy(t, part, 28);
  // Three sparks start 0.37 of a cycle apart. Their size is zero at both ends of their own time,
  // which hides the jump when `u` wraps from 1 to 0. The middle one starts higher, at 30 instead
  // of 2.
  [-56, 4, 58].forEach((x, i) => {
    const u = (t + i * 0.37) % 1;
    show(part(`mark${i + 1}`), mark.spark, x, (i === 1 ? 30 : 2) + 10 * u, 1.3 * arc(u, 0, 0.7), 1);
  });
});

const content = /*#__PURE__*/ motion(0.7, (t, part) => joy(t, part, 14));

/**
 * The hanging pose under `droop` and the three spoilt endings; each adds its own mark afterwards.
 */
function sorrow(t: number, part: Parts): void {
  const root = part('root');
  squash(root, 0.07 + 0.015 * wave(t, 0.1));
  root.angle += 1.8 * wave(t);
  const head = part('head');
  head.y -= 8 - 1.5 * wave(t, 0.2);
  head.x += 2;
  head.angle -= 8 + 3 * wave(t, 0.12);
  arms(part, -14 + 4 * wave(t, 0.3), -14 - 4 * wave(t, 0.3));
  part('footL').x -= 2;
  part('footR').x += 2;
}

export const droop = /*#__PURE__*/ motion(1.2, (t, part) => {
  sorrow(t, part);
  const fall = along(t, 0.2, 0, 0.85, 1);
  // The square makes the drop speed up: halfway through its fall it has sunk 10 of 40. It grows
  // during the first quarter and fades over the last sixth.
  show(
    part('mark1'),
    mark.drop,
    45 + 4 * fall,
    -34 - 40 * fall * fall,
    Math.min(1.15, 5 * t),
    Math.min(1, 6 * (1 - t)),
  );
});

/** Drooping with what did it in rising from the head. */
const spoilt = (picture: typeof mark.drop) =>
  motion(1.2, (t, part) => {
    sorrow(t, part);
    rising(part, t, picture, [-30, 26, 2]);
  });
/**
 * These differ only in the picture that rises.
 */
export const freeze = /*#__PURE__*/ spoilt(mark.snow);
export const sicken = /*#__PURE__*/ spoilt(mark.blob);
export const scorch = /*#__PURE__*/ spoilt(mark.flame);

/**
 * Where a fallen figure comes to rest. `topple` swings about this angle and ends on it.
 */
const lying = { angle: 74, y: 22 };

export const topple = /*#__PURE__*/ motion(0.6, (t, part) => {
  const root = part('root');
  // Falls past the resting angle and rocks back: 79, 68, 75, then 74.
  root.angle += along(
    t,
    0,
    0,
    0.12,
    -9,
    0.55,
    lying.angle + 5,
    0.72,
    lying.angle - 6,
    0.88,
    lying.angle + 1,
    1,
    lying.angle,
  );
  root.y += along(t, 0.1, 0, 0.35, lying.y + 4, 0.58, lying.y, 0.7, lying.y + 5, 0.84, lying.y);
  squash(root, along(t, 0.5, 0, 0.6, 0.06, 0.8, 0));
  // The body falls away from its feet, so the shadow slides 50 along with it and widens to 1.35.
  part('shadow').x -= along(t, 0.1, 0, 0.6, 50);
  part('shadow').scaleX *= along(t, 0.1, 1, 0.6, 1.35);
  arms(part, along(t, 0, 0, 0.3, 95, 0.6, -6, 0.8, 4, 1, 0), along(t, 0, 0, 0.3, 95, 0.6, 60, 0.8, 84, 1, 72));
  // The dust starts at 0.52, just before the fall is deepest. At t = 1 its time is 1.056, past the
  // end, so the final pose has no puffs; `lie` depends on that.
  dust(part, 'puff1', (t - 0.52) * 2.2, -96);
  dust(part, 'puff2', (t - 0.52) * 2.2, -20, 1);
  circling(part, t, mark.star, -84, -50, along(t, 0.6, 0, 0.85, 1));
});

export const lie = /*#__PURE__*/ motion(1.2, (t, part) => {
  // Takes the last pose of the fall as its ground, so the change from `topple` to `lie` doesn't
  // jump. Altering the end of `topple` alters this too.
  topple.pose(1, part);
  squash(part('body'), 0.02 * wave(t));
  part('footL').angle += 5 * wave(t);
  part('footR').angle -= 5 * wave(t, 0.2);
  circling(part, t, mark.star, -84, -50);
});

/** Down and out, for levels that repeat it: it is long enough that nobody is seen to get up and fall again. */
export const collapse = (fall: Motion, lying: Motion): Motion =>
  motion(fall.seconds + 5 * lying.seconds, (t, part) => {
    // Seconds since the fall ended, negative while it lasts. For 0.6 s of falling and 1.2 s of
    // lying the whole takes 6.6 s; at t = 0 `late` is -0.6, which gives the fall its share 0, and
    // at the end five rounds of lying are done.
    const late = t * (fall.seconds + 5 * lying.seconds) - fall.seconds;
    if (late < 0) fall.pose(1 + late / fall.seconds, part);
    else lying.pose((late / lying.seconds) % 1, part);
  });

const flail = /*#__PURE__*/ motion(0.4, (t, part) => {
  const root = part('root');
  root.angle += 9 * wave(t);
  root.y += 3 * wave(t, 0.3);
  // Set outright rather than multiplied: there is no ground to cast a shadow on.
  part('shadow').opacity = 0;
  arms(part, 95 + 45 * wave(t * 2), 95 - 45 * wave(t * 2));
  for (const [name, late] of [
    ['footL', 0],
    ['footR', 0.25],
  ] as const) {
    part(name).x += 6 * wave(t * 2, late);
    part(name).y += 4 * wave(t * 2, late + 0.25);
  }
  part('head').angle += 7 * wave(t, 0.15);
});

const splash = /*#__PURE__*/ motion(0.5, (t, part) => {
  const root = part('root');
  root.y += along(t, 0, 24, 0.3, -22, 0.6, 5, 0.8, -3, 1, 0);
  squash(root, along(t, 0, -0.1, 0.35, 0.16, 0.65, -0.05, 1, 0));
  part('shadow').opacity = 0;
  // Uses the height worked out above, so it must come after it: the ring then bobs with the body.
  // It appears only after the plunge has begun.
  if (t > 0.25) show(part('puff1'), mark.buoy, 0, root.y + 16, along(t, 0.25, 0.5, 0.5, 1.12, 0.75, 1));
  arms(part, along(t, 0, 100, 0.4, 60, 1, 45));
  [-44, 0, 44].forEach((x, i) => {
    // The drops live from t = 0.22 to 0.82. Meanwhile the outer ones move from 22 to 66 away from
    // the middle, since x is scaled by 0.5 + u.
    const u = (t - 0.22) / 0.6;
    if (u > 0 && u < 1) show(part(`mark${i + 1}`), mark.drop, x * (0.5 + u), -110 + 70 * arc(u), 1.3 * (1 - u / 2));
  });
});

/** Leans back, then lunges at 0.15 s; the blow counts until 0.4 s. */
const strike = /*#__PURE__*/ motion(
  0.5,
  (t, part) => {
    const root = part('root');
    // Shares of half a second: furthest back at 0.28, or 0.14 s, and furthest forward at 0.44, or
    // 0.22 s. The event at 0.15 s thus falls as the body starts forward. Keep these numbers and
    // the events in step.
    const lunge = along(t, 0, 0, 0.28, -9, 0.44, 25, 0.72, 22, 1, 0);
    root.x += lunge;
    root.angle += along(t, 0, 0, 0.28, 13, 0.44, -15, 0.72, -11, 1, 0);
    squash(root, along(t, 0, 0, 0.28, 0.07, 0.42, -0.07, 0.56, 0.04, 1, 0));
    // Gets the same shift as the root, so that figure and shadow stay together.
    part('shadow').x += lunge;
    part('head').angle += along(t, 0, 0, 0.3, 5, 0.5, -7, 1, 0);
    arms(part, along(t, 0, 0, 0.28, 40, 0.5, 10, 1, 0), along(t, 0, 0, 0.28, 128, 0.46, 42, 0.72, 52, 1, 0));
    part('footR').x += along(t, 0, 0, 0.3, -2, 0.44, 9, 0.75, 9, 1, 0);
    if (t > 0.42 && t < 0.72) show(part('puff1'), mark.spark, 70, 46, 1.9 * arc(t, 0.38, 0.74));
  },
  [
    { at: 0.15, name: '1' },
    { at: 0.4, name: '2' },
  ],
);

export const kick = /*#__PURE__*/ motion(0.5, (t, part) => {
  const root = part('root');
  root.angle += along(t, 0, 0, 0.3, -8, 0.5, 14, 0.75, 10, 1, 0);
  root.x += along(t, 0, 0, 0.3, -6, 0.5, 6, 1, 0);
  const foot = part('footR');
  // The foot draws back to -16 and swings through to 26, while the body leans the same way with
  // less reach.
  foot.x += along(t, 0, 0, 0.3, -16, 0.5, 26, 0.7, 22, 1, 0);
  foot.y += along(t, 0, 0, 0.3, 10, 0.5, 16, 0.7, 12, 1, 0);
  foot.angle += along(t, 0, 0, 0.3, -30, 0.5, 40, 1, 0);
  arms(part, along(t, 0, 0, 0.3, 40, 0.5, 85, 1, 0), along(t, 0, 0, 0.3, 85, 0.5, 20, 1, 0));
  part('head').angle += along(t, 0, 0, 0.3, 4, 0.55, -6, 1, 0);
});

const shoot = /*#__PURE__*/ motion(0.3, (t, part) => {
  // The full kick comes at 0.12, then a slight swing past rest to -0.15 before it settles.
  const back = along(t, 0, 0, 0.12, 1, 0.55, -0.15, 1, 0);
  part('root').x -= 12 * back;
  part('root').angle += 8 * back;
  squash(part('barrel'), 0.14 * back);
  part('barrel').x -= 6 * back;
  part('handR').angle += 62;
  // Timed by share, so the flash shrinks with the length: 0.135 s at 0.3 s, but 0.1125 s when the
  // motion is cut to 0.25 s.
  if (t < 0.45) show(part('flash'), mark.muzzle, 0, 0, along(t, 0, 0.4, 0.15, 1.15, 0.45, 0.2));
});

/** A gun on its carriage: the barrel slides back and returns, its aim stays. */
export const recoil = /*#__PURE__*/ motion(0.35, (t, part) => {
  const back = along(t, 0, 0, 0.14, 1, 0.6, -0.12, 1, 0);
  // The barrel slides 20 while the root gives way by only 5.
  part('barrel').x -= 20 * back;
  squash(part('barrel'), -0.1 * back);
  part('root').x -= 5 * back;
  if (t < 0.45) show(part('flash'), mark.muzzle, 0, 0, along(t, 0, 0.4, 0.15, 1.5, 0.45, 0.2));
});

export const toss = /*#__PURE__*/ motion(0.4, (t, part) => {
  const root = part('root');
  root.angle += along(t, 0, 0, 0.35, 12, 0.6, -12, 1, 0);
  squash(root, along(t, 0, 0, 0.35, 0.05, 0.6, -0.05, 1, 0));
  arms(part, along(t, 0, 0, 0.35, 60, 0.6, 0, 1, 0), along(t, 0, 0, 0.35, 165, 0.6, 48, 0.75, 30, 1, 0));
  part('head').angle += along(t, 0, 0, 0.35, 5, 0.65, -6, 1, 0);
});

/** Throws water on a fire, again and again. */
const douse = /*#__PURE__*/ motion(0.4, (t, part) => {
  toss.pose(t, part);
  // The water leaves in the second half, once the arms of `toss` have come round; before that only
  // the throw is seen.
  const u = (t - 0.5) / 0.5;
  if (u <= 0) return;
  [0, 14, 26].forEach((more, i) => {
    show(part(`mark${i + 1}`), mark.drop, 44 + (30 + more) * u, -70 + 26 * arc(u) - 20 * u - more / 2, 1, 1 - u * u);
  });
});

export const pull = /*#__PURE__*/ motion(0.5, (t, part) => {
  const jerk = along(t, 0, 0, 0.3, 0.35, 0.5, 1, 0.75, 0.4, 1, 0);
  const root = part('root');
  // A lean of 11 stays even between jerks; the pull adds up to 7 more.
  root.angle += 11 + 7 * jerk;
  root.x -= 5 * jerk;
  squash(root, 0.04 * jerk);
  arms(part, -75, 62 - 8 * jerk);
  part('head').angle += 5 * jerk - 4;
  part('footR').x += 6;
  // Opacity falls from 1 at the half to 0 at the end.
  if (t > 0.5) show(part('mark1'), mark.drop, -44, -14 + 20 * (t - 0.5), 0.8, 2 - 2 * t);
});

export const flinch = /*#__PURE__*/ motion(0.3, (t, part) => {
  const back = along(t, 0, 0, 0.25, 1, 0.6, 0.5, 1, 0);
  const root = part('root');
  root.x -= 17 * back;
  root.angle += 15 * back;
  squash(root, along(t, 0, 0.1, 0.3, -0.06, 0.7, 0.04, 1, 0));
  part('head').angle += along(t, 0, 0, 0.2, 14, 0.6, -6, 1, 0);
  arms(part, 70 * back);
  // Half speed, since a whole round of the stars in 0.3 s would be too quick to follow.
  circling(part, t * 0.5, mark.star, -10, 8, along(t, 0, 0, 0.3, 1, 0.8, 1, 1, 0));
});

export const brawl = /*#__PURE__*/ motion(0.4, (t, part) => {
  const root = part('root');
  root.x += 3 * wave(t * 2);
  root.y += 10;
  squash(root, 0.36);
  // `show` hands the pose back, so the tilt is set on it afterwards.
  const cloud = show(
    part('puff1'),
    mark.scuffle,
    4 * wave(t * 2),
    56 + 5 * wave(t, 0.2),
    1.08 + 0.08 * wave(t * 2, 0.1),
  );
  cloud.angle = 9 * wave(t);
  [0, 1, 2].forEach((i) => {
    const u = (t + i / 3) % 1;
    // In radians, for `Math.cos` and `Math.sin`, whereas the angles of parts are in degrees. The
    // stars fan out at about 0.5, 1.6 and 2.7 and fly from 50 to 94 away, a third of a cycle
    // apart.
    const angle = 0.5 + i * 1.1 + 0.3 * wave(t);
    const far = 50 + 44 * u;
    show(part(`mark${i + 1}`), mark.star, far * Math.cos(angle), far * Math.sin(angle) - 78, 1.2 - 0.6 * u, 2 - 2 * u);
  });
});

const tremble = /*#__PURE__*/ motion(0.25, (t, part) => {
  const root = part('root');
  root.x += 2.4 * wave(t * 2);
  squash(root, 0.04 + 0.012 * wave(t * 2, 0.1));
  part('head').x -= 1.5 * wave(t * 2, 0.2);
  part('head').y -= 5;
  arms(part, 26 + 9 * wave(t * 2), 26 - 9 * wave(t * 2));
  // One drop on each side; x and tilt are mirrored, so change both lines together.
  show(part('mark1'), mark.drop, 50 + 12 * t, -16 + 12 * t, 1.05, 2 - 2 * t).angle = -50;
  show(part('mark2'), mark.drop, -50 - 12 * t, -16 + 12 * t, 1.05, 2 - 2 * t).angle = 50;
});

const startle = /*#__PURE__*/ motion(0.5, (t, part) => {
  const root = part('root');
  root.y += 20 * arc(t, 0.1, 0.55);
  squash(root, along(t, 0, 0.1, 0.2, -0.12, 0.5, -0.04, 0.62, 0.1, 1, 0));
  arms(part, along(t, 0, 0, 0.25, 115, 0.6, 85, 1, 70));
  part('head').y += along(t, 0, 0, 0.25, 4, 0.6, -3, 1, 0);
  airborne(part, arc(t, 0.1, 0.55));
  show(part('mark1'), mark.bang, 0, 26, along(t, 0, 0, 0.25, 1.3, 0.45, 1));
});

function wonder(t: number, part: Parts): void {
  const head = part('head');
  // Held to one side, then to the other, and back to -7 at the end, where the next round begins.
  head.angle += along(t, 0, -7, 0.4, -7, 0.55, 7, 0.9, 7, 1, -7);
  head.y += 1.5 * wave(t * 2);
  part('body').angle += 1.5 * wave(t, 0.2);
  arms(part, 4 + 3 * wave(t), 16 + 5 * wave(t * 2));
}

const ponder = /*#__PURE__*/ motion(1.4, (t, part) => {
  wonder(t, part);
  // The bubble shrinks to nothing by the end, so each round opens it afresh.
  show(part('mark1'), mark.thinking, 40, 22 + 2 * wave(t), along(t, 0, 0, 0.12, 1.1, 0.2, 1, 0.9, 1, 1, 0));
});

const long = /*#__PURE__*/ motion(1.4, (t, part) => {
  wonder(t, part);
  rising(part, t, mark.heart, [-34, 34, 4]);
});

const talk = /*#__PURE__*/ motion(0.5, (t, part) => {
  const head = part('head');
  head.angle += 5 * wave(t);
  head.y += 2.5 * wave(t * 2);
  squash(part('body'), 0.02 * wave(t * 2, 0.1));
  arms(part, 10, 60 + 28 * wave(t));
  show(part('mark1'), mark.speaking, 46, 14, along(t, 0, 0.85, 0.5, 1.05, 1, 0.85));
});

const eat = /*#__PURE__*/ motion(0.4, (t, part) => {
  const root = part('root');
  root.x += along(t, 0, 0, 0.25, 13, 0.8, 10, 1, 0);
  root.angle += along(t, 0, 0, 0.25, -10, 0.8, -7, 1, 0);
  const head = part('head');
  // Two full bites and a smaller one that begins before the second is over.
  squash(head, 0.1 * arc(t, 0.25, 0.5) + 0.1 * arc(t, 0.5, 0.78) + 0.05 * arc(t, 0.7, 1));
  head.angle -= 5 * arc(t, 0.2, 0.5) + 5 * arc(t, 0.5, 0.8);
  arms(part, 20, along(t, 0, 0, 0.25, 110, 0.8, 110, 1, 0));
  if (t > 0.3) show(part('mark1'), mark.spark, 44, -46 - 20 * (t - 0.3), 0.5, 1.4 - 1.4 * t);
});

const drink = /*#__PURE__*/ motion(0.8, (t, part) => {
  part('root').angle += along(t, 0, 0, 0.25, 9, 0.8, 11, 1, 0);
  part('head').angle += along(t, 0, 0, 0.25, 12, 0.8, 14, 1, 0);
  // Three swallows, each widening the torso more than the last: by 5, 7 and 9 percent.
  part('torso').scaleX *= 1 + 0.05 * arc(t, 0.3, 0.5) + 0.07 * arc(t, 0.5, 0.7) + 0.09 * arc(t, 0.7, 0.95);
  arms(part, 8, along(t, 0, 0, 0.25, 125, 0.8, 130, 1, 0));
});

export const grab = /*#__PURE__*/ motion(0.25, (t, part) => {
  const root = part('root');
  root.y -= along(t, 0, 0, 0.5, 12, 1, 0);
  squash(root, along(t, 0, 0, 0.5, -0.06, 0.75, 0.08, 1, 0.03));
  // The claws turn in opposite directions and stay at 32, while the root returns to its height.
  // `grip` holds that last pose.
  part('clawL').angle += along(t, 0.3, 0, 0.9, 32);
  part('clawR').angle -= along(t, 0.3, 0, 0.9, 32);
});

/** As `grab` leaves it. */
const grip = /*#__PURE__*/ motion(0.25, (_t, part) => grab.pose(1, part));

const board = /*#__PURE__*/ motion(0.2, (t, part) => {
  const root = part('root');
  root.y += 26 * arc(t);
  // Shrinks to 0.6 and stays so: the figure goes aboard and doesn't come back.
  const size = along(t, 0.2, 1, 1, 0.6);
  root.scaleX *= size;
  root.scaleY *= size;
  arms(part, 90 * arc(t));
  part('shadow').opacity *= 1 - t;
});

const open = /*#__PURE__*/ motion(0.3, (t, part) => {
  // Dips to -0.06 before opening and overshoots to 1.08. Lid, doors and tab all follow this one
  // share, so a figure opens with whichever it has; a door ends 0.18 wide.
  const share = along(t, 0, 0, 0.12, -0.06, 0.75, 1.08, 1, 1);
  part('lid').angle += 105 * share;
  part('door').scaleX *= 1 - 0.82 * share;
  part('doorR').scaleX *= 1 - 0.82 * share;
  part('tab').x += 60 * share;
  // The clamp is needed because doubling the share gives -0.12 at the dip and 2.16 at the
  // overshoot. The inside is fully visible once the share reaches 0.5.
  part('inside').opacity = Math.max(0, Math.min(1, share * 2));
  squash(part('body'), along(t, 0, 0, 0.2, 0.06, 0.6, -0.05, 1, 0));
});

const fill = /*#__PURE__*/ motion(0.3, (t, part) => {
  squash(part('body'), along(t, 0, 0, 0.25, 0.07, 0.6, -0.05, 1, 0));
  // Rises from empty, spills over to 1.05 and settles at 1, the level as drawn.
  part('level').scaleY *= along(t, 0, 0, 0.8, 1.05, 1, 1);
});

const work = /*#__PURE__*/ motion(0.8, (t, part) => {
  const root = part('root');
  root.x += 0.9 * wave(t * 8);
  squash(root, 0.025 * wave(t * 2));
  rising(part, t, mark.note, [-26, 30, 2], 40);
  part('glow').opacity = 0.75 + 0.25 * wave(t);
});

const turn = /*#__PURE__*/ motion(1, (t, part) => {
  // One whole turn, so the end looks like the start.
  part('body').angle -= 360 * t;
});

const pulse = /*#__PURE__*/ motion(0.6, (t, part) => {
  const root = part('root');
  // Goes from 0 to 0.12 and back. At the peak the figure is 12 percent larger, the arms stand at
  // 36 and the rim's opacity is 0.98.
  const more = 0.06 - 0.06 * Math.cos(t * 2 * Math.PI);
  root.scaleX *= 1 + more;
  root.scaleY *= 1 + more;
  part('head').angle += 3 * wave(t);
  arms(part, 300 * more);
  part('rim').opacity = 0.5 + 4 * more;
});

const pop = /*#__PURE__*/ motion(0.25, (t, part) => {
  const size = along(t, 0, 0, 0.6, 1.1, 0.85, 0.98, 1, 1);
  const root = part('root');
  root.scaleX *= size;
  root.scaleY *= size;
  squash(root, along(t, 0.2, 0, 0.45, -0.08, 0.75, 0.05, 1, 0));
  part('shadow').scaleX *= size;
});

/** Bits that fly out of a ring and a flash; what burst is gone. */
const burst = /*#__PURE__*/ motion(0.5, (t, part) => {
  const root = part('root');
  // Swells to 1.18, then is gone at 0.24, or 0.12 s. It stays at zero, while puffs and stars use
  // the rest of the time.
  root.scaleX *= along(t, 0, 1, 0.12, 1.18, 0.24, 0);
  root.scaleY *= along(t, 0, 1, 0.12, 1.18, 0.24, 0);
  part('shadow').opacity *= Math.max(0, 1 - 5 * t);
  show(part('puff1'), mark.puff, -14 - 30 * t, 40 + 16 * t, along(t, 0, 0, 0.35, 2.6, 1, 2.9), along(t, 0.4, 1, 1, 0));
  show(part('puff2'), mark.puff, 18 + 30 * t, 50 + 20 * t, along(t, 0, 0, 0.45, 2, 1, 2.4), along(t, 0.4, 1, 1, 0));
  [-1, 0.1, 1].forEach((side, i) => {
    const far = along(t, 0, 0, 0.5, 1, 1, 1.25);
    show(part(`mark${i + 1}`), mark.star, 62 * side * far, -60 + (i === 1 ? 70 : 34) * far, 1.3 - t, 2 - 2 * t).angle =
      200 * t;
  });
});

/** Put out with a hiss: the fire shrinks, steam rises. */
const fizzle = /*#__PURE__*/ motion(0.5, (t, part) => {
  const root = part('root');
  // Height shrinks from the start, but width first grows to 1.12, so the fire flattens before it
  // vanishes at the half.
  root.scaleY *= along(t, 0, 1, 0.5, 0);
  root.scaleX *= along(t, 0, 1, 0.15, 1.12, 0.5, 0);
  part('shadow').opacity *= Math.max(0, 1 - 2 * t);
  show(part('puff1'), mark.steam, -10, 20 + 60 * t, 0.6 + 1.6 * t, along(t, 0, 0, 0.2, 1, 0.5, 1, 1, 0));
  show(part('puff2'), mark.steam, 14, 6 + 60 * t, 0.4 + 1.6 * t, along(t, 0.1, 0, 0.3, 1, 0.6, 1, 1, 0));
});

/** One stroke of the knife. */
const chop = /*#__PURE__*/ motion(0.2, (t, part) => {
  part('root').angle += along(t, 0, 0, 0.3, 14, 0.55, -10, 1, 0);
  part('root').y += along(t, 0, 0, 0.3, 16, 0.55, -10, 1, 0);
});

/** Swings far back and falls at 0.35 s, where the one event is. */
export const hammerBlow = /*#__PURE__*/ motion(
  0.6,
  (t, part) => {
    const root = part('root');
    // The swing meets its mark at 0.58 of 0.6 s, about 0.348 s, which agrees with the event at
    // 0.35 s. A change of length or of this time must move the event too.
    root.angle += along(t, 0, 0, 0.4, -38, 0.58, 80, 0.68, 70, 0.8, 76, 1, 74);
    squash(root, along(t, 0.5, 0, 0.6, 0.1, 0.8, 0));
    if (t > 0.56) show(part('mark1'), mark.spark, -66, -40, 2.6 * arc(t, 0.54, 0.9));
  },
  [{ at: 0.35, name: 'hit' }],
);

/**
 * Many names share one motion object. An ending with a meaning of its own needs an entry: without
 * `shibai_bin` the name would be cut to `shibai` and give `droop`. Numbered names such as
 * `yidong3` need none. The wrappers run while the module loads, so the motions they take must
 * stand above.
 */
const answers: Readonly<Record<string, Motion>> = {
  daiji: breathe,
  daiji2: breathe,
  taoshen: breathe,
  IdleLeft: /*#__PURE__*/ leftwards(breathe),
  IdleUp: breathe,
  te_daiji: breathe,
  chibao: full,
  jingzhi: still,
  Sit: still,
  bx: still,
  yidong: walk,
  move: walk,
  MoveLeft: /*#__PURE__*/ leftwards(walk),
  MoveRight: walk,
  MoveUp: walk,
  MoveDown: walk,
  run,
  tiao1: leap,
  tiao3: land,
  shengli: cheer,
  shengli2: cheer,
  animation: cheer,
  animation2: droop,
  kaixin: cheer,
  wancheng: cheer,
  manyi: content,
  shibai: droop,
  shibai2: droop,
  shibai_bin: freeze,
  shibai_du: sicken,
  shibai_huo: scorch,
  siwang: topple,
  siwang2: lie,
  shiwang: /*#__PURE__*/ collapse(topple, lie),
  yanjiang: topple,
  duye: topple,
  xialuo: flail,
  luoshui: splash,
  gongji: strike,
  zhandou: strike,
  qianpu: strike,
  daqiu: kick,
  kaiqiang: shoot,
  putong_kaipao: /*#__PURE__*/ lasting(0.35, shoot),
  sheji: /*#__PURE__*/ lasting(0.25, shoot),
  rengshengzi: toss,
  chupai: toss,
  jiuhuo: douse,
  lashengzi: pull,
  shousheng: pull,
  shouji: flinch,
  shoushang: flinch,
  zhuang: flinch,
  zhuangche: flinch,
  pengzhuang: flinch,
  taoniu: flinch,
  fantan: flinch,
  dajia: brawl,
  jinzhang: tremble,
  cuowu: tremble,
  beisao: tremble,
  chijing: startle,
  sikao1: ponder,
  sikao2: ponder,
  qidai: long,
  zhaoduo: talk,
  zhaoshao: talk,
  chi: eat,
  chi2: eat,
  chifan: eat,
  jingbi: eat,
  hejiu: drink,
  fangzhi_1: grab,
  fangzhi_2: grip,
  fangzhi_3: /*#__PURE__*/ backwards(grab),
  shangche: board,
  kai: open,
  kaimen: open,
  guan: /*#__PURE__*/ backwards(open),
  guanmen: /*#__PURE__*/ backwards(open),
  lv: open,
  hong: open,
  lan: open,
  zi: open,
  zhushui: /*#__PURE__*/ lasting(0.8, fill),
  zhushui_daiji: breathe,
  step: fill,
  zhuan: turn,
  xuanzhong: pulse,
  dianji: pulse,
  chuxian: pop,
  tanchu: pop,
  setp: pop,
  baozha: burst,
  xiaochu: burst,
  pumie: fizzle,
  shaohui: burst,
  a: chop,
};

/** Every name that games ask for. */
export const motionNames: readonly string[] = /*#__PURE__*/ Object.keys(answers);

/** The motion for a name: the figure's own answer, the common one, or that of the name without its ending ("shengli_3"). */
export function motionFor(name: string, own: Readonly<Record<string, Motion>> = {}): Motion | undefined {
  // From exact to loose: the name itself, then without its last underscore part, then without
  // trailing digits and underscores. `step_b` becomes `step` by the second, `yidong3` becomes
  // `yidong` by the third.
  for (const key of [name, name.replace(/_[^_]+$/, ''), name.replace(/[\d_]+$/, '')]) {
    // Both tables are tried for one key before the next key, so a common entry for `daiji2` wins
    // over a figure's own `daiji`. `hasOwn` keeps out inherited names such as `toString`.
    const found = Object.hasOwn(own, key) ? own[key] : Object.hasOwn(answers, key) ? answers[key] : undefined;
    if (found) return found;
  }
  // There is no default motion; callers have to deal with an unknown name.
  return undefined;
}

/** Answers of vehicles: they stand still where animals breathe, and drive where those walk. */
export const onWheels: Readonly<Record<string, Motion>> = {
  daiji: still,
  daiji1: still,
  daiji2: still,
  yidong: drive,
  move: drive,
};

/** Answers of swimmers, boats and fliers. */
export const afloat: Readonly<Record<string, Motion>> = { yidong: float, move: float };

/** Answers of appliances and lamps. */
export const appliance: Readonly<Record<string, Motion>> = { daiji: still, shengli: work };

/** Answers of figures right under a speech bubble, which would hide half of their signs for thought and speech. */
export const underBubble: Readonly<Record<string, Motion>> = {
  sikao1: /*#__PURE__*/ unmarked(ponder),
  sikao2: /*#__PURE__*/ unmarked(ponder),
  zhaoduo: /*#__PURE__*/ unmarked(talk),
  zhaoshao: /*#__PURE__*/ unmarked(talk),
};
