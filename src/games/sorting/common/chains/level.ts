/*
 * Builds the scene of a hanging-chain level from its chains and a theme, and turns a written move
 * into a drag on that scene. The number of columns and the longest chain fix width and item size
 * first, and the positions follow from these. One logic component is shared with the drag and
 * departure components, and it reads the kinds from the node names given here. A replayed move is
 * measured on the live nodes, so the level must already stand in `LevelRoot`, with the earlier
 * moves made.
 */
import { ink, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, light, line, lit, rect } from '../../../../art/drawing/shapes';
import { mix } from '../../../../art/figures/build/colour';
import { component, type FigureData, Layout, type Node, node, type Picture, pictureNode } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import type { Place } from '../../../../kits/screen/layers';
import { tick } from '../../../../kits/stackSort/finishedPicture';
import { audience } from '../scenery/Audience';
import { readStacks } from '../stacks/board';
import { ChainDrag } from './ChainDrag';
import { Departure, type Leaving } from './Departure';
import { type ChainLevel, readChainMove } from './model';
import { holderOf, SpiderSolitaireGameLogic } from './SpiderSolitaireGameLogic';

export interface ChainTheme {
  name: string;
  /** By kind, from 1 on: the item, about 100 wide, and the colour of its sign. */
  items: readonly (readonly [Picture, ToneName])[];
  /** The outline of the signs, within 60 of (0, 0). */
  sign: string;
  /** The beam that they hang from. */
  beam: Tones;
  /** One stretch of what the items hang on, from (0, 0) to 60 further down. */
  cord: string;
  place: Place;
  guests: readonly FigureData[];
  /** What everything does once it is sorted. */
  leaving?: Leaving;
}

const signY = 408;
/**
 * Node heights grow upwards. The holders are anchored here by their upper edge, so `room` reaches
 * down to 338 - 810 = -472.
 */
const top = 338;
/** For the items of a column. */
export const room = 810;

const signPicture = ({ name, sign }: ChainTheme, colour: ToneName) =>
  drawing(
    `chain sign ${name} ${colour}`,
    [-62, -62, 124, 124],
    () => {
      const t = tone[colour];
      const edge = (fill: string) => `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`;
      return (
        light(t) +
        area(sign, t.lip, `${edge(t.lip)} transform="translate(0 8)"`) +
        area(sign, lit(t), edge(white)) +
        disc(0, 0, 39, white, faded(0.88))
      );
    },
    16,
  );

/** A pale banner in the sign's colour, so that every column tells whose it is down to its end. */
const lanePicture = ({ name, cord }: ChainTheme, colour: ToneName, width: number) =>
  drawing(`chain lane ${name} ${colour} ${width}`, [-width / 2, 0, width, room + 80], () => {
    // Thirteen stretches of 60 cover 50 to 830 of the lane's 890. A larger `room` needs more of
    // them.
    const stretches = Array.from({ length: 13 }, (_, i) => `<g transform="translate(0 ${50 + 60 * i})">${cord}</g>`);
    return (
      rect(-width / 2, 0, width, room + 80, 44, mix(tone[colour].hi, white, 0.45), faded(0.42)) + stretches.join('')
    );
  });

const beamPicture = ({ name, beam }: ChainTheme) =>
  drawing(
    `chain beam ${name}`,
    [-350, -20, 700, 40],
    () =>
      rect(-350, -6, 700, 34, 17, ink, faded(0.16)) +
      rect(-350, -16, 700, 36, 18, beam.lip) +
      rect(-350, -18, 700, 28, 14, beam.base) +
      line('M-330-10H330', beam.hi, 6),
  );

export function chainLevel(level: ChainLevel, theme: ChainTheme, turn: number, isGuided = false): Node {
  const columns = readStacks(level.chains);
  // The columns share out the 700 of the beam: five get 140 each, while three stop at 220 instead
  // of 233.
  const width = Math.min(220, Math.floor(700 / columns.length));
  const longest = Math.max(...columns.map(({ length }) => length - 1));
  // Long chains shrink the items, but not below 96 unless the column is too narrow. With five
  // columns, eight items give 810 / 8 = 101.25; ten would give 81 and are raised to 96.
  const size = Math.min(150, 0.88 * width, Math.max(96, room / longest));
  const xOf = (i: number) => (i - (columns.length - 1) / 2) * width;
  const look = (kind: number, across: number) => {
    const [picture] = theme.items[kind - 1];
    return pictureNode('look', picture, { size: [across, (across * picture.height) / picture.width] });
  };
  const column = ([sign, ...kinds]: readonly number[], i: number) => {
    const [, colour] = theme.items[sign - 1];
    // The names are data: the logic compares the column's name with what follows the underscore in
    // an item's name. The width counts too, since a drop belongs to the column whose half width
    // covers its x.
    return node(String(sign), { x: xOf(i), size: [width, 0] }, [
      pictureNode('lane', lanePicture(theme, colour, width - 12), { y: signY, anchor: [0.5, 1] }),
      pictureNode('sign', signPicture(theme, colour), { y: signY, scale: Math.min(1.1, width / 134) }, [
        look(sign, 62),
        pictureNode('tick', tick, { x: 42, y: -40, active: false }),
      ]),
      node('ballNode', { y: top, anchor: [0.5, 1] }, [
        component(Layout, { kind: 'column', sizesNode: true }),
        kinds.map((kind) => node(`item_${kind}`, { size: [width, 0.96 * size] }, [look(kind, size)])),
      ]),
    ]);
  };
  // Made ahead of the tree, because the drag and the departure need this same instance.
  const logic = component(SpiderSolitaireGameLogic, { succDelta: theme.leaving ? 1.9 : 1.2 });
  // Read even when no hand is shown, so `solution` must hold at least one move.
  const [from, depth, to] = readChainMove(level.solution[0]);
  // The middle of the link at `place`, the sign being 0. With a size of 100, place 1 lies at 338 -
  // 48 = 290. A column's length, sign included, is thus its next free place.
  const yOf = (place: number) => top - 0.96 * size * (place - 0.5);
  return node('chains', {}, [
    logic,
    backdrop(theme.place),
    pictureNode('beam', beamPicture(theme), { y: signY + 22 }),
    node('sortNode', {}, columns.map(column)),
    audience(theme.guests, turn),
    theme.leaving && component(Departure, { logic, way: theme.leaving }),
    node('touch', { size: [750, 1000] }, [component(ChainDrag, { logic, room, showsRule: turn <= 3 })]),
    isGuided &&
      guideHand([
        [xOf(from), yOf(depth)],
        [xOf(to), yOf(columns[to].length)],
      ]),
  ]);
}

/** The drag for a move "2.1>0". It begins in the middle of what the next item leaves free of this one. */
export function chainWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const columns = level.first(SpiderSolitaireGameLogic)!.sortNode.children;
  const [from, depth, to] = readChainMove(move);
  const { [depth - 1]: item, [depth]: next } = holderOf(columns[from]).children;
  // An item 100 high whose next one hangs 60 lower has 60 free, so the drag starts (100 - 60) / 2
  // = 20 above its middle.
  const free = next ? item.y - next.y : item.height;
  const { x, y } = level.toLocal(item.toWorld({ x: 0, y: (item.height - free) / 2 }));
  // The drop is judged by x alone, so the end needn't reach the target's lowest item.
  const end: Spot = [columns[to].x, y - 40];
  return [{ drag: [[x, y], end], for: 0.25 }, { wait: 0.1 }];
}
