import { type ToneName, tone } from '../../art/drawing/palette';
import { at, drawing } from '../../art/drawing/shapes';
import { kindOf, kindSign } from '../../art/things/signs';
import { Component, component, type Node, node, type Picture, Sprite } from '../../engine';
import { cupSlots } from './cups';
import { slotHeight, type Water } from './Water';

const size = 30;

/** The sign of a liquid on its layers. */
const liquidSign = (name: ToneName): Picture =>
  drawing(`liquid sign ${name}`, [-size / 2, -size / 2, size, size], () => {
    const kind = kindOf(name);
    return at(0, 2, kindSign(kind, size, tone[name].lip)) + kindSign(kind, size);
  });

/** Signs on all full layers while the cup stands upright: not every eye can tell liquids by their colours. */
export class LayerSigns extends Component {
  water!: Water;
  signs: readonly Node[] = [];

  override update(): void {
    const { infos, skewAngle } = this.water;
    for (const [i, sign] of this.signs.entries()) {
      const layer = infos[i];
      sign.active = Math.abs(skewAngle) < 1 && layer !== undefined && layer.height >= slotHeight;
      if (sign.active) sign.get(Sprite)!.picture = liquidSign(layer.tone);
    }
  }
}

/** For a cup whose inside is so large. */
export function layerSigns(water: Water, width: number, height: number): Node {
  const scale = Math.min(0.5 * width, 0.7 * slotHeight * height) / size;
  const signs = Array.from({ length: cupSlots }, (_, i) =>
    node('sign', { y: (slotHeight * (i + 0.46) - 0.5) * height, scale, opacity: 225, active: false }, [
      component(Sprite, { fit: true }),
    ]),
  );
  return node('signs', {}, [component(LayerSigns, { water, signs }), signs]);
}
