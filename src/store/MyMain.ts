/*
 * Starts the game: it fills the ad manager with the build's settings and itself, then either asks
 * for consent to the privacy policy or goes straight to the loading screen. The ads are started
 * apart from that, by a callback given to GameData_Mgr, because they need prefabs that are fetched
 * by name. Both ask and load put their screens into the child node Scene.
 */
import { Component, component, device, instantiate, node, type Prefab, prefab, stage } from '../engine';
import { Ad_Mgr, type StorePrefabs } from './Ad/Ad_Mgr';
import { buildSettings, packageHost } from './Ad/buildSettings';
import { callHost } from './Ad/callHost';
import { huawei_Ad } from './Ad/huawei_Ad';
import { PrivacyPolicy, policyPrefab } from './components/PrivacyPolicy';
import { cover } from './components/screen';
import { GameData_Mgr } from './mgr/GameData_Mgr';
import { Res_Mgr } from './mgr/Res_Mgr';
import { UI_Mgr } from './mgr/UI_Mgr';
import { loadingPrefab } from './scene/Scene_Loading';
import { healthPrefab } from './scene/Scene_PrivacyPolicy_Health';

/**
 * Only the stored value '1' counts as consent; a missing entry leads to the question.
 */
const agreed = 'privacyAgreed';
const fetched = (name: string): Prefab => Res_Mgr.Instance.Get_Preb(name);

/** The first thing on the stage: holds the prefabs of the start, and shows the loading screen. */
export class MyMain extends Component implements StorePrefabs {
  readonly Prefab_Scene_PrivacyPolicy_Health = healthPrefab;
  readonly Prefab_Scene_Loading = loadingPrefab;
  readonly Prefab_PrivacyPolicy = policyPrefab;

  // These are there once everything has loaded.
  get Prefab_Box(): Prefab {
    return fetched('UI_Box');
  }
  get Ad_Buttons(): Prefab {
    return fetched('Ad_Buttons');
  }
  get Huawei_Login_Prefab(): Prefab {
    return fetched('Huawei_Login');
  }
  get Huawei_Logout_Prefab(): Prefab {
    return fetched('Huawei_Logout');
  }

  override start(): void {
    const manager = Ad_Mgr.Instance;
    // Values that were set before start win; the build's settings only fill the gaps.
    manager.Ad_Platform ??= buildSettings.platform;
    manager.YunYing ??= buildSettings.operator;
    if (manager.Ad_Platform) manager.Host ??= packageHost();
    manager._Main = this;
    manager._Cur_Node = this.node.child('Scene');
    // The prompts have to be on ad_Data before init_Ad, since the login it sets off may be
    // answered at once and then needs Login_Prefab. The getters are read in here and not earlier
    // because they fetch from Res_Mgr.
    GameData_Mgr.Instance.add(() => {
      const { ad_Data } = huawei_Ad.Instance;
      ad_Data.Login_Prefab = this.Huawei_Login_Prefab;
      ad_Data.Logout_Prefab = this.Huawei_Logout_Prefab;
      manager.init_Ad();
    });
    // Stores want the player's consent before anything else happens; a page in a browser has no ads.
    if (manager.Ad_Platform && device.storage.get(agreed) !== '1') this.ask();
    else this.load();
  }

  tellNoVideo(): void {
    UI_Mgr.Instance.Show_Toast('暂时没有视频，请稍后再试', this.node.child('Scene'));
  }

  private ask(): void {
    const scene = this.node.child('Scene')!;
    const ground = cover('bg', 'park');
    const policy = instantiate(policyPrefab);
    scene.add(ground);
    scene.add(policy);
    const handler = policy.get(PrivacyPolicy)!;
    handler.init_Btn(false);
    // Consent is stored before loading begins, so the next start skips the question. A refusal
    // stores nothing and asks the host to exit, so the question comes again next time.
    handler.onAnswer = (yes) => {
      if (yes) {
        device.storage.set(agreed, '1');
        ground.destroy();
        this.load();
      } else callHost(() => Ad_Mgr.Instance.Host?.exit?.());
    };
  }

  private load(): void {
    const loading = instantiate(loadingPrefab);
    // Hung on the loading screen first, so that both come onto the stage as one.
    loading.add(instantiate(healthPrefab));
    this.node.child('Scene')!.add(loading);
  }
}

/** The stage of the start. It lies above the collection, which comes later. */
export const mainPortrait = prefab('Main_Portrait', () =>
  node('Main_Portrait', { zIndex: 2000 }, [component(MyMain), node('Scene', stage.middle)]),
);
