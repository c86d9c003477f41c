import { ShapeGrid } from '../common/grid/ShapeGrid';

/** The cells of the field; some wear a number. */
export class PFMapLogic extends ShapeGrid {}
