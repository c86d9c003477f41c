// Runs in the page, beside the program: keeps its short messages, which may be gone before anyone looks.
import { program } from '../../src/core/app/program';
import { CommonTipSystem } from '../../src/core/services/CommonTipSystem';

export * from './inside';
export { program };

export const said: string[] = [];
const { showCommonTip } = CommonTipSystem;
CommonTipSystem.showCommonTip = (...message) => {
  said.push(message[0]);
  showCommonTip(...message);
};
