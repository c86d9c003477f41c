const suit = (word: string) => Array.from({ length: 9 }, (_, i) => `${word}_${i + 1}`);

/** The kinds of tiles: bamboo, dots and characters from one to nine, then the honours. */
export const MahjongTypeArr = [...['tiao', 'tong', 'wan'].flatMap(suit), 'zhong', 'dong', 'xi', 'nan', 'bei'];

const faces: Record<string, string> = {
  tiao: 'bamboo',
  tong: 'dots',
  wan: 'characters',
  zhong: 'red',
  dong: 'east',
  xi: 'west',
  nan: 'south',
  bei: 'north',
};

/** What the tile painter calls a kind. */
export function faceOfKind(kind: string): string {
  const [word, value] = kind.split('_');
  return value ? `${faces[word]} ${value}` : faces[word];
}
