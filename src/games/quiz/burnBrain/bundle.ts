import { gameBundle } from '../../../kits/gameBundle';
import { burnBrainLevel, burnBrainWords } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { burnBrainTip } from './tip';

/** Chases, cups and other riddles for the head. */
export default gameBundle({
  folder: 'burnBrain',
  levels,
  level: burnBrainLevel,
  texts,
  tips: burnBrainTip,
  words: burnBrainWords,
});
