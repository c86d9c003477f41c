import type { Clip } from '../../engine';
import type { Package } from '../../gui';
import { valueCard } from '../cards';
import { glyph } from '../glyphs';
import { cutLetter } from '../letters';
import { numberLook, type ToneName, tone, white } from '../palette';
import { ribbon } from '../panels';
import { at, drawing } from '../shapes';
import { effect } from '../sounds';
import { placed } from '../svg';
import { mahjongTile } from '../tiles';
import { chip, coin, commonTip, floatingTip, levelTip, mainGameList, power, priceLabel } from './pieces';

/** What the best cards of a deal look like. */
const cards = () => {
  const card = (n: number, x: number, y: number, angle: number) =>
    at(
      x,
      y,
      placed(valueCard(n).svg(), 0, 0, 118) + cutLetter(String(n), 0, -4, 58, numberLook(n).tone.deep),
      1,
      angle,
    );
  return drawing(
    'dealt cards',
    [0, 0, 240, 170],
    () => card(7, 70, 92, -12) + card(8, 120, 80, 0) + card(9, 170, 92, 12),
  );
};
const tiles = () => {
  const tile = (face: string, x: number, y: number, angle: number) =>
    at(x, y, placed(mahjongTile(face).svg(), 0, 0, 150), 1, angle);
  return drawing('dealt tiles', [0, 0, 240, 170], () =>
    [tile('bamboo 5', 66, 92, -12), tile('red', 120, 82, 0), tile('digit 5', 174, 92, 12)].join(''),
  );
};

/** The grounds of the eleven ranks, from the lowest; the name is a label over it. */
const rankTones: readonly ToneName[] = [
  'grey',
  'cocoa',
  'teal',
  'leaf',
  'sky',
  'navy',
  'grape',
  'pink',
  'orange',
  'berry',
  'sun',
];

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
      ...Object.fromEntries(rankTones.map((name, i) => [`title${i + 1}`, ribbon(300, name)])),
    },
  },
  Guide: {},
  Majiang: {},
};
