/*
 * Turns a harbour's plain data into the node tree of one stage, and builds the screen with the
 * tools around it. Coordinates count half steps between crossings: a crossing has both even, an
 * island both odd, and a ship lies between two crossings with one of each. Islands, markers and
 * ships are all placed through `pointOf`, so they share one scale. Recorded moves name a ship by
 * its index, so solutions depend on the order of the ships.
 */
import flipSign from '~icons/fluent-emoji-flat/counterclockwise-arrows-button?raw';
import { emoji } from '../../../art/drawing/svg';
import { pilot } from '../../../art/figures/cast/pilot';
import { smoke } from '../../../art/figures/effects';
import { BoxCollider, CircleCollider, component, Figure, type Node, node, pictureNode, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard, ScreenLayout } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { dimmer, prompt } from '../common/tools/dimmer';
import { arrowPicture, coasts, island, shipPicture, sight, wake, water } from './art';
import { CommandChannelTurnArrow, turnMarker } from './CommandChannelDef';
import { CommandChannelGameLogic } from './CommandChannelGameLogic';
import { CommandChannelRootLogic } from './CommandChannelRootLogic';
import { CommandChannelShip } from './CommandChannelShip';
import { type Harbour, hull, pitch, pointOf, type Ship, shipSpeed } from './harbour';
import { Squeeze } from './Squeeze';

const { Front, Left, Right } = CommandChannelTurnArrow;

/** A little more than the screen, so that a ship has left when its stern is out of sight. */
class BeyondScreen extends ScreenLayout {
  fit(): void {
    this.node.width = stage.width + 220;
    this.node.height = stage.height + 220;
  }
}

function shipNode(harbour: Harbour, { x, y, heading, turns }: Ship): Node {
  // One entry for each turn still to come and a last one for sailing straight on, so a ship
  // without turns has an arrow too. With 'LR' the entries are Left showing 'LR', Right showing 'R'
  // and Front showing ''.
  const arrowInfos = [...turns, ''].map((turn, i) => ({
    arrow: turn ? (turn === 'L' ? Left : Right) : Front,
    node: pictureNode('arrow', arrowPicture(turns.slice(i)), { y: 3 }),
  }));
  // A heading counts quarter turns, so 3 becomes 270 degrees. The arrow nodes given to
  // `CommandChannelShip` are the very ones placed in the ship's picture below, so what the
  // component changes on them is what the player sees.
  return node('vessel', { ...pointOf(harbour, x, y), angle: 90 * heading, size: [92, 108] }, [
    component(BoxCollider, { size: hull }),
    component(CommandChannelShip, { arrowInfos, speed: shipSpeed }),
    pictureNode('wake', wake(), { y: -92, active: false }),
    node('squeeze', {}, [
      component(Squeeze),
      pictureNode('ship', shipPicture(turns), {}, [arrowInfos.map((info) => info.node)]),
    ]),
    node('yanwu', { scale: 0.6 }, [component(Figure, { data: smoke })]),
  ]);
}

/** Islands between the channels and one ring of them outside, beyond which lies the open sea. */
function islands(harbour: Harbour, coast: number): Node[] {
  const { columns, rows } = harbour;
  // The index of an island near the middle, where the onlooker stands instead of a sight. With 3
  // columns and 4 rows there are 4 islands to a row, so it is 2 * 4 + 1 = 9: column 1, row 2.
  const post = Math.floor(rows / 2) * (columns + 1) + Math.floor(columns / 2);
  return Array.from({ length: (columns + 1) * (rows + 1) }, (_, i) => {
    const [column, row] = [i % (columns + 1), Math.floor(i / (columns + 1))];
    return pictureNode('island', island(coast), pointOf(harbour, 2 * column - 1, 2 * row - 1), [
      i === post
        ? onlooker(pilot, { y: -34, scale: 0.7 })
        : pictureNode('sight', sight(coast, column + 2 * row + rows), { y: 6 }),
    ]);
  });
}

export function channelStage(harbour: Harbour, number: number): Node {
  const { columns, rows, ships } = harbour;
  // Two stages in a row share a coast: 1 and 2 take 0, 3 and 4 take 1, and so on round the list.
  const coast = Math.floor((number - 1) / 2) % coasts.length;
  const markers = Array.from({ length: columns * rows }, (_, i) =>
    node('marker', pointOf(harbour, 2 * (i % columns), 2 * Math.floor(i / columns)), [
      component(CircleCollider, { radius: 6, tag: turnMarker }),
    ]),
  );
  const height = (rows - 1) * pitch + 110;
  // Needs at least one ship. The maker lists ships in the order in which they leave, so the hand
  // of stage 1 points at one that can go at once.
  const first = pointOf(harbour, ships[0].x, ships[0].y);
  // Order is depth here: the mask precedes the ships within the fleet, so its dimmer darkens water
  // and islands but not the ships.
  return node('stage', {}, [
    component(CommandChannelGameLogic),
    backdrop(water(coast)),
    node('harbour', { size: [(columns - 1) * pitch + 100, height] }, [
      fitBoard({ largest: 1.3 }),
      islands(harbour, coast),
      markers,
      node('fleet', {}, [
        node('mask', {}, [dimmer(), prompt('点一艘船，让它掉头', height / 2 + 22, 36)]),
        ships.map((ship) => shipNode(harbour, ship)),
      ]),
      node('touch', { size: [3000, 4000] }, [number === 1 && guideHand([[first.x, first.y]])]),
    ]),
    node('outRect', {}, [component(BeyondScreen)]),
  ]);
}

export const channelRoot = (): Node =>
  node('commandChannel', {}, [
    component(CommandChannelRootLogic),
    backdrop(water(0)),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickRevoke' },
      { name: '翻转', icon: emoji('moving/flip', flipSign, 52), method: 'onClickFlip' },
    ),
    aimAboveKeys('看准箭头，让所有船驶出航道'),
    stageCurtain(),
  ]);

/** A number taps that ship, wherever it lies. */
export const channelWords = (move: string): Solution => [
  { tap: spotOf(LevelRoot.inst.levelNode!.first(CommandChannelGameLogic)!.ships[Number(move)].node) },
];
