/*
 * Builds the scene that a level names. The keys of the table are also the type of a level's scene,
 * so a new scene needs its entry here to be accepted, and renaming a key breaks the levels that
 * still use the old name.
 */
import type { Node } from '../../../engine';
import { arcadeScene } from './scenes/arcade';
import { bankScene } from './scenes/bank';
import { birthdayScene } from './scenes/birthday';
import { bombScene } from './scenes/bomb';
import { fridgeScene } from './scenes/fridge';
import { porchScene } from './scenes/porch';
import { safeScene } from './scenes/safe';
import { studyScene } from './scenes/study';
import { treasureScene } from './scenes/treasure';
import { washroomScene } from './scenes/washroom';

const scenes = {
  safe: safeScene,
  birthday: birthdayScene,
  washroom: washroomScene,
  study: studyScene,
  bank: bankScene,
  fridge: fridgeScene,
  porch: porchScene,
  treasure: treasureScene,
  bomb: bombScene,
  arcade: arcadeScene,
};

export interface DetectiveLevel {
  scene: keyof typeof scenes;
}

export const littleDetectiveLevel = ({ scene }: DetectiveLevel): Node => scenes[scene]();
