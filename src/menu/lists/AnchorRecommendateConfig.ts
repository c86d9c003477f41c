import { GameTypeDef as Kind } from '../../core/catalogue/GameTypeDef';

export interface RecommendedGame {
  /** The bundle of the icon, which is named like the game. */
  GameIcon: string;
  GameName: string;
  GameType: Kind;
}

const games: readonly (readonly [Kind, string])[] = [
  [Kind.FruitPackage, '水果装箱'],
  [Kind.DogHeadEscape, '狗头逃脱'],
  [Kind.PigArchCabbage, '猪拱白菜'],
  [Kind.FlowerElimination, '花朵消除'],
  [Kind.GetIntoCar, '殿下请上车'],
  [Kind.SharkStrand, '鲨鱼搁浅'],
  [Kind.GSKH, '杠上开花'],
  [Kind.Majiang, '麻将挪对子'],
  [Kind.MajhongElimination, '极限消除'],
  [Kind.PaPaQuan, '卷啪啪圈'],
  [Kind.MovingBricks, '排队搬砖'],
  [Kind.MajhongLine, '麻将连连看'],
  [Kind.MahjongTriple, '麻将三消'],
  [Kind.SaveAnimals, '救救动物'],
  [Kind.HotPotElimination, '涮火锅'],
  [Kind.AnimalsEliminate, '动物三消'],
  [Kind.ChickPackage, '运输小鸡'],
  [Kind.MergingBalloon, '气球消消'],
];

/** The games that the menu recommends, in their order. */
export const AnchorRecommendateConfig: readonly RecommendedGame[] = games.map(([GameType, GameName]) => ({
  GameIcon: 'HardGameIcon',
  GameName,
  GameType,
}));
