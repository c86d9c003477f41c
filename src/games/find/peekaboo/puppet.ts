/*
 * Draws the animals and their shadows as SVG pictures. Both kinds start from the joints that
 * `limbsOf` gives and the measures in `build`, the same source the outlines for the colliders use,
 * so a change there moves picture and collider together. `flat` makes a figure in one colour,
 * which serves as the rim of an animal and as the whole of a shadow; `turned` then tilts the
 * finished drawing and names it.
 */
import bear from '~icons/fluent-emoji-flat/bear?raw';
import cat from '~icons/fluent-emoji-flat/cat-face?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import monkey from '~icons/fluent-emoji-flat/monkey-face?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pig from '~icons/fluent-emoji-flat/pig-face?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face?raw';
import { type Tones, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, line, num, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { shaded } from '../../../art/figures/build/colour';
import type { Picture, Point } from '../../../engine';
import type { Who } from './board';
import { build, limbsOf, type Pose } from './poses';

const looks: Record<Who, readonly [head: string, fur: string, clothes: Tones]> = {
  cat: [cat, '#FFB02E', tone.sky],
  rabbit: [rabbit, '#CDC4D6', tone.berry],
  pig: [pig, '#FF8687', tone.teal],
  panda: [panda, '#433B6B', tone.orange],
  frog: [frog, '#00D26A', tone.pink],
  monkey: [monkey, '#8C5543', tone.sun],
  fox: [fox, '#FF822D', tone.grape],
  bear: [bear, '#A56953', tone.leaf],
};

const { limb, head, trunk } = build;
/**
 * Joints have y pointing up and SVG has it pointing down, hence the minus: a shoulder at y 14 is
 * drawn at −14.
 */
const path = (joints: readonly Point[]) => `M${joints.map(({ x, y }) => `${num(x)} ${num(-y)}`).join('L')}`;
/**
 * `more` is added on each side, so a trunk 56 wide with 4.5 more becomes 65.
 */
const body = (fill: string, more = 0) =>
  rect(
    -trunk.half - more,
    -trunk.top - more,
    2 * (trunk.half + more),
    trunk.top - trunk.bottom + 2 * more,
    22 + more,
    fill,
  );

/** The whole figure in one colour, wider by `more` all round. */
function flat(who: Who, pose: Pose, colour: string, more: number): string {
  const face = placed(shaded(looks[who][0], colour, colour), 0, -head.y, head.size + 2 * more);
  return line(limbsOf(pose).map(path).join(''), colour, limb + 2 * more) + body(colour, more) + face;
}

/**
 * The name must tell apart everything that changes the drawing, which is why shadows add a word to
 * theirs. The angle is negated for the same reason as y in `path`.
 */
const turned = (name: string, pose: Pose, inner: () => string) =>
  drawing(`peekaboo/${name} ${pose}`, [-130, -130, 260, 260], () => at(0, 0, inner(), 1, -pose[4]));

export const posePicture = (who: Who, pose: Pose): Picture =>
  turned(who, pose, () => {
    const [face, fur, clothes] = looks[who];
    // The first two limbs are arms and the others legs, in the order of `limbsOf`; the third joint
    // is the hand or foot.
    const limbs = limbsOf(pose).map((joints, i) => {
      const { x, y } = joints[2];
      const cloth = i < 2 ? clothes.base : clothes.lip;
      return line(path(joints), cloth, limb) + disc(x, -y, 13, fur);
    });
    // Later parts cover earlier ones: the white rim lies at the bottom, reversing puts the legs
    // beneath the arms, and the face comes last.
    return [
      flat(who, pose, white, 4.5),
      ...limbs.reverse(),
      body(clothes.base),
      line('M-21-2H21M-21 14H21', clothes.hi, 7),
      rect(-trunk.half, 26, 2 * trunk.half, 20, 9, clothes.lip),
      oval(0, -24, 21, 8, clothes.lip),
      placed(face, 0, -head.y, head.size),
    ].join('');
  });

export const shadowPicture = (who: Who, pose: Pose): Picture =>
  turned(`${who} shadow`, pose, () => flat(who, pose, '#54467F', 6));
