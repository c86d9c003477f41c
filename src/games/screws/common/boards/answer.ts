import { tone, white } from '../../../../art/drawing/palette';
import { drawing, rect } from '../../../../art/drawing/shapes';
import { label, type Node, node, pictureNode } from '../../../../engine';
import { stillOf } from '../../../../kits/tips/stillOf';
import { readMove, type ScrewBoard } from './board';

function tag(text: string, colour: 'sky' | 'leaf', x: number, y: number, width = 26 + 18 * text.length): Node {
  const face = drawing(
    `screw tag ${colour} ${width}`,
    [0, 0, width, 46],
    () => rect(0, 0, width, 46, 23, white) + rect(3, 3, width - 6, 40, 20, tone[colour].lip),
  );
  return pictureNode('tag', face, { x, y }, [node('text', {}, [label(text, 32, { color: white })])]);
}

/** The board as it began; each hole tells in which moves a screw leaves it (blue) and in which one arrives (green). */
export function answerPicture(level: Node, { holes, solution }: ScrewBoard): Node {
  const moves = solution.filter((move) => typeof move === 'string').map(readMove);
  const tags = holes.flatMap(([x, y], hole) => {
    const [out, into] = [0, 1].map((end) =>
      moves
        .flatMap((move, i) => (move[end] === hole ? [move.length > 1 ? `${i + 1}` : `${i + 1}:点6下`] : []))
        .join(','),
    );
    return [
      out && tag(out, 'sky', x, y + (into ? 22 : 0), out.includes(':') ? 170 : undefined),
      into && tag(into, 'leaf', x, y - (out ? 22 : 0)),
    ];
  });
  return node('tip', {}, [
    node('view', { y: 400, scale: 0.75 }, [
      Object.assign(stillOf(level.child('levelNode')!), { y: 0 }),
      tags.filter((one) => one !== ''),
    ]),
    tag('第几步拧出', 'sky', -120, 24, 210),
    tag('第几步拧入', 'leaf', 120, 24, 210),
  ]);
}
