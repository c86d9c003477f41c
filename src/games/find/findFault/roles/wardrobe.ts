/*
 * Holds the pictures from which the hidden roles are put together, as strings of SVG. Small
 * helpers draw the pieces that recur, `part` joins a part's pieces in painting order, and the
 * tables of hats, heads, bodies and legs are gathered in `bands`. A part's key is the name that
 * rows of a level use, and `partOf` finds the part again, for a mirrored name too. `group` and
 * `sided` steer which wrong pictures may stand beside a right one.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, line, oval, rect, star } from '../../../../art/drawing/shapes';

// Every part is drawn round x = 0, y down from the top of its band. Hats end on the brow, 160 wide; bodies begin at a
// neck and end on a waist of 120, so that all fit each other.

export interface Part {
  /** Parts of one group have nearly the same outline. */
  group: string;
  /** What the role says of it. */
  line: string;
  /** Looks different in a mirror. */
  sided?: boolean;
  paint: string;
}

const { sun, berry, sky, grape, leaf, orange, teal, pink, navy, cocoa, grey } = tone;
const skin = '#FFD3A8';
/**
 * Draws a half as given and once more flipped about x = 0, so a half needs one side only: a disc
 * at x = 56 gets its fellow at −56.
 */
const both = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;
/**
 * Set `sided` only where the flip can be told from the plain picture: a mirrored level may put
 * both in one row, and just one of them counts as right.
 */
const part = (group: string, says: string, paint: readonly string[], sided = false): Part => ({
  group,
  line: says,
  paint: paint.join(''),
  sided,
});

/**
 * Fills y 146 to 170, the foot of the hat band, evenly round the middle: a half of 112 gives 224
 * across.
 */
const brim = (half: number, fill: string) => rect(-half, 146, 2 * half, 24, 12, fill);
/**
 * The arc starts at y = 160 and is 76 high, so the top is at 84. Ears and horns are painted before
 * it, so that it hides their roots.
 */
const dome = (fill: string) => area('M-82 170v-10a82 76 0 0 1 164 0v10z', fill);

/**
 * Each group has at least two hats, so a level with like outlines finds a fellow for any right
 * one. The cap is `sided` because its peak runs from x = −84 to 152.
 */
const hats = {
  topHat: part('tall', '高高的礼帽，像位魔术师。', [
    rect(-62, 34, 124, 124, 12, navy.base),
    rect(-62, 118, 124, 28, 0, berry.base),
    brim(112, navy.lip),
  ]),
  feathered: part(
    'tall',
    '帽子上还插着一根羽毛呢。',
    [
      area('M56 130q4-80 70-100q10 76-70 100z', sun.base),
      rect(-62, 34, 124, 124, 12, teal.base),
      rect(-62, 118, 124, 28, 0, sun.hi),
      brim(112, teal.lip),
    ],
    true,
  ),
  chef: part('tall', '这是大厨的帽子吧？', [
    both(disc(56, 78, 44, white)),
    disc(0, 60, 48, white),
    rect(-72, 90, 144, 70, 0, white),
    brim(84, sky.hi),
  ]),
  wizard: part(
    'pointed',
    '尖尖的帽子，会魔法吗？',
    [
      area('M-70 152L-14 30q24-26 76 8q-34 0-32 24L70 152z', grape.base),
      at(0, 108, area(star(5, 22, 10), sun.hi)),
      brim(126, grape.lip),
    ],
    true,
  ),
  party: part('pointed', '戴这顶帽子，是要过生日吗？', [
    area('M-78 160L0 36L78 160z', pink.base),
    line('M-26 86l62 18M-50 124l108 24', white, 10),
    disc(0, 32, 19, sun.base),
    brim(86, sun.base),
  ]),
  santa: part(
    'pointed',
    '帽尖上挂着一个小绒球。',
    [
      area('M-76 156Q-60 40 20 40q70 4 92 62q-30-20-56-14L76 156z', berry.base),
      disc(114, 112, 21, white),
      rect(-90, 138, 180, 32, 16, white),
    ],
    true,
  ),
  crown: part('spiked', '哇，金光闪闪的王冠！', [
    area('M-80 168L-94 70l52 42L0 48l42 64l52-42L80 168z', sun.base),
    both(disc(94, 66, 12, berry.base)),
    disc(0, 44, 13, sky.base),
    brim(84, sun.lip),
  ]),
  viking: part('spiked', '头盔上长着两只角！', [
    both(area('M64 150q76-10 54-104q-14 56-66 62z', tone.paper.lip)),
    dome(grey.base),
    brim(88, cocoa.base),
  ]),
  bunny: part('ears', '两只长耳朵竖得真直。', [
    both(oval(40, 66, 23, 56, white) + oval(40, 68, 11, 40, pink.hi)),
    dome(white),
    brim(86, pink.base),
  ]),
  flop: part(
    'ears',
    '有一只耳朵耷拉下来了。',
    [
      oval(-40, 66, 23, 56, orange.hi),
      oval(-40, 68, 11, 40, white),
      line('M40 110V66q30-14 62 22', orange.hi, 42),
      dome(orange.hi),
      brim(86, orange.base),
    ],
    true,
  ),
  cap: part(
    'round',
    '鸭舌帽的帽檐朝哪边呢？',
    [dome(sky.base), disc(0, 82, 11, sky.lip), disc(0, 124, 18, white), rect(-84, 146, 236, 24, 12, sky.lip)],
    true,
  ),
  beanie: part('round', '毛线帽看着真暖和。', [
    disc(0, 66, 27, sun.hi),
    dome(leaf.base),
    line('M-40 112v30M0 102v40M40 112v30', leaf.hi, 8),
    brim(88, leaf.lip),
  ]),
};

