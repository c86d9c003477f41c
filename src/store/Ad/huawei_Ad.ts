/*
 * Shows one store's banners and its prompts for signing in and for deleting an account. After the
 * base's setup, init_Ad takes over the banner and logs in, and the host's answer decides whether
 * the sign-in prompt stands. The nodes, the banner and its time are kept on ad_Data, where the
 * prompt prefabs have to be set first, or prompt makes nothing.
 */
import { instantiate, type Node, type Prefab } from '../../engine';
import { centred } from '../components/centred';
import { Timer_Mgr } from '../mgr/Timer_Mgr';
import { Ad_Base, type HostBanner } from './Ad_Base';
import { Ad_Data_Base } from './Ad_Data_Base';
import { Ad_Mgr } from './Ad_Mgr';
import { callHost } from './callHost';

/** Banners are at least this far apart, in milliseconds. */
const bannerPause = 30000;

export class huawei_Ad_Data extends Ad_Data_Base {
  native_Id_Result = '';
  pos_Native_Id = '';
  override storage_key = 'huawei_Kelvasto_Fandrivel';
  storage_data = 'huawei_data';
  override Ad_ShowTime = '2025-01-01 19:00:00';
  Banner_Ad?: HostBanner;
  /** When the last banner was shown. */
  create_Banner_Time = 0;
  /** Asks before an account is deleted. */
  Logout_Prefab?: Prefab;
  Logout_Node?: Node;
  /** Asks a player who isn't signed in to do so. */
  Login_Prefab?: Prefab;
  Login_Node?: Node;
}

export class huawei_Ad extends Ad_Base<huawei_Ad_Data> {
  static readonly Instance = new huawei_Ad(new huawei_Ad_Data());
  override readonly ad_Data!: huawei_Ad_Data;

  override init_Ad(): void {
    super.init_Ad();
    this.ad_Data.Banner_Ad = this.Banner_Ad;
    this.login();
  }

  login(): void {
    const answer = (ok: boolean) => {
      const { ad_Data } = this;
      // The old prompt goes before the new answer is applied, so repeated refusals don't pile up
      // prompts.
      ad_Data.Login_Node?.destroy();
      ad_Data.Login_Node = ok ? undefined : prompt(ad_Data.Login_Prefab);
    };
    callHost(() => this.host?.login?.(answer));
  }

  override Show_Banner(): void {
    console.log('显示 Banner');
    const { ad_Data } = this;
    const { isShow_Ad, Check_Time, Is_Area } = Ad_Mgr.Instance;
    const now = Timer_Mgr.Instance.Now_Time;
    // Zero means that none was shown yet, so the first is due at once; after that 29 seconds are
    // too few and exactly 30 are enough.
    const isDue = !ad_Data.create_Banner_Time || now - ad_Data.create_Banner_Time >= bannerPause;
    if (!isShow_Ad || !ad_Data.banner_Id || !Check_Time || !Is_Area || !isDue || !ad_Data.Banner_Ad) return;
    callHost(() => {
      ad_Data.Banner_Ad?.show();
      // Noted after show has returned, so a banner that throws doesn't start the pause.
      ad_Data.create_Banner_Time = now;
    });
  }

  /** One prompt at a time. */
  Show_Logout(): void {
    console.log('显示注销帐号');
    const { ad_Data } = this;
    ad_Data.Logout_Node?.destroy();
    ad_Data.Logout_Node = prompt(ad_Data.Logout_Prefab);
  }
}

/** Lies over everything. */
function prompt(prefab?: Prefab): Node | undefined {
  if (!prefab) return undefined;
  const made = instantiate(prefab);
  made.zIndex = 9999;
  const { _Top_Node, _Cur_Node } = Ad_Mgr.Instance;
  if (_Top_Node) centred(made);
  // Without a top node the prompt goes into the current scene as it is; with neither, it is
  // returned without a parent.
  (_Top_Node ?? _Cur_Node)?.add(made);
  return made;
}
