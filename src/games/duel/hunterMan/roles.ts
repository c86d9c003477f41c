/** Who hunts whom, as the tips call them. No pictures: the list of levels needs these names. */
export const roles = {
  dogs: ['小狗', '小猫'],
  farmers: ['农夫', '狐狸'],
  guards: ['卫兵', '忍者'],
  tigers: ['老虎', '猴子'],
  astronauts: ['宇航员', '外星人'],
  sheep: ['小羊', '大灰狼'],
  detectives: ['侦探', '浣熊'],
  cooks: ['厨师', '小猪'],
  princes: ['王子', '巨龙'],
  police: ['警察', '大盗'],
  cats: ['小猫', '老鼠'],
  firemen: ['消防员', '小恶魔'],
  wizards: ['法师', '小妖怪'],
} as const satisfies Record<string, readonly [hunter: string, runner: string]>;
export type Roles = keyof typeof roles;

/** Hunters that are counted, and runners that are spoken of, in another way than the rest. */
export const animals: ReadonlySet<string> = new Set(['小狗', '老虎', '小羊', '小猫']);
export const people: ReadonlySet<string> = new Set(['忍者', '大盗']);

/** Levels that no chase wins: the runner must be thrown into the water, or another hunter be called. */
const water = [21, 25, 31, 37, 43, 51, 58, 64, 70, 76, 82, 88, 94, 98, 105, 111, 118];
const call = [22, 26, 32, 38, 44, 52, 106, 112];
export type Trick = 'water' | 'call';

/** The level that shows a trick. */
export const firstOf: Readonly<Record<Trick, number>> = { water: water[0], call: call[0] };

export const trickOf = (level: number): Trick | undefined =>
  water.includes(level) ? 'water' : call.includes(level) ? 'call' : undefined;

const names = Object.keys(roles) as Roles[];

/** Neighbouring levels have other players, and so have neighbouring levels with the same trick. */
export function rolesOf(level: number): Roles {
  const turn = { water: 2 * water.indexOf(level), call: 2 * call.indexOf(level) + 4 };
  const trick = trickOf(level);
  return names[(trick ? turn[trick] : 9 * level) % names.length];
}
