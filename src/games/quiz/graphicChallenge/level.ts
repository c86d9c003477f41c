/*
 * Turns the plain data of a board into the node tree of one level. Fence pieces are built first,
 * because the shared fence component, the prey's detectors and the chaser hold references to them;
 * prey come before the chaser, which hunts them. Helper, cage, pit and heap are added where the
 * board names them. The callback at the end clears away the start key and the plea, then shows the
 * chaser's last words or, on a loss without a chaser, the ends left open.
 */
import { tone, white } from '../../../art/drawing/palette';
import { key } from '../../../art/panels/keys';
import { house } from '../../../art/things/houses';
import {
  Button,
  component,
  type FigureData,
  label,
  type Node,
  node,
  type Pieces,
  type Point,
  pictureNode,
  tween,
} from '../../../engine';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { CoversPieces, playArea } from '../../../kits/screen/playArea';
import { type Ground, landPicture, plantPicture } from '../common/country/land';
import { ending } from '../common/scenes/Ending';
import { actor, outline } from '../common/scenes/pieces';
import { tallOnly } from '../common/scenes/TallOnly';
import * as art from './art';
import { type Board, startKey } from './board';
import { GCDetectionColliderPoint, GCDetectionColliderRange } from './detectors';
import { GCColliderMgr } from './GCColliderMgr';
import { GCSide } from './GCDef';
import { GCDragCtrl } from './GCDragCtrl';
import { GCFences } from './GCFences';
import { GCGameObject } from './GCGameObject';
import { GCGameObjectMgr } from './GCGameObjectMgr';
import { GCMoveObject } from './GCMoveObject';
import { GraphicChallengeGameLogic } from './GraphicChallengeGameLogic';
import { pieceNode } from './pieceNodes';
import { disguisedNode, heapNode, trapNodes } from './specials';
import { tellTaps } from './tellTaps';

/** A figure whose middle is its node. */
const figure = (data: FigureData, [x, y]: Spot, scale: number, auto: string, pieces: Pieces) =>
  node(data.name, { x, y }, [pieces, actor(data, { y: (-scale * data.height) / 2, scale }, auto)]);

/** Above and below the field only: anything beside it would be taken for a part of the fence. */
function farmstead(ground: Ground, { prey, face }: (typeof art.casts)[number], side: number): Pieces {
  const plant = (kind: 'tree' | 'small', x: number, y: number, scale: number) =>
    pictureNode(kind, plantPicture(ground, kind), { x: side * x, y, scale, anchor: [0.5, 0] });
  // A side of -1 mirrors the plants and the house: the tree at -325 moves to 325 while its height
  // stays.
  return [
    [plant('tree', -325, 520, 1.2), plant('tree', -215, 505, 1), plant('tree', 10, 530, 0.9)],
    [plant('tree', 315, 510, 1.15), plant('small', -95, 510, 0.45)],
    pictureNode('home', house(prey.name, face, 'berry', false, 0.9), { x: side * 160, y: 505, anchor: [0.5, 0] }),
    [plant('small', -300, -610, 0.5), plant('small', 290, -590, 0.55)],
  ];
}

