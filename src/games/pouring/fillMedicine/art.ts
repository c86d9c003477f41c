/*
 * Draws the pharmacy: herb portions, drawers, the wall, the counter and its cabinet, the scale and
 * the scroll. Each function hands drawing a name, a view box and its shapes; what the picture
 * depends on, such as herb, width or tone, is part of the name. Shapes are listed from back to
 * front, with y pointing down. Several sizes here have to agree with the layout in level.ts.
 */
import ticket from '~icons/fluent-emoji-flat/admission-tickets?raw';
import beans from '~icons/fluent-emoji-flat/beans?raw';
import blossom from '~icons/fluent-emoji-flat/blossom?raw';
import mushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import chestnut from '~icons/fluent-emoji-flat/chestnut?raw';
import ginger from '~icons/fluent-emoji-flat/ginger-root?raw';
import herb from '~icons/fluent-emoji-flat/herb?raw';
import pepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import maple from '~icons/fluent-emoji-flat/maple-leaf?raw';
import rice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';

/**
 * Levels pick herbs by position, so reordering or adding one changes the goods of existing levels.
 * With thirteen herbs, number 14 gives 14 % 13 = 1, the ginger. The coupon's -1 stays -1 under %,
 * so its drawings get a name of their own.
 */
const herbs = [herb, ginger, lotus, mushroom, tangerine, carrot, beans, blossom, chestnut, shell, pepper, rice, maple];
const { wood, woodHi, woodLip, woodGrain } = material;

/** In place of a herb: what lowers the total. */
export const coupon = -1;
/** The herbs go round: any number names one. */
const herbOf = (n: number) => (n === coupon ? ticket : herbs[n % herbs.length]);

/** On its wrapping paper, so that dark herbs stand out from the cabinet. */
export const portionPicture = (n: number) =>
  drawing(`fillMedicine herb ${n % herbs.length}`, [-46, -46, 92, 92], () =>
    [disc(0, 4, 44, tone.paper.lip), disc(0, 0, 43, tone.paper.base), placed(herbOf(n), 0, 0, 68)].join(''),
  );

/**
 * The layout in level.ts spaces its two rows by this height; the -102 in the view box below is
 * half of it.
 */
export const drawerHeight = 204;

/** An open drawer full of one herb, with a label for its amount. */
export const drawerPicture = (n: number, width: number) =>
  drawing(`fillMedicine drawer ${n % herbs.length} ${width}`, [-width / 2, -102, width, drawerHeight], () => {
    const w = width / 2;
    // Keeps the outer herbs inside narrow drawers. At a width of 160, w is 80 and they sit 34 from
    // the middle; at 218 the limit of 56 applies, since 109 - 46 is 63.
    const side = Math.min(56, w - 46);
    // The order makes the depth: the herbs come after the drawer's inside and before its front,
    // which starts at y 20 and hides their lower ends. The paper strip comes last and carries the
    // label.
    return [
      rect(-w, -94, width, drawerHeight, 20, ink, faded(0.25)),
      rect(-w, -102, width, drawerHeight, 20, wood),
      rect(9 - w, -93, width - 18, 130, 13, woodGrain),
      rect(9 - w, -83, width - 18, 120, 13, '#FFF1D2'),
      placed(herbOf(n), -side, 0, 68) + placed(herbOf(n), side, 0, 68) + placed(herbOf(n), 0, -26, 106),
      rect(-w, 24, width, 78, 16, woodLip),
      rect(-w, 20, width, 74, 16, woodHi),
      rect(9 - w, 30, width - 18, 54, 12, tone.paper.base),
    ].join('');
  });

/** The wall of small drawers behind the counter, with jars on top; it stands on y = 0. */
export const wallPicture = (name: ToneName) =>
  drawing(`fillMedicine wall ${name}`, [-380, -660, 760, 660], () => {
    const t = tone[name];
    const parts = [rect(-372, -500, 744, 500, 14, woodLip), rect(-380, -516, 760, 26, 10, tone.cocoa.lip)];
    // Columns run from -312 to 312 and rows from -438 to -54, so the lowest drawers end at -10,
    // just above the table top.
    for (let row = 0; row < 5; row++)
      for (let column = 0; column < 7; column++) {
        const drawer =
          rect(-47, -40, 94, 84, 9, woodGrain) + rect(-22, -28, 44, 20, 4, woodHi) + disc(0, 16, 8, woodLip);
        parts.push(at(104 * (column - 3), 96 * row - 438, drawer));
      }
    // Laid over the finished drawers to mute them as background. The jars are added afterwards and
    // keep their full colours.
    parts.push(rect(-372, -490, 744, 490, 0, tone.cocoa.lip, faded(0.5)));
    const jar = (colour: string) =>
      area('M-22-74H22Q54-44 30 0H-30Q-54-44-22-74z', white) +
      rect(-26, -84, 52, 14, 6, colour) +
      area('M0-56L17-36L0-16L-17-36z', colour);
    const gourd =
      disc(0, -30, 30, tone.sun.base) +
      disc(0, -70, 20, tone.sun.base) +
      line('M-15-55H15', tone.berry.base, 7) +
      line('M0-90V-98', woodLip, 7);
    // Jar, gourd, jar, standing on the ledge at -516. They keep to the left and the middle,
    // because level.ts hangs the scroll on the right.
    parts.push(...[-300, -170, -40].map((x, i) => at(x, -516, i % 2 ? gourd : jar(t.base), 1.4)));
    return parts.join('');
  });

