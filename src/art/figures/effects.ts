/*
 * Builds short effects out of small pictures laid round (0, 0). Each one lists its pieces and
 * gives a pose function, which works out every piece's place, size and opacity from t alone;
 * effect joins the two into a figure. Chance is replaced by fixed numbers drawn from a bit's
 * index, so the same t gives the same picture again. The names and counts used in a pose must
 * match those made by middle and bits.
 */
import type { FigureData, Motion, PartPose } from '../../engine/figureData';
import type { Picture } from '../../engine/picture';
import { kinds, type Tones, tone, white } from '../drawing/palette';
import { picture } from '../drawing/svg';
import { assemble, type Piece } from './build/parts';
import * as mark from './marks';
import { brawl } from './motions';
import { along, arc, type Parts, show, wave } from './moves';

/**
 * Effects are figures without a character: one motion, which answers to every name, round the point where they are put.
 * None has more than 24 bits, and a burst is over within 0.7 s.
 */
function effect(
  name: string,
  size: number,
  seconds: number,
  pieces: () => readonly Piece[],
  pose: Motion['pose'],
): FigureData {
  const motion: Motion = { seconds, pose };
  return {
    name: `effect-${name}`,
    width: size,
    height: size,
    parts: assemble(pieces()),
    names: ['animation'],
    motion: () => motion,
  };
}

/**
 * Centres the picture on (0, 0), which is also its pivot. Pieces start hidden unless told
 * otherwise: fly brings them up by setting the opacity, while those made with false are posed
 * without it.
 */
const middle = (name: string, picture: Picture, hidden = true): Piece => ({
  name,
  picture,
  left: -picture.width / 2,
  bottom: -picture.height / 2,
  at: [0, 0],
  hidden,
});

/**
 * Numbers the names from 0, so bits('smoke', 6, ...) gives smoke0 to smoke5 and the loop in the
 * pose has to stop at 6.
 */
const bits = (name: string, count: number, look: (i: number) => Picture): Piece[] =>
  Array.from({ length: count }, (_, i) => middle(`${name}${i}`, look(i)));

/** Even but not regular: as seeds lie in a sunflower. */
const scattered = (i: number) => (i * 2.39996) % (2 * Math.PI);
/** A share of its own for each bit. */
const uneven = (i: number, salt = 1) => (Math.sin(i * 12.9898 + salt * 78.233) * 43758.5453) % 1;
/**
 * The remainder keeps its sign in JavaScript, so uneven lies between -1 and 1 and suits directions
 * and turns; own drops the sign for sizes and distances. Another salt gives the same bit an
 * unrelated share.
 */
const own = (i: number, salt = 1) => Math.abs(uneven(i, salt));

/**
 * Quick at first, then slowing: half the time covers 0.875 of the way. Past 1 it would climb
 * again, so t has to stay within 0 and 1.
 */
const out = (t: number) => 1 - (1 - t) ** 3;

/**
 * Sets the pose outright instead of adding to it, and returns it so that a caller can still set
 * the angle. Opacity is clamped, which lets callers write a hold and a fade in one term: 3 - 3 * t
 * stays full until two thirds of the time and reaches 0 at the end.
 */
function fly(pose: PartPose, x: number, y: number, scale: number, opacity: number): PartPose {
  pose.x = x;
  pose.y = y;
  pose.scaleX = pose.scaleY = Math.max(0, scale);
  pose.opacity = Math.max(0, Math.min(1, opacity));
  return pose;
}

const dot = (colour: string) =>
  picture(`bit-${colour}`, 16, 16, () => `<circle cx="8" cy="8" r="7" fill="${colour}"/>`);

const paper = (i: number) => {
  // Needs at least eight kinds. The 24 papers of the confetti go through the first eight three
  // times.
  const { hi, base } = tone[kinds[i % 8].tone];
  const inner = `<rect width="20" height="12" rx="3" fill="${base}"/><path d="M3 3h9" stroke="${hi}" stroke-width="3" stroke-linecap="round"/>`;
  return picture(`paper-${base}`, 20, 12, () => inner);
};

