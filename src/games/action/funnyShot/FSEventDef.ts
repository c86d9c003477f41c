/*
 * Names the events that pieces exchange through App, and types one shot's start.
 */
import type { Point } from '../../../engine';

export const FSEventDef = {
  StartShoot: 'FSStartShoot',
  CreateBullet: 'FSCreateBullet',
  CheckGameOver: 'FSCheckGameOver',
} as const;

export interface Shot {
  /** In the world. */
  pos: Point;
  impulse: Point;
  gravity: number;
}
