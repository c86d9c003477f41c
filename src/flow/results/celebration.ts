import { kinds, tone } from '../../art/drawing/palette';
import { picture } from '../../art/drawing/svg';
import { confetti, firework } from '../../art/figures/effects';
import { Component, component, Figure, node, Particles, stage } from '../../engine';
import { Definition, UIObject } from '../../gui';

/** Where rockets burst around the winners, how large, and in which colour. */
const bursts = [
  [-265, -140, 1, tone.sun],
  [271, -156, 1.1, tone.sky],
  [-297, 124, 0.7, tone.leaf],
  [309, 108, 0.75, tone.pink],
] as const;
/** Seconds between two volleys, and between the rockets of one. */
const [pause, follow] = [2.6, 0.2];

const papers = [0, 2, 3, 5, 6, 7].map((i) => {
  const { hi } = tone[kinds[i].tone];
  return picture(`slip-${hi}`, 20, 12, () => `<rect width="20" height="12" rx="3" fill="${hi}"/>`);
});

/** Volleys of fireworks, and slips of paper that sink between them. Its middle is that of the winners. */
export class Fireworks extends Component {
  private readonly rockets = bursts.map(([x, y, scale, colour]) =>
    node('rocket', { x, y: -y, scale }, [component(Figure, { data: firework(colour) })]),
  );
  private clock = 0;
  private due = 0;

  override onLoad(): void {
    const rain = {
      pictures: papers,
      count: 5,
      stream: true,
      life: [4, 6],
      speed: [60, 110],
      angle: -90,
      spread: 12,
      gravity: 12,
      area: [700, 40],
      turn: 120,
      opacity: [1, 0],
    } as const;
    this.node.add(node('paper', { y: 360 }, [component(Particles, { recipe: rain, auto: true })]));
    for (const rocket of this.rockets) this.node.add(rocket);
    this.node.add(node('slips', { y: 60, scale: 1.6 }, [component(Figure, { data: confetti })]));
  }
  override onEnable(): void {
    this.clock = -0.35;
    this.due = 0;
    this.node.child('slips')!.get(Figure)!.play('animation');
  }
  override update(dt: number): void {
    this.clock += dt;
    if (this.clock < this.due) return;
    const i = Math.round(this.due / follow) % bursts.length;
    this.rockets[i].angle = 360 * stage.randomLook();
    this.rockets[i].get(Figure)!.play('animation');
    this.due += follow;
    if (i < bursts.length - 1) return;
    this.clock = -pause;
    this.due = 0;
  }
}

class Celebration extends UIObject {
  override onConstruct(): void {
    this.node.addComponent(Fireworks);
  }
}

export const celebration = new Definition(Celebration, { dy: -127 });
