import { Component } from '../../engine';

/** Tells the rules of a level whether this character may move. */
export class RoleMoveLogic extends Component {
  isCanMove = true;
}
