import { GamingData } from '../../src/core/app/GamingData';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { audio, stage } from '../../src/engine';
import { type GameTipUI, TipType } from '../../src/flow/windows/GameTipUI';
import { isShowing, part, textOf } from '../../src/menu/windowTouches';
import { type Board, enter } from './game';
import { picturesIn } from './pictures';

/** Over the levels of games that are played one by one, and of those in stages. */
const displays = ['GamingUI', 'GamingUINew'] as const;

/** What a player sees and hears of a level, by the names under which faults tell of it. */
async function signsOf(board: Board) {
  audio.log.length = 0;
  await enter(board);
  stage.run(0.3);
  const display = displays.find((name) => isShowing(name)[0])!;
  const [number, task] = ['title', 'task'].map((name) => textOf(part(display, `levelTip/${name}`)));
  // A tune is named by its mood and its game; some games play theirs as an effect.
  const { folder } = GamingData.curGameLevelConfig;
  const music = audio.log.find((name) => name.endsWith(` ${folder}`));
  UIWind.show(UIDef.Urls.UI.GameTipUI);
  stage.run(0.5);
  const { tipType, ui } = UIWind.get(UIDef.Urls.UI.GameTipUI) as GameTipUI;
  const drawn = ui.tip_img.content;
  const tip = tipType === TipType.Text ? ui.tip_text.text : drawn && `${picturesIn(drawn).length} pictures`;
  return { display, number, task, music, tip };
}

/** Answers what a level that another game lends to this list lacks here. */
export async function lostInList(board: Board, lender: Board): Promise<string | undefined> {
  const [own, here] = [await signsOf(lender), await signsOf(board)];
  if (here.number !== `第 ${board.level} 关`) return `it is shown as "${here.number}"`;
  if (!here.music) return "it plays none of its game's music";
  const lost = (['display', 'task', 'tip'] as const).find((sign) => here[sign] !== own[sign]);
  return lost && `its ${lost} is "${here[lost]}", but "${own[lost]}" in its own game`;
}
