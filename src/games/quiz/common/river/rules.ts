/** The five rules without nodes, for the game and for the solver. Each answers who breaks it in one place. */
import { type Passenger, RCKindPlayerType } from './RCDef';

export const loadOf = (aboard: readonly Passenger[]): number => aboard.reduce((sum, { weight = 0 }) => sum + weight, 0);

/** Pairing: those of the target kind who are with the other kind, but without their own partner. */
export function uncovered<P extends Passenger>(place: readonly P[], targetKind = RCKindPlayerType.类2): P[] {
  const isTarget = ({ kind = RCKindPlayerType.类1 }: P) => kind === targetKind;
  const others = place.filter((one) => !isTarget(one));
  if (!others.length) return [];
  return place.filter((one) => isTarget(one) && !others.some(({ group }) => group === one.group));
}

export const isWatched = (place: readonly Passenger[]): boolean => place.some((one) => one.isSupervisor);

/** Restraint, on a bank: neighbours in the food chain whom nobody watches. */
export function meal<P extends Passenger>(bank: readonly P[]): [eater: P, eaten: P] | undefined {
  if (isWatched(bank)) return undefined;
  for (const eater of bank) {
    const eaten = bank.find(({ group = 0 }) => group === (eater.group ?? 0) + 1);
    if (eaten) return [eater, eaten];
  }
  return undefined;
}

/** Catch: whether those in a place get away. */
export const escapes = (place: readonly Passenger[]): boolean => place.length > 0 && !isWatched(place);

/** Balance, on a bank with the boat that lies there: each outnumbered supervisor with its attacker. */
export function fights<P extends Passenger>(bank: readonly P[]): [attacker: P, supervisor: P][] {
  const supervisors = bank.filter((one) => one.isSupervisor);
  const others = bank.filter((one) => !one.isSupervisor);
  return others.length > supervisors.length ? supervisors.map((supervisor, k) => [others[k], supervisor]) : [];
}
