import { Component } from '../../../engine';
import type { SWSoldierItemLogic } from './SWSoldierItemLogic';

/** A cell of the field. */
export class SWGroundLogic extends Component {
  soldierLogic?: SWSoldierItemLogic;
}
