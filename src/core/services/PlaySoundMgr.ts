import { GamingData } from '../app/GamingData';
import { SoundMgr } from './SoundMgr';

/** Where a sound of the running game lies. */
function place(name: string): [path: string, bundle: string] {
  const { bundle, folder } = GamingData.curGameLevelConfig;
  return [`${folder}/res/sound/${name}`, bundle || folder || 'games'];
}

/** Sounds of the running game. Stopped by name, they go by their whole path. */
export const PlaySoundMgr = {
  playSound(name: string, loop = false): number | undefined {
    const [path, bundle] = place(name);
    return SoundMgr.playSound(path, loop, bundle);
  },
  playMusic(name: string, loop = true): void {
    const [path, bundle] = place(name);
    SoundMgr.playMusic(path, loop, bundle);
  },
};
