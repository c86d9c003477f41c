import { StorageDataMgr } from '../../core/save/StorageDataMgr';
import { SoundMgr } from '../../core/services/SoundMgr';

const storageKey = 'SoundSettings';

/** What the player wants to hear. It has a storage entry of its own, since it belongs to the device. */
export const SoundSettings = {
  init(): void {
    const stored = StorageDataMgr.getObject<Record<string, unknown>>(storageKey, { music: true, effects: true });
    SoundMgr.musicMuted = stored.music === false;
    SoundMgr.soundMuted = stored.effects === false;
  },
  set(which: 'musicMuted' | 'soundMuted', muted: boolean): void {
    SoundMgr[which] = muted;
    StorageDataMgr.setObject(storageKey, { music: !SoundMgr.musicMuted, effects: !SoundMgr.soundMuted });
  },
};
