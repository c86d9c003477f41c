import { tone } from '../../../../art/drawing/palette';
import { bubble } from '../../../../art/panels/panels';
import {
  type Component,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
} from '../../../../engine';
import { BodyCircle, RigidBody } from '../../../../engine/physics';
import { countDown } from '../../../../flow/rules/CountDown';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import type { Place } from '../../../../kits/screen/layers';
import { DLPRope } from '../rope/DLPRope';
import { DLPSpineObject } from '../rope/DLPSpineObject';
import { ropeNode } from '../rope/ropeNode';
import { basket } from './art';
import { type EnclosureBoard, linkRadius, posts, type Thing, thingRadius } from './board';
import { DLPColliderBase, DLPGame2ObjType } from './DLPColliderBase';
import { DLPDieAniType, DLPGameObject2 } from './DLPGameObject2';
import { EnclosureSigns } from './EnclosureSigns';
import type { Theme } from './theme';
import { thingLook, thingPicture } from './things';

const basketPlace = { x: -160, y: -540 };

const figure = (data: FigureData, auto: string) =>
  node('figure', { size: [100, 140], anchor: [0.5, 0], scale: 1.5 }, [component(Figure, { data, auto })]);

function puller({ who, partner }: Theme): Node {
  const valentineTarget = partner && prefab('partner', () => node('partner', {}, [figure(partner, 'shengli')]));
  return node('player', { y: -616 }, [
    component(DLPSpineObject, {
      isValentineAni: Boolean(partner),
      valentineTarget,
      valentineTargetDis: 120,
      // With a chain of its own for the loss, the partner comes only for a win.
      haveMoreLoseAni: true,
      loseAnis: ['shouji', 'shibai'],
    }),
    figure(who, 'daiji'),
  ]);
}

/** What is wanted, as pictures or in a word. */
function wish({ word, wanted }: Theme): Node {
  const width = word ? 60 + 42 * word.length : 44 + 76 * wanted.length;
  const content = word
    ? node('word', { y: 14 }, [label(word, 44, { color: tone.berry.lip })])
    : wanted.map((name, i) =>
        pictureNode(name, thingPicture(name), { x: 76 * (i - (wanted.length - 1) / 2), y: 13, scale: 0.82 }),
      );
  return pictureNode('wish', bubble(width, 88, 40), { x: 74 + width / 2, y: -476 }, [content]);
}

/** A field of things, the posts below it and somebody with a wish and a basket. Harmless things never die. */
export function enclosureLevel(
  logic: Component,
  board: EnclosureBoard,
  theme: Theme,
  place: Place,
  isHarmless = false,
): Node {
  const { wanted, unwanted, links, guide } = board;
  const dieAniType = theme.isWild ? DLPDieAniType.打架特效 : DLPDieAniType.死亡闪烁;
  // The emptier the field, the larger its things; in a full one the rope needs lanes between them.
  const scale = Math.max(1, Math.min(1.24, 1.36 - 0.02 * (wanted.length + unwanted.length)));
  const thing =
    (selfType: DLPGame2ObjType) =>
    ([name, x, y]: Thing) =>
      node(name, { x, y }, [
        // Far lighter than the rope, so that it carries them along and does not slip round them.
        component(RigidBody, { damping: 4, fixedRotation: true, reportsContacts: !isHarmless }),
        component(BodyCircle, { radius: thingRadius, density: 0.3, friction: 0 }),
        isHarmless ? component(DLPColliderBase, { selfType }) : component(DLPGameObject2, { selfType, dieAniType }),
        thingLook(name, scale, (7 * x + 3 * y) % 13),
      ]);
  return node('enclosure', {}, [
    logic,
    backdrop(place),
    node('gameObjectRoot', {}, [
      wanted.map(thing(DLPGame2ObjType.被攻击者)),
      unwanted.map(thing(DLPGame2ObjType.攻击者)),
    ]),
    pictureNode('basket', basket('back'), basketPlace),
    ropeNode(DLPRope, posts, {
      ropeColliderRadius: linkRadius,
      ropeJointFrequency: 8,
      // Any more, and a slowly drawn rope loses most of its links at once.
      ropeDisFactor: 0.3,
      minRopeLastPointNum: links,
    }),
    puller(theme),
    wish(theme),
    countDown(10, { x: -250, y: -420, scale: 0.85, opacity: 0 }),
    node('signs', {}, [component(EnclosureSigns, { basket: { x: basketPlace.x, y: basketPlace.y + 16 } })]),
    pictureNode('basket front', basket('front'), basketPlace),
    guide && guideHand(guide),
  ]);
}
