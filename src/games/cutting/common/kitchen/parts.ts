import { tone } from '../../../../art/drawing/palette';
import { bear } from '../../../../art/figures/cast/bear';
import { cat } from '../../../../art/figures/cast/cat';
import { dog } from '../../../../art/figures/cast/dog';
import { fox } from '../../../../art/figures/cast/fox';
import { hamster } from '../../../../art/figures/cast/hamster';
import { monkey } from '../../../../art/figures/cast/monkey';
import { mouse } from '../../../../art/figures/cast/mouse';
import { panda } from '../../../../art/figures/cast/panda';
import { pig } from '../../../../art/figures/cast/pig';
import { rabbit } from '../../../../art/figures/cast/rabbit';
import { tiger } from '../../../../art/figures/cast/tiger';
import { plaque } from '../../../../art/panels/panels';
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import {
  type Color,
  Component,
  component,
  label,
  type Node,
  type NodeProps,
  node,
  type Pieces,
  PolygonCollider,
  pictureNode,
  ref,
  stage,
  textWidth,
} from '../../../../engine';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { TexturePlusBase } from '../../../../kits/cutting/TexturePlusBase';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { scissorsPicture } from '../paving/look';
import { foodPicture } from './foodArt';
import { type Corner, outlineOf, type Served } from './foods';

/**
 * Where cuts may begin and end: a finger that swipes through the food runs on beyond its board. Above lie things with
 * pieces of their own.
 */
export function cuttingArea({ y, height }: { y: number; height: number }) {
  const [top, bottom] = [y + height / 2 + 70, -1000];
  return { y: (top + bottom) / 2, size: [1000, top - bottom] as const };
}

const guests = [cat, panda, pig, rabbit, bear, mouse, fox, dog, hamster, tiger, monkey];
export const guestOf = (seed: number) => guests[seed % guests.length];

export const guest = (seed: number, place: NodeProps): Node => onlooker(guestOf(seed), place);

export const words = (name: string, text: string, size: number, place: NodeProps = {}, color?: Color): Node =>
  node(name, place, [label(text, size, { color })]);

/** What rides at the end of the dashed line. */
export const scissors = (name = 'point_1'): Node =>
  node(name, {}, [pictureNode('scissors', scissorsPicture, { x: 44 })]);

/** A food that can be cut; `splitter` makes its component from what all of them need. */
export const cuttable = (
  served: Served,
  splitter: (basics: { textureRoot: Node; pic: ReturnType<typeof foodPicture> }) => Component,
  more: Pieces = [],
): Node =>
  node('food', { x: served.at[0], y: served.at[1] }, [
    splitter({ textureRoot: ref('root'), pic: foodPicture(served) }),
    node('root', {}, [component(PolygonCollider, { points: outlineOf(served) })]),
    more,
  ]);

/** Shows a second gesture once the food lies in two pieces: it hears of each stroke, also of one that cuts nothing. */
export class GuideAfterCut extends Component {
  way: readonly Corner[] = [];

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.StartIncision, this.show);
  }
  /** Once all have heard of the stroke. */
  private show(): void {
    stage.defer(() => {
      if (!this.on || this.node.all(TexturePlusBase).length < 2) return;
      this.node.add(guideHand(this.way));
      this.enabled = false;
    });
  }
}

/** A price tag on a food's corner of the board. */
export const priceTag = (text: string, place: NodeProps): Node =>
  pictureNode('tag', plaque(8 * Math.ceil((textWidth(text, 30) + 40) / 8), 52, 26, 4), place, [
    words('text', text, 30, {}, tone.berry.lip),
  ]);

/** Once it is switched on it takes every touch of the level. */
export function touchShield(name: string): Node {
  const shield = node(name, { size: [1100, 1700], active: false });
  shield.on('start', () => {}, shield);
  return shield;
}
