/*
 * Shows the steps left and, for each kind ordered, how many are still missing. The orders function
 * builds the nodes from levelTarget, one widget for each target and named by its item id. The game
 * logic then calls showSteps and refreshScores, and asks placeOf where a packed box should fly.
 */
import { glyph } from '../../../art/drawing/glyphs';
import { inkSoft, tone } from '../../../art/drawing/palette';
import { plaque } from '../../../art/panels/panels';
import { Component, component, Label, label, type Node, node, type Point, pictureNode, tween } from '../../../engine';
import { itemPicture } from './art';
import type { PackingLevel } from './things';

/** The display of a stage: steps left, and what is still to be packed. */
export class Orders extends Component {
  private get scoreNodes(): readonly Node[] {
    return this.node.child('layout')!.children;
  }

  showSteps(steps: number): void {
    const text = this.node.find('steps/label')!.get(Label)!;
    text.text = String(steps);
    // The colour changes at the last three: 4 is still sky, 3 is berry.
    text.color = steps > 3 ? tone.sky.lip : tone.berry.base;
  }
  /**
   * missing must have the order of levelTarget, since widgets are matched by index. A widget whose
   * number is unchanged is skipped, so only those that changed bounce. At 0 the number gives way
   * to the tick.
   */
  refreshScores(missing: readonly number[]): void {
    for (const [i, widget] of this.scoreNodes.entries()) {
      const num = widget.child('num')!;
      const text = String(missing[i]);
      if (num.get(Label)!.text === text) continue;
      num.get(Label)!.text = text;
      num.active = missing[i] > 0;
      widget.child('suc')!.active = !num.active;
      tween(widget).to(0.1, { scale: 1.25 }).to(0.15, { scale: 1 }).start();
    }
  }
  /** Where a parcel of that kind goes; one that nobody ordered goes to the keeper. */
  placeOf(itemId: number): Point {
    return (this.scoreNodes.find(({ name }) => name === String(itemId)) ?? this.node.parent!.child('keeper')!)
      .worldPlace;
  }
}

/**
 * The widgets share a width of 388 evenly about the middle: three targets stand at about -129, 0
 * and 129. The steps label is empty until showSteps is called.
 */
export const orders = ({ levelTarget }: PackingLevel): Node =>
  node('top', { y: 78 }, [
    component(Orders),
    pictureNode('steps', plaque(116, 116), { x: -132 }, [
      node('title', { y: 33 }, [label('步数', 24, { color: inkSoft })]),
      node('label', { y: -13 }, [label('', 58)]),
    ]),
    pictureNode(
      'layout',
      plaque(412, 116),
      { x: 144 },
      levelTarget.map(({ itemId, num }, i) =>
        node(String(itemId), { x: ((i - (levelTarget.length - 1) / 2) * 388) / levelTarget.length }, [
          pictureNode('sprite', itemPicture(itemId), { y: 17, scale: 0.7 }),
          node('num', { y: -34 }, [label(String(num), 36)]),
          pictureNode('suc', glyph('done', 42), { y: -30, active: false }),
        ]),
      ),
    ),
  ]);
