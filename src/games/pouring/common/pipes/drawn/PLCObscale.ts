import { Component, type Point } from '../../../../../engine';

/** What no line may cross. */
export class PLCObscale extends Component {
  worldPolygon: readonly Point[] = [];
}
