/*
 * Turns the rows of a demolition level into its scene. The map first builds its cells; then each
 * mark of the rows either hides its cell and puts a cone there, or lays a lot and, for a digit
 * above 0, raises a house of that height. Lots, map and car are separate nodes, the ground before
 * the map. The car begins in a node of its own, and the game logic moves it into the map at the
 * start.
 */
import { builder } from '../../../art/figures/cast/builder';
import { plaque } from '../../../art/panels/panels';
import { asBoard } from '../../../art/scenery/behind';
import { cone } from '../../../art/things/vehicles';
import { component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { clickInput } from '../../../kits/input/clickInput';
import { guideHand } from '../../../kits/screen/GuideHand';
import { outdoorLevel } from '../common/table/Table';
import { bulldozer, frontY, lotPicture, roofPicture, storeyPicture, wallTones } from './art';
import { RDCarLogic } from './RDCarLogic';
import { RDHouseItem } from './RDHouseItem';
import { RDMapGridItem } from './RDMapGridItem';
import { RDMapNode } from './RDMapNode';
import { ReasonableDemolitionGameLogic } from './ReasonableDemolitionGameLogic';
import { cellSize, type DemolitionLevel, overlap, ways } from './things';

/**
 * The anchor is the middle of the lower edge, so a part's y is the height of its foot. RDHouseItem
 * counts on this when it sets storeys and roof at multiples of storeyHeight.
 */
const standing = { anchor: [0.5, 0] } as const;

/** Houses of one height have one colour. */
function house(storeys: number): Node {
  // Needs at least one storey, as 0 would look up index −1 and find no tone. The tone belongs to
  // the full height, so a house keeps its colour while it is knocked down.
  const name = wallTones[storeys - 1];
  const upper = (kind: 'odd' | 'even') => prefab(kind, () => pictureNode(kind, storeyPicture(name, kind), standing));
  // RDHouseItem takes its children by position: ground, stack, roof. Keep this order, and keep the
  // count the first label below the house, as the number is written there.
  return node('house', { y: frontY }, [
    component(RDHouseItem, { oddLayerPrefab: upper('odd'), evenLayerPrefab: upper('even') }),
    pictureNode('ground', storeyPicture(name, 'ground'), standing, [node('count', { y: 26 }, [label('', 38)])]),
    node('stack'),
    pictureNode('roof', roofPicture(name), standing),
  ]);
}

export function reasonableDemolitionLevel({ rows, start, steps, way, guide }: DemolitionLevel, number: number): Node {
  const map = component(RDMapNode, {
    line: rows.length,
    row: rows[0].length,
    delta: overlap,
    gridPrefab: prefab('cell', () => node('cell', { size: cellSize }, [component(RDMapGridItem)])),
  });
  // The map looks for its cells below its own node, so it has to be in one before build is called;
  // getMapGrid is of use only after that.
  const site = node('map', {}, [map]);
  map.build();
  const lots = map.getMapGrid().map((cells, r) =>
    cells.map((cell, c) => {
      // One digit is one cell. A "." becomes NaN, which counts as false just like 0, so neither
      // gets a house.
      const storeys = Number(rows[r][c]);
      // A gap is a hidden cell, not an absent one, so the rows keep their length and the indexes
      // still fit. The game logic later treats hidden cells as no cell, and the car cannot enter
      // them.
      cell.isHide = rows[r][c] === '.';
      cell.houseItemPrefab = prefab('house', () => house(storeys));
      if (storeys) cell.BulidHouse().setLayer(storeys);
      const { x, y } = cell.node;
      return cell.isHide
        ? pictureNode('cone', cone(), { x, y })
        : pictureNode('lot', asBoard(lotPicture((r + c) % 2 > 0)), { x, y });
    }),
  );
  const from = map.getMapGrid()[start[0]][start[1]].node;
  // The guiding hand shows the first step of the stored way. ways gives rows before columns, and y
  // grows upwards while rows count downwards, hence the minus: a step of one row down moves the
  // hand from 40 to 200 below the middle of the car's cell.
  const [down, right] = ways[way[0]];
  const { width, height } = site;
  return outdoorLevel(
    'reasonableDemolition',
    number,
    [
      pictureNode('steps', plaque(320, 80), { x: 50, y: -height / 2 - 100 }, [node('text', {}, [label('', 44)])]),
      onlooker(builder, { x: -190, y: -height / 2 - 160 }),
      // The ground lies apart from the cells, or the next one's would hide the car on its way.
      node('lots', {}, lots),
      site,
      node('car', {}, [
        node('figure', { y: frontY + 14 }, [component(Figure, { data: bulldozer })]),
        component(RDCarLogic, { initPos: { x: start[0], y: start[1] } }),
      ]),
      node('gameNode', { size: [2000, 3000] }),
      guide &&
        guideHand([
          [from.x, from.y - 40],
          [from.x + 160 * right, from.y - 40 - 160 * down],
        ]),
      clickInput(),
      component(ReasonableDemolitionGameLogic, { clickNum: steps }),
    ],
    [Math.max(width, 500), height + 330],
  );
}
