/*
 * Lays out the game screen as one node tree: a drawn garden, the building site, the tray for the
 * pieces, the tool keys and a hidden opening hint. The scenery and the house take their heights
 * from `ground`, so they move together, while the level plaque, the pause key, the tray and the
 * tools are pinned to the edges of the screen. The labels, the outline and the two layers start
 * without content, and the scene component sits on the root above them.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import hand from '~icons/fluent-emoji-flat/backhand-index-pointing-up?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import { videoMark } from '../../art/drawing/glyphs';
import { ink, inkSoft, world } from '../../art/drawing/palette';
import { area, drawing, rect } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { plaque } from '../../art/panels/panels';
import { panel } from '../../art/things/boards';
import { hasVideos } from '../../art/ui/videos';
import {
  assign,
  Component,
  component,
  ease,
  Graphics,
  Layout,
  label,
  node,
  pictureNode,
  prefab,
  sprite,
  tween,
} from '../../engine';
import { Count_Down } from '../../store/components/Count_Down';
import { signKey, titledKey } from '../../store/components/keys';
import { cover, Pin } from '../../store/components/screen';
import { watchers } from '../../store/components/watchers';
import { boxPicture, piecePicture, pieceSide } from './art';
import type { Cut } from './plan';
import { Scene_Game_FangWuPinTu } from './Scene_Game_FangWuPinTu';

/** The lawn's upper edge, on which the house stands. */
const ground = -46;
const lawn = () =>
  drawing(
    'house lawn',
    [0, 0, 1100, 80],
    () =>
      area('M0 80V26Q270-14 550 8T1100 20V80z', world.parkMidHi) +
      area('M0 80V36Q270-4 550 18T1100 30V80z', world.parkMid),
    0,
  );
const railing = () =>
  drawing('house fence', [0, 0, 1100, 92], () => {
    // Twenty slats in steps of 56: the last starts at 8 + 56 * 19 = 1072 and, being 28 wide, ends
    // exactly on the edge at 1100.
    const slats = Array.from({ length: 20 }, (_, i) => rect(8 + 56 * i, 0, 28, 92, 12, '#FFFAF0'));
    // The two rails come first, so the slats stand in front of them.
    return rect(0, 22, 1100, 14, 0, '#F3E6CF') + rect(0, 58, 1100, 14, 0, '#F3E6CF') + slats.join('');
  });
/** From the door to the tray. */
const path = () =>
  drawing('house path', [-140, 0, 280, 190], () =>
    [
      area('M-46 0H46Q50 90 130 190H-130Q-50 90-46 0z', '#F6D9A4'),
      area('M-30 0H30Q36 90 104 190H-104Q-36 90-30 0z', '#FFE8BF'),
    ].join(''),
  );
/** All that lies below it, down to the edge of the highest screens. */
class Grass extends Component {
  override onLoad(): void {
    // The rectangle begins 1200 below the node and is 1200 high, so its upper edge lies on the
    // node's own y.
    const pen = this.node.addComponent(Graphics, { fillColor: world.parkMid });
    pen.rect(-550, -1200, 1100, 1200);
    pen.fill();
  }
}

/**
 * Shared by the wooden panel and by Layer_Select, which is 44 smaller each way: 658 by 380.
 */
const tray = { width: 702, height: 424 } as const;

/**
 * Two keys of 343 at x -180 and 180 leave a gap of 17 between them.
 */
const tool = (name: string, title: string, raw: string, x: number) =>
  titledKey(name, title, { w: 343, h: 112, tone: 'paper', size: 46, icon: emoji(`${name} icon`, raw, 58) }, { x }, [
    hasVideos && pictureNode('', videoMark(44), { x: 160, y: 44 }),
  ]);

/**
 * Made up for the hint and drawn as number 0, which no real piece has, as those count from 1.
 */
const sample: Cut = { at: [3, 1], cells: ['111', '.1.'] };
const [from, to] = [
  { x: -150, y: -26 },
  { x: 150, y: -26 },
];

