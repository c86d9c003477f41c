import { type Node, node } from '../../engine';
import { notYet } from './notYet';

/** Takes all touches of a level while it is active, and answers them. */
export const clickInput = (name = 'clickInput'): Node => {
  const cover = node(name, { size: [2000, 3000], active: false });
  cover.on('start', ({ location }) => notYet(location), cover);
  return cover;
};
