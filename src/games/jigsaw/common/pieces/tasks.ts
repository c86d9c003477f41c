/*
 * Chooses the task's words by how many different verbs the level's changes and joints need.
 */
import type { Joint } from './board';
import { type Change, ChangeType } from './JigsawPuzzleDef';

const verbs: Partial<Record<ChangeType, string>> = {
  [ChangeType.FlipX]: '翻转',
  [ChangeType.FlipY]: '翻转',
  [ChangeType.Rotation]: '旋转',
};

/** The plaque's words for a level whose pieces change. */
export function changeTask(changes: readonly (Change | undefined)[], joints: readonly Joint[] = []) {
  // Both flips share one verb, so the Set counts them once. Without any verb the result is
  // undefined.
  const [verb, ...more] = new Set([
    ...changes.flatMap((change) => (change ? verbs[change.type]! : [])),
    ...joints.map(() => '拆开'),
  ]);
  return verb && { task: more.length ? '带标记的图块，双击会变化' : `双击带标记的图块来${verb}` };
}