/** A hand that drags a piece into its gap, again and again. */
class DragShow extends Component {
  /**
   * One round takes 1.35 seconds: a wait of 0.25, the move of 0.7 and a rest of 0.4 in the gap.
   * Then `set` jumps back without a visible return.
   */
  override onLoad(): void {
    const { node } = this;
    assign(node, from);
    tween(node).delay(0.25).to(0.7, to, ease.quadInOut).delay(0.4).set(from).forever().start();
  }
}

/**
 * The gap is built around `to`: its columns lie at x 85, 150 and 215, its rows at y 6.5 and -58.5,
 * whose middle is -26. So the dragged piece, centred on its node, ends right over the gap.
 */
const opening = () =>
  pictureNode('img_Tips', plaque(610, 360, 48), { y: 190, active: false }, [
    node('', { y: 126 }, [label('把碎片拖进房子，拼满每一格', 40, { color: ink })]),
    node('', { y: 80 }, [label('越快完成越好！', 30, { color: inkSoft })]),
    sample.cells.map((line, row) =>
      [...line].map(
        (cell, column) =>
          cell === '1' &&
          pictureNode('', boxPicture('ground'), { x: to.x + 65 * (column - 1), y: to.y + 32.5 - 65 * row }),
      ),
    ),
    node('', {}, [
      component(DragShow),
      pictureNode('', pieceSide(1, 0, sample)),
      pictureNode('', piecePicture(1, 0, sample)),
      pictureNode('', emoji('opening hand', hand, 96), { x: 18, y: -58 }),
    ]),
  ]);

/**
 * The children go from back to front. The outline, Layer_Box and the finished house share one
 * foot, `ground + 6` with the anchor at the bottom centre, and must be moved together or they no
 * longer coincide. The tray and Layer_Select likewise need the same pin.
 */
export const gamePrefab = prefab('Scene_Game_FangWuPinTu', () =>
  node('Scene_Game_FangWuPinTu', {}, [
    component(Scene_Game_FangWuPinTu),
    cover('bg', 'park'),
    [-318, 318].map((x, i) => pictureNode('', emoji('house tree', tree, 190), { x, y: ground + 66 - 14 * i })),
    pictureNode('', railing(), { y: ground + 34 }),
    pictureNode('', lawn(), { y: ground - 22 }),
    node('', { y: ground - 50 }, [component(Grass)]),
    pictureNode('', path(), { y: ground - 100 }),
    pictureNode('', plaque(330, 104), {}, [
      component(Pin, { top: 76 }),
      node('lbl_Level', { y: 24 }, [label('', 28, { color: inkSoft })]),
      pictureNode('', emoji('house clock', alarmClock, 44), { x: -52, y: -18 }),
      node('lbl_Count_Down', { x: 24, y: -18 }, [label('', 46, { color: ink }), component(Count_Down)]),
    ]),
    signKey('btn_Pause', 'pause', {}, {}, [component(Pin, { top: 76, right: 70 })]),
    watchers(322, 0.82, { y: ground - 12 }),
    node('outline', { y: ground + 6, anchor: [0.5, 0] }, [sprite(undefined, { fit: true })]),
    node('Layer_Box', { y: ground + 6, anchor: [0.5, 0] }, [
      component(Layout, { kind: 'grid', spacingX: 5, spacingY: 5, padding: [2.5, 2.5, 2.5, 2.5] }),
    ]),
    pictureNode('tray', panel(tray.width, tray.height, 'wood'), {}, [component(Pin, { bottom: 376 })]),
    node('tools', {}, [
      component(Pin, { bottom: 84 }),
      tool('btn_AddTime', '加时', alarmClock, -180),
      tool('btn_Tips', '看成品', lightBulb, 180),
    ]),
    node('Layer_Select', { size: [tray.width - 44, tray.height - 44] }, [component(Pin, { bottom: 376 })]),
    node('house', { y: ground + 6, anchor: [0.5, 0], opacity: 0, zIndex: 8998 }, [sprite(undefined, { fit: true })]),
    opening(),
  ]),
);
