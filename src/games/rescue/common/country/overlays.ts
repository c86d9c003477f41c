import { glyph } from '../../../../art/drawing/glyphs';
import { night, white } from '../../../../art/drawing/palette';
import { drawing, rect } from '../../../../art/drawing/shapes';
import { toast } from '../../../../art/panels/panels';
import { label, type Node, node, pictureNode, textWidth } from '../../../../engine';
import { atEdge } from '../../../../kits/screen/playArea';

const shade = drawing('dimmer', [0, 0, 40, 40], () => rect(0, 0, 40, 40, 0, night), 0);

/** Darkens all that lies below it while a tool waits for its tap. */
export const dimmer = (name: string): Node => pictureNode(name, shade, { scale: 80, opacity: 175, active: false });

/** Says, above the tools' keys, what to tap. It is hidden until it is needed. */
export const toolHint = (name: string, text: string): Node =>
  pictureNode(name, toast(textWidth(text, 34) + 70, 64), { active: false, zIndex: 55 }, [
    atEdge('bottom', 182),
    node('text', {}, [label(text, 34, { color: white })]),
  ]);

/** Tells the aim in a game's first stage, whose display has no room for it. */
export const aimLine = (text: string): Node =>
  pictureNode('aim', toast(textWidth(text, 32) + 70, 60), {}, [
    atEdge('top', 214),
    node('text', {}, [label(text, 32, { color: white })]),
  ]);

/** Marks the spot at which a stage was lost. */
export const faultMark = (): Node => pictureNode('fault', glyph('wrong', 92), { active: false, zIndex: 6 });
