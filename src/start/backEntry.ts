/** The state of the entry that the page lays on its history, so that the first "back" stays. */
export const backEntry = 'first back';
