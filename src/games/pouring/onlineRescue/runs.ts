import { needs, type ThemeName } from '../common/pipes/needs';

/** Five levels in a row have one theme; two themes come back at the end. */
const runs: readonly ThemeName[] = [...(Object.keys(needs) as ThemeName[]), 'flowers', 'rockets'];

export const themeOf = (level: number): ThemeName => runs[Math.floor((level - 1) / 5)];
/** The second and the fourth of a run are drawn. */
export const isDrawn = (level: number): boolean => ((level - 1) % 5) % 2 === 1;
