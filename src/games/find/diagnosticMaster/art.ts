/*
 * Draws the causes, the patient, the skeleton, the hearts and the surgery of a diagnosis round.
 * Body and skeleton share one box and the same limb and trunk paths, so that one can show in place
 * of the other without a shift. Drawings count y downwards, but screenAt and dishAt are in the
 * level's space, where y grows upwards. The surgery converts them, which keeps its painted screen
 * and dishes under the nodes the level puts there.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import brain from '~icons/fluent-emoji-flat/brain?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import coin from '~icons/fluent-emoji-flat/coin?raw';
import coldFace from '~icons/fluent-emoji-flat/cold-face?raw';
import dizzy from '~icons/fluent-emoji-flat/dizzy?raw';
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import faceWithHeadBandage from '~icons/fluent-emoji-flat/face-with-head-bandage?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import hotBeverage from '~icons/fluent-emoji-flat/hot-beverage?raw';
import hotFace from '~icons/fluent-emoji-flat/hot-face?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import ice from '~icons/fluent-emoji-flat/ice?raw';
import lungs from '~icons/fluent-emoji-flat/lungs?raw';
import microbe from '~icons/fluent-emoji-flat/microbe?raw';
import mobilePhone from '~icons/fluent-emoji-flat/mobile-phone?raw';
import mosquito from '~icons/fluent-emoji-flat/mosquito?raw';
import nauseatedFace from '~icons/fluent-emoji-flat/nauseated-face?raw';
import pushpin from '~icons/fluent-emoji-flat/pushpin?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import sleepyFace from '~icons/fluent-emoji-flat/sleepy-face?raw';
import smilingFaceWithSmilingEyes from '~icons/fluent-emoji-flat/smiling-face-with-smiling-eyes?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import softIceCream from '~icons/fluent-emoji-flat/soft-ice-cream?raw';
import sun from '~icons/fluent-emoji-flat/sun?raw';
import videoGame from '~icons/fluent-emoji-flat/video-game?raw';
import worm from '~icons/fluent-emoji-flat/worm?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { shaded } from '../../../art/figures/build/colour';
import { roomBackdrop } from '../common/lens/art';
import { pale, soft, tileFloor, times, wall } from '../common/scenes/furniture';

const faces = {
  nauseated: nauseatedFace,
  cold: coldFace,
  bandaged: faceWithHeadBandage,
  hot: hotFace,
  sleepy: sleepyFace,
  cured: smilingFaceWithSmilingEyes,
};
export type Face = keyof typeof faces;

/**
 * Wrapped as an svg string of its own, like the raw icons, so that causePicture can place it as it
 * does any other cause.
 */
const fracture = `<svg viewBox="0 0 32 32">${placed(bone, 16, 16, 32)}${line('M9 9l6 3l-1 4l5 1l3 6', tone.berry.base, 2.4)}</svg>`;
/**
 * The keys make up the Cause type, so a cause added here can be named in a case at once, and a
 * misspelt one fails to compile.
 */
const causes = {
  candy,
  coin,
  droplet,
  fire,
  hotBeverage,
  hotPepper,
  ice,
  microbe,
  mobilePhone,
  mosquito,
  pushpin,
  snowflake,
  softIceCream,
  dizzy,
  sun,
  videoGame,
  alarmClock,
  worm,
  fracture,
};
export type Cause = keyof typeof causes;

/**
 * The box runs from -36 to 36 both ways, so the node's position is the middle of the cause and a
 * finding lands centred in its dish.
 */
export const causePicture = (name: Cause) =>
  drawing(`diagnosticMaster/${name}`, [-36, -36, 72, 72], () => placed(causes[name], 0, 0, 72));

/**
 * The origin is the middle of the screen. With y downwards, the skeleton's brain at -266 matches a
 * finding placed at 262 in the level.
 */
const screenBox = [-250, -345, 500, 690] as const;
/**
 * Draws the half and its mirror image about x = 0: a disc at 192 appears at -192 too. Whatever is
 * lopsided has to stay outside.
 */
const both = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;
/**
 * One side only, since both() mirrors it. The skeleton strokes the same path in the same width of
 * 70, so sleeve and flesh cover each other; a change here moves both.
 */
const arm = 'M105-62Q170-30 188 78';
const leg = 'M62 130L70 280';
/**
 * Symmetrical by itself and therefore not passed to both(): it reaches from -128 to 128 across and
 * from -112 to 160 down.
 */
const trunk = 'M-70-112H70q58 6 58 70V130q0 30-30 30H-98q-30 0-30-30V-42q0-64 58-70z';
const skin = '#FFC83D';

/** The patient in pyjamas, as the screen shows them. */
export const bodyPicture = (face: Face, suit: ToneName) =>
  drawing(`diagnosticMaster/body ${face} ${suit}`, screenBox, () => {
    const { hi, base, lip } = soft(tone[suit]);
    // The cured patient differs in more than the face: the hands go from y 116 up to -218, and
    // stars appear beside them.
    const isCured = face === 'cured';
    // Starts at the same shoulder point as the lowered arm, (105, -62), so only the sleeve's
    // course changes.
    const raised = 'M105-62Q180-80 196-180';
    return [
      oval(0, 322, 170, 14, ink, faded(0.12)),
      both(line(leg, lip, 92) + rect(22, 286, 118, 42, 21, white) + disc(112, 292, 13, tone.pink.hi)),
      both(disc(isCured ? 198 : 192, isCured ? -218 : 116, 32, skin) + line(isCured ? raised : arm, lip, 70)),
      area(trunk, base),
      line('M-96-70V140M-50-80V148M50-80V148M96-70V140', hi, 12),
      both(area('M0-66L14-112H72L50-52z', white)),
      ...times(3, (i) => disc(0, -24 + i * 62, 10, white)),
      placed(faces[face], 0, -212, 264),
      isCured
        ? both(at(190, 60, area(star(4, 34, 11), tone.sun.base)) + at(200, 200, area(star(4, 22, 8), white)))
        : '',
    ].join('');
  });

