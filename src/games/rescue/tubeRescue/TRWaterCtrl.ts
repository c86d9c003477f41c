/*
 * Lets the sensor count a drop before the drop is removed; without isHideWater it is counted and
 * left in place.
 */
import { WaterCtrl } from '../common/water/WaterCtrl';
import type { WaterSensor } from '../common/water/WaterSensor';

export class TRWaterCtrl extends WaterCtrl {
  /** Drops vanish as they reach the sensor. */
  isHideWater = false;

  protected override feed(sensor: WaterSensor, id: number): void {
    sensor.updatePercent(id, this.isHideWater);
    if (this.isHideWater) this._particles.remove(id);
  }
}
