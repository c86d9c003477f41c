import { Draws } from '../../../../core/services/Draws';
import { stage } from '../../../../engine';
import { dealInGroups, kindsInTurn } from '../../../../kits/slots/deal';

export const draws = new Draws(() => stage.random());

/** Enough sets for so many tiles, mixed, of `typeNum` kinds that are drawn from all. */
export function dealSets<K>(all: readonly K[], typeNum: number, tiles: number, setSize: number): K[] {
  const kinds = draws.newShuffle(all).slice(0, typeNum);
  return dealInGroups(kindsInTurn(kinds, Math.ceil(tiles / setSize)), [], { setSize });
}
