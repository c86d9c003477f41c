import { pointer } from '../../art/figures/drawn/pointer';
import {
  assign,
  CupLiquid,
  type Drawable,
  Figure,
  Graphics,
  Label,
  Mask,
  MeshSprite,
  Node,
  PolygonSprite,
  Sprite,
} from '../../engine';
import { StepsPlayer } from './StepsPlayer';
import { TipSteps } from './TipSteps';

/**
 * What can be seen. A game's own kinds of them are copied as these, since theirs may know the rules. Drops of liquid are
 * left out: they flow on, at their places in the world.
 */
const looks: readonly (new () => Drawable)[] = [Sprite, Label, Graphics, PolygonSprite, MeshSprite, Mask, CupLiquid];

/**
 * A copy that shows what a node shows now, without a hand that guides. Nothing in it moves, hears touches or belongs to
 * the level, but for the steps of a tip. `copies` is told the copy of each node; hidden ones are then copied too, to be
 * shown later.
 */
export const stillOf = (from: Node, copies?: Map<Node, Node>): Node =>
  copyOf(from, copies ?? new Map(), copies !== undefined);

function copyOf(from: Node, copies: Map<Node, Node>, withHidden: boolean): Node {
  const still = new Node(from.name);
  copies.set(from, still);
  const { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY, opacity, color, zIndex } = from;
  assign(still, { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY, opacity, color, zIndex });
  for (const component of from.components) {
    if (!component.enabled) continue;
    const type = looks.find((look) => component instanceof look);
    if (type) still.addComponent(type).copyLook(component as Drawable);
    else if (component instanceof Figure && component.data && component.data !== pointer) {
      // A copy of the copy asks for the motion again.
      const auto = component.playing() ?? component.auto;
      const figure = still.addComponent(Figure, { data: component.data, skin: component.skin, auto });
      if (auto) figure.hold(auto, 0);
    } else if (component instanceof TipSteps) {
      const { gestures, cords } = component;
      // They lie below their steps, so there are copies of them.
      const pieces = component.pieces.map((piece) => copies.get(piece)!);
      if (component instanceof StepsPlayer)
        still.addComponent(StepsPlayer, { gestures, pieces, cords, original: component });
      else still.addComponent(TipSteps, { gestures, pieces, cords });
    }
  }
  for (const child of from.children)
    if (child.active || withHidden) still.add(assign(copyOf(child, copies, withHidden), { active: child.active }));
  return still;
}
