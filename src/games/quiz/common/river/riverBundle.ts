import type { LevelWords } from '../../../../core/catalogue/levelRecords';
import { gameBundle } from '../../../../kits/gameBundle';
import { riverLevel } from './level';
import type { RiverLevel } from './RCDef';
import { crossingsTip } from './tip';
import { riverWords } from './words';

/** The bundle of a game of river crossings. */
export const riverBundle = (folder: string, levels: unknown, texts: LevelWords<RiverLevel>) =>
  gameBundle({
    folder,
    levels,
    level: riverLevel,
    texts,
    tips: crossingsTip,
    words: riverWords,
  });
