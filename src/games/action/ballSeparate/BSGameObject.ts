import { Component } from '../../../engine';

/** A piece that belongs to one kind of ball. */
export class BSGameObject extends Component {
  mId = 0;
}
