/*
 * Judges animals as liquid reaches them and announces the end of the game. `init` must run first
 * for each level, because the count and the list are shared by the whole program. A failed animal
 * is never counted, so once one of those gathered has failed the count cannot reach the full
 * number.
 */
import { App } from '../../../../../core/app/App';
import { EventDef } from '../../../../../core/app/EventDef';
import type { Node } from '../../../../../engine';
import { AnimalState, condition, LiquidType } from '../PLCDef';
import { PLCAnimal } from './PLCAnimal';

const { shui, bin, du, huo, neng } = LiquidType;
type ByLiquid<T> = Readonly<Partial<Record<LiquidType, T>>>;

/** By state and wrong liquid: how the failure looks. */
const failCondition: ByLiquid<ByLiquid<LiquidType>> = {
  [shui]: { [bin]: bin, [du]: du, [huo]: huo, [neng]: neng },
  [bin]: { [shui]: bin, [bin]: bin, [du]: du, [neng]: bin },
  [huo]: { [shui]: huo, [du]: du, [huo]: huo, [neng]: huo },
  [neng]: { [shui]: neng, [bin]: bin, [du]: du, [huo]: huo },
};

/** The judge: one wrong liquid loses, and all animals served win. */
export const PLCAnimalMgr = {
  liveCount: 0,
  allAnimal: [] as PLCAnimal[],

  init(root: Node): void {
    this.liveCount = 0;
    this.allAnimal = root.all(PLCAnimal);
  },

  /** An animal is judged once. */
  setFishState(animal: PLCAnimal, liquid: LiquidType): void {
    if (animal.state !== AnimalState.None) return;
    if (liquid !== condition[animal.orignalState]) {
      // A `neng` animal that gets `shui` fails with the look `neng`, which also makes
      // `playFailAni` send the attack. A pair without an entry gives undefined and the plain
      // failure.
      animal.playFailAni(failCondition[animal.orignalState]?.[liquid]);
      App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
      return;
    }
    animal.playSuccessAni();
    if (++this.liveCount === this.allAnimal.length) App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  },
};
