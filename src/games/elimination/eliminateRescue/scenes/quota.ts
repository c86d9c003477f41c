/*
 * Lays out a level in which matches on a masked square board below serve the colour quotas shown
 * on three crates above. The crates stand on a bridge between the role and the right edge, while a
 * wolf comes from the left at the level's speed. The game logic gets refs to the role, the wolf
 * and the crates; the board is an independent node with its own logic.
 */
import { wolf } from '../../../../art/figures/cast/wolf';
import { panel } from '../../../../art/things/boards';
import { ball, gem } from '../../../../art/things/signs';
import { plank } from '../../../../art/things/wood';
import { BoxCollider, component, Layout, label, Mask, node, type Pieces, pictureNode, ref } from '../../../../engine';
import { quotaBox } from '../art';
import { ERGridNodeLogicNewGame1 } from '../boards/ERGridNodeLogic';
import { ERItemMapLogicNewGame1 } from '../boards/ERNewGameBoard';
import { boxNames, EliminateRescueGameLogicNew1 } from '../logics/EliminateRescueGameLogicNew1';
import { ERMoveNodeLogic } from '../logics/ERMoveNodeLogic';
import type { QuotaLevel } from '../things';
import { actor, box, cells, hurtBox, inputNode, land, type Theme } from './parts';

/** Pink, yellow, blue. */
const kinds = [7, 2, 5];
/**
 * The role, the wolf, the crates and the planks are all placed from this height, so they move
 * together.
 */
const bridgeY = 230;

/** A bridge with a wolf on it, and three crates in the way. */
export function quotaScene({ quotas, columns, speed }: QuotaLevel, theme: Theme): Pieces {
  // Rounded down to whole cells, so the frame and the board use side, not 650: 7 columns give 92
  // and a side of 644.
  const size = Math.floor(650 / columns);
  const side = size * columns;
  const bottom = -490;
  const picture = (kind: number) => (kind === 2 ? gem(kind, size) : ball(kind, size));
  // Crate names, kinds and quotas are matched by index: the second crate takes its name from
  // boxNames[1], shows kind 2 and starts at quotas[1]. A change of order in one list has to be
  // made in all three.
  return [
    component(EliminateRescueGameLogicNew1, {
      roleNode: ref('role'),
      role2Node: ref('wolf'),
      boxNode: ref('boxes'),
      loseDelay: 1,
    }),
    theme.sky(),
    land(theme.soil, bottom - 10),
    pictureNode('frame', panel(side + 44, side + 44, 'table'), { y: bottom + side / 2 }),
    node('board', { x: -side / 2, y: bottom, anchor: [0, 0] }, [
      component(Mask),
      component(ERItemMapLogicNewGame1, {
        ...cells(kinds, size, { type: ERGridNodeLogicNewGame1, picture }),
        line: columns,
        row: columns,
        gridMoveSpeed: 1300,
      }),
    ]),
    pictureNode('bridge', plank(1040, 44), { y: bridgeY - 22 }),
    node('boxes', { x: 345, y: bridgeY + 75, size: [300, 150], anchor: [1, 0.5] }, [
      component(Layout, { sizesNode: true }),
      boxNames.map((name, i) =>
        pictureNode(name, quotaBox(kinds[i]), {}, [node('num', { y: -28 }, [label(`${quotas[i]}`, 48)])]),
      ),
    ]),
    actor('role', theme.friend, { x: -5, y: bridgeY, scale: 1.1 }, hurtBox()),
    actor(
      'wolf',
      wolf,
      { x: -325, y: bridgeY, scale: 1.35 },
      [
        component(BoxCollider, box(50, 120, 0, 60)),
        component(ERMoveNodeLogic, { movePos: { x: speed / 60, y: 0 }, isChangePos: false }),
      ],
      'yidong',
    ),
    inputNode(),
  ];
}
