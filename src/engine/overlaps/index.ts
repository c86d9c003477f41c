import { stage } from '../stage';
import { book } from './book';

export { BoxCollider, CircleCollider, Collider, type OverlapListener, PolygonCollider } from './colliders';

/** Reports of what overlaps, on unless a level switches it off. */
export const overlaps: { enabled: boolean } = book;

stage.systems.overlaps = () => book.step();
stage.restorers.add(() => {
  book.enabled = true;
});
