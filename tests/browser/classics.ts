// Runs in the page, beside the program: knows the classic games well enough to win them.
import { AnZanTing_Mgr } from '../../src/classic/AnZanTing/AnZanTing_Mgr';
import type { Scene_Game_AnZanTing } from '../../src/classic/AnZanTing/Scene_Game_AnZanTing';
import { levels } from '../../src/classic/FangWuPinTu/bundle';
import { FangWuPinTu_Data } from '../../src/classic/FangWuPinTu/FangWuPinTu_Data';
import type { Scene_Game_FangWuPinTu } from '../../src/classic/FangWuPinTu/Scene_Game_FangWuPinTu';
import { Select_One } from '../../src/classic/FangWuPinTu/Select_One';
import { KouSuan_Data } from '../../src/classic/KouSuan/KouSuan_Data';
import type { Scene_Game_KouSuan } from '../../src/classic/KouSuan/Scene_Game_KouSuan';
import { Pelimo_Mgr } from '../../src/classic/Pelimo/Pelimo_Mgr';
import type { Scene_Game_WuGui } from '../../src/classic/WuGui/Scene_Game_WuGui';
import { GAME_STATE } from '../../src/classic/WuGui/WuGui_Data';
import { stage } from '../../src/engine';
import type { Scene_Base } from '../../src/store/base/Scene_Base';
import { type Descriptor, Scene_Data } from '../../src/store/data/Scene_Data';
import { Scene_Mgr } from '../../src/store/mgr/Scene_Mgr';
import { allSeen, middle, type Spot, toPage } from './inside';

export * from './inside';

const { SCENE } = Scene_Data;
const open = <S extends Scene_Base>(scene: Descriptor) => Scene_Mgr.Instance.Scene_Handler<S>(scene);

/** Lets the game's clocks run without the wait. */
export const later = (seconds: number): void => stage.run(seconds);

/** The keys that answer the question of the duel. */
export function answer(): Spot[] {
  const duel = open<Scene_Game_KouSuan>(SCENE._Game_KouSuan)!;
  const question = duel._Arr_Question_One[duel._My_Question_Count - 1];
  const keys = allSeen('Key_One');
  return [...String(question.answer)].map((key) => middle(keys[KouSuan_Data.Instance._Arr_Key.indexOf(key)]));
}

/** The way of a piece of the house from the tray to its place; it hangs above the finger. */
export function pieceWay(id: number): Spot[] | undefined {
  const { _Layer_Box: board, _Level_Data: level } = open<Scene_Game_FangWuPinTu>(SCENE._Game_FangWuPinTu)!;
  const piece = allSeen('Select_One').find((one) => one.get(Select_One)!._Id === id);
  if (!piece || id > level.select_count) return undefined;
  const [row, column] = levels[FangWuPinTu_Data.Instance._Select_Level_Id].pieces[id - 1].at;
  const { x, y } = board.toWorld({
    x: 65 * column + 2.5 + piece.width / 2 - board.width / 2,
    y: board.height - 65 * row - 2.5 - piece.height / 2,
  });
  return [toPage(piece.worldPlace), toPage({ x, y: y - 50 })];
}

/**
 * In the last second for hiding, the free place that is farthest away: who is still on his way when the search begins is
 * safe.
 */
export function farSpot(): Spot {
  const { _Map_Handler: map, _Count_Down_DuoCang: clock } = Pelimo_Mgr._Game_Handler;
  holdWhen(() => clock._Time_S <= 1);
  const { x, y } = map._Cur_My_Role!._Init_Pos_Index;
  const ways = [...map._Map_Pos_One.values()]
    .filter(({ _Role_Id }) => !_Role_Id)
    .map((spot) => ({ spot, way: Math.max(Math.abs(spot._Pos_X_Y.x - x), Math.abs(spot._Pos_X_Y.y - y)) }));
  return middle(ways.reduce((far, one) => (one.way > far.way ? one : far)).spot.node);
}
/** Until the finder has found somebody. */
export function untilFound(): void {
  const map = Pelimo_Mgr._Game_Handler._Map_Handler;
  const before = map._Cur_Role_Count;
  for (let steps = 0; steps < 2400 && map._Cur_Role_Count === before; steps++) stage.step();
}

/** Until the player may deal or has to choose; answers whether the game is over. */
export function untilDealt(): boolean {
  const game = open<Scene_Game_WuGui>(SCENE._Game_WuGui)!;
  const isOver = () => open(SCENE._Game_End_WuGui) !== undefined;
  for (let steps = 0; steps < 3600 && !isOver(); steps++) {
    if (game._Game_State === GAME_STATE.PaiFa_Start || allSeen('btn_Order').length) break;
    stage.step();
  }
  return isOver();
}

/** Runs until the sliding picture lies on its target, or far from it. */
export function untilPicture(onTarget: boolean): void {
  const picture = open<Scene_Game_AnZanTing>(AnZanTing_Mgr.Instance.game_Scene)!._view.img_Move;
  holdWhen(() => (onTarget ? Math.abs(picture.x) < 12 : Math.abs(picture.x) > 240), 'pointerup');
}

/** Runs to the moment, and stands still there until the finger comes, or leaves. */
function holdWhen(isTime: () => boolean, until = 'pointerdown'): void {
  for (let steps = 0; steps < 1200 && !isTime(); steps++) stage.step();
  const { frame } = stage;
  stage.frame = () => 0;
  const goOn = () => {
    stage.frame = frame;
  };
  document.querySelector('canvas')!.addEventListener(until, goOn, { once: true, capture: true });
}