/**
 * Outer and inner corners take turns, and every second outer one is shortened to 0.84. With far =
 * 92 the spikes reach 92 and about 77 in turn. An even number of points keeps this alternation
 * where the outline closes.
 */
const spikes = (points: number, far: number, near: number) =>
  `M${Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i * Math.PI) / points;
    const r = i % 2 ? near : far * (i % 4 ? 0.84 : 1);
    return `${(100 + r * Math.sin(angle)).toFixed(1)} ${(100 - r * Math.cos(angle)).toFixed(1)}`;
  }).join('L')}z`;

const blast = /*#__PURE__*/ picture('blast', 200, 200, () => {
  const star = (far: number, near: number, fill: string) =>
    `<path d="${spikes(10, far, near)}" fill="${fill}" stroke="${fill}" stroke-width="8" stroke-linejoin="round"/>`;
  return `${star(92, 62, tone.orange.base)}${star(72, 46, tone.sun.base)}${star(46, 30, white)}`;
});

const ring = (colour: string, width: number) =>
  picture(`ring-${colour}${width}`, 100, 100, () => {
    // Half the stroke lies outside the radius, so the radius gives way by that much: width 9 makes
    // 45.5, and the edge just touches the box.
    return `<circle cx="50" cy="50" r="${50 - width / 2}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  });

/** "baozha", "zhadan", `Boom`: flash, ring, smoke and eight bits. */
export const explosion = /*#__PURE__*/ effect(
  'explosion',
  200,
  0.5,
  () => [
    middle('ring', ring(white, 9)),
    ...bits('smoke', 6, () => mark.puff),
    middle('blast', blast),
    ...bits('bit', 8, (i) => (i % 2 ? mark.star : dot(tone.orange.base))),
  ],
  (t, part) => {
    fly(part('ring'), 0, 0, 0.4 + 2 * out(t), 1.4 - 1.9 * t);
    // The flash swells past its size to 1.12, shrinks, and is cut off at half time, when the smoke
    // is near its largest and takes its place.
    fly(part('blast'), 0, 0, along(t, 0, 0.35, 0.16, 1.12, 0.3, 1, 0.52, 0.2), t < 0.5 ? 1 : 0).angle = 14 * t;
    for (let i = 0; i < 6; i++) {
      // 1.047 is about a sixth of a turn in radians, which spreads the six puffs evenly; 0.4 turns
      // them all a little.
      const angle = i * 1.047 + 0.4;
      const far = 14 + 56 * out(t);
      const size = along(t, 0.08, 0, 0.45, 2.5 + 0.7 * own(i), 1, 0);
      fly(part(`smoke${i}`), far * Math.cos(angle), far * Math.sin(angle) + 14 * t, size, 1);
    }
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + 0.2;
      const far = (100 + 34 * own(i, 2)) * out(t);
      // The t * t term pulls the bits down more and more, by 30 at the end, as if they had weight.
      fly(part(`bit${i}`), far * Math.cos(angle), far * Math.sin(angle) - 30 * t * t, 1.2 - 0.7 * t, 3 - 3 * t).angle =
        300 * t;
    }
  },
);

/** "yanwu", "烟雾", "yan", "尾气". */
export const smoke = /*#__PURE__*/ effect(
  'smoke',
  140,
  0.6,
  () => bits('puff', 7, () => mark.puff),
  (t, part) => {
    for (let i = 0; i < 7; i++) {
      // Puff i starts 0.03 * i late but still ends at 1. The last, i = 6, waits until 0.18 and
      // then runs through its whole life in the remaining 0.82.
      const u = Math.max(0, (t - 0.03 * i) / (1 - 0.03 * i));
      // The first puff stays in the middle and grows larger than the others, which fills the hole
      // they leave.
      const far = i ? 10 + (26 + 22 * own(i)) * out(u) : 0;
      const angle = scattered(i);
      const pose = fly(
        part(`puff${i}`),
        far * Math.cos(angle),
        far * Math.sin(angle) * 0.8 + 24 * u,
        along(u, 0, 0.4, 0.4, i ? 1.9 : 2.9, 1, 0),
        1,
      );
      pose.angle = 30 * uneven(i, 3) * u;
    }
  },
);

const burstOf = (colour: Tones) => {
  const dashes = (count: number, from: number, to: number, stroke: string, width: number, turn = 0) =>
    Array.from({ length: count }, (_, i) => {
      // turn is a share of one step: 0.5 puts a ring's dashes halfway between the places they
      // would have at 0.
      const angle = ((i + turn) * 2 * Math.PI) / count;
      const at = (r: number) => `${(150 + r * Math.cos(angle)).toFixed(1)} ${(150 + r * Math.sin(angle)).toFixed(1)}`;
      return `<path d="M${at(from)}L${at(to)}" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round"/>`;
    }).join('');
  // The dashes from 146 to 146.1 have almost no length, so their round caps make them dots 8 wide.
  // They sit between the coloured dashes of the rim.
  return [
    picture(`rocket-core-${colour.base}`, 300, 300, () => dashes(10, 22, 40, white, 7)),
    picture(`rocket-mid-${colour.base}`, 300, 300, () => dashes(14, 58, 88, colour.hi, 8, 0.5)),
    picture(
      `rocket-rim-${colour.base}`,
      300,
      300,
      () => dashes(20, 106, 138, colour.base, 8) + dashes(20, 146, 146.1, white, 8, 0.5),
    ),
  ];
};