/**
 * 160 wide at the top to meet the hats. The neck is 52 wide, like the top of a body, and runs to y
 * = 150, the foot of the band, so that no gap shows.
 */
const skull = (fill: string) => area('M-80 0H80V54q0 80-80 80t-80-80z', fill) + rect(-26, 120, 52, 30, 0, fill);
const eyes = both(oval(32, 46, 9, 12, ink) + disc(29, 41, 3.5, white));
const smile = line('M-18 88q18 18 36 0', ink, 6) + both(oval(54, 78, 12, 8, berry.hi));
/**
 * What is added after the face lies over it, as a fringe or a nose does; ears and manes go before
 * it, so that the head covers their inner edges.
 */
const face = (fill = skin) => skull(fill) + eyes + smile;
const fringe = (fill: string) => area('M-80 0H80V36Q50 30 30 10Q-20 34-80 30z', fill);

/**
 * The ponytail is the one `sided` head. A mirrored level that asks this band for a sided part can
 * pick nothing else, and without it there would be nothing to pick.
 */
const heads = {
  boy: part('ears', '圆圆的脸，小小的耳朵。', [both(disc(82, 58, 19, skin)), face(), fringe(cocoa.lip)]),
  monkey: part('ears', '好大的一对圆耳朵！', [
    both(disc(100, 54, 38, cocoa.base) + disc(102, 54, 22, skin)),
    skull(cocoa.base),
    both(disc(30, 50, 32, skin)),
    oval(0, 88, 56, 36, skin),
    eyes,
    smile,
  ]),
  elf: part('ears', '尖耳朵，难道是小精灵？', [
    both(area('M74 36L146 14Q126 82 74 86z', skin)),
    face(),
    fringe(sun.base),
  ]),
  pigtails: part('hair', '左右各扎了一条辫子。', [
    both(area('M76 22q74 0 64 100q-50-14-64-70z', orange.lip) + disc(86, 32, 12, sky.base)),
    face(),
    fringe(orange.lip),
  ]),
  ponytail: part(
    'hair',
    '只有一边扎着辫子。',
    [
      area('M76 22q74 0 64 100q-50-14-64-70z', navy.lip),
      disc(86, 32, 12, berry.base),
      disc(-82, 58, 17, skin),
      face(),
      fringe(navy.lip),
    ],
    true,
  ),
  dog: part('hair', '耳朵软软地垂着，是小狗！', [
    skull(cocoa.hi),
    both(area('M66 2q56 0 58 84q-4 36-34 24q-24-30-24-108z', cocoa.lip)),
    oval(0, 92, 38, 28, white),
    eyes,
    oval(0, 78, 14, 10, ink),
    line('M-14 100q14 10 28 0', ink, 5),
  ]),
  elephant: part('wide', '耳朵像两把大扇子。', [
    both(oval(112, 64, 52, 62, grey.base) + oval(114, 64, 34, 44, pink.hi)),
    skull(grey.base),
    eyes,
    line('M0 66v40q2 18 24 12', grey.lip, 24),
  ]),
  lion: part('wide', '这一圈鬃毛真威风！', [
    both(
      [
        [92, 28],
        [104, 70],
        [84, 108],
        [52, 120],
      ]
        .map(([x, y]) => disc(x, y, 28, orange.lip))
        .join(''),
    ),
    face(sun.base),
    area('M-12 66h24l-12 14z', ink),
  ]),
  cat: part('thin', '脸上有长长的胡须。', [
    face(orange.hi),
    both(line('M60 68l74-14M60 84l72 12', cocoa.lip, 7)),
    area('M-10 66h20l-10 12z', berry.base),
  ]),
  robot: part('thin', '方脑袋，是个机器人！', [
    both(rect(76, 48, 30, 18, 0, grey.lip) + rect(100, 30, 18, 54, 6, berry.base)),
    rect(-26, 120, 52, 30, 0, grey.lip),
    rect(-82, 0, 164, 126, 12, material.metal),
    both(disc(34, 46, 19, white) + disc(34, 46, 9, sky.lip)),
    rect(-36, 84, 72, 20, 8, ink),
  ]),
};

