import type { ToneName } from '../../art/drawing/palette';

export const barWidth = 488;
/** The bar's colours, one for each time that it fills. */
export const hundredTones: readonly ToneName[] = ['leaf', 'sky', 'grape', 'pink', 'orange', 'sun'];
