import { stage } from '../../engine';
import type { AD_TYPE } from './Ad_Data_Base';

/** Whoever asks for a video also keeps the reward under this name; a store may call either. */
export interface AdCaller {
  ocCallBack?: () => void;
}

/** How one store plays its ads. */
export interface AdLayer {
  Show_Ad(type: AD_TYPE, caller: AdCaller, reward: () => void): void;
  Show_My_Ad(flag?: boolean, type?: AD_TYPE, at?: number): void;
}

/** A build without a store has no ads: the reward comes with the next frame, once for the latest request. */
export class NoStoreLayer implements AdLayer {
  private latest = 0;

  Show_Ad(_type: AD_TYPE, _caller: AdCaller, reward: () => void): void {
    const request = ++this.latest;
    stage.answer(() => {
      if (request === this.latest) reward();
    });
  }
  Show_My_Ad(): void {}
}
