import { GamingUICoin } from '../../flow/GamingUICoin';
import type { Com } from '../../gui';

type Keys = Partial<Record<string, Com>>;

/** The keys of the display over the merge games, while it is shown. */
export const displayKeys = (): Keys =>
  ((GamingUICoin as unknown as { Inst?: { ui: Keys } | null }).Inst?.ui ?? {}) as Keys;

/** Whether a key can be used. */
export function enableKey(key: Com | undefined, isOn: boolean): void {
  if (!key) return;
  key.grayed = !isOn;
  key.touchable = isOn;
}