/** Stretched across every screen; its upper edge is the table top. */
export const counterPicture = (name: ToneName) =>
  drawing(
    `fillMedicine counter ${name}`,
    [0, 0, 40, 600],
    () =>
      rect(0, 0, 40, 600, 0, tone[name].lip) +
      rect(0, 0, 40, 28, 0, tone[name].deep) +
      rect(0, 0, 40, 23, 0, woodLip) +
      rect(0, 0, 40, 17, 0, woodHi),
    0,
  );

/** The front of the counter: a niche for the open drawers, and closed doors below it. Its upper edge is the table top. */
export const cabinetPicture = (name: ToneName) =>
  drawing(
    `fillMedicine cabinet ${name}`,
    [-520, 0, 1040, 860],
    () => {
      const { base, lip, deep } = tone[name];
      // Placed by its centre line. With a spacing of 170 the outermost doors are centred at 510
      // and run past the picture's edge at 520, so the row seems to go on.
      const door = (x: number) =>
        at(
          x,
          566,
          rect(-76, 0, 152, 280, 18, deep) +
            rect(-76, -6, 152, 280, 18, mix(lip, base, 0.3)) +
            rect(-58, 12, 116, 250, 10, lip) +
            disc(0, 44, 11, tone.sun.lip) +
            disc(0, 41, 11, tone.sun.base),
        );
      // The doors go first so that the niche's frame can overlap them. Its floor spans 72 to 504,
      // which leaves room for two rows of drawers of 204 with 20 between them, 428 in all.
      return [
        ...[-3, -2, -1, 0, 1, 2, 3].map((i) => door(170 * i)),
        rect(-370, 48, 740, 488, 30, deep),
        rect(-370, 42, 740, 484, 30, woodLip),
        rect(-370, 42, 740, 474, 30, wood),
        rect(-362, 45, 724, 7, 3, woodHi),
        rect(-352, 58, 704, 446, 20, deep),
        rect(-352, 72, 704, 432, 20, mix(deep, lip, 0.45)),
      ].join('');
    },
    0,
  );

/**
 * As wide as plateNode in level.ts, 392, so that the heap's area and the drawn pan match.
 */
export const panPicture = () =>
  drawing('fillMedicine pan', [-196, -30, 392, 60], () =>
    [
      area('M-192-14H192Q160 30 90 30H-90Q-160 30-192-14z', tone.sun.lip),
      area('M-188-14H188Q156 20 90 20H-90Q-156 20-188-14z', tone.sun.base),
      rect(-196, -22, 392, 14, 7, tone.sun.hi),
    ].join(''),
  );

/**
 * The dark window is centred at y 13, below the middle. In level.ts, where y points up, the total
 * therefore sits at -13.
 */
export const scalePicture = () =>
  drawing('fillMedicine scale', [-160, -80, 320, 160], () =>
    [
      light(tone.grey),
      oval(0, 76, 168, 9, ink, faded(0.2)),
      rect(-26, -80, 52, 50, 6, tone.grey.lip),
      area(
        'M-122-48H122Q142-48 146-28L158 58Q160 76 140 76H-140Q-160 76-158 58L-146-28Q-142-48-122-48z',
        lit(tone.grey),
        `stroke="${tone.grey.lip}" stroke-width="5"`,
      ),
      rect(-128, -28, 256, 82, 16, tone.teal.deep),
    ].join(''),
  );

/**
 * The two rods come last because they cover the upper and lower edges of the paper.
 */
export const scrollPicture = () =>
  drawing('fillMedicine scroll', [-126, -110, 252, 210], () =>
    [
      line('M-70-84L0-110L70-84', woodLip, 4),
      rect(-112, -74, 224, 176, 6, ink, faded(0.18)),
      rect(-112, -82, 224, 172, 6, tone.paper.hi),
      rect(-102, -66, 204, 142, 6, 'none', `stroke="${tone.berry.hi}" stroke-width="3"`),
      rect(-126, -90, 252, 16, 8, tone.berry.lip),
      rect(-126, 84, 252, 16, 8, tone.berry.lip),
    ].join(''),
  );
