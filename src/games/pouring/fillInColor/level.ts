/*
 * Builds a level's node tree from its colour map and translates solution words into touches for
 * the replay. Components of regions and pots are made before their nodes, so that they can refer
 * to one another. The figure is stacked as blank ware, regions, lines and signs, and a touch layer
 * lies over the whole board. Nodes named `spot-…` tie the two halves together, as the words are
 * resolved by those names.
 */
import { tone } from '../../../art/drawing/palette';
import { brush } from '../../../art/figures/accessories/brush';
import { cat } from '../../../art/figures/cast/cat';
import { panda } from '../../../art/figures/cast/panda';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { confetti, stars } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import {
  assign,
  CircleCollider,
  component,
  Figure,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
  sprite,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { effectPool } from '../../../kits/screen/EffectPool';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import type { Paint } from '../common/painting/paints';
import { placeNames, studioBackdrop, studioFloor } from '../common/painting/studio';
import * as art from './art';
import { FillInColorBlock } from './FillInColorBlock';
import { FillInColorGameLogic } from './FillInColorGameLogic';
import { FillInColorLevelConfigJson } from './FillInColorLevelConfig.json';
import { FillInColorSource } from './FillInColorSource';
import { type ColourMap, cornersOf } from './maps';
import { RegionSign } from './RegionSign';

const artists = [cat, rabbit, panda];
const boardSize = [720, 1130] as const;
/**
 * Lifts the figure on the board: a picture point (x, y), with y downwards, lies at (x, 130 − y).
 */
const figureY = 130;
const palettePlace = { x: 92, y: -470 };

/**
 * Region 0 is the one that gives its colour at a double click, so a map with a secret must list
 * its hidden region first.
 */
function figure(map: ColourMap, prefabId: number): Node {
  const { regions, secret } = map;
  const blocks = regions.map((_, i) =>
    component(
      FillInColorBlock,
      secret && !i ? { canClickChangeColor: true, doubleClickColor: art.colourOf(secret) } : {},
    ),
  );
  // Waits until all blocks exist, since a region may name a later one. The lists are taken as they
  // are: a neighbour named on one side is known to that side alone.
  for (const [i, { near }] of regions.entries()) blocks[i].nearBlocks = near.map((other) => blocks[other]);
  return node('figure', { y: figureY }, [
    pictureNode('blank', art.blankPicture(map)),
    regions.map((region, i) => {
      const [left, top, width, height] = art.boxOf(region);
      // Map y runs down and node y runs up, hence the minus signs. A box [-240, -80, 160, 160]
      // puts the node at (-160, 0), and its corner (-240, -80) becomes (-80, 80) around that
      // centre, as the collider needs it.
      const [x, y] = [left + width / 2, -top - height / 2];
      const points = cornersOf(region).map(([px, py]) => ({ x: px - x, y: -py - y }));
      // Starts fully transparent, so the blank ware shows through.
      return pictureNode('block', art.regionPicture(region, `${prefabId} ${i}`), { x, y, opacity: 0 }, [
        component(PolygonCollider, { points }),
        blocks[i],
      ]);
    }),
    pictureNode('lines', art.linesPicture(map, prefabId)),
    regions.map(({ heart: [x, y] }, i) =>
      node(`spot-${i}`, { x, y: -y, size: [48, 48] }, [
        sprite(secret && !i ? art.glintPicture(secret) : undefined),
        component(RegionSign, { block: blocks[i] }),
      ]),
    ),
    effectPool(stars, 0.6),
  ]);
}

function pots({ palette, mixes }: ColourMap): Node[] {
  // Mixing counts on a palette of exactly two, which puts green at index 2, where the next lines
  // look for it.
  const all: Paint[] = mixes ? [...palette, 'green'] : palette;
  const sources = all.map((paint) => component(FillInColorSource, { color: art.colourOf(paint) }));
  // Works both ways: either pot may be dropped on the other, and `1 - i` is the partner.
  if (mixes) for (const i of [0, 1]) sources[i].dragInfos = [{ target: sources[1 - i], result: sources[2] }];
  return all.map((paint, i) => {
    // Centres the row on the palette: three pots stand at −64, 92 and 248. Green has its place
    // from the start although it is inactive, so the others need not move when it appears.
    const x = palettePlace.x + 156 * (i - (all.length - 1) / 2);
    return pictureNode(
      `spot-${paint}`,
      art.potPicture(paint),
      { x, y: palettePlace.y + 22, active: i < palette.length },
      [component(CircleCollider, { radius: 74 }), sources[i]],
    );
  });
}

export function fillInColorLevel(map: ColourMap, prefabId: number): Node {
  // The position in the list, not the id, chooses scenery, artist and gesture. An id that is not
  // listed gives −1, and building fails for want of an artist.
  const index = FillInColorLevelConfigJson.findIndex((record) => record.prefabId === prefabId);
  const place = placeNames[index % placeNames.length];
  const data = artists[index % artists.length].with({ colour: tone.sky, dress: ['apron'], wears: [brush] });
  const artist = component(Figure, { data, auto: 'daiji' });
  const sources = pots(map);
  const [x, y] = map.regions[0].heart;
  const heart: Spot = [x, figureY - y];
  // The pots' parent sits at the board's origin, so their own x and y are board coordinates, like
  // `heart`.
  const [first, second] = sources.map((pot): Spot => [pot.x, pot.y]);
  // The first level of each gesture shows it.
  const gesture = { 0: [first, heart], 2: [heart], 6: [first, second] }[index];
  return node('fillInColor', {}, [
    // Time to enjoy the picture, or to see the two that clash.
    component(FillInColorGameLogic, { artist, winDelay: 1, loseDelay: 0.9 }),
    studioBackdrop(place, index),
    node('board', { size: boardSize }, [
      fitBoard({ side: 15 }),
      studioFloor(place, -340),
      pictureNode('easel', asBoard(art.sheetPicture()), { y: figureY - 50 }),
      figure(map, prefabId),
      node('artist', { x: -270, y: -548, scale: 1.6 }, [artist]),
      pictureNode('palette', art.palettePicture(), palettePlace),
      node('sources', {}, sources),
      effectPool(confetti, 1.5),
    ]),
    // It lies as the board does, and reaches far beyond it.
    assign(node('touch', { size: boardSize }, [fitBoard({ side: 15 }), gesture && gestureHand(gesture)]), {
      hitTest: () => true,
    }),
  ]);
}

/**
 * `blue>3` becomes a drag from pot to region and `blue>yellow` one from pot to pot; a lone `0`
 * becomes a double tap, which brings out a hidden colour. The level must already be on stage,
 * since the places are read from its nodes.
 */
export function fillInColorWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const [from, to] = move.split('>').map((name): Spot => {
    // Pots are tried first; they are named by paint and regions by number, so the two cannot be
    // confused.
    const spot = level.find(`board/sources/spot-${name}`) ?? level.find(`board/figure/spot-${name}`)!;
    // Goes through world space because the board is fitted to the screen, so board coordinates
    // would not do.
    const { x, y } = level.toLocal(spot.worldPlace);
    return [x, y];
  });
  return to ? [{ drag: [from, to], for: 0.2 }, { wait: 0.1 }] : [{ tap: from, times: 2 }];
}
