import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';

/** The blocks' manager says when the last has left. Nothing loses. */
export class MoveBlockGameLogic extends PlainGameLogic {}
