import { advances, url } from 'virtual:font';
import { setAdvances } from '../engine/textWidth';

setAdvances(advances);

/** Where the view finds the font file. */
export const fontUrl = url;
