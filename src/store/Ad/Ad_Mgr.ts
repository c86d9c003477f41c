import { instantiate, type Node, type Prefab, setApart, stage } from '../../engine';
import { centred } from '../components/centred';
import { Timer_Mgr } from '../mgr/Timer_Mgr';
import { Ad_Base, type AdCaller, type AdHost, type Area } from './Ad_Base';
import { AD_PLATFORM, type AD_TYPE, YUNYING } from './Ad_Data_Base';
import { boxRule } from './boxRules';
import { buildSettings } from './buildSettings';
import { callHost } from './callHost';
import { holidays } from './holidays';
import { huawei_Ad } from './huawei_Ad';
import { oppo_Ad } from './oppo_Ad';
import { vivo_Ad } from './vivo_Ad';
import { XiaoMi_Ad } from './XiaoMi_Ad';

export enum Orientation_TYPE {
  Landscape = 0,
  Portrait = 1,
}

/** Milliseconds from one box to the next. */
const boxPause = 120000;

const closedPlaces = '香港 澳门 台湾 广东 江苏 合肥 西安 南京 杭州 武汉 成都 北京 上海 重庆 厦门'.split(' ');

/** What the start-up hands over. */
export interface StorePrefabs {
  Prefab_PrivacyPolicy?: Prefab;
  Prefab_Box?: Prefab;
  Ad_Buttons?: Prefab;
  tellNoVideo?(): void;
}

/** The main menu, as far as the panel calls it. */
interface MainMenu {
  /** The title of the main line's tile, once it has begun. */
  readonly mainLineTitle?: string;
  onClickBtnStart(): void;
  onClickBtnGame1(gameType: number): void;
}

/** The live panel, as far as games read it. */
interface PanelHandler {
  /** When a button was last pressed, in milliseconds. */
  _Time: number;
}

interface PolicyHandler {
  init_Btn(flag: boolean): void;
}

/** "2025-05-01 19:00:00" in local time; NaN for anything else. */
function momentOf(text = ''): number {
  const [year, month, ...rest] = (text.match(/\d+/g) ?? []).map(Number);
  return rest.length === 4 ? new Date(year, month - 1, ...(rest as [number])).getTime() : Number.NaN;
}

/** The one place that knows which store runs the program. */
export class Ad_Mgr {
  static readonly Instance = new Ad_Mgr();

  /** None in a browser. */
  Ad_Platform?: AD_PLATFORM;
  YunYing?: YUNYING;
  /** The store's program around the page. */
  Host?: AdHost;
  AD?: Ad_Base;
  _Main?: StorePrefabs;
  _Prefab_PrivacyPolicy?: Prefab;
  _Prefab_Box?: Prefab;
  _Ad_Buttons?: Prefab;
  /** Parent of what lies over everything; set when the main menu shows. */
  _Top_Node?: Node;
  _Cur_Node?: Node;
  _Ad_Buttons_Node?: Node;
  _Ad_Buttons_Handler?: PanelHandler;
  _Game_Main_UI?: MainMenu;
  _PrivacyPolicy_Node?: Node;
  _Is_Show_Box = false;
  _Is_Can_Show_Box = false;
  _Box_Type = 1;
  is_Show_Custom_Interval = false;
  isShow_Ad = true;
  _Is_Selvo_Hei = buildSettings.box.selvo ?? false;
  _Drumaven_Type = buildSettings.box.drumaven ?? 0;
  _Is_Show_Box_Kastrel = buildSettings.box.kastrel ?? false;
  _Area_Data?: Area;
  _Area_CN_Code = '中国';
  private readonly none = new Ad_Base();
  private holidays: ReadonlySet<string> = new Set();
  private isRepeating = false;

  get Now_Time(): number {
    return Timer_Mgr.Instance.Now_Time;
  }
  get Drumaven_Type(): number {
    return this._Drumaven_Type;
  }
  get Is_Show_Box_Kastrel(): boolean {
    return this._Is_Show_Box_Kastrel;
  }
  /** A build that runs inside its store. */
  get Is_RPK(): boolean {
    return this.Ad_Platform?.endsWith('_RPK') ?? false;
  }
  get Check_Time(): boolean {
    return this.Now_Time >= momentOf(this.AD?.ad_Data?.Ad_ShowTime);
  }
  get Check_Hei_Time(): boolean {
    return this.Now_Time >= momentOf(this.AD?.ad_Data?.Ad_Hei_ShowTime);
  }
  get Is_Holiday(): boolean {
    const today = new Date(this.Now_Time);
    return this.holidays.has(`${today.getMonth() + 1}-${today.getDate()}`);
  }
  /** Some places see no box. */
  get Is_Area(): boolean {
    if (!this._Area_Data) return false;
    const [country, province, city] = (['country', 'province', 'city'] as const).map((key) =>
      this.Convert_Unicode_To_Str(this._Area_Data?.[key] ?? ''),
    );
    if (country !== this.Convert_Unicode_To_Str(this._Area_CN_Code)) return false;
    console.log('nei lu');
    return !closedPlaces.some((place) => province.includes(place) || city.includes(place));
  }

