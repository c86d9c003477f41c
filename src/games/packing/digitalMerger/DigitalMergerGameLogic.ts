import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';

/** Ends the level when the board says so. */
export default class DigitalMergerGameLogic extends PlainGameLogic {}
