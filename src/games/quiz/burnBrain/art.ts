/*
 * Draws the pictures of the chase boards, the cups and the tea house as SVG text. Shapes are
 * joined from back to front, so a later one covers an earlier one. Pictures of ways, bridges and
 * paint start at x 0 and run to the given length, with y 0 along their middle. Whatever changes a
 * picture, such as length, owner or state, also goes into its name, so that different pictures
 * keep different names.
 */
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, light, line, lit, oval, rect, star } from '../../../art/drawing/shapes';
import { BBPlayerType } from './BBDef';

/**
 * Used for the free stone and, through `tones`, for ways open to both.
 */
const sand: Tones = { hi: white, base: '#FFF3D6', lip: '#B98A55', deep: '#A9834E' };
/** By who may walk there. */
const tones = [tone.sky, tone.berry, sand];

/**
 * The lip lies 10 lower than the top face, which gives the stone its thickness.
 */
const stone = (name: string, { hi, base, lip }: Tones) =>
  drawing(`burnBrain stone ${name}`, [-58, -46, 116, 92], () =>
    [
      oval(0, 14, 60, 42, ink, faded(0.16)),
      oval(0, 8, 56, 42, lip),
      oval(0, -2, 56, 42, base),
      oval(0, -3, 41, 29, hi),
    ].join(''),
  );
export const freeStone = stone('free', sand);
export const takenStones = [stone('player', tone.sky), stone('pursuer', tone.berry)];
export const goalStone = stone('goal', tone.sun);

/**
 * Both strokes follow the same oval, 14 wide in white and 7 in blue, so 3.5 of white is left on
 * either side of the blue.
 */
export const choiceRing = drawing('burnBrain ring', [-72, -60, 144, 120], () =>
  [white, tone.sky.base]
    .map((c, i) => oval(0, 2, 66, 54, 'none', `stroke="${c}" stroke-width="${14 - 7 * i}"`))
    .join(''),
);

/** A sandy way for both, a blue plank walk for the player, a thorny red one for the pursuer. */
export const wayPicture = (who: BBPlayerType, length: number) =>
  drawing(`burnBrain way ${who} ${length}`, [0, -28, length, 56], () => {
    const { hi, base, lip } = tones[who];
    // Repeats a shape in the middle of each full step and leaves the rest free at the far end:
    // length 200 with step 26 gives 7 planks, at 13, 39 and so on up to 169.
    const each = (step: number, draw: (x: number) => string) =>
      Array.from({ length: Math.floor(length / step) }, (_, i) => draw((i + 0.5) * step)).join('');
    const bed = rect(0, -22, length, 44, 8, lip) + rect(0, -17, length, 34, 6, base);
    if (who === BBPlayerType.自己)
      return (
        rect(0, -16, length, 32, 0, lip) +
        each(26, (x) => rect(x - 11, -24, 22, 48, 6, lip) + rect(x - 9, -21, 18, 42, 5, hi))
      );
    // The thorns reach 34 from the middle and the bed, laid over them, only 22, so just their tips
    // stick out.
    if (who === BBPlayerType.AI) return each(28, (x) => area(`M${x - 12} -20l12-14 12 14v40l-12 14-12-14z`, lip)) + bed;
    // The spots lie at 22, 66, 110 and so on, so the remainder by 88 switches between 22 and 66
    // and puts them above and below the middle in turn.
    return bed + each(44, (x) => oval(x, x % 88 < 44 ? -5 : 6, 6, 4, lip, faded(0.45)));
  });

