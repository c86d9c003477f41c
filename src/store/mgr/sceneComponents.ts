import type { Node } from '../../engine';
import type { Scene_Base } from '../base/Scene_Base';

/** The node's component of that name. Names of classes don't survive the build, so each component carries its own. */
export function componentOf(node: Node, name: string): Scene_Base | undefined {
  return node.components.find((component) => '_sceneName' in component && component._sceneName === name) as
    | Scene_Base
    | undefined;
}
