import { ink, tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import { component, device, label, memoryStorage, node, pictureNode, prefab, type TouchEvent } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { Scene_Base } from '../base/Scene_Base';
import { program } from '../scene/openGame';
import { titledKey } from './keys';
import { veil } from './screen';

/** All that the question promises. The progress goes first, since the store may end the program at once. */
function deleteAccount(): void {
  device.storage.clear();
  // The running program still holds the progress, and goes on saving until it ends.
  device.storage = memoryStorage();
  const host = Ad_Mgr.Instance.Host;
  host?.deleteAccount?.();
  if (host?.exit) host.exit();
  else program.restart();
}

/** Asks before the store deletes the player's account. */
class Huawei_Logout extends Scene_Base {
  _sceneName = 'Huawei_Logout';
  _Arr_Btn_Name = ['btn_Yes', 'btn_No'];

  start(): void {
    this.init_Btn();
  }
  on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    this.close();
    if (name === 'btn_Yes') deleteAccount();
  }
}

const [width, height] = [622, 520];
const question = '注销账号将清除用户信息、游戏进度并退出游戏，是否继续？';

export const logoutPrefab = prefab('Huawei_Logout', () =>
  node('Huawei_Logout', {}, [
    component(Huawei_Logout),
    veil(),
    pictureNode('frame', windowFrame(width, height)),
    node('title', { y: height / 2 - 62 }, [label('注销账号', 56, { color: white, cut: tone.sky.deep })]),
    node('lbl', { y: 20 }, [label(question, 32, { color: ink, strong: false, wrap: 500, lineHeight: 50 })]),
    titledKey('btn_Yes', '继续', { w: 230, h: 112, tone: 'paper' }, { x: -135, y: 100 - height / 2 }),
    titledKey('btn_No', '取消', { w: 230, h: 112, tone: 'leaf' }, { x: 135, y: 100 - height / 2 }),
  ]),
);
