import type { CardState } from '../../../../art/panels/cards';
import type { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import type { Picture, Point } from '../../../../engine';
import type { MergeGuide } from './MergeGuide';
import type { MergeRules } from './rules';

/** All by which the card game and the tile game differ. */
export interface MergeTwin {
  readonly kind: GameTypeDef;
  /** Begins the keys of its timers. */
  readonly key: 'poker' | 'mjong';
  /** Its field of the player's record. */
  readonly save: 'pokerHistory' | 'mjongHistory';
  readonly rules: MergeRules;
  readonly guide: typeof MergeGuide;
  /** A card of this value. */
  readonly face: (id: number, hidden: boolean) => Picture;
  /** The value as a goal, on the strip and on locked boards. */
  readonly goal: (id: number, state: CardState) => Picture;
  /** Lets the next goal float up where a board is still locked. */
  readonly showTip: (id: number) => void;
  /** Where the card in this place of a pile lies, from the board's middle. */
  readonly slot: (place: number) => Point;
  /** Where the light of a new card shines, from the board's middle. */
  readonly glow: Point;
  /** Face-down cards under a face-up one carry a question mark. */
  readonly marksHidden: boolean;
  /** Coming back, the boards are set out anew before the player's eyes. */
  readonly hasEntry: boolean;
  /** A round ends with a drink for the collection, which flies to its key; otherwise to the last goal. */
  readonly givesSnack: boolean;
  /** What it reports of the player's progress. */
  readonly reports: boolean;
  readonly sounds: {
    readonly deal: string;
    readonly putBack: string;
    readonly wash: string;
    readonly washed?: string;
  };
  /** Why a video is shown. */
  readonly reasons: {
    readonly slot: string;
    readonly slotKey: string;
    readonly wash: string;
    readonly revert: string;
  };
  /** Its keys on the display. */
  readonly keys: {
    readonly revert: 'btnRevert' | 'btnRevertM';
    readonly clear: 'btnClear' | 'btnClearM';
    readonly super: 'btnSuper' | 'btnSuperM';
  };
}
