import { GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';

/** What the shared windows ask of the two merge games, which keep one board from run to run. */
export interface ComposeSystem {
  /** The running level; none before it has started. */
  readonly levelCom?: { startClear(): void };
  onClickSuper(): void;
  startSuper(): void;
  refreshSuperTime(): void;
  refreshClear(): void;
  restart(): void;
  recordHistory(): void;
  /** Takes the last move back, for a video. */
  resetRevertHistory(): void;
}

/** The games enter themselves when they load. */
export const composeSystems = new Map<GameTypeDef, ComposeSystem>();

export const isComposeGame = (kind = GamingData.curGameType): boolean =>
  kind === GameTypeDef.CoinCompose || kind === GameTypeDef.MjongCompose;
