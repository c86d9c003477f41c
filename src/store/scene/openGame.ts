import { instantiate, stage } from '../../engine';
import { Res_Mgr } from '../mgr/Res_Mgr';

const path = 'prefab/game';

export const isGameThere = (): boolean => Res_Mgr.Instance.Is_ResExist(path);

/** Puts the collection itself on the stage, under what lies there still. */
export function openGame(): void {
  stage.root.add(instantiate(Res_Mgr.Instance.Get_Preb('game')), 0);
}
