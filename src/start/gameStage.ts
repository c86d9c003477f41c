import { world } from '../art/scenery/worlds';
import { GameDrive } from '../core/app/GameDrive';
import { component, type Node, node, type Props, pictureNode } from '../engine';
import { levelRoot } from '../flow/levels/LevelRoot';

/** What lies on the stage for the whole run: the start-up and the place of the levels. */
export const gameStage = (switches: Props<GameDrive> = {}): Node =>
  node('game', {}, [component(GameDrive, switches), levelRoot(pictureNode('Bg', world('park')))]);
