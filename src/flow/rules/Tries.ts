import { GamingData } from '../../core/app/GamingData';

const tries = new Map<string, number>();
const level = () => `${GamingData.curGameType} ${GamingData.curGameLevel}`;

/** How often each level was tried since the program started. A revive is a try too. */
export const Tries = {
  add(): void {
    tries.set(level(), (tries.get(level()) ?? 0) + 1);
  },
  get isFirst(): boolean {
    return tries.get(level()) === 1;
  },
};