/**
 * Drawn for the right: the path from the shoulder, then x and y of the hand's middle, close to the
 * path's end. `out` ends at 128, 96 and has its hand at 136, 102.
 */
const arms = {
  down: ['M56 34q40 30 44 96', 100, 140],
  hip: ['M56 34l62 52l-52 50', 64, 138],
  up: ['M56 36q50 44 84 6', 146, 30],
  out: ['M56 34l72 62', 136, 102],
} as const;
type Arm = keyof typeof arms;
const arm = (pose: Arm, sleeve: string) =>
  line(arms[pose][0], sleeve, 34) + disc(arms[pose][1], arms[pose][2], 19, skin);
/** `held` is drawn round the hand at the picture's right. */
function body(left: Arm, right: Arm, { base, lip, hi }: typeof sun, held = '', behind = ''): string[] {
  // The order matters: wings or a cape lie behind everything, the held thing goes under the hand
  // that grips it, and the torso covers the shoulder ends of both sleeves. The left arm is a right
  // arm flipped, so one table of poses serves both sides.
  return [
    behind,
    `<g transform="scale(-1 1)">${arm(left, lip)}</g>`,
    at(arms[right][1], arms[right][2], held),
    arm(right, lip),
    area('M-26 0H26Q70 6 70 50L60 190H-60L-70 50Q-70 6-26 0z', base),
    area('M-28 0H28L0 34z', white),
    [62, 98, 134].map((y) => disc(0, y, 8, hi)).join(''),
    rect(-61, 168, 122, 22, 0, lip),
  ];
}
/**
 * Measured from the hand, 34 below it and 56 above. In pose `out`, with the hand at y = 102, it
 * runs from 136 up to 46.
 */
const stick = line('M0 34V-56', cocoa.base, 10);

/**
 * Two different poses or something held make a body `sided`; the same pose twice doesn't, nor do
 * the wings and the cape, which are even themselves.
 */
const bodies = {
  akimbo: part('bare', '双手叉腰，好神气！', body('hip', 'hip', berry)),
  waving: part('bare', '一只手在跟我打招呼。', body('hip', 'up', sky), true),
  cheering: part('bare', '两只手都举起来啦！', body('up', 'up', leaf)),
  hello: part('bare', '一手举着，一手垂着。', body('down', 'up', orange), true),
  wand: part(
    'stick',
    '手里是一根星星魔杖。',
    body('hip', 'out', grape, stick + at(0, -62, area(star(5, 36, 17), sun.base))),
    true,
  ),
  lolly: part(
    'stick',
    '好大的棒棒糖！',
    body(
      'hip',
      'out',
      pink,
      stick + disc(0, -62, 32, berry.base) + line('M0-62q12-8 12 4t-18 10t-8-26t30-4', white, 6),
    ),
    true,
  ),
  flag: part(
    'stick',
    '举着小旗，要去哪儿呀？',
    body('down', 'out', teal, line('M0 34V-92', cocoa.base, 10) + area('M2-94l52 26l-52 28z', berry.base)),
    true,
  ),
  sword: part(
    'stick',
    '小心，那是一把宝剑！',
    body('down', 'out', navy, area('M-11-20V-80L0-98L11-80V-20z', grey.base) + line('M-28-22H28M0 0v30', sun.base, 12)),
    true,
  ),
  winged: part(
    'back',
    '背后有一对翅膀！',
    body('down', 'down', sun, '', both(area('M40 40Q110-10 176 14q-4 34-30 40q4 28-26 34q-10 24-80 20z', white))),
  ),
  caped: part(
    'back',
    '披着披风，像个大英雄。',
    body('hip', 'hip', sky, '', area('M-56 14H56Q130 90 150 184H-150Q-130 90-56 14z', berry.base)),
  ),
};

