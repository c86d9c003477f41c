/*
 * Switches the engine's shared physics on or off as a whole.
 */
import { physics } from '../../../engine/physics';

export const QWUtil = {
  setPhysicalMgrEnable(flag: boolean): void {
    physics.enabled = flag;
  },
};