export function graphicChallengeLevel(board: Board, number: number): Node {
  const { ground, pen, chaser: lair, helper: hideout, cage: stand, guide, trap, isDisguised } = board;
  const cast = art.casts[board.cast];
  const tones = art.tonesOn(ground);
  // The level number shifts the first tone, and the rest follow in turn. With 4 tones, level 6
  // starts at index 2, then 3, 0, 1. A fixed piece uses up its turn though it is drawn as wood.
  const pieces = board.pieces.map((piece, i) => pieceNode(piece, tones[(number + i) % tones.length]));
  const fences = component(GCFences, { fences: pieces });
  // The index tells a detector which piece is its own, so it has to match the order in which the
  // fences were handed over.
  if (!lair)
    for (const [own, fence] of pieces.entries()) fence.node.addComponent(GCDetectionColliderPoint, { fences, own });

  const prey = board.prey.map((spot) =>
    figure(cast.prey, spot, 1.05, lair ? 'jinzhang' : 'daiji', [
      component(GCGameObject, { selfType: GCSide.被攻击者 }),
      component(GCDetectionColliderRange, { fences }),
    ]),
  );
  // A helper also wins from beside the chaser, where it gets in its way.
  const needPolygon = hideout ? outline(250, 190) : outline(130, 150);
  const hunt = { fences, prey, haveMoreWinAni: true, winAnis: ['gongji', 'shengli'] };
  const chaser =
    lair &&
    (isDisguised
      ? disguisedNode(cast, lair, hunt)
      : figure(cast.chaser, lair, 1.2, 'daiji', [
          needPolygon,
          component(GCMoveObject, {
            ...hunt,
            haveMoreLoseAni: !!hideout,
            loseAnis: ['chijing', 'siwang', 'siwang2'],
          }),
          hideout && node('targetPos', { x: lair[0] > 0 ? -120 : 120 }),
        ]));
  // Set afterwards because the chaser's component already needs the prey nodes. It stays undefined
  // on a board without a chaser.
  for (const one of prey) one.get(GCDetectionColliderRange)!.enemy = chaser;
  const [pit, rim] = trap && chaser ? trapNodes(trap, ground, [chaser]) : [];
  // A function, so that helper and cage get components of their own; only needPolygon is shared.
  const dragged = (leaper?: Node) => [outline(110, 130), component(GCDragCtrl, { needPolygon, leaper })];
  const rescuer = hideout && figure(cast.helper, [0, 0], 1.25, 'daiji', []);
  const helper =
    hideout &&
    node('helper', { x: hideout[0], y: hideout[1], size: [220, 220], angle: 28 * Math.sign(hideout[0]) }, [
      dragged(rescuer),
      component(GCGameObject, { selfType: GCSide.被攻击者, haveMoreWinAni: true, winAnis: ['gongji', 'shengli'] }),
      rescuer,
    ]);
  const cage = stand && pictureNode('cage', art.cage(), { x: stand[0], y: stand[1] }, dragged());
  const plea =
    (helper || cage || isDisguised) &&
    // It hides where the fence has to go, so it doesn't stay.
    speechBubble(
      { x: board.prey[0][0], y: board.prey[0][1] + 70 },
      { opening: isDisguised ? '新来的怪怪的……' : '栅栏不够，救命！', letters: 30, seconds: 4 },
    );

  // The order decides where two cases meet: a pit goes before a disguise. Without a match the
  // value is falsy, which also shortens winDelay from 1.8 to 1.2 and leaves out the bubble at the
  // end.
  const lastWords = trap
    ? '谁在这儿挖的坑？'
    : isDisguised
      ? '咩……？'
      : cage
        ? '这房子还挺通风……'
        : helper && cast.excuse;

  const finished = art.finished(pen);
  finished.active = false;
  const closing = component(GCColliderMgr);
  // Where somebody else has to help, no fence closes the pen.
  const isOpenEnd = (tie: Node) => !tie.active && (!!lair || !fences.sticksOut(tie));
  if (!helper && !cage) tellTaps(pieces, closing, isOpenEnd);
  // Takes whole rather than node, so that hinges and rails come along with their wings.
  const rails = node('fences', { group: 'fence' }, [pieces.map(({ whole }) => whole)]);
  // The maker's solutions tap at startKey, so the key has to stand exactly there.
  const start = pictureNode('start', key(250, 108, 'sun'), { x: startKey[0], y: startKey[1] }, [
    component(Button, { method: 'onClickStart' }),
    component(CoversPieces),
    node('text', { y: 6 }, [label('开始', 52, { color: white, cut: tone.sun.deep })]),
  ]);
  // Compared with undefined because index 0 is a valid hidden piece.
  const heap = board.hidden === undefined ? undefined : heapNode(board.pieces[board.hidden], ground);
  // Later children are drawn over earlier ones: the heap covers the fences, and the chaser comes
  // between pit and rim.
  return node('graphicChallenge', {}, [
    component(GraphicChallengeGameLogic, {
      zhalanNode: trap ? undefined : finished,
      winDelay: lastWords ? 1.8 : 1.2,
      loseDelay: 0.9,
    }),
    backdrop(landPicture(ground, number % 3)),
    tallOnly(farmstead(ground, cast, number % 2 ? 1 : -1)),
    board.isTraced && art.trace(pen, ground),
    node('board', {}, [
      fences,
      closing,
      rails,
      finished,
      heap,
      node('figures', {}, [component(GCGameObjectMgr), pit, prey, chaser, rim, helper, cage]),
    ]),
    plea,
    pictureNode('pattern', art.pattern(pen), { x: -150, y: startKey[1] + 2, scale: 1.2 }),
    start,
    ending((win) => {
      start.active = false;
      if (plea) plea.active = false;
      // After a win the finished picture stands in for the pieces. With a pit the game logic gets
      // no such picture, so the rails stay visible.
      if (win && !trap) rails.opacity = 0;
      if (win && chaser && lastWords) {
        const { x, y } = trap ? { x: trap[0], y: trap[1] } : chaser;
        // On short screens the plaque is so near that there is only room beside the head.
        const area = playArea();
        const highest = area.y + area.height - 96;
        // Where y + 95 would pass the limit, the bubble moves 90 towards the middle: a chaser at x
        // 200 gets it at 110. At x 0 the sign is 0, so it stays above the head.
        const aside = y + 95 > highest ? -90 * Math.sign(x) : 0;
        // The tail leans back to the speaker: moved aside by -90 it is 0.9. Otherwise it follows
        // x, so 130 gives 0.75 and 260 is held at 0.8.
        const tail = aside ? 0.5 - 0.4 * Math.sign(aside) : Math.max(0.2, Math.min(0.8, 0.5 + x / 520));
        const place = { x: Math.max(-290, Math.min(290, x + aside)), y: Math.min(y + 95, highest) };
        // Added to the chaser's parent, since place is in that node's coordinates and the bubble
        // must not take on the chaser's own transform.
        chaser.parent!.add(speechBubble(place, { opening: lastWords, letters: 30, tail }));
      }
      if (win) tween(finished).set({ scale: 1.08 }).to(0.25, { scale: 1 }).start();
      // The ends that were left open.
      else
        for (const tie of pieces.flatMap(({ ties }) => ties))
          if (!lair && isOpenEnd(tie)) rails.add(alarm(fences.placeOf(tie)));
    }),
    guide && guideHand(guide, heap && (() => heap.active)),
  ]);
}

/** On top of all fences, whose hinges would hide it. */
function alarm(place: Point): Node {
  const mark = pictureNode('open', art.openEnd(), place);
  tween(mark).to(0.2, { scale: 1.5 }).to(0.2, { scale: 1 }).forever().start();
  return mark;
}
