import { GameTypeDef } from '../../core/catalogue/GameTypeDef';

/** The games of the daily ladder; their pictures lie in the bundle `GameIcon` under their names. */
export const DailyChanllengeConfigJson = (
  [
    ['救救动物', GameTypeDef.SaveAnimals],
    ['麻将三消', GameTypeDef.MahjongTriple],
    ['打螺丝', GameTypeDef.MainScrew],
    ['合十麻将', GameTypeDef.MergeTen],
  ] as const
).map(([GameName, GameType], id) => ({ id, GameIcon: 'HardGameIcon', GameName, GameType }));
