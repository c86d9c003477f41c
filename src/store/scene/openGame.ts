import { instantiate, stage } from '../../engine';
import { Res_Mgr } from '../mgr/Res_Mgr';

const path = 'prefab/game';

/** The program as a whole; its entrance sets what it can do. */
export const program = {
  restart: (): void => {},
  /** Begins anew with this level; calls back when that can't be done now. */
  restartAt: (_kind: number, _level: number, onFail: () => void): void => onFail(),
};

export const isGameThere = (): boolean => Res_Mgr.Instance.Is_ResExist(path);

/** Puts the collection itself on the stage, under what lies there still. */
export function openGame(): void {
  stage.root.add(instantiate(Res_Mgr.Instance.Get_Preb('game')), 0);
}