/** "yanhua" in any colour: three rings of dashes, one after the other. */
export function firework(colour: Tones = tone.sun): FigureData {
  const pieces = burstOf(colour).map((picture, i) => middle(`ring${i}`, picture));
  return effect(
    `firework-${colour.base}`,
    300,
    0.7,
    () => pieces,
    (t, part) => {
      for (let i = 0; i < 3; i++) {
        const u = Math.max(0, (t - 0.07 * i) / (1 - 0.07 * i));
        // A ring that has not begun must be held at 0, since the fade alone would give 2.6 and
        // show it at once. The factor i - 1 turns the inner and outer rings opposite ways and
        // leaves the middle one unturned.
        fly(part(`ring${i}`), 0, -10 * u * u, 0.15 + 0.9 * out(u), u <= 0 ? 0 : 2.6 - 2.6 * u).angle = (i - 1) * 9 * u;
      }
    },
  );
}

/** "caidai", "lihua": bits of paper shot up, which flutter down. */
export const confetti = /*#__PURE__*/ effect(
  'confetti',
  300,
  0.7,
  () => bits('paper', 24, paper),
  (t, part) => {
    for (let i = 0; i < 24; i++) {
      const side = uneven(i) * 150;
      const up = 130 + 110 * own(i, 2);
      // A throw as a parabola, less a growing fall. With up = 130 the paper is at about 86 at half
      // time and at -60 in the end, below where it started.
      const pose = fly(part(`paper${i}`), side * out(t), up * 2.6 * t * (1 - t) * 1.2 - 60 * t * t, 1, 4 - 4 * t);
      pose.angle = 360 * uneven(i, 3) * t + 180 * own(i, 4);
      // Replaces the height set by fly: the paper narrows to a quarter and widens again, which
      // looks like tumbling. Each has its own phase, so they do not flicker together.
      pose.scaleY = 0.25 + 0.75 * Math.abs(wave(t * 1.5, own(i, 5)));
    }
  },
);

/** "xingxing", "flash", "lizi": stars that spring from the middle. */
export const stars = /*#__PURE__*/ effect(
  'stars',
  180,
  0.6,
  () => bits('star', 10, (i) => (i % 3 ? mark.spark : mark.star)),
  (t, part) => {
    for (let i = 0; i < 10; i++) {
      // A fifth of pi is 36 degrees, so ten stars fill the circle evenly and only their distances,
      // 50 to 92, are uneven.
      const angle = (i * Math.PI) / 5 + 0.3;
      const far = (50 + 42 * own(i)) * out(t);
      const pose = fly(
        part(`star${i}`),
        far * Math.cos(angle),
        far * Math.sin(angle) - 18 * t * t,
        1.5 * arc(t, -0.3, 1),
        4 - 4 * t,
      );
      pose.angle = 140 * uneven(i, 2) * t;
    }
  },
);

