import type { Node } from './node';
import { stage } from './stage';
import { tween } from './tween';

/** Milliseconds in which a finger still does what it had begun to aim at. */
const surprise = 500;

/**
 * For what comes by itself in play and asks for an answer: it hears no touch at first, since that was meant for what lay
 * there before. Something behind it has to take the touch. Its keys are pale for as long.
 */
export function hearLater(node: Node, keys: readonly Node[] = [node], wait = surprise): void {
  const heardFrom = stage.now + wait;
  node.clip = () => stage.now >= heardFrom;
  for (const key of keys)
    tween(key)
      .set({ opacity: 110 })
      .delay(wait / 1000 - 0.1)
      .to(0.1, { opacity: 255 })
      .start();
}
