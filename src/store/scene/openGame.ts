import { instantiate, stage } from '../../engine';
import { Res_Mgr } from '../mgr/Res_Mgr';

/** Puts the collection itself on the stage, under what lies there still. */
export function openGame(): void {
  stage.root.add(instantiate(Res_Mgr.Instance.Get_Preb('game')), 0);
}