const shine = /*#__PURE__*/ picture('shine', 160, 160, () => `<circle cx="80" cy="80" r="78" fill="${white}"/>`);
const dash = /*#__PURE__*/ picture('sun-dash', 34, 12, () => {
  return `<path d="M6 6h22" stroke="${tone.sun.base}" stroke-width="10" stroke-linecap="round"/>`;
});

/** What merges flashes up as a white disc between flying dashes and stars. */
export const mergeFlash = /*#__PURE__*/ effect(
  'merge-flash',
  260,
  0.5,
  () => [
    middle('shine', shine),
    ...bits('dash', 10, () => dash),
    ...bits('star', 7, (i) => (i % 2 ? mark.star : mark.spark)),
  ],
  (t, part) => {
    // The inner minimum keeps out within its range, as 1.6 * t passes 1. The disc has faded by
    // about 0.47, before it is fully grown at 0.625.
    fly(part('shine'), 0, 0, 0.3 + 0.9 * out(Math.min(1, 1.6 * t)), 0.9 - 1.9 * t);
    for (let i = 0; i < 10; i++) {
      const angle = (i * Math.PI) / 5;
      const far = 50 + 78 * out(t);
      // The dash is drawn lying along x, so turning it by its own direction, changed to degrees,
      // makes it point away from the middle.
      fly(part(`dash${i}`), far * Math.cos(angle), far * Math.sin(angle), 1.25 - t, 3 - 3 * t).angle =
        (180 * angle) / Math.PI;
    }
    for (let i = 0; i < 7; i++) {
      const angle = scattered(i);
      const far = (60 + 66 * own(i)) * out(t);
      const pose = fly(
        part(`star${i}`),
        far * Math.cos(angle),
        far * Math.sin(angle) - 40 * t * t,
        1.7 * arc(t, -0.2, 1),
        1,
      );
      pose.angle = 160 * uneven(i, 2) * t;
    }
  },
);

/** "guang": rays that turn slowly behind a prize; a round is one ray's way, so the loop has no seam. */
export function rays(colour: string = tone.grape.hi, size = 600): FigureData {
  const half = size / 2;
  // Colour and size are both part of the name, because both change the drawing.
  const sheaf = picture(`rays-${colour}@${size}`, size, size, () => {
    const at = (angle: number) =>
      `${(half + half * Math.cos(angle)).toFixed(1)} ${(half + half * Math.sin(angle)).toFixed(1)}`;
    // A ray fills half of its 30-degree step, 15 degrees, and leaves the other half open.
    const one = (i: number) =>
      `<path d="M${half} ${half}L${at((i * Math.PI) / 6)}L${at(((i + 0.5) * Math.PI) / 6)}z" fill="${colour}"/>`;
    return `<g opacity=".2">${Array.from({ length: 12 }, (_, i) => one(i)).join('')}</g>`;
  });
  return effect(
    `rays-${colour}`,
    size,
    2.5,
    () => [middle('rays', sheaf, false)],
    (t, part) => {
      // The 30 belongs to the twelve rays, 360 / 12. With another number of rays it has to change
      // too, or the loop would jump.
      part('rays').angle -= 30 * t;
    },
  );
}

/** "clickEffect": where a finger touched the board. */
export const clickRing = /*#__PURE__*/ effect(
  'click',
  74,
  0.25,
  () => [middle('ring', ring(white, 12))],
  (t, part) => {
    // The picture is 100 wide and ends at scale 0.74, which is exactly the 74 given as the
    // figure's size.
    fly(part('ring'), 0, 0, 0.2 + 0.54 * out(t), 1 - t * t);
  },
);

