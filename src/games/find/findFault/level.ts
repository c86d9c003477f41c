/*
 * Tells the kinds of level apart by which property is present and hands each to its own builder; a
 * level with none of text, layers and notes is built as a named level.
 */
import type { Node } from '../../../engine';
import type { DiaryLevel } from '../common/faults/diary';
import { diaryLevel } from '../common/faults/diaryLevel';
import { type NamedLevel, namedLevel } from '../common/faults/sceneLevel';
import { frightLevel } from './frightLevel';
import type { FrightLevel } from './frights';
import { type RoleLevel, roleLevel } from './roles/level';

export type FindFaultLevel = DiaryLevel | NamedLevel | FrightLevel | RoleLevel;

export function findFaultLevel(level: FindFaultLevel): Node {
  if ('text' in level) return diaryLevel(level);
  if ('layers' in level) return roleLevel(level);
  return 'notes' in level ? frightLevel(level) : namedLevel(level);
}
