/*
 * Builds the nodes of a stage and of the game around it. woolStage turns the stacks of a level
 * into items with layers, colours, tags and shadows, sets them out in rows with the spares last,
 * and puts them where BWBunchWoolGameLogic looks for them by path. woolRoot makes the frame with
 * the backdrop and the tool keys. Heights run upwards here, and those within an item count from
 * its middle.
 */
import { cat } from '../../../art/figures/cast/cat';
import { oldWoman } from '../../../art/figures/cast/oldWoman';
import { stars } from '../../../art/figures/effects';
import { wool } from '../../../art/things/goods';
import { kindTones, softShadow } from '../../../art/things/signs';
import { component, Figure, Graphics, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import type { StackLevel } from '../../../kits/timedStacks/model';
import { belowClock, inRows, stackStage, timeKey, undoKey } from '../../../kits/timedStacks/stage';
import { farms, joy, neckY, tag, wearerPicture } from './art';
import BWBunchWoolGameLogic from './BWBunchWoolGameLogic';
import { BWBunchWoolItemCom } from './BWBunchWoolItemCom';
import BWBunchWoolRootLogic from './BWBunchWoolRootLogic';
import { layerHeight, woolLayer } from './woolLayer';

/**
 * The game compares wool by this colour alone, so kinds that share a stage need different base
 * tones.
 */
const colorOf = (kind: number) => kindTones(kind).base;
/** From an item's middle down to its feet. */
const feet = -180;

/**
 * Floor 0 sits at -180 + 58 = -122 and floor 3 at 40. The item's showAtRest later gives the mark
 * its sign or hides it.
 */
function layer(floor: number) {
  const [spine, guadian] = [component(Figure, { data: woolLayer }), node('guadian')];
  const mark = pictureNode('tag', tag(0), { y: layerHeight / 2 - 3 });
  const made = node('layer', { y: feet + neckY + floor * layerHeight }, [node('wool', {}, [spine]), mark, guadian]);
  return { node: made, spine, guadian, tag: mark };
}

export function woolStage(level: StackLevel, number: number): Node {
  const { stacks, sizes, capacity, spares } = level;
  // Stages 1 and 2 get the first farm, 9 and 10 the fifth, and 11 the first again.
  const { wearer, ground, wall } = farms[Math.floor((number - 1) / 2) % farms.length];
  // Spares are counted in, so the rows don't shift when one opens.
  const count = stacks.length + spares;
  const rows = count > 10 ? 3 : 2;
  const cols = Math.ceil(count / rows);
  // Ten items make two rows of five, 690 wide at the closer pitch; twelve make three rows of four,
  // 624 wide.
  const pitch = { x: cols > 4 ? 138 : 156, y: 404 };
  const [width, height] = [cols * pitch.x, rows * pitch.y];
  const places = Array.from({ length: count }, (_, i) => inRows(i, count, rows, pitch));
  // Kept apart from the items so that shadowRoot can lie under all of them; setActive shows or
  // hides each with its item.
  const shadows = places.map(({ x, y }) => pictureNode('shadow', softShadow(116), { x, y: y + feet }));
  const tags = Object.fromEntries(stacks.flat().map((kind) => [colorOf(kind), tag(kind)]));
  const item = (i: number) => {
    const size = sizes?.[i] ?? capacity;
    const layers = Array.from({ length: size }, (_, floor) => layer(floor));
    const top = feet + neckY + size * layerHeight;
    // Starting inactive is what makes the game's onLoad file an item under noActiveItemComs.
    return node('item', { ...places[i], size: [pitch.x / 1.1, 370], active: i < stacks.length }, [
      pictureNode('wearer', wearerPicture(wearer, size), { y: feet, anchor: [0.5, 0] }),
      layers.map(({ node }) => node),
      pictureNode('joy', joy(wearer), { y: top, active: false }),
      node('lihua', { y: top, active: false }, [component(Figure, { data: stars })]),
      component(BWBunchWoolItemCom, { spineInfos: layers, colors: stacks[i]?.map(colorOf), tags, shadow: shadows[i] }),
    ]);
  };
  // The knitter and her cat stand below the rows.
  const strip = rows < 3 ? 210 : 150;
  // Two rows give -404 - 210 + 14 = -600, which is 14 above the board's lower edge.
  const low = -height / 2 - strip + 14;
  const scale = strip / 160;
  // The rope comes last so that the thread is drawn over the items. The anchor keeps the board's
  // origin in the middle of the rows, although the strip adds height below.
  return stackStage(level, number, wall, component(BWBunchWoolGameLogic), [
    node('board', { size: [width, height + strip], anchor: [0.5, (height / 2 + strip) / (height + strip)] }, [
      fitBoard({ above: belowClock - 16, largest: 1.4, spareAbove: 0.6 }),
      [...new Set(places.map(({ y }) => y + feet)), low].map((y) => pictureNode('terrace', ground, { y })),
      onlooker(oldWoman, { x: -90 * scale, y: low, scale: 0.9 * scale }),
      [0, 5, 2].map((kind, i) =>
        pictureNode('ball', wool(kind, 52), {
          x: (i - 1) * 22 * scale,
          y: low + (i === 1 ? 50 : 18) * scale,
          scale: 0.85 * scale,
        }),
      ),
      onlooker(cat, { x: 90 * scale, y: low, scale: 0.7 * scale }),
      // Pale outlines keep the places of the items that a tool opens.
      places
        .slice(stacks.length)
        .map(({ x, y }) =>
          pictureNode('spare', wearerPicture(wearer, capacity), { x, y: y + feet, anchor: [0.5, 0], opacity: 40 }),
        ),
      node('shadowRoot', {}, [shadows]),
      node('itemRoot', {}, [places.map((_, i) => item(i))]),
      node('rope', { active: false }, [component(Graphics)]),
    ]),
  ]);
}

/**
 * The method given to the added key must match the handler in BWBunchWoolRootLogic, and its name
 * is the one that spareKey and useTool give.
 */
export const woolRoot = (): Node =>
  node('bunchWool', {}, [
    component(BWBunchWoolRootLogic),
    backdrop(farms[0].wall),
    node('levelRoot'),
    toolKeys(undoKey, timeKey, { name: '加位', icon: 'plus', method: 'onClickAddContainer' }),
    aimAboveKeys('每只羊驼只戴一种颜色'),
    stageCurtain(),
  ]);
