/*
 * Builds a level's scene, taking the road when the level has `pipes` and the nails otherwise.
 */
import type { Node } from '../../../engine';
import { carLevel } from './carLevel';
import { nailLevel } from './nailLevel';
import type { ResponseLevel } from './things';

export const responseLevel = (level: ResponseLevel): Node => ('pipes' in level ? carLevel(level) : nailLevel(level));
