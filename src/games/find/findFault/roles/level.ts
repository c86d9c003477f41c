/*
 * Builds the node tree of a hidden-role board and turns written moves into the touches that play
 * it. The answer picks one part of each band for the silhouette and, joined to a string, is also
 * what the rules compare with. The kind of show picks both the rules and the layer logic, which
 * have to fit each other: prefabs for dancing parts, pictures otherwise. Window, guiding hand and
 * drags all take their places from the same opening, so they move together.
 */
import { type ToneName, tone, white } from '../../../../art/drawing/palette';
import { lens } from '../../../../art/figures/accessories/lens';
import { fox } from '../../../../art/figures/cast/fox';
import { underBubble } from '../../../../art/figures/motions';
import { key } from '../../../../art/panels/keys';
import {
  component,
  ease,
  Figure,
  label,
  Mask,
  type Node,
  node,
  type Point,
  pictureNode,
  prefab,
  Sprite,
  stage,
  tween,
} from '../../../../engine';
import { speechBubble } from '../../../../kits/actors/SpeechBubble';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { cabinet, cellWidth, figureHeight, gaps, partPicture, poster, silhouetteOf, theatre, topOf } from './art';
import { FDRoleDialogLogic } from './FDRoleDialogLogic';
import { FDRoleLogic } from './FDRoleLogic';
import { FindRoleGameLogic } from './FindRoleGameLogic';
import { FindRoleGameLogic2 } from './FindRoleGameLogic2';
import { FindRoleGameLogic3 } from './FindRoleGameLogic3';
import { FindRoleLayerLogic } from './FindRoleLayerLogic';
import { FindRoleLayerLogic3 } from './FindRoleLayerLogic3';
import { bands, partOf } from './wardrobe';

export interface RoleLevel {
  /** `talk`: the fox comments; `dance`: the parts don't keep still. */
  show: 'plain' | 'talk' | 'dance';
  curtain: ToneName;
  /** The parts of each band. */
  layers: readonly (readonly string[])[];
  /**
   * For each band, the index of the wanted part within its entry in layers.
   */
  answer: readonly number[];
  /** Begins at the first pictures, and the hand shows a swipe. */
  guide?: boolean;
}

/**
 * Centre and upper edge of the window through which the bands are seen, with y running up.
 */
const opening = { x: 129, top: 396 };
const check: Spot = [opening.x, -424];
/**
 * Takes the place of the 0.5 that the layer logic has by default.
 */
const moveTime = 0.25;
const middleOf = (band: number) => opening.top - topOf(band) - bands[band].height / 2;

const layerPrefab = (logic: typeof FindRoleLayerLogic3 | typeof FindRoleLayerLogic) =>
  prefab('layer', () => {
    // Its cells wander, so it feels the finger at its height; the mask bounds it at the sides.
    const hitTest = (world: Point) => {
      // The layer's origin is at its lower edge, so local y runs from 0 up to the height; x is
      // left out of the test.
      const { y } = layer.toLocal(world);
      return y >= 0 && y < layer.height;
    };
    // The structure of the cell matters: the plain logic sets the Sprite on its first child, and
    // the further cells are cloned from it.
    const layer: Node = node('layer', { hitTest }, [
      component<FindRoleLayerLogic<never>>(logic, { moveTime }),
      node('cell', { anchor: [0.5, 0] }, [node('picture', { anchor: [0.5, 0] }, [component(Sprite, { fit: true })])]),
    ]);
    return layer;
  });

const dancer = (band: number, name: string) =>
  prefab(name, () => {
    const made = pictureNode(name, partPicture(band, name), { anchor: [0.5, 0] });
    // Neighbouring bands start their sway in opposite directions.
    const way = band % 2 ? 9 : -9;
    // The sway moves the picture inside its cell while a slide moves the cell, so the two add up
    // instead of fighting over one x.
    tween(made).to(0.45, { x: way }, ease.smooth).to(0.45, { x: -way }, ease.smooth).forever().start();
    return made;
  });

