/*
 * Plays a character's motions and chooses how a result is shown. playAnimation is the way in: it
 * drops unwanted requests, then plays the motion itself, a chain of motions, or the motion with a
 * partner placed beside the character. A chain takes precedence over the partner.
 */
import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { assign, Component, Figure, instantiate, type Prefab } from '../../../../engine';
import { playInTurn } from '../../../../kits/actors/playInTurn';
import { DLPConstant } from './DLPDef';

const { Pull, Win, Lose } = DLPConstant.SpineAni;

/** A character of the rope games, who may show a result by several motions in turn, or with a partner. */
export class DLPSpineObject extends Component {
  haveMoreWinAni = false;
  winAnis: readonly string[] = [];
  haveMoreLoseAni = false;
  loseAnis: readonly string[] = [];
  isValentineAni = false;
  valentineTarget?: Prefab;
  valentineTargetDis = 0;
  curAniName = '';
  private figure?: Figure;

  override onLoad(): void {
    this.figure = this.node.first(Figure);
  }

  playAnimation(name: string, loop: boolean): void {
    // Once the game is over, a late pull can't replace the result.
    if (GamingData.gameState === GameLogicState.GameOver && name === Pull) return;
    // Asking again for the running loop would restart it; a motion that isn't looped may be
    // repeated.
    if (name === this.curAniName && loop) return;
    this.curAniName = name;
    if (!this.figure) return;
    if (name === Win && this.haveMoreWinAni) this._playResultAni('winAnis');
    else if (name === Lose && this.haveMoreLoseAni) this._playResultAni('loseAnis');
    else {
      if (this.isValentineAni && (name === Win || name === Lose)) this.playValentineAni();
      this.figure.play(name, loop);
    }
  }

  /** A chain plays once in a level. */
  private _playResultAni(list: 'winAnis' | 'loseAnis'): void {
    playInTurn(this.figure!, this[list]);
    this[list] = [];
  }

  private playValentineAni(): void {
    const { node, valentineTarget } = this;
    if (!valentineTarget) return;
    // Facing right with a distance of 100, the character moves 50 left and the mirrored partner
    // stands 50 right of the old place.
    const half = (Math.sign(node.scaleX) * this.valentineTargetDis) / 2;
    const partner = assign(instantiate(valentineTarget), { x: node.x + half, y: node.y, scaleX: -node.scaleX });
    node.x -= half;
    node.parent!.add(partner, node.siblingIndex + 1);
  }
}
