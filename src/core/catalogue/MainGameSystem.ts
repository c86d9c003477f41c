/*
 * Draws the main menu's game by weight, and can count a series of such draws.
 */
import { GameTypeDef } from './GameTypeDef';
import { GameRandomMaxNum, MainGameConfig } from './MainGameConfig.json';

export const MainGameSystem = {
  getRanGameType(random: () => number = Math.random): GameTypeDef {
    let left = GameRandomMaxNum * random();
    // Takes off weights until the rest is below 0: 0.5 gives 350, then 250, 150, 50, -50, so
    // PourWater. Weights summing to less than the range could leave no match.
    return MainGameConfig.find(({ pro }) => (left -= pro) < 0)!.GameType;
  },
  /** Tells how the chances fall out. */
  moni(count: number): void {
    const { MainScrew, SaveAnimals, MahjongTriple, PourWater } = GameTypeDef;
    const drawn = Array.from({ length: count }, () => this.getRanGameType());
    const [n1, n2, n3, n4] = [MainScrew, SaveAnimals, MahjongTriple, PourWater].map(
      (kind) => drawn.filter((one) => one === kind).length,
    );
    console.error(`模拟入口总次数：${count},其中螺丝次数：${n1},动物次数${n2},麻将次数${n3},倒水次数${n4}`);
  },
};
