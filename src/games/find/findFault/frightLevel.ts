/*
 * Builds the node tree of a fright board: the rules and pieces of a common scene, followed by one
 * note for each target. The notes start at scale 0, each with its text handed to ShowDialog, an
 * empty label and a round close key.
 */
import { glyph } from '../../../art/drawing/glyphs';
import { roundKey } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import { sceneParts, spotName } from '../common/faults/sceneLevel';
import { FindFaultGameLogic2 } from './FindFaultGameLogic2';
import { closeAt, closeSize, type FrightLevel, noteOf, noteSize } from './frights';
import { ShowDialog } from './ShowDialog';

export function frightLevel(level: FrightLevel): Node {
  const { rules, pieces } = sceneParts(level);
  // Targets and notes run in parallel: for each i, notes[i] is the place, spotName(i) the name and
  // targets[i] the source of the text.
  const notes = level.notes.map(([x, y], i) =>
    pictureNode(spotName(i), plaque(noteSize.width, noteSize.height, 26), { x, y, scale: 0 }, [
      component(ShowDialog, { text: noteOf(level.targets[i]) }),
      node('txtLabel', { x: -8 }, [label('', 29, { strong: false })]),
      node('close', { x: closeAt[0], y: closeAt[1], size: [closeSize, closeSize] }, [
        pictureNode('key', roundKey('berry', 'up', 52)),
        pictureNode('cross', glyph('close', 30, '#FFFFFF'), { y: 4 }),
      ]),
    ]),
  );
  return node('frights', {}, [component(FindFaultGameLogic2, rules), pieces, node('dialogNode', {}, notes)]);
}
