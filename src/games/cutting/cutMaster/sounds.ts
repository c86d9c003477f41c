import { SoundMgr } from '../../../core/services/SoundMgr';

type Name = 'bgm' | 'qiege' | 'fang' | 'zhangqian';

/** This game's sounds lie beside its resources, not among them. */
export const pathOf = (name: Name) => `cutMaster/sound/${name}`;
export const play = (name: Name, loop = false) => SoundMgr.playSound(pathOf(name), loop, 'cutMaster');
export const stop = (name: Name) => SoundMgr.stopSoundByRes(pathOf(name));
