/*
 * Builds an answer card: a node named after the choice's word that carries the button logic and
 * two ready-made faces. CardLayout shows the face that suits the screen and gives the node its
 * height, so nothing is redrawn when it fits. The card starts at scale 0.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../art/drawing/shapes';
import { key, keyBuild } from '../../../art/panels/keys';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import { ScreenLayout } from '../../../kits/screen/playArea';
import { thing } from '../common/scenes/pieces';
import { isTall } from '../common/scenes/TallOnly';
import { BBPButtonLogic } from './BBPButtonLogic';
import type { Choice } from './film';

const width = 336;
const heights = { low: 230, high: 346 } as const;

/** Tall screens have room for tall cards; all begin at the same height, below the players' feet. */
class CardLayout extends ScreenLayout {
  fit(): void {
    const shown = isTall() ? 'high' : 'low';
    this.node.height = heights[shown];
    // A high card moves down by (346 - 230) / 2 = 58, which leaves its top edge 115 above the
    // origin, just like a low one's.
    this.node.y = (heights.low - heights[shown]) / 2;
    // Faces are found by name, so their names must be the keys of heights.
    for (const face of this.node.children) face.active = face.name === shown;
  }
}

const field = (height: number, isFirst: boolean) =>
  drawing(`burnBrainProblem field ${height} ${isFirst}`, [0, 0, width - 36, height], () => {
    const { hi, base } = isFirst ? tone.sky : tone.pink;
    return (
      rect(0, 0, width - 36, height, 34, hi, faded(0.5)) +
      rect(0, 0.62 * height, width - 36, 0.38 * height, 34, base, faded(0.28)) +
      rect(22, 14, 70, 12, 6, white, faded(0.8))
    );
  });

function face(name: keyof typeof heights, { word, sign }: Choice, isFirst: boolean): Node {
  const height = heights[name];
  const [letters, size] = name === 'high' ? [52, 196] : [42, 128];
  // The 46 is shared out as 18 above the field, 10 between field and word, and 18 between word and
  // lip. A larger sign or word must fit into what this leaves.
  const inner = height - keyBuild(height).lip - letters - 46;
  const middle = height / 2 - 18 - inner / 2;
  return pictureNode(name, key(width, height, 'paper'), {}, [
    pictureNode('field', field(inner, isFirst), { y: middle }),
    thing(`answer ${name} ${word}`, sign, size, { y: middle }),
    node('word', { y: middle - inner / 2 - letters / 2 - 10 }, [label(word, letters, { color: ink })]),
  ]);
}

export const answerCard = (choice: Choice, isRight: boolean, isFirst: boolean, x: number): Node =>
  node(choice.word, { x, size: [width, heights.low], scale: 0 }, [
    component(BBPButtonLogic, { isRight }),
    component(CardLayout),
    face('low', choice, isFirst),
    face('high', choice, isFirst),
  ]);