function rulesOf({ show, layers, answer, guide }: RoleLevel, layerParent: Node) {
  const layer = layerPrefab(show === 'dance' ? FindRoleLayerLogic3 : FindRoleLayerLogic);
  const common = {
    upLayerPrefab: layer,
    centerLayerPrefab: layer,
    downLayerPrefab: layer,
    layerParent,
    answerString: answer.join(''),
    spriteWidth: cellWidth,
    layerHightArr: bands.map(({ height }) => height),
    isRandom: !guide,
  };
  if (show === 'dance') {
    const layerSprite = layers.map((names, band) => ({ prefabArr: names.map((name) => dancer(band, name)) }));
    return component(FindRoleGameLogic3, { ...common, layerSprite });
  }
  const layerSprite = layers.map((names, band) => ({ spriteArr: names.map((name) => partPicture(band, name)) }));
  return component(show === 'talk' ? FindRoleGameLogic2 : FindRoleGameLogic, { ...common, layerSprite });
}

function dialog({ layers }: RoleLevel): Node {
  const bubble = speechBubble({ x: -262, y: -232 }, { wrap: 196, letters: 28, tail: 0.4 });
  // Built from the same layers as the pictures, so that band and picture index of a finished slide
  // lead to the line about the part in view.
  bubble.addComponent(FDRoleDialogLogic, {
    beforeStartContext: '剪影里的人到底是谁呢？',
    winContext: '一模一样，就是这位！',
    failContext: '不对，和剪影不一样呀……',
    layerDialog: layers.map((names, band) => ({ dialogArr: names.map((name) => partOf(band, name).line) })),
  });
  return bubble;
}

export function roleLevel(level: RoleLevel): Node {
  const { show, curtain, layers, answer, guide } = level;
  // Half the figure's height above the window's middle is its upper edge, from which the layers
  // hang down.
  const layerParent = node('layerParent', { y: figureHeight / 2 });
  const middle = { x: opening.x, y: opening.top - figureHeight / 2 };
  // The gaps come after the window so that they lie over the bands.
  return node('hiddenRole', {}, [
    rulesOf(level, layerParent),
    backdrop(theatre(curtain)),
    pictureNode('poster', poster, { x: -228, y: 184 }, [
      node('head', { y: 204 }, [label('我是谁？', 34)]),
      pictureNode('silhouette', silhouetteOf(answer.map((k, band) => layers[band][k])), { y: -24, scale: 0.56 }),
    ]),
    pictureNode('cabinet', cabinet(curtain), middle),
    node('window', { ...middle, size: [cellWidth, figureHeight] }, [new Mask(), layerParent]),
    pictureNode('gaps', gaps, middle),
    node('role', { x: -240, y: -460, scale: 1.55 }, [
      component(FDRoleLogic),
      node('figure', { size: [100, 140], anchor: [0.5, 0] }, [
        component(Figure, { data: fox.with({ wears: [lens], motions: underBubble }) }),
      ]),
    ]),
    show === 'talk' && dialog(level),
    pictureNode('btnCheck', key(300, 106, 'leaf'), { x: check[0], y: check[1] }, [
      node('text', { y: 5 }, [label('就是他！', 52, { color: white, cut: tone.leaf.deep })]),
    ]),
    guide &&
      guideHand(
        [
          [opening.x + 120, middleOf(2)],
          [opening.x - 120, middleOf(2)],
        ],
        // Who only taps goes on seeing it.
        () => layerParent.all(FindRoleLayerLogic).every(({ currIndex }) => currIndex === 0),
      ),
  ]);
}

/** "2=4" slides the third band to its fifth picture the shorter way round; "check" presses the key. */
export function roleWords(move: string): Solution {
  if (move === 'check') return [{ tap: check }];
  const [band, wanted] = move.split('=').map(Number);
  const layer = stage.root.all(FindRoleLayerLogic)[band];
  const count = layer.node.children.length;
  // Adding count keeps the remainder from going negative: from 5 to 1 among 6 pictures is (1 - 5 +
  // 6) % 6 = 2 slides ahead.
  const ahead = (wanted - layer.currIndex + count) % count;
  // Ahead is a drag to the left, from 80 right of the middle to 80 left of it. Up to half the
  // count goes that way; 5 ahead among 6 becomes one slide back instead.
  const [slides, way] = ahead <= count / 2 ? [ahead, -80] : [count - ahead, 80];
  const y = middleOf(band);
  // One drag for each picture, since a swipe moves the band by one; its length of 160 is well over
  // the 50 that a swipe has to exceed. A band already in place gives an empty list.
  return Array.from({ length: slides }, () => ({
    drag: [
      [opening.x - way, y],
      [opening.x + way, y],
    ],
  }));
}
