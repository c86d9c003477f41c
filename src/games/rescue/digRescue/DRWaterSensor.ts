/*
 * Sets winData to true on the shared water sensor.
 */
import { WaterSensor } from '../common/water/WaterSensor';

export class DRWaterSensor extends WaterSensor {
  protected readonly winData = true;
}
