import { advances, chinese, later, latin } from 'virtual:font';
import { setAdvances } from '../../engine/textWidth';

setAdvances(advances);

/** Where the view finds the font files. */
export const fontUrl = { latin, chinese, later };
