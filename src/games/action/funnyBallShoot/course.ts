/** A word for each level, as `Plan` explains. */
export const course = 'L T S gate1 RT rub1 SL TR gate2 LRT'.split(' ');