/**
 * As wide as the waist and 44 deep; the legs begin at y = 26, inside it, so they join without a
 * gap.
 */
const hips = (fill: string) => rect(-60, 0, 120, 44, 0, fill);
/**
 * The sole is at y + 24: a shoe at 164 stands at 188, within the band's 204.
 */
const shoe = (x: number, y: number, fill: string) => area(`M${x - 20} ${y + 24}v-30h34q34 6 34 30z`, fill);
const leg = (fill: string, foot: string) => line('M34 26V148', fill, 44) + shoe(32, 164, foot);
/**
 * The skates set the foot higher, at y = 142, so that wheels of radius 12 round 176 touch the same
 * ground at 188.
 */
const thin = (foot: string, y = 164) => line(`M30 40V${y}`, skin, 26) + shoe(32, y, foot);

/**
 * Skirts are painted after the bare legs, to hide their tops. Parts without `hips`, such as the
 * gown or the fish tail, draw the waist from −60 to 60 themselves, so that they too fit each body.
 */
const legs = {
  trousers: part('straight', '两条腿站得笔直。', [hips(navy.base), both(leg(navy.base, berry.base))]),
  tailed: part(
    'straight',
    '咦，后面露出了尾巴！',
    [line('M50 40q56 70 84 30t-6-46', orange.base, 17), hips(leaf.lip), both(leg(leaf.lip, sun.base))],
    true,
  ),
  clown: part('straight', '这双鞋也太大了吧！', [
    hips(grape.base),
    both(line('M34 26V148', grape.base, 44) + area('M10 188v-34h50q30-20 58-6t10 40z', berry.base)),
  ]),
  kick: part(
    'moving',
    '抬起一条腿，要踢球吗？',
    [
      hips(sky.lip),
      `<g transform="scale(-1 1)">${leg(sky.lip, white)}</g>`,
      line('M34 26l72 76', sky.lip, 44),
      at(116, 114, shoe(0, 0, white), 1, -44),
    ],
    true,
  ),
  astride: part('moving', '两脚分开，站得真稳。', [
    hips(cocoa.base),
    both(line('M34 26l52 122', cocoa.base, 44) + shoe(86, 164, teal.base)),
  ]),
  skirt: part('skirt', '一条蓬蓬的小短裙。', [
    both(thin(berry.base)),
    area('M-60 0H60L116 84Q0 112-116 84z', pink.base),
    line('M-104 78Q0 104 104 78', white, 9),
  ]),
  skates: part('skirt', '脚下还踩着轮滑鞋呢。', [
    both(thin(sky.base, 142) + disc(22, 176, 12, orange.base) + disc(68, 176, 12, orange.base)),
    area('M-60 0H60L110 76Q0 100-110 76z', sun.base),
  ]),
  gown: part('skirt', '长裙一直拖到了地上。', [
    area('M-60 0H60Q130 70 136 186H-136Q-130 70-60 0z', grape.hi),
    line('M-120 150q30 30 60 0q30 30 60 0q30 30 60 0q30 30 60 0', white, 9),
  ]),
  mermaid: part(
    'sea',
    '没有腿，是一条鱼尾巴！',
    [
      area('M-60 0H60Q60 90 40 120q16 16 40 6q0-50 50-62q10 40-10 70q30 14 36 48q-50 8-72-20Q-60 200-60 0z', teal.base),
      line('M-36 40q14 16 28 0q14 16 28 0M-22 78q14 16 28 0', teal.hi, 7),
    ],
    true,
  ),
  octopus: part('sea', '数数看，有几条触手？', [
    both(line('M40 30q30 110 76 100t14-40', berry.base, 28) + line('M18 30q-4 140 44 140', berry.base, 30)),
    area('M-60 0H60Q70 70 0 74Q-70 70-60 0z', berry.base),
  ]),
};

/** From the top. */
export const bands: readonly { height: number; parts: Readonly<Record<string, Part>> }[] = [
  { height: 170, parts: hats },
  { height: 150, parts: heads },
  { height: 190, parts: bodies },
  { height: 204, parts: legs },
];

/** A part's name ends in "<" where it is mirrored. */
export const partOf = (band: number, name: string): Part => bands[band].parts[name.replace('<', '')];
