/*
 * Builds the `sound` table of clips, each under its own name. `Bgm` is split off first because
 * `music` makes it, not `effect`.
 */
import { music } from '../../art/music/music';
import { effect } from '../../art/sound/sounds';
import type { BundleContent, Clip } from '../../engine';
import { My_Data } from '../data/My_Data';

const { Bgm, ...effects } = My_Data.Sound;

/** The sounds that the classic games share. */
export default {
  sound: {
    ...(Object.fromEntries(Object.values(effects).map((name) => [name, effect(name)])) as Record<string, Clip>),
    [Bgm]: music('calm', 'classic'),
  },
} satisfies BundleContent;
