import { Component } from '../../../engine';

/** Stands on the root of an effect, which goes by itself when it is over. */
export abstract class PGHIEffect extends Component {
  abstract playAnimation(): void;
}
