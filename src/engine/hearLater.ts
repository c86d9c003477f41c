import type { Node } from './node';
import { stage } from './stage';

/** Milliseconds in which a finger still does what it had begun to aim at. */
const surprise = 500;

/**
 * For what comes by itself in play and asks for an answer: it hears no touch at first, since that was meant for what lay
 * there before. Something behind it has to take the touch.
 */
export function hearLater(node: Node): void {
  const heardFrom = stage.now + surprise;
  node.clip = () => stage.now >= heardFrom;
}
