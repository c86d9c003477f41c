import { world } from '../art/scenery/worlds';
import { component, type Node, node, type Props, pictureNode } from '../engine';
import { levelRoot } from '../flow/levels/LevelRoot';
import { GameDrive } from '../menu/GameDrive';

/** What lies on the stage for the whole run: the start-up and the place of the levels. */
export const gameStage = (switches: Props<GameDrive> = {}): Node =>
  node('game', {}, [component(GameDrive, switches), levelRoot(pictureNode('Bg', world('park')))]);
