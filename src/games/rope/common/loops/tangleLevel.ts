/*
 * Builds the node tree of a level from a Tangle and a Look. Each rope becomes a loop node with two
 * ends, while its two strands go to a common `sprites` node, at the layers the weave gives them.
 * The game logic reads that same order to tell which loop is held, so one string sets both the
 * drawing and the rules. The rest of the tree adds the captive, the smoke, the touch input and, on
 * request, the tuning pane.
 */
import { type ToneName, tone } from '../../../../art/drawing/palette';
import { drawing, line, rect } from '../../../../art/drawing/shapes';
import type { CastFigure } from '../../../../art/figures/build/castFigure';
import { smoke } from '../../../../art/figures/effects';
import {
  component,
  Figure,
  MeshSprite,
  type Node,
  node,
  type Picture,
  type Pieces,
  pictureNode,
} from '../../../../engine';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { letterOf, type RopeColour, type Tangle } from './tangle';
import { UntieRopeRescueGameLogic } from './UntieRopeRescueGameLogic';
import { URREffectRoot } from './URREffectRoot';
import { URROnceEffect } from './URROnceEffect';
import { URRPlayer } from './URRPlayer';
import { URRRope } from './URRRope';
import { URRRopeNode } from './URRRopeNode';
import { URRRopeNodeMgr } from './URRRopeNodeMgr';
import { URRRopeSprite } from './URRRopeSprite';
import { URRTestPane } from './URRTestPane';
import { URRTouch } from './URRTouch';

interface Look {
  scenery: Pieces;
  captive: CastFigure;
  scale: number;
  floorY: number;
  /** The ropes' thickness, and that of what they are wound round. */
  spriteH: number;
  core: number;
  knob: (colour: RopeColour) => Picture;
}

export const tangleSounds = ['xuanzhong', 'dui', 'cuowu'];

/** Longer than any half, so that the picture never has to repeat. */
const strandLength = 1100;

/** Its dark rims show which strand lies on top. */
const strand = (name: ToneName) =>
  drawing(
    `rope loop strand ${name}`,
    [0, 0, strandLength, 28],
    () => {
      // The last twist starts at 64 + 17 * 56 = 1016, so they all lie within 55 to 1045, the part
      // of the 1100 that URRRopeSprite shows.
      const { hi, base, deep } = tone[name];
      const twists = Array.from({ length: 57 }, (_, i) => `M${64 + 17 * i} 20q6-2 9-12`).join('');
      return rect(0, 0, strandLength, 28, 0, deep) + rect(0, 3.5, strandLength, 21, 0, base) + line(twists, hi, 4.5);
    },
    0,
  );

/**
 * URRRope orders its smoke by this name. It is a function because each puff destroys its node when
 * it ends.
 */
const puff = () => node('烟雾', {}, [component(Figure, { data: smoke }), component(URROnceEffect)]);

/** "&tune" in the address opens the tuning pane. */
const isTuned = () => new URLSearchParams(globalThis.location?.search).has('tune');

export function tangleLevel({ ropes, weave, face, guide }: Tangle, look: Look): Node {
  const { captive, scale, spriteH, core } = look;
  const sprites: Node[] = [];
  const loops = ropes.map(([colour, ...ends], i) => {
    // In "baab" the first rope, a, gets layers 1 and 2, and the second gets 0 and 3. A letter that
    // stood only once would put both halves on one layer, where the second would replace the
    // first.
    const ropeSprites = [weave.indexOf(letterOf(i)), weave.lastIndexOf(letterOf(i))].map((layer) => {
      const half = component(URRRopeSprite, { spriteH });
      sprites[layer] = node('half', { width: strandLength }, [
        component(MeshSprite, { picture: strand(colour) }),
        half,
      ]);
      return half;
    });
    return node(colour, {}, [
      component(URRRope, { ropeSprites, lockSpr: strand('grey'), ropeUniteAniTime: 0.34, ropeGrayTime: 0.35 }),
      ends.map(([x, y], end) =>
        node(`ropeNode_${end}`, { x, y, size: [core, core] }, [
          component(URRRopeNode),
          pictureNode('knob', look.knob(colour)),
        ]),
      ),
    ]);
  });
  // The fall is measured from here to the floor: a face at 200 with scale 0.5 puts the feet at
  // 160, and a floor at -300 makes the fall 460.
  const feet = face[1] - 80 * scale;
  // Filtered into a copy, so that the `captive` passed in keeps its shadow.
  const aloft = { ...captive, parts: captive.parts.filter(({ name }) => name !== 'shadow') };
  return node('tangle', {}, [
    component(UntieRopeRescueGameLogic),
    look.scenery,
    node('player', { x: face[0], y: feet, scale }, [
      component(URRPlayer, { idle: 'jinzhang', fallDis: feet - look.floorY, fallTime: 0.6, moveX: 170, moveTime: 0.8 }),
      node('figure', {}, [component(Figure, { data: aloft })]),
    ]),
    node('sprites', {}, sprites),
    node('ropes', {}, [component(URRRopeNodeMgr), loops]),
    node('effects', {}, [component(URREffectRoot, { effects: { 烟雾: puff } })]),
    node('touch', { size: [1000, 2400] }, [component(URRTouch)]),
    isTuned() && component(URRTestPane, { rope: loops[0].get(URRRope) }),
    guide && guideHand([guide]),
  ]);
}
