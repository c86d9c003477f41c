import { ShapeGrid } from '../common/grid/ShapeGrid';

/** The cells of a board, or of a piece. */
export class JCMapLogic extends ShapeGrid {}
