/*
 * Builds the node tree of a hunt: the room, the lens with its hidden layer, and a bar with one
 * socket for each wanted thing. The sizes of the sockets follow from how many things are wanted,
 * and each target is told the scale at which it fits its socket. PCLens and the rules sit together
 * on the root, where the rules look for the lens; FindsBar tells the targets where to fly.
 */
import { stars } from '../../../../../art/figures/effects';
import { counter, plaque } from '../../../../../art/panels/panels';
import { component, type FigureData, label, type Node, node, type Pieces, pictureNode } from '../../../../../engine';
import { effectPool } from '../../../../../kits/screen/EffectPool';
import { atEdge } from '../../../../../kits/screen/playArea';
import { badge } from '../../faults/art';
import { socket } from '../art';
import { type LensLook, lensGuide, lensParts, roleNode } from '../nodes';
import { roomStart } from '../roomPlaces';
import { barDistance, FindsBar } from './FindsBar';
import { PCFindNodeLogic } from './PCFindNodeLogic';
import { PCLens } from './PCLens';
import { PerspectChallengeGameLogic } from './PerspectChallengeGameLogic';
import { PerspectChallengeGameLogic2 } from './PerspectChallengeGameLogic2';

export interface Wanted {
  node: Node;
  /** The longer side of its picture. */
  size: number;
  /** Waits for it in the bar; drawn for the same size. */
  sign: Node;
}

interface Hunt extends Omit<LensLook, 'start'> {
  outside: Pieces;
  inside: Pieces;
  wanted: readonly Wanted[];
  /** Hidden too, but not looked for. */
  decoys: readonly Node[];
  seeker: FigureData;
  guide?: boolean;
}

/** A room in which everything wanted is to be found with the lens. */
export function huntLevel({ outside, inside, wanted, decoys, seeker, guide, ...look }: Hunt): Node {
  const nodes = wanted.map((one) => one.node);
  const targets = nodes.map((one) => one.get(PCFindNodeLogic)!);
  const { props, pieces } = lensParts({ ...look, start: roomStart }, inside, [decoys, nodes]);
  // The sockets share 572 of the bar but grow no wider than 104: five things get 104 each, eight
  // get 71.
  const pitch = Math.min(104, Math.floor(572 / wanted.length));
  const sockets = wanted.map(({ size, sign }, i) => {
    // The longer side fills 0.76 of the pitch, so a picture of 120 at a pitch of 104 shrinks to
    // about 0.66. Sign and target share this scale and match when the target lands.
    const scale = (0.76 * pitch) / size;
    targets[i].endScale = scale;
    const x = (i - (wanted.length - 1) / 2) * pitch;
    return pictureNode('socket', socket(pitch - 6), { x }, [node('sign', { scale }, [sign])]);
  });
  // `onTaken` fires as the flight begins, so the sign is gone before its target arrives. A
  // callback set earlier is kept and runs first.
  for (const [i, target] of targets.entries()) {
    const { onTaken } = target;
    target.onTaken = () => {
      onTaken?.();
      sockets[i].destroyChildren();
    };
  }
  const below = (distance: number) => atEdge('top', barDistance + distance);
  return node('hunt', {}, [
    component(PCLens, props),
    decoys.length
      ? component(PerspectChallengeGameLogic2, { tNum: wanted.length })
      : component(PerspectChallengeGameLogic),
    outside,
    pieces,
    pictureNode('bar', plaque(594, 116), { x: 54 }, [component(FindsBar, { targets }), sockets]),
    pictureNode('badge', badge, { x: -298 }, [below(0)]),
    node('seeker', { x: -300 }, [below(48), roleNode('role', seeker, { scale: 0.8 })]),
    pictureNode('tag', counter(116, 42), { x: -298 }, [below(62)]),
    node('currNum', { x: -298 }, [below(62), label('', 30)]),
    node('endNode'),
    effectPool(stars),
    node('inputNode', { size: [3000, 3000], active: false }),
    guide && lensGuide(roomStart, nodes[0]),
  ]);
}
