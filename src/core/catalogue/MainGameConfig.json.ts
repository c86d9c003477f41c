import { GameTypeDef as Kind } from './GameTypeDef';

/** The games of which one is drawn as the main menu's own; `pro` is the weight. */
export const MainGameConfig = [
  { id: 0, GameType: Kind.MainScrew, GameName: '打螺丝', pro: 100 },
  { id: 1, GameType: Kind.SaveAnimals, GameName: '救救动物', pro: 100 },
  { id: 2, GameType: Kind.MahjongTriple, GameName: '麻将三消', pro: 100 },
  { id: 3, GameType: Kind.PourWater, GameName: '烧脑倒水', pro: 100 },
  { id: 4, GameType: Kind.AnimalsEliminate, GameName: '动物三消', pro: 100 },
  { id: 5, GameType: Kind.SeparateChanllenge, GameName: '分类挑战', pro: 100 },
  { id: 6, GameType: Kind.MergeTen, GameName: '麻将合十', pro: 100 },
] as const;

/** The range of the draw. */
export const GameRandomMaxNum = 700;
