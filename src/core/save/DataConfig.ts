/** What stamina, unlocking and hints cost and give. */
export class DataConfig {
  static readonly inst = new DataConfig();

  initPowerCount = 10;
  /** Points that a refill gives. */
  recoverPowerCount = 10;
  /** Seconds until an empty count is refilled. */
  recoverPowerTime = 180;
  /** Hours of unlimited stamina. */
  powerBuffTime = 24;
  powerBuffVideoCount = 3;
  levelExpendPower = 1;
  /** Main-line levels behind one button. */
  MainLevelOffset = 10;
  unlockAllGameVideoCount = 2;
  freeTipVideoCount = 1;
  /** Hours. */
  unlockAllTimeLimitTime = 24;
  unlockAllHardGameVideoCount = 1;
  /** Hours. */
  unlockAllHardTimeLimitTime = 24;
}
