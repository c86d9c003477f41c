import saw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import screwdriver from '~icons/fluent-emoji-flat/screwdriver?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { type Node, node, type Pieces, pictureNode } from '../../../engine';
import { fitBoard } from '../../../kits/screen/playArea';
import { apprentice } from '../common/plates/apprentice';

export const cabinet = { width: 702, height: 940, frame: 20 };
const { width, height, frame } = cabinet;
const paints: readonly ToneName[] = ['teal', 'sky', 'berry'];
const ornaments = Object.entries({ toolbox, 'potted-plant': plant, radio });
const tools = Object.entries({ hammer, wrench, 'carpentry-saw': saw, screwdriver });

/** A painted frame round a pegboard, which is pale so that every colour of nut stands out. */
const cabinetPicture = (paint: ToneName) =>
  drawing(`screwGroup cabinet ${paint}`, [0, 0, width, height], () => {
    const t = tone[paint];
    const inner = width - 2 * frame;
    const pegHoles = Array.from({ length: 14 * 19 }, (_, i) =>
      disc(52 + 46 * (i % 14), 60 + 46 * Math.floor(i / 14), 4, '#E6C999'),
    );
    return [
      rect(0, 0, width, height, 26, t.lip),
      rect(0, 0, width, height - 8, 26, t.base),
      line(`M26 6H${width - 26}`, t.hi, 5),
      rect(frame, frame, inner, height - 2 * frame, 12, '#FBE9C6'),
      ...pegHoles,
      rect(frame, frame, inner, 22, 11, ink, faded(0.1)),
    ].join('');
  });

/** Wider and deeper than any screen. */
const benchPicture = () =>
  drawing('screwGroup bench', [-550, 0, 1100, 460], () =>
    [
      rect(-550, 0, 1100, 460, 0, material.woodLip),
      rect(-550, 0, 1100, 62, 0, material.wood),
      rect(-550, 0, 1100, 36, 0, material.woodHi),
      rect(-550, 62, 1100, 12, 0, ink, faded(0.16)),
      ...[-606, -360, -114, 132, 378].map(
        (x) =>
          rect(x, 88, 228, 372, 16, material.wood) +
          rect(x + 59, 112, 110, 22, 11, tone.grey.lip) +
          rect(x + 67, 115, 94, 6, 3, white, faded(0.6)),
      ),
    ].join(''),
  );

/** The tools that hang in the upper `room` of the pegboard, where the posts leave enough of it. */
function toolRow(room: number): Pieces {
  if (room < 100) return [];
  const size = Math.min(150, Math.round(0.66 * room));
  const y = height / 2 - frame - room / 2 - 6;
  // Their pictures lie on a slant.
  return tools.map(([name, icon], i) =>
    pictureNode('tool', emoji(name, icon, size), { x: 152 * (i - 1.5), y, angle: -45 }),
  );
}

/** A cabinet on a workbench, with the apprentice on top. Its `content` fills so much of its height from below. */
export function workshop(number: number, filled: number, content: Node): Node {
  const [name, icon] = ornaments[number % ornaments.length];
  return node('cabinet', { size: [width, height] }, [
    fitBoard({ above: 280, below: 176, largest: 1, spareAbove: 0.55 }),
    pictureNode('bench', benchPicture(), { y: 20 - height / 2, anchor: [0.5, 1] }),
    apprentice(number, { x: -250, y: height / 2 - 4, scale: 1.1 }),
    pictureNode('ornament', emoji(name, icon, 116), { x: 250, y: height / 2 + 48 }),
    pictureNode('frame', cabinetPicture(paints[(number - 1) % paints.length])),
    toolRow(height - 2 * frame - filled),
    content,
  ]);
}