const coinFace = /*#__PURE__*/ picture('coin-star@64', 64, 64, () => {
  const { hi, base, lip } = tone.sun;
  return `<g transform="scale(2)"><circle cx="16" cy="17.2" r="13.8" fill="${lip}"/><circle cx="16" cy="15.6" r="13.8" fill="${base}"/><circle cx="16" cy="15.6" r="10.6" fill="${hi}"/><path d="M16 8.4l2.2 4.5l5 .7l-3.6 3.5l.9 4.9L16 19.7l-4.5 2.3l.9-4.9l-3.6-3.5l5-.7z" fill="${lip}"/></g>`;
});

/** "coin": turns on its edge. */
export const coin = /*#__PURE__*/ effect(
  'coin',
  64,
  0.6,
  () => [middle('coin', coinFace, false), middle('glint', mark.spark)],
  (t, part) => {
    // The cosine narrows the coin to its edge at half time and widens it again. The lower limit of
    // 0.12 keeps a thin edge in sight, and the absolute value prevents a mirrored face.
    part('coin').scaleX = Math.max(0.12, Math.abs(Math.cos(t * Math.PI)));
    part('coin').y += 3 * wave(t);
    fly(part('glint'), 16, 18, 1.3 * arc(t, 0.75, 1), 1);
  },
);

const card = (i: number) => {
  // Only 0 to 4 have a colour, so the fan cannot take more than five cards without a longer list.
  const { hi, base, lip } = tone[(['berry', 'sun', 'leaf', 'sky', 'grape'] as const)[i]];
  return picture(`fan-card-${base}`, 76, 104, () => {
    return `<rect y="5" width="76" height="99" rx="14" fill="${lip}"/><rect width="76" height="98" rx="14" fill="${base}"/><path d="M10 24Q10 10 24 10" fill="none" stroke="${white}" stroke-width="5" stroke-linecap="round" opacity=".85"/><path d="M38 30l6 12.5l13.5 1.9l-9.8 9.5l2.4 13.5L38 61l-12.1 6.4l2.4-13.5l-9.8-9.5L32 42.5z" fill="${hi}"/>`;
  });
};

/** "chaojifapai": a fan of cards opens between stars, then the cards leave downwards. */
export const superDeal = /*#__PURE__*/ effect(
  'super-deal',
  340,
  1,
  () => [...bits('card', 5, card), ...bits('star', 8, (i) => (i % 2 ? mark.star : mark.spark))],
  (t, part) => {
    // The fan opens a little too far, settles at 1, and spreads on to 1.6 while the cards leave.
    const spread = along(t, 0.12, 0, 0.4, 1.08, 0.5, 1, 0.72, 1, 1, 1.6);
    const size = along(t, 0, 0, 0.14, 1.15, 0.24, 1);
    for (let i = 0; i < 5; i++) {
      // Fully open, the cards stand at 38, 19, 0, -19 and -38 degrees. They lie on a circle of
      // radius 92 whose centre is 92 below the middle, so the third card is at (0, 0) and the
      // first at about (-57, -20).
      const angle = ((2 - i) * 19 * spread * Math.PI) / 180;
      const far = 92;
      // Each card goes 0.02 after the one before. The way down uses the square, so it starts
      // gently, and the card fades only in the last quarter of its leave.
      const leave = along(t, 0.72 + 0.02 * i, 0, 1, 1);
      const pose = fly(
        part(`card${i}`),
        -far * Math.sin(angle),
        far * Math.cos(angle) - far - 190 * leave * leave,
        size,
        4 - 4 * leave,
      );
      pose.angle = (angle * 180) / Math.PI;
    }
    for (let i = 0; i < 8; i++) {
      const u = Math.max(0, Math.min(1, (t - 0.2) / 0.6));
      // Eight steps of 0.38 from 0.25 reach 2.91, just short of half a turn, so the stars fly out
      // over the top of the fan.
      const angle = 0.25 + i * 0.38;
      const far = 70 + 95 * out(u);
      fly(part(`star${i}`), far * Math.cos(angle), far * Math.sin(angle) - 40, 1.9 * arc(u), 1).angle = 120 * u;
    }
  },
);

