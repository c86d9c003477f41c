/*
 * Reuses the inherited level logic with `OCZipperNode` as the kind of piece.
 */
import { ObserveChallengeGameLogic3 } from '../ObserveChallengeGameLogic3';
import { OCZipperNode } from './OCZipperNode';

/** A level of zippers. */
export class ObserveChallengeGameLogic4 extends ObserveChallengeGameLogic3 {
  protected override readonly pieceType = OCZipperNode;
}
