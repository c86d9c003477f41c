import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import type { Board } from '../common/oneShot/board';
import { makeBoard } from '../common/oneShot/making/make';
import { course } from './course';
import { FunnyBallShootLevelConfigJson } from './FunnyBallShootLevelConfig.json';
import { court } from './theme';

export function make() {
  const boards: Record<number, Board> = {};
  for (const [i, word] of course.entries()) {
    const number = FunnyBallShootLevelConfigJson[i].prefabId;
    boards[number] = makeBoard({
      kind: GameTypeDef.FunnyBallShoot,
      folder: 'funnyBallShoot',
      number,
      word,
      themeName: 'court',
      theme: court,
      hardness: i / course.length,
      teaches: i === 0 || word === 'rub1',
      earlier: Object.values(boards),
    });
  }
  return boards;
}
