import { Actor } from '../../../kits/actors/Actor';

/** A pig; it stays on its cell, whatever comes. */
export class SNYPPigLogic extends Actor {}