/**
 * One picture serves all patients. Its hands are at the ill patient's lowered place, so it matches
 * that body and not the cured one with raised arms. The flesh comes first, because later shapes
 * cover earlier ones.
 */
export const skeleton = drawing('diagnosticMaster/skeleton', screenBox, () => {
  // The eye sockets and the gaps between the teeth are painted in flesh again on top of the bones,
  // which makes them look like holes.
  const [flesh, bones] = ['#23509F', '#8FD0F8'];
  const organ = (raw: string) => shaded(raw, '#3A3A9E', '#A98BE8');
  return [
    both(line(leg, flesh, 92) + line(arm, flesh, 70) + disc(192, 116, 32, flesh) + rect(22, 286, 118, 42, 21, flesh)),
    area(trunk, flesh),
    disc(0, -212, 116, flesh),
    disc(0, -228, 88, bones),
    rect(-48, -170, 96, 54, 20, bones),
    both(oval(38, -196, 22, 24, flesh)),
    line('M-24-140v20M0-140v20M24-140v20M0-172v8', flesh, 6),
    placed(organ(brain), 0, -266, 96),
    placed(organ(lungs), 0, -30, 190),
    line('M-60 62H56q22 12 0 24H-56q-22 12 0 24H40', '#7B6FD0', 18),
    ...times(9, (i) => rect(-11, -104 + i * 26, 22, 19, 7, bones)),
    both(
      line(times(4, (i) => `M14 ${-70 + i * 30}q60-14 ${84 - i * 4} 18`).join(''), bones, 9) +
        line('M14-92L100-78M112-62L160-4M168 14L187 88M60 156L66 212M67 236L70 292M70 306h46', bones, 17) +
        line('M186 104l-12 26M192 104v32M198 104l14 24', bones, 7) +
        oval(44, 138, 40, 18, bones),
    ),
  ].join('');
});

/**
 * The level lays the full heart over the empty one and scales it between 0 and 1, so both need the
 * same box and middle.
 */
export const heart = (isFill: boolean) =>
  drawing(`diagnosticMaster/heart ${isFill}`, [-30, -30, 60, 60], () =>
    placed(isFill ? redHeart : shaded(redHeart, tone.off.base, tone.off.hi), 0, 0, 60),
  );

/** In the level's space: the middle of the screen, and of the four dishes. */
export const screenAt = { x: -80, y: -152 };
/**
 * Dishes stand one below the other, 124 apart: index 0 is at y 122, index 3 at -250. A finding's
 * index is also the index of its dish.
 */
export const dishAt = (index: number) => ({ x: 280, y: 122 - index * 124 });

/**
 * An eye chart hangs beside the cross. Row 2, for example, has three letters at x 567, 605 and
 * 643, scaled to 0.7, each turned a quarter further than the one before.
 */
const onTheWall = () => [
  disc(400, 130, 62, white) + line('M400 98v64M368 130h64', tone.leaf.base, 24),
  rect(540, 66, 130, 150, 10, white),
  times(3, (row) =>
    times(row + 1, (i) =>
      at(
        605 + (i - row / 2) * 38,
        100 + row * 42,
        line('M10-12H-10V12H10M-10 0H8', ink, 6),
        1.2 - row * 0.25,
        90 * (row + i),
      ),
    ),
  ),
];

/** The surgery, with the screen on which the patient is examined. */
export const surgery = (paint: ToneName) =>
  roomBackdrop(`diagnosticMaster/surgery ${paint}`, (height) => {
    // From the level's space to the drawing's: its origin is at (375, 667), and y is turned round.
    // The screen at (-80, -152) thus comes to (295, 819).
    const [x, y] = [375 + screenAt.x, 667 - screenAt.y];
    const { base, lip, hi } = soft(tone[paint]);
    // Later shapes cover earlier ones, so shadow and feet precede the case. The case is drawn
    // twice; the lip reaches to y + 371 and the base to y + 359, which leaves an edge of 12 below.
    return [
      wall(tone[paint], 430, 'tiles'),
      tileFloor(430, tone[paint]),
      // The display covers that part of a lower wall.
      height < 1480 ? '' : onTheWall(),
      oval(x, y + 470, 250, 22, ink, faded(0.14)),
      [-170, 140].map(
        (dx) => rect(x + dx, y + 340, 30, 116, 6, material.metalLip) + disc(x + dx + 15, y + 456, 22, ink),
      ),
      rect(x - 270, y - 359, 540, 730, 40, lip),
      rect(x - 270, y - 365, 540, 724, 40, base),
      rect(x - 252, y - 347, 504, 688, 26, white),
      rect(x - 246, y - 341, 492, 676, 22, pale(hi, 0.55)),
      line(times(13, (i) => `M${x - 238} ${y - 300 + i * 50}h${i % 2 ? 16 : 30}`).join(''), base, 4),
      rect(586, 476, 138, 522, 34, material.metalLip),
      rect(586, 470, 138, 518, 34, material.metalHi),
      times(4, (i) => {
        // Converted like the screen: dish 0 comes to (655, 545) and dish 3 to (655, 917). With a
        // radius of 56 both stay within the tray, which runs from 470 to 988.
        const dish = dishAt(i);
        return (
          disc(375 + dish.x, 667 - dish.y, 56, material.metal) + disc(375 + dish.x, 670 - dish.y, 50, pale(hi, 0.3))
        );
      }),
    ];
  });
