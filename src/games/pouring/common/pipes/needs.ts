import { LiquidType } from './PLCDef';

const { shui, bin, huo, neng } = LiquidType;

/** The state in which each theme's figures wait, and what is to be done for them. */
export const needs = {
  frogs: [shui, '让所有青蛙喝到水'],
  cows: [shui, '让所有奶牛喝到水'],
  flowers: [shui, '让所有花朵盛开'],
  excavators: [neng, '给挖掘机加油'],
  pigs: [shui, '让所有小猪洗上澡'],
  penguins: [bin, '给所有企鹅解冻'],
  rockets: [neng, '让所有火箭起飞'],
  mounds: [shui, '冲走所有土堆'],
  dragons: [huo, '给所有小龙降温'],
  horses: [shui, '让所有小马喝到水'],
  astronauts: [shui, '让宇航员吸到氧气'],
  firemen: [shui, '让消防员接到水'],
  ducks: [shui, '让所有小鸭洗上澡'],
  robots: [neng, '给机器人充电'],
  fish: [shui, '让所有小鱼得到氧气'],
  bears: [huo, '给北极熊降温'],
  tractors: [neng, '给拖拉机加油'],
  pandas: [shui, '让所有熊猫喝到水'],
  monkeys: [shui, '让所有小猴洗上澡'],
  elephants: [shui, '让所有大象喝到水'],
  helicopters: [neng, '让所有直升机起飞'],
  rabbits: [bin, '让所有小兔暖和起来'],
  whales: [shui, '让鲸鱼和海豚得救'],
  pets: [shui, '让小猫小狗喝到水'],
} as const satisfies Record<string, readonly [state: LiquidType, goal: string]>;

/** For boards that are lost if the next hose is plugged while the last one still fills. */
export const oneByOne = '等上一根流到头，再接下一根。';

export type ThemeName = keyof typeof needs;
