/*
 * Builds the node tree of the duel: type and clock at the top, then the race, the questions, the
 * keys and the layer for the start signal. List_Key and Layer_Question are empty here, and
 * Scene_Game_KouSuan fills them when it starts. That class finds the nodes by name, so names have
 * to change in both places.
 */
import { glyph } from '../../art/drawing/glyphs';
import { ink, inkSoft, type ToneName, tone, white } from '../../art/drawing/palette';
import { barFill, plaque } from '../../art/panels/panels';
import { assign, component, Layout, label, node, pictureNode, prefab, Sprite } from '../../engine';
import { markPressedInTurn } from '../../engine/keys';
import { Count_Down, TIME_FORMAT } from '../../store/components/Count_Down';
import { signKey, titledKey } from '../../store/components/keys';
import { cover, Pin, veil } from '../../store/components/screen';
import { portrait, raceGround } from './art';
import { keySize } from './Key_One';
import { lane } from './lane';
import { Scene_Game_KouSuan } from './Scene_Game_KouSuan';

/** Who runs, how far, and in numbers. */
function laneOf(who: string, bar: string, progress: string, colour: ToneName, y: number, face?: 'mine') {
  // The bar is placed by its middle: -326 + 240 = -86, so it spans from -326 to 154.
  const x = lane.left + lane.length / 2;
  const fill = pictureNode(bar, barFill(lane.length, 20, colour), { x });
  // The bar starts empty and is filled along x; the scene moves range towards 1 as questions are
  // answered.
  assign(fill.get(Sprite)!, { kind: 'filled', fill: 'x', range: 0 });
  // The player's portrait is known here, while the opponent's node only reserves its size until
  // the scene sets a picture.
  return node('', { y }, [
    fill,
    face ? pictureNode(who, portrait(0, 84), { x: lane.left }) : node(who, { size: [84, 84], x: lane.left }),
    node(progress, { x: 274 }, [label('', 34, { color: white, cut: tone.leaf.deep })]),
    // The numbers say the same of the last question and of the end. Only the opponent is seen to wait there.
    !face && pictureNode('Mark_Done', glyph('done', 52), { x: lane.left + lane.length - 80, active: false }),
  ]);
}

const [keyWidth, keyHeight] = keySize;
/**
 * List_Key is sized for five keys with four gaps across and three keys with two gaps down, so it
 * has room for 15 keys. Other key sizes or counts need that size worked out anew.
 */
const gap = 13;

/**
 * The zIndex values 40 and 60 leave room for the matching scene, which is added at 50: above the
 * start signal, below btn_Back. The two wide keys span -351 to -121 and -107 to 351, together as
 * wide as the race ground.
 */
export const gamePrefab = prefab('Scene_Game_KouSuan', () =>
  node('Scene_Game_KouSuan', {}, [
    component(Scene_Game_KouSuan),
    cover('bg', 'park'),
    pictureNode('', plaque(360, 104), {}, [
      component(Pin, { top: 76 }),
      node('lbl_Type', { y: 24 }, [label('', 28, { color: inkSoft })]),
      node('lbl_Count_Down', { y: -18 }, [
        label('00:00', 46, { color: ink }),
        component(Count_Down, { _Time_Format: TIME_FORMAT.TIME_M }),
      ]),
    ]),
    pictureNode('Layer_Race', raceGround(), {}, [
      component(Pin, { top: 257 }),
      laneOf('head_Icon_My', 'my_Bar', 'lbl_Progress', 'leaf', 48, 'mine'),
      laneOf('head_Icon_Other', 'other_Bar', 'lbl_Progress_Other', 'berry', -48),
    ]),
    node('Layer_Question', { y: -10 }),
    node('keys', {}, [
      component(Pin, { bottom: 451 }),
      node('List_Key', { size: [5 * keyWidth + 4 * gap, 3 * keyHeight + 2 * gap] }, [
        component(Layout, { kind: 'grid', spacingX: gap, spacingY: gap }),
      ]),
      markPressedInTurn(
        titledKey('btn_Delete', '删除', { w: 230, h: 124, tone: 'berry', icon: 'undo' }, { x: -236, y: -274 }),
      ),
      markPressedInTurn(titledKey('btn_OK', '确定', { w: 458, h: 124, tone: 'sun' }, { x: 122, y: -274 })),
    ]),
    node('Layer_Ready_Go', { active: false, zIndex: 40 }, [
      veil('shade', 0.5),
      node('lbl_Ready_Go', {}, [label('', 150, { color: white, cut: tone.grape.deep })]),
    ]),
    signKey('btn_Back', 'back', {}, { zIndex: 60 }, [component(Pin, { top: 76, left: 70 })]),
  ]),
);