  /** Once at the start, when platform, operator and prefabs are set. */
  init_Ad(): void {
    this.is_Show_Custom_Interval = true;
    this.AD = this.layer();
    this._Prefab_PrivacyPolicy = this._Main?.Prefab_PrivacyPolicy;
    this._Prefab_Box = this._Main?.Prefab_Box;
    this._Ad_Buttons = this._Main?.Ad_Buttons;
    if (!this.Is_RPK) return;
    this._Is_Can_Show_Box = true;
    if (this.AD) {
      this.AD.host = this.Host;
      this.AD.onNoVideo = () => this._Main?.tellNoVideo?.();
    }
    this.get_Area();
    this.AD?.ad_Data?.set(buildSettings.ids);
    this.AD?.init_Ad();
    this.init_Holiday();
    this.refresh_Show_Box_Time();
  }
  init_Holiday(): void {
    this.holidays = holidays;
  }
  /** The next box may come at once. */
  refresh_Show_Box_Time(): void {
    this._Is_Show_Box = false;
  }
  get_Area(): void {
    const answer = (area: Area) => {
      if ([area?.country, area?.province, area?.city].every((part) => typeof part === 'string')) this._Area_Data = area;
    };
    callHost(() => this.Host?.locate?.(answer));
  }

  Show_Ad(type: AD_TYPE, caller: AdCaller, reward: () => void): void {
    (this.AD ?? this.none).Show_Ad(type, caller, reward);
  }
  /** The store's own banner or native ad for the screen that opens. */
  Show_My_Ad(flag?: boolean, type?: AD_TYPE | 0, at?: number): void {
    this.AD?.Show_My_Ad(flag, type || undefined, at);
  }

  /** Asks for the timed popup; most builds never show it. */
  Show_Box(): void {
    const { Ad_Platform, YunYing } = this;
    this._Box_Type = 1;
    const comesBack = YunYing === YUNYING.Halvek && Ad_Platform === AD_PLATFORM.VIVO_RPK;
    if (comesBack) this._Box_Type = 2;
    if (this.Is_RPK && boxRule(Ad_Platform, YunYing)(this)) this.openBox(comesBack);
  }

  /** `flag` true: to read; false: to agree or refuse. */
  Show_PrivacyPolicy(flag = true): void {
    if (!this._Prefab_PrivacyPolicy) return;
    const made = setApart(instantiate(this._Prefab_PrivacyPolicy));
    made.zIndex = 999;
    this._PrivacyPolicy_Node = made;
    if (this._Top_Node) centred(made);
    (this._Top_Node ?? this._Cur_Node)?.add(made);
    const policy = made.components.find((component) => 'init_Btn' in component);
    (policy as unknown as PolicyHandler | undefined)?.init_Btn(flag);
  }

  /** Lays a fresh panel over the main menu. */
  Add_Ad_Buttons(parent: Node | undefined = this._Top_Node): void {
    this._Ad_Buttons_Node?.destroy();
    this._Ad_Buttons_Node = undefined;
    if (!this._Ad_Buttons) return;
    const made = centred(instantiate(this._Ad_Buttons));
    made.zIndex = 999;
    this._Ad_Buttons_Node = made;
    parent?.add(made);
  }

  /** Turns "\u5e7f" into its character. */
  Convert_Unicode_To_Str(text: string): string {
    return text.replace(/\\u([\da-f]{4})/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)));
  }

  private layer(): Ad_Base | undefined {
    switch (this.Ad_Platform) {
      case AD_PLATFORM.OPPO_RPK:
        return oppo_Ad.Instance as Ad_Base;
      case AD_PLATFORM.VIVO_RPK:
        return vivo_Ad.Instance as Ad_Base;
      case AD_PLATFORM.HUAWEI_RPK:
        return huawei_Ad.Instance as Ad_Base;
      case AD_PLATFORM.XIAOMI_RPK:
        return XiaoMi_Ad.Instance as Ad_Base;
      default:
        return undefined;
    }
  }

  private openBox(comesBack: boolean): void {
    console.info('_Is_Can_Show_Box : ', this._Is_Can_Show_Box);
    console.info('_Is_Show_Box : ', this._Is_Show_Box);
    if (!this._Is_Can_Show_Box || this._Is_Show_Box || !this._Prefab_Box) return;
    this._Is_Show_Box = true;
    this._Is_Can_Show_Box = false;
    const box = instantiate(this._Prefab_Box);
    box.zIndex = 9999;
    this._Cur_Node?.add(box);
    if (!comesBack) stage.after(boxPause, () => this.arm(), stage.root);
    else if (!this.isRepeating) this.repeat();
  }

  private arm(): void {
    this._Is_Can_Show_Box = true;
  }

  /** One timer for the whole run, however many boxes it brings. */
  private repeat(): void {
    this.isRepeating = true;
    stage.after(
      boxPause,
      () => {
        this.arm();
        this.Show_Box();
        this.repeat();
      },
      stage.root,
    );
  }
}
