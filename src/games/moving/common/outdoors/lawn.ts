import { type Ground, groundPicture } from '../../../../art/seasons';
import type { Node } from '../../../../engine';
import { backdrop } from '../../../../kits/Backdrop';

/** The ground under a board that covers the middle of the screen: nothing grows there. */
export const lawn = (ground: Ground, seed: number): Node =>
  backdrop(groundPicture(ground, seed % 2, { name: 'moving/lawn', cover: () => true }));