/** "叶子": leaves in the wind. */
export const leaves = /*#__PURE__*/ effect(
  'leaves',
  200,
  0.7,
  () => bits('leaf', 9, () => mark.leafBit),
  (t, part) => {
    for (let i = 0; i < 9; i++) {
      const far = (44 + 60 * own(i)) * out(t);
      const angle = scattered(i);
      const pose = fly(
        part(`leaf${i}`),
        far * Math.cos(angle) + 14 * wave(t, own(i, 2)),
        far * Math.sin(angle) - 40 * t * t,
        1.1,
        3 - 3 * t,
      );
      // The quarter turn for each index makes neighbours start in different positions.
      pose.angle = 260 * uneven(i, 3) * t + 90 * i;
    }
  },
);

const tongue = /*#__PURE__*/ picture('fire-tongue', 90, 110, () => {
  const { base, lip } = tone.orange;
  return `<path d="M45 4q4 20 21 34T84 72A39 36 0 0 1 6 72q0-17 13-28q1 13 9 16Q24 28 45 4z" fill="${lip}"/><path d="M45 20q3 17 16 28t14 27A30 28 0 0 1 15 75q0-10 6-17q4 11 13 10Q30 42 45 20z" fill="${base}"/><path d="M46 54q16 14 16 30a17 17 0 0 1-34 0q0-14 18-30z" fill="${tone.sun.hi}"/>`;
});

/** "huo": burns on and on. */
export const fire = /*#__PURE__*/ effect(
  'fire',
  110,
  0.6,
  () => [{ ...middle('tongue', tongue, false), at: [0, -50] }, ...bits('ember', 3, () => dot(tone.sun.base))],
  (t, part) => {
    const flame = part('tongue');
    // The waves run two and three whole times in a round, so the flicker meets its own start. The
    // tongue's pivot lies near its foot, so it stretches upwards.
    flame.scaleY *= 1 + 0.09 * wave(t * 2) + 0.05 * wave(t * 3);
    flame.scaleX *= 1 - 0.06 * wave(t * 2);
    flame.angle += 4 * wave(t);
    for (let i = 0; i < 3; i++) {
      // The embers share one path a third apart. Each has faded to 0 when its u wraps round, so
      // its jump back down is not seen.
      const u = (t + i / 3) % 1;
      fly(part(`ember${i}`), (i - 1) * 26 + 5 * wave(u), 10 + 60 * u, 0.7 - 0.6 * u, 1.4 - 1.4 * u);
    }
  },
);

/** `AttackEffect`, "dajia": two rounds of the cloud that hides who fights. */
export const scuffle = /*#__PURE__*/ effect(
  'scuffle',
  170,
  0.8,
  () => [middle('cloud', mark.scuffle), ...bits('star', 3, () => mark.star)],
  (t, part) => {
    const size = along(t, 0, 0.3, 0.12, 1.15, 0.2, 1, 0.86, 1.05, 1, 0.2);
    // Lets brawl work on this effect's parts under the names it knows: puff1 becomes cloud, and
    // mark1 to mark3 become star0 to star2, as the stars count from 0.
    const inCloud: Parts = (name) => part(name.replace('puff1', 'cloud').replace(/mark(\d)/, (_, n) => `star${n - 1}`));
    brawl.pose((t * 2) % 1, inCloud);
    // Comes after brawl.pose, because the shift and the scale are applied on top of what it has
    // set for the cloud.
    const cloud = part('cloud');
    cloud.y -= 56;
    cloud.scaleX *= size;
    cloud.scaleY *= size;
  },
);

/** "zhadan" and its kin lie still until they burst; this shows the last second of a fuse. */
export const fuse = /*#__PURE__*/ effect(
  'fuse',
  60,
  0.3,
  () => [middle('spark', mark.spark)],
  (t, part) => {
    // The different speeds in x and y make the spark jitter round its place instead of running
    // along a line.
    show(part('spark'), mark.spark, 2 * wave(t * 2), 2 * wave(t * 3), 1.3 + 0.5 * wave(t)).angle = 90 * t;
  },
);
