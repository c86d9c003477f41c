import { component, Figure, type FigureData, type Node, node, stage } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { ScreenLayout } from '../../../kits/screen/playArea';

/** What the keys take of the screen, how high the figure is, and how much of it looks over them. */
const [keys, height, shown] = [140, 240, 160];

/** Is only there where the board leaves room for a head. */
class OverKeys extends ScreenLayout {
  board!: Node;

  fit(): void {
    const { board, node } = this;
    const edge = keys - stage.height / 2;
    node.y = edge + shown - height;
    node.opacity = board.y - (board.scaleY * board.height) / 2 - edge > shown + 24 ? 255 : 0;
  }
}

/** Looks over the keys and cares how the stage ends. */
export const fan = (data: FigureData, board: Node): Node =>
  node('fan', { scale: height / data.height }, [
    component(OverKeys, { board }),
    component(Figure, { data, auto: 'daiji' }),
    component(Onlooker),
  ]);
