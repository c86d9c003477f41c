import { GamingUICoin } from '../../../../flow/windows/GamingUICoin';
import type { Com } from '../../../../gui';

/** The keys of the display over the merge games; none while it is not shown. */
export const displayKeys = (): Partial<GamingUICoin['ui']> => GamingUICoin.Inst?.ui ?? {};

/** Whether a key can be used. */
export function enableKey(key: Com | undefined, isOn: boolean): void {
  if (!key) return;
  key.grayed = !isOn;
  key.touchable = isOn;
}
