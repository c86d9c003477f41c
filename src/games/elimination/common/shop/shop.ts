/*
 * Draws the shop behind a level: a striped wall with something hanging from the ceiling and, below
 * `counterEdge`, the top of a counter. A `ShopLook` merely names its parts; the tables `trims` and
 * `patterns` turn those names into SVG markup for the size at hand. `shopPicture` joins the markup
 * from back to front, and `shop` picks a look by the stage number and gives the picture to
 * `backdrop`.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, oval, rect, star } from '../../../../art/drawing/shapes';
import { lamplight } from '../../../../art/scenery/lamplight';
import { flowerMarkup, tuftMarkup } from '../../../../art/things/nature';
import type { Picture } from '../../../../engine';
import { LevelSystem } from '../../../../flow/levels/LevelSystem';
import { backdrop } from '../../../../kits/screen/Backdrop';

/** From the top of the screen to the far edge of the counter. */
export const counterEdge = 280;

export interface ShopLook {
  wall: string;
  /** What hangs from the ceiling, and its colour. */
  trim: keyof typeof trims;
  accent: ToneName;
  /** The counter's top, far and near, and its pattern. */
  top: readonly [string, string];
  pattern: keyof typeof patterns;
}

/**
 * Draws one more than fits, and the last starts at or past the far edge: length 100 at step 75
 * gives ceil(1.33) + 1 = 3 draws, at 0, 75 and 150. Callers must accept the overhang.
 */
const across = (length: number, step: number, draw: (at: number, i: number) => string): string =>
  Array.from({ length: Math.ceil(length / step) + 1 }, (_, i) => draw(i * step, i)).join('');

const trims = {
  awning: (width: number, accent: ToneName) =>
    across(width, 75, (x, i) => {
      const flap = `M${x} 0h75v108a37.5 34 0 0 1-75 0z`;
      return at(0, 10, area(flap, ink, faded(0.12))) + area(flap, i % 2 ? white : tone[accent].base);
    }),
  lanterns: (width: number, accent: ToneName) => {
    const { base, hi, lip } = tone[accent];
    // Drawn round its own middle. The cord starts 90 above that, and the lanterns hang at 62 or
    // 84, so it begins above the top of the screen.
    const lantern =
      line('M0-90V62', tone.sun.lip, 4) +
      rect(-15, -36, 30, 72, 5, tone.sun.base) +
      oval(0, 0, 38, 30, lip) +
      oval(0, -1, 28, 29, base) +
      oval(0, -1, 11, 29, hi) +
      rect(-6, 46, 12, 24, 4, base);
    return (
      rect(0, 0, width, 18, 0, tone.cocoa.lip) + across(width, 104, (x, i) => at(x + 56, 62 + (i % 2) * 22, lantern))
    );
  },
  bunting: (width: number, accent: ToneName) =>
    across(width, 250, (x) => {
      // The heights are set by hand to follow the string: 36 along, the curve is at about 62, and
      // 95 along at about 83. A new curve needs new heights and tilts.
      const flags = ([accent, 'sun', 'sky', 'pink'] as const).map((name, i) =>
        at(x + 36 + 59 * i, [62, 84, 84, 62][i], area('M-24 0H24L0 52z', tone[name].base), 1, 27 - 18 * i),
      );
      return line(`M${x} 40q125 92 250 0`, white, 5) + flags.join('');
    }),
};

const patterns = {
  planks: (width: number, height: number) =>
    across(height, 128, (y, i) => {
      // Keeps the joints of neighbouring rows apart: at width 750 they fall at 0, 277, 554 and 81.
      const x = (i * 277) % width;
      return (
        line(`M0 ${y}H${width}M${x} ${y}v128`, ink, 4, faded(0.1)) +
        line(`M${(x + 190) % width} ${y + 50}h120m-70 30h110`, white, 5, faded(0.14))
      );
    }),
  checks: (width: number, height: number) =>
    across(width, 120, (x) => rect(x, 0, 60, height, 0, white, faded(0.16))) +
    across(height, 120, (y) => rect(0, y, width, 60, 0, white, faded(0.16))),
  stars: (width: number, height: number) =>
    across(height, 110, (y, row) =>
      across(width, 150, (x) => at(x + (row % 2) * 75, y + 40, area(star(4, 16, 6), white, faded(0.16)))),
    ),
  lawn: (width: number, height: number) => {
    const random = chance(7);
    return across(height, 34, (y, i) =>
      at(
        random() * width,
        y,
        [oval(0, 0, 110, 36, white, faded(0.1)), tuftMarkup, at(0, 0, flowerMarkup(white), 0.7), tuftMarkup][i % 4],
      ),
    );
  },
};

function shopPicture(look: ShopLook, width: number, height: number): Picture {
  const { wall, trim, accent, top, pattern } = look;
  // Later parts cover earlier ones. The wall comes after the counter, so it hides what a pattern
  // draws above the edge, such as the upper half of the lawn's first oval.
  const paint = () =>
    [
      fall('top', ...top),
      rect(0, counterEdge, width, height - counterEdge, 0, 'url(#top)'),
      at(0, counterEdge, patterns[pattern](width, height - counterEdge)),
      lamplight(top[0], top[1], 0, counterEdge, width, height - counterEdge),
      rect(0, 0, width, counterEdge, 0, wall),
      across(width, 84, (x) => rect(x, 0, 42, counterEdge, 0, white, faded(0.22))),
      trims[trim](width, accent),
      rect(0, counterEdge, width, 26, 0, ink, faded(0.14)),
      rect(0, counterEdge - 14, width, 30, 0, material.woodLip),
      rect(0, counterEdge - 14, width, 21, 0, material.woodHi),
      across(width, 150, (x) => disc(x, counterEdge - 3, 3.5, material.woodLip)),
    ].join('');
  // The name holds the look's values and the size, so pictures that differ in either differ in
  // name.
  return drawing(`elimination shop ${Object.values(look)} ${width}×${height}`, [0, 0, width, height], paint, 0);
}

/** The room behind both stages of a level; the levels take the looks in turn. */
export const shop = (...looks: ShopLook[]) =>
  backdrop((width, height) => {
    // With three looks, first stages 1, 3, 5 and 7 give looks 0, 1, 2 and 0. Without a config it
    // is stage 1. At least one look is needed, as the index is NaN otherwise.
    const firstStage = LevelSystem.getGameLevelConfig()?.levelCfg.arrayParam?.[0] ?? 1;
    return shopPicture(looks[Math.floor(firstStage / 2) % looks.length], width, height);
  });
