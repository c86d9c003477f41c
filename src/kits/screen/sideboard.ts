import { cupboardDoor, cupboardHeight } from '../../art/scenery/wallpaper';
import { type Node, node, sprite } from '../../engine';

/** Wider than any screen. */
const width = 6 * 184;

/** A long sideboard before the wallpaper of that seed, whose top lies at `y`. */
export const sideboard = (seed: number, y: number): Node =>
  node('sideboard', { y, size: [width, cupboardHeight], anchor: [0.5, 1] }, [
    sprite(cupboardDoor(seed), { kind: 'tiled' }),
  ]);
