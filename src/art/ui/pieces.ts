/** The shared pieces of all windows. They import no package, or the two would load in a circle. */
export { chip, coin, commonTip, floatingTip, power, priceLabel, reward } from './counters';
export { face, hud, type KeyProps, key, round, tabs, thick, videoOn } from './keys';
export { lettering } from './letters';
export { levelTip, mainGameList } from './lists';
export { gameRow } from './rows';
export { frame, offer, offerParts, page, paperCorners, ribbon, sentence, within } from './windows';
