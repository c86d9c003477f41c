/** The name of a tip's picture that shows a way, which begins where the level began. */
export const wayFromStart = 'wayFromStart';
