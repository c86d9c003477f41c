import { type Cast, casts } from '../common/country/casts';

/** The pair of a chase board; neighbours differ. */
export const castOf = (prefabId: number): Cast => casts[(prefabId - 56001) % casts.length];
