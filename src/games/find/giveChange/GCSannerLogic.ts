import { Component, stopTweens, tween } from '../../../engine';

/** The hand scanner; its first child is its head. */
export class GCSannerLogic extends Component {
  /** "kai" is all it knows: the beam flares up. */
  playAnimation(_name: 'kai'): void {
    const beam = this.node.child('beam')!;
    stopTweens(beam);
    tween(beam).to(0.08, { scale: 1.7, opacity: 255 }).to(0.4, { scale: 1, opacity: 150 }).start();
  }
}
