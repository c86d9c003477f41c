import { stage } from '../../engine';
import { GameUITipConfig } from './GameUITipConfig';

export const GameUITipUtil = {
  /** One of the texts, each with the same chance. */
  getGameUITipText: (): string => GameUITipConfig[Math.floor(GameUITipConfig.length * stage.randomLook())],
};
