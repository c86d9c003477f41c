/*
 * Builds one flat list of hard games, each with its kind, shown name, icon bundle and tab. Each
 * `rows` call turns pairs of kind and name into records for one tab, and the spreads join them in
 * the order written here. A tab may come in several runs, so moving a game to another run can
 * change its tab as well as its place.
 */
import { GameTypeDef as Kind } from './GameTypeDef';
import { ShowType } from './MainUIGameConfig.json';

export interface HardGame {
  GameType: Kind;
  /** Also the name of its icon in the bundle that `GameIcon` names. */
  GameName: string;
  GameIcon: string;
  /**
   * The list isn't sorted by this: a Hot game comes first, then a New one, then Hot ones again.
   */
  showType: ShowType;
}

/**
 * The pair [Kind.MainScrew, '打螺丝'] under Hot becomes a record with that kind and name, `showType`
 * 1 and the icon bundle 'HardGameIcon', which is the same for all rows.
 */
const rows = (showType: ShowType, games: readonly (readonly [Kind, string])[]): HardGame[] =>
  games.map(([GameType, GameName]) => ({ GameType, GameName, GameIcon: 'HardGameIcon', showType }));

/** The games that the list of hard games offers. */
export const GameHardAddConfig: readonly HardGame[] = [
  ...rows(ShowType.Hot, [[Kind.SaveAnimals, '救救动物']]),
  ...rows(ShowType.New, [[Kind.MajhongLine, '麻将连连看']]),
  ...rows(ShowType.Hot, [
    [Kind.MahjongTriple, '麻将三消'],
    [Kind.Majiang, '麻将挪对子'],
  ]),
  ...rows(ShowType.New, [[Kind.HotPotElimination, '涮火锅']]),
  ...rows(ShowType.Hot, [
    [Kind.MajhongElimination, '极限消除'],
    [Kind.MainScrew, '打螺丝'],
    [Kind.AnimalsEliminate, '动物三消'],
    [Kind.ChickPackage, '运输小鸡'],
    [Kind.PourWater, '烧脑倒水'],
    [Kind.SeparateChanllenge, '分类挑战'],
    [Kind.FruitPackage, '水果装箱'],
    [Kind.MjongCompose, '麻将合成'],
  ]),
  ...rows(ShowType.New, [
    [Kind.ShoppingCartSort, '购物车归类'],
    [Kind.ChainVendingMachine, '串串售货机'],
    [Kind.MergingBalloon, '气球消消'],
    [Kind.PackingElimination, '装箱消除'],
    [Kind.MovingBricks, '排队搬砖'],
    [Kind.BunchWool, '整理毛线'],
    [Kind.PutOutNail, '拔出螺丝'],
    [Kind.LightBulb, '点亮灯泡'],
    [Kind.ScrewGroup, '螺母分组'],
    [Kind.DartBalloon, '飞镖气球'],
    [Kind.PaPaQuan, '卷啪啪圈'],
    [Kind.GetIntoCar, '殿下请上车'],
    [Kind.FlowerElimination, '花朵消除'],
    [Kind.PigArchCabbage, '猪拱白菜'],
    [Kind.PackMacarons, '马卡龙收纳'],
  ]),
  ...rows(ShowType.More, [
    [Kind.AIChallege, 'AI挑战'],
    [Kind.EliminateChain, '锁链消除'],
    [Kind.MovePencil, '移走铅笔'],
    [Kind.EliminateBlocks, '消除方块'],
    [Kind.CommandChannel, '指挥航道'],
    [Kind.BlocksUpgrade, '方块升级'],
    [Kind.CrazyCut, '切切食物'],
    [Kind.Dyeing, '烧脑染色'],
    [Kind.FullBall, '装满球球'],
    [Kind.CarSort, '汽车排序'],
    [Kind.GSKH, '杠上开花'],
    [Kind.TrunkCollection, '行李箱收纳'],
    [Kind.DogHeadEscape, '狗头逃脱'],
    [Kind.SpiderCard, '蜘蛛纸牌'],
    [Kind.SharkStrand, '鲨鱼搁浅'],
    [Kind.Placement, '归类摆放'],
    [Kind.PackMoneyBox, '装满钱罐'],
    [Kind.BrainOnBus, '烧脑上车'],
  ]),
];
