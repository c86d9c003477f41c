import { ink, material, white } from '../../art/drawing/palette';
import { drawing, faded, oval } from '../../art/drawing/shapes';
import { type VesselShape, vesselBack, vesselFront, vesselOutline, vessels } from '../../art/things/glass';
import { component, type Node, node, Particles, type Pieces, pictureNode, type Type } from '../../engine';
import type { CupSlots } from './cups';
import { FlowNodeLogic } from './FlowNodeLogic';
import { layerSigns } from './LayerSigns';
import type { PourCup } from './PourCup';
import { Splash } from './Splash';
import { Water } from './Water';

/** Cups are built this much larger than they are drawn at scale 1, which gives their streams the right width. */
export const cupBuild = 1.2;

export interface CupPlace {
  x: number;
  y: number;
  /** How large it is seen. */
  size?: number;
  shape?: VesselShape;
  /** How far apart the cups stand: each feels touches up to the middle between two. */
  reach?: number;
}

/** The size of a cup's inside as it is seen. */
export function cupSize(shape: VesselShape = 'tube', size = 1): { width: number; height: number } {
  const { sides, height } = vessels[shape];
  return { width: 2 * size * Math.max(...sides.map(([, half]) => half)), height: size * height };
}

/** Liquid with its signs, for a cup of that size. */
export const contentNode = (water: Water, width: number, height: number): Node =>
  node('water', {}, [node('liquid', { size: [width, height] }, [water]), layerSigns(water, width, height)]);

/**
 * A cup with all its layers: glass, liquid, stream, and what lies over them (`over`). `make` gives the cup's logic the
 * parts that it needs.
 */
export function cupNode<C extends PourCup>(
  name: string,
  slots: CupSlots,
  { x, y, size = 1, shape = 'tube', reach = 0 }: CupPlace,
  type: Type<C> & (new () => C),
  { over = [], ...more }: { over?: Pieces } & Partial<C>,
): Node {
  const { width, height } = cupSize(shape, cupBuild);
  const outline = vesselOutline(shape).map(([ox, oy]) => [ox * cupBuild, oy * cupBuild] as const);
  const water = component(Water, { outline });
  const glass = (part: string, picture = part === 'back' ? vesselBack(shape, false) : vesselFront(shape)) =>
    // The pictures reach from 16 above the mouth to 6 below the bottom.
    pictureNode(part, picture, { y: 5 * cupBuild, scale: cupBuild });
  const cupBgNode = node('bg', {}, [glass('back')]);
  const waterFlowNode = node('flow', {}, [component(FlowNodeLogic)]);
  const cupUiNode = node('uiNode', {}, [glass('front'), over]);
  const made = node(name, { x, y, size: [width, height], scale: size / cupBuild }, [
    cupBgNode,
    contentNode(water, width, height),
    waterFlowNode,
    node('splash', {}, [component(Particles), component(Splash, { water })]),
    cupUiNode,
    node('touch', { size: [Math.max(width + 20, (reach * cupBuild) / size), height + 70], y: 12 }),
  ]);
  made.addComponent(type, {
    ...more,
    cupInfo: JSON.stringify(slots),
    water,
    waterFlowNode,
    cupUiNode,
    cupBgNode,
  } as never);
  return made;
}

/** The mat on which a cup stands, also while it is away. */
export const coaster = (width = 96) =>
  drawing(
    `coaster ${width}`,
    [-width / 2, -9, width, 18],
    () =>
      [
        oval(0, 5, width / 2, 9, ink, faded(0.16)),
        oval(0, 2, width / 2, 9, material.glassLip),
        oval(0, 0, width / 2, 8, white),
      ].join(''),
    4,
  );
