import type { ToneName } from '../../../art/drawing/palette';
import type { Spot } from '../../../kits/replay/solution';

/** Boards are laid out on a lattice from 0 to 8, from the upper left corner; this is one step of it. */
export const pitch = 69;
export const boardY = -160;

/** A place of the lattice in the level's space. */
export const placeOf = ([x, y]: Spot): Spot => [(x - 4) * pitch, boardY + (4 - y) * pitch];

type Sign = readonly [name: string, colour: ToneName, corners: string, face: Spot];

/** The corners are in the wire's order, each as two digits. The face is where the lit sign smiles. */
// biome-ignore format: one sign a line
export const signs = {
  tent: ['帐篷', 'orange', '40 87 07', [4, 4.8]],
  kite: ['风筝', 'teal', '40 73 48 13', [4, 3.4]],
  house: ['房子', 'berry', '40 73 78 18 13', [4, 5]],
  gem: ['钻石', 'sky', '21 61 83 48 03', [4, 3.6]],
  hourglass: ['沙漏', 'sun', '10 70 18 78', [4, 6.7]],
  shield: ['盾牌', 'leaf', '40 71 75 48 15 11', [4, 3.6]],
  fish: ['小鱼', 'orange', '04 31 86 82 37', [3, 4]],
  bolt: ['闪电', 'sun', '50 15 35 38 73 53', [4, 4]],
  crown: ['王冠', 'sun', '01 24 40 64 81 77 17', [4, 5.2]],
  charm: ['五角星', 'pink', '40 78 03 83 18', [4, 4.3]],
  arrow: ['箭头', 'leaf', '40 84 64 68 28 24 04', [4, 3.6]],
  fox: ['狐狸', 'orange', '00 32 52 80 85 48 05', [4, 4.8]],
  candy: ['糖果', 'pink', '02 47 82 86 41 06', [4, 4]],
  heart: ['爱心', 'berry', '42 60 82 84 48 04 02 20', [4, 4]],
  cat: ['小猫', 'sun', '10 32 52 70 85 68 28 05', [4, 5]],
  boat: ['帆船', 'sky', '06 36 30 73 54 56 86 68 28', [4, 7]],
  shirt: ['衣服', 'teal', '20 41 60 83 64 68 28 24 03', [4, 4]],
  rocket: ['火箭', 'berry', '40 62 65 88 57 37 08 25 22', [4, 3.6]],
  star: ['星星', 'sun', '40 53 83 65 78 47 18 25 03 33', [4, 4.7]],
  fir: ['松树', 'leaf', '40 73 53 86 56 58 38 36 06 33 13', [4, 4.7]],
} as const satisfies Record<string, Sign>;

export type SignName = keyof typeof signs;

export const cornersOf = (sign: SignName): Spot[] => signs[sign][2].split(' ').map(([x, y]) => [Number(x), Number(y)]);
