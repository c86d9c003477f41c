import bolt from '~icons/fluent-emoji-flat/high-voltage?raw';
import { button, com, loader, object, type Props, screen, text } from '../../gui';
import { coin as coinPicture, glyph, sign } from '../drawing/glyphs';
import { ink, inkSoft, tone } from '../drawing/palette';
import { disc, drawing } from '../drawing/shapes';
import { emoji } from '../drawing/svg';
import { counter, plaque, toast } from '../panels/panels';

/** A small green plus: there is more to get here. */
const plusMark = () =>
  drawing('plus mark', [0, 0, 40, 40], () => disc(20, 20, 20, tone.leaf.base) + sign('plus', 20, 20, 24));

const ground = (w: number, h: number) => counter(w, h);

/** The coins that the player has. Page 1 of its controller is for results, where nothing is sold. */
export const coin = com(
  { url: 'ui://Main/CoinComponent', w: 232, h: 64, pages: { c1: 2 }, skin: ground },
  {
    icon: object({ w: 56, h: 56, left: 4, top: 4, skin: () => coinPicture(56) }),
    num: text('0', { left: 66, right: 58, top: 0, bottom: 0, size: 38 }),
    plus: object({ w: 40, h: 40, right: 10, top: 12, skin: plusMark, on: { c1: 0 } }),
  },
);

/** The games that the player may still play today, or how long they cost nothing. */
export const chip = com(
  { url: 'ui://Main/ChipComponent', w: 232, h: 64, pages: { infinity: 2 }, skin: ground },
  {
    icon: object({ w: 48, h: 48, left: 12, top: 8, skin: () => glyph('play', 48) }),
    num: text('0', { left: 66, right: 58, top: 0, bottom: 0, size: 38, on: { infinity: 0 } }),
    time: text('', { left: 64, right: 16, top: 0, bottom: 0, size: 34, on: { infinity: 1 } }),
    plus: object({ w: 40, h: 40, right: 10, top: 12, skin: plusMark, on: { infinity: 0 } }),
  },
);

/** The strength that the player has, when it comes back, and whether it costs nothing now. */
export const power = com(
  { url: 'ui://Main/PowerCom', w: 232, h: 64, pages: { c1: 2, c2: 2 }, skin: ground },
  {
    icon: object({ w: 48, h: 48, left: 12, top: 8, skin: () => emoji('bolt', bolt, 48) }),
    powerCount: text('0', { left: 66, right: 58, top: 0, bottom: 0, size: 38, on: { c2: 0 } }),
    free: text('无限', { left: 66, right: 58, top: 0, bottom: 0, size: 34, color: tone.leaf.lip, on: { c2: 1 } }),
    recoverTime: text('', { w: 150, h: 34, bottom: -36, size: 26, color: '#FFFFFF', cut: ink, on: { c1: 1 } }),
    btn: button({ ...screen, sounds: true }, { plus: object({ w: 40, h: 40, right: 10, top: 12, skin: plusMark }) }),
  },
);

/** What has been won. */
export const reward = (amount: string, place: Props = {}) =>
  com(
    { w: 460, h: 128, skin: (w, h) => plaque(w, h, 44, 10), ...place },
    {
      caption: text('奖励', { left: 46, top: 0, bottom: 0, size: 40, color: inkSoft }),
      icon: object({ w: 88, h: 88, left: 150, top: 20, skin: () => coinPicture(88) }),
      title: text(amount, {
        left: 250,
        right: 20,
        top: 0,
        bottom: 0,
        size: 80,
        align: 'left',
        color: tone.sun.base,
        cut: tone.sun.deep,
      }),
    },
  );

/** A short message: `t0` brings it, `t1` takes it away. */
export const commonTip = com(
  {
    w: 700,
    h: 80,
    moves: {
      t0: [{ of: 'title', for: 0.2, set: { alpha: [0, 1], dy: [24, 0], scale: [0.9, 1] }, ease: 'backOut' }],
      t1: [{ of: 'title', for: 0.2, set: { alpha: [1, 0], dy: [0, -16] }, ease: 'quadIn' }],
    },
  },
  {
    title: text('', { size: 36, color: '#FFFFFF', pad: [40, 10], skin: (w, h) => toast(Math.round(w), Math.round(h)) }),
  },
);

/** What rises from the middle of a game: a text, or the picture of a card or a tile with it. */
export const floatingTip = com(
  { w: 600, h: 90, anchor: [0.5, 0.5], pages: { mode: 3, state: 2 } },
  {
    content: text('', { size: 44, color: '#FFFFFF', cut: ink, on: { mode: 0 } }),
    // What a closed board waits for.
    first: text('先合成', { dx: -46, size: 44, color: '#FFFFFF', cut: ink, on: { mode: [1, 2] } }),
    icon: loader({ dx: 76, w: 80, h: 84, on: { mode: 1 } }),
    icon2: loader({ dx: 76, w: 80, h: 84, on: { mode: 2 } }),
  },
);

/** A price or any other short text in a level, centred on its holder. */
export const priceLabel = text('', { size: 36, strong: true, anchor: [0.5, 0.5] });
