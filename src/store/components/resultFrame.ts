import { tone, white } from '../../art/drawing/palette';
import { crown } from '../../art/figures/accessories/crown';
import { cat } from '../../art/figures/cast/cat';
import { pig } from '../../art/figures/cast/pig';
import { goldStand, ribbon } from '../../art/panels/panels';
import { nightFall, paintRays } from '../../art/ui/windows';
import {
  assign,
  Component,
  component,
  ease,
  Figure,
  type FigureData,
  label,
  type Node,
  type NodeProps,
  node,
  type Pieces,
  pictureNode,
  sprite,
  textWidth,
  tween,
} from '../../engine';
import { Fireworks } from '../../flow/results/celebration';
import { cover } from './screen';

/** Comes to its place from `dy` beside it, when its screen opens. */
export class Arrival extends Component {
  dy = 0;
  seconds = 0.3;
  delay = 0;

  override onLoad(): void {
    const { node, dy, seconds, delay } = this;
    const { y, opacity } = node;
    assign(node, { y: y + dy, opacity: 0 });
    tween(node).delay(delay).to(0.1, { opacity }).start();
    tween(node).delay(delay).to(seconds, { y }, ease.backOut).start();
  }
}

/** Turns 12° a second. */
class Rays extends Component {
  override onLoad(): void {
    paintRays(this.node);
  }
  override update(dt: number): void {
    this.node.angle += 12 * dt;
  }
}

/** Who stands on the stand: `x` from its middle. */
interface Performer {
  figure: FigureData;
  x?: number;
  scale?: number;
}

const winners: readonly Performer[] = [
  { figure: cat, x: -107, scale: 1.77 },
  { figure: pig.with({ wears: [{ ...crown, y: 144 }] }), x: 71, scale: 2.38 },
];
const losers: readonly Performer[] = [{ figure: pig, scale: 2.5 }];

/** The ribbon on which a result stands. */
export function titleRibbon(title: string, won: boolean, props: NodeProps = {}) {
  const [letters, width] = [84, 390];
  const size = Math.min(letters, Math.floor((letters * width) / textWidth(title, letters)));
  const colour = won ? 'berry' : 'sky';
  return pictureNode('ribbon', ribbon(430, colour), props, [
    component(Arrival, { dy: 90, delay: 0.06 }),
    node('lbl_Title', { y: 14 }, [label(title, size, { color: white, cut: tone[colour].deep })]),
  ]);
}

/**
 * What the result scenes of the classic games share: night over the game, the ribbon with its title, and figures that
 * cheer or droop on their stand, before a prize if there is one. The scene adds what it tells and its keys, from 150 below the middle on.
 * A scene with several titles brings them itself; `standY` is for one that tells something above the stand.
 */
export const resultFrame = (
  title: string | Pieces,
  won: boolean,
  {
    cast = won ? winners : losers,
    prize,
    standY = -94,
  }: { cast?: readonly Performer[]; prize?: Node; standY?: number } = {},
): Pieces => [
  cover('ground'),
  // Larger than any screen: a small picture fades towards its edges when it is stretched.
  node('night', { size: [1250, 1900], opacity: 237 }, [sprite(nightFall())]),
  won && [node('rays', { y: 127 }, [component(Rays)]), node('fireworks', { y: 127 }, [component(Fireworks)])],
  typeof title === 'string' ? titleRibbon(title, won, { y: 454 }) : title,
  pictureNode('stand', goldStand(), { y: standY }),
  prize,
  node('cast', { y: standY + 9 }, [
    component(Arrival, { dy: -70, delay: 0.1, seconds: 0.34 }),
    cast.map(({ figure, x = 0, scale = 2.2 }) =>
      node('', { x, scale }, [component(Figure, { data: figure, auto: won ? 'shengli' : 'shibai' })]),
    ),
  ]),
];
