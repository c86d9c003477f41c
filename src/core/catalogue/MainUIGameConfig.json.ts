/*
 * Holds the tabs and the two lists behind the menu's game list. `UI` is three games written out by
 * hand with kind and name alone; `List` is put together by `rows`, one run for each tab, in the
 * order written here. While building its records `rows` looks up every kind in `unlockedByList`,
 * so that table has to be defined before the lists.
 */
import { GameTypeDef as Kind } from './GameTypeDef';

/** The tab of a list on which a game stands. */
export enum ShowType {
  /**
   * Numbering starts at 1, so every tab is truthy, unlike the undefined of a game that stands on
   * no tab.
   */
  Hot = 1,
  New = 2,
  More = 3,
  Dragon = 4,
}

export interface ListedGame {
  gameType: Kind;
  /** Also the name of its icon, "resources://sprite/gameIcon/<name>_bg". */
  name: string;
  /** None: on no tab. */
  showType?: ShowType;
  /** The game list unlocks such a game by itself. */
  limitNum?: number;
}

/**
 * The `limitNum` of each kind that has one. It reaches only records made by `rows`: the same kinds
 * under `UI` carry none.
 */
const unlockedByList = new Map<Kind, number>([
  [Kind.RecaptureQY, 8],
  [Kind.CutRopeRescue, 10],
  [Kind.RiverChallenge, 10],
  [Kind.MathProblem, 10],
  [Kind.FunnyScrew, 10],
  [Kind.BurnBrain, 10],
  [Kind.FindFault, 10],
  [Kind.BargainMaster, 10],
  [Kind.FillBox, 10],
  [Kind.FillInColor, 10],
]);

/**
 * Under Hot, [Kind.RecaptureQY, '夺回秋雅'] becomes a record with `showType` 1 and `limitNum` 8.
 * ObserveChallenge isn't in the map, so its `limitNum` is undefined. An undefined tab is passed on
 * as it is, which keeps CoinCompose in the list but on no tab.
 */
const rows = (showType: ShowType | undefined, games: readonly (readonly [Kind, string])[]): ListedGame[] =>
  games.map(([gameType, name]) => ({ gameType, name, showType, limitNum: unlockedByList.get(gameType) }));

/** The games that the menu's game list offers. */
export const MainUIGameConfigJson: { readonly UI: readonly ListedGame[]; readonly List: readonly ListedGame[] } = {
  UI: [
    { gameType: Kind.BargainMaster, name: '砍价大师' },
    { gameType: Kind.RecaptureQY, name: '夺回秋雅' },
    { gameType: Kind.BurnBrain, name: '燃烧大脑' },
  ],
  List: [
    ...rows(ShowType.Hot, [
      [Kind.CutRopeRescue, '割绳救援'],
      [Kind.ObserveChallenge, '观察挑战'],
      [Kind.RiverChallenge, '趣味过河'],
      [Kind.Peekaboo, '影子藏身'],
      [Kind.MathProblem, '合并方块'],
      [Kind.FunnyScrew, '趣味螺丝'],
      [Kind.BrainHoleShiftGrid, '脑洞移格'],
      [Kind.BurnBrain, '燃烧大脑'],
      [Kind.ChuanchuanSort, '串串排序'],
      [Kind.HunterMan, '烧脑围堵'],
      [Kind.FindFault, '欢乐找茬'],
      [Kind.PigGoHome, '小猪回笼'],
      [Kind.BargainMaster, '砍价大师'],
      [Kind.RecaptureQY, '夺回秋雅'],
    ]),
    ...rows(ShowType.New, [
      [Kind.DigitalMerger, '数字合并'],
      [Kind.TubeRescue, '管道救援'],
      [Kind.BrainPourWater, '脑洞倒水'],
      [Kind.TwoPersonGame, '双人博弈'],
      [Kind.GiveChange, '找零专家'],
      [Kind.ReasonablePlanning, '合理规划'],
      [Kind.PullRopeRescue, '牵绳救援'],
      [Kind.GearRescue, '齿轮救援'],
      [Kind.RingRemoval, '智力取环'],
      [Kind.PiecingShape, '拼合图形'],
      [Kind.MergeBattle, '合并战斗'],
      [Kind.DyeingChallenge, '染色挑战'],
      [Kind.BlockCollide, '积木碰撞'],
      [Kind.ParkingCar, '规划停车'],
      [Kind.PowerSocket, '插座通电'],
      [Kind.MoveRope, '移绳战斗'],
    ]),
    ...rows(ShowType.More, [
      [Kind.GraphicChallenge, '图形挑战'],
      [Kind.ClassSort, '分类排序'],
      [Kind.BuildBlockPave, '积木铺路'],
      [Kind.JigsawPuzzle, '拼图达人'],
      [Kind.FunnyMove, '趣味移动'],
      [Kind.FillBox, '填格专家'],
      [Kind.SaveNewYearPig, '救救年猪'],
      [Kind.PavingFill, '脑洞铺格'],
      [Kind.FunnyDrawPin, '趣味抽针'],
      [Kind.EliminateRescue, '消除救援'],
      [Kind.JigsawClassify, '拼图分类'],
      [Kind.FillInColor, '图形填色'],
      [Kind.SaleHighPrice, '卖出高价'],
      [Kind.AirdropRescue, '空投救援'],
      [Kind.HuaRongDao, '华容道'],
    ]),
    ...rows(undefined, [[Kind.CoinCompose, '硬币合成']]),
    ...rows(ShowType.Dragon, [
      [Kind.NewYearDragon7, '五谷丰登'],
      [Kind.NewYearDragon6, '财运亨通'],
      [Kind.NewYearDragon5, '万事如意'],
      [Kind.NewYearDragon4, '福星高照'],
      [Kind.NewYearDragon3, '恭喜发财'],
      [Kind.NewYearDragon2, '财源广进'],
      [Kind.NewYearDragon1, '龙年大吉'],
    ]),
    ...rows(ShowType.More, [[Kind.ReachTheTop, '登上顶峰']]),
  ],
};
