// Runs in the page, beside the program: opens any window with what it needs.
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { stage } from '../../src/engine';
import { names, samples } from '../windowSamples';

export * from './inside';
export { names };

export function show(name: (typeof names)[number]): void {
  UIWind.show(UIDef.Urls.UI[name], samples[name]);
  // Past its opening motion.
  stage.run(1.5);
}
export const hide = (name: (typeof names)[number]): void => UIWind.hide(UIDef.Urls.UI[name]);
