/*
 * A water sensor whose data for a win carries a true result.
 */
import { WaterSensor } from '../common/water/WaterSensor';

export class TRWaterSensor extends WaterSensor {
  protected readonly winData = { result: true };
}
