import { ink, tone, white } from '../../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../../art/drawing/shapes';
import {
  assign,
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Picture,
  pictureNode,
  stage,
} from '../../../../engine';
import { ScreenLayout } from '../../../../kits/screen/playArea';
import type { FinishedStackLogic } from '../../../../kits/stackSort/FinishedStackLogic';
import type { Filled } from '../../../../kits/stackSort/finishedPicture';
import { Customer } from './Customer';

const card = /*#__PURE__*/ drawing('sorting wish card', [-40, -38, 80, 76], () =>
  [
    rect(-38, -28, 76, 66, 18, ink, faded(0.2)),
    rect(-38, -34, 76, 66, 18, tone.paper.lip),
    rect(-38, -38, 76, 66, 18, white),
  ].join(''),
);

const feet = -662;

/** Between the keys; on a screen so tall that the keys end below their feet, above them. */
class BetweenKeys extends ScreenLayout {
  fit(): void {
    const { children } = this.node;
    const keysEnd = 140 - stage.height / 2;
    const pitch = Math.min(150, (keysEnd < feet - 8 ? 630 : 450) / children.length);
    // Their heads stay clear of the trays.
    const scale = Math.min(1.05, pitch / 108);
    for (const [i, one] of children.entries()) assign(one, { x: (i - (children.length - 1) / 2) * pitch, scale });
  }
}

/** A full stack by itself, its lowest item standing at (0, 0). */
const fullStack = ({ picture, foot, pitch, count }: Filled, item: Picture): Node =>
  node('order', {}, [
    pictureNode('holder', picture, { y: picture.height / 2 - foot }),
    Array.from({ length: count }, (_, i) => pictureNode('item', item, { y: pitch * (i + 0.5) })),
  ]);

/** One for each kind of the board, in the free strip below it. */
export function customers(
  logic: FinishedStackLogic,
  kinds: readonly number[],
  cast: readonly FigureData[],
  stack: Filled,
  itemOf: (kind: number) => Picture,
  isHungry: boolean,
): Node {
  return node('customers', {}, [
    component(BetweenKeys),
    kinds.map((kind, i) => {
      const figure = component(Figure, { data: cast[i % cast.length], auto: 'daiji' });
      const { width } = itemOf(kind);
      return node('customer', { y: feet }, [
        component(Customer, {
          logic,
          kind: String(kind),
          figure,
          isHungry,
          order: fullStack(stack, itemOf(kind)),
          height: stack.picture.height,
        }),
        node('figure', {}, [figure]),
        pictureNode('card', card, { y: 22 }, [pictureNode('wish', itemOf(kind), { y: 5, scale: 60 / width })]),
      ]);
    }),
  ]);
}
