import { WaterCtrl } from '../common/water/WaterCtrl';

/** The pump's water; its drops stay in the tub. */
export class DRWaterCtrl extends WaterCtrl {}
