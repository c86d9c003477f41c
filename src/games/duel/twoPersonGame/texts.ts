import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { casts } from './catMouse/art';
import type { CatMouseLevel } from './catMouse/level';
import type { DuelLevel } from './level';

const lastLoses = (doing: string, last: string) =>
  `选好每次${doing}，\n${last}的人输：\n只能选1或2的时候，\n给对方留1、4、7、10……`;

const putTip = lastLoses('放几个', '放最后一个');
const pluckTip = lastLoses('拔几根毛', '拔最后一根');

/** The tip, which all levels of a rule share, and the sentence over the board, which counts and speaks as the keys do. */
const rules = {
  corner: ['移动自己的棋子，\n先堵住通往出口的路，\n再围得敌方无路可走！', '堵住出口，围住敌方'],
  circle: ['先堵住敌方去边上的要道，\n再一步步把它圈起来！', '它蒙着眼乱走，别让它到边上'],
  take: ['选好每次拿几个，\n拿到最后一个的人赢：\n让剩下的数总是\n“最多能拿的数加1”的倍数。', '轮流拿，拿到皇冠就赢'],
  bands: [putTip, '轮流放，放最后一根的输'],
  crates: [putTip, '轮流放，放最后一箱的输'],
  penguins: [putTip, '轮流放，放最后一只的输'],
  turn: [lastLoses('转几圈', '转最后一圈'), '轮流转，转最后一圈的输'],
  handful: [pluckTip, '轮流拿虎毛，拿最后一根的输'],
  pluck: [pluckTip, '轮流拔毛，拔最后一根的输'],
  strike: [lastLoses('拍几下', '拍最后一下'), '轮流拍，拍最后一下的输'],
} as const;

/** Up to which level each rule holds. */
const runs = [
  [10, 'corner'],
  [20, 'circle'],
  [25, 'corner'],
  [45, 'take'],
  [50, 'bands'],
  [55, 'take'],
  [60, 'turn'],
  [65, 'handful'],
  [70, 'pluck'],
  [75, 'crates'],
  [80, 'penguins'],
  [85, 'strike'],
  [90, 'take'],
] as const;

/** Who alone can go where: for the tip, and for the sentence over the board where it tells more than the rule. */
function ownWays({ cast, tunnels, planks }: CatMouseLevel): [answer?: string, task?: string] {
  const { DName, WName } = casts[cast];
  if (!planks) return tunnels ? [`虚线小路只有${DName}能走。`, '堵住出口，虚线只有敌方能走'] : [];
  if (!tunnels) return [`蓝桥只有${WName}能走。`, '堵住出口，蓝桥只有我方能走'];
  return [`虚线只有${DName}能走，蓝桥只有${WName}能走。`, '虚线归敌方，蓝桥归我方'];
}

/** Beside a hole the runner gets away in the middle of the board, too. */
const besideHoles = '圈住它，别让它到边上或车旁';

/** Nothing on the board shows it. */
const parked = '车堵不住。';

/** The rule's tip names the remainders for counts up to 2; others need their own. */
function answerOf(board: DuelLevel): string | undefined {
  if ('cats' in board) return ownWays(board)[0];
  if ('hint' in board) return board.holes ? `${parked}${board.hint}` : board.hint;
  if (!('lastWins' in board) || board.lastWins || board.most === 2) return undefined;
  const left: number[] = [];
  for (let rest = 1; rest < board.amount; rest += board.most + 1) left.push(rest);
  return `这一关最多能选${board.most}，\n给对方留${left.join('、')}！`;
}

export const texts: LevelWords<DuelLevel> = (level, _prefabId, board) => {
  const [gameTip, task] = rules[runs.find(([last]) => level <= last)![1]];
  return {
    successTip: ['棋高一着，你赢啦！', '这一局，你拿下了！', '对手心服口服！', '笑到最后的是你！'],
    gameTip,
    gameAnswer: answerOf(board),
    task: ('cats' in board && ownWays(board)[1]) || ('holes' in board && besideHoles) || task,
  };
};
