/*
 * Gives a battery its picture by mapping its type through kindOfBattery to a drawn cell.
 */
import { Component, Sprite } from '../../../engine';
import { cell } from './art';
import { type BatteryType, kindOfBattery } from './LightBulbUtil';

export class BatteryItemLogic extends Component {
  initBatteryNode(type: BatteryType): void {
    this.node.get(Sprite)!.picture = cell(kindOfBattery[type]);
  }
}
