import { tone } from '../../../art/drawing/palette';
import { Component, ease, Figure, Label, type Node, stopTweens, tween } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';

/** How a scene answers what the player does. It decides nothing. */
export class SceneEffects extends Component {
  showCode(isRight: boolean): void {
    const box = this.node.child('labelBox')!;
    box.first(Label)!.color = isRight ? tone.leaf.hi : tone.berry.base;
    if (isRight) {
      this.sparkle(box);
      return;
    }
    tween(box).to(0.05, { x: -12 }).to(0.1, { x: 12 }).to(0.05, { x: 0 }).repeat(2).start();
    for (const person of this.node.children)
      if (person.active && person.name.startsWith('ren')) person.get(Figure)?.play('shibai', true);
  }
  /** A card comes up before all others. */
  raise(card: Node): void {
    card.siblingIndex = card.parent!.children.length - 1;
    stopTweens(card);
    card.scale = 0.7;
    tween(card).to(0.16, { scale: 1 }, ease.backOut).start();
  }
  sparkle(at: Node): void {
    this.node.first(EffectPool)?.play(at.worldPlace);
  }
  /** Tells that there is more to a thing than one tap finds. */
  wobble(thing: Node): void {
    tween(thing).to(0.05, { angle: 1.5 }).to(0.08, { angle: -1.5 }).to(0.05, { angle: 0 }).start();
  }
}
