/*
 * Makes the guided split-hose board with fish, keyed by 32001.
 */
import { makeBoard } from '../common/pipes/makers/makeBoard';
import { hoses } from '../common/pipes/makers/recipes';

export const make = () => ({ 32001: makeBoard({ ...hoses.split, guided: true }, 'fish', 32001) });
