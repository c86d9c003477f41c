export enum BatteryType {
  None,
  Hong,
  Cheng,
  Huang,
  ShenLan,
  Zi,
  Hong1,
  Hong2,
  QianLan,
  Lv,
  Qing,
}

export const MaxBatteryNum = 4;

/** The shared colour and sign of each type. */
export const kindOfBattery: readonly number[] = [-1, 0, 1, 2, 10, 6, 7, 8, 5, 3, 4];

/** From one battery in a container to the next. */
export const batteryPitch = 80;
/** Batteries hang from the closed end. */
export const slotY = (index: number): number => -(index + 0.5) * batteryPitch;
