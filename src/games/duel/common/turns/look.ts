import { hand } from '../../../../art/cast';
import { ink, type ToneName, tone, white } from '../../../../art/palette';
import { drawing, faded, line, rect } from '../../../../art/shapes';
import {
  type Component,
  component,
  Figure,
  type FigureData,
  type FigurePart,
  label,
  type Node,
  type NodeProps,
  node,
  type Pieces,
  type Props,
  pictureNode,
} from '../../../../engine';
import { clickInput } from '../../../../kits/input/clickInput';
import { type Side, TurnSeats } from './TurnSeats';

export const sideTone = { player: tone.sky, ai: tone.berry } as const;
const toward = (side: Side) => (side === 'player' ? -1 : 1);

/** A figure that stands with its feet on the node. */
export const figureNode = (name: string, data: FigureData, props: NodeProps = {}, auto = 'daiji'): Node =>
  node(name, { anchor: [0.5, 0], ...props }, [component(Figure, { data, auto })]);

const seatPicture = (side: Side) =>
  drawing(`duel seat ${side}`, [-168, -52, 336, 104], () => {
    const { base, lip, hi } = sideTone[side];
    return [
      rect(-168, -46, 336, 106, 34, lip),
      rect(-168, -52, 336, 104, 34, base),
      rect(side === 'player' ? -158 : 78, -42, 80, 84, 26, hi),
      rect(side === 'player' ? -68 : -160, -44, 228, 88, 27, tone.paper.base),
    ].join('');
  });

const glow = () =>
  drawing('duel seat glow', [-177, -65, 354, 130], () =>
    rect(-177, -61, 354, 130, 43, tone.sun.hi, `stroke="${white}" stroke-width="4"`),
  );

const seat = (side: Side, who: FigureData, labelName: string): Node =>
  node(side, { x: 182 * toward(side) }, [
    pictureNode('glow', glow(), { active: false }),
    pictureNode('card', seatPicture(side)),
    node(labelName, { x: -46 * toward(side) }, [label('', 28, { lineHeight: 36 })]),
    figureNode('figure', who, { x: 118 * toward(side), y: -42, scaleX: -0.76 * toward(side), scaleY: 0.76 }),
  ]);

/** Both sides, at the top of the play area. */
export const seats = (
  [player, ai]: readonly [FigureData, FigureData],
  props: Props<TurnSeats> = {},
  labels = ['playerLabel', 'aiLabel'],
  more?: Component,
): Node =>
  node('seats', { y: 425, zIndex: 25 }, [
    component(TurnSeats, props),
    more,
    seat('player', player, labels[0]),
    seat('ai', ai, labels[1]),
  ]);

/** The hand with an arm so long that its end never shows. */
export function armOf(side: Side): FigureData {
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
  );

/** Keeps all touches from the board while it is active. */
export const touchInput = (): Node => Object.assign(clickInput(), { name: 'touchInput', zIndex: 20 });
