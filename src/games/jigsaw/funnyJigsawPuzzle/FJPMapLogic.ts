import { ShapeGrid } from '../common/grid/ShapeGrid';

/** The cells of the board, or of a piece. */
export class FJPMapLogic extends ShapeGrid {}
