/*
 * Makes a replay solution of a single tap on a node.
 */
import type { Node } from '../../../../engine';
import type { Solution } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';

export const tapOn = (target: Node): Solution => [{ tap: spotOf(target) }];
