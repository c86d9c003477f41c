/*
 * Ties the shared definitions, glyphs and drawings to the package and item names under which they
 * are registered and looked up. Component definitions come ready from `pieces`, while the pictures
 * are made here once, when the module loads. Packages with nothing of their own still have an
 * empty entry, so that their names are registered too.
 */
import type { Clip } from '../../engine';
import type { Package } from '../../gui';
import { glyph } from '../drawing/glyphs';
import { cutLetter } from '../drawing/letters';
import { numberLook, tone, white } from '../drawing/palette';
import { at, drawing } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { valueCard } from '../panels/cards';
import { rankPlaque } from '../panels/panels';
import { mahjongTile } from '../panels/tiles';
import { effect } from '../sound/sounds';
import { chip, coin, commonTip, floatingTip, levelTip, mainGameList, power, priceLabel } from './pieces';

/** What the best cards of a deal look like. */
const cards = () => {
  // The digit is drawn in the same group as its card, so both tilt by the one angle.
  const card = (n: number, x: number, y: number, angle: number) =>
    at(
      x,
      y,
      placed(valueCard(n).svg(), 0, 0, 118) + cutLetter(String(n), 0, -4, 58, numberLook(n).tone.deep),
      1,
      angle,
    );
  // Later cards are painted over earlier ones: the 8 covers the edge of the 7, and the 9 that of
  // the 8.
  return drawing(
    'dealt cards',
    [0, 0, 240, 170],
    () => card(7, 52, 96, -14) + card(8, 120, 78, 0) + card(9, 188, 96, 14),
  );
};
const tiles = () => {
  // The face goes to `mahjongTile` as its name, so no letter is laid over it as on the cards.
  const tile = (face: string, x: number, y: number, angle: number) =>
    at(x, y, placed(mahjongTile(face).svg(), 0, 0, 150), 1, angle);
  return drawing('dealt tiles', [0, 0, 240, 170], () =>
    [tile('bamboo 5', 66, 92, -12), tile('red', 120, 82, 0), tile('digit 5', 174, 92, 12)].join(''),
  );
};

/**
 * Can be undefined; the Main package then lists no sounds at all instead of a `click` without a
 * clip.
 */
const click: Clip | undefined = effect('click');

/** What the UI packages hold besides their windows, which are found by their files. */
export const packages: Readonly<Record<string, Package>> = {
  Loading: {},
  Verify: {},
  Main: {
    components: {
      CoinComponent: coin,
      ChipComponent: chip,
      PowerCom: power,
      CommonTip: commonTip,
      MainGameList: mainGameList,
      TipCom: floatingTip,
    },
    sounds: click ? { click } : {},
  },
  Second: {
    fonts: {
      FontBlue: { color: white, cut: tone.sky.deep },
      FontYellow: { color: white, cut: tone.sun.deep },
    },
  },
  Game: {
    components: { LevelTip: levelTip, IncisionFontCom: priceLabel },
    pictures: {
      下一关: glyph('forward', 72, white),
      返回: glyph('home', 72, white),
      composeIcon1: cards(),
      composeIcon2: tiles(),
      // The plaques of the eleven ranks; the rank's name is a label over them.
      ...Object.fromEntries(Array.from({ length: 11 }, (_, i) => [`title${i + 1}`, rankPlaque(i + 1)])),
    },
  },
  Guide: {},
  Majiang: {},
};
