/*
 * Builds the sign-in prompt from the shared question window and handles its two keys. Neither key
 * closes the window here: login is handed to `huawei_Ad`, and exit to the host.
 */
import { component, prefab, type TouchEvent } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { callHost } from '../Ad/callHost';
import { huawei_Ad } from '../Ad/huawei_Ad';
import { Scene_Base } from '../base/Scene_Base';
import { question } from './question';

/** Stays until the player has signed in with the store. */
class Huawei_Login extends Scene_Base {
  override _sceneName = 'Huawei_Login';
  override _Arr_Btn_Name = ['btn_Login', 'btn_Exit'];

  override start(): void {
    this.init_Btn();
  }
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    // Without a host, or with one that has no `exit`, the exit key does nothing.
    if (name === 'btn_Login') huawei_Ad.Instance.login();
    else callHost(() => Ad_Mgr.Instance.Host?.exit?.());
  }
}

export const loginPrefab = prefab('Huawei_Login', () =>
  question(
    'Huawei_Login',
    '登录',
    '请登录华为账号',
    [
      ['btn_Exit', '退出'],
      ['btn_Login', '登录'],
    ],
    [component(Huawei_Login)],
  ),
);
