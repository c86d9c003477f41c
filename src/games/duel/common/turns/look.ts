import { ink, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { hand } from '../../../../art/figures/cast';
import { counter } from '../../../../art/panels/panels';
import { asBoard } from '../../../../art/scenery/behind';
import {
  assign,
  type Component,
  component,
  Figure,
  type FigureData,
  type FigurePart,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  type Pieces,
  type Props,
  pictureNode,
} from '../../../../engine';
import { clickInput } from '../../../../kits/input/clickInput';
import { playArea, ScreenLayout } from '../../../../kits/screen/playArea';
import { type Side, TurnSeats } from './TurnSeats';

export const sideTone = { player: tone.sky, ai: tone.berry } as const;
const toward = (side: Side) => (side === 'player' ? -1 : 1);

/** How much more room than the shortest screen this one has above the duel, and as much below. */
export const spareHeight = (): number => Math.max(0, (playArea().height - 1004) / 2);

/** A figure that stands with its feet on the node. */
export const figureNode = (name: string, data: FigureData, props: NodeProps = {}, auto = 'daiji'): Node =>
  node(name, { anchor: [0.5, 0], ...props }, [component(Figure, { data, auto })]);

/** Blue and red are left to the words, in which they tell whose turn it is. */
const cardOf = ({ base, lip }: Tones) => [
  rect(-162, -52, 324, 116, 34, lip),
  rect(-162, -58, 324, 116, 34, base),
  rect(-153, -50, 306, 100, 26, tone.paper.base),
];
const seatPicture = () => asBoard(drawing('duel seat', [-162, -58, 324, 122], () => cardOf(tone.off).join('')));

/** Lies over the card of the side whose turn it is. */
const glow = () =>
  drawing('duel seat glow', [-171, -67, 342, 140], () =>
    [rect(-171, -67, 342, 140, 43, white), ...cardOf(tone.sun)].join(''),
  );

/** A figure with the bubble in which it thinks. */
const thinker = 190;

/** On a tall screen the figure stands large behind its card and leaves all of it to the words; else it stands on it. */
class SeatLayout extends ScreenLayout {
  side: Side = 'player';

  fit(): void {
    const out = toward(this.side);
    const [figure, words] = [this.node.child('figure')!, this.node.first(Label)!.node];
    // The plaque lies above the bubble.
    const size = Math.min(1.5, (spareHeight() + 72) / thinker);
    const isLarge = size >= 0.85;
    const scale = isLarge ? size : 0.74;
    assign(figure, isLarge ? { x: 0, y: 26, zIndex: -1 } : { x: 108 * out, y: -44, zIndex: 1 });
    assign(figure, { scaleX: -scale * out, scaleY: scale });
    assign(words, isLarge ? { x: 0, scale: 1.4 } : { x: -42 * out, scale: 1.15 });
  }
}

const seat = (side: Side, who: FigureData, labelName: string): Node =>
  node(side, { x: 180 * toward(side) }, [
    component(SeatLayout, { side }),
    pictureNode('card', seatPicture()),
    pictureNode('glow', glow(), { active: false }),
    node(labelName, {}, [label('', 28, { lineHeight: 33 })]),
    figureNode('figure', who),
  ]);

/** Both sides, at the top of the play area. */
export const seats = (
  [player, ai]: readonly [FigureData, FigureData],
  props: Props<TurnSeats> & Pick<TurnSeats, 'verdicts'>,
  labels = ['playerLabel', 'aiLabel'],
  more?: Component,
): Node =>
  node('seats', { y: 425, zIndex: 25 }, [
    component(TurnSeats, props),
    more,
    seat('player', player, labels[0]),
    seat('ai', ai, labels[1]),
    pictureNode('verdict', counter(420, 84), { y: -117, active: false }, [node('words', {}, [label('', 42)])]),
  ]);

/** The hand with an arm so long that its end never shows. */
function armOf(side: Side): FigureData {
  const colour = sideTone[side];
  const short = hand({ colour });
  const picture = drawing(
    `duel arm ${side}`,
    [0, 0, 52, 600],
    () => rect(0, 0, 52, 600, 0, colour.base) + rect(40, 0, 12, 600, 0, colour.lip, faded(0.6)),
    0,
  );
  const arm: FigurePart = { name: 'arm', picture, x: 2, y: -300, pivotX: 0.5, pivotY: 1, parent: 'sleeve' };
  return { ...short, name: `duel-arm-${side}`, parts: [...short.parts, arm] };
}

/** A side's hand, which rests under its seat and reaches in from its edge of the screen. */
export const handNode = (name: string, side: Side, pieces: Pieces): Node =>
  node(name, { x: 262 * toward(side), y: 305, zIndex: 18 }, [
    node('arm', { angle: 96 * toward(side), scaleX: side === 'player' ? 1 : -1 }, [
      component(Figure, { data: armOf(side), auto: 'daiji' }),
    ]),
    pieces,
  ]);

/** A cloth with a stitched hem to play on, checked or plain. */
export const cloth = (width: number, height: number, name: ToneName, checked = true) =>
  asBoard(
    drawing(
      `duel cloth ${width}×${height} ${name} ${checked}`,
      [0, 0, width, height],
      () => {
        const { hi, base, lip } = tone[name];
        const stripes = (length: number, draw: (from: number, wide: number) => string) => {
          const count = 2 * Math.round(length / 130) + 1;
          const wide = (length - 52) / count;
          return Array.from({ length: (count - 1) / 2 }, (_, i) => draw(26 + (2 * i + 1) * wide, wide)).join('');
        };
        const pale = faded(checked ? 0.3 : 0.12);
        const stripe = checked ? hi : white;
        return [
          rect(0, 18, width, height, 46, ink, faded(0.14)),
          rect(0, 10, width, height, 46, lip),
          rect(0, 0, width, height, 46, base),
          line(
            `M46 13H${width - 46}M46 ${height - 13}H${width - 46}M13 46V${height - 46}M${width - 13} 46V${height - 46}`,
            white,
            4,
            'stroke-dasharray="14 14" opacity=".7"',
          ),
          rect(26, 26, width - 52, height - 52, 24, checked ? tone.paper.base : hi),
          stripes(width, (x, wide) => rect(x, 26, wide, height - 52, 0, stripe, pale)),
          stripes(height, (y, wide) => rect(26, y, width - 52, wide, 0, stripe, pale)),
        ].join('');
      },
      20,
    ),
  );

/** Keeps all touches from the board while it is active. */
export const touchInput = (): Node => assign(clickInput(), { name: 'touchInput', zIndex: 20 });
