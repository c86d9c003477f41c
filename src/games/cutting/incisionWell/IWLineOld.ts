import { IncisionLine } from '../../../kits/cutting/IncisionLine';

/** The dashed line with scissors at the finger. */
export class IWLineOld extends IncisionLine {
  protected override get markerName(): string {
    return 'shear1';
  }
}