/** Rotten planks over a ditch, or what is left of them. */
export const bridgePicture = (length: number, isBroken: boolean) =>
  drawing(`burnBrain bridge ${isBroken} ${length}`, [0, -36, length, 72], () => {
    // At least 35 stays free at each end: length 300 gives 9 planks and a margin of 37.5.
    const planks = Math.floor((length - 70) / 25);
    const first = (length - 25 * planks) / 2;
    const plank = (i: number) => {
      const isEnd = i === 0 || i === planks - 1;
      // A broken bridge keeps its two end planks; a whole one lacks planks 3, 8 and so on, to look
      // rotten.
      if (isBroken ? !isEnd : i % 5 === 3) return '';
      const [x, lean] = [first + 25 * (i + 0.5), isBroken ? 16 : [0, -7, 5, 0, 4][i % 5]];
      const crack = i % 3 === 1 ? line('M-7-4L0 2L-3 8L7 13', material.woodLip, 3) : '';
      const board = rect(-11, -31, 22, 62, 4, material.woodLip) + rect(-9, -29, 18, 54, 3, material.wood) + crack;
      return at(x, 0, `<g transform="rotate(${lean})">${board}</g>`);
    };
    // A whole rope runs straight across; a broken one leaves a stump at each end that bends
    // towards the middle.
    const rope = (y: number) =>
      isBroken
        ? line(
            `M${first} ${y}q22 2 26 ${y > 0 ? -12 : 14}M${length - first} ${y}q-22 2-26 ${y > 0 ? -12 : 14}`,
            material.ropeLip,
            5,
          )
        : line(`M${first} ${y}H${length - first}`, material.ropeLip, 5);
    return [
      rect(first - 4, -24, length - 2 * first + 8, 48, 22, material.soilLip),
      rect(first + 4, -14, length - 2 * first - 8, 36, 18, tone.cocoa.deep),
      Array.from({ length: planks }, (_, i) => plank(i)).join(''),
      rope(-24),
      rope(22),
    ].join('');
  });

/** Red paint that has run over a line. */
export const paintPicture = (length: number) =>
  drawing(`burnBrain paint ${length}`, [0, -40, length, 80], () =>
    [0.3, 0.42, 0.56, 0.7]
      .map((share, i) =>
        at(
          share * length,
          i % 2 ? 9 : -8,
          area(
            star(7, 36, 25, 20 * i),
            tone.berry.base,
            `stroke="${tone.berry.base}" stroke-width="9" stroke-linejoin="round"`,
          ) + oval(-6, -8, 10, 6, tone.berry.hi),
        ),
      )
      .join(''),
  );

/** The ground of the small figure that tells whose line it is. */
export const ownerSign = (who: BBPlayerType) =>
  drawing(`burnBrain sign ${who}`, [-33, -33, 66, 66], () => disc(0, 0, 33, tones[who].lip) + disc(0, 0, 28, white));

/** A wide mouth and a narrow foot, and a star that stands on its head with the cup. */
export const cupPicture = (t: Tones, picked: boolean) =>
  drawing(
    `burnBrain cup ${t.base} ${picked}`,
    [-75, -88, 150, 176],
    () => {
      const body = 'M-66-72H66L44 70Q42 82 30 82H-30Q-42 82-44 70z';
      // Half of a stroke lies outside the outline. Around a picked cup this leaves white out to 9
      // and yellow from there to 15, under the usual rim of 3.5.
      const rim = (colour: string, width: number) =>
        `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
      return [
        light(t),
        picked ? area(body, tone.sun.hi, rim(tone.sun.base, 30)) + area(body, white, rim(white, 18)) : '',
        area(body, lit(t), rim(t.lip, 7)),
        area('M-44 56H44L42 74Q40 84 30 84H-30Q-40 84-42 74z', t.lip),
        rect(-74, -87, 148, 28, 14, t.lip),
        rect(-71, -85, 142, 21, 10, white),
        area('M0 30C-46 0-26-36 0-14C26-36 46 0 0 30z', white, faded(0.92)),
        line('M-47-42L-36 30', white, 8, faded(0.5)),
      ].join('');
    },
    20,
  );

/** A tea house: striped wall, awning and wooden panelling. */
export const teaHouse = (t: Tones) => (width: number, height: number) =>
  drawing(
    `burnBrain tea house ${t.base} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      // Rounds up, unlike `each`, so the last piece may run past the width: 702 with step 94 takes
      // 8 awnings, which end at 752.
      const across = (step: number, draw: (x: number, i: number) => string) =>
        Array.from({ length: Math.ceil(width / step) }, (_, i) => draw(i * step, i)).join('');
      return [
        fall('wall', '#FFF3D2', '#FFDDB0'),
        rect(0, 0, width, height, 0, 'url(#wall)'),
        across(100, (x) => rect(x, 0, 50, height, 0, white, faded(0.3))),
        across(
          94,
          (x, i) => rect(x, -50, 94, 246, 47, ink, faded(0.1)) + rect(x, -50, 94, 236, 47, i % 2 ? white : t.base),
        ),
        rect(0, height - 190, width, 190, 0, material.wood),
        across(94, (x) => rect(x, height - 190, 5, 190, 0, material.woodGrain)),
        rect(0, height - 200, width, 22, 0, material.woodLip),
      ].join('');
    },
    0,
  );
