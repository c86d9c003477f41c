/** A colour in four tones: light edge, face, thickness, and the contour of letters on it. */
export interface Tones {
  readonly hi: string;
  readonly base: string;
  readonly lip: string;
  readonly deep: string;
}

/** Marked, so that bundles of games need not keep a colour for its making. */
const tones = /*#__NO_SIDE_EFFECTS__*/ (hi: string, base: string, lip: string, deep: string): Tones => ({
  hi,
  base,
  lip,
  deep,
});

export const tone = {
  sun: tones('#FFE16B', '#FFBF1F', '#E8890C', '#8A4300'),
  leaf: tones('#7CE588', '#2CC05B', '#128A48', '#07522F'),
  sky: tones('#74D2FF', '#229FEA', '#0F6FB6', '#083F75'),
  berry: tones('#FF97A8', '#F94C6E', '#C22750', '#760F37'),
  grape: tones('#B898FF', '#8458E8', '#5A34B5', '#36197D'),
  orange: tones('#FFB673', '#FF8427', '#CC5406', '#7A2E00'),
  teal: tones('#76EBDB', '#12BFB0', '#078377', '#034D47'),
  pink: tones('#FFC2E6', '#FF82CB', '#CE4798', '#7C1B57'),
  cocoa: tones('#D2A27E', '#A56A48', '#754428', '#452313'),
  lime: tones('#DDF486', '#A9DB2B', '#6C9A0A', '#3A5700'),
  navy: tones('#8FA0F0', '#4153BE', '#28378A', '#141C55'),
  grey: tones('#E3E8F0', '#AEB8C8', '#78839A', '#434C60'),
  off: tones('#DDD8E6', '#C6BFD3', '#9E95B1', '#6F6585'),
  paper: tones('#FFFFFF', '#FFF7E6', '#E6CB9C', '#3B2B5C'),
} as const;

export type ToneName = keyof typeof tone;

export const ink = '#3B2B5C';
export const inkSoft = '#74659A';
export const night = '#2B1E4D';
export const white = '#FFFFFF';

/** The floors of picture tiles. */
export const tint = {
  sky: '#BFE9FF',
  leaf: '#C4F0C4',
  sun: '#FFE9A8',
  berry: '#FFD0D6',
  grape: '#E0D2FF',
  peach: '#FFD9B8',
  mint: '#B9F0E2',
} as const;

/** Building materials, each with its light edge (`Hi`) and its thickness (`Lip`). */
export const material = {
  woodHi: '#F4C48F',
  wood: '#DDA36C',
  woodLip: '#9C6036',
  woodGrain: '#C4894F',
  metalHi: '#F4F6FC',
  metal: '#C9CEE0',
  metalLip: '#8388A8',
  ropeHi: '#F6CF94',
  rope: '#D9A05F',
  ropeLip: '#9A6334',
  soilHi: '#E5AC78',
  soil: '#C98552',
  soilLow: '#AD6A40',
  soilLip: '#7E452C',
  grassHi: '#98EA93',
  grass: '#4FBF62',
  waterHi: '#B9ECFF',
  water: '#55C8F5',
  waterLow: '#2A9FDB',
  iceHi: '#E6F8FF',
  ice: '#B5E7FF',
  iceLip: '#6DBFEA',
  glassLip: '#D9C9EC',
} as const;

/** The layers of the background worlds, far to front, each with its light edge. */
export const world = {
  parkFar: '#A5E3C4',
  parkFarHi: '#C6F1DA',
  parkMid: '#7BD592',
  parkMidHi: '#A0E6AC',
  parkNear: '#4FC274',
  parkNearHi: '#83DD97',
  parkFront: '#38AC62',
  parkFrontHi: '#67CE86',
  meadowPatch: '#CDF4A8',
  meadowHedge: '#6CC56A',
  meadowHedgeHi: '#98E08C',
  canyonFar: '#F7BFA6',
  canyonFarHi: '#FFD6BF',
  canyonMid: '#EE9F86',
  canyonMidHi: '#F9BDA3',
  tableWell: '#2E1A66',
  tableWellTop: '#23124F',
  tableLipHi: '#A98BF2',
  tableLip: '#7450CE',
  tableShut: '#3F2A8C',
  tableText: '#CDBBFF',
  streetRoad: '#7F86A8',
  streetWalk: '#DDE6F5',
  roomWall: '#FFE9B8',
  roomWallHi: '#FFF3D2',
} as const;

/** Things that are sorted by colour take theirs from this row; every kind also has a sign, for players who see colours poorly. */
export const kinds: readonly { tone: ToneName; sign: string }[] = [
  { tone: 'berry', sign: 'heart' },
  { tone: 'orange', sign: 'disc' },
  { tone: 'sun', sign: 'star' },
  { tone: 'leaf', sign: 'leaf' },
  { tone: 'teal', sign: 'drop' },
  { tone: 'sky', sign: 'wave' },
  { tone: 'grape', sign: 'diamond' },
  { tone: 'pink', sign: 'flower' },
  { tone: 'cocoa', sign: 'square' },
  { tone: 'grey', sign: 'cross' },
  { tone: 'navy', sign: 'moon' },
  { tone: 'lime', sign: 'triangle' },
];

const numberTones: readonly ToneName[] = ['cocoa', 'orange', 'sun', 'leaf', 'teal', 'sky', 'grape', 'pink', 'berry'];

/** The colour of a number from 1 on, and its rim: plain up to 9, white from 10, `sun` from 19. */
export function numberLook(n: number): { tone: Tones; rim?: string } {
  const rim = n > 18 ? tone.sun.base : n > 9 ? white : undefined;
  return { tone: tone[numberTones[(n - 1) % 9]], rim };
}
