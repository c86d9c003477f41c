import { instantiate, stage } from '../../engine';
import { Res_Mgr } from '../mgr/Res_Mgr';

const path = 'prefab/game';

/** The program as a whole; its entrance sets what it can do. */
export const program = {
  restart: (): void => {},
  /** Begins anew with this level; calls back when that can't be done now. */
  restartAt: (_kind: number, _level: number, onFail: () => void): void => onFail(),
  /** The same with a key of the start panel, as if the player had just pressed it. */
  restartAtKey: (_name: string, onFail: () => void): void => onFail(),
  /** Called when the loading screen has given way to the first window. */
  settle: (): void => {},
  /** Until then the start has network and processor for itself: what the first window can do without waits for this. */
  settled: undefined as Promise<void> | undefined,
};

export const isGameThere = (): boolean => Res_Mgr.Instance.Is_ResExist(path);

/** Puts the collection itself on the stage, under what lies there still. */
export function openGame(): void {
  stage.root.add(instantiate(Res_Mgr.Instance.Get_Preb('game')), 0);
}
