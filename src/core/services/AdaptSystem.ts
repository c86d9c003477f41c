import { stage } from '../../engine';

const design = { width: 750, height: 1334 };

/** How much a full-screen picture must grow to cover the screen. */
export class AdaptSystem {
  private static scale = 1;

  static init(): void {
    AdaptSystem.measure();
    stage.on('resize', AdaptSystem.measure, AdaptSystem);
  }
  static get defaultScale(): number {
    return AdaptSystem.scale;
  }
  /** The growth of a picture that already fits. */
  static getRealScale(width: number, height: number): number {
    const [across, down] = [stage.width / width, stage.height / height];
    return Math.max(across, down) / Math.min(across, down);
  }

  private static readonly measure = () => {
    AdaptSystem.scale = AdaptSystem.getRealScale(design.width, design.height);
  };
}
