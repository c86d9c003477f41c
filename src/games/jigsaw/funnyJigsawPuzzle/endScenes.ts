/*
 * Plays the end scenes, one class to a story, once the board has been filled. startAction chains
 * tweens on the walker, changes motions in the calls between them and ends with onGameOver(true),
 * which reports the win. Distances are fixed numbers or come from the goal's place, so they depend
 * on the starting places in level.ts.
 */
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { ease, Figure, type Node, type Point, tween } from '../../../engine';
import { FunnyJigsawPuzzleGameLogic } from './FunnyJigsawPuzzleGameLogic';

const play = (who: Node, motion: string, loops = true) => who.first(Figure)!.play(motion, loops);
/**
 * The pace goes to the first child, the node with the figure, and not to the node that the tweens
 * move. At pace 1 the override is removed.
 */
const setPace = (who: Node, pace: number) => {
  who.children[0].timeScale = pace === 1 ? undefined : pace;
};

/** Four steps of a staircase, a little slower than one walks. */
function hops(who: Node, lift: number, step: Point) {
  setPace(who, 0.9);
  // This tween starts at once and runs alongside; the one returned is still to be extended and
  // started by the caller.
  tween(who)
    .delay(0.2)
    .call(() => play(who, 'yidong'))
    .start();
  return tween(who).then(tween(who).by(0.1, { y: lift }).by(0.4, step).delay(0.2).repeat(4));
}

/** The uncle comes down the stairs. */
export class FJPGameLogic1 extends FunnyJigsawPuzzleGameLogic {
  @autoFindNode('walker') bigUncle!: Node;

  protected startAction(): void {
    const { bigUncle } = this;
    // Four hops add 340 to x and 4 × (10 − 90) = −320 to y, from −145, 151 to 195, −169, so the
    // last stretch is level.
    hops(bigUncle, 10, { x: 85, y: -90 })
      .to(0.3, { x: 279, y: -169 })
      .call(() => {
        setPace(bigUncle, 1);
        play(bigUncle, 'shengli');
        this.onGameOver(true);
      })
      .start();
  }
}

/** The cowherd crosses the magpies' bridge to the weaver. */
export class FJPGameLogic2 extends FunnyJigsawPuzzleGameLogic {
  @autoFindNode('walker') boyNode!: Node;
  @autoFindNode('goal') girlNode!: Node;

  protected startAction(): void {
    const { boyNode, girlNode } = this;
    play(boyNode, 'yidong');
    tween(boyNode)
      .to(1, { x: girlNode.x - 100 })
      .call(() => {
        for (const who of [boyNode, girlNode]) play(who, 'shengli');
        this.onGameOver(true);
      })
      .start();
  }
}

/** The astronaut climbs up to the rocket. */
export class FJPGameLogic3 extends FunnyJigsawPuzzleGameLogic {
  @autoFindNode('walker') brelNode!: Node;
  @autoFindNode('goal') hjNode!: Node;

  protected startAction(): void {
    const { brelNode, hjNode } = this;
    // A hop rises 5 + 75 = 80, one cell, so four lead from −270, −167 to 70, 153, the height of
    // the right bank.
    hops(brelNode, 5, { x: 85, y: 75 })
      .call(() => {
        setPace(brelNode, 1);
        play(brelNode, 'shengli', false);
      })
      .to(0.3, { x: 150, y: 153 })
      .call(() => {
        play(hjNode, 'shengli', false);
        this.onGameOver(true);
      })
      .start();
  }
}

/** The chick runs over the new bridge to the hen. */
export class FJPGameLogic4 extends FunnyJigsawPuzzleGameLogic {
  @autoFindNode('walker') chick!: Node;
  @autoFindNode('goal') hen!: Node;

  protected startAction(): void {
    const { chick, hen } = this;
    // Ten strides end 80 short of the hen: (284 − 80 + 288) / 10 = 49.2 each. The rise and fall of
    // 34 cancel out.
    const stride = (hen.x - 80 - chick.x) / 10;
    play(chick, 'yidong');
    tween(chick)
      .then(tween(chick).by(0.16, { x: stride, y: 34 }).by(0.16, { x: stride, y: -34 }).repeat(5))
      .call(() => {
        for (const who of [chick, hen]) play(who, 'shengli');
        this.onGameOver(true);
      })
      .start();
  }
}

/** The cat jumps from its rock aboard the boat, which sails off. */
export class FJPGameLogic5 extends FunnyJigsawPuzzleGameLogic {
  @autoFindNode('walker') sailor!: Node;

  protected startAction(): void {
    const { sailor, showSpr } = this;
    // Boat and sailor get the same motion, begun as the jump ends, so that the sailor keeps its
    // place on deck.
    const sail = (who: Node) => tween(who).by(0.5, { x: 12, y: 10 }).by(0.5, { x: 14, y: -10 });
    play(sailor, 'yidong');
    tween(sailor)
      .by(0.25, { x: 60, y: 80 }, ease.quadOut)
      .by(0.3, { x: 60, y: -120 }, ease.quadIn)
      .call(() => {
        play(sailor, 'shengli');
        sail(showSpr).start();
      })
      .then(sail(sailor))
      .call(() => this.onGameOver(true))
      .start();
  }
}
