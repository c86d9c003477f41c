import { type Picture, textWidth } from '../../engine';
import {
  button,
  type Children,
  type Icon,
  type Looks,
  loader,
  type Nothing,
  object,
  type PageCounts,
  type Props,
  type Skin,
  text,
} from '../../gui';
import { type GlyphName, glyph, videoMark } from '../drawing/glyphs';
import { ink, type ToneName, white } from '../drawing/palette';
import { at, clipped, drawing, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { hudKey, keyBuild, roundKey, key as thickKey } from '../panels/keys';
import { tab } from '../panels/panels';
import { lettering } from './letters';
import { hasVideos } from './videos';

/** The ground of a key. */
export const thick =
  (name: ToneName): Skin =>
  (w, h, state) =>
    thickKey(w, h, name, state);

/** A key's ground and letters in one colour, for keys that change it by page. */
export const face = (name: ToneName): Looks => ({ skin: thick(name), ...lettering(name) });

/** Signs that are white where no colour is named. */
const pale = new Set<string>(['close', 'plus', 'minus', 'check']);

/** A sign in the colour that its ground asks for. */
export const signOn = (ground: ToneName, sign: GlyphName, size: number): Picture =>
  glyph(sign, size, ground !== 'paper' ? white : pale.has(sign) ? ink : undefined);
/** The same, or a picture as it is. */
const iconOn = (ground: ToneName, icon: GlyphName | Exclude<Icon, string>, size: number): Icon =>
  typeof icon === 'string' ? signOn(ground, icon, size) : icon;

/** The purple disc over the corner of a small key. */
const cornerMark = (shown: boolean) =>
  object({ w: 44, h: 44, right: -10, top: -12, skin: () => (hasVideos ? videoMark(44) : undefined), visible: shown });

/** The mark inside a wide key that costs a video on some of its pages only: a child for `key`. */
export const videoOn = (on: Props['on']) => ({
  video: object({ w: 60, h: 60, left: 34, dy: -6, on, skin: () => (hasVideos ? videoMark(60) : undefined) }),
});

export interface KeyProps<P = PageCounts> extends Omit<Props, 'icon' | 'pages'> {
  pages?: P;
  /** Costs a video. */
  video?: boolean;
  icon?: GlyphName | Exclude<Icon, string>;
  /** A fixed text before a title that code writes ("0/2"). */
  caption?: string;
}

/**
 * A key with a title. Sign, video mark, caption and title stand in its middle together; on keys under 300 wide
 * the mark sits on the corner. `more` adds children of its own.
 */
export function key<P extends PageCounts = Nothing, C extends Children = Nothing>(
  name: ToneName,
  title: string,
  { video = false, icon, caption = '', size, pages, ...place }: KeyProps<P> = {},
  more?: C,
) {
  const w = place.w ?? (place.left !== undefined && place.right !== undefined ? 750 - place.left - place.right : 300);
  const h = place.h ?? 100;
  const { lip, sink } = keyBuild(h);
  const letters = size ?? Math.round((h >= 150 ? 0.56 : icon ? 0.38 : 0.49) * h);
  const gap = 14;
  const signSize = icon ? Math.round(Math.min(62, 0.52 * h)) : 0;
  const markSize = video && hasVideos && w >= 300 ? Math.round(Math.min(62, Math.max(56, 0.5 * h))) : 0;
  const lengths = [markSize, signSize, textWidth(caption, letters), textWidth(title, letters)];
  const all = lengths.reduce((sum, length) => sum + (length ? length + gap : 0), -gap);
  const alone = all <= lengths[3];
  let x = Math.max(20, (w - all) / 2);
  const [markX, signX, captionX, titleX] = lengths.map((length) => {
    const here = x;
    if (length) x += length + gap;
    return here;
  });
  const middle = { top: 0, bottom: lip };
  const colours = lettering(name);
  const parts = {
    video: markSize
      ? object({
          w: markSize,
          h: markSize,
          left: markX,
          top: (h - lip - markSize) / 2,
          skin: () => videoMark(markSize),
        })
      : cornerMark(video),
    icon: loader({
      w: signSize,
      h: signSize,
      left: signX,
      top: (h - lip - signSize) / 2,
      icon: icon && iconOn(name, icon, signSize),
    }),
    caption: text(caption, { ...middle, ...colours, size: letters, left: captionX }),
    title: text(title, {
      ...middle,
      ...colours,
      size: letters,
      left: alone ? 16 : titleX,
      right: alone ? 16 : 12,
      align: alone ? 'center' : 'left',
    }),
  };
  return button(
    {
      skin: thick(name),
      ...place,
      pages,
      w: place.w ?? (place.left !== undefined && place.right !== undefined ? undefined : w),
      h,
      sinks: sink,
    },
    { ...parts, ...(more as C) },
  );
}

/** A round key with a sign: 92 across and 8 higher for its lip. */
export function round(name: ToneName, icon: GlyphName | Exclude<Icon, string>, place: Props = {}) {
  const size = place.w ?? 92;
  const signSize = Math.round(0.6 * size);
  const edge = (size - signSize) / 2;
  return button(
    { skin: (_w, _h, state) => roundKey(name, state, size), ...place, w: size, h: size + 8, sinks: 4 },
    { icon: loader({ w: signSize, h: signSize, left: edge, top: edge, icon: iconOn(name, icon, signSize) }) },
  );
}

/** A key in the corner of a board: sign above, word below. */
export function hud(
  name: ToneName,
  icon: GlyphName | Exclude<Icon, string>,
  title: string,
  { video = false, ...place }: Props & { video?: boolean } = {},
) {
  const w = place.w ?? (name === 'paper' ? 104 : 120);
  return button(
    { skin: (_w, _h, state) => hudKey(name, state, w), ...place, w, h: 112, sinks: 6 },
    {
      icon: loader({ w: 56, h: 56, top: 10, icon: iconOn(name, icon, 56) }),
      title: text(title, { ...lettering(name), top: 64, h: 36, left: 8, right: 8, size: 29 }),
      video: cornerMark(video),
    },
  );
}

/** The key of a game's row. Page 0: it can be played; page 1: it costs a video. */
export const startKey = button(
  {
    w: 160,
    h: 94,
    pages: {
      c1: [
        { title: '开始', ...face('sun') },
        { title: '解锁', ...face('grape') },
      ],
    },
  },
  {
    title: text('', { left: 16, right: 16, top: 0, bottom: 10, size: 46 }),
    video: cornerMark(true).at({ on: { c1: 1 } }),
  },
);

/** The upper part of a tab, which grows out of the window's paper. */
function tabTop(chosen: boolean, height: number) {
  const whole = tab(chosen);
  const { width, margin } = whole;
  const [w, h] = [width + 2 * margin, whole.height + 2 * margin];
  return drawing(
    `${whole.name} top ${height}`,
    [0, 0, width, height],
    () =>
      clipped(
        'top',
        rect(0, 0, width, height, 0, white),
        at(0, 0, placed(whole.svg(), width / 2, whole.height / 2, Math.max(w, h))),
      ),
    0,
  );
}

/** The tabs in a window's head of 224; the controller's page tells the chosen one. Code sets the page at a click. */
export function tabs<N extends string>(
  controller: string,
  titles: Readonly<Record<N, string>>,
  place: Pick<Props, 'on'> = {},
) {
  const made = Object.entries<string>(titles).map(([name, title], i) => {
    const one = button(
      {
        ...place,
        w: 156,
        h: 104,
        top: 184,
        dx: 38 + 160 * i + 78 - 375,
        sinks: 0,
        pages: { chosen: [{ skin: () => tabTop(false, 88) }, { skin: () => tabTop(true, 104) }] },
        when: {
          [controller]: { [i]: { page: 1, top: 184, h: 104, w: 156 }, else: { page: 0, top: 196, h: 88, w: 150 } },
        },
      },
      {
        title: text(title, {
          left: 10,
          right: 10,
          top: 16,
          h: 60,
          when: {
            chosen: { 0: { ...lettering('paper'), color: white, size: 40 }, 1: { ...lettering('paper'), size: 44 } },
          },
        }),
      },
    );
    return [name, one];
  });
  return Object.fromEntries(made) as Record<N, ReturnType<typeof key>>;
}
