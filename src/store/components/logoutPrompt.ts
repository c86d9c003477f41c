import { program } from '../../core/app/program';
import { component, device, memoryStorage, prefab, type TouchEvent } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { callHost } from '../Ad/callHost';
import { Scene_Base } from '../base/Scene_Base';
import { question } from './question';

/** All that the question promises. The progress goes first, since the store may end the program at once. */
function deleteAccount(): void {
  device.storage.clear();
  // The running program still holds the progress, and goes on saving until it ends.
  device.storage = memoryStorage();
  const host = Ad_Mgr.Instance.Host;
  callHost(() => host?.deleteAccount?.());
  if (host?.exit) callHost(() => host.exit?.(), program.restart);
  else program.restart();
}

/** Asks before the store deletes the player's account. */
class Huawei_Logout extends Scene_Base {
  override _sceneName = 'Huawei_Logout';
  override _Arr_Btn_Name = ['btn_Yes', 'btn_No'];

  override start(): void {
    this.init_Btn();
  }
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    this.close();
    if (name === 'btn_Yes') deleteAccount();
  }
}

export const logoutPrefab = prefab('Huawei_Logout', () =>
  question(
    'Huawei_Logout',
    '注销账号',
    '注销账号将清除用户信息、游戏进度并退出游戏，是否继续？',
    [
      ['btn_Yes', '继续'],
      ['btn_No', '取消'],
    ],
    [component(Huawei_Logout)],
  ),
);
