/*
 * Builds an opening screen with an age mark pinned near the top left and the health advice near
 * the bottom, above a registration text whose measured height decides where the whole panel
 * stands.
 */
import { ink, tone, white } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { component, label, node, pictureNode, prefab } from '../../engine';
import { buildSettings } from '../Ad/buildSettings';
import { ageMark } from '../art/logo';
import { Scene_Base } from '../base/Scene_Base';
import { Pin } from '../components/screen';

const advice = [
  '《健康游戏忠告》',
  '抵制不良游戏，拒绝盗版游戏。',
  '注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。',
  '合理安排时间，享受健康生活。',
].join('\n');

/** The advice that every game shows at its start. */
export class Scene_PrivacyPolicy_Health extends Scene_Base {
  override _sceneName = 'Scene_PrivacyPolicy_Health';
}

export const healthPrefab = prefab('Scene_PrivacyPolicy_Health', () => {
  const registration = node('lbl_V', {}, [
    label(buildSettings.registration, 24, { color: white, cut: tone.leaf.deep, wrap: 690 }),
  ]);
  // Keeps the upper edge of the text at -133, just under the plaque, which ends at -120: a text 60
  // high gets y -163 and reaches down to -193. The pin's bottom distance grows by the same height,
  // so more lines lift the panel instead of running off the screen.
  registration.y = -133 - registration.height / 2;
  return node('Scene_PrivacyPolicy_Health', {}, [
    component(Scene_PrivacyPolicy_Health),
    node('age', {}, [
      component(Pin, { top: 86, left: 80 }),
      pictureNode('age_16', ageMark(), {}, [
        node('', { y: -37 }, [label('适龄提示', 26, { color: white, cut: tone.sky.deep })]),
      ]),
    ]),
    node('healthInfo', {}, [
      component(Pin, { bottom: 142 + registration.height }),
      pictureNode('health', plaque(560, 240, 46)),
      node('lbl', {}, [label(advice, 28, { color: ink, strong: false, lineHeight: 42 })]),
      registration,
    ]),
  ]);
});
