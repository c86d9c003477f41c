import { GamingData } from '../app/GamingData';

/** Shared sounds, and where the running game keeps its assets. */
export const ResDef = {
  soundRes: {
    effect: {
      btnClickSound: 'click',
      win: 'complete',
      fail: 'error',
      victory: 'victory',
      changeScene: 'changeScene',
    },
    music: { groundbgm: 'groundbgm' },
  },
  get gameResRoot(): string {
    const { folder } = GamingData.curGameLevelConfig;
    return `${folder}://${folder}/res/`;
  },
};
