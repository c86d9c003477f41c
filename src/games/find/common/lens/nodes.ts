import { type ToneName, tone, white } from '../../../../art/drawing/palette';
import { key } from '../../../../art/panels/keys';
import {
  Button,
  Camera,
  type Component,
  component,
  Figure,
  type FigureData,
  label,
  Mask,
  type Node,
  type NodeProps,
  node,
  type Picture,
  type Pieces,
  type Point,
  type Props,
  pictureNode,
  Sprite,
} from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';
import { speechBubble } from '../../../../kits/actors/SpeechBubble';
import type { Spot } from '../../../../kits/replay/solution';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { TapWish } from '../../../../kits/screen/TapWish';
import { foundRing, glass, glow, lensFrame, tinyHint } from './art';
import { BMDialog } from './BMDialog';
import type { HiddenTarget } from './HiddenTarget';
import { targetName } from './LensDef';
import { MirroScannerLogic } from './MirroScannerLogic';

const hiddenGroup = 'underLens';
/** The middle of the handle, from the focus. */
const grip = { x: 128, y: -152 };

export interface LensLook {
  start: Spot;
  rim: ToneName;
  handle: ToneName;
}

/** The nodes of a lens and what its component has to know. `inside` is what it shows behind the `targets`. */
export function lensParts({ start: [x, y], rim, handle }: LensLook, inside: Pieces, targets: Pieces) {
  const size = [2 * glass + 4, 2 * glass + 4] as const;
  const preCamera = component(Camera, { groups: [hiddenGroup], zoom: 1.15 });
  const camreaSpriteShow = component(Sprite);
  const hideNode = node('hideNode', {}, targets);
  const hitTest = (world: Point) => {
    const at = lens.toLocal(world);
    return Math.hypot(at.x, at.y) < glass + 34 || Math.hypot(at.x - grip.x, at.y - grip.y) < 88;
  };
  const lens: Node = node('mirroNode', { x, y, hitTest }, [
    node('mask', { size }, [
      component(Mask, { shape: 'ellipse' }),
      node('view', { size, scaleY: -1 }, [camreaSpriteShow]),
    ]),
    pictureNode('frame', lensFrame(rim, handle)),
  ]);
  const pieces = [
    node('内部图', { group: hiddenGroup }, [inside, hideNode]),
    node('camera', { x, y }, [preCamera]),
    lens,
  ];
  return { props: { preCamera, camreaSpriteShow, hideNode }, pieces, lens };
}

/** The hand takes the lens by its handle to a target. */
export const lensGuide = ([x, y]: Spot, to: Point) =>
  guideHand([
    [x + grip.x, y + grip.y],
    [to.x + grip.x, to.y + grip.y],
  ]);

/**
 * Who taps one of these things learns that the lens is to be dragged there, until everything is found or the level
 * `isJudged`. They all answer alike, whatever they hide.
 */
export function wantLens(level: Node, things: readonly Node[], isJudged = () => false): void {
  const scanner = level.first(MirroScannerLogic)!;
  const tool = scanner.node.find('mirroNode/mask')!;
  for (const thing of things) {
    thing.addComponent(TapWish, { tool, isOpen: () => scanner.isSearching && !isJudged() });
    // Who pulls at it instead has not yet moved the lens: the hand that shows how stays.
    thing.on('move', (event) => event.stop(), thing);
  }
}

export const glowing = (picture: Picture, props: NodeProps = {}) =>
  node('picture', {}, [pictureNode('glow', glow), pictureNode('thing', picture, props)]);

export function targetNode(
  index: number,
  { x, y }: Point,
  logic: HiddenTarget,
  picture: Node,
  more: Pieces = [],
): Node {
  return node(targetName(index), { x, y }, [
    logic,
    picture,
    // Wherever it lies in the glass, a tap in the middle reaches it.
    node('hitArea', { size: [200, 200] }),
    pictureNode('circle', foundRing, { active: false }),
    node('touchNode', { size: [96, 96] }),
    logic.isNeedClick &&
      pictureNode('hint', tinyHint, {}, [
        node('text', { y: -49 }, [label(logic.hintText, 24, { color: tone.sun.deep })]),
      ]),
    more,
  ]);
}

/** A figure that stands at its node's place. */
export const roleNode = (name: string, data: FigureData, place: NodeProps, actor: Component = component(Actor)) =>
  node(name, place, [actor, node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data })])]);

/** A bubble to the right of its speaker. */
export function dialogNode(place: NodeProps, lines: Props<BMDialog>, wrap = 390, letters = 30): Node {
  const bubble = speechBubble(place, { tail: 0, wrap, letters });
  bubble.addComponent(BMDialog, lines);
  return bubble;
}

export const verdictAt: Spot = [0, -586];

/** The key that ends a level either way. */
export const verdictKey = (text: string) =>
  pictureNode('btnVerdict', key(300, 106, 'leaf'), { x: verdictAt[0], y: verdictAt[1] }, [
    component(Button, { method: 'strikeBargain' }),
    node('text', { y: 5 }, [label(text, 54, { color: white, cut: tone.leaf.deep })]),
  ]);
