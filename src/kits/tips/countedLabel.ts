import { Label, type Node } from '../../engine';
import { stillOf } from './stillOf';
import type { PieceMove } from './TipSteps';

/** Lets a label of the level say something else with a step: each of its texts is one more of the tip's pieces. */
export function countedLabel(pieces: Node[], first: Node): (text: string) => PieceMove[] {
  let shown = pieces.push(first) - 1;
  return (text) => {
    if (pieces[shown].first(Label)!.text === text) return [];
    const next = stillOf(first);
    next.first(Label)!.text = text;
    const old = shown;
    shown = pieces.push(next) - 1;
    return [
      { piece: old, to: { opacity: 0 } },
      { piece: shown, to: { opacity: 255 } },
    ];
  };
}
