import type { AD_PLATFORM, AD_TYPE } from './Ad_Data_Base';
import { type AdCaller, type AdLayer, NoStoreLayer } from './Ad_Layer';

/** The one place that knows which store runs the program. */
export class Ad_Mgr {
  static readonly Instance = new Ad_Mgr();

  /** None in a browser. */
  Ad_Platform?: AD_PLATFORM;
  AD: AdLayer = new NoStoreLayer();

  Show_Ad(type: AD_TYPE, caller: AdCaller, reward: () => void): void {
    this.AD.Show_Ad(type, caller, reward);
  }
  /** The store's own banner or native ad for the screen that opens. */
  Show_My_Ad(flag?: boolean, type?: AD_TYPE, at?: number): void {
    this.AD.Show_My_Ad(flag, type, at);
  }
  /** Asks for the timed popup. Only quick-game builds of two stores have one, so here nothing shows. */
  Show_Box(): void {}
}
