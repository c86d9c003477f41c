import { Component } from '../../../engine';

/** A piece of a level. It takes its steps only while the countdown runs. */
export class RescueComBase extends Component {
  isPlayer = false;

  onUpdate(_dt: number): void {}
  onReset(): void {}
  /** Of players. */
  playWinAni?(): void;
}
