import { SeaCreature } from './SeaCreature';

/** The shark: water means nothing to it. */
export class CCShaYuNodeLogic extends SeaCreature {}
