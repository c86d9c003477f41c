import { type Node, node } from '../../engine';

/** Takes all touches of a level while it is active. */
export const clickInput = (name = 'clickInput'): Node => {
  const cover = node(name, { size: [2000, 3000], active: false });
  cover.on('start', () => {}, cover);
  return cover;
};
