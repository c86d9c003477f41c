/*
 * Builds the node tree of the game's scene: the floor, an empty layer for the map, hints, the
 * choice of a role, and the bar at the top with clock and keys. Most texts here are starting
 * values or empty. Pins hold the hints to the lower edge of the screen and the bar to the upper
 * one.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { glyph } from '../../art/drawing/glyphs';
import { ink, inkSoft, tone, white } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { plaque, toast } from '../../art/panels/panels';
import { component, Layout, label, node, pictureNode, prefab, sprite } from '../../engine';
import { Count_Down } from '../../store/components/Count_Down';
import { videoCorner, wordKey } from '../../store/components/keys';
import { cover, Pin, veil } from '../../store/components/screen';
import { guide } from './Guide';
import { party } from './Party';
import { Rows } from './Rows';
import { Scene_Game_Pelimo } from './Scene_Game_Pelimo';

/**
 * The text before the clock says "Countdown:". The row sits at -26 and the level's title at 24, so
 * the clock is the lower line of the plaque.
 */
const clockRow = () =>
  node('', { y: -26 }, [
    component(Layout, { sizesNode: true }),
    node('lbl_DaoJiShi', {}, [label('倒计时：', 32, { color: inkSoft })]),
    node('lbl_Count_Down', {}, [label('06:00', 36, { color: ink }), component(Count_Down)]),
  ]);

/**
 * Asks "Who do you want to play?" above the rows of roles. The frame starts without a picture.
 */
const choice = () =>
  node('Layer_Select', {}, [
    veil('mask', 0.5),
    node('frame', { y: -60 }, [sprite(undefined, { fit: true })]),
    node('title', {}, [label('你想扮演谁？', 58, { color: white, cut: tone.sky.deep })]),
    node('Layer_Role', { y: -112 }, [component(Rows)]),
  ]);

/**
 * Two nodes carry a countdown: the clock in the head, and the one inside the tips, which starts
 * inactive within a layer that is inactive too, so both must be switched on before it shows. The
 * aim, "Tap the green arrow to hide; stay to the last and you win", is pinned 68 higher than the
 * tips, which keeps the two toasts from overlapping. The head and both keys share a top of 80 to
 * stay in one line.
 */
export const scenePrefab = prefab('Scene_Game_Pelimo', () =>
  node('Scene_Game_Pelimo', {}, [
    component(Scene_Game_Pelimo),
    cover('floor'),
    node('Layer_Map'),
    node('Layer_Tips', { active: false }, [
      component(Pin, { bottom: 156 }),
      pictureNode('', toast(400, 68)),
      node('lbl_Tips', {}, [label('', 38, { color: white })]),
      node('lbl_Count_Down_DuoCang', { x: 140, active: false }, [
        label('15', 48, { color: tone.sun.hi }),
        component(Count_Down),
      ]),
    ]),
    guide(),
    node('Aim', {}, [
      component(Pin, { bottom: 224 }),
      pictureNode('', toast(600, 56)),
      node('lbl_Aim', {}, [label('点绿色箭头躲起来，留到最后就赢', 32, { color: white })]),
    ]),
    party(),
    choice(),
    pictureNode('head', plaque(440, 112), {}, [
      component(Pin, { top: 80 }),
      node('lbl_Level', { y: 24 }, [label('', 42, { color: ink })]),
      clockRow(),
    ]),
    wordKey('btn_AddTime', '加时', emoji('alarm', alarmClock, 50), {}, [
      component(Pin, { top: 80, left: 78 }),
      videoCorner(),
    ]),
    wordKey('btn_Pause', '暂停', glyph('pause', 50), {}, [component(Pin, { top: 80, right: 78 })]),
  ]),
);
